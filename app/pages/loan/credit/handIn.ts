import { onMemberChange } from 'app/bridge/memberChange'
import { APPLY_STATUS } from 'app/constants'
import type { ResponseEnvelope } from 'app/request'
import { queryApplyData } from '../api/cashLoanService'
import { QUIET } from '../bank/request'
import { isToldByPage } from './errors'
import { isRefusal } from './refusal'

/** The applications that may have been handed in: nobody has said so yet. */
const unanswered = new Set<string>()
onMemberChange(() => unanswered.clear())

/**
 * Hands an application in by `send`, and gives what the back-end says of it. The reply may be lost, and a second hand-in is
 * then refused: the application's status tells whether it was taken. `before` is the status of one that was not.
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
    const { data } = await queryApplyData({ applyId }, QUIET).catch(() => ({ data: undefined }))
    const isDecided = unanswered.has(applyId) && !!data?.applyStatus && data.applyStatus !== before
    if (!isDecided && data?.applyStatus !== APPLY_STATUS.PENDING) throw error
    unanswered.delete(applyId)
    return data
  }
}
