import { useEffect, useEffectEvent, useState } from 'react'
import { type NetworkState, onNetworkChange, startNetworkMonitor, stopNetworkMonitor } from './host'

interface NetworkOptions {
  /** If false, the host does not monitor the network, and the phone counts as connected. */
  enabled: boolean
  /** Called when the connection was lost and is back. */
  onReconnect?: () => void
}

export function useNetworkStatus({ enabled, onReconnect }: NetworkOptions) {
  const [connected, setConnected] = useState(true)
  const reconnect = useEffectEvent(() => onReconnect?.())
  useEffect(() => {
    if (!enabled) return
    let last: boolean | undefined
    let isOver = false
    const read = (state: NetworkState) => {
      if (isOver) return
      const isBack = last === false && state.connected
      last = state.connected
      setConnected(state.connected)
      if (isBack) reconnect()
    }
    const stopListening = onNetworkChange(read)
    void startNetworkMonitor().then(read)
    return () => {
      isOver = true
      stopListening()
      stopNetworkMonitor()
      setConnected(true)
    }
  }, [enabled])
  return { connected }
}
