/*
 * Shows the form fields of the business loan pages, from text inputs and dictionary pickers to
 * addresses, errors and the loan purpose. Most fields share one flat record of strings: they read
 * it through props or a spread and write back through change, which merges the new fields. Choices
 * that are not plain strings, such as the brands, the cascade and the loan purpose, have their own
 * state. The area tree is loaded here, stored for the address pickers and also turned into options
 * for the cascade.
 */
import { PickerPopup } from 'app/components'
import { type AreaNode, queryAllByCountry } from 'app/pages/businessLoan/api'
import { MultiSelectPicker, type PickerOption } from 'app/pages/businessLoan/form/pickers'
import { LoanPurposeContent, type LoanPurposeState } from 'app/pages/businessLoan/form/purpose'
import {
  AnnualTurnoverPicker,
  AreaPicker,
  BannerErrorDisplay,
  BusinessCategoryPicker,
  BusinessPremisePicker,
  BusinessTypePicker,
  CascadePicker,
  CheckboxItem,
  createValidationRules,
  EmploymentPicker,
  executeValidationRules,
  FormErrorDisplay,
  FormItemTextInput,
  LGAPicker,
  Picker,
  StatePicker,
  UniversalErrorDisplay,
  YearStartedPicker,
} from 'app/pages/businessLoan/spare'
import type { CascadeOption } from 'app/pages/businessLoan/spare/form/pickers/CascadePicker'
import { writeJson } from 'app/platform/storage'
import { dataOf, useLoad } from 'app/request'
import { Button } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

/**
 * Value and label are the same text, so 'Others' is also the code by which MultiSelectPicker is
 * told which option takes typed input.
 */
const BRANDS: PickerOption[] = ['Savanna POS', 'Tapline', 'Marketpay', 'Others'].map(label => ({ value: label, label }))

/**
 * Covers the three kinds of option: plain, disabled, and one of type 'input', whose typed text
 * arrives in data.customInput.
 */
const RELATIONS: PickerOption[] = [
  { value: 'parent', label: 'Parent' },
  { value: 'employer', label: 'Employer', disabled: true },
  { value: 'other', label: 'Someone else', type: 'input' },
]

/**
 * The state before anything is chosen: null for a value, -1 for an index, because 0 is already the
 * first option.
 */
const NO_CHOICE: LoanPurposeState = {
  loanAmount: null,
  loanAmountIndex: -1,
  selectFrequencyIndex: -1,
  selectLoanTermIndex: -1,
  loanUsage: null,
  loanUsageIndex: -1,
}

/**
 * Renames the fields of an area and does the same for its children, level by level, so a state
 * with its areas becomes one nested option. A node without children keeps undefined there, which
 * ends the recursion.
 */
const toOption = ({ areaCode, areaName, children }: AreaNode): CascadeOption => ({
  code: areaCode,
  name: areaName,
  children: children?.map(toOption),
})

/**
 * Until the area tree has arrived, areas.data is undefined and the first level of the cascade gets
 * no options; the rest of the page renders regardless. The email field checks its value on every
 * render, so its error always belongs to the text now in the form.
 */
export function FormFields() {
  // The address pickers only read the tree.
  const areas = useLoad(() => queryAllByCountry().then(dataOf), { onData: tree => void writeJson('allCountry', tree) })
  // Keys that no field has written yet read as undefined. Several pickers get the whole record by
  // spread, so the keys written by change must be the prop names those pickers expect.
  const [form, setForm] = useState<Record<string, string>>({ cac: 'RC1234567' })
  // Kept as a list, since the cascade has three levels; it is independent of the state and area
  // fields in the form.
  const [place, setPlace] = useState<string[]>([])
  // Holds whole options and not just their values, because the display text needs more: a typed
  // customInput comes first, and the label is used when there is none. With 'Tapline' and a typed
  // 'Acme' the field shows "Tapline, Acme".
  const [brands, setBrands] = useState<PickerOption[]>([])
  // Opens the owner popup. The answer goes to form.owner, as typed text if there is any and
  // otherwise as the label, and then replaces the question on the button.
  const [isAsking, setIsAsking] = useState(false)
  const [isChain, setIsChain] = useState(false)
  // Each update copies the current object and changes one choice, so NO_CHOICE itself is never
  // altered.
  const [purpose, setPurpose] = useState(NO_CHOICE)
  // Merges into the latest state through the updater function, so two calls in a row both take
  // effect. Fields that are not named stay: change({ year: '2015' }) keeps the CAC number.
  const change = (fields: Record<string, string>) => setForm(before => ({ ...before, ...fields }))
  // Clears the lowest level of the address. A new state clears areaName and areaCode as well, a
  // new choice in LGAPicker only this, so that no lower level survives from a different parent.
  // Note that LGAPicker writes the area fields and AreaPicker the lga fields.
  const noArea = { lgaName: '', lgaCode: '' }

  return (
    <>
      <Specimen title="Texts" isWide>
        <FormItemTextInput
          required
          fieldName="cac"
          label="CAC Number"
          value={form.cac}
          apiData={{ cacErrorText: 'We cannot find this number' }}
          onValueChange={cac => change({ cac })}
        />
        <FormItemTextInput
          label="Email"
          placeholder="Enter your email address"
          value={form.email}
          error={executeValidationRules(form.email, [createValidationRules.email()])}
          enableErrorClear={false}
          onValueChange={email => change({ email })}
        />
      </Specimen>
      <Specimen title="Dictionaries" isWide>
        <BusinessTypePicker value={form.type} onChange={({ code }) => change({ type: code })} />
        <BusinessCategoryPicker {...form} onDataChange={change} />
        <BusinessPremisePicker
          {...form}
          error={form.businessPremiseCode ? null : 'Please select'}
          onDataChange={change}
        />
        <AnnualTurnoverPicker {...form} onDataChange={change} />
        <EmploymentPicker {...form} onDataChange={change} />
        <YearStartedPicker selectedYear={form.year} onChange={year => change({ year })} />
      </Specimen>
      <Specimen title="Addresses" isWide>
        <StatePicker
          {...form}
          onDataChange={(stateName, stateCode) =>
            change({ stateName, stateCode, areaName: '', areaCode: '', ...noArea })
          }
        />
        <LGAPicker {...form} onDataChange={(areaName, areaCode) => change({ areaName, areaCode, ...noArea })} />
        <AreaPicker {...form} onDataChange={(lgaName, lgaCode) => change({ lgaName, lgaCode })} />
        <CascadePicker
          label="Branch"
          levels={[{ name: 'State', options: areas.data?.map(toOption) }, { name: 'LGA' }, { name: 'Area' }]}
          values={place}
          onChange={setPlace}
        />
      </Specimen>
      <Specimen title="The picker kit" isWide>
        <Picker
          label="Main terminal"
          options={BRANDS}
          value={form.brand}
          onChange={brand => change({ brand: String(brand) })}
        />
        <MultiSelectPicker
          label="POS Brands"
          options={BRANDS}
          selectedValues={brands.map(({ value }) => value)}
          displayValue={brands.map(({ label, data }) => data?.customInput || label).join(', ')}
          inputOptionCodes={['Others']}
          customInputValue={form.otherBrand}
          onCustomInputChange={otherBrand => change({ otherBrand })}
          onChange={setBrands}
        />
      </Specimen>
      <Specimen title="CheckboxItem, PickerPopup">
        <CheckboxItem
          title="I have more than one shop"
          selected={isChain}
          marginBottom={0}
          onToggle={() => setIsChain(!isChain)}
        />
        <Button size="small" title={form.owner ?? 'Who owns the shop?'} onPress={() => setIsAsking(true)} />
        <PickerPopup
          title="Who owns the shop?"
          visible={isAsking}
          options={RELATIONS}
          onSelect={({ label, data }) => change({ owner: data?.customInput ?? label })}
          onClose={() => setIsAsking(false)}
        />
      </Specimen>
      <Specimen title="Errors">
        <BannerErrorDisplay error="Your address could not be verified." />
        <UniversalErrorDisplay displayType="tooltip" severity="warning" error="This name is already in use." />
        <FormErrorDisplay messages={['The photo is too dark.', 'The sign cannot be read.']} />
      </Specimen>
      <Specimen title="LoanPurposeContent">
        <LoanPurposeContent
          formState={purpose}
          errorState={{ showLoanTermErrorHint: true }}
          updateLoanAmount={(loanAmountIndex, loanAmount) => setPurpose({ ...purpose, loanAmountIndex, loanAmount })}
          updateFrequency={selectFrequencyIndex => setPurpose({ ...purpose, selectFrequencyIndex })}
          updateLoanTerm={selectLoanTermIndex => setPurpose({ ...purpose, selectLoanTermIndex })}
          updateLoanUsage={(loanUsage, loanUsageIndex) => setPurpose({ ...purpose, loanUsage, loanUsageIndex })}
        />
      </Specimen>
    </>
  )
}
