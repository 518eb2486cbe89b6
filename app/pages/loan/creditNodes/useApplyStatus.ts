import { APPLY_STATUS } from 'app/constants'
import { usePoll } from 'app/request'
import { type ApplyStatusRecord, queryApplyData } from '../api/cashLoanService'
import { QUIET } from '../bank/request'

const REFUSED: ApplyStatusRecord = { applyStatus: APPLY_STATUS.FAILED }
/** Treated as a refusal. */
const NO_RECORD = { respCode: 'NO_RECORD' }

interface ApplyStatusOptions {
  enabled?: boolean
  /** Otherwise a reply without a record is ignored. */
  emptyIsRefusal?: boolean
  /** The application is no longer pending. */
  onDecided: (record: ApplyStatusRecord) => void
  /** A person reviews the application, or there was no decision in time. */
  onReviewing: () => void
}

const isDecided = (record?: ApplyStatusRecord) => !!record && record.applyStatus !== APPLY_STATUS.PENDING

/** Polls the status of a submitted application. */
export function useApplyStatus(
  applyId: string,
  { enabled, emptyIsRefusal, onDecided, onReviewing }: ApplyStatusOptions,
) {
  const read = async () => {
    const { data } = await queryApplyData({ applyId }, QUIET)
    if (!data && emptyIsRefusal) throw NO_RECORD
    return data
  }

  usePoll(read, {
    enabled,
    startsAtOnce: true,
    interval: 2000,
    tries: 30,
    until: record => isDecided(record) || record?.checkStatus === 0,
    onAnswer(record) {
      if (record && isDecided(record)) onDecided(record)
      else if (record?.checkStatus === 0) onReviewing()
    },
    endsOnRefusal: true,
    onGiveUp: reason => (reason === 'refusal' ? onDecided(REFUSED) : onReviewing()),
  })
}
