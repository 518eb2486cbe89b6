/*
 * Runs a repayment screen: it reads the debt with its waiver, proposes an amount, judges what is
 * typed and starts the payment. One load feeds the figures, and the last data it gave is also kept
 * in a ref, so that later loads can be told from the first. A payment is either an order through
 * the checkout or, under an active full waiver, a request to clear the loan. Both go through the
 * same checkout object and can lead to the debt being read again. The screen gets the derived
 * values and the handlers in one returned object.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { ACCOUNT_TYPE } from 'app/constants'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { decimalToCents, numToYuan, useIsOpen, useToday } from 'app/utils'
import { isIOS, Toast } from 'design-kit'
import { useEffect, useRef } from 'react'
import { accountTypeToLoanProduct, loanProductToAccountType } from '../../shared/products'
import {
  buildTriggerFullExemptionParams,
  isActiveFullWaiver,
  runningWaiverOf,
  useWaiverInfo,
  type WaiverInfo,
} from '../../waiver'
import { withWaiver } from '../accounts'
import { resolveRepaymentAccountType } from '../accountType'
import { openLoanCheckout, uploadLocation, useRepayCheckout } from '../checkout'
import { debtOf, readRepayAllFlag } from '../model'
import { openPaymentLink } from '../paymentLink/model'
import {
  createRepayOrder,
  queryCurrentRepay,
  queryCurrentRepaymentPlan,
  queryExtensionInfo,
  type RepayData,
  type RepayDataRequest,
  triggerFullExemption,
} from '../service'
import { useChosen } from '../useChosen'
import { navigateBackToLoanHome } from '../wayBack'
import { isBelowMinimum, judgeAmount, lessWaived, proposedAmount } from './model'

export interface RepayHomeParams extends RepayDataRequest {
  loanProduct?: string | null
  accountType?: number | string
  /** Repay the whole loan. */
  repayAllFlag?: boolean | number | string
  /** "act": an activity has opened the screen, and leaving closes it. */
  source?: string
}

/** An order for one of these needs the product's name, even if the route parameters have none. */
const NAMED_BY_TYPE: unknown[] = [ACCOUNT_TYPE.BUSINESS_LOAN, ACCOUNT_TYPE.MOBILE_INSTALLMENT]

/** The state and the actions of the repay home. */
export function useRepayHome(navigation: Navigation, params: RepayHomeParams) {
  const { billId, loanNo, cardNo, loanProduct } = params
  /** From the route parameters. */
  const accountType = loanProductToAccountType(loanProduct) ?? (Number(params.accountType) || undefined)
  // The loaded record's own account type wins over the one from the route, which only fills the
  // gap.
  const accountTypeOf = (info: RepayData) => info.accountType ?? accountType
  // Rests on the route alone, so the choice of query is settled before any record has arrived.
  const isPhone = accountType === ACCOUNT_TYPE.MOBILE_INSTALLMENT
  const repaysAll = readRepayAllFlag(params.repayAllFlag)
  const isOpen = useIsOpen()
  const checkout = useRepayCheckout({
    create: createRepayOrder,
    open: openLoanCheckout,
    // `load` is declared further down. The arrow reads it only when the checkout calls, by which
    // time it exists; passing `load.doubt` directly would throw here.
    doubt: () => load.doubt(),
  })
  /** The data of the last load that succeeded. A failed one may remove it from `load`. */
  const shown = useRef<RepayData>(undefined)

  // Clears the loan without an order. Status 1 leads to the result screen; any other reply shows
  // the server's message or the fallback text, and then the debt is read again. A request that
  // fails goes through toastFailure, so the toast below is kept for a reply that did arrive.
  async function clearByWaiver(type: number | undefined, loan: { loanNo?: string; loanProduct?: string }) {
    const request = buildTriggerFullExemptionParams({ accountType: type, loanNo: loan.loanNo, billId })
    const reply = await behindHostLoader(() => triggerFullExemption(request)).catch(toastFailure)
    // The screen may have been left during the request; then it must neither navigate nor show a
    // toast.
    if (!isOpen.current) return
    if (reply?.data?.triggerStatus === 1) {
      // Replaces this screen instead of adding one, so that going back does not return to the form
      // of a cleared loan.
      return navigation.replace('LoanFullWaiverClearedResult', {
        accountType: request.accountType,
        loanProduct: loan.loanProduct,
      })
    }
    if (reply) Toast.middle({ content: reply.data?.promptMessage || 'Failed to clear loan. Try again.' })
    // The offer may have ended, or the loan may be cleared although the reply was lost.
    await load.reloadStale()
  }

  /** Gets the record and its waiver as arguments, because the first order may start before they have rendered. */
  function repay(info: RepayData, amount: number, waiver?: WaiverInfo) {
    const type = accountTypeOf(info)
    // For a phone the route's loan number comes first, otherwise the record's: with 'A' in the
    // route and 'B' in the record a phone repays 'A' and another loan 'B'.
    const loan = {
      loanNo: (isPhone && loanNo) || info.loanNo || loanNo,
      loanProduct: loanProduct || (NAMED_BY_TYPE.includes(type) ? accountTypeToLoanProduct(type) : undefined),
    }
    const extension = { loanNo: loan.loanNo, repayAllFlag: repaysAll, repaySource: isPhone ? 3 : undefined }
    // Under an active full waiver neither the amount nor the card is sent, only what identifies
    // the loan.
    const attempt = isActiveFullWaiver(waiver)
      ? checkout.run(() => clearByWaiver(type, loan))
      : checkout.pay({
          accountType: type,
          amount,
          cardNo: cardNo || info.cardNo,
          loanProduct: loan.loanProduct,
          extension,
        })
    // Callers do not await the attempt, so a rejection has to be caught here.
    attempt.catch(toastFailure)
  }

  const request = { billId, loanNo, cardNo }
  const query = isPhone ? queryCurrentRepaymentPlan<RepayData> : queryCurrentRepay
  const queryDebt = () => query(request, { accountType }).then(debtOf)
  const load = useLoad(() => withWaiver(queryDebt(), accountType, shown.current).then(lessWaived), {
    // A debt grows every day.
    key: [request, isPhone, repaysAll, useToday()],
    keepsFresh: true,
    onData(fresh) {
      // The shown ref must be set after the check below it. Set before, it would make even the
      // first load look like a later one, and the order for a small debt would not start by
      // itself.
      const amount = proposedAmount(fresh, repaysAll)
      // Only after the first load: a later one may follow a payment.
      if (!shown.current && isBelowMinimum(amount)) repay(fresh, amount, runningWaiverOf(fresh))
      shown.current = fresh
    },
  })
  const repaymentInfo = load.data
  // An empty record stands in until the first load, so that the derived values below need no
  // checks of their own.
  const info = repaymentInfo ?? {}
  const [typed, setTyped] = useChosen<string>(info.totalUnpaidAmount ?? info.unpaidAmount)
  const proposed = proposedAmount(info, repaysAll)
  // An emptied field is '' and stays empty, because `??` falls back only on undefined or null.
  // With `||` the proposal would jump back in as soon as the last digit is deleted.
  const repayAmount = typed ?? (repaymentInfo ? numToYuan(proposed) : '')
  const extension = useLoad(() => queryExtensionInfo({ loanNo: info.loanNo }, { accountType }).then(dataOf), {
    key: info.loanNo,
    enabled: info.extensionTag === 1,
  })
  const { waiverInfo, isExpired } = useWaiverInfo(info)

  useEffect(() => void uploadLocation(), [])
  // The figures belonged to the offer.
  useEffect(() => {
    if (isExpired) void load.reloadStale()
  }, [isExpired])

  const isFullWaiver = isActiveFullWaiver(waiverInfo)
  const owesLittle = isBelowMinimum(proposed)
  const verdict = judgeAmount(repayAmount, { info, isPhone, hasWaiver: !!waiverInfo, owesLittle })
  // The typed amount plays no part when the whole loan is waived, so it cannot make the input
  // illegal.
  const isLegalInput = isFullWaiver || verdict.isLegal
  const canRepay = !!repaymentInfo && isLegalInput && !load.isLoading

  function onRepayExt() {
    // The debt may change on the extension page, so the loaded data is put in doubt before
    // leaving.
    load.doubt()
    if (isIOS()) {
      RNBridge.navigateToPage('kovalo://internal/cashloan/extension_repayment', { loanProduct, loanNo: info.loanNo })
    } else {
      // This page expects the loan number under a different key than the iOS one.
      RNBridge.navigateToPage('/credit_score/cl_repayment_extend_activity', {
        loanProduct,
        cl_extend_loan_no: info.loanNo,
      })
    }
  }

  const queryCurrentOutstanding = () =>
    void checkout.run(() =>
      openPaymentLink(navigation, { cardNo: cardNo || info.cardNo, accountType: accountTypeOf(info) }),
    )

  function backToLoanHome() {
    if (params.source === 'act') return RNBridge.exit()
    const routeParams = { loanProduct, accountType: params.accountType }
    // Shadows the hook's `accountType` on purpose of the lookup: it gets the record's type and the
    // raw route values separately and weighs them itself.
    const accountType = resolveRepaymentAccountType({ orderData: { accountType: info.accountType }, routeParams })
    void navigateBackToLoanHome({ accountType, routeParams, navigation })
  }

  return {
    load,
    repaymentInfo,
    waiverInfo,
    isFullWaiver,
    extension: extension.data,
    repayAmount,
    onChangeText: setTyped,
    /** An order for the whole debt cannot have another amount. */
    editable: !owesLittle && !repaysAll,
    repaysAll,
    error: verdict.error,
    isLegalInput,
    canRepay,
    onRepay() {
      // Checks again at the press, and converts the text to the unit in which `proposedAmount`
      // gives its figure to the first order.
      if (canRepay) repay(info, decimalToCents(repayAmount), waiverInfo)
    },
    onRepayExt,
    queryCurrentOutstanding,
    backToLoanHome,
  }
}
