import { useRoute } from '@react-navigation/native'
import { useHostLoader } from 'app/bridge/hostLoader'
import { LOAN_PRODUCT } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { useRef, useState } from 'react'
import { useOnNewDay } from '../../shared/useOnNewDay'
import { openRepaymentPreview, useRepayCheckout } from '../checkout'
import { readRepayAllFlag } from '../model'
import type { PlanRequest } from '../service'
import {
  exceedsTotalUnpaid,
  resolveDefaultUnlockDays,
  resolveOverdueDays,
  resolveThreeDayUnlockCents,
  shouldShowKeepActiveModal,
  tellFailure,
  toRepayAmountCents,
  toWholeNaira,
} from './model'
import {
  createMobileInstallmentRepayOrder,
  type MobileInstallmentRepaymentInfo,
  queryMobileInstallmentRepaymentInfo,
  queryPlan,
} from './service'

/** Each wins over what the back-end says. */
export interface DailyRepaymentParams {
  loanNo?: string
  cardNo?: string
  overdueDays?: number | string
  /** Begins with all that is owed. */
  repayAllFlag?: boolean | number | string
}

/** The member names the days or the amount; the back-end works out the other. */
type Choice = { mode: 'days'; unlockDay: number } | { mode: 'amount'; amountNaira: string }

const figureOf = (choice: Choice) => (choice.mode === 'days' ? choice.unlockDay : choice.amountNaira)

/** An amount, and the days that it buys. */
interface Offer {
  amountNaira: string
  unlockDay?: number
}

/** A figure that is left out stays as it is shown. */
interface PlanOptions {
  mode: Choice['mode']
  unlockDay?: number
  amountNaira?: string
  loanNo?: string
  /** Waits behind the host's loader. */
  withLoading?: boolean
}

/** The choice on the daily repayment screen, its plan, and its order. */
export function useDailyRepaymentTrial() {
  const params: DailyRepaymentParams = useRoute().params ?? {}
  const checkout = useRepayCheckout(createMobileInstallmentRepayOrder, openRepaymentPreview)
  const entry = useLoad(() => queryMobileInstallmentRepaymentInfo().then(dataOf), { onFailure: tellFailure })
  const [chosen, setChosen] = useState<Choice & Pick<PlanOptions, 'loanNo' | 'withLoading'>>()
  /** Stays in view while the next one is asked for. */
  const [plan, setPlan] = useState<MobileInstallmentRepaymentInfo>()
  /** One day and three, as they were last priced in place of the choice. */
  const keepActive = useRef<Offer[]>([])

  const repaymentInfo = entry.data
  const loanNo = chosen?.loanNo || params.loanNo || repaymentInfo?.loanNo
  const cardNo = params.cardNo || repaymentInfo?.cardNo
  const overdueDays = resolveOverdueDays(repaymentInfo, params.overdueDays)
  const outstanding = repaymentInfo?.totalUnpaidAmount ?? repaymentInfo?.unpaidAmount ?? 0
  const opening: Choice = readRepayAllFlag(params.repayAllFlag)
    ? { mode: 'amount', amountNaira: outstanding > 0 ? toWholeNaira(outstanding) : '' }
    : { mode: 'days', unlockDay: resolveDefaultUnlockDays(overdueDays) }
  const choice = chosen ?? opening

  const typed = chosen?.mode === 'amount' ? chosen.amountNaira : undefined
  // The proposed amount is rounded, and may lie some kobo above the debt; it may be typed too.
  const exceeds =
    typed !== undefined &&
    typed !== toWholeNaira(outstanding) &&
    exceedsTotalUnpaid(typed, repaymentInfo?.totalUnpaidAmount)
  const request: PlanRequest =
    choice.mode === 'days'
      ? { loanNo, calcType: 2, unlockDay: choice.unlockDay }
      : { loanNo, calcType: 1, repayAmount: toRepayAmountCents(choice.amountNaira) }
  const trial = useLoad(() => queryPlan(request).then(dataOf), {
    key: request,
    enabled: !!repaymentInfo && (typed === undefined || (!!request.repayAmount && !exceeds)),
    emptiesOnFailure: true,
    onData: setPlan,
    onFailure: tellFailure,
  })
  useOnNewDay(() => Promise.all([entry.reload(), trial.pull()]))
  /** The reply for the present choice. */
  const priced = trial.data
  const loading = trial.isPulling || (trial.isLoading && (!plan || !!chosen?.withLoading))
  useHostLoader(entry.isLoading || loading)

  const price = (priced ?? plan)?.unpaidAmount
  const repayAmountNaira =
    choice.mode === 'amount' ? choice.amountNaira : price === undefined ? '' : toWholeNaira(price)
  const unlockDay =
    choice.mode === 'days' ? Number(priced?.unlockDay) || choice.unlockDay : Number((priced ?? plan)?.unlockDay) || 0

  /** Makes the options the choice, so that no order carries the plan of another one. The same choice is priced anew. */
  function fetchPlan({ withLoading, ...options }: PlanOptions) {
    const days = options.unlockDay ?? (choice.mode === 'days' ? choice.unlockDay : unlockDay || 1)
    const next: Choice =
      options.mode === 'days'
        ? { mode: 'days', unlockDay: days }
        : { mode: 'amount', amountNaira: options.amountNaira ?? repayAmountNaira }
    const loan = options.loanNo || loanNo
    if (next.mode === choice.mode && figureOf(next) === figureOf(choice) && loan === loanNo) {
      return withLoading ? trial.pull() : trial.refresh()
    }
    setChosen({ ...next, loanNo: loan, withLoading })
  }

  async function previewKeepActiveAmounts() {
    const { data } = await queryPlan({
      loanNo,
      calcType: 1,
      unlockDay: 1,
      repayAmount: toRepayAmountCents(repayAmountNaira),
    })
    if (data?.unpaidAmount === undefined) return undefined
    const oneDayNaira = toWholeNaira(data.unpaidAmount)
    const threeDayNaira = toWholeNaira(resolveThreeDayUnlockCents(data.unpaidAmount, data.dayRepayAmount ?? 0))
    keepActive.current = [
      { amountNaira: oneDayNaira, unlockDay: 1 },
      { amountNaira: threeDayNaira, unlockDay: 3 },
    ]
    return { oneDayNaira, threeDayNaira }
  }

  /** Orders nothing but what has been priced: the choice on the screen, or what was offered in its place. Never rejects. */
  async function createOrderAndCashier(amountNaira: string, days?: number) {
    const offers = priced
      ? [{ amountNaira: repayAmountNaira, unlockDay: unlockDay || undefined }, ...keepActive.current]
      : []
    const amount = toRepayAmountCents(amountNaira)
    if (!amount || !offers.some(offer => offer.amountNaira === amountNaira && offer.unlockDay === days)) return
    const extension = { loanNo, unlockDay: days, lockDate: priced?.lockDate }
    await checkout.pay({ amount, cardNo, loanProduct: LOAN_PRODUCT.HIRE_PURCHASE, extension }).catch(tellFailure)
  }

  return {
    repaymentInfo,
    loanNo,
    cardNo,
    overdueDays,
    mode: choice.mode,
    /** Keeps the figure that is shown, and has the other worked out from it. */
    setMode: (mode: Choice['mode']) =>
      setChosen(mode === 'days' ? { mode, unlockDay: unlockDay || 1 } : { mode, amountNaira: repayAmountNaira }),
    unlockDay,
    repayAmountNaira,
    /** Both set the mode, and ask for the plan. */
    setUnlockDay: (days: number) => setChosen({ mode: 'days', unlockDay: days }),
    setRepayAmountNaira: (amountNaira: string) => setChosen({ mode: 'amount', amountNaira }),
    plan,
    fetchPlan,
    hasPlanFailed: trial.hasFailed,
    /** The first load has failed; `enter` repeats it. */
    hasFailed: entry.hasFailed || (!plan && trial.hasFailed),
    enter: repaymentInfo ? trial.reload : entry.reload,
    exceeds,
    loading,
    entering: entry.isLoading || (trial.isLoading && !plan),
    submitting: checkout.isRunning,
    confirmEnabled: !!priced && !!toRepayAmountCents(repayAmountNaira) && !loading && !checkout.isRunning,
    showKeepActive: shouldShowKeepActiveModal(overdueDays, unlockDay),
    previewKeepActiveAmounts,
    createOrderAndCashier,
  }
}
