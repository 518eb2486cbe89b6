import { behindHostLoader } from 'app/bridge/hostLoader'
import { asReceived, failureOf, toastFailure, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Toast } from 'design-kit'
import { useState } from 'react'
import { bizTypeOf, type KBLReason, queryKBLReasonList, saveReasonForKBL } from '../../api/merchantService'

export const REASON_TYPE = { OTHERS: 4 } as const

export { bizTypeOf as getBizTypeByScenario }

/**
 * The selected reasons, in the format of the request. "Others" is replaced with the user's own words, and left out
 * without them.
 */
const answerOf = (reasons: KBLReason[], positions: number[], words: string) =>
  positions.flatMap(position => {
    const entry = reasons[position]
    if (!entry) return []
    if (Number(entry.type) !== REASON_TYPE.OTHERS) return [asReceived(entry)]
    return words.trim() ? [{ ...asReceived(entry), reason: words.trim() }] : []
  })

const tell = (content: string) => void Toast.middle({ content })

function refuse(content: string) {
  tell(content)
  return false
}

export function useQuestionnaire({ scenario }: { scenario?: string }) {
  const bizType = bizTypeOf(scenario)
  const { run, isRunning } = useOneAtATime()
  const [error, setError] = useState<string | null>(null)
  const reasons = useLoad(() => queryKBLReasonList({ bizType }), {
    key: bizType,
    onFailure: failure => setError(failureOf(failure).respMsg || 'Failed to load reason list'),
  })
  const reasonList = reasons.data?.data ?? []

  /** Resolves with whether the answer was saved. */
  async function submitReasons(positions: number[], words = '') {
    if (positions.length === 0) return refuse('Please select at least one reason')
    const answer = answerOf(reasonList, positions, words)
    if (answer.length === 0) return refuse('Please complete your selection')
    setError(null)
    return run(() => behindHostLoader(() => saveReasonForKBL({ bizType, reasonList: answer }))).then(
      reply => {
        if (!reply) return false
        if (reply.data !== true) {
          const message = reply.respMsg || 'Failed to save reason'
          setError(message)
          return refuse(message)
        }
        Toast.middle({ content: 'Submitted successfully' })
        return true
      },
      failure => {
        const message = 'Network error, please try again'
        setError(failureOf(failure).respMsg || message)
        toastFailure(failure, message, tell)
        return false
      },
    )
  }

  return {
    state: { isLoading: reasons.isLoading, isSubmitting: isRunning, error, reasonList },
    submitReasons,
    clearError: () => setError(null),
    fetchReasonList() {
      setError(null)
      void reasons.reload()
    },
  }
}
