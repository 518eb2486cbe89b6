import type { PageLoad } from 'app/components/savings'
import { useLoad } from 'app/request'
import { useOnRefocus } from 'app/utils'
import { useEffect, useReducer, useRef } from 'react'

/** A load that keeps the answer to each key, also one that came late, and shows that of the present key alone. */
export function useKeptLoad<Data>(key: string | number | undefined, ask: () => Promise<Data>, enabled = true) {
  const kept = useRef(new Map<unknown, Promise<Data>>())
  function askOnce() {
    const answer = kept.current.get(key) ?? ask()
    kept.current.set(key, answer)
    answer.catch(() => kept.current.delete(key))
    return answer
  }
  return useLoad(askOnce, { key, enabled })
}

/**
 * What there is to pay out: as the opener has said, until an order was tried. From then on only the back-end knows, also
 * when no reply came.
 */
export function useAvailable<Amount>(given: Amount, read: () => Promise<Amount>) {
  const [orders, readAgain] = useReducer((count: number) => count + 1, 0)
  const load = useLoad(read, { key: orders, enabled: orders > 0 })
  return { data: orders === 0 ? given : load.data, load, readAgain }
}

/** For a page that can do without neither. */
export const bothOf = (...loads: [PageLoad, PageLoad]): PageLoad => ({
  isLoading: loads.some(({ isLoading }) => isLoading),
  hasFailed: loads.some(({ hasFailed }) => hasFailed),
  reload: () => Promise.all(loads.map(load => load.hasFailed && load.reload())),
})

/** The analytics of the portfolio count the opening and each focus, the first one too. */
export function usePortfolioView(logView: () => void) {
  useEffect(() => {
    logView()
    logView()
  }, [])
  useOnRefocus(logView)
}
