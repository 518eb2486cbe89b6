import RNBridge from 'app/bridge'
import { hideLoadingDialog } from 'app/bridge/commands'
import { isAndroid, onCheckBoolean } from 'app/utils'
import { useEffect, useState } from 'react'

/**
 * With the start parameter `useLoading` the host shows its loader while the screen opens. It is hidden when the first load
 * has ended, or the screen has closed. True while it covers the screen, which then needs no loader of its own.
 */
export function useHostLoader(params: object | undefined, isLoading: boolean) {
  const [isUp, setIsUp] = useState(() => onCheckBoolean('useLoading', params))
  if (isUp && !isLoading) setIsUp(false)
  useEffect(() => {
    if (isUp) return () => void RNBridge.nativeBridge(hideLoadingDialog()).catch(() => {})
  }, [isUp])
  return isUp && isAndroid()
}
