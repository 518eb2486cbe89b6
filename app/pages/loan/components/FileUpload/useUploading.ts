import { useOneAtATime, usePause } from 'app/utils'
import { isIOS, useLatest } from 'design-kit'
import { useEffect, useState } from 'react'

/** Do not submit the form while this reports true: a file would be missing. */
export type UploadingChange = (isUploading: boolean) => void

/** For choosing a photo and uploading it, in ms. The form waits no longer, because the host may never report the end. */
const LONGEST = 120_000

/** Runs one upload at a time. Reports its start and its end to the form, even if the field unmounts meanwhile. */
export function useUploading(onUploadingChange?: UploadingChange) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const [hostUploads, setHostUploads] = useState(0)
  const isShownByHost = hostUploads > 0
  const isAnyRunning = isRunning || isShownByHost
  const latest = useLatest(onUploadingChange)
  useEffect(() => {
    if (!isAnyRunning) return
    latest.current?.(true)
    return () => latest.current?.(false)
  }, [isAnyRunning])

  /** On iOS the host shows the upload of a photo itself. The field stays usable, so there may be several at a time. */
  function runPhoto(upload: () => Promise<unknown>) {
    if (!isIOS()) return run(upload)
    setHostUploads(count => count + 1)
    return Promise.race([upload(), pause(LONGEST)]).finally(() => setHostUploads(count => count - 1))
  }
  return { run, runPhoto, isUploading: isRunning, isShownByHost }
}
