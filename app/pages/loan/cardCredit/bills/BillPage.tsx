import type { Navigation } from 'app/bridge'
import { Card, Figure } from 'app/components'
import { dataOf, useLoad, usePagedRows } from 'app/request'
import { getAmountWithCurrency } from 'app/utils'
import { keepAsker } from 'app/utils/interaction/byItself'
import { Box, Flex } from 'design-kit'
import { useRef } from 'react'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { type LoanInfo, LoanInfoDialog } from '../../components/LoanInfoDialog'
import type { DialogControls } from '../../components/useDialog'
import { Heading, InfoIcon, jumpKovaloCardRepaymentPage, Note, RepayPage } from '../../repayment'
import { BillHead, BreakdownPanel } from '../components/bill'
import { RecordList } from '../components/RecordList'
import { ORDER_REFUNDED, PAGE_SIZE } from '../constants'
import {
  formatBillDateRange,
  formatBillDay,
  formatRecordTime,
  getBillOutstandingAmount,
  owedText,
  recordStatusOf,
  unpaidPartsOf,
} from '../model'
import { type CardBill, type CardOrder, queryBillById, queryBusinessOrders, queryUnpaidBills } from '../service'

export interface BillPageProps {
  navigation: Navigation
  route: { params?: { billId?: number | string; cardNo?: string } }
}

/** One bill with its orders. */
export function BillPage({ navigation, route, offersRepayment }: BillPageProps & { offersRepayment?: boolean }) {
  const billId = route.params?.billId ?? ''
  const load = useLoad(
    async () => {
      const query = keepAsker(queryBillById)
      const unpaid = (await queryUnpaidBills())?.find(({ id }) => String(id) === String(billId))
      return unpaid ?? query({ billId }).then(dataOf)
    },
    { key: billId, keepsFresh: true },
  )
  const bill = load.data
  const cardNo = route.params?.cardNo || bill?.cardNo
  const orders = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { list, total } = (await queryBusinessOrders({ pageSize, pageNum, cardNo, billId })).data ?? {}
      return { rows: list, total }
    },
    { key: billId, enabled: !!(cardNo || bill), pageSize: PAGE_SIZE, end: 'total', keepsFresh: true },
  )

  const footer = offersRepayment && bill && getBillOutstandingAmount(bill) > 0 && (
    <LoanButton
      title="Repay"
      onPress={() => {
        load.doubt()
        jumpKovaloCardRepaymentPage(navigation, { billId, cardNo, billedFlag: false })
      }}
    />
  )
  return (
    <RepayPage
      title={offersRepayment ? 'Outstanding Bill' : 'Bill Details'}
      load={load}
      footer={footer}
      scrolls={false}
    >
      {bill && (
        <RecordList
          records={orders}
          emptyText="No Order Record"
          header={<BillSummary bill={bill} />}
          renderRow={order => <OrderRow order={order} />}
          onPress={({ orderId }) => navigation.navigate('KovaloCardOrderDetails', { orderId })}
        />
      )}
    </RepayPage>
  )
}

const OUTSTANDING_INFO = {
  title: 'Outstanding Amount',
  content: 'What you still owe for purchases in this billing cycle, with interest and fees.',
}

function BillSummary({ bill }: { bill: CardBill }) {
  const dialog = useRef<DialogControls<LoanInfo>>(null)
  const owed = getBillOutstandingAmount(bill)
  return (
    <Box padding="spacingX8" paddingVertical="spacingX6" gap="spacingX8">
      <Card gap="spacingX6">
        <BillHead dateRange={formatBillDateRange(bill)} status={recordStatusOf(bill)} />
        <Box gap="spacingX2">
          <Flex gap="spacingX2">
            <Note>{OUTSTANDING_INFO.title}</Note>
            <InfoIcon about={OUTSTANDING_INFO.title} onPress={() => dialog.current?.show(OUTSTANDING_INFO)} />
          </Flex>
          <Figure size={28}>{owedText(bill)}</Figure>
          {!!bill.repaymentDateStamp && <Note>Due on {formatBillDay(bill.repaymentDateStamp)}</Note>}
        </Box>
        {owed > 0 && <BreakdownPanel parts={unpaidPartsOf(bill)} isUnpaid />}
      </Card>
      <Heading>Orders</Heading>
      <LoanInfoDialog ref={dialog} dim={0.5} />
    </Box>
  )
}

function OrderRow({ order }: { order: CardOrder }) {
  const accent = useLoanAccent()
  const { orderDesc, amount, gmtCreated, orderStatus, interest, serviceFee } = order
  const costs = [
    interest && `Interest ${getAmountWithCurrency(interest)}`,
    serviceFee && `Service Fee ${getAmountWithCurrency(serviceFee)}`,
  ].filter(Boolean)
  return (
    <>
      <Flex gap="spacingX4">
        <Heading flex={1} numberOfLines={1}>
          {orderDesc}
        </Heading>
        <Figure>{getAmountWithCurrency(amount)}</Figure>
      </Flex>
      <Flex gap="spacingX4" alignItems="flex-start">
        <Note flex={1}>{formatRecordTime(gmtCreated)}</Note>
        {orderStatus === ORDER_REFUNDED ? (
          <Note style={{ color: accent }}>Refunded</Note>
        ) : (
          <Note textAlign="right">{costs.join('\n')}</Note>
        )}
      </Flex>
    </>
  )
}
