/*
 * Turns the card's main page reply into the values its home screen shows. Limits and rate make one
 * summary; bills become display items with dates, status, due line and optional breakdown. The
 * functions keep no state.
 */
import { counted, daysFromToday, type Today } from 'app/utils'
import { FEE_TYPE } from '../constants'
import { billStatusOf, formatBillDateRange, formatBillDay, formatRate, unpaidPartsOf } from '../model'
import type { CardBill, CardMainPage } from '../service'

export function buildCardLimitSummaryData({ cardInfo, feeRatioInfo }: CardMainPage = {}) {
  const rates = feeRatioInfo?.feeRatioList ?? []
  // Falls back to the first entry when the interest entry is absent or has no rate. A rate of
  // 0.0005 reads "Daily Rate: 0.05%".
  const rate = rates.find(({ feeType }) => feeType === FEE_TYPE.INTEREST)?.interestRate ?? rates[0]?.interestRate
  return {
    availableLimit: cardInfo?.availableBalance,
    totalLimit: cardInfo?.creditQuota,
    dailyRateText: `Daily Rate: ${formatRate(rate)}`,
  }
}

function dueLineOf(dueTime: number | undefined, today: Today): { footerText?: string; footerColor?: 'orange' | 'red' } {
  const days = daysFromToday(dueTime, today)
  // Must come first: undefined would fail the test below and read as "Due Today".
  if (days === undefined) return {}
  // Three days late is -3, so the sign is turned before counting.
  if (days < 0) return { footerText: `Overdue ${counted(-days, 'day')}`, footerColor: 'red' }
  return { footerText: days ? `Due in ${counted(days, 'Day')}` : 'Due Today', footerColor: 'orange' }
}

interface ItemOptions {
  defaultExpanded?: boolean
  includeBreakdown?: boolean
  today?: Today
}

export function mapBillToOutstandingItem(bill: CardBill, options: ItemOptions = {}) {
  // An explicit undefined for `today` also falls back to the present time.
  const { defaultExpanded = true, includeBreakdown = false, today = Date.now() } = options
  const parts = unpaidPartsOf(bill)
  return {
    id: String(bill.id ?? ''),
    dateRange: formatBillDateRange(bill),
    status: billStatusOf(bill, 'none'),
    dueDate: formatBillDay(bill.repaymentDateStamp),
    amount: bill.outstandingAmount,
    ...dueLineOf(bill.repaymentDateStamp, today),
    breakdown: includeBreakdown && Object.values(parts).some(part => part > 0) ? parts : undefined,
    defaultExpanded,
  }
}
export type OutstandingItem = ReturnType<typeof mapBillToOutstandingItem>

export const mapCurrentBillToOutstandingItem = (bill: CardBill, today?: Today) =>
  mapBillToOutstandingItem(bill, { defaultExpanded: false, includeBreakdown: true, today })

/**
 * The arrow keeps `map` from passing the index as `today`.
 */
export const mapUnpaidBillsToOutstandingItems = (bills: CardBill[] = [], today?: Today) =>
  bills.map(bill => mapCurrentBillToOutstandingItem(bill, today))

/**
 * The current bill leads, followed by the unpaid ones in the order of the reply.
 */
export function buildCardOutstandingData({ cardInfo, arrearsDetail = {} }: CardMainPage = {}, today?: Today) {
  const { unpaidAmount, currentBillInfo, billedTotalArrears } = arrearsDetail
  return {
    outstandingAmount: unpaidAmount,
    accountStatus: cardInfo?.accountStatus,
    overdueWarning: cardInfo?.accountPrompt,
    items: [
      ...(currentBillInfo ? [mapCurrentBillToOutstandingItem(currentBillInfo, today)] : []),
      ...mapUnpaidBillsToOutstandingItems(billedTotalArrears?.unpaidBillList, today),
    ],
  }
}
