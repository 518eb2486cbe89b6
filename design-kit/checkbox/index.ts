export { Checkbox, type CheckboxListProps, type CheckboxProps } from './Checkbox'
export { CheckboxItem, type CheckboxItemProps, type CheckStatus } from './CheckboxItem'
export { ChipsGroup, type ChipsGroupProps, StyleTypeEnum, TypeEnum } from './ChipsGroup'
export { type CheckboxOption, useCheckbox } from './useCheckbox'
