/*
 * Lists the Wisegain orders with filters for type and status. The shared history page controls the
 * paging and filtering, and calls `getList` for the entries.
 */
import { WisegainIcon } from 'app/assets/savings/pictures'
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { FilteredHistoryPage, FUND_STATUS_FILTER, FundOrderRow } from 'app/components/savings'
import { PURCHASE, REDEMPTION } from './constants'
import { queryTilloraPlusList, type WisegainEntry } from './service'

/**
 * The empty key stands for no restriction, and `first` selects it at the start. The other keys are
 * the same constants that the result screen uses.
 */
const FILTERS = {
  transType: {
    first: '',
    options: [
      { label: 'All', key: '' },
      { label: 'Deposit', key: PURCHASE },
      { label: 'Withdraw', key: REDEMPTION },
    ],
  },
  transactionStatus: FUND_STATUS_FILTER,
}

/**
 * Renames the reply's fields to those that the page reads. A reply without data gives undefined
 * for both.
 */
async function getList(query: Parameters<typeof queryTilloraPlusList>[0]) {
  const { data } = await queryTilloraPlusList(query)
  return { list: data?.list, lastPage: data?.totalPage }
}

const TilloraPlusHistoryItem = ({ item }: { item: WisegainEntry }) => (
  <FundOrderRow order={item} icon={<WisegainIcon size={30} />} />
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
