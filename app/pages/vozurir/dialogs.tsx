/*
 * Shows warnings and refusals to the member and asks before the payment code is switched off. Each
 * dialog enters an id in the caller's `modalCounter` when it appears and takes it out again on
 * each way of closing. A refusal runs through the general alert and adds tracking and the server's
 * link, while the switch-off question uses a modal of its own with a separate id.
 */
import RNBridge from 'app/bridge'
import { alertInTurn } from 'app/components'
import { IconFont, Modal, px } from 'design-kit'
import {
  type ErrorScene,
  trackErrorDialogClick,
  trackErrorDialogClose,
  trackErrorDialogShow,
  trackZubiClick,
  trackZubiView,
} from './analytics'
import { FALLBACK_COPY, VOZURIR_THEME } from './constants'
import type { BusinessError } from './service'
import type { ModalCounter } from './usePollingControl'

/** The payment code pauses while one of these is open. */
const ALERT = 'vozurir-dialog'
const STOP_USING = 'vozurir-stop-using'

interface Dialog {
  modalCounter: ModalCounter
  title?: string
  content?: string
  okText: string
  onPress?: () => void | Promise<void>
  closeable?: boolean
  /** The dialog was closed without its button. */
  onClose?: () => void
}

export function showVozuRirDialog({ modalCounter, onPress, onClose, ...look }: Dialog) {
  const release = () => modalCounter.close(ALERT)
  alertInTurn({
    icon: <IconFont name="WarningOutline" size={px(36)} color={VOZURIR_THEME.primaryAction} />,
    ...look,
    // Only count an alert that really shows: otherwise its id would never be released.
    onShow: () => void modalCounter.open(ALERT),
    // Releases the id before it awaits the action, so a slow or failing `onPress` does not keep
    // the code paused.
    onPress: async () => {
      release()
      await onPress?.()
      return true
    },
    onClose() {
      release()
      onClose?.()
    },
  })
}

interface ErrorDialog {
  modalCounter: ModalCounter
  error: BusinessError
  scene: ErrorScene
  onClose?: () => void
}

/** Shows the back-end's refusal. */
export function showVozuRirErrorDialog({ modalCounter, error, scene, onClose }: ErrorDialog) {
  // A label or link of only spaces counts as missing: the button then reads 'OK' and the click is
  // tracked as 'confirm'.
  const button = error.button?.trim()
  const link = error.jumpUrl?.trim()
  trackErrorDialogShow(scene)
  showVozuRirDialog({
    modalCounter,
    title: error.title,
    content: error.desc,
    okText: button || FALLBACK_COPY.BUSINESS_ERROR_OK,
    // The caller's `onClose` runs after the button too, once the link is opened, so it fires on
    // both ways out.
    onPress() {
      trackErrorDialogClick(scene, button || 'confirm')
      if (link) RNBridge.navigateToPage(link)
      onClose?.()
    },
    onClose() {
      trackErrorDialogClose(scene)
      onClose?.()
    },
  })
}

interface StopUsingDialog {
  modalCounter: ModalCounter
  onConfirm: () => void
  onCancel?: () => void
}

/** Asks for confirmation before the payment code is switched off. The main button keeps it on. */
export function showStopUsingDialog({ modalCounter, onConfirm, onCancel }: StopUsingDialog) {
  // Builds the handler of one button. Beware of the crossed names: `onConfirm` switches the code
  // off and hangs on the modal's cancel button.
  const answer = (name: string, action?: () => void) => () => {
    modalCounter.close(STOP_USING)
    trackZubiClick('zubi_turnoffpopup_click', { button_name: name })
    action?.()
  }
  modalCounter.open(STOP_USING)
  trackZubiView('zubi_turnoffpopup_show')
  Modal.confirm({
    title: FALLBACK_COPY.STOP_USING_TITLE,
    content: FALLBACK_COPY.STOP_USING_CONTENT,
    okText: FALLBACK_COPY.STOP_USING_OK,
    cancelText: FALLBACK_COPY.STOP_USING_CANCEL,
    onOk: answer('keep_using', onCancel),
    onCancel: answer('turn_off', onConfirm),
    // Closing without a choice only releases the id: no click is tracked and neither callback
    // runs.
    onClose: () => modalCounter.close(STOP_USING),
  })
}
