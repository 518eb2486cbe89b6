import { WisegainIcon } from 'app/assets/savings/pictures'
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { FilteredHistoryPage, HistoryRow, openTransactionDetail } from 'app/components/savings'
import { queryTilloraPlusList, type WisegainEntry } from 'app/pages/tillora'
import { formatLocalTime, getTransactionStatusText, getTransactionStatusTextColor, isFastClick } from 'app/utils'
import { PURCHASE, REDEMPTION } from './constants'
import { entryAmount } from './model'

const FILTERS = {
  transType: {
    first: '',
    options: [
      { label: 'All', key: '' },
      { label: 'Deposit', key: PURCHASE },
      { label: 'Withdraw', key: REDEMPTION },
    ],
  },
  transactionStatus: {
    title: 'Status',
    first: '0',
    options: [
      { label: 'All', key: '0' },
      { label: 'Successful', key: '2' },
      { label: 'Processing', key: '1' },
      { label: 'Fail', key: '3' },
    ],
  },
}

async function getList(query: Parameters<typeof queryTilloraPlusList>[0]) {
  const { data } = await queryTilloraPlusList(query)
  return { list: data?.list, lastPage: data?.totalPage }
}

const TilloraPlusHistoryItem = ({ item }: { item: WisegainEntry }) => (
  <HistoryRow
    icon={<WisegainIcon size={30} />}
    title={item.transactionName}
    date={formatLocalTime(item.gmtCreated, 'MMM, DD YYYY')}
    amount={entryAmount(item)}
    note={getTransactionStatusText(item.transactionStatus)}
    noteColor={getTransactionStatusTextColor(item.transactionStatus)}
    onPress={() => isFastClick() || openTransactionDetail(item.transType, item.orgOrderNo)}
  />
)

export default function TilloraPlusHistory({ navigation }: { navigation: Navigation }) {
  useScreenView('Wisegain_History', 'evetType')
  return (
    <FilteredHistoryPage
      navigation={navigation}
      filters={FILTERS}
      firstDay="2024-05-01"
      read={getList}
      timeOf={entry => entry.gmtCreated}
      keyOf={entry => entry.orgOrderNo}
      renderRow={entry => <TilloraPlusHistoryItem item={entry} />}
    />
  )
}
