import { counted, daysFromToday } from 'app/utils'
import { FEE_TYPE } from '../constants'
import { billStatusOf, formatBillDateRange, formatBillDay, formatRate, unpaidPartsOf } from '../model'
import type { CardBill, CardMainPage } from '../service'

export function buildCardLimitSummaryData({ cardInfo, feeRatioInfo }: CardMainPage = {}) {
  const rates = feeRatioInfo?.feeRatioList ?? []
  const rate = rates.find(({ feeType }) => feeType === FEE_TYPE.INTEREST)?.interestRate ?? rates[0]?.interestRate
  return {
    availableLimit: cardInfo?.availableBalance,
    totalLimit: cardInfo?.creditQuota,
    dailyRateText: `Daily Rate: ${formatRate(rate)}`,
  }
}

function dueLineOf(dueTime?: number): { footerText?: string; footerColor?: 'orange' | 'red' } {
  const days = daysFromToday(dueTime)
  if (days === undefined) return {}
  if (days < 0) return { footerText: `Overdue ${counted(-days, 'day')}`, footerColor: 'red' }
  return { footerText: days ? `Due in ${counted(days, 'Day')}` : 'Due Today', footerColor: 'orange' }
}

export function mapBillToOutstandingItem(bill: CardBill, { defaultExpanded = true, includeBreakdown = false } = {}) {
  const parts = unpaidPartsOf(bill)
  return {
    id: String(bill.id ?? ''),
    dateRange: formatBillDateRange(bill),
    status: billStatusOf(bill, 'none'),
    dueDate: formatBillDay(bill.repaymentDateStamp),
    amount: bill.outstandingAmount,
    ...dueLineOf(bill.repaymentDateStamp),
    breakdown: includeBreakdown && Object.values(parts).some(part => part > 0) ? parts : undefined,
    defaultExpanded,
  }
}
export type OutstandingItem = ReturnType<typeof mapBillToOutstandingItem>

export const mapCurrentBillToOutstandingItem = (bill: CardBill) =>
  mapBillToOutstandingItem(bill, { defaultExpanded: false, includeBreakdown: true })

export const mapUnpaidBillsToOutstandingItems = (bills: CardBill[] = []) => bills.map(mapCurrentBillToOutstandingItem)

export function buildCardOutstandingData({ cardInfo, arrearsDetail = {} }: CardMainPage = {}) {
  const { unpaidAmount, currentBillInfo, billedTotalArrears } = arrearsDetail
  return {
    outstandingAmount: unpaidAmount,
    accountStatus: cardInfo?.accountStatus,
    overdueWarning: cardInfo?.accountPrompt,
    items: [
      ...(currentBillInfo ? [mapCurrentBillToOutstandingItem(currentBillInfo)] : []),
      ...mapUnpaidBillsToOutstandingItems(billedTotalArrears?.unpaidBillList),
    ],
  }
}
