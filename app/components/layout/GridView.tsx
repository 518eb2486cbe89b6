import { Flex } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

type GridViewProps<Item> = {
  /** Cells in a row. */
  numColumns: number
  /** In reading order. A missing one takes no cell: the others of its row widen. */
  data?: readonly (Item | null | undefined)[] | null
  /** Fills a cell; gets the item's place in `data`. */
  renderItem: (item: Item, index: number) => ReactNode
  containerStyle?: StyleProp<ViewStyle>
  itemContainerStyle?: StyleProp<ViewStyle>
  /** Between columns and between rows. */
  itemSpacing?: { horizontal?: number; vertical?: number }
}

/** Cells of equal width. A last row that is not full keeps the width of those above it. */
export function GridView<Item>({
  numColumns,
  data,
  renderItem,
  containerStyle,
  itemContainerStyle,
  itemSpacing: { horizontal = 0, vertical = 0 } = {},
}: GridViewProps<Item>) {
  const items = data ?? []
  const rows = Array.from({ length: Math.ceil(items.length / numColumns) }, (_, row) => row * numColumns)
  const fillers = rows.length * numColumns - items.length
  /** The caller's padding stays inside a cell: it must not take part in sharing out the row. */
  const cell = (column: number): ViewStyle => ({ flex: 1, minWidth: 0, marginLeft: column > 0 ? horizontal : 0 })

  return (
    <View style={containerStyle}>
      {rows.map((start, row) => (
        <Flex key={start} alignItems="stretch" style={{ marginTop: row > 0 ? vertical : 0 }}>
          {items.slice(start, start + numColumns).map(
            (item, column) =>
              item != null && (
                <View key={column} style={cell(column)}>
                  <View style={[{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }, itemContainerStyle]}>
                    {renderItem(item, start + column)}
                  </View>
                </View>
              ),
          )}
          {row === rows.length - 1 &&
            Array.from({ length: fillers }, (_, filler) => <View key={`filler ${filler}`} style={cell(1)} />)}
        </Flex>
      ))}
    </View>
  )
}
