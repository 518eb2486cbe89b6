import { Marquee } from 'app/components'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface Props<Item> {
  data?: Item[]
  renderItem: (item: Item, index: number) => ReactNode
  containerStyle?: StyleProp<ViewStyle>
  itemContainer?: StyleProp<ViewStyle>
  /** In ms for each unit of length. */
  scrollSpeed?: number
  direction?: string
}

/** Scrolls its items in a loop, unless they fill half of it or less. */
export function LooperScrollView<Item>(props: Props<Item>) {
  const { data = [], renderItem, containerStyle, itemContainer, scrollSpeed = 100, direction = 'horizontal' } = props
  if (data.length === 0) return null
  const items = data.map((item, index) => ({ item, index }))
  return (
    <Marquee standsIfShort speed={1000 / scrollSpeed} vertical={direction !== 'horizontal'} style={containerStyle}>
      {items.map(({ item, index }) => (
        <View key={index} style={itemContainer}>
          {renderItem(item, index)}
        </View>
      ))}
    </Marquee>
  )
}
