import { Flex, px } from 'design-kit'
import { Children, type ReactNode } from 'react'
import { View } from 'react-native'

interface GridProps {
  columns: number
  /** Between columns, in design units. */
  spacing?: number
  /** Below each row, in design units. */
  spacingY?: number
  children: ReactNode
}

/** Children in rows whose cells share the width. One child alone takes half of it. */
export function Grid({ columns, spacing = 0, spacingY = 12, children }: GridProps) {
  const cells = Children.toArray(children)
  const rows = Array.from({ length: Math.ceil(cells.length / columns) }, (_, row) =>
    cells.slice(row * columns, (row + 1) * columns),
  )
  return rows.map((row, index) => (
    <Flex key={index} style={{ width: cells.length === 1 ? '50%' : undefined, marginBottom: px(spacingY) }}>
      {row.map((cell, column) => (
        <View key={column} style={{ flex: 1, minWidth: 0, marginRight: column < columns - 1 ? px(spacing) : 0 }}>
          {cell}
        </View>
      ))}
    </Flex>
  ))
}
