/*
 * Draws a group of checkboxes in two layouts, wrapping boxes and full-width rows, over the same
 * state from `useCheckbox`. The hook turns the options into items with a status and takes presses
 * back through `handleChange` or, for the "all" box, `handleAllChange`. The props that remain
 * after the choice and layout fields are taken out go to each item alike.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { ONE_PIXEL, px } from '../helpers'
import { Box, Flex } from '../primitives'
import { CheckboxItem, type CheckboxItemProps } from './CheckboxItem'
import { type CheckboxChoice, useCheckbox } from './useCheckbox'

/**
 * The hook ignores this value when "all" is pressed. In the list it is also a key beside those of
 * the options, so no option's value may read the same.
 */
const SELECT_ALL = 'checkbox-select-all'

type ItemLook = 'size' | 'disabled' | 'itemStyle' | 'labelStyle' | 'iconStyle' | 'accessibilityLabel'

/**
 * `itemStyle` goes to the touchable item in `Checkbox`, but to the row around it in
 * `CheckboxList`.
 */
export type CheckboxProps<V> = CheckboxChoice<V> &
  Pick<CheckboxItemProps<V>, ItemLook> & { containerStyle?: StyleProp<ViewStyle> }

/** Boxes with their labels, side by side on as many lines as they need. */
export function Checkbox<V = string | number>(props: CheckboxProps<V>) {
  // The choice fields are named here just to keep them out of `look`; the hook reads them from
  // `props`. `look` is spread after each option, so a size or style set on the group wins over the
  // option's own.
  const { options, value, defaultValue, disabledValue, showCheckAll, onChange, containerStyle, ...look } = props
  // Keys are made from `String(option.value)`, so the values must differ as text.
  const { transformedOptions, checkedAllStatus, handleChange, handleAllChange } = useCheckbox(props)
  return (
    <Flex flexWrap="wrap" rowGap="spacingX6" columnGap="spacingX5" style={containerStyle}>
      {showCheckAll && (
        <CheckboxItem label="All" value={SELECT_ALL} status={checkedAllStatus} onChange={handleAllChange} {...look} />
      )}
      {transformedOptions.map((option, index) => (
        <CheckboxItem
          key={String(option.value)}
          {...option}
          isLast={index === transformedOptions.length - 1}
          onChange={handleChange}
          {...look}
        />
      ))}
    </Flex>
  )
}

export type CheckboxListProps<V> = CheckboxProps<V> & {
  /** The icon of options that have none. */
  itemsIcon?: ReactNode
}

/** The same choice as rows of full width. */
export function CheckboxList<V = string | number>(props: CheckboxListProps<V>) {
  const { options, value, defaultValue, disabledValue, showCheckAll, onChange, ...rest } = props
  const { containerStyle, itemStyle, itemsIcon, ...look } = rest
  const { transformedOptions, checkedAllStatus, handleChange, handleAllChange } = useCheckbox(props)

  const row = (key: string, item: ReactNode) => (
    <Box
      key={key}
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="spacingX6"
      borderColor="gray"
      style={[{ height: px(50), borderBottomWidth: ONE_PIXEL }, itemStyle]}
    >
      {item}
    </Box>
  )
  return (
    <Box style={containerStyle}>
      {showCheckAll &&
        row(
          SELECT_ALL,
          <CheckboxItem
            mode="list"
            label="全选"
            value={SELECT_ALL}
            status={checkedAllStatus}
            onChange={handleAllChange}
            {...look}
          />,
        )}
      {transformedOptions.map(option =>
        row(
          String(option.value),
          <CheckboxItem mode="list" {...option} icon={option.icon ?? itemsIcon} onChange={handleChange} {...look} />,
        ),
      )}
    </Box>
  )
}

// Lets users of the kit reach the list as `Checkbox.CheckboxList`.
Checkbox.CheckboxList = CheckboxList
