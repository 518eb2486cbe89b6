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
   * All that the request depends on, compared as JSON: a month, a filter, a typed amount. A new key clears the old data
   * in the same render, and loads again.
   */
  key?: unknown
  /** While false, nothing loads and there is no data. */
  enabled?: boolean
  /** Data from the previous screen, if any: nothing loads until a return, a press or another key. */
  given?: Data
  /** Debounces the key, in ms: for what is typed. `isLoading` is true meanwhile. */
  delay?: number
  /** Keeps the old key's data until the new load resolves or rejects. Never for figures that an order carries. */
  keepsPrevious?: boolean
  /**
   * Reloads in the background whenever the member returns to the screen, on a new day, and after a press on the page has
   * failed. A failure shows no message and keeps the old data, except on a return after `doubt`. `onData` runs as always.
   */
  keepsFresh?: boolean
  /** Ignores a new load while another one runs. Otherwise the new load replaces it, as a new key always does. */
  dropsWhileBusy?: boolean
  /** Like `onFailure`, it runs only for the newest load, and sees the screen's latest state. */
  onData?: (data: Data) => void
  /** Without it, a failed `pull` shows a toast if the old data stays on screen. */
  onFailure?: (error: unknown) => void
}

/** How a running load shows on screen. */
type Wait = 'loader' | 'pull' | 'footer' | 'nothing'

const isSeen = (wait?: Wait): wait is 'loader' | 'pull' => wait === 'loader' || wait === 'pull'

interface State<Data> {
  /** The key as JSON; undefined while the load is disabled. */
  question?: string
  data?: Data
  /** `data` belongs to an earlier key. */
  isPrevious?: boolean
  wait?: Wait
  failure?: { error: unknown }
  /** A list is to load its next page: now, after the background load that is running, or after the next one if it failed. */
  wantsMore?: boolean
}

export interface Query<Data> {
  /** The data on screen, if the member has to keep their place in it. */
  shown?: Data
  /** Load only the page that follows it. */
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
  /** The newest load. `counts` is false once it has settled or was replaced. `start` is a `performance.now()` time. */
  const newest = useRef({ start: 0, counts: false })
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const overrule = () => {
    clearTimeout(timer.current)
    newest.current.counts = false
  }
  /**
   * Set while the data may be stale. Cleared when a load that started later has resolved while the member sees the
   * screen. Between the checkout and its result the screen is in front for a moment: what it loads then may be from
   * before the payment was booked.
   */
  const doubt = useRef<object>(undefined)

  async function run(wait: Wait, isUnasked = false) {
    const { question: asked, data: drawn, isPrevious, wait: waitNow } = latest.current.state
    if (!asked) return
    // A background load never blocks a load that a press starts.
    const isBusy = newest.current.counts && (waitNow !== 'nothing' || wait === 'nothing')
    if (isBusy && latest.current.options.dropsWhileBusy) {
      // The indicator of a pull stays until the next page of the list, which is loading, has come.
      if (wait === 'pull') setState(shown => (shown.wait === 'footer' ? { ...shown, wait } : shown))
      return
    }

    overrule()
    // The next page of a list does not refresh the pages before it.
    const isMore = wait === 'footer'
    const own = { start: isMore ? 0 : performance.now(), counts: true }
    const doubted = isMore ? undefined : doubt.current
    newest.current = own
    const isWanted = () => own.counts && latest.current.state.question === asked
    const change = (next: (shown: State<Data>) => State<Data>) =>
      setState(shown => (shown.question === asked ? next(shown) : shown))
    // A background load leaves the loader or the failure view on screen.
    if (wait === 'nothing') change(shown => (isSeen(shown.wait) ? shown : { ...shown, wait }))
    // A new key already shows its loader: this saves a render.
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
      if (doubt.current === doubted && screen.isVisible()) doubt.current = undefined
      change(({ wantsMore }) => ({ question: asked, data: outcome.data, wantsMore: wantsMore && !isMore }))
      tell(outcome.data)
      return outcome.data
    }
    change(shown => {
      // A return would show the loader while the data is in doubt.
      const followsPress = isUnasked && wait === 'nothing'
      const data = (doubted && !followsPress) || shown.isPrevious ? undefined : shown.data
      if (isUnasked && data !== undefined) return { ...shown, wait: undefined }
      return { question: asked, data, failure: outcome, wantsMore: isMore }
    })
    if (isUnasked) return
    const { onFailure } = latest.current.options
    if (onFailure) onFailure(outcome.error)
    // The old rows stay on screen, so only a toast can report the failure.
    else if (wait === 'pull' && drawn !== undefined && !doubted) toastFailure(outcome.error)
  }

  // Loads the next page that a background load has delayed or replaced, or that had failed before one.
  const isMoreDue = !!state.wantsMore && !state.wait && !state.failure
  useEffect(() => {
    if (isMoreDue) void run('footer')
  }, [isMoreDue])

  /** Runs when the member returns, maybe from signing in, or when a press has failed: the data may be stale. */
  function lookAgain(since: number, isReturn: boolean) {
    const { wait, data, failure } = latest.current.state
    const hasLedToHost = isLeftToHost(failure?.error)
    // A newer load may be running already: the page reloads after the failed press, or a new day is a new key.
    if (newest.current.start >= since || !(keepsFresh || hasLedToHost)) return
    overrule()
    // A load with a visible loader starts again with the same loader.
    if (isSeen(wait)) return run(wait)
    const isFirst = hasLedToHost && data === undefined
    // The loader hides figures from before the checkout: nobody may pay by them again. A failed press leaves its form.
    return run((isReturn && doubt.current) || isFirst ? 'loader' : 'nothing', true)
  }
  useOnComeBack(lookAgain, keepsFresh)

  useEffect(() => {
    const start = () => void run('loader')
    // With `given` there is no `wait`, so nothing loads.
    if (state.wait && delay) timer.current = setTimeout(start, delay)
    else if (state.wait) start()
    return overrule
  }, [question])

  /** For presses and callbacks, which may come after the screen has closed. */
  const runIfOpen = async (wait: Wait) => (isOpen.current ? run(wait) : undefined)

  const load = {
    data: state.data,
    /** True from the first render, after a new key, and during `reload`. */
    isLoading: state.wait === 'loader',
    /** For the `refreshing` of a list. */
    isPulling: state.wait === 'pull',
    /** The last load has failed and there is no data: show the failure view. */
    hasFailed: !!state.failure && state.data === undefined,
    /** Why the last load failed, also while older data still shows. */
    error: state.failure?.error,
    /**
     * Loads again with `isLoading`. Like `pull` and `refresh` it never rejects. It resolves with the data, or with
     * nothing when the load has failed or was replaced.
     */
    reload: () => runIfOpen('loader'),
    /** Loads again with `isPulling`. */
    pull: () => runIfOpen('pull'),
    /** Loads again in the background. */
    refresh: () => runIfOpen('nothing'),
    /**
     * Marks the data as possibly stale. Call it after a change, whether that succeeded or failed, and when a checkout
     * opens. Until a newer load has resolved, the member's return shows the loader, and a failed load removes the data.
     * Only the reload after a failed press keeps it.
     * Do not call it before the change: a member who leaves the app and returns meanwhile would load the old data
     * again, which clears the mark.
     */
    doubt() {
      doubt.current = {}
    },
    /**
     * `doubt` and `reload` in one. For a page after its own change, also after a failed one: the change may have been
     * made although its reply was lost. If the reload fails too, the failure view replaces the old data.
     */
    reloadStale() {
      doubt.current = {}
      return runIfOpen('loader')
    },
    /**
     * Replaces the data, for example after a save. The result of a running load is then ignored.
     * A function gets the current data and returns the new one; it is not called while there is none.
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
    /** Does nothing while a loader shows. */
    extend: () => setState(shown => (isSeen(shown.wait) ? shown : { ...shown, wantsMore: true, failure: undefined })),
  }
}

export type Load<Data> = ReturnType<typeof useLoad<Data>>

/**
 * Loads when the screen mounts, when `key` changes, and on `reload`, `pull` and `refresh`. Only the newest load counts,
 * and none after the screen has unmounted. `ask` may be any async function, also one that sends several requests.
 */
export function useLoad<Data>(ask: () => Promise<Data>, options: LoadOptions<NoInfer<Data>> = {}) {
  return useLoader(() => ask(), options).load
}
