import { useRef, useState } from 'react'

/** Runs one action at a time: while it runs, `run` starts no other and gives nothing. */
export function useOneAtATime() {
  const [isRunning, setIsRunning] = useState(false)
  // A second tap may come before the first one is drawn.
  const isBusy = useRef(false)
  const run = async <Result>(action: () => Promise<Result>): Promise<Result | undefined> => {
    if (isBusy.current) return
    isBusy.current = true
    setIsRunning(true)
    return action().finally(() => {
      isBusy.current = false
      setIsRunning(false)
    })
  }
  return { run, isRunning }
}
