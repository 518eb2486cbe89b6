import { useOneAtATime } from 'app/utils'
import { isIOS, useLatest } from 'design-kit'
import { useEffect, useState } from 'react'

/** A form is not sent while one of its uploads runs: its file would be missing. */
export type UploadingChange = (isUploading: boolean) => void

/** Runs one upload at a time, and tells the form of its start and its end, also when the field goes meanwhile. */
export function useUploading(onUploadingChange?: UploadingChange) {
  const { run, isRunning } = useOneAtATime()
  const [isShownByHost, setIsShownByHost] = useState(false)
  const isAnyRunning = isRunning || isShownByHost
  const latest = useLatest(onUploadingChange)
  useEffect(() => {
    if (!isAnyRunning) return
    latest.current?.(true)
    return () => latest.current?.(false)
  }, [isAnyRunning])

  /** The iOS host shows the upload of a photo itself. The field stays open: one that is never answered can be repeated. */
  function runPhoto(upload: () => Promise<unknown>) {
    if (!isIOS()) return run(upload)
    setIsShownByHost(true)
    return upload().finally(() => setIsShownByHost(false))
  }
  return { run, runPhoto, isUploading: isRunning, isShownByHost }
}
