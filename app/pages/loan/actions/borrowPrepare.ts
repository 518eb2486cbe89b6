/*
 * Takes the member from a press on a borrow button to the borrow page, or to whatever stands in
 * between. `runBorrowPrepare` shows the host's loader, syncs the permission and runs the
 * back-end's check; `handleBorrowPrepareBranches` may then divert to a signature, a credit run or
 * an alert. Only when nothing diverts does the borrow page open directly. The loader is state
 * shared by all these steps: each path hides it for itself, so a new exit must do so too.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { rnPrefix } from 'app/bridge/links'
import { ACCOUNT_TYPE, APPLY_SOURCE, LOAN_PRODUCT, RN_ROUTER } from 'app/constants'
import { failureOf, isLeftToHost, isVerdict } from 'app/request'
import { is_num } from 'app/utils'
import { Toast } from 'design-kit'
import type { RefObject } from 'react'
import {
  type BlockingOutstanding,
  queryWithdrawPreCheckV1,
  signProtocol,
  type WithdrawPreCheck,
} from '../api/homeService'
import { CreditInfo, CreditManager, type MessageHost } from '../credit'
import { CreditRouteSession } from '../credit/route'
import { CreditType } from '../shared/constants'
import { trackLoanView } from '../shared/tracking'
import { autoRepaymentMessage, isOutstandingOverdue, outstandingMessage, preCheckFailMessage } from './borrowMessages'
import { onLoanTabHomeAlertRepay, onOutstandingRepayAction } from './repay'
import { isOnLoanTabHome } from './tabSwitch'
import { tellHost } from './tellHost'

/** Passed by a loan home to its actions. */
export interface LoanHomeContext {
  /** The ref of the home's `LoanActionSheet`. */
  actionSheetRef: RefObject<MessageHost | null>
  /** The ref of the home's `CreditAlertDialog`. */
  overHeaderAlertRef: RefObject<MessageHost | null>
  isDarkMode?: boolean
  homeSource?: string
}

export interface BorrowPrepareOptions extends LoanHomeContext {
  /** The amount that the card offers, in minor units. */
  loanAmount?: number
  /**
   * 0 counts as no sub-product and is not sent with the check.
   */
  productSubId?: number
  /** The product's own borrow page: a route name or a link. */
  path?: string
  accountType?: number
  sceneSource?: number
}

type LoanPreCheck = WithdrawPreCheck['loanPreCheck']

const NETWORK_BUSY = 'The network is busy, please try again later.'
const PRE_CHECK_LOAN_SOURCE = 23
/** The `signType` of each signature: the cash loan's terms, the installment loan's automatic repayment. */
const SIGNING = { cash: 0, installment: 1 }

const toast = (content: string) => void Toast.middle({ content })
const hideLoader = () => RNBridge.dismissVeltoCashLoading()

export const tellUnableToContinue = () => toast('Unable to continue. Please try again.')

export const syncBorrowPermission = () => tellHost('syncBorrowPermission')

/**
 * Only status 1 counts as pending. Without a check or a sign list the answer is false.
 */
const isPending = (check: LoanPreCheck, signing: number) =>
  !!check?.signList?.some(({ signType, signStatus }) => signType === signing && signStatus === 1)

/** Whether the account's signature is still missing. */
export const resolveForceSign = (check: LoanPreCheck) =>
  isPending(check, check?.accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN ? SIGNING.installment : SIGNING.cash)

/** Asks the back-end whether the member may borrow now, and opens the next step. */
export async function runBorrowPrepare(navigation: Navigation, loanProduct: string, options?: BorrowPrepareOptions) {
  // Tests the ref objects, not their `current`, which may still be null and is tested again at
  // each use. Returning before the loader is shown leaves nothing to hide.
  if (!loanProduct || !options?.actionSheetRef || !options.overHeaderAlertRef) return tellUnableToContinue()
  RNBridge.showVeltoCashLoaing()
  await syncBorrowPermission()
  const data = await preCheck(loanProduct, options)
  // An empty reply arrives as `{}`, which is truthy, so only a failed check stops the run here.
  if (!data) return
  try {
    // The `await` has to stay inside the `try`: a bare promise would be truthy, ending the run at
    // once, and its rejection would miss the `catch`.
    if (await handleBorrowPrepareBranches(navigation, loanProduct, options, data)) return
  } catch {
    hideLoader()
    return tellUnableToContinue()
  }
  // `false` leaves the loader showing, so it is hidden before the page opens.
  hideLoader()
  navigateToTrial(navigation, data.loanPreCheck?.accountType, options.path, options.homeSource)
}

/** Returns undefined when the check fails; the failure has then been reported. */
async function preCheck(loanProduct: string, options: BorrowPrepareOptions): Promise<WithdrawPreCheck | undefined> {
  const { loanAmount, productSubId, overHeaderAlertRef, isDarkMode } = options
  try {
    // Spreading `false` adds no field, so each optional value is either valid or absent from the
    // request.
    const { data } = await queryWithdrawPreCheckV1({
      loanProduct,
      queryFirstLoan: false,
      loanSource: PRE_CHECK_LOAN_SOURCE,
      ...(loanProduct === LOAN_PRODUCT.INSTALLMENT_LOAN && { protocolType: SIGNING.installment }),
      ...(is_num(loanAmount, true) && { loanAmount }),
      ...(is_num(productSubId, true) && productSubId !== 0 && { productSubId }),
    })
    return data ?? {}
  } catch (error) {
    hideLoader()
    if (isLeftToHost(error)) return undefined
    const reason = failureOf(error).respMsg || NETWORK_BUSY
    // A verdict of the back-end gets a dialog that has to be confirmed; any other failure gets a
    // passing toast. Both use the server's text if there is one, and `NETWORK_BUSY` otherwise.
    if (isVerdict(error)) overHeaderAlertRef.current?.show(preCheckFailMessage(reason, isDarkMode))
    else toast(reason)
  }
}

/**
 * Opens whatever the member has to do before the borrow page. Resolves with false if there is nothing to do; the loader
 * then still shows.
 */
export async function handleBorrowPrepareBranches(
  navigation: Navigation,
  loanProduct: string,
  options: BorrowPrepareOptions,
  { loanPreCheck, canCredit }: WithdrawPreCheck,
): Promise<boolean> {
  if (loanProduct === LOAN_PRODUCT.INSTALLMENT_LOAN && isPending(loanPreCheck, SIGNING.installment)) {
    // The host's loader covers the layer's dialogs.
    hideLoader()
    // A refusal counts as handled: `true` keeps the borrow page from opening, and the loader is
    // already hidden.
    if (!(await askForAutoRepayment(options))) return true
    RNBridge.showVeltoCashLoaing()
    // Not awaited, and a failure does not stop the flow. `loanPreCheck` is not read again, so the
    // tests below still see the signature as it was before.
    signProtocol({ protocolType: SIGNING.installment }).catch(() => {})
  }
  // Tested before `canCredit`, so a member who needs a route or a signature enters the credit run
  // even if an outstanding loan is reported too.
  if (loanPreCheck?.needRoute || resolveForceSign(loanPreCheck)) {
    // Returns while the run is still going. The loader stays up until the run's `onSuccess` or
    // `onFail` hides it.
    startLoanWithdrawThenTrial(navigation, options, loanPreCheck)
    return true
  }
  // Only an explicit `false` blocks. A missing `canCredit` or `can` lets the member go on.
  if (canCredit?.can !== false) return false
  hideLoader()
  if (canCredit.outstandingContentInfo) showOutstandingAlert(navigation, options, canCredit.outstandingContentInfo)
  else toast(canCredit.msg || NETWORK_BUSY)
  return true
}

/**
 * Without a mounted dialog the answer is a refusal. A promise settles once, so an `onClose` that
 * follows `onPress` cannot turn the consent into a refusal.
 */
const askForAutoRepayment = ({ overHeaderAlertRef, isDarkMode }: LoanHomeContext) =>
  new Promise<boolean>(resolve => {
    const alert = overHeaderAlertRef.current
    if (!alert) return resolve(false)
    alert.show({ ...autoRepaymentMessage(isDarkMode), onPress: () => resolve(true), onClose: () => resolve(false) })
  })

function startLoanWithdrawThenTrial(navigation: Navigation, options: BorrowPrepareOptions, check: LoanPreCheck) {
  const { actionSheetRef, overHeaderAlertRef, path, homeSource } = options
  CreditRouteSession.getInstance().bindNavigation(navigation)
  const info = new CreditInfo(
    CreditType.LoanWithdraw,
    LOAN_PRODUCT.LOAN_WITHDRAW,
    APPLY_SOURCE.Kovalo,
    'OTHER',
    actionSheetRef,
    resolveForceSign(check),
  )
  info.overHeaderAlertRef = overHeaderAlertRef
  const manager = CreditManager.getInstance()
  // On success the manager's data is cleared before the borrow page opens. `path` and `homeSource`
  // are those of the press that started the run.
  manager.startCredit(info, {
    onSuccess() {
      hideLoader()
      manager.clearData()
      navigateToTrial(navigation, check?.accountType, path, homeSource)
    },
    onFail: hideLoader,
  })
}

function showOutstandingAlert(navigation: Navigation, context: LoanHomeContext, info: BlockingOutstanding) {
  trackLoanView(isOutstandingOverdue(info) ? 'Loan_Overdue_Pop_Show' : 'Loan_Block_Pop_Show', {
    accountType: String(info.outstandingAccounts?.[0]?.accountType ?? ''),
  })
  // Looks up the current screen when "Repay" is pressed, not when the alert opens.
  const repay = () =>
    isOnLoanTabHome(navigation)
      ? onLoanTabHomeAlertRepay(info)
      : onOutstandingRepayAction(navigation, info, { trackHomeRepayClick: false })
  context.overHeaderAlertRef.current?.show(outstandingMessage(info, context.isDarkMode, repay))
}

/** Opens the product's own borrow page, or the usual one. */
export function navigateToTrial(_navigation: Navigation, accountType?: number, path = '', homeSource = '') {
  // A full link opens as it is, without `accountType` or `Home_Source`. Any other path is a route
  // name that gets the prefix, and an empty one gives way to the usual borrow page.
  if (/^(kovalo|arouter):\/\//.test(path)) return RNBridge.navigateToPage(path)
  const Home_Source = homeSource.trim()
  RNBridge.navigateToPage(`${rnPrefix()}${path || RN_ROUTER.LoanBorrowVeltoLoan}`, {
    accountType,
    ...(Home_Source && { Home_Source }),
  })
}
