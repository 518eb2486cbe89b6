import { useOnComeBack } from 'app/bridge'
import { useSight } from 'app/bridge/sight'
import { keepAsker } from 'app/utils/interaction/byItself'
import { useIsOpen } from 'app/utils/interaction/useIsOpen'
import { useLatest } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { isLeftToHost } from './responseCodes'
import { toastFailure } from './toasts'

export interface LoadOptions<Data> {
  /**
   * All that the request depends on, compared as JSON: a month, a filter, a typed amount. Another key asks anew, and from
   * that very drawing on the answer to the old one is gone.
   */
  key?: unknown
  /** While it is false nothing is asked, and there is no answer. */
  enabled?: boolean
  /** What the opener of the screen has handed over, if it has: nothing is asked until a return, a press or another key. */
  given?: Data
  /** How long a key has to stand before it is asked for, in ms: for what is typed. The wait counts as loading. */
  delay?: number
  /** The answer to the old key stays until the new one has come or failed. Never for figures that an order carries. */
  keepsPrevious?: boolean
  /**
   * Reads again, unseen, each time the member comes back to the screen, whichever way, and on a new day. A failure is
   * told to nobody, and what was read stays: see `doubt`. `onData` runs as for any answer.
   */
  keepsFresh?: boolean
  /** A load that is asked for during another one is dropped. Otherwise it overrules that one, as a new key always does. */
  dropsWhileBusy?: boolean
  /** Like `onFailure`, only for the answer that counts, and with the screen's newest state. */
  onData?: (data: Data) => void
  /** Without it, a `pull` that fails while what was read stays is a toast. */
  onFailure?: (error: unknown) => void
}

/** What the user sees of a load under way. */
type Wait = 'loader' | 'pull' | 'footer' | 'nothing'

const isSeen = (wait?: Wait): wait is 'loader' | 'pull' => wait === 'loader' || wait === 'pull'

interface State<Data> {
  /** The key as text; none while the load is not enabled. */
  question?: string
  data?: Data
  /** The data answers an earlier key. */
  isPrevious?: boolean
  wait?: Wait
  failure?: { error: unknown }
  /** A list is to go on: now, or when what is read unseen has come. */
  wantsMore?: boolean
}

export interface Query<Data> {
  /** What shows, where the screen is to stay as it is. */
  shown?: Data
  /** A list goes on from there. */
  isMore: boolean
  isWanted: () => boolean
}

/** What `useLoad` and `usePagedRows` share. */
export function useLoader<Data>(ask: (query: Query<Data>) => Promise<Data>, options: LoadOptions<Data>) {
  const { key, enabled = true, delay, given, keepsPrevious, keepsFresh = false } = options
  const question = enabled ? JSON.stringify([key]) : undefined
  const opening: State<Data> = { question, wait: enabled ? 'loader' : undefined }

  const [stored, setState] = useState(given === undefined ? opening : { question, data: given })
  let state = stored
  if (stored.question !== question) {
    state = { ...opening, data: keepsPrevious && enabled ? stored.data : undefined, isPrevious: true }
    setState(state)
  }

  const latest = useLatest({ ask, options, state })
  const isOpen = useIsOpen()
  const screen = useSight()
  /** The only load whose answer counts, until that has come or something overrules it. `start` is by `performance.now()`. */
  const newest = useRef({ start: 0, counts: false })
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const overrule = () => {
    clearTimeout(timer.current)
    newest.current.counts = false
  }
  /**
   * Stands until what was asked for after it has come and the member sees it: between the checkout and its result the
   * screen is in front for a moment, and what it reads then may be from before the payment was booked.
   */
  const doubt = useRef<object>(undefined)

  async function run(wait: Wait, isUnasked = false) {
    const { question: asked, data: drawn, isPrevious, wait: waitNow } = latest.current.state
    if (!asked || !isOpen.current) return
    // A press is never lost to a load that nobody sees.
    const isBusy = newest.current.counts && (waitNow !== 'nothing' || wait === 'nothing')
    if (isBusy && latest.current.options.dropsWhileBusy) return

    overrule()
    // Another page says nothing new of those that show.
    const isMore = wait === 'footer'
    const own = { start: isMore ? 0 : performance.now(), counts: true }
    const doubted = isMore ? undefined : doubt.current
    newest.current = own
    const isWanted = () => own.counts && latest.current.state.question === asked
    const change = (next: (shown: State<Data>) => State<Data>) =>
      setState(shown => (shown.question === asked ? next(shown) : shown))
    // An unseen load leaves the screen as it is, with its loader or its failure view.
    if (wait === 'nothing') change(shown => (isSeen(shown.wait) ? shown : { ...shown, wait }))
    // A new key shows its loader already: nothing is drawn again.
    else change(shown => (shown.wait === wait ? shown : { ...shown, wait, failure: undefined, wantsMore: isMore }))

    const tell = keepAsker((data: Data) => latest.current.options.onData?.(data))
    const shown = (isMore || wait === 'nothing' || isUnasked) && !isPrevious ? drawn : undefined
    const outcome = await new Promise<Data>(resolve => resolve(latest.current.ask({ shown, isMore, isWanted }))).then(
      data => ({ data }),
      (error: unknown) => ({ error }),
    )
    if (!isWanted()) return
    overrule()

    if ('data' in outcome) {
      if (doubt.current === doubted && screen.isInFront() && screen.isUncovered()) doubt.current = undefined
      change(({ wantsMore }) => ({ question: asked, data: outcome.data, wantsMore: wantsMore && !isMore }))
      tell(outcome.data)
      return outcome.data
    }
    change(shown => {
      const data = doubted || shown.isPrevious ? undefined : shown.data
      if (isUnasked && data !== undefined) return { ...shown, wait: undefined }
      return { question: asked, data, failure: outcome }
    })
    if (isUnasked) return
    const { onFailure } = latest.current.options
    if (onFailure) onFailure(outcome.error)
    // The rows that stay say nothing of it.
    else if (wait === 'pull' && drawn !== undefined && !doubted) toastFailure(outcome.error)
  }

  // What an unseen load has held back or overruled follows it.
  const isMoreDue = !!state.wantsMore && !state.wait
  useEffect(() => {
    if (isMoreDue) void run('footer')
  }, [isMoreDue])

  /** The member is back, maybe from signing in, or the back-end has refused a press: what shows may no longer hold. */
  function lookAgain(since: number) {
    const { wait, data, failure } = latest.current.state
    const hasLedToHost = isLeftToHost(failure?.error)
    // The return, or the page's own answer to the refusal, may have asked already: a new day is a new key, for one.
    if (newest.current.start >= since || !(keepsFresh || hasLedToHost)) return
    overrule()
    // What the member waits for is asked for again as such.
    if (isSeen(wait)) return run(wait)
    const isFirst = hasLedToHost && data === undefined
    // Nobody may pay once more by figures from before the checkout.
    return run(doubt.current || isFirst ? 'loader' : 'nothing', true)
  }
  useOnComeBack(lookAgain, keepsFresh)

  useEffect(() => {
    const start = () => void run('loader')
    // What was handed over is not asked for.
    if (state.wait && delay) timer.current = setTimeout(start, delay)
    else if (state.wait) start()
    return overrule
  }, [question])

  const load = {
    data: state.data,
    /** True from the first drawing on, after a new key, and during `reload`. */
    isLoading: state.wait === 'loader',
    /** For the `refreshing` of a list. */
    isPulling: state.wait === 'pull',
    /** The last load has failed and there is nothing to show: the time for the failure view. */
    hasFailed: !!state.failure && state.data === undefined,
    /** Why the last load failed, also when the data of before still shows. */
    error: state.failure?.error,
    /** Loads again with `isLoading`. All three never reject, and give the data only if this load counted. */
    reload: () => run('loader'),
    /** Loads again with `isPulling`. */
    pull: () => run('pull'),
    /** Loads again unseen. */
    refresh: () => run('nothing'),
    /**
     * For after a change, well or not, and for when a checkout opens: what was read may no longer hold. Until it has been
     * read again, a failure takes it away, and the member's return shows the loader. Not before the change: who leaves the
     * app meanwhile and returns reads from before it.
     */
    doubt() {
      doubt.current = {}
    },
    /**
     * Shows what the screen knows better, as after a save: a load under way no longer counts.
     * A function changes the data that was read, if there is any.
     */
    setData(next: Data | ((shown: Data) => Data)) {
      const drawn = latest.current.state
      const hasNoData = drawn.data === undefined || drawn.isPrevious
      if (drawn.question !== question || (next instanceof Function && hasNoData)) return
      overrule()
      doubt.current = undefined
      setState(shown => {
        if (shown.question !== question) return shown
        const { data, wantsMore } = shown
        if (!(next instanceof Function)) return { question, data: next, wantsMore }
        return { question, data: data === undefined ? undefined : next(data), wantsMore }
      })
    },
  }
  return {
    load,
    isExtending: state.wait === 'footer',
    /** Does nothing during a load that shows. */
    extend: () => setState(shown => (isSeen(shown.wait) ? shown : { ...shown, wantsMore: true })),
  }
}

export type Load<Data> = ReturnType<typeof useLoad<Data>>

/**
 * Loads when the screen opens, when `key` changes, and when it is told to. Only the newest answer counts, and none once
 * the screen has closed. `ask` may be any async function: several requests, and the reading of their replies.
 */
export function useLoad<Data>(ask: () => Promise<Data>, options: LoadOptions<NoInfer<Data>> = {}) {
  return useLoader(() => ask(), options).load
}
