import { useOnComeBack } from 'app/bridge'
import { useLoad } from 'app/request'
import { useEffect, useRef } from 'react'

/** A `useLoad` that asks once for each key, and keeps the answers, even those that arrive after the key has changed. */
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

/** The analytics expect the view twice when the screen opens, and once on each return. */
export function usePortfolioView(logView: () => void) {
  useEffect(() => {
    logView()
    logView()
  }, [])
  useOnComeBack(logView)
}
