import { useEffect, useEffectEvent } from 'react'
import { useCommonConfigContext } from './CommonConfigProvider'
import { textsOf } from './texts'

/** In ms: lets the page's own request go first. */
const REFRESH_DELAY = 100

/** The texts for the page's marquee. */
export const useMarqueeMessages = () => textsOf(useCommonConfigContext().config?.marqueeList)

/** The same, but loads the configuration again soon after the page opens. Calls `before` first. */
export function useFreshMarqueeMessages(before?: () => void) {
  const { clearCache, refreshConfig } = useCommonConfigContext()
  const refresh = useEffectEvent(async () => {
    before?.()
    await clearCache()
    await refreshConfig()
  })
  useEffect(() => {
    const timer = setTimeout(() => void refresh().catch(() => {}), REFRESH_DELAY)
    return () => clearTimeout(timer)
  }, [])
  return useMarqueeMessages()
}
