// The picker kit. Its `Picker` is a card; the form's own index gives that name to `BusinessLoanFormItemPicker`.
export { type PickerOption, PickerOptionItem, PickerPopup } from 'app/components'
export { MultiSelectPicker } from './MultiSelectPicker'
export { MultiSelectPickerPopup } from './MultiSelectPickerPopup'
export { SelectInput } from './SelectInput'
