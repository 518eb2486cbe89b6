/*
 * Renders the parts of the transaction history: the row of an entry and the header of a month with
 * its totals. The header first looks in the shared `totals`, asks for what is missing there, and
 * reports a picked month to the parent, which lists the entries. A row opens the order's detail
 * page.
 */
import { SpendSaveIcon } from 'app/assets/savings/pictures'
import type { Navigation } from 'app/bridge'
import { HistoryRow, MonthHeader, spanOfMonth } from 'app/components/savings'
import { toastFailure } from 'app/request'
import { formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { Flex, palette, Text } from 'design-kit'
import { useEffect } from 'react'
import { TransactionStatusType } from '../constants'
import type { Transaction } from '../service'
import type { MonthTotals } from '../useMonthTotals'

/**
 * Keyed by `transactionDirection`; a missing or other direction gets no sign.
 */
const SIGNS: Record<number, string> = { 1: '+', 2: '-' }

const NOTED: Record<string, string> = {
  [TransactionStatusType.PROCESSING]: 'Processing',
  [TransactionStatusType.FAILED]: 'Failed',
}

/**
 * Notes just the states that need attention: "1" gives "Processing" and "3" gives "Failed", while
 * success, a refund and an unknown status give an empty note.
 */
export const statudFilter = (status: string) => NOTED[status] ?? ''

/**
 * Just an explicit `isJump` of false makes the row inert; a missing one still opens the order. The
 * status is handed on because the detail page may no longer find an old order among the latest
 * entries.
 */
export const RenderItemView = (navigation: Navigation, record: Transaction, showIcon = false) => (
  <HistoryRow
    icon={showIcon && <SpendSaveIcon size={30} />}
    title={record.transactionName}
    date={formatLocalTime(record.gmtCreated, 'MMM DD,YYYY, hh:mm A')}
    amount={(SIGNS[record.transactionDirection ?? 0] ?? '') + getAmountWithCurrency(record.amount)}
    note={statudFilter(String(record.transactionStatus))}
    noteColor={palette.red}
    onPress={
      record.isJump === false
        ? undefined
        : () =>
            navigation.navigate('SpendSaveDetail', {
              orderNo: record.orgOrderNo,
              transType: record.orgTransactionType,
              transactionStatus: record.transactionStatus,
            })
    }
  />
)

/** The first day of the product. */
const FIRST_TIME = 1675008000000

interface SSHistoryHeaderItemProps {
  /** `month` is "YYYY-MM". */
  item: { month: string; transactionType?: number }
  /** Gets the first moment after the selected month. */
  selectMonthMethod: (endTime: number) => void
  totals: MonthTotals
}

/**
 * Unknown is not zero: a total of 0 is formatted as an amount, a missing one shows dashes.
 */
const total = (amount: number | undefined) => (amount === undefined ? '₦ --' : getAmountWithCurrency(amount))

export function SSHistoryHeaderItem({
  item: { month, transactionType = 0 },
  selectMonthMethod,
  totals,
}: SSHistoryHeaderItemProps) {
  const { start: startTime, end: endTime } = spanOfMonth(month)
  const query = { transactionStatus: 0, transactionType, startTime, endTime }
  const known = totals.of(query)
  // `query` is a new object on each render, so the effect depends on the two values that vary in
  // it. With `query` as a dependency it would run after every render.
  useEffect(() => {
    if (!known) totals.ask(query).catch(toastFailure)
  }, [month, transactionType])
  const { totalMoneyIn, totalMoneyOut } = known ?? {}

  return (
    <MonthHeader month={month} firstTime={FIRST_TIME} onPick={({ end }) => selectMonthMethod(end)}>
      <Flex gap="spacingX8">
        <Text variant="fontT3" color="colorTextAssist">
          In <Text color="colorTextMain">{total(totalMoneyIn)}</Text>
        </Text>
        <Text variant="fontT3" color="colorTextAssist">
          Out <Text color="colorTextMain">{total(totalMoneyOut)}</Text>
        </Text>
      </Flex>
    </MonthHeader>
  )
}
