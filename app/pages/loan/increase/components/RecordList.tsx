/*
 * Draws loaded records as a padded, scrolling list, or a page with `emptyText` when the loaded
 * array has no items. `WhenRead` hands over the items, so the choice between list and empty page
 * is made on loaded data.
 */
import { EmptyPage, type Readable, WhenRead } from 'app/components'
import { Box, FlashList, px } from 'design-kit'
import type { ReactElement } from 'react'

interface RecordListProps<Item> {
  records: Readable<Item[]>
  emptyText: string
  /**
   * Returns the card alone; the list adds the gap below it.
   */
  renderItem: (item: Item) => ReactElement
}

/** Records as cards, one under the other. */
export const RecordList = <Item,>({ records, emptyText, renderItem }: RecordListProps<Item>) => (
  <WhenRead load={records}>
    {items =>
      items.length ? (
        <FlashList
          data={items}
          contentContainerStyle={{ padding: px(16) }}
          renderItem={({ item }) => <Box marginBottom="spacingX6">{renderItem(item)}</Box>}
        />
      ) : (
        <EmptyPage title={emptyText} containerStype={{ paddingTop: px(108) }} />
      )
    }
  </WhenRead>
)
