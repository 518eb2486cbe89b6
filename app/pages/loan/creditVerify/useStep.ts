import { useRoute } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { useEffect, useEffectEvent } from 'react'
import { useCreditRoute } from '../credit/route'

/**
 * For a step that takes more than one press. Confirms that the step was opened; call `routeNext` when it is finished.
 */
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
    /**
     * The member has come back to a finished step. Only offer to continue: another selfie or code would be one too
     * many.
     */
    hasPassed,
  }
}
