import { useEffect } from 'react'
import RNBridge from './index'

/** Keeps the host's full-screen loader up while `work` runs, however that ends. */
export async function behindHostLoader<Result>(work: () => Result | Promise<Result>, message?: string) {
  RNBridge.showVeltoCashLoaing(message)
  try {
    return await work()
  } finally {
    RNBridge.dismissVeltoCashLoading()
  }
}

/** The same loader for a screen's own load: up while `isShown`, and never beyond the screen. */
export function useHostLoader(isShown: boolean) {
  useEffect(() => {
    if (!isShown) return
    RNBridge.showVeltoCashLoaing()
    return () => RNBridge.dismissVeltoCashLoading()
  }, [isShown])
}
