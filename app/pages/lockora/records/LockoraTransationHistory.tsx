/*
 * Sets up the shared history page for Lockora: the filters, the first day, how a page of entries
 * is read and how an entry is dated, keyed and drawn.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { FilteredHistoryPage } from 'app/components/savings'
import { LockoraHistoryItem } from '../components/LockoraHistoryItem'
import { DEPOSIT, FIRST_DAY, INTEREST, WITHDRAWAL } from '../constants'
import { type FlowQuery, queryAccountFlow } from '../service'

/**
 * The outer keys are field names of `FlowQuery`. The direction starts at '0', which the query
 * takes as both directions, just like an empty text.
 */
const FILTERS = {
  transactionDirection: {
    subject: 'In & Out:',
    first: '0',
    options: [
      { label: 'All', key: '' },
      { label: 'Money In', key: '1' },
      { label: 'Money Out', key: '2' },
    ],
  },
  transType: {
    subject: 'Type:',
    first: '',
    options: [
      { label: 'All', key: '' },
      { label: 'Deposit', key: DEPOSIT },
      { label: 'Withdraw', key: WITHDRAWAL },
      { label: 'Interest', key: INTEREST },
    ],
  },
}

/**
 * `totalCount` is handed on as the number of the last page, not as a number of entries, since no
 * page above it may be requested.
 */
async function read(query: FlowQuery) {
  const { data } = await queryAccountFlow(query)
  return { list: data?.list, lastPage: data?.totalCount }
}

export default function LockoraTransationHistory({ navigation }: { navigation: Navigation }) {
  useScreenView('Wisegain_History', 'evetType')
  return (
    <FilteredHistoryPage
      navigation={navigation}
      filters={FILTERS}
      firstDay={FIRST_DAY}
      read={read}
      timeOf={entry => entry.createTime}
      keyOf={entry => entry.orderNo}
      renderRow={entry => <LockoraHistoryItem item={entry} />}
    />
  )
}
