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

/** Times as texts that can be compared, whatever format the back-end uses. */
const timeOf = (time: Time) => formatLocalTime(time, 'YYYY-MM-DD HH:mm:ss')

/**
 * The record may arrive later than the money, so an older loan of the same amount must not count as the new one. The
 * phone's clock may be a day ahead.
 */
const isNew = (loan: BorrowRecord | undefined, amount?: number) =>
  loan?.loanAmount === amount && timeOf(loan?.createTime) > timeOf(Date.now() - 2 * DAY)

/** The account's current bill, unless the past loans show that it belongs to an older one. */
async function queryNewLoan(accountType: number, amount?: number): Promise<LoanIdentifiers | undefined> {
  const [bill, records] = await Promise.all([
    queryCurrentBill(accountType).catch(() => undefined),
    loanAmountRecords({ pageNum: 1, pageSize: 100 }, { hideErrorToast: true }).catch(() => undefined),
  ])
  const loans = records?.data?.list ?? []
  const [latest] = [...loans].sort((one, other) => timeOf(other.createTime).localeCompare(timeOf(one.createTime)))
  if (isNew(latest, amount)) return latest?.loanNo === bill?.loanNo ? bill : { loanNo: latest?.loanNo }
  return loans.some(({ loanNo }) => loanNo === bill?.loanNo) ? undefined : bill
}

interface Options {
  accountType?: number | string
  payStatus?: number | string
  /** The borrowed amount, in minor units. */
  amount?: number
  routeParams?: LoanIdentifiers
}

/**
 * Finds the loan that belongs to a paid order. It is looked up in advance. If that fails, the route parameters are
 * used.
 */
export function useBorrowDetailParams({ accountType, payStatus, amount, routeParams = {} }: Options) {
  const [found, setFound] = useState<LoanIdentifiers>()
  /** The running or successful look-up. */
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
