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
 * The frame of a row. Its size may be told late, when the list has become shorter and no longer has the row's place: the
 * library would fail to find it.
 */
function Cell({ index, onLayout, ...rest }: ViewProps & { index: number }) {
  const list = useFlashListContext()
  return <View {...rest} onLayout={event => list?.getRef()?.getLayout(index) && onLayout?.(event)} />
}

/** Of rows with the same key only one would be drawn. Pages bring a row twice when another came in between them. */
function uniqueKeys<Row>(rows: readonly Row[], keyOf: (row: Row, index: number) => string) {
  const times = new Map<string, number>()
  return rows.map((row, index) => {
    const key = keyOf(row, index)
    const time = times.get(key) ?? 0
    times.set(key, time + 1)
    return time ? `${key} (${time})` : key
  })
}

/** New rows must not move the list: a search that was begun far down is answered from the top. */
const STAY = { disabled: true }

/** A screen full of rows is drawn in one or two goes; the library's own two at a time take a small phone long. */
const FIRST_ROWS = { initialDrawBatchSize: 8 }

/** How far beyond the screen rows are drawn: the library's distance on a phone, which it doubles in a browser. */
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
