import { useIsOpen } from 'app/utils'
import { useRef, useState } from 'react'

/** Lets a screen do one thing at a time, behind a loader that the user can take away. */
export function useTask() {
  const isOpen = useIsOpen()
  const isBusy = useRef(false)
  const [isRunning, setIsRunning] = useState(false)
  const [isLoaderShown, setIsLoaderShown] = useState(false)

  const mark = (running: boolean) => {
    isBusy.current = running
    setIsRunning(running)
    setIsLoaderShown(running)
  }

  /** Gives nothing, and does not fail, when another task is running or the screen has closed by the end. */
  async function run<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
    if (isBusy.current || !isOpen.current) return
    mark(true)
    const outcome = await task().then(
      result => ({ result }),
      (error: unknown) => ({ error }),
    )
    mark(false)
    if (!isOpen.current) return
    if ('error' in outcome) throw outcome.error
    return outcome.result
  }

  return { run, isRunning, isLoaderShown, hideLoader: () => setIsLoaderShown(false) }
}
