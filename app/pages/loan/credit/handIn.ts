import { APPLY_STATUS } from 'app/constants'
import type { ResponseEnvelope } from 'app/request'
import { queryApplyData } from '../api/cashLoanService'
import { QUIET } from '../bank/request'
import { isToldByPage } from './errors'
import { isRefusal } from './refusal'

/**
 * Hands an application in by `send`, and gives what the back-end says of it. The reply may be lost, and a second hand-in is
 * then refused: the application's status tells whether it was taken.
 */
export async function handIn<Data extends object>(applyId = '', send: () => Promise<ResponseEnvelope<Data>>) {
  try {
    return (await send()).data
  } catch (error) {
    if (!applyId || isToldByPage(error)) throw error
    const { data } = await queryApplyData({ applyId }, QUIET).catch(() => ({ data: undefined }))
    // An account that is open already stays active although the application that links it is refused.
    const isActive = data?.applyStatus === APPLY_STATUS.ACTIVE && !isRefusal(error)
    if (!isActive && data?.applyStatus !== APPLY_STATUS.PENDING) throw error
    return data
  }
}
