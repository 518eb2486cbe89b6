import { useState } from 'react'
import type { CheckboxItemProps, CheckStatus } from './CheckboxItem'

type CheckboxOption<V> = Omit<CheckboxItemProps<V>, 'onChange' | 'status'> & { value: V }

export type CheckboxChoice<V> = {
  options?: CheckboxOption<V>[]
  /** The checked values, if the owner controls them; otherwise `defaultValue` holds those that are checked at first. */
  value?: V[]
  defaultValue?: V[]
  /** Values that cannot be changed, not even by a press on "all". */
  disabledValue?: V[]
  showCheckAll?: boolean
  onChange?: (value: V[]) => void
}

const statusOf = (checked: boolean): CheckStatus => (checked ? 'checked' : 'unchecked')

/** Which of several options are checked. */
export function useCheckbox<V>({
  options = [],
  value,
  defaultValue = [],
  disabledValue = [],
  onChange,
}: CheckboxChoice<V>) {
  const [own, setOwn] = useState(defaultValue)
  const checked = value ?? own

  const change = (next: V[]) => {
    setOwn(next)
    onChange?.(next)
  }
  const isFixed = (option: CheckboxOption<V>) => !!option.disabled || disabledValue.includes(option.value)
  const free = options.filter(option => !isFixed(option)).map(option => option.value)

  return {
    transformedOptions: options.map(option => ({
      ...option,
      status: statusOf(checked.includes(option.value)),
      disabled: isFixed(option),
    })),
    checkedAllStatus: statusOf(free.length > 0 && free.every(item => checked.includes(item))),
    handleChange: (item: V, status: CheckStatus) =>
      change(status === 'checked' ? checked.filter(other => other !== item) : [...checked, item]),
    handleAllChange: (_: unknown, status: CheckStatus) => {
      const rest = checked.filter(item => !free.includes(item))
      change(status === 'checked' ? rest : [...rest, ...free])
    },
  }
}
