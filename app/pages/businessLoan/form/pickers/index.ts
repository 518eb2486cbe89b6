// The picker kit. Its `Picker` is a card; the form's own index gives that name to `BusinessLoanFormItemPicker`.
export { type PickerOption, PickerOptionItem, PickerPopup } from 'app/components'
export { CheckboxItem } from '../fields/CheckboxItem'
export { MultiSelectPicker } from './MultiSelectPicker'
export { MultiSelectPickerPopup } from './MultiSelectPickerPopup'
export { Picker } from './Picker'
export { SelectInput } from './SelectInput'
