/*
 * Keeps the open state of a multiple-choice sheet and joins it to the field that opens it. The
 * chosen values belong to the parent: they come in as `selectedValues`, go to the sheet with the
 * options, and return through `onChange` after a confirmation. Closing without confirming changes
 * only the open state.
 */
import type { PickerOption } from 'app/components'
import { useTheme } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { MultiSelectPickerPopup, type MultiSelectPickerPopupProps } from './MultiSelectPickerPopup'
import { SelectInput, type SelectInputProps } from './SelectInput'

interface MultiSelectPickerProps
  extends Omit<MultiSelectPickerPopupProps, 'visible' | 'onClose' | 'onConfirm'>,
    Pick<SelectInputProps, 'label' | 'placeholder' | 'addonInputBefore' | 'disabled' | 'removeHorizontalPadding'> {
  ref?: Ref<{ open: () => void; close: () => void }>
  /** Required: the field does not join the labels itself. */
  displayValue?: string
  /** Takes precedence over `displayValue`. */
  formatDisplayValue?: (selected: PickerOption[]) => string
  onChange?: (selected: PickerOption[]) => void
}

/** A field with any number of choices, which its parent keeps in state. */
export function MultiSelectPicker({
  ref,
  label,
  placeholder,
  addonInputBefore,
  disabled,
  removeHorizontalPadding,
  displayValue,
  formatDisplayValue,
  title,
  onChange,
  testID,
  ...sheet
}: MultiSelectPickerProps) {
  const { colors } = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  // Built from `options`, so the order is that of the options, and a value without a matching
  // option is dropped. An empty string from `formatDisplayValue` still wins over `displayValue`;
  // only null or undefined falls through.
  const selected = sheet.options.filter(({ value }) => sheet.selectedValues?.includes(value))
  // Also guards the `open` on the ref, which does not pass through the disabled field.
  const open = () => setIsOpen(!disabled)
  const close = () => setIsOpen(false)
  useImperativeHandle(ref, () => ({ open, close }))

  return (
    <>
      <SelectInput
        label={label}
        labelTextStyle={{ color: colors.colorTextNormal }}
        placeholder={placeholder}
        value={formatDisplayValue?.(selected) ?? displayValue}
        addonInputBefore={addonInputBefore}
        disabled={disabled}
        removeHorizontalPadding={removeHorizontalPadding}
        onPress={open}
        testID={testID}
      />
      <MultiSelectPickerPopup
        {...sheet}
        title={title ?? label}
        visible={isOpen}
        onClose={close}
        onConfirm={chosen => {
          // The sheet leaves closing to its parent, so without `close` it would stay open.
          onChange?.(chosen)
          close()
        }}
        testID={testID && `${testID}-popup`}
      />
    </>
  )
}
