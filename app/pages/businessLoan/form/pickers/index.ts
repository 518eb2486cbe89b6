// The picker kit.
export { type PickerOption, PickerOptionItem, PickerPopup } from 'app/components'
export { MultiSelectPicker } from './MultiSelectPicker'
export { MultiSelectPickerPopup } from './MultiSelectPickerPopup'
export { SelectInput } from './SelectInput'
