/*
 * Builds the rows of a menu and hands them to the kit's `Popover` as its content. A press closes
 * the bubble through its ref and then runs either the item's own action or the shared `onPress`.
 */
import { Box, Popover, type PopoverHandle, type PopoverProps, Text } from 'design-kit'
import { type ReactNode, useRef } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native'

interface MenuItem {
  /** Unique within the menu. */
  title: string
  icon?: ReactNode
  action?: () => void
  value?: string | number
}

/**
 * `content` is left out because the rows fill it, and `ref` because closing needs it here. Other
 * popover props pass through, including the children.
 */
interface PopoverItemsProps extends Omit<PopoverProps, 'ref' | 'content'> {
  items: MenuItem[]
  /**
   * Compared strictly: 1 does not select an item with the value '1'. While undefined it selects
   * nothing, not even items without a value.
   */
  selectedItemValue?: MenuItem['value']
  /**
   * Applied last, so it can override the default font size and margin.
   */
  titleStyle?: StyleProp<TextStyle> | ((item: MenuItem) => StyleProp<TextStyle>)
  /** For items without an action of their own. */
  onPress?: (item: MenuItem) => void
}

/** A menu in a bubble. Unlike in the kit's, items have their own actions, and one can be selected. */
export function PopoverItems({ items, selectedItemValue, titleStyle, onPress, ...popover }: PopoverItemsProps) {
  const bubble = useRef<PopoverHandle>(null)
  const press = (item: MenuItem) => {
    bubble.current?.close()
    // An item's own action replaces `onPress`; the two do not both run.
    if (item.action) item.action()
    else onPress?.(item)
  }
  const rows = items.map((item, index) => (
    <Box
      key={item.title}
      marginHorizontal="spacingX6"
      borderColor="colorSeparateLine"
      borderBottomWidth={index < items.length - 1 ? 1 : 0}
    >
      <TouchableOpacity accessibilityRole="menuitem" onPress={() => press(item)} style={styles.row}>
        {item.icon}
        <Text
          color={selectedItemValue !== undefined && selectedItemValue === item.value ? 'colorPrimary' : 'colorTextMain'}
          style={[
            { fontSize: 14, marginLeft: item.icon ? 4 : 0 },
            typeof titleStyle === 'function' ? titleStyle(item) : titleStyle,
          ]}
        >
          {item.title}
        </Text>
      </TouchableOpacity>
    </Box>
  ))
  return <Popover {...popover} ref={bubble} content={rows} />
}

const styles = StyleSheet.create({ row: { height: 48, flexDirection: 'row', alignItems: 'center' } })
