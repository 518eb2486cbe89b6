import { useLatest } from 'design-kit'
import { useEffect, useRef } from 'react'
import { isLeftToHost } from './responseCodes'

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
  /** The run goes on after a failure, unless the host has taken it over or `endsOnFailure` is set. */
  onFailure?: (error: unknown) => void
  endsOnFailure?: boolean
  /** The run has ended without the answer that it waited for. */
  onGiveUp?: (reason: 'tries' | 'timeout' | 'failure' | 'leftToHost') => void
}

/** Asks again and again, never twice at once. Nothing is heard of a run that has ended, as it does with the screen. */
export function usePoll<Answer>(ask: () => Promise<Answer>, options: PollOptions<NoInfer<Answer>>) {
  const latest = useLatest({ ...options, ask })
  /** A new run waits for the request that the one before has left under way. */
  const underWay = useRef<Promise<unknown>>(undefined)
  const { enabled = true, key } = options
  const question = enabled ? JSON.stringify([key]) : undefined

  useEffect(() => {
    if (!question) return
    const { interval, startsAtOnce, timeout } = latest.current
    const run: { isOver: boolean; next?: ReturnType<typeof setTimeout> } = { isOver: false }
    const deadline = timeout === undefined ? undefined : setTimeout(() => giveUp('timeout'), timeout)

    function end() {
      run.isOver = true
      clearTimeout(run.next)
      clearTimeout(deadline)
    }
    const giveUp: NonNullable<typeof options.onGiveUp> = reason => {
      end()
      latest.current.onGiveUp?.(reason)
    }
    async function attempt(count: number) {
      if (underWay.current) await underWay.current
      if (run.isOver) return
      const request = new Promise<Answer>(resolve => resolve(latest.current.ask())).then(
        answer => ({ answer }),
        (error: unknown) => ({ error }),
      )
      underWay.current = request
      const outcome = await request
      underWay.current = undefined
      if (run.isOver) return

      const now = latest.current
      if ('answer' in outcome) {
        now.onAnswer?.(outcome.answer)
        if (now.until?.(outcome.answer)) return end()
      } else {
        now.onFailure?.(outcome.error)
        if (isLeftToHost(outcome.error)) return giveUp('leftToHost')
        if (now.endsOnFailure) return giveUp('failure')
      }
      if (count >= (now.tries ?? Infinity)) giveUp('tries')
      else run.next = setTimeout(() => void attempt(count + 1), now.interval)
    }

    if (startsAtOnce) void attempt(1)
    else run.next = setTimeout(() => void attempt(1), interval)
    return end
  }, [question])
}
