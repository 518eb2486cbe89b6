import { APPLY_STATUS } from 'app/constants'
import { usePoll } from 'app/request'
import { type ApplyStatusRecord, queryApplyData } from '../api/cashLoanService'
import { isRefusal } from '../credit/refusal'

const REFUSED: ApplyStatusRecord = { applyStatus: APPLY_STATUS.FAILED }

interface ApplyStatusOptions {
  enabled?: boolean
  /** A reply without a record is otherwise followed by another read. */
  emptyIsRefusal?: boolean
  /** The application is no longer pending. */
  onDecided: (record: ApplyStatusRecord) => void
  /** A person takes over, or no decision came in time. */
  onReviewing: () => void
}

const isDecided = (record?: ApplyStatusRecord) => !!record && record.applyStatus !== APPLY_STATUS.PENDING

/** Follows an application that was handed in. A read that did not reach the back-end decides nothing. */
export function useApplyStatus(
  applyId: string,
  { enabled, emptyIsRefusal, onDecided, onReviewing }: ApplyStatusOptions,
) {
  const read = () =>
    queryApplyData({ applyId }).then(
      ({ data }) => data ?? (emptyIsRefusal ? REFUSED : undefined),
      error => {
        if (isRefusal(error)) return REFUSED
        throw error
      },
    )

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
    onGiveUp: onReviewing,
  })
}
