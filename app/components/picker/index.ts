export { FreeTextBox } from './FreeTextBox'
export { OptionSheet, type OptionSheetProps } from './OptionSheet'
export { type PickerOption, PickerOptionItem, type PickerOptionItemProps } from './PickerOptionItem'
export { PickerPopup, type PickerPopupProps } from './PickerPopup'
