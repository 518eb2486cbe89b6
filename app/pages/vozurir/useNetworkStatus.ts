import { useEffect, useEffectEvent, useState } from 'react'
import { type NetworkState, onNetworkChange, startNetworkMonitor, stopNetworkMonitor } from './host'

interface NetworkOptions {
  /** The host watches the network only while this is true; otherwise the phone counts as connected. */
  enabled: boolean
  /** The connection was lost and has come back. */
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
