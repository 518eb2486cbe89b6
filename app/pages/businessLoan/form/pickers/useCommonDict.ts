/*
 * Loads dictionary items and repeats failed attempts with growing waits. An attempt turns each
 * failure, including a rejected request, into an outcome with an `error`, so the retry loop and
 * the hook need no exception handling. The hook lets only the newest load write its result to the
 * state. A load that fails for good leaves an empty list and the error.
 */
import { usePause } from 'app/utils'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type CommonDictItem, queryCommonDict } from '../../api/business'
import { withTimeout } from '../../route/withTimeout'

interface CommonDictOptions {
  type?: string | number
  fieldNames?: readonly string[]
  /** Loads on mount, and when the names change. */
  immediate?: boolean
  maxRetries?: number
  /** The first wait, in ms; each following one is twice as long. */
  retryDelay?: number
}

/**
 * Applies to each attempt by itself, not to the whole series.
 */
const TIMEOUT = 10_000

interface Outcome {
  data: CommonDictItem[]
  error?: string
}

const failed = (error: string): Outcome => ({ data: [], error })

const attempt = ({ type, fieldNames }: CommonDictOptions) =>
  withTimeout(queryCommonDict(type, fieldNames), TIMEOUT, 'Request timeout').then(
    ({ status, respMsg, data }) => {
      // The comparison as text accepts true, 1, "true" and "1". A missing status becomes
      // "undefined" and counts as a failure.
      if (!['true', '1'].includes(String(status))) return failed(respMsg || 'API request failed')
      return Array.isArray(data) && data.length > 0 ? { data } : failed('API returned empty data')
    },
    (failure?: { message?: string }) => failed(failure?.message || 'Unknown error'),
  )

/**
 * With the defaults there are up to four attempts, after waits of 1000, 2000 and 4000 ms: 1000 * 2
 * ** 0, then ** 1 and ** 2. With `maxRetries` of 0 the first attempt is the only one.
 */
async function load(options: CommonDictOptions, beforeRetry: (retry: number, delay: number) => Promise<unknown>) {
  const { maxRetries = 3, retryDelay = 1000 } = options
  let outcome: Outcome = await attempt(options)
  for (let retry = 1; outcome.error && retry <= maxRetries; retry++) {
    await beforeRetry(retry, retryDelay * 2 ** (retry - 1))
    outcome = await attempt(options)
  }
  return outcome.error ? failed(`Failed after ${maxRetries} retries: ${outcome.error}`) : outcome
}

/**
 * Only these three fields and the order of the items decide whether two lists are the same.
 */
const contentOf = (items: CommonDictItem[]) =>
  JSON.stringify(items.map(({ code, name, filedName }) => [code, name, filedName]))

/** The items of some common dictionaries. If a reload returns the same items, the list keeps its identity. */
export function useCommonDict(options: CommonDictOptions = {}) {
  const { immediate = true } = options
  // A text, so that a new array with the same names does not start another load.
  const key = options.fieldNames?.join(',') ?? ''
  const pause = usePause()
  const [state, setState] = useState<Outcome & { loading: boolean; retryCount: number }>({
    data: [],
    loading: false,
    retryCount: 0,
  })
  // Marks the load that owns the state; undefined when none is running.
  const running = useRef<{ key: string }>(undefined)

  /** Never rejects. */
  async function refresh() {
    // A second call for the same names returns at once, without waiting for the running load.
    // Other names take over, and the older load then finds that it is no longer the owner and
    // drops its result.
    if (running.current?.key === key) return
    const own = { key }
    running.current = own
    setState(({ data }) => ({ data, loading: true, retryCount: 0 }))
    const { data, error } = await load(options, (retryCount, delay) => {
      if (running.current === own) setState(before => ({ ...before, retryCount }))
      return pause(delay)
    })
    if (running.current !== own) return
    running.current = undefined
    setState(before => ({
      data: contentOf(data) === contentOf(before.data) ? before.data : data,
      error,
      loading: false,
      retryCount: before.retryCount,
    }))
  }

  // Lets the effect call the latest `refresh` without depending on it; as a dependency it would
  // restart the load on each render.
  const start = useEffectEvent(refresh)
  useEffect(() => {
    // Without field names nothing loads by itself, even with `immediate`.
    if (immediate && key) void start()
  }, [immediate, key])

  return { ...state, refresh }
}
