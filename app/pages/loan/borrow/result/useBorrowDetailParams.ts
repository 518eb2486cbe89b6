import { ACCOUNT_TYPE, PAY_STATUS } from 'app/constants'
import { DAY, formatLocalTime, type Time } from 'app/utils'
import { useEffect, useRef, useState } from 'react'
import { queryCashLoanData, queryCommonOutstanding } from '../../api/homeService'
import { type BorrowRecord, loanAmountRecords } from '../../api/recordsService'
import { QUIET } from '../../bank/request'
import { queryInstallmentAccount } from './service'

export interface LoanIdentifiers {
  applyId?: string
  billId?: number | string
  loanNo?: string
}

async function queryCurrentBill(accountType: number): Promise<LoanIdentifiers> {
  if (accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN) {
    const current = (await queryInstallmentAccount()).data?.currentRepaymentDetail
    return { loanNo: current?.loanNo, billId: current?.cashRepaymentInfo?.billId }
  }
  if (accountType === ACCOUNT_TYPE.BUSINESS_LOAN) {
    const { data } = await queryCommonOutstanding({ productId: 'KBL' }, QUIET)
    const current = data?.currentRepaymentDetail
    return { loanNo: current?.loanNo, billId: data?.currentLoanCardInfo?.billId ?? current?.cashRepaymentInfo?.billId }
  }
  const bill = (await queryCashLoanData({}, QUIET)).data?.currentCashLoanBill
  return { loanNo: bill?.loanNo, billId: bill?.billId }
}

/** As a text that compares as times do, whichever way the back-end writes them. */
const timeOf = (time: Time) => formatLocalTime(time, 'YYYY-MM-DD HH:mm:ss')

/** The records may come later than the money: an older loan of the same amount is not the new one. */
const isNew = (loan: BorrowRecord | undefined, amount?: number) =>
  loan?.loanAmount === amount && timeOf(loan?.createTime) > timeOf(Date.now() - DAY)

/** The account's current bill is that of the new loan only while no older one is running. */
async function queryNewLoan(accountType: number, amount?: number): Promise<LoanIdentifiers | undefined> {
  const [bill, { data }] = await Promise.all([
    queryCurrentBill(accountType).catch(() => undefined),
    loanAmountRecords({ pageNum: 1, pageSize: 100 }, { hideErrorToast: true }),
  ])
  const loans = data?.list ?? []
  const [latest] = [...loans].sort((one, other) => timeOf(other.createTime).localeCompare(timeOf(one.createTime)))
  if (isNew(latest, amount)) return latest?.loanNo === bill?.loanNo ? bill : { loanNo: latest?.loanNo }
  return loans.some(({ loanNo }) => loanNo === bill?.loanNo) ? undefined : bill
}

interface Options {
  accountType?: number | string
  payStatus?: number | string
  /** What was borrowed, in minor units. */
  amount?: number
  routeParams?: LoanIdentifiers
}

/** Which loan a paid order has become. It is looked up ahead; failing that, what the route says has to do. */
export function useBorrowDetailParams({ accountType, payStatus, amount, routeParams = {} }: Options) {
  const [found, setFound] = useState<LoanIdentifiers>()
  /** Under way, or ended well. */
  const lookup = useRef<Promise<LoanIdentifiers | undefined>>(undefined)
  const canLookUp = Number(payStatus) === PAY_STATUS.SUCCESS && !Number.isNaN(Number(accountType))

  async function lookUp() {
    const bill = await queryNewLoan(Number(accountType), amount).catch(() => undefined)
    if (bill?.loanNo) setFound(bill)
    else lookup.current = undefined
    return bill?.loanNo ? bill : undefined
  }

  async function resolveDetailParams(): Promise<LoanIdentifiers> {
    if (canLookUp && !lookup.current) lookup.current = lookUp()
    return (await lookup.current) ?? routeParams
  }

  useEffect(() => {
    if (canLookUp) void resolveDetailParams()
  }, [canLookUp])

  const { applyId, billId, loanNo } = found ?? routeParams
  return { applyId, billId, loanNo, resolveDetailParams }
}
