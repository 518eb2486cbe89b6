import { normalizeLocalPhoneNumber, ok_str } from 'app/utils'
import { isNonBlank } from '../../shared/texts'

/** The reviewers' objections come with a node's data, as "stateNameErrorMsg" and the like. */

type Reply = Record<string, unknown> | null

export function getFieldError(reply: Reply | undefined, field: string) {
  const text = reply?.[`${field}ErrorMsg`]
  return isNonBlank(text) ? text.trim() : undefined
}

/** An objection to a number stands for as long as that number does. */
export const objectionTo = (reply: Reply | undefined, field: string, number: string) =>
  normalizeLocalPhoneNumber(ok_str(reply, field)) === number ? getFieldError(reply, field) : undefined
