/*
 * Adapts `PickerOptionItem` to a plain label, which serves as both the option's value and its
 * text.
 */
import { PickerOptionItem } from 'app/components'

interface OptionRowProps {
  label: string
  selected?: boolean
  onPress?: () => void
  testID?: string
}

export const LegacySingleSelectOptionRow = ({ label, selected, ...row }: OptionRowProps) => (
  <PickerOptionItem {...row} option={{ value: label, label }} isSelected={selected} height={50} />
)
