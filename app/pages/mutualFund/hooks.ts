import { useOnComeBack } from 'app/bridge'
import { useLoad } from 'app/request'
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

/** The analytics of the portfolio count the opening twice, and each return once. */
export function usePortfolioView(logView: () => void) {
  useEffect(() => {
    logView()
    logView()
  }, [])
  useOnComeBack(logView)
}
