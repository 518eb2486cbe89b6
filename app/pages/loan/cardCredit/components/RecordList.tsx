import { EmptyNote, PagedList, type PagedListProps } from 'app/components'
import { isFastClick, usePageContainer } from 'app/utils'
import { Box, px, Separator } from 'design-kit'
import type { ReactElement, ReactNode } from 'react'
import { Pressable } from 'react-native'

/** `paddingTop` is in design units. */
export const EmptyRecordView = ({ text, paddingTop = 108 }: { text: string; paddingTop?: number }) => (
  <EmptyNote text={text} pictureSize={80} style={{ paddingTop: px(paddingTop) }} />
)

interface RecordListProps<Row> {
  records: PagedListProps<Row>['list']
  emptyText: string
  header?: ReactElement
  renderRow: (row: Row) => ReactNode
  onPress: (row: Row) => void
}

/** Orders or repayments, page by page. */
export function RecordList<Row>({ records, emptyText, header, renderRow, onPress }: RecordListProps<Row>) {
  const { fixedButtonBottom } = usePageContainer()
  return (
    <PagedList
      list={records}
      empty={<EmptyRecordView text={emptyText} paddingTop={header ? 24 : undefined} />}
      ListHeaderComponent={header}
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
