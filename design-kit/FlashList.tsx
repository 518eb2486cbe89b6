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

/** New rows must not move the list: a search that was begun far down is answered from the top. */
const STAY = { disabled: true }

/** The long list of the layer: it recycles its rows, and may shrink at any moment, as in a search. */
export const FlashList = <Row,>(props: FlashListProps<Row> & { ref?: Ref<FlashListRef<Row>> }) => (
  <RecyclingList CellRendererComponent={Cell} maintainVisibleContentPosition={STAY} {...props} />
)
