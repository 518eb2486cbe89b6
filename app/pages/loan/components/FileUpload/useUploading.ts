import { useOneAtATime } from 'app/utils'
import { isIOS, useLatest } from 'design-kit'
import { useEffect } from 'react'

/** A form is not sent while one of its uploads runs: its file would be missing. */
export type UploadingChange = (isUploading: boolean) => void

/** Runs one upload at a time, and tells the form of its start and its end, also when the field goes meanwhile. */
export function useUploading(onUploadingChange?: UploadingChange) {
  const { run, isRunning } = useOneAtATime()
  const latest = useLatest(onUploadingChange)
  useEffect(() => {
    if (!isRunning) return
    latest.current?.(true)
    return () => latest.current?.(false)
  }, [isRunning])
  /** The iOS host shows the upload of a photo itself. */
  const runPhoto = (upload: () => Promise<unknown>) => (isIOS() ? upload() : run(upload))
  return { run, runPhoto, isUploading: isRunning }
}
