import type { Navigation } from 'app/bridge'
import { useEffect, useEffectEvent } from 'react'
import { useCreditRoute } from '../credit/route'

/** For a step that is not done by one press of a button: confirms its opening, and gives `routeNext` for its end. */
export function useStep(navigation: Navigation, name: string, { entersStep = true, isMovedByHost = false } = {}) {
  const route = useCreditRoute(navigation, { isMovedByHost })
  const enter = useEffectEvent(() => entersStep && void route.creditRouteConfirm('ENTER'))
  useEffect(() => void enter(), [])

  async function routeNext(event: 'NEXT' | 'SKIP' = 'NEXT') {
    await route.creditRouteConfirm(event)
    await route.creditRouteNext(name)
  }
  return { ...route, routeNext }
}
