/*
 * Joins a pressable input to a popup list for a single choice. The input opens the popup, a
 * selection goes straight to `onChange`, and the new value shows only after the parent passes it
 * back as `value`. Only the open state is kept here.
 */
import { type PickerOption, PickerPopup, type PickerPopupProps } from 'app/components'
import { useState } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { SelectionInput } from '../../../form/pickers/SelectionInput'

interface PickerProps<Option extends PickerOption>
  extends Pick<
    PickerPopupProps<Option>,
    'options' | 'title' | 'loading' | 'error' | 'maxHeight' | 'showConfirmButton' | 'confirmButtonText' | 'testID'
  > {
  label?: string
  placeholder?: string
  value?: Option['value']
  disabled?: boolean
  style?: {
    containerStyle?: StyleProp<ViewStyle>
    labelStyle?: StyleProp<TextStyle>
    textStyle?: StyleProp<TextStyle>
    popupStyle?: PickerPopupProps['style']
  }
  /**
   * Gets the whole option as well, so callers can read further fields of their own option type.
   */
  onChange?: (value: Option['value'], option: Option) => void
  formatDisplayValue?: (option: Option) => string
}

/** A card with one choice. */
export function Picker<Option extends PickerOption>({
  label,
  placeholder = 'Please select',
  value,
  disabled,
  title,
  style,
  onChange,
  formatDisplayValue,
  testID,
  ...sheet
}: PickerProps<Option>) {
  const [isOpen, setIsOpen] = useState(false)
  // A value that matches no option leaves this undefined, and so the input gets no value. A
  // formatter that returns undefined falls back to the label, but its empty string is kept.
  const chosen = sheet.options.find(option => option.value === value)
  return (
    <>
      <SelectionInput
        label={label}
        placeholder={placeholder}
        value={chosen && (formatDisplayValue?.(chosen) ?? chosen.label)}
        disabled={disabled}
        style={style?.containerStyle}
        labelStyle={style?.labelStyle}
        textStyle={style?.textStyle}
        onPress={() => setIsOpen(true)}
        testID={testID}
      />
      <PickerPopup
        {...sheet}
        title={title ?? label}
        visible={isOpen}
        selectedValue={value}
        style={style?.popupStyle}
        onSelect={option => onChange?.(option.value, option)}
        onClose={() => setIsOpen(false)}
        testID={testID && `${testID}-popup`}
      />
    </>
  )
}
