import { ACCOUNT_TYPE, REPAYMENT_STATUS_ENUM } from 'app/constants'
import { useLoad, usePoll } from 'app/request'
import { useState } from 'react'
import { queryPopUpsV2 } from '../../api/financeService'
import {
  type BusinessAccount,
  type CashAccount,
  type InstallmentAccount,
  loadBusinessAccount,
  loadCashAccount,
  loadInstallmentAccount,
} from '../accounts'
import type { RepaymentOrder } from '../service'
import { useRepaymentOrderDetail } from '../useRepaymentOrderDetail'

function outcomeOf({ status, errorMsg }: RepaymentOrder) {
  switch (Number(status)) {
    case REPAYMENT_STATUS_ENUM.REPAYMENT_SUCCESS: {
      const desc = 'Keep using instant cash and repay on time to\n improve your credit record.'
      return { title: 'Successfully', desc, pic: 'success' } as const
    }
    case REPAYMENT_STATUS_ENUM.FAILED: {
      const desc = errorMsg || 'Your repayment request failed, please try again later.'
      return { title: 'Error', desc, pic: 'failure' } as const
    }
    default: {
      const desc = 'Your repayment request is being processed.\nPlease check again later.'
      return { title: 'Processing', desc, pic: 'pending' } as const
    }
  }
}

export function useRepaymentResult() {
  const order = useRepaymentOrderDetail()
  return { ...order, statusData: { ...outcomeOf(order.orderData), btnText: 'Back to Home' } }
}

export interface Accounts {
  cash?: CashAccount
  installment?: InstallmentAccount
  business?: BusinessAccount
}

/** The current data of the repaid account. */
export async function queryCardInfo(accountType: number | undefined): Promise<Accounts> {
  if (accountType === ACCOUNT_TYPE.CASH_LOAN) return { cash: await loadCashAccount() }
  if (accountType === ACCOUNT_TYPE.BUSINESS_LOAN) return { business: await loadBusinessAccount() }
  return { installment: await loadInstallmentAccount({ multiLoanScene: 'REPAY_SUCCESS' }) }
}

export interface InstallOpenOffer {
  amount: number
  term: number
  loanDays: number
  /** As a fraction. */
  interestPerday: number
}

async function queryInstallOpen(): Promise<InstallOpenOffer | undefined> {
  const { data } = await queryPopUpsV2({ queryCoupon: true, queryRepaymentInfo: true }, true)
  const loan = data?.installmentLoanOpen === true && data.installmentLoanInfo
  if (!loan) return undefined
  return {
    amount: loan.creditQuota ?? 0,
    term: loan.term ?? 0,
    loanDays: loan.maxLoanDays ?? 0,
    interestPerday: loan.interestRatio ?? 0,
  }
}

/** After a successful repayment: the account, and an installment loan if the repayment has opened one. */
export function useResultOffers(accountType: number, hasSucceeded: boolean) {
  const load = useLoad(() => queryCardInfo(accountType), {
    key: accountType,
    enabled: hasSucceeded,
    keepsFresh: true,
  })
  const accounts = load.data
  const [installOpen, setInstallOpen] = useState<InstallOpenOffer>()
  usePoll(queryInstallOpen, {
    enabled: !!(accounts?.cash || accounts?.business),
    startsAtOnce: true,
    interval: 2000,
    tries: 5,
    onAnswer: setInstallOpen,
    until: offer => !!offer,
  })
  return { load, accounts, installOpen }
}
