import { onMemberChange } from 'app/bridge/memberChange'
import { APPLY_STATUS } from 'app/constants'
import type { ResponseEnvelope } from 'app/request'
import { queryApplyData } from '../api/cashLoanService'
import { QUIET } from '../bank/request'
import { isToldByPage } from './errors'
import { isRefusal } from './refusal'

/** Applications that may have been submitted: the reply was lost. */
const unanswered = new Set<string>()
onMemberChange(() => unanswered.clear())

// UNCONFIRMED(back-end): that the status of an application is not PENDING before it is submitted.
/**
 * Submits an application with `send`, and returns the back-end's record of it. If the reply is lost, a second attempt
 * is refused, so the application's status shows whether the first was accepted. `before` is the status of an
 * application that has not been submitted.
 */
export async function handIn<Data extends object>(
  applyId = '',
  send: () => Promise<ResponseEnvelope<Data>>,
  before: number = APPLY_STATUS.INACTIVE,
) {
  try {
    return (await send()).data
  } catch (error) {
    if (!applyId || isToldByPage(error)) throw error
    if (!isRefusal(error)) unanswered.add(applyId)
    if (!unanswered.has(applyId)) throw error
    const { data } = await queryApplyData({ applyId }, QUIET).catch(() => ({ data: undefined }))
    if (!data?.applyStatus || data.applyStatus === before) throw error
    unanswered.delete(applyId)
    return data
  }
}
