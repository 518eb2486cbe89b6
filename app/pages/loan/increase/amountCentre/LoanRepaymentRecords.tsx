/*
 * Feeds one request for repayments into the shared `RecordsPage`, and opens the details of the
 * entry that is pressed.
 */
import type { Navigation } from 'app/bridge'
import { useLoad } from 'app/request'
import { getAmountWithCurrency } from 'app/utils'
import { Text } from 'design-kit'
import { RecordsPage } from '../../borrow/records/RecordsPage'
import { Arrow } from '../../components/parts'
import { getRepaymentList } from './service'

/** The latest 100 repayments: of one loan, or of all. */
export default function LoanRepaymentRecords({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { loanNo?: string } }
}) {
  // Without a `loanNo` in the route the query carries an explicit null. There is one page only, so
  // entry 101 is not fetched. The query is also the load key, so another loan number means another
  // load.
  const query = { operationType: '2,4,26,27', pageNum: 1, pageSize: 100, loanNo: route.params?.loanNo ?? null }
  // A reply without data or list counts as no repayments.
  const records = useLoad(async () => (await getRepaymentList(query)).data?.list ?? [], { key: query })
  return (
    <RecordsPage
      title="Repayment Records"
      records={records}
      emptyText="No Repayment Records"
      headingOf={({ amount }) => (amount === undefined ? '--' : getAmountWithCurrency(amount))}
      stateOf={({ bizDesc }) => (
        <>
          <Text variant="fontT3" color="colorTextNormal">
            {bizDesc}
          </Text>
          <Arrow />
        </>
      )}
      onPress={({ payId, cardNo }) =>
        navigation.navigate('RepaymentDetails', { orderNo: payId, orderType: 'j7', cardNo })
      }
    />
  )
}
