import { useRoute } from '@react-navigation/native'
import { useHostLoader } from 'app/bridge/hostLoader'
import { LOAN_PRODUCT } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { useToday } from 'app/utils'
import { useState } from 'react'
import { openRepaymentPreview, useRepayCheckout } from '../checkout'
import { readRepayAllFlag, toastRepayFailure } from '../model'
import type { PlanRequest } from '../service'
import { useChosen } from '../useChosen'
import {
  exceedsTotalUnpaid,
  resolveDefaultUnlockDays,
  resolveOverdueDays,
  resolveThreeDayUnlockCents,
  shouldShowKeepActiveModal,
  toRepayAmountCents,
  toWholeNaira,
} from './model'
import {
  createMobileInstallmentRepayOrder,
  type MobileInstallmentRepaymentInfo,
  PHONE,
  queryMobileInstallmentRepaymentInfo,
  queryPlan,
} from './service'

/** All of these take precedence over the back-end's values. */
export interface DailyRepaymentParams {
  loanNo?: string
  cardNo?: string
  overdueDays?: number | string
  /** Starts with the whole debt. */
  repayAllFlag?: boolean | number | string
}

interface PlanOptions {
  mode: 'days' | 'amount'
  /** The current value is used where one is missing. */
  unlockDay?: number
  amountNaira?: string
  loanNo?: string
  /** Shows the host's loader. */
  withLoading?: boolean
}

/** The member enters the days or the amount; the back-end calculates the other. */
type Choice = Pick<PlanOptions, 'loanNo' | 'withLoading'> &
  ({ mode: 'days'; unlockDay: number } | { mode: 'amount'; amountNaira: string })

const requestFor = (choice: Choice, loanNo?: string): PlanRequest =>
  choice.mode === 'days'
    ? { loanNo, calcType: 2, unlockDay: choice.unlockDay }
    : { loanNo, calcType: 1, repayAmount: toRepayAmountCents(choice.amountNaira) }

/** The daily repayment screen: the member's choice, its plan, and its order. */
export function useDailyRepaymentTrial() {
  const params: DailyRepaymentParams = useRoute().params ?? {}
  // Debts and prices are valid for one day.
  const today = useToday()
  const entry = useLoad(() => queryMobileInstallmentRepaymentInfo().then(dataOf), {
    key: today,
    keepsFresh: true,
    onFailure: toastRepayFailure,
  })
  const repaymentInfo = entry.data
  const cardNo = params.cardNo || repaymentInfo?.cardNo
  const overdueDays = resolveOverdueDays(repaymentInfo, params.overdueDays)
  const outstanding = repaymentInfo?.totalUnpaidAmount ?? repaymentInfo?.unpaidAmount ?? 0

  const [chosen, setChosen] = useChosen<Choice>(outstanding)
  const choice: Choice =
    chosen ??
    (readRepayAllFlag(params.repayAllFlag)
      ? { mode: 'amount', amountNaira: outstanding > 0 ? toWholeNaira(outstanding) : '' }
      : { mode: 'days', unlockDay: resolveDefaultUnlockDays(overdueDays) })
  const loanNo = choice.loanNo || params.loanNo || repaymentInfo?.loanNo
  const request = requestFor(choice, loanNo)
  const exceeds = choice.mode === 'amount' && exceedsTotalUnpaid(choice.amountNaira, repaymentInfo?.totalUnpaidAmount)
  const isTypedEmpty = chosen?.mode === 'amount' && !request.repayAmount

  /** Stays on screen while the next one loads. */
  const [plan, setPlan] = useState<MobileInstallmentRepaymentInfo>()
  const trial = useLoad(() => queryPlan(request).then(dataOf), {
    key: [request, today],
    enabled: !!repaymentInfo && !exceeds && !isTypedEmpty,
    keepsFresh: true,
    onData: setPlan,
    onFailure: toastRepayFailure,
  })
  const isPricing = trial.isLoading || trial.isPulling
  const loading = isPricing && (!plan || trial.isPulling || !!chosen?.withLoading)
  useHostLoader(entry.isLoading || loading)
  const checkout = useRepayCheckout({
    create: createMobileInstallmentRepayOrder,
    open: openRepaymentPreview,
    doubt() {
      entry.doubt()
      trial.doubt()
    },
  })

  const price = plan?.unpaidAmount
  const repayAmountNaira =
    choice.mode === 'amount' ? choice.amountNaira : price === undefined ? '' : toWholeNaira(price)
  const unlockDay = (choice.mode === 'days' ? trial.data?.unlockDay || choice.unlockDay : plan?.unlockDay) || 0

  /**
   * Selects these options, so that no order has the plan of other ones. If they are selected already, loads their price
   * again.
   */
  function fetchPlan({ mode, withLoading, ...options }: PlanOptions) {
    const { amountNaira = repayAmountNaira, loanNo: loan = loanNo } = options
    const days = options.unlockDay ?? (choice.mode === 'days' ? choice.unlockDay : unlockDay || 1)
    const next: Choice = mode === 'days' ? { mode, unlockDay: days } : { mode, amountNaira }
    if (JSON.stringify(requestFor(next, loan)) !== JSON.stringify(request)) {
      return setChosen({ ...next, loanNo: loan, withLoading })
    }
    return withLoading ? trial.pull() : trial.refresh()
  }

  async function previewKeepActiveAmounts() {
    const repayAmount = toRepayAmountCents(repayAmountNaira)
    const { data } = await queryPlan({ loanNo, calcType: 1, unlockDay: 1, repayAmount })
    if (data?.unpaidAmount === undefined) return undefined
    return {
      oneDayNaira: toWholeNaira(data.unpaidAmount),
      threeDayNaira: toWholeNaira(resolveThreeDayUnlockCents(data.unpaidAmount, data.dayRepayAmount ?? 0)),
    }
  }

  /** `amountNaira` must have been priced for `days`. Never rejects. */
  async function createOrderAndCashier(amountNaira: string, days?: number) {
    const amount = toRepayAmountCents(amountNaira)
    if (!amount) return
    const extension = { loanNo, unlockDay: days, lockDate: plan?.lockDate }
    await checkout
      .pay({ ...PHONE, amount, cardNo, loanProduct: LOAN_PRODUCT.HIRE_PURCHASE, extension })
      .catch(toastRepayFailure)
  }

  return {
    repaymentInfo,
    loanNo,
    cardNo,
    overdueDays,
    mode: choice.mode,
    /** Keeps the current days or amount, and lets the back-end calculate the other. */
    setMode: (mode: Choice['mode']) =>
      setChosen(mode === 'days' ? { mode, unlockDay: unlockDay || 1 } : { mode, amountNaira: repayAmountNaira }),
    unlockDay,
    repayAmountNaira,
    /** Both also set the mode, and load the plan. */
    setUnlockDay: (days: number) => setChosen({ mode: 'days', unlockDay: days }),
    setRepayAmountNaira: (amountNaira: string) => setChosen({ mode: 'amount', amountNaira }),
    plan,
    fetchPlan,
    hasPlanFailed: trial.hasFailed,
    /** The first load has failed; `enter` tries again. */
    hasFailed: entry.hasFailed || (!plan && trial.hasFailed),
    enter: repaymentInfo ? trial.reload : entry.reload,
    exceeds,
    loading,
    entering: entry.isLoading || (trial.isLoading && !plan),
    submitting: checkout.isRunning,
    confirmEnabled:
      !!trial.data && !isPricing && !entry.isLoading && !checkout.isRunning && Number(repayAmountNaira) > 0,
    showKeepActive: shouldShowKeepActiveModal(overdueDays, unlockDay),
    previewKeepActiveAmounts,
    createOrderAndCashier,
  }
}
