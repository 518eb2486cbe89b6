import type { Navigation } from 'app/bridge'
import { currentWebHost, KovaloCard_WebHost } from 'app/bridge/environment'
import { pageToAppPage, pageToWebView } from 'app/bridge/links'
import { APPLY_STATUS } from 'app/constants'
import { dataOr, isLeftToHost, useLoad, usePoll } from 'app/request'
import { usePause } from 'app/utils'
import { useEffect, useState } from 'react'
import { type ApplyStatusRecord, fetchCashFirstLoan, getCashLoanRepaymentPlan } from '../../api/cashLoanService'
import { queryCashLoanData, queryInstallmentLoanData } from '../../api/homeService'
import { QUIET } from '../../bank/request'
import { backToLoanHome } from '../../credit/loanHome'
import { ownPath } from '../../shared/links'
import { trackLoanView } from '../../shared/tracking'
import { useApplyStatus } from '../useApplyStatus'
import { type CreditResultParams, type Offer, panelOf } from './model'

/** The back-end needs this time to move an account, in ms. */
const MIGRATION_TAKES = 10_000

/**
 * Leaves out a part that cannot be loaded. Only the polling, which has `known` parts, waits for a return from the host: the
 * first load has to show the result.
 */
const nothing =
  (known?: object) =>
  (error: unknown): undefined => {
    if (known && isLeftToHost(error)) throw error
  }

/** Loads everything that is not in `known`. If a request fails, its part is left out. */
export async function queryAllLoanData(known?: Pick<Offer, 'cash' | 'installment'>) {
  const [cash, installment] = await Promise.all([
    known?.cash ?? queryCashLoanData({}, QUIET).then(dataOr({}), nothing(known)),
    known?.installment ?? queryInstallmentLoanData({}, QUIET).then(dataOr({}), nothing(known)),
  ])
  return { cash, installment }
}

export async function fetchPlan2({ productSubId = 0, creditLimit: loanAmount = 0 }: ApplyStatusRecord) {
  const check = await fetchCashFirstLoan({ productSubId, loanAmount, queryFirstLoan: true, loanSource: 20 })
  if (!check.data?.firstLoan?.firstLoanFlag) return {}
  const plans = (await getCashLoanRepaymentPlan({ loanAmount, ifUseBorrowAllDiscount: false })).data
    ?.cashRepayPlanAndCoupon
  return {
    plan: plans?.calcRepayPlanForFCAndCouponDTOS?.findLast(plan => plan?.select),
    discountLimit: plans?.borrowAllDiscountInfo?.discountLimit,
  }
}

const migrationOf = ({ migrateFlag, migrateUrl }: ApplyStatusRecord) => (migrateFlag && migrateUrl) || undefined

/** The credit is granted, even if some of its terms cannot be loaded. */
async function loadOffer(record: ApplyStatusRecord, hasPlan: boolean, known?: Partial<Offer>): Promise<Offer> {
  const [loans, firstLoan] = await Promise.all([
    queryAllLoanData(known),
    known?.firstLoan ?? (hasPlan && !migrationOf(record) ? fetchPlan2(record).catch(nothing(known)) : {}),
  ])
  return { record, ...loans, firstLoan }
}

const isComplete = ({ cash, installment, firstLoan }: Offer) => !!cash && !!installment && !!firstLoan

/**
 * Polls an application until it is decided. Until there is an `offer`, or `isRefused` is true, show that the user has
 * to wait.
 */
export function useCreditResult(navigation: Navigation, params: CreditResultParams) {
  const pause = usePause()
  const [decision, setDecision] = useState<ApplyStatusRecord>()
  const [isMigrated, setIsMigrated] = useState(false)
  const panel = panelOf(params)
  const product = { product_name: params.loanProduct }

  useEffect(() => trackLoanView('Loan_Credit_Loading_Show', product), [])

  const onReviewing = () => navigation.replace('LoanReviewing')

  /** The card has result pages of its own, on the web. */
  function handleQBCardCreditResult(isGranted: boolean) {
    const link = ownPath(isGranted ? params.successUrl : params.errorUrl)
    if (!link) return void backToLoanHome(navigation)
    onReviewing()
    pageToWebView(currentWebHost(KovaloCard_WebHost) + link)
  }

  function handleCreditResult(record: ApplyStatusRecord) {
    const isGranted = record.applyStatus === APPLY_STATUS.ACTIVE
    if (!isGranted && record.applyStatus !== APPLY_STATUS.FAILED) return onReviewing()
    // UNCONFIRMED(analytics): these two events.
    if (isGranted) trackLoanView('Loan_Credit_Success_Show', product)
    else trackLoanView('Loan_Credit_Fail_Show', { ...product, resp_code: record.respCode ?? record.applyRespCode })
    if (panel === 'card') handleQBCardCreditResult(isGranted)
    else setDecision(record)
  }

  useApplyStatus(params.creditApplyId ?? '', { onDecided: handleCreditResult, onReviewing })

  const readOffer = (known?: Offer) => loadOffer(decision ?? {}, panel === 'cash' || panel === 'raise', known)
  const granted = useLoad(readOffer, {
    enabled: decision?.applyStatus === APPLY_STATUS.ACTIVE,
    onData({ record }) {
      const link = migrationOf(record)
      if (!link) return
      void pause(MIGRATION_TAKES).then(() => {
        setIsMigrated(true)
        pageToAppPage(link, navigation)
      })
    },
  })
  const offer = granted.data
  usePoll(() => readOffer(offer), {
    enabled: !!offer && !isComplete(offer),
    interval: 3000,
    tries: 10,
    onAnswer: granted.setData,
  })

  return {
    offer,
    isMigrated,
    isRefused: decision?.applyStatus === APPLY_STATUS.FAILED,
    migrateUrl: offer && migrationOf(offer.record),
  }
}
