import { Modal } from 'design-kit'

/** Shows a text, as a rule the back-end's reason for a refusal, until the user confirms it. */
export function showCommonAlert(message: string | null | undefined) {
  if (message) Modal.alert({ content: message })
}
