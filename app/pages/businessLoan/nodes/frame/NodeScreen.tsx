import type { Navigation } from 'app/bridge'
import type { ReactNode } from 'react'
import { type NodeRouteParams, OptimizedEnhancedRouteNodeProvider, type RouteNodeConfig } from '../../route'
import { OneSubmitAtATime } from './useNodeSubmit'

export interface NodeScreenProps {
  navigation: Navigation
  route: { params?: NodeRouteParams }
}

interface Settings {
  /** Used if the route has none. */
  ids?: { applyId?: string; nodeId?: string }
  /** Used if the route has none. Otherwise the provider chooses. */
  scenario?: (params: NodeRouteParams) => string
  config?: RouteNodeConfig
}

const DEMO_IDS = { applyId: 'DEMO_APPLY_ID_12345', nodeId: 'DEMO_NODE_ID_67890' }
const increase = () => 'IncreaseAmount'

/** By `pageName`. */
const NODE_PAGES = {
  bvn: { ids: DEMO_IDS, scenario: increase },
  cac: { ids: { nodeId: 'cac' }, scenario: increase },
  businessPremiseProof: {
    ids: { nodeId: 'businessPremiseProof' },
    scenario: ({ isAddCredit }) => (isAddCredit && isAddCredit !== 'false' ? 'IncreaseAmount' : 'ApplyForCredit'),
  },
  contacts: { ids: { nodeId: 'contactInfo' }, scenario: increase },
  faceVerification: { ids: DEMO_IDS },
  personalInfo: { ids: DEMO_IDS, scenario: increase },
  visitTime: { scenario: increase },
  statement: { ids: DEMO_IDS, scenario: increase },
  guarantorBoostApplication: { config: { enableDebug: false, hideNodeConfirmErrorToast: true } },
} satisfies Record<string, Settings>

/** Wraps every node's page. Provides its ids and its data, and allows one confirm at a time. */
export function NodeScreen({
  pageName,
  route,
  navigation,
  children,
}: NodeScreenProps & { pageName: keyof typeof NODE_PAGES; children: ReactNode }) {
  const { ids, scenario, config }: Settings = NODE_PAGES[pageName]
  const given = route.params ?? {}
  const node = { applyId: given.applyId || ids?.applyId, nodeId: given.nodeId || ids?.nodeId }
  return (
    <OptimizedEnhancedRouteNodeProvider
      navigation={navigation}
      route={{ params: { ...given, ...node, pageName, isDarkMode: false } }}
      config={{
        enableDebug: true,
        scenario: given.scenario || scenario?.(given),
        ...node,
        ...config,
      }}
    >
      <OneSubmitAtATime>{children}</OneSubmitAtATime>
    </OptimizedEnhancedRouteNodeProvider>
  )
}
