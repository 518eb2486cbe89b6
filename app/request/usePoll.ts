import { useOnComeBack } from 'app/bridge'
import { RETURN_SHOWS, useSight } from 'app/bridge/sight'
import { wait } from 'app/utils'
import { byItself } from 'app/utils/interaction/byItself'
import { useLatest } from 'design-kit'
import { useEffect, useRef } from 'react'
import { failureOf } from './failure'
import { isLeftToHost, isVerdict } from './responseCodes'

export interface PollOptions<Answer> {
  /** The pause between an answer and the next request, in ms. */
  interval: number
  /** Sends the first request at once, not after `interval`. */
  startsAtOnce?: boolean
  /** At most so many requests, failed ones included. */
  tries?: number
  /** Gives up after so many ms, also while a request is running. */
  timeout?: number
  /** Polling starts whenever this turns true, and stops when it turns false. */
  enabled?: boolean
  /** What the requests depend on, compared as JSON. A new key starts the polling anew. */
  key?: unknown
  /** Returns true for the answer that ends the polling. */
  until?: (answer: Answer) => boolean
  /** Gets every answer, the last one too. */
  onAnswer?: (answer: Answer) => void
  /**
   * Polling goes on after a failure. If the failure has opened the host's sign-in or questions, it goes on when the
   * member returns.
   */
  onFailure?: (error: unknown) => void
  /** Gives up when the back-end refuses (see `isVerdict`) three times in a row with the same code. */
  endsOnRefusal?: boolean
  /**
   * Polling has stopped without the answer that it waited for. `error` is set for two reasons: "refusal", and
   * "leftToHost", when the back-end wants the host's sign-in or questions, but the member is on the screen: they have left
   * that page, and it does not open again. In that case the next return polls again.
   */
  onGiveUp?: (reason: 'tries' | 'timeout' | 'refusal' | 'leftToHost', error?: unknown) => void
}

const REFUSALS_THAT_COUNT = 3

/** How long a slow phone may take to show a page of the host, in ms. */
const SLOWEST = 3000

/** Polls, with one request at a time. No callback runs after the polling has stopped or the screen has unmounted. */
export function usePoll<Answer>(ask: () => Promise<Answer>, options: PollOptions<NoInfer<Answer>>) {
  const latest = useLatest({ ...options, ask })
  /** The running request. A new run waits for the one that the last run has left behind. */
  const underWay = useRef<Promise<unknown>>(undefined)
  /** Resumes a run that waits for the member to return from the host. */
  const goOn = useRef<() => void>(undefined)
  useOnComeBack(() => goOn.current?.())
  const screen = useSight()
  const { enabled = true, key } = options
  const question = enabled ? JSON.stringify([key]) : undefined

  useEffect(() => {
    if (!question) return
    const { interval, startsAtOnce, timeout } = latest.current
    const run: { isOver: boolean; next?: ReturnType<typeof setTimeout> } = { isOver: false }
    /** The codes of the last refusals in a row, as long as all are the same. */
    let refusals: unknown[] = []
    let deadline: ReturnType<typeof setTimeout> | undefined

    function start(isReturn = false) {
      goOn.current = undefined
      if (timeout !== undefined) deadline = setTimeout(() => giveUp('timeout'), timeout)
      if (startsAtOnce || isReturn) void attempt(1, isReturn)
      else run.next = setTimeout(() => void attempt(1, true), interval)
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
    /** Only the request that a screen sends as it opens counts as started by the member. */
    async function attempt(count: number, isUnasked: boolean) {
      if (underWay.current) await underWay.current
      if (run.isOver) return
      const { ask } = latest.current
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
          const resume = () => start(true)
          goOn.current = resume
          await screen.covered(SLOWEST)
          // `useOnComeBack` resumes the polling shortly after the member has returned.
          if (screen.isVisible()) await wait(RETURN_SHOWS)
          if (screen.isVisible() && goOn.current === resume) now.onGiveUp?.('leftToHost', error)
          return
        }
        if (now.endsOnRefusal && refusals.length === REFUSALS_THAT_COUNT) return giveUp('refusal', error)
      }
      if (count >= (now.tries ?? Infinity)) giveUp('tries')
      else run.next = setTimeout(() => void attempt(count + 1, true), now.interval)
    }

    start()
    return end
  }, [question])
}
