import { useOnComeBack } from 'app/bridge'
import { byItself } from 'app/utils/interaction/byItself'
import { useLatest } from 'design-kit'
import { useEffect, useRef } from 'react'
import { failureOf } from './failure'
import { isLeftToHost, isVerdict } from './responseCodes'

export interface PollOptions<Answer> {
  /** The pause between an answer and the next request, in ms. */
  interval: number
  /** The first request leaves at once, not after `interval`. */
  startsAtOnce?: boolean
  /** At most so many requests, failed ones included. */
  tries?: number
  /** Gives up after so many ms, also while a request is under way. */
  timeout?: number
  /** A run starts each time this turns true, and ends when it turns false. */
  enabled?: boolean
  /** What is asked about, compared as JSON. Another key starts a new run. */
  key?: unknown
  /** True for the answer that ends the run. */
  until?: (answer: Answer) => boolean
  /** Gets every answer, the last one too. */
  onAnswer?: (answer: Answer) => void
  /** The run goes on after a failure; where that has led to the host's sign-in or questions, when the member is back. */
  onFailure?: (error: unknown) => void
  /** For a status that the back-end may refuse to give: the same verdict three times running ends the run. */
  endsOnRefusal?: boolean
  /**
   * The run has ended without the answer that it waited for. `error` is the refusal, or what a member who has left the
   * host's sign-in or questions gets on the return: then the next return asks again.
   */
  onGiveUp?: (reason: 'tries' | 'timeout' | 'refusal' | 'leftToHost', error?: unknown) => void
}

const REFUSALS_THAT_COUNT = 3

/** Asks again and again, never twice at once. Nothing is heard of a run that has ended, as it does with the screen. */
export function usePoll<Answer>(ask: () => Promise<Answer>, options: PollOptions<NoInfer<Answer>>) {
  const latest = useLatest({ ...options, ask })
  /** A new run waits for the request that the one before has left under way. */
  const underWay = useRef<Promise<unknown>>(undefined)
  /** Goes on with a run that waits for the member to return from the host. */
  const goOn = useRef<() => void>(undefined)
  useOnComeBack(() => goOn.current?.())
  const { enabled = true, key } = options
  const question = enabled ? JSON.stringify([key]) : undefined

  useEffect(() => {
    if (!question) return
    const { interval, startsAtOnce, timeout } = latest.current
    const run: { isOver: boolean; next?: ReturnType<typeof setTimeout> } = { isOver: false }
    /** The last replies, as long as they all were the same verdict. */
    let refusals: unknown[] = []
    let deadline: ReturnType<typeof setTimeout> | undefined

    function start(isReturn = false) {
      goOn.current = undefined
      if (timeout !== undefined) deadline = setTimeout(() => giveUp('timeout'), timeout)
      if (startsAtOnce || isReturn) void attempt(1, isReturn)
      else run.next = setTimeout(() => void attempt(1), interval)
    }
    function end() {
      run.isOver = true
      goOn.current = undefined
      clearTimeout(run.next)
      clearTimeout(deadline)
    }
    const giveUp: NonNullable<typeof options.onGiveUp> = (reason, error) => {
      end()
      latest.current.onGiveUp?.(reason, error)
    }
    async function attempt(count: number, isReturn = false) {
      if (underWay.current) await underWay.current
      if (run.isOver) return
      // Only the request with which a screen opens counts as the member's.
      const { ask } = latest.current
      const isUnasked = isReturn || count > 1 || !startsAtOnce
      const request = new Promise<Answer>(resolve => resolve(isUnasked ? byItself(ask) : ask())).then(
        answer => ({ answer }),
        (error: unknown) => ({ error }),
      )
      underWay.current = request
      const outcome = await request
      underWay.current = undefined
      if (run.isOver) return

      const now = latest.current
      if ('answer' in outcome) {
        refusals = []
        now.onAnswer?.(outcome.answer)
        if (now.until?.(outcome.answer)) return end()
      } else {
        const { error } = outcome
        const { respCode } = failureOf(error)
        refusals = isVerdict(error) ? [...refusals.filter(code => code === respCode), respCode] : []
        now.onFailure?.(error)
        if (isLeftToHost(error)) {
          clearTimeout(deadline)
          goOn.current = () => start(true)
          if (isReturn) now.onGiveUp?.('leftToHost', error)
          return
        }
        if (now.endsOnRefusal && refusals.length === REFUSALS_THAT_COUNT) return giveUp('refusal', error)
      }
      if (count >= (now.tries ?? Infinity)) giveUp('tries')
      else run.next = setTimeout(() => void attempt(count + 1), now.interval)
    }

    start()
    return end
  }, [question])
}
