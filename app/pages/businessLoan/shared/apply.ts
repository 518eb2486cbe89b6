import RNBridge, { type Navigation } from 'app/bridge'
import { sendNotifyByKey } from 'app/bridge/commands'
import { useVersion } from 'app/components/brand'
import { LOAN_PRODUCT } from 'app/constants'
import { failureOf, isLeftToHost, toastFailure } from 'app/request'
import { useIsOpen } from 'app/utils'
import { isIOS } from 'design-kit'
import { preVerifyRequest } from '../api'
import { ErrorHandlers, type NavigationErrorOptions } from './errors'
import { behindHostLoader } from './host'
import { BusinessLoanApplyStatus, shouldNavigateToResubmit, shouldNavigateToReview } from './status'
import { selectApplyId, useBusinessLoanApplicationStore } from './stores/application'

type ApplyId = string | number | null | undefined
type ErrorOptions = Omit<NavigationErrorOptions, 'platform'>

/** From this version on, iOS has a separate notice for the business loan. */
const OWN_NOTICE_VERSION = 60700

/** The host requires the three addresses. What it does with them does not matter here. */
const LAUNCH = {
  loanProduct: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
  channelEnum: 'VELTO_CASH_HOME',
  successUrl: '123',
  errorUrl: '123',
  pendingUrl: '123',
}

function launchCommand(versionCode: number, applyId: ApplyId) {
  if (!isIOS())
    return { group: 'credit', id: 'open', args: { ...LAUNCH, ...(applyId && { applyId: String(applyId) }) } }
  const key = versionCode >= OWN_NOTICE_VERSION ? 'openBusinessLoan' : 'openKovaloCard'
  const { loanProduct, channelEnum, successUrl, errorUrl, pendingUrl } = LAUNCH
  return sendNotifyByKey(key, loanProduct, channelEnum, successUrl, errorUrl, pendingUrl, applyId ?? undefined)
}

function openCreditFlow(versionCode: number, applyId: ApplyId, errorOptions?: ErrorOptions) {
  try {
    RNBridge.nativeBridge(launchCommand(versionCode, applyId)).catch(() => {})
  } catch (error) {
    ErrorHandlers.navigation(error, { ...errorOptions, platform: isIOS() ? 'iOS' : 'Android' })
  }
}

/** Opens the host's own credit flow. */
export function useBusinessLoanPreVerify() {
  const versionCode = useVersion()
  const isOpen = useIsOpen()

  const navigateToBusinessLoan = (applyId?: ApplyId, errorOptions?: ErrorOptions) =>
    openCreditFlow(versionCode, applyId, errorOptions)

  /** Checks first. Rejects when the check fails. If that failure has no dialog, the flow opens nevertheless. */
  const handlePreVerifyRequest = (applyId?: ApplyId) =>
    behindHostLoader(() => preVerifyRequest()).then(
      () => {
        if (isOpen.current) navigateToBusinessLoan(applyId)
      },
      error => {
        const openAllTheSame = () => {
          if (failureOf(error).respMsg) toastFailure(error, undefined, RNBridge.showLongToast)
          navigateToBusinessLoan(applyId)
        }
        if (isOpen.current && !isLeftToHost(error)) ErrorHandlers.preVerify(error, { fallbackAction: openAllTheSame })
        return Promise.reject(error)
      },
    )

  return { handlePreVerifyRequest, navigateToBusinessLoan, isPreVerifying: false }
}

/** The action of a landing's main button. It depends on the status of the application. */
export function useBusinessLoanApplication(navigation: Navigation) {
  const { handlePreVerifyRequest } = useBusinessLoanPreVerify()

  /** Never rejects. */
  const handleApplyNow = async () => {
    const application = currentApplication()
    if (!application.isDataReady) return
    const { applyId } = selectApplyId(application)
    const status = application.applyInfo?.businessLoanStatus ?? BusinessLoanApplyStatus.NOT_ACTIVATED
    if (status === BusinessLoanApplyStatus.NOT_ACTIVATED) return handlePreVerifyRequest(applyId).catch(() => {})
    if (application.applyInfo?.buttonCanClick === false || !applyId) return
    if (shouldNavigateToResubmit(status)) navigation.navigate('BusinessLoanRejection', { applyId })
    if (shouldNavigateToReview(status)) navigation.navigate('BusinessLoanReview', { applyId, needBack: true })
  }
  return { handleApplyNow }
}

const currentApplication = useBusinessLoanApplicationStore.getState
