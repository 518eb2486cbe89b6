import type { Navigation } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { APPLY_STATUS } from 'app/constants'
import { dataOr, isLeftToHost, useLoad, usePoll } from 'app/request'
import { usePause } from 'app/utils'
import { useEffect, useState } from 'react'
import { type ApplyStatusRecord, fetchCashFirstLoan, getCashLoanRepaymentPlan } from '../../api/cashLoanService'
import { queryCashLoanData, queryInstallmentLoanData } from '../../api/homeService'
import { QUIET } from '../../bank/request'
import { backToLoanHome } from '../../credit/loanHome'
import { trackLoanView } from '../../shared/tracking'
import { useApplyStatus } from '../useApplyStatus'
import { type CreditResultParams, type Offer, panelOf } from './model'

/** How long the back-end takes to move an account, in ms. */
const MIGRATION_TAKES = 10_000

/** A part that cannot be read is left out. After an ended session all is read again when the member returns. */
function nothing(error: unknown): undefined {
  if (isLeftToHost(error)) throw error
}

/** Asks for what is not `known`. A read that fails leaves its part out. */
export async function queryAllLoanData(known: Pick<Offer, 'cash' | 'installment'> = {}) {
  const [cash, installment] = await Promise.all([
    known.cash ?? queryCashLoanData({}, QUIET).then(dataOr({}), nothing),
    known.installment ?? queryInstallmentLoanData({}, QUIET).then(dataOr({}), nothing),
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

/** The credit is granted, whatever of its terms cannot be read. */
async function loadOffer(record: ApplyStatusRecord, hasPlan: boolean, known: Partial<Offer> = {}): Promise<Offer> {
  const loans = await queryAllLoanData(known)
  const firstLoan = known.firstLoan ?? (hasPlan && !migrationOf(record) ? await fetchPlan2(record).catch(nothing) : {})
  return { record, ...loans, firstLoan }
}

const isComplete = ({ cash, installment, firstLoan }: Offer) => !!cash && !!installment && !!firstLoan

/** Follows an application to its outcome. Until there is an `offer` or it `isRefused`, the user waits. */
export function useCreditResult(navigation: Navigation, params: CreditResultParams) {
  const pause = usePause()
  const [decision, setDecision] = useState<ApplyStatusRecord>()
  const [isMigrated, setIsMigrated] = useState(false)
  const panel = panelOf(params)
  const product = { product_name: params.loanProduct }

  useEffect(() => trackLoanView('Loan_Credit_Loading_Show', product), [])

  const onReviewing = () => navigation.replace('LoanReviewing')

  /** The card has result pages of its own. */
  function handleQBCardCreditResult(isGranted: boolean) {
    const link = isGranted ? params.successUrl : params.errorUrl
    if (!link) return void backToLoanHome(navigation)
    onReviewing()
    pageToAppPage(link, navigation)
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
