/*
 * Lists card bills, either all or only the unpaid ones, and opens the details or the repayment of
 * the one that is tapped. `shows` picks the texts, the target screen and the query. Both variants
 * share one loader and one filter, because the unpaid list may have to be drawn from the list of
 * all bills.
 */
import type { Navigation } from 'app/bridge'
import { Card, Figure } from 'app/components'
import { listIn, useLoad } from 'app/request'
import { keepAsker } from 'app/utils/interaction/byItself'
import { Flex } from 'design-kit'
import { Pressable } from 'react-native'
import { Arrow } from '../../components/parts'
import { Note, RepayPage } from '../../repayment'
import { BillHead } from '../components/bill'
import { EmptyRecordView } from '../components/RecordList'
import { formatBillDateRange, formatBillDay, getBillOutstandingAmount, owedText, recordStatusOf } from '../model'
import { queryUnpaidBills, queryUsedBills } from '../service'

const LISTS = {
  all: { title: 'Bill Records', emptyText: 'No Bill Record', opens: 'KovaloCardBillDetails' },
  unpaid: { title: 'Unpaid Bills', emptyText: 'No Unpaid Bill', opens: 'KovaloCardRepayment' },
} as const

export function BillList({ navigation, shows }: { navigation: Navigation; shows: keyof typeof LISTS }) {
  const { title, emptyText, opens } = LISTS[shows]
  const load = useLoad(
    async () => {
      const queryAll = keepAsker(queryUsedBills)
      // An unpaid list that is missing falls back to all bills; an empty one is kept as the
      // answer.
      const unpaid = shows === 'unpaid' ? await queryUnpaidBills() : undefined
      const list = unpaid ?? listIn((await queryAll()).data, 'list')
      // Whoever opens the unpaid bills has some: a list that cannot be read is a failure.
      if (!list && shows === 'unpaid') throw new Error('The reply has no list')
      // For all bills, a reply without a list counts as no bills and shows the empty text.
      return list ?? []
    },
    { keepsFresh: true },
  )

  // The fallback also brings settled bills, so the unpaid view keeps only those with an amount
  // above 0. Before the data is there this is undefined, and neither rows nor the empty text
  // appear.
  const bills = load.data?.filter(bill => shows === 'all' || getBillOutstandingAmount(bill) > 0)
  return (
    <RepayPage title={title} load={load}>
      {bills?.length === 0 && <EmptyRecordView text={emptyText} />}
      {bills?.map((bill, index) => (
        <Pressable
          key={bill.id ?? index}
          accessibilityRole="button"
          disabled={!bill.id}
          onPress={() => navigation.navigate(opens, { billId: String(bill.id) })}
        >
          <Card gap="spacingX6">
            <BillHead dateRange={formatBillDateRange(bill)} status={recordStatusOf(bill)}>
              <Arrow />
            </BillHead>
            <Flex justifyContent="space-between">
              <Note>{!!bill.repaymentDateStamp && `Due on ${formatBillDay(bill.repaymentDateStamp)}`}</Note>
              <Figure>{owedText(bill)}</Figure>
            </Flex>
          </Card>
        </Pressable>
      ))}
    </RepayPage>
  )
}
