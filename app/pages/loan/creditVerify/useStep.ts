import { useRoute } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { useEffect, useEffectEvent } from 'react'
import { useCreditRoute } from '../credit/route'

/** For a step that is not done by one press of a button: confirms its opening, and gives `routeNext` for its end. */
export function useStep(navigation: Navigation, name: string, { entersStep = true, isMovedByHost = false } = {}) {
  const route = useCreditRoute(navigation, { isMovedByHost })
  const { hasPassed = false } = (useRoute().params ?? {}) as { hasPassed?: boolean }
  const enter = useEffectEvent(() => entersStep && void route.creditRouteConfirm('ENTER'))
  useEffect(() => void enter(), [])

  async function routeNext(event: 'NEXT' | 'SKIP' = 'NEXT') {
    if (event === 'NEXT') navigation.setParams({ hasPassed: true })
    await route.creditRouteConfirm(event)
    await route.creditRouteNext(name)
  }
  return {
    ...route,
    routeNext,
    /** The member has come back to the step, which only offers to go on: another selfie or code would be one too many. */
    hasPassed,
  }
}
