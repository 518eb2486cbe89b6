export { Checkbox, type CheckboxListProps, type CheckboxProps } from './Checkbox'
export { CheckboxItem } from './CheckboxItem'
export { ChipsGroup, type ChipsGroupProps, StyleTypeEnum, TypeEnum } from './ChipsGroup'
export { useCheckbox } from './useCheckbox'
