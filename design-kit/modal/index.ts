import { alert, confirm, hide, prompt, tip, useAlertModal, useConfirmModal } from './dialogs'
import { ModalView } from './ModalView'
import { ModalWithInput } from './ModalWithInput'

/** The component for sheets and dialogs of a screen's own, and the dialogs that any code opens with one call. */
export const Modal = Object.assign(ModalView, {
  alert,
  confirm,
  prompt,
  tip,
  hide,
  WithInput: ModalWithInput,
  useAlertModal,
  useConfirmModal,
})

export type { AlertProps, ConfirmProps } from './Confirm'
export { type DialogController, type DialogHandle, whenDialogGone } from './dialogs'
export type { ModalProps } from './ModalView'
export { ModalWithInput } from './ModalWithInput'
export type { PromptProps } from './Prompt'
export type { TipProps } from './Tip'
export { useConfirm, usePrompt } from './useConfirm'
export { type ModalAnimation, type ModalPosition, useModal } from './useModal'
