import { useOnComeBack } from 'app/bridge'
import { useSight } from 'app/bridge/sight'
import { byItself } from 'app/utils/interaction/byItself'
import { useLatest } from 'design-kit'
import { useEffect, useRef, useState } from 'react'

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
}

interface Run<Data> {
  request?: () => Promise<Data>
  /** The screen has been drawn with this wait, and need not be drawn again. */
  isShown?: boolean
  /** The member has only come back: nobody hears of a failure. */
  isUnasked?: boolean
}

/** What `useLoad` and `usePagedRows` share. `ask` gets the data that shows, where the screen is to stay as it is. */
export function useLoader<Data>(
  ask: (shown: Data | undefined, isWanted: () => boolean) => Promise<Data>,
  options: LoadOptions<Data>,
) {
  const { key, enabled = true, delay, given, keepsPrevious, keepsFresh = false } = options
  const question = enabled ? JSON.stringify([key]) : undefined

  const isGiven = useRef(given !== undefined)
  const [stored, setState] = useState<State<Data>>(() =>
    given === undefined ? { question, wait: enabled ? 'loader' : undefined } : { question, data: given },
  )
  let state = stored
  if (stored.question !== question) {
    const data = keepsPrevious && enabled ? stored.data : undefined
    state = { question, data, isPrevious: true, wait: enabled ? 'loader' : undefined }
    setState(state)
  }

  const latest = useLatest({ ask, options, state })
  const running = useRef<object>(undefined)
  const lastStart = useRef(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isOpen = useRef(true)
  const screen = useSight()
  /**
   * Stands until what was asked for after it has come and the member sees it: between the checkout and its result the
   * screen is in front for a moment, and what it reads then may be from before the payment was booked.
   */
  const doubt = useRef<object>(undefined)
  /** What is to be added, until it has come or failed, or all is loaded anew. */
  const wanted = useRef<(data: Data) => Promise<Data> | undefined>(undefined)

  function cancel() {
    clearTimeout(timer.current)
    running.current = undefined
  }

  async function run(wait: Wait, { request, isShown, isUnasked }: Run<Data> = {}) {
    const { question: asked, wait: waitNow } = latest.current.state
    if (!asked || !isOpen.current) return
    // A press is never lost to a load that nobody sees.
    const isBusy = running.current && (waitNow !== 'nothing' || wait === 'nothing')
    if (isBusy && latest.current.options.dropsWhileBusy) return
    const change = (next: (shown: State<Data>) => Omit<State<Data>, 'question'>) =>
      setState(shown => (shown.question === asked ? { ...next(shown), question: asked } : shown))

    cancel()
    const own = {}
    running.current = own
    if (wait !== 'footer') lastStart.current = performance.now()
    const isWanted = () => running.current === own && latest.current.state.question === asked
    const doubted = doubt.current
    // An unseen load leaves the screen as it is, with its loader or its failure view.
    if (wait === 'nothing') change(shown => ({ ...shown, wait: isSeen(shown.wait) ? shown.wait : wait }))
    else if (!isShown) change(shown => ({ ...shown, wait, failure: undefined }))

    const { data, isPrevious } = latest.current.state
    const shown = (wait === 'nothing' || isUnasked) && !isPrevious ? data : undefined
    const outcome = await new Promise<Data>(resolve =>
      resolve(request?.() ?? latest.current.ask(shown, isWanted)),
    ).then(
      data => ({ data }),
      (error: unknown) => ({ error }),
    )
    if (!isWanted()) return
    running.current = undefined
    if (wait === 'footer') wanted.current = undefined

    const { onData, onFailure } = latest.current.options
    if ('data' in outcome) {
      if (doubt.current === doubted && wait !== 'footer' && screen.isInFront()) doubt.current = undefined
      change(() => outcome)
      const tell = () => onData?.(outcome.data)
      if (isUnasked) byItself(tell)
      else tell()
      return outcome.data
    }
    const empties = doubted && wait !== 'footer'
    if (isUnasked && !empties) return void change(shown => ({ ...shown, wait: undefined }))
    change(shown => ({ data: empties || shown.isPrevious ? undefined : shown.data, failure: outcome }))
    if (!isUnasked) onFailure?.(outcome.error)
  }

  /** Adds to the data that is drawn. A list asks only once: what an unseen load holds back or overrules follows it. */
  function extend(add: (data: Data) => Promise<Data> | undefined) {
    const { data, wait } = latest.current.state
    if (wait === 'nothing') wanted.current = add
    const request = data === undefined || wait || running.current ? undefined : add(data)
    if (!request) return
    wanted.current = add
    void run('footer', { request: () => request })
  }

  useEffect(() => {
    if (state.wait === 'footer' || state.wait === 'nothing') return
    const add = wanted.current
    wanted.current = undefined
    if (add && !state.wait) extend(add)
  }, [state.wait])

  useOnComeBack(since => {
    const { wait } = latest.current.state
    // The return has changed the key too, such as the day.
    if (lastStart.current >= since) return
    cancel()
    // What the member waits for is asked for again as such.
    if (isSeen(wait)) return run(wait)
    // Nobody may pay once more by figures from before the checkout.
    return run(doubt.current ? 'loader' : 'nothing', { isUnasked: true })
  }, keepsFresh)

  useEffect(() => {
    isOpen.current = true
    if (isGiven.current) isGiven.current = false
    else if (delay) timer.current = setTimeout(() => void run('loader', { isShown: true }), delay)
    else void run('loader', { isShown: true })
    return () => {
      isOpen.current = false
      cancel()
    }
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
     * For when a change is sent or a checkout opened: what was read may no longer hold. Until it has been read again, a
     * failure takes it away, and the member's return shows the loader.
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
      cancel()
      doubt.current = undefined
      setState(shown => {
        if (shown.question !== question) return shown
        if (!(next instanceof Function)) return { question, data: next }
        return { question, data: shown.data === undefined ? undefined : next(shown.data) }
      })
    },
  }
  return { load, isExtending: state.wait === 'footer', extend }
}

export type Load<Data> = ReturnType<typeof useLoad<Data>>

/**
 * Loads when the screen opens, when `key` changes, and when it is told to. Only the newest answer counts, and none once
 * the screen has closed. `ask` may be any async function: several requests, and the reading of their replies.
 */
export function useLoad<Data>(ask: () => Promise<Data>, options: LoadOptions<NoInfer<Data>> = {}) {
  return useLoader(() => ask(), options).load
}
