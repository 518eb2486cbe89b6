/*
 * Provides the loan form's pickers whose options are loaded or computed on demand. `ListPicker`
 * joins a lazy option list to a form picker, and the exported components supply it with a loader,
 * labels and field names. Selected values live in the parent: a choice goes up through a callback
 * and returns as a name and a code. Where a list depends on another selection, that selection is
 * part of `listKey`, so that options of the former parent are dropped.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { DictType } from '../../../api/business'
import type { FormItemOption, FormItemPickerHandle, FormItemPickerProps } from '../../../form/pickers/FormItemPicker'
import { loadAreas, loadCategories, loadDictionary, startingYears, useLazyOptions } from '../../../form/pickers/options'
import { type ErrorOptions, FormItemPicker } from '../errors/fields'

interface ListPickerHandle extends FormItemPickerHandle {
  /**
   * Loads the list again on request, apart from the load at the first press.
   */
  reloadData: () => Promise<FormItemOption[]>
  /**
   * Null unless both the name and the code are non-empty.
   */
  getCurrentValue: () => { name: string; code: string } | null
  /**
   * Goes through `onChange` like a user's choice, so nothing changes unless the parent stores the
   * pair.
   */
  setCurrentValue: (name: string, code: string) => void
  clearSelection: () => void
}

type Common = Pick<ErrorOptions, 'error' | 'apiData'> & { ref?: Ref<ListPickerHandle> }

/**
 * `options` is left out because the list comes from `load`, and `value` is narrowed to the
 * option's code.
 */
interface ListPickerProps extends Common, ErrorOptions, Omit<FormItemPickerProps, 'ref' | 'options' | 'value'> {
  value?: string
  load: () => Promise<FormItemOption[]>
  /** A new key resets the list. */
  listKey?: unknown
  /**
   * Disables the picker during a load, in addition to the caller's own `disabled`.
   */
  locksWhileLoading?: boolean
}

/** A picker that loads its options at the first press. All pickers of this file use it. */
function ListPicker({ ref, load, listKey, locksWhileLoading, title = 'Select', ...props }: ListPickerProps) {
  // Read without being removed from `props`, because the spread below must still pass all three on
  // to `FormItemPicker`.
  const { value: code, displayValue: name, onChange } = props
  const picker = useRef<FormItemPickerHandle>(null)
  const list = useLazyOptions(load, listKey)

  // Most calls go on to the inner picker and do nothing while it is not mounted. There is no
  // dependency list, so `getCurrentValue` and `setCurrentValue` see the name, code and callback of
  // the latest render.
  useImperativeHandle(ref, () => ({
    focus: () => picker.current?.focus(),
    blur: () => picker.current?.blur(),
    clear: () => picker.current?.clear(),
    clearSelection: () => picker.current?.clear(),
    setErrors: errors => picker.current?.setErrors(errors),
    clearErrors: () => picker.current?.clearErrors(),
    getSelectedOption: () => picker.current?.getSelectedOption() ?? null,
    reloadData: list.reload,
    getCurrentValue: () => (name && code ? { name, code } : null),
    setCurrentValue: (name, code) => onChange?.({ name, code }),
  }))

  return (
    <FormItemPicker
      {...props}
      ref={picker}
      showConfirmButtons
      title={title}
      options={list.options}
      loading={list.loading}
      disabled={props.disabled || (locksWhileLoading && list.loading)}
      onFocus={list.ensure}
    />
  )
}

export function BusinessLoanBusinessTypePicker(props: Omit<ListPickerProps, 'load'>) {
  // These defaults apply only to undefined, so a caller can pass an empty string to have no label
  // or placeholder.
  const { fieldName = 'businessType', label = 'Business Type', placeholder = 'Select your business type' } = props
  return (
    <ListPicker
      {...props}
      locksWhileLoading
      fieldName={fieldName}
      label={label}
      placeholder={placeholder}
      title="Select Business Type"
      load={() => loadDictionary(DictType.BusinessType)}
    />
  )
}

/** A record stores a selected option in two fields: "<stem>Name" and "<stem>Code". */
type Pair<Stem extends string> = Record<`${Stem}Name` | `${Stem}Code`, string>

/**
 * For the stem "businessPremise" this allows `businessPremiseName` and `businessPremiseCode`, and
 * `onDataChange` gets an object with exactly these two keys.
 */
type PairPickerProps<Stem extends string> = Common & Partial<Pair<Stem>> & { onDataChange?: (pair: Pair<Stem>) => void }

/**
 * Each key is also the stem of the record's field names, so renaming one changes which fields are
 * read and reported.
 */
const DICTIONARIES = {
  categoryOfBusinessByAnnualTurnover: {
    type: DictType.CateGoryOfBusinessByAnnualTurnover,
    label: 'Yearly Revenue',
    testID: 'AnnualTurnoverPicker-FormItem',
  },
  businessPremise: {
    type: DictType.BusinessPremise,
    label: 'Business Premise',
    testID: 'BusinessPremisePicker-FormItem',
  },
  employmentCategory: {
    type: DictType.EmploymentCateGory,
    label: 'Number of Staff',
    testID: 'EmploymentPicker-FormItem',
  },
}

/**
 * Takes the public props whole as `of`, because the names of the two value fields are known only
 * once `stem` is.
 */
function PairPicker<Stem extends keyof typeof DICTIONARIES>({ stem, of }: { stem: Stem; of: PairPickerProps<Stem> }) {
  const { type, label, testID } = DICTIONARIES[stem]
  const { ref, error, apiData, onDataChange } = of
  // The wider type lets the computed field names below index the props.
  const pair: Partial<Pair<Stem>> = of
  // `as const` keeps the template type of the name; as a plain string it could not index `pair`.
  const nameField = `${stem}Name` as const
  const codeField = `${stem}Code` as const
  return (
    <ListPicker
      ref={ref}
      required
      fieldName={nameField}
      label={label}
      value={pair[codeField]}
      displayValue={pair[nameField] ?? ''}
      error={error}
      apiData={apiData}
      load={() => loadDictionary(type)}
      onChange={({ name, code }) => onDataChange?.({ [nameField]: name, [codeField]: code } as Pair<Stem>)}
      testID={testID}
    />
  )
}

export const AnnualTurnoverPicker = (props: PairPickerProps<'categoryOfBusinessByAnnualTurnover'>) => (
  <PairPicker stem="categoryOfBusinessByAnnualTurnover" of={props} />
)

export const BusinessPremisePicker = (props: PairPickerProps<'businessPremise'>) => (
  <PairPicker stem="businessPremise" of={props} />
)

export const EmploymentPicker = (props: PairPickerProps<'employmentCategory'>) => (
  <PairPicker stem="employmentCategory" of={props} />
)

/** As in the back-end, the "area" fields contain the LGA, and the "lga" fields the area within it. */
const ADDRESS_LEVELS = {
  state: { stem: 'state', parent: undefined, label: 'State', testID: 'StatePicker-FormItem' },
  lga: { stem: 'area', parent: 'stateCode', label: 'Local Government Area', testID: 'LGAPicker-FormItem' },
  area: { stem: 'lga', parent: 'areaCode', label: 'Area', testID: 'AreaPicker2-FormItem' },
} as const

/** The form clears the lower levels when a higher one changes. */
type AddressPickerProps = Common &
  Partial<Pair<'state' | 'area' | 'lga'>> & { onDataChange?: (name: string, code: string) => void }

/**
 * Reads its own name and code and the code of the level above from the same address props. It
 * reports a bare name and code, so the parent decides which fields to write.
 */
function AddressPicker({
  level,
  ref,
  error,
  apiData,
  onDataChange,
  ...address
}: AddressPickerProps & { level: keyof typeof ADDRESS_LEVELS }) {
  // The level "lga" has the stem "area": it shows `areaName` and `areaCode` and depends on
  // `stateCode`. The level "area" shows `lgaName` and `lgaCode` and depends on `areaCode`.
  const { stem, parent, label, testID } = ADDRESS_LEVELS[level]
  // Undefined for the state level, which has no parent.
  const parentCode = parent && address[parent]
  const name = address[`${stem}Name`] ?? ''
  // The list key of the "lga" level also tells whether the selection is empty. With the state code
  // "X" it is "X true" before a choice and "X false" after one, so clearing the field resets the
  // list even if the state stays the same.
  const code = address[`${stem}Code`]
  return (
    <ListPicker
      ref={ref}
      fieldName={`${stem}Name`}
      label={label}
      value={code}
      displayValue={name}
      error={error}
      apiData={apiData}
      listKey={level === 'lga' ? `${parentCode} ${!name && !code}` : parentCode}
      load={() => loadAreas(level, parentCode)}
      onChange={option => onDataChange?.(option.name, option.code)}
      testID={testID}
    />
  )
}

export const StatePicker = (props: AddressPickerProps) => <AddressPicker {...props} level="state" />
export const LGAPicker = (props: AddressPickerProps) => <AddressPicker {...props} level="lga" />
export const AreaPicker2 = (props: AddressPickerProps) => <AddressPicker {...props} level="area" />

/**
 * The year serves as both code and name, and only the code is reported, so the options must carry
 * the year as their code. `startingYears` needs no request; the async wrapper only gives it the
 * form that `load` expects.
 */
export function YearStartedPicker({
  selectedYear = '',
  onChange,
  ...common
}: Common & { selectedYear?: string; onChange?: (year: string) => void }) {
  return (
    <ListPicker
      {...common}
      required
      fieldName="yearOfBusinessStarted"
      label="Year Business Started"
      value={selectedYear}
      displayValue={selectedYear}
      load={async () => startingYears()}
      onChange={({ code }) => onChange?.(code)}
      testID="YearStartedPicker-FormItem"
    />
  )
}

/**
 * The four fields are reported together, so the parent never has to combine a new category with an
 * old sub-category.
 */
type Category = Pair<'businessCategory' | 'businessSubCategory'>

interface CategoryPickerProps
  extends Partial<Category>,
    Pick<
      ErrorOptions,
      'apiData' | 'useUniversalErrorDisplay' | 'errorDisplayType' | 'errorSeverity' | 'clearCondition'
    > {
  categoryError?: string
  subCategoryError?: string
  clearOnInput?: boolean
  /** Gets all four fields, because a new category clears the sub-category. */
  onDataChange?: (category: Category) => void
  testID?: string
}

/** A category without sub-categories is its own sub-category. */
async function loadSubCategories(categoryCode: string) {
  // Searches the top level only, as the code comes from the category picker, which offers the same
  // list.
  const category = (await loadCategories()).find(({ code }) => code === categoryCode)
  // Covers an empty code and one that is not in the list.
  if (!category) return []
  // With a category "A" that has no children, the second picker offers just "A", and choosing it
  // stores "A" in both code fields.
  return category.children?.length ? category.children : [category]
}

/**
 * The empty defaults matter: a missing category code becomes '', which is what disables the second
 * picker. The code is also that picker's list key, so a new category resets its options.
 */
export function BusinessLoanBusinessCategoryPicker({
  businessCategoryCode = '',
  businessCategoryName = '',
  businessSubCategoryCode,
  businessSubCategoryName = '',
  categoryError,
  subCategoryError,
  clearOnInput,
  onDataChange,
  testID,
  ...errorProps
}: CategoryPickerProps) {
  // Without `sub` the sub-category fields become empty strings. That is why the first picker skips
  // a choice of the category already selected: reporting it would wipe a valid sub-category.
  const report = (category: FormItemOption, sub?: FormItemOption) =>
    onDataChange?.({
      businessCategoryCode: category.code,
      businessCategoryName: category.name,
      businessSubCategoryCode: sub?.code ?? '',
      businessSubCategoryName: sub?.name ?? '',
    })
  return (
    <>
      <ListPicker
        {...errorProps}
        fieldName="businessCategoryName"
        label="Business Category"
        value={businessCategoryCode}
        displayValue={businessCategoryName}
        error={categoryError}
        enableErrorClear={clearOnInput}
        load={loadCategories}
        onChange={category => category.code !== businessCategoryCode && report(category)}
        testID={testID}
      />
      <ListPicker
        {...errorProps}
        fieldName="businessSubCategoryName"
        label="Business Sub-Category"
        value={businessSubCategoryCode}
        displayValue={businessSubCategoryName}
        error={subCategoryError}
        enableErrorClear={clearOnInput}
        disabled={businessCategoryCode === ''}
        listKey={businessCategoryCode}
        load={() => loadSubCategories(businessCategoryCode)}
        onChange={sub => report({ code: businessCategoryCode, name: businessCategoryName }, sub)}
        testID={testID && `${testID}-sub`}
      />
    </>
  )
}

/**
 * The same component under a second name, so a change to it reaches the users of both.
 */
export { BusinessLoanBusinessCategoryPicker as MemoizedBusinessCategoryPicker }
