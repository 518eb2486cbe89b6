/*
 * Asks the dictionary-based questions about the shop, either as a row of buttons or as a sheet.
 * Both forms use `useQuestion`, which loads one dictionary and turns a chosen name into a code and
 * value for the record. The exported pickers add only the dictionary, the field and the texts. The
 * stored answer comes in through props and a new one leaves through `onDataChange`, so the parent
 * has to pass it back for it to become the stored answer.
 */
import { Separator, useTheme } from 'design-kit'
import { useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { DICT_FIELD_NAMES } from '../../api'
import { RetryLine } from '../../form/fields/RetryLine'
import { PickerPopup, SelectInput } from '../../form/pickers'
import { useCommonDict } from '../../form/pickers/useCommonDict'
import type { OnDataChange, OptionValue } from '../record'
import { DictDataManager } from './DictDataManager'
import { PickToggleButton } from './PickToggleButton'

interface Question {
  dictionary: string
  /** The name of the record's field. */
  field: string
  label: string
  answer?: OptionValue
  onDataChange?: OnDataChange
}

/**
 * Choosing "Yes", if its code is "1", reports `{ isChainStore: { code: 1, value: 'Yes' } }` for
 * the field "isChainStore".
 */
function useQuestion({ dictionary, field, onDataChange }: Question) {
  const { data, loading, error, refresh } = useCommonDict({ fieldNames: [dictionary] })
  const model = new DictDataManager(data)
  function choose(name: string) {
    const answer = model.toOptionValue(name)
    // A name that the loaded dictionary does not contain gives no answer, and then nothing is
    // reported.
    if (answer) onDataChange?.({ [field]: answer })
  }
  return { items: model.getSimpleOptions(), choose, loading, error, refresh }
}

/**
 * The retry line takes the place of the buttons, so the stored answer is put into its text to
 * remain readable, as in "Yes. The other answers could not be loaded."
 */
const unloaded = (answer?: OptionValue) =>
  answer?.value ? `${answer.value}. The other answers could not be loaded.` : 'The answers could not be loaded.'

/**
 * An error comes first, then the spinner, then the buttons. The spinner needs an empty list, so
 * answers that are already there stay visible during a reload. The options use the name as their
 * value because `choose` looks answers up by name.
 */
function ToggleQuestion(question: Question) {
  const { colors } = useTheme()
  const { items, choose, loading, error, refresh } = useQuestion(question)
  return (
    <PickToggleButton
      label={question.label}
      options={items.map(({ name }) => ({ label: name, value: name }))}
      instead={
        error ? (
          <RetryLine flex={1} text={unloaded(question.answer)} onRetry={refresh} />
        ) : (
          loading && items.length === 0 && <ActivityIndicator color={colors.colorPrimary} />
        )
      }
      value={question.answer?.value}
      onChange={choose}
    />
  )
}

/** After a failed load, a press tries again. */
function SheetQuestion({ title, ...question }: Question & { title: string }) {
  const { label, answer } = question
  // After an error a press only starts the reload; the sheet opens on a later press, once the
  // error is gone.
  const { items, choose, loading, error, refresh } = useQuestion(question)
  const [isOpen, setIsOpen] = useState(false)
  // The sheet selects by code, but `onConfirm` passes the label on, since `choose` expects a name.
  // An answer with an empty value marks nothing, whatever its code is.
  return (
    <>
      <SelectInput
        label={label}
        value={answer?.value}
        disabled={loading}
        onPress={() => (error ? void refresh() : setIsOpen(true))}
      />
      <PickerPopup
        showConfirmButton
        title={title}
        visible={isOpen}
        options={items.map(({ code, name }) => ({ value: code, label: name }))}
        selectedValue={answer?.value ? String(answer.code) : undefined}
        loading={loading}
        error={error}
        onConfirm={option => choose(option.label)}
        onClose={() => setIsOpen(false)}
      />
    </>
  )
}

/**
 * Gives each picker a prop with the name of its record field. The `field` string has to repeat
 * that name: it is a plain string, so the compiler does not notice a difference.
 */
type Props<Field extends string> = Partial<Record<Field, OptionValue>> & { onDataChange?: OnDataChange }

export const PickBusinessPremisesOwnership = ({ businessOwnership, onDataChange }: Props<'businessOwnership'>) => (
  <>
    <ToggleQuestion
      dictionary={DICT_FIELD_NAMES.BUSINESS_OWNERSHIP}
      field="businessOwnership"
      label="Do you own or rent your business premises?"
      answer={businessOwnership}
      onDataChange={onDataChange}
    />
    <Separator marginHorizontal="spacingX8" marginBottom="spacingX6" />
  </>
)

export const PickChainStore = ({ isChainStore, onDataChange }: Props<'isChainStore'>) => (
  <ToggleQuestion
    dictionary={DICT_FIELD_NAMES.IS_CHAIN_STORE}
    field="isChainStore"
    label="Is it a chain store?"
    answer={isChainStore}
    onDataChange={onDataChange}
  />
)

export const PickNonKovaloPOS = ({ isQbPos, onDataChange }: Props<'isQbPos'>) => (
  <ToggleQuestion
    dictionary={DICT_FIELD_NAMES.IS_QB_POS}
    field="isQbPos"
    label="Do you have POS Machine?"
    answer={isQbPos}
    onDataChange={onDataChange}
  />
)

export const PickChainStoreCount = ({ chainStoreNumber, onDataChange }: Props<'chainStoreNumber'>) => (
  <SheetQuestion
    dictionary={DICT_FIELD_NAMES.CHAIN_STORE_NUMBER}
    field="chainStoreNumber"
    label="How many chain stores?"
    title="Select chain store count"
    answer={chainStoreNumber}
    onDataChange={onDataChange}
  />
)

export const PickBusinessArea = ({ businessArea, onDataChange }: Props<'businessArea'>) => (
  <SheetQuestion
    dictionary={DICT_FIELD_NAMES.BUSINESS_AREA}
    field="businessArea"
    label="Store Size"
    title="Select Store Size"
    answer={businessArea}
    onDataChange={onDataChange}
  />
)
