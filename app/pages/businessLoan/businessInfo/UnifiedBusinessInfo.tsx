/*
 * Surrounds the form with the route node's provider and then the form's store, and saves through
 * the node. The page prepares the parameters once, and both providers and the form receive them.
 */
import { OptimizedEnhancedRouteNodeProvider, useOptimizedRouteNode } from '../route'
import { useRouteNodeBusinessInfoAdapter } from './adapters'
import { BusinessInfoCore } from './page/BusinessInfoCore'
import type { BusinessInfoParams, BusinessInfoScreenProps } from './params'
import { BusinessInfoProvider } from './store'

/** A scenario that is named without a value is left to the node. */
const scenarioOf = (params: BusinessInfoParams) =>
  'scenario' in params && params.scenario === undefined ? undefined : params.scenario || 'IncreaseAmount'

/**
 * A component of its own, because its hooks need the route node that the page provides further up.
 */
function AdapterBridge(screen: BusinessInfoScreenProps) {
  const adapter = useRouteNodeBusinessInfoAdapter()
  const { stepInfo } = useOptimizedRouteNode()
  return <BusinessInfoCore {...screen} adapter={adapter} stepInfo={stepInfo} />
}

/** The business-information form as a node of the application's route. */
export default function UnifiedBusinessInfo({ navigation, route }: BusinessInfoScreenProps) {
  // `pageName` comes last, so it replaces a given one.
  const params = { ...route.params, pageName: 'businessInfoUnified' }
  const { applyId } = params
  const nodeId = params.nodeId || 'businessInfo'
  // Without a `scenario` key, or with an empty text, the scenario is "IncreaseAmount"; a key set
  // to undefined stays undefined.
  const config = {
    title: 'BusinessInfo Unified',
    applyId,
    nodeId,
    scenario: scenarioOf(params),
    hideNodeConfirmErrorToast: true,
  }
  const screen = { navigation, route: { params } }

  return (
    <OptimizedEnhancedRouteNodeProvider {...screen} config={config}>
      <BusinessInfoProvider routeParams={params}>
        <AdapterBridge {...screen} />
      </BusinessInfoProvider>
    </OptimizedEnhancedRouteNodeProvider>
  )
}
