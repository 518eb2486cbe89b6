/*
 * Turns a list of items into rows and hands them to a popover as its content. The popover does the
 * opening and placing; this component holds its handle, so that a press on a row can close the
 * bubble before the caller hears of the choice.
 */
import { type ReactNode, useRef } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native'
import { px } from '../helpers'
import { Label } from '../Label'
import { Box } from '../primitives'
import { Popover, type PopoverHandle, type PopoverProps } from './Popover'

export type PopoverItem = { title: ReactNode; key?: string; icon?: ReactNode }

/** A pressed row; one whose title is an element has its place alone. */
export type PopoverChoice = { index: number; title?: string; key?: string }

/**
 * `ref` and `content` are left out because the menu fills both itself.
 */
export type PopoverItemsProps = Omit<PopoverProps, 'ref' | 'content'> & {
  items?: PopoverItem[]
  /** For rows that have none of their own. */
  itemsIcon?: ReactNode
  itemTitleStyle?: StyleProp<TextStyle>
  clickItem?: (item: PopoverChoice) => void
}

/** A menu in a bubble. */
export function PopoverItems({ items = [], itemsIcon, itemTitleStyle, clickItem, ...popover }: PopoverItemsProps) {
  const bubble = useRef<PopoverHandle>(null)
  const press = ({ title, key }: PopoverItem, index: number) => {
    bubble.current?.close()
    // A text row without a key gets one from its title and place: 'Coupons' in the first row gives
    // 'Coupons_0'. A row with an element as title reports no key, even if it has one.
    clickItem?.(typeof title === 'string' ? { title, key: key ?? `${title}_${index}`, index } : { index })
  }
  const rows = items.map((item, index) => {
    // A row's null falls back to the shared icon too; false keeps that row without one.
    const icon = item.icon ?? itemsIcon
    // The index keeps keys apart when titles repeat or are elements, which all read alike as text.
    return (
      <Box key={`${item.title}_${index}`} paddingHorizontal="spacingX4" style={styles.row}>
        <TouchableOpacity
          accessibilityRole="menuitem"
          activeOpacity={0.5}
          onPress={() => press(item, index)}
          style={styles.press}
        >
          {!!icon && <Box marginRight="spacingX4">{icon}</Box>}
          <Box
            flex={1}
            height="100%"
            justifyContent="center"
            borderColor="colorSeparateLine"
            borderBottomWidth={index < items.length - 1 ? px(1) : 0}
          >
            <Label variant="fontT3" color="colorTextMain" style={itemTitleStyle}>
              {item.title}
            </Label>
          </Box>
        </TouchableOpacity>
      </Box>
    )
  })
  return <Popover {...popover} ref={bubble} content={rows} />
}

const styles = StyleSheet.create({
  row: { height: px(50), minWidth: px(130) },
  press: { flex: 1, flexDirection: 'row', alignItems: 'center' },
})
