import {
  type FlashListProps,
  type FlashListRef,
  FlashList as RecyclingList,
  useFlashListContext,
} from '@shopify/flash-list'
import type { Ref } from 'react'
import { View, type ViewProps } from 'react-native'

export type { FlashListProps, FlashListRef }

/**
 * The frame of a row. `onLayout` may arrive late, when the list has shrunk and has no such row any more: the library
 * would then throw.
 */
function Cell({ index, onLayout, ...rest }: ViewProps & { index: number }) {
  const list = useFlashListContext()
  return <View {...rest} onLayout={event => list?.getRef()?.getLayout(index) && onLayout?.(event)} />
}

/** Makes keys unique, or only one of the rows would show. A row comes twice when another was added between two pages. */
function uniqueKeys<Row>(rows: readonly Row[], keyOf: (row: Row, index: number) => string) {
  const times = new Map<string, number>()
  return rows.map((row, index) => {
    const key = keyOf(row, index)
    const time = times.get(key) ?? 0
    times.set(key, time + 1)
    return time ? `${key} (${time})` : key
  })
}

/** Does not keep the scroll position for new rows: the results of a search must show from the top. */
const STAY = { disabled: true }

/**
 * Renders a screen full of rows in one or two batches. The library's default of two rows each is slow on small phones.
 */
const FIRST_ROWS = { initialDrawBatchSize: 8 }

/** How far beyond the screen rows are rendered: the library's default on phones, also in a browser. */
const AHEAD = 250

/** The long list of the layer: it recycles its rows, and may shrink at any moment, as in a search. */
export function FlashList<Row>({ keyExtractor, ...props }: FlashListProps<Row> & { ref?: Ref<FlashListRef<Row>> }) {
  const keys = keyExtractor && uniqueKeys(props.data ?? [], keyExtractor)
  return (
    <RecyclingList<Row>
      CellRendererComponent={Cell}
      maintainVisibleContentPosition={STAY}
      drawDistance={AHEAD}
      overrideProps={FIRST_ROWS}
      keyExtractor={keys && ((_, index) => keys[index] ?? String(index))}
      {...props}
    />
  )
}
