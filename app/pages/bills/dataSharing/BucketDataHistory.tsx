/*
 * Shows the commission history as a list with sticky month headings. Records come in pages of 10
 * through usePagedRows, and each render turns the rows gathered so far into one flat list of
 * titles and records. The showTitle field marks a line as a title; its key, item type and
 * rendering all rest on that test.
 */
import type { Navigation } from 'app/bridge'
import { EmptyPage, PagedList } from 'app/components'
import { dataOr, usePagedRows } from 'app/request'
import { Box, px, Text } from 'design-kit'
import { BillPage } from '../components/BillPage'
import { light } from '../look'
import { BucketDataHistoryItem } from './components/BucketDataHistoryItem'
import { groupByList, type MonthSection } from './model'
import { type BucketDataCommissionRecord, queryBucketDataHistory } from './service'

type Line = MonthSection['title'] | BucketDataCommissionRecord

async function queryTransactionsHistory({ pageNum, pageSize }: { pageNum: number; pageSize: number }) {
  const reply = await queryBucketDataHistory({ pageSize, pageNo: pageNum }).then(dataOr({}))
  // A missing total counts as infinite and a missing current as 0, so hasMore is then true; total
  // 3 with current 3 gives false.
  const { records, total = Number.POSITIVE_INFINITY, current = 0 } = reply
  return { rows: records, hasMore: total > current }
}

function linesOf(records: BucketDataCommissionRecord[]) {
  const lines = groupByList(records).flatMap(({ title, data }): Line[] => [title, ...data])
  // The places of the titles become the sticky headers: two months with 2 and 3 records give a
  // title, 2 records, a title and 3 records, so headers is [0, 3]. The empty arrays returned for
  // records vanish in the flatMap.
  return { lines, headers: lines.flatMap((line, index) => ('showTitle' in line ? index : [])) }
}

const BuckDataHistoryHeaderItem = ({ item }: { item: MonthSection['title'] }) => (
  <Box backgroundColor="white" paddingHorizontal="spacingX8" paddingVertical="spacingX4">
    <Text variant="fontT3_M" color="colorTextAssist">
      {item.showTitle}
    </Text>
  </Box>
)

/** Every commission, month by month. */
export default function BucketDataHistory({ navigation }: { navigation: Navigation }) {
  const history = usePagedRows(queryTransactionsHistory, {
    pageSize: 10,
    end: 'hasMore',
    keepsFresh: true,
    dropsWhileBusy: true,
  })
  // Grouping runs over all loaded rows, not page by page, so a month that is split across two
  // pages keeps one title.
  const { lines, headers } = linesOf(history.rows)
  const openDetail = ({ orderNo }: BucketDataCommissionRecord) =>
    navigation.navigate('BucketDataOrderDetail', { orderNo })

  return (
    <BillPage navigation={navigation} title="Commission History" color={light.white}>
      <PagedList
        list={{ ...history, rows: lines }}
        empty={<EmptyPage title="The more you share, the more you earn" containerStype={{ paddingTop: px(120) }} />}
        stickyHeaderIndices={headers}
        onEndReachedThreshold={0.1}
        // A new commission shifts the pages, so that one record may come twice.
        keyExtractor={(line, place) => ('showTitle' in line ? line.key : `${line.orderNo ?? ''} ${place}`)}
        getItemType={line => ('showTitle' in line ? 'month' : 'record')}
        renderItem={({ item }) =>
          'showTitle' in item ? (
            <BuckDataHistoryHeaderItem item={item} />
          ) : (
            <Box paddingHorizontal="spacingX8">
              <BucketDataHistoryItem item={item} callback={openDetail} />
            </Box>
          )
        }
      />
    </BillPage>
  )
}
