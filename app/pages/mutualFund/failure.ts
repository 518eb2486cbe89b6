import { TRY_AGAIN, tellRefusal } from 'app/components/savings'
import { failureOf } from 'app/request'

/** For requests of whose refusals the request layer tells: it says nothing when no reply came. */
export function tellIfUnanswered(error: unknown) {
  if (!failureOf(error).respCode) tellRefusal(error, TRY_AGAIN)
}
