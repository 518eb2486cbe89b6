import { useOneAtATime } from 'app/utils'
import { useState } from 'react'

/** One thing at a time, behind a loader that the phone's back button takes away; the thing itself goes on. */
export function useTask() {
  const { run, isRunning } = useOneAtATime()
  const [isLoaderAway, setIsLoaderAway] = useState(false)
  return {
    run: <Result>(task: () => Promise<Result>) =>
      run(() => {
        setIsLoaderAway(false)
        return task()
      }),
    isLoaderShown: isRunning && !isLoaderAway,
    /** Without its loader a task still keeps the next one from starting. */
    isRunningUncovered: isRunning && isLoaderAway,
    hideLoader: () => setIsLoaderAway(true),
  }
}
