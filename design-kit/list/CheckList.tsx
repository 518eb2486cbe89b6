/*
 * Draws rows that a press checks or unchecks, and remembers which values are checked. The list
 * keeps them as an array in its own state and hands it down through a context, with one function
 * to add and one to take away. A row finds out from that array whether it is checked, and calls
 * the function that turns it the other way. The list then stores a new array and reports the same
 * one to the caller.
 */
import { createContext, type ReactNode, useContext, useState } from 'react'
import { px } from '../helpers'
import { IconFont } from '../icon/IconFont'
import { Box } from '../primitives'
import { type ColorToken, useTheme } from '../theme'
import { ListItem, type ListItemProps } from './ListItem'

type CheckListState = {
  value: unknown[]
  check: (value: unknown) => void
  uncheck: (value: unknown) => void
  activeIcon: ReactNode
  disabled?: boolean
  readOnly?: boolean
}

export const CheckListContext = createContext<CheckListState | null>(null)

type CheckListItemProps<V = unknown> = Omit<ListItemProps, 'arrow'> & { value?: V }

/** A row that a press checks or unchecks. Renders nothing outside a `CheckList`. */
export function CheckListItem({ value, onPress, contentStyle, ...row }: CheckListItemProps) {
  const list = useContext(CheckListContext)
  if (!list) return null

  // Compared by identity: an object counts only if it is the very same one, and rows that share a
  // value, or have none, are checked together.
  const checked = list.value.includes(value)
  const press = () => {
    // A locked list stops only the change: the row's own `onPress` still runs below.
    if (!list.disabled && !list.readOnly) (checked ? list.uncheck : list.check)(value)
    onPress?.()
  }
  return (
    <ListItem
      {...row}
      contentStyle={[list.disabled && { opacity: 0.4 }, contentStyle]}
      arrow={checked && list.activeIcon}
      accessibilityRole="checkbox"
      accessibilityState={{ checked, disabled: list.disabled }}
      onPress={press}
    />
  )
}

export type CheckListProps<V> = {
  items?: CheckListItemProps<V>[]
  /** For rows without a colour of their own. */
  itemBackgroundColor?: ColorToken
  /** The values checked at first; later changes are not followed. */
  value?: V[]
  multiple?: boolean
  onChange?: (value: V[]) => void
  /** Marks a checked row. */
  activeIcon?: ReactNode
  /** Either keeps the checked rows as they are. */
  disabled?: boolean
  readOnly?: boolean
}

export function CheckList<V = unknown>({
  items = [],
  itemBackgroundColor,
  value = [],
  multiple,
  onChange,
  activeIcon,
  disabled,
  readOnly,
}: CheckListProps<V>) {
  const { colors } = useTheme()
  const [checked, setChecked] = useState<V[]>(value)

  const change = (next: V[]) => {
    setChecked(next)
    onChange?.(next)
  }
  const state: CheckListState = {
    value: checked,
    // New values go to the end, in the order of the presses: ['b'] and a press on 'a' give ['b',
    // 'a']. Without `multiple` they give ['a'].
    check: item => change(multiple ? [...checked, item as V] : [item as V]),
    // Serves a list of one choice too, so pressing its checked row leaves [].
    uncheck: item => change(checked.filter(other => other !== item)),
    activeIcon: activeIcon ?? <IconFont name="selected" size={px(24)} color={colors.colorPrimary} />,
    disabled,
    readOnly,
  }
  return (
    <CheckListContext value={state}>
      <Box>
        {items.map((item, index) => (
          <CheckListItem key={index} {...item} backgroundColor={item.backgroundColor ?? itemBackgroundColor} />
        ))}
      </Box>
    </CheckListContext>
  )
}
