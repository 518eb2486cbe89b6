import type { DisplayField } from '../purpose/SelectionSection'

export enum FieldType {
  SELECTION = 'selection',
  INPUT = 'input',
  PICKER = 'picker',
}

export interface FieldDefinition {
  key: string
  type: FieldType
  title: string
  pickerTitle?: string
  required: boolean
  visible: boolean
  order: number
  /** The list of the reply that contains its options. */
  apiField: string
  /** Where the form's state has its text, or the index of its choice. */
  formField: string
  errorField: string
  displayField: DisplayField
}

export interface ScenarioConfig {
  id: string
  /** For developers. */
  name: string
  extends?: string
  /** `responseMapping` has the reply's name for each value. */
  api: { endpoint: string; method: 'GET'; responseMapping: Record<string, string | undefined> }
  ui: { title: string; buttonText: string; fields: FieldDefinition[] }
  /** Maps a field's key to its name in the request. */
  submission: { dataMapping: Record<string, string> }
}

const field = (definition: Omit<FieldDefinition, 'required' | 'visible'>) => ({
  required: true,
  visible: true,
  ...definition,
})

const BASE_FIELDS = [
  field({
    key: 'loanAmount',
    type: FieldType.INPUT,
    title: 'Your expected credit limit',
    order: 1,
    apiField: 'expectedCreditList',
    formField: 'loanAmount',
    errorField: 'showLoanAmountErrorHint',
    displayField: 'usage',
  }),
  field({
    key: 'loanTerm',
    type: FieldType.SELECTION,
    title: 'Your expected loan days',
    order: 2,
    apiField: 'expectedDayList',
    formField: 'selectLoanTermIndex',
    errorField: 'showLoanTermErrorHint',
    displayField: 'day',
  }),
  field({
    key: 'loanPurpose',
    type: FieldType.PICKER,
    title: 'What is the purpose of your loan',
    pickerTitle: 'Select Loan Purpose',
    order: 3,
    apiField: 'purposeList',
    formField: 'loanUsageIndex',
    errorField: 'showLoanPurposeErrorHint',
    displayField: 'usage',
  }),
]

const FREQUENCY = field({
  key: 'frequency',
  type: FieldType.SELECTION,
  title: 'Your expected Repayment frequency',
  order: 1.5,
  apiField: 'frequencyList',
  formField: 'selectFrequencyIndex',
  errorField: 'showFrequencyErrorHint',
  displayField: 'type',
})

export const inOrder = (fields: FieldDefinition[]) =>
  fields.filter(({ visible }) => visible).sort((a, b) => a.order - b.order)

const sameNames = (...names: string[]) => Object.fromEntries(names.map(name => [name, name]))

const READ = [
  'expectedCreditList',
  'expectedDayList',
  'purposeList',
  'existConfig',
  'showPreferredVerification',
  'preferredVerificationMethodList',
]

// UNCONFIRMED(back-end): that the start of the route takes the preference under these names, with the amount in kobo
// and the options by their codes, and that `existConfig` returns it under the same names.
const SENT = ['loanAmount', 'loanTerm', 'loanPurpose', 'preferredVerificationMethod']

export const INCREASE_SCENARIO_CONFIG: ScenarioConfig = {
  id: 'increase',
  name: 'Limit increase',
  api: {
    endpoint: '/api/business-bff-product/merchant/loan/credit/setting',
    method: 'GET',
    responseMapping: sameNames(...READ),
  },
  ui: { title: 'Increase Credit Limit', buttonText: 'Confirm', fields: BASE_FIELDS },
  submission: { dataMapping: sameNames(...SENT) },
}

export const CREDIT_SCENARIO_CONFIG: ScenarioConfig = {
  id: 'credit',
  name: 'Credit application',
  extends: 'increase',
  api: {
    endpoint: '/api/business-bff-product/merchant/loan/credit/approval/setting',
    method: 'GET',
    responseMapping: sameNames(...READ, 'frequencyList'),
  },
  ui: { title: 'Credit Application', buttonText: 'Confirm', fields: inOrder([...BASE_FIELDS, FREQUENCY]) },
  submission: { dataMapping: sameNames(...SENT, 'frequency') },
}

export const SCENARIO_CONFIGS: Record<string, ScenarioConfig> = {
  increase: INCREASE_SCENARIO_CONFIG,
  credit: CREDIT_SCENARIO_CONFIG,
}

export const getAvailableScenarios = () => Object.keys(SCENARIO_CONFIGS)

function lookUp(id: string, complaint: string) {
  const config = Object.hasOwn(SCENARIO_CONFIGS, id) && SCENARIO_CONFIGS[id]
  if (!config) throw new Error(complaint + id)
  return config
}

/** A scenario with a base is created again on every call. */
export function getScenarioConfig(id: string): ScenarioConfig {
  const config = lookUp(id, 'Unknown scenario: ')
  if (!config.extends) return config
  const base = lookUp(config.extends, 'Base config not found: ')
  return { ...base, ...config, ui: { ...base.ui, ...config.ui } }
}
