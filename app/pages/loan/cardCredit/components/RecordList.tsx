import { EmptyNote, ListFoot, LoadFailed } from 'app/components'
import type { PagedRows } from 'app/request'
import { isFastClick, usePageContainer } from 'app/utils'
import { Box, FlashList, px, Separator } from 'design-kit'
import type { ReactElement, ReactNode } from 'react'
import { Pressable } from 'react-native'

/** `paddingTop` is in design units. */
export const EmptyRecordView = ({ text, paddingTop = 108 }: { text: string; paddingTop?: number }) => (
  <EmptyNote text={text} pictureSize={80} style={{ paddingTop: px(paddingTop) }} />
)

interface RecordListProps<Row> {
  records: Omit<PagedRows<Row>, 'firstPage' | 'lastPage' | 'reload' | 'pull' | 'refresh'> &
    Record<'reload' | 'pull', () => void>
  emptyText: string
  header?: ReactElement
  renderRow: (row: Row) => ReactNode
  onPress: (row: Row) => void
}

/** Orders or repayments, page by page. */
export function RecordList<Row>({ records, emptyText, header, renderRow, onPress }: RecordListProps<Row>) {
  const { fixedButtonBottom } = usePageContainer()
  const footer = (
    <>
      {records.hasFailed && <LoadFailed onRetry={records.reload} />}
      {records.isEmpty && <EmptyRecordView text={emptyText} paddingTop={header ? 24 : undefined} />}
      <ListFoot
        list={records}
        isLoading={!!header && records.isLoading}
        hasEnded={records.rows.length > 0 && !records.hasMore}
      />
    </>
  )
  return (
    <FlashList
      data={records.rows}
      refreshing={records.isPulling}
      onRefresh={records.pull}
      onEndReached={records.loadMore}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      contentContainerStyle={{ paddingBottom: fixedButtonBottom }}
      renderItem={({ item, index }) => (
        <Pressable accessibilityRole="button" onPress={() => isFastClick() || onPress(item)}>
          <Box backgroundColor="colorBackgroundWhite" paddingHorizontal="spacingX8">
            {index > 0 && <Separator thin />}
            <Box minHeight={px(64)} justifyContent="center" paddingVertical="spacingX4" gap="spacingX2">
              {renderRow(item)}
            </Box>
          </Box>
        </Pressable>
      )}
    />
  )
}
