import RNBridge, { type Navigation } from 'app/bridge'
import { failureOf, isUntold, markTold } from 'app/request'
import { CREDIT_EXPIRED_CODE, CREDIT_FROZEN_CODE, isApplicationFailedRespCode } from 'app/request/responseCodes'
import { pxToDp } from 'app/utils'
import type { ReactNode } from 'react'
import { navigateToBusinessLoanCreditUseInfo } from './creditUseInfo'
import { showCustomConfirm } from './customConfirm'

/** Shown when a reassessment is refused without a message. */
export const CREDIT_REASSESSMENT_NOT_ELIGIBLE_DEFAULT_MESSAGE =
  'Your credit cannot be reassessed at the moment. Please try again later.'

/** Marks a failure as reported, because the dialog has shown it. Returns the failure. */
export const markApplicationFailedModalShown = <E>(error: E): E => markTold(error)

/** Also true if a toast has reported it: both set the same mark. */
export const hasApplicationFailedModalShown = (error: unknown) => !isUntold(error)

/** Whether this rejection or refused reply needs the dialog. */
export const shouldHandleApplicationFailedModal = (_apiName: string, errorOrReply: unknown) =>
  isApplicationFailedRespCode(failureOf(errorOrReply).respCode)

/** "none": the dialog could not be shown, or another one has replaced it. */
type Answer = 'confirmed' | 'dismissed' | 'none'

let isOpen = false

/** Returns undefined while this dialog is open. */
function ask(content: ReactNode, okText: string): Promise<Answer> | undefined {
  if (isOpen) return undefined
  isOpen = true
  return new Promise<Answer>(resolve => {
    const dismiss = () => resolve('dismissed')
    void showCustomConfirm({
      title: 'Application failed',
      content,
      okText,
      containerStyle: { paddingHorizontal: pxToDp(16) },
      contentContainerStyle: { paddingHorizontal: pxToDp(16), maxWidth: '100%' },
      onOk: () => resolve('confirmed'),
      onCancel: dismiss,
      onClose: dismiss,
    })
      .catch(() => {
        // Otherwise the user would not know why the application was refused.
        if (typeof content === 'string') RNBridge.showLongToast(content)
      })
      .then(() => resolve('none'))
  }).finally(() => {
    isOpen = false
  })
}

interface ApplicationFailedHandlers {
  onConfirm?: () => void
  onCancelDismiss?: () => void
}

/**
 * Says that an application was refused. Calls `onDone` for each answer without a handler in `handlers`. If such a
 * dialog is already open, it does nothing and returns false.
 */
export function showApplicationFailedModal(
  content: ReactNode,
  okText = 'Confirm',
  onDone?: () => void,
  { onConfirm = onDone, onCancelDismiss = onDone }: ApplicationFailedHandlers = {},
) {
  const answer = ask(content, okText)
  void answer?.then(kind => {
    if (kind === 'confirmed') onConfirm?.()
    if (kind === 'dismissed') onCancelDismiss?.()
  })
  return answer !== undefined
}

/** Closes a page that cannot continue. */
export function popApplicationFailedNavigation(navigation: Navigation | undefined) {
  if (navigation) RNBridge.pop(navigation)
}

interface ApplicationFailedOptions {
  navigation?: Navigation
  /** What the page was doing: loading, or checking before an action. */
  context?: 'init' | 'preCheck' | (string & {})
  /**
   * Called with true when the dialog opens and with false when it closes, so that the page can disable its back button.
   */
  onModalActive?: (active: boolean) => void
}

/** Shows the dialog if an application was refused. Returns false for every other failure. */
export function handleApplicationFailedApiError(
  error: unknown,
  { navigation, context, onModalActive }: ApplicationFailedOptions = {},
) {
  const { respCode, respMsg } = failureOf(error)
  if (!isApplicationFailedRespCode(respCode)) return false
  markApplicationFailedModalShown(error)

  const message = typeof respMsg === 'string' ? respMsg.trim() : ''
  const answer = ask(message || 'Request failed', 'Confirm')
  if (!answer) return true
  onModalActive?.(true)
  void answer.then(kind => {
    onModalActive?.(false)
    if (kind === 'none') return
    const code = String(respCode)
    if (code === CREDIT_FROZEN_CODE || context === 'init') popApplicationFailedNavigation(navigation)
    else if (code === CREDIT_EXPIRED_CODE && context === 'preCheck' && kind === 'confirmed') {
      navigateToBusinessLoanCreditUseInfo(navigation)
    }
  })
  return true
}
