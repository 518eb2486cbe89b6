import { useIsOpen } from 'app/utils'
import { useRef, useState } from 'react'

/** Lets a screen do one thing at a time, behind a loader that the user can take away. */
export function useTask() {
  const isOpen = useIsOpen()
  const isBusy = useRef(false)
  const [loader, setLoader] = useState<'none' | 'shown' | 'taken away'>('none')

  /** Gives nothing, and does not fail, when another task is running or the screen has closed by the end. */
  async function run<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
    if (isBusy.current || !isOpen.current) return
    isBusy.current = true
    setLoader('shown')
    const outcome = await task().then(
      result => ({ result }),
      (error: unknown) => ({ error }),
    )
    isBusy.current = false
    setLoader('none')
    if (!isOpen.current) return
    if ('error' in outcome) throw outcome.error
    return outcome.result
  }

  return {
    run,
    isLoaderShown: loader === 'shown',
    /** Without its loader a task still keeps the next one from starting. */
    isRunningUncovered: loader === 'taken away',
    hideLoader: () => setLoader('taken away'),
  }
}
