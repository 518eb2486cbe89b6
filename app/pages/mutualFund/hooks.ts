import type { PageLoad } from 'app/components/savings'
import { useLoad } from 'app/request'
import { useOnRefocus } from 'app/utils'
import { useEffect, useRef } from 'react'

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
