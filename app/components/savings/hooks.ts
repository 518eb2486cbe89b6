import { onAppActiveChange } from 'app/platform/appState'
import { useEffect, useState } from 'react'
import { getInterestConfig } from './service'

/** The interest switch, read again on each return to the app: the member changes it on a web page. */
export function useInterestSwitch(initialStatus: number | undefined) {
  const [status, setStatus] = useState(initialStatus)
  useEffect(
    () =>
      onAppActiveChange(isActive => {
        if (!isActive) return
        getInterestConfig().then(
          ({ data }) => data && setStatus(data.switchStatus),
          () => {},
        )
      }),
    [],
  )
  return status
}
