import { type AlertProps, type ConfirmProps, Modal, whenDialogGone } from 'design-kit'

/** Shows an alert. If another one is open, or still closing, it waits until that has left the screen. */
export const alertInTurn = (props: AlertProps) => whenDialogGone('alert', () => void Modal.alert(props))

/** The same for a confirm. */
export const confirmInTurn = (props: ConfirmProps) => whenDialogGone('confirm', () => void Modal.confirm(props))

/** Shows a text, usually the back-end's reason for a refusal, until the user confirms it. */
export function showCommonAlert(message: string | null | undefined) {
  if (message) alertInTurn({ content: message })
}
