import { alertInTurn } from './alertInTurn'

/** Shows a text, as a rule the back-end's reason for a refusal, until the user confirms it. */
export function showCommonAlert(message: string | null | undefined) {
  if (message) alertInTurn({ content: message })
}
