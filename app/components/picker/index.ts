export { FreeTextBox } from './FreeTextBox'
export { OptionSheet, type OptionSheetProps } from './OptionSheet'
export { type PickerOption, PickerOptionItem } from './PickerOptionItem'
export { PickerPopup, type PickerPopupProps } from './PickerPopup'
