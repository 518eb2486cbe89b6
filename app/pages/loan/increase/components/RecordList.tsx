import { EmptyPage, LoadFailed } from 'app/components'
import type { Load } from 'app/request'
import { Box, FlashList, Loading, px } from 'design-kit'
import type { ReactElement } from 'react'

interface RecordListProps<Item> {
  records: Load<Item[]>
  emptyText: string
  renderItem: (item: Item) => ReactElement
}

/** Records as cards, one under the other. */
export function RecordList<Item>({ records, emptyText, renderItem }: RecordListProps<Item>) {
  if (records.hasFailed) return <LoadFailed onRetry={records.reload} />
  if (!records.data) {
    return (
      <Box alignItems="center" padding="spacingX24">
        <Loading />
      </Box>
    )
  }
  if (records.data.length === 0) return <EmptyPage title={emptyText} containerStype={{ paddingTop: px(108) }} />
  return (
    <FlashList
      data={records.data}
      contentContainerStyle={{ padding: px(16) }}
      renderItem={({ item }) => <Box marginBottom="spacingX6">{renderItem(item)}</Box>}
    />
  )
}
