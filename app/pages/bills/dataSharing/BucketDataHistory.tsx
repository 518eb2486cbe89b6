import RNBridge, { type Navigation } from 'app/bridge'
import { EmptyPage } from 'app/components'
import { isAndroid } from 'app/utils'
import { Box, PageLoading, px, Text } from 'design-kit'
import { BillPage } from '../components/BillPage'
import { HistoryList } from '../components/HistoryList'
import { light } from '../look'
import { type RequestOptions, useRequest } from '../useRequest'
import { BucketDataHistoryItem } from './components/BucketDataHistoryItem'
import { groupByList, type MonthSection } from './model'
import { type BucketDataCommissionRecord, queryBucketDataHistory } from './service'

type Line = MonthSection['title'] | BucketDataCommissionRecord

async function queryTransactionsHistory({ pageNum, pageSize }: { pageNum: number; pageSize: number }) {
  const reply = await queryBucketDataHistory({ pageSize, pageNo: pageNum })
  return { ...reply, data: { ...reply.data, list: reply.data?.records } }
}

const PAGING: RequestOptions = {
  refresh: true,
  loadMore: true,
  isLast: ({ total = 0, current = 0 } = {}) => total <= current,
  asksBeyondEnd: true,
}

function linesOf(records: BucketDataCommissionRecord[]) {
  const lines = groupByList(records).flatMap(({ title, data }): Line[] => [title, ...data])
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
  const history = useRequest(queryTransactionsHistory, { pageNum: 1, pageSize: 10 }, PAGING)
  const { lines, headers } = linesOf(history.list)
  const openDetail = ({ orderNo }: BucketDataCommissionRecord) =>
    navigation.navigate('BucketDataOrderDetail', { orderNo })

  return (
    <BillPage navigation={navigation} title="Commission History" color={light.white}>
      <HistoryList
        history={history}
        empty={<EmptyPage title="The more you share, the more you earn" containerStype={{ paddingTop: px(120) }} />}
        data={lines}
        stickyHeaderIndices={headers}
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
      <PageLoading loading={history.isFirstLoad && isAndroid()} onBack={() => RNBridge.pop(navigation)} />
    </BillPage>
  )
}
