import { failureOf, isLeftToHost } from 'app/request'
import { Toast } from 'design-kit'

export const SOMETHING_WRONG = 'Sorry, something went wrong, please try again later.'

export const reasonOf = (error: unknown) => failureOf(error).respMsg || SOMETHING_WRONG

/** For requests whose refusals the request layer tells: says what nobody else does, that no reply came. */
export function tellIfNoReply(error: unknown) {
  if (!failureOf(error).respCode && !isLeftToHost(error)) Toast.middle({ content: reasonOf(error) })
}
