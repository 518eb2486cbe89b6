import { useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader, useHostLoader } from 'app/bridge/hostLoader'
import { APPLY_STATUS, LOAN_PRODUCT } from 'app/constants'
import { isLeftToHost, toastFailure, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { type RefObject, useRef, useState } from 'react'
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
 * For a step whose way back would give the application up: asks first, and now and then offers an installment loan for
 * what was given so far. `dialog` is the screen's `CreditAlertDialog`.
 */
export function useCancelCreditProcess(navigation: Navigation, dialog: RefObject<MessageHost | null>) {
  const params = (useRoute().params ?? {}) as CreditStepParams
  const { applyId = '', loanProduct } = params
  const customerTag = params.customerTag ?? params.businessType
  const { creditRouteExit } = useCreditRoute(navigation)
  const { run } = useOneAtATime()
  const canClaim = useRef(false)
  /** How the claimed application stands, until the user is told. */
  const [status, setStatus] = useState<number>()
  const isFollowing = status === APPLY_STATUS.PENDING || status === APPLY_STATUS.ACTIVE
  useHostLoader(isFollowing)

  const show = (options: LoanMessageOptions) => dialog.current?.show({ maskClosable: false, ...options })
  const toLoanHome = () => void backToLoanHome(navigation)

  function showInstallmentOpenResultModal(data?: InstallmentLoanData) {
    setStatus(undefined)
    const isOpen = data?.applyStatus === APPLY_STATUS.ACTIVE && data.loanConfig
    show({ ...(isOpen ? installmentGranted(data) : installmentRefused()), onPress: toLoanHome, onClose: toLoanHome })
  }

  /** Only a refusal is told as one: whatever else the application's hand-in gives, its status is read. */
  function follow(applyStatus?: number) {
    if (applyStatus === APPLY_STATUS.FAILED) showInstallmentOpenResultModal()
    else setStatus(applyStatus === APPLY_STATUS.ACTIVE ? applyStatus : APPLY_STATUS.PENDING)
  }

  function onReviewing() {
    setStatus(undefined)
    navigation.replace('LoanReviewing')
  }

  useApplyStatus(applyId, {
    enabled: status === APPLY_STATUS.PENDING,
    emptyIsRefusal: true,
    onDecided({ applyStatus }) {
      if (applyStatus === APPLY_STATUS.ACTIVE || applyStatus === APPLY_STATUS.FAILED) follow(applyStatus)
      else onReviewing()
    },
    onReviewing,
  })
  useLoad(() => queryInstallmentLoanData({}, { alwaysSettles: true }), {
    enabled: status === APPLY_STATUS.ACTIVE,
    onData: ({ data }) => showInstallmentOpenResultModal(data),
    onFailure(error) {
      if (isRefusal(error)) showInstallmentOpenResultModal()
      else if (isLeftToHost(error)) setStatus(undefined)
      else onReviewing()
    },
  })

  async function goOnOpenAccountWithReturnApply() {
    const application = { applyId, loanProduct, customerTag, channelEnum: 'RETURN_APPLY' }
    const flags = { phoneLockIsActive: false, phoneLockIsInstall: false, auditReSubmit: false }
    const send = () => submit({ ...application, ...flags })
    await run(async () => follow((await behindHostLoader(() => handIn(applyId, send)))?.applyStatus))
  }

  function openInstallmentInBackground() {
    if (!canClaim.current) return
    canClaim.current = false
    const manager = CreditManager.getInstance()
    // The engine takes the loader down when its request ends, however that is.
    RNBridge.showVeltoCashLoaing()
    const isOfRun = driverOf(params).driver === 'session'
    if (isOfRun && manager.goOnOpenAccountWithReturnApply((_, applyStatus) => follow(applyStatus))) return
    RNBridge.dismissVeltoCashLoading()
    goOnOpenAccountWithReturnApply().catch(error => {
      toastFailure(error, reasonFor(error), RNBridge.showLongToast)
    })
  }

  function showInstallmentOpenModal() {
    canClaim.current = true
    show({ ...installmentOffer(), onPress: openInstallmentInBackground })
  }

  const showBackModal = (product: string) => show({ ...exitConfirmation(product), leftBtnPress: toLoanHome })

  async function decide() {
    if (customerTag === 'APPLY_CHECK_TAG' || params.isHighValueIncrease) return creditRouteExit()
    if (!loanProduct) return RNBridge.pop(navigation)
    if (loanProduct !== LOAN_PRODUCT.INSTALLMENT_LOAN || !(await isTimestampExpired(OFFER_SHOWN_KEY))) {
      return showBackModal(loanProduct)
    }
    await saveTimestamp(OFFER_SHOWN_KEY)
    showInstallmentOpenModal()
  }

  return {
    async onCancelCreditProcess() {
      if (!isFollowing) await run(decide)
    },
  }
}

/** The same hook, by its other name. */
export { useCancelCreditProcess as UseCancelCreditProcess }
