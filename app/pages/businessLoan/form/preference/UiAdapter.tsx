/*
 * Draws the visible fields of a scenario, then the ways of verification. It keeps no state of its
 * own: options come from the loaded settings, chosen indexes and texts from the form state, and
 * every change of a field goes up through `onFieldSelect` with the field's key. A field that is
 * not an input becomes a `Choice`, which shows a section or a picker depending on its type. An
 * input is either the amount or the purpose card.
 */
import { Card } from 'app/components'
import type { Ref } from 'react'
import { View, type ViewInstance } from 'react-native'
import { ExpectedCreditLimitInput } from '../fields/NairaAmountInput'
import { BusinessLoanFormItemPicker } from '../pickers/FormItemPicker'
import type { SelectionInputHandle } from '../pickers/SelectionInput'
import { LoanPurposeForm } from '../purpose/LoanPurposeForm'
import { type SelectionItem, SelectionSection } from '../purpose/SelectionSection'
import { type FormState, itemsOf, offeredMethods, selectedIndexOf } from './model'
import { PreferredVerificationSection } from './PreferredVerificationSection'
import { type FieldDefinition, FieldType, inOrder, type ScenarioConfig } from './scenarios'
import type { Settings, VerificationMethod } from './settings'

interface UiAdapterProps {
  config: ScenarioConfig
  apiData: Settings
  formState: FormState
  /** By `errorField`. */
  errorState: Record<string, boolean>
  /** The amount is passed as `value` with the index -1, a choice by its index, the purpose card's by its id. */
  onFieldSelect: (key: string, index: number, value?: string | null) => void
  onPreferredVerificationSelect?: (item: VerificationMethod) => void
  inputUsageRef?: Ref<SelectionInputHandle>
  /** The ref for the box around a field, by its key. */
  fieldRef?: (key: string) => Ref<ViewInstance>
}

/** The fields of a scenario in order, and below them the ways of verification. */
export function UiAdapter({
  config,
  apiData,
  formState,
  errorState,
  onFieldSelect,
  onPreferredVerificationSelect,
  inputUsageRef,
  fieldRef,
}: UiAdapterProps) {
  function draw(field: FieldDefinition) {
    const { key, type, title } = field
    // Decided by what the field is not, so a type that `Choice` does not know ends in an empty box
    // here and not in the purpose card below.
    if (type !== FieldType.INPUT) {
      // `collapsable={false}` keeps this box as a real native view. Android may otherwise flatten
      // a view that only does layout, and the ref would have nothing to measure.
      return (
        <View key={key} ref={fieldRef?.(key)} collapsable={false}>
          <Choice
            field={field}
            items={itemsOf(field, apiData)}
            selectedIndex={selectedIndexOf(field, formState)}
            showError={errorState[field.errorField]}
            onFieldSelect={onFieldSelect}
          />
        </View>
      )
    }
    // The amount is the one input recognised by its key. An input with another key falls through
    // to the purpose card.
    if (key === 'loanAmount') {
      return (
        <ExpectedCreditLimitInput
          key={key}
          title={title}
          value={formState.loanAmount ?? ''}
          onChange={text => onFieldSelect(key, -1, text)}
        />
      )
    }
    // The card needs both the text and the index of the usage. It reports an id, which `Number`
    // converts because `onFieldSelect` takes a number in second place.
    return (
      <LoanPurposeForm
        key={key}
        formState={{ loanUsage: formState.loanUsage, loanUsageIndex: selectedIndexOf(field, formState) }}
        inputUsageRef={inputUsageRef}
        updateLoanUsage={(usage, id) => onFieldSelect(key, Number(id), usage)}
      />
    )
  }

  return (
    <>
      {inOrder(config.ui.fields).map(draw)}
      <PreferredVerificationSection
        items={offeredMethods(apiData)}
        selectedCode={formState.preferredVerificationMethod}
        onSelect={onPreferredVerificationSelect}
      />
    </>
  )
}

export default UiAdapter

interface ChoiceProps extends Pick<UiAdapterProps, 'onFieldSelect'> {
  field: FieldDefinition
  items: SelectionItem[]
  /**
   * -1 if nothing is chosen.
   */
  selectedIndex: number
  showError?: boolean
}

/** Has no property that changes with typing, so that it does not re-render for each key. */
function Choice({ field, items, selectedIndex, showError, onFieldSelect }: ChoiceProps) {
  const { key, type, title, displayField } = field
  if (type === FieldType.SELECTION) {
    return (
      <SelectionSection
        title={title}
        items={items}
        selectedIndex={selectedIndex}
        displayField={displayField}
        showError={showError}
        onItemSelect={index => onFieldSelect(key, index)}
      />
    )
  }
  if (type !== FieldType.PICKER) return null

  // With `||` an empty `pickerTitle` is also replaced, by "Select " and the field's title.
  const pickerTitle = field.pickerTitle || `Select ${title}`
  // An option's value is its position, since the form state holds positions; the id only travels
  // along as `code`. An item with id 13 at position 4 has the value "4" and the code "13". An id
  // of 0 stays "0", because it is already text when `||` tests it.
  const options = items.map((item, index) => {
    const label = item[displayField] || item.usage || item.day || item.type || ''
    return { label, name: label, value: String(index), code: String(item.id ?? '') || String(index), data: item }
  })
  // Without a choice, `options[-1]` is undefined and the picker gets an empty value. On the way
  // back, "4" becomes the index 4 again, and a change without a value is ignored.
  return (
    <Card marginTop="spacingX6" padding="spacingNull" paddingTop="spacingX6">
      <BusinessLoanFormItemPicker
        showConfirmButtons
        fieldName={key}
        label={title}
        title={pickerTitle}
        placeholder={pickerTitle}
        required={field.required}
        options={options}
        value={options[selectedIndex]?.value ?? ''}
        error={showError ? `Please select ${title}` : undefined}
        onChange={({ value, name }) => value !== undefined && onFieldSelect(key, Number(value), name)}
        testID={`picker-${key}`}
      />
    </Card>
  )
}
