/*
 * Decides what the back button of a credit step does: leave at once, ask for confirmation, or
 * offer an installment loan. An accepted offer is handed in by the running credit engine if that
 * takes it, and otherwise by a request from here. Both ways meet in `follow`, which shows a
 * refusal straight away or starts polling. `isFollowing` ties this together: it holds the loader,
 * enables the polling and makes further back presses do nothing until a dialog or the review page
 * ends it.
 */
import { useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader, useHostLoader } from 'app/bridge/hostLoader'
import { APPLY_STATUS, LOAN_PRODUCT } from 'app/constants'
import { toastFailure } from 'app/request'
import { unlessFastClick, useIsOpen, useOneAtATime } from 'app/utils'
import { type RefObject, useState } from 'react'
import { submit } from '../../api/applicationService'
import { type InstallmentLoanData, queryInstallmentLoanData } from '../../api/homeService'
import type { LoanMessageOptions, MessageHost } from '../../components/loanMessages'
import { CreditManager } from '../../credit'
import { handIn } from '../../credit/handIn'
import { backToLoanHome } from '../../credit/loanHome'
import { isRefusal } from '../../credit/refusal'
import { type CreditStepParams, driverOf, useCreditRoute } from '../../credit/route'
import { reasonFor } from '../../shared/failures'
import { isTimestampExpired, saveTimestamp } from '../prompts'
import { useApplyStatus } from '../useApplyStatus'
import { exitConfirmation, installmentGranted, installmentOffer, installmentRefused } from './dialogs'

const OFFER_SHOWN_KEY = 'InstallmentAlterOpenKey'

/**
 * For a step whose back button would end the application: asks the user first, and sometimes offers an installment loan
 * on the information given so far. `dialog` is the screen's `CreditAlertDialog`.
 */
export function useCancelCreditProcess(navigation: Navigation, dialog: RefObject<MessageHost | null>) {
  const params = (useRoute().params ?? {}) as CreditStepParams
  const { applyId = '', loanProduct } = params
  // The tag may come under either name; `customerTag` takes precedence.
  const customerTag = params.customerTag ?? params.businessType
  const { creditRouteExit } = useCreditRoute(navigation)
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()
  /** The user has accepted the offer. Polling ends with a dialog, or with the review page. */
  const [isFollowing, setIsFollowing] = useState(false)
  useHostLoader(isFollowing)

  // A tap beside the dialog does not close it unless the given options say otherwise. Nothing
  // happens if the dialog is not mounted.
  const show = (options: LoanMessageOptions) => dialog.current?.show({ maskClosable: false, ...options })
  const toLoanHome = () => void backToLoanHome(navigation)

  function showInstallmentOpenResultModal(data?: InstallmentLoanData) {
    setIsFollowing(false)
    // Anything short of an active status with terms counts as a refusal, also a call without data.
    const isGranted = data?.applyStatus === APPLY_STATUS.ACTIVE && data.loanConfig
    show({ ...(isGranted ? installmentGranted(data) : installmentRefused()), onPress: toLoanHome, onClose: toLoanHome })
  }

  function onReviewing() {
    setIsFollowing(false)
    navigation.replace('LoanReviewing')
  }

  /** The credit is granted, but without its terms there is nothing to show yet. */
  async function queryInstallmentData() {
    // Three outcomes: a reply is judged by its data, a refusal becomes an answer without data and
    // so shows the refusal dialog, and any other failure gives `undefined`, which leads to the
    // review page.
    const answer = await queryInstallmentLoanData({}, { alwaysSettles: true }).catch(error =>
      isRefusal(error) ? { data: undefined } : undefined,
    )
    // The user may have left during the request; a closed screen must neither show a dialog nor
    // navigate.
    if (!isOpen.current) return
    if (answer) showInstallmentOpenResultModal(answer.data)
    else onReviewing()
  }

  useApplyStatus(applyId, {
    enabled: isFollowing,
    emptyIsRefusal: true,
    // On a grant `isFollowing` stays set, so the loader remains up until the terms have been
    // fetched too.
    onDecided({ applyStatus }) {
      if (applyStatus === APPLY_STATUS.ACTIVE) void queryInstallmentData()
      else if (applyStatus === APPLY_STATUS.FAILED) showInstallmentOpenResultModal()
      else onReviewing()
    },
    onReviewing,
  })

  /** Only a refusal ends this. Otherwise the application's status is polled. */
  function follow(applyStatus?: number) {
    // A missing status is not a refusal: it is polled like the others.
    if (applyStatus === APPLY_STATUS.FAILED) showInstallmentOpenResultModal()
    else setIsFollowing(true)
  }

  async function goOnOpenAccountWithReturnApply() {
    const application = { applyId, loanProduct, customerTag, channelEnum: 'RETURN_APPLY' }
    const flags = { phoneLockIsActive: false, phoneLockIsInstall: false, auditReSubmit: false }
    const send = () => submit({ ...application, ...flags })
    await run(async () => {
      const data = await behindHostLoader(() => handIn(applyId, send))
      // Thrown so that an empty reply ends in the caller's failure toast and `follow` is not
      // reached.
      if (!data) throw new Error('The application was not submitted')
      follow(data.applyStatus)
    })
  }

  function openInstallmentInBackground() {
    const manager = CreditManager.getInstance()
    // The engine hides the loader when its request settles.
    RNBridge.showVeltoCashLoaing()
    const isOfRun = driverOf(params).driver === 'session'
    // A truthy result means that the engine has taken over and will report to `follow`. Otherwise
    // the loader shown above is taken down, because the request made here brings its own.
    if (isOfRun && manager.goOnOpenAccountWithReturnApply((_, applyStatus) => follow(applyStatus))) return
    RNBridge.dismissVeltoCashLoading()
    goOnOpenAccountWithReturnApply().catch(error => {
      toastFailure(error, reasonFor(error), RNBridge.showLongToast)
    })
  }

  const showInstallmentOpenModal = () =>
    show({ ...installmentOffer(), onPress: unlessFastClick(openInstallmentInBackground) })

  const showBackModal = (product: string) => show({ ...exitConfirmation(product), leftBtnPress: toLoanHome })

  async function decide() {
    if (customerTag === 'APPLY_CHECK_TAG' || params.isHighValueIncrease) return creditRouteExit()
    if (!loanProduct) return RNBridge.pop(navigation)
    // The stored time is read for installment loans alone, thanks to the short circuit. Other
    // products go straight to the confirmation.
    if (loanProduct !== LOAN_PRODUCT.INSTALLMENT_LOAN || !(await isTimestampExpired(OFFER_SHOWN_KEY))) {
      return showBackModal(loanProduct)
    }
    // Stored before the offer is shown, so that it counts as made even if the user ignores it.
    await saveTimestamp(OFFER_SHOWN_KEY)
    showInstallmentOpenModal()
  }

  return {
    async onCancelCreditProcess() {
      if (!isFollowing) await run(decide)
    },
  }
}

/** An alias of the same hook. */
export { useCancelCreditProcess as UseCancelCreditProcess }
