/*
 * Holds the rules of the preference form as plain functions without state. The route gives the
 * channel; settings and scenario give the options, the first content of the form, the choices
 * still missing and finally the request. Between filling and sending, a choice is an index into
 * its option list, so an index has meaning only together with the settings it was found in. Ids
 * appear at the two ends, when a stored preference is read and when the request is built.
 */
import { CHANNEL_ENUM, type ChannelEnum } from '../../shared/channels'
import { expectedCreditLimitToKobo, formatExistConfigAmountNumber } from '../nairaAmount'
import type { SelectionItem } from '../purpose/SelectionSection'
import { type FieldDefinition, FieldType, inOrder, type ScenarioConfig } from './scenarios'
import { resolvePreferredVerificationCode, type Settings } from './settings'

export interface PreferenceParams {
  channelEnum?: string
  from?: string
  source?: string
  isCredit?: boolean
  pageTitle?: string
  applyId?: string
  nodeId?: string
  /** Also passed by entries, but only the channel selects the scenario. */
  scenarioId?: string
  businessType?: string
  flowType?: string
}

export interface PreferenceRoute {
  name?: string
  params?: PreferenceParams
}

/**
 * The first match wins: a channel that is passed, then the source of a reassessment, then any sign
 * of a credit, else an increase. An empty channel counts as none. `isCredit` must be the boolean
 * true; the text "true" does not count.
 */
export function resolveChannel({ name, params }: PreferenceRoute) {
  const { channelEnum, from, source, isCredit } = params ?? {}
  if (channelEnum) return channelEnum as ChannelEnum
  if (source === 'credit_reassess') return CHANNEL_ENUM.CREDIT_REASSESSMENT
  const isCreditRoute = name === 'IncreaseLoanPurposeCredit' || name === 'BusinessLoanCredit'
  return from === 'BusinessLoanPre' || source === 'credit' || isCredit === true || isCreditRoute
    ? CHANNEL_ENUM.CREDIT_APPROVAL
    : CHANNEL_ENUM.INCREASE_AMOUNT
}

/** Also has the index of each choice, under its field's `formField`. */
export interface FormState {
  /** As typed, with commas. */
  loanAmount?: string
  loanUsage?: string | null
  preferredVerificationMethod?: string | number | null
  [formField: string]: string | number | null | undefined
}

const LISTS: Record<string, (keyof Settings & `${string}Items`) | undefined> = {
  expectedCreditList: 'loanAmountItems',
  expectedDayList: 'loanTermItems',
  purposeList: 'loanPurposeItems',
  frequencyList: 'frequencyItems',
}

/**
 * One shared list, so that a field without options gets the same object on every render.
 */
const NO_ITEMS: SelectionItem[] = []

export function itemsOf({ apiField }: FieldDefinition, settings: Settings) {
  const list = LISTS[apiField]
  return (list && settings[list]) || NO_ITEMS
}

/**
 * A field whose state is text or not set gives -1, which finds no item in a list.
 */
export function selectedIndexOf({ formField }: FieldDefinition, form: FormState) {
  const index = form[formField]
  return typeof index === 'number' ? index : -1
}

/** Empty if their section is not shown. */
export const offeredMethods = (settings: Settings) =>
  settings.showPreferredVerification === true ? settings.preferredVerificationMethodList : []

const choiceFields = ({ ui }: ScenarioConfig) => inOrder(ui.fields).filter(({ type }) => type !== FieldType.INPUT)

/** If a required choice has no options, the form could never be submitted. */
export const canBeFilledIn = (config: ScenarioConfig, settings: Settings) =>
  choiceFields(config).every(field => !field.required || itemsOf(field, settings).length > 0)

/**
 * An index of -1 or beyond the end of the list finds no item, so a choice whose option has gone
 * counts as missing too.
 */
export const missingChoices = (config: ScenarioConfig, settings: Settings, form: FormState) =>
  choiceFields(config).filter(field => field.required && !itemsOf(field, settings)[selectedIndexOf(field, form)])

/** The stored preference, as far as its options still exist. */
export function formOnRecord(config: ScenarioConfig, settings: Settings): FormState {
  // The record is read under the name that the request uses, or under the field's key if the
  // scenario does not map it.
  const stored = (key: string) => settings.existConfig?.[config.submission.dataMapping[key] ?? key]
  // Compared as text, so a stored 2 matches the id "2". Nothing stored gives undefined, which
  // equals no text.
  const isStored = (key: string, code: unknown) =>
    String(code) === resolvePreferredVerificationCode(stored(key))?.toString()
  const methods = offeredMethods(settings)
  // If the stored way is no longer offered, the first one is preselected. It is undefined only if
  // none is offered.
  const method = methods.find(({ code }) => isStored('preferredVerificationMethod', code)) ?? methods[0]
  // With the ids 2, 1 and 0, a stored 0 gives the index 2. An id that is not in the list gives -1,
  // so the merchant has to choose again.
  const indexes = choiceFields(config).map(field => [
    field.formField,
    itemsOf(field, settings).findIndex(({ id }) => isStored(field.key, id)),
  ])
  return {
    ...Object.fromEntries(indexes),
    loanAmount: formatExistConfigAmountNumber(stored('loanAmount')) ?? '',
    preferredVerificationMethod: method?.code,
  }
}

/** The request: the amount in kobo, and each choice by its id. */
export function buildPreference(config: ScenarioConfig, settings: Settings, form: FormState) {
  // A field without a choice gives undefined here and is dropped below.
  const ids = choiceFields(config).map(field => [field.key, itemsOf(field, settings)[selectedIndexOf(field, form)]?.id])
  const values: Record<string, unknown> = {
    ...Object.fromEntries(ids),
    loanAmount: expectedCreditLimitToKobo(form.loanAmount),
    preferredVerificationMethod: offeredMethods(settings).length > 0 ? form.preferredVerificationMethod : undefined,
  }
  // The mapping decides what is sent: a value whose key it lacks is left out, and so is an
  // undefined one. The test is for undefined alone, so an id of 0 is sent.
  return Object.fromEntries(
    Object.entries(config.submission.dataMapping).flatMap(([key, name]) =>
      values[key] === undefined ? [] : [[name, values[key]] as const],
    ),
  )
}
