import type { Navigation } from 'app/bridge'
import { useLoad } from 'app/request'
import { useIsOpen } from 'app/utils'
import { createContext, type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react'
import { GlobalModalContainer } from '../shared/dialogs'
import { failureText } from '../shared/errors'
import { useIsScreenInFront } from '../shared/useIsScreenInFront'
import { getScenario, setScenario } from './channel'
import { type ConfirmOutcome, confirmNode } from './confirm'
import { forgetOtherApplications, loadDraft, saveDraft } from './data/drafts'
import type { PageData, PageMetadata, StepInfo } from './data/fields'
import { readNode } from './data/readNode'
import type { NodeKey } from './model'
import { openingStepOf, trackNodeShow } from './tracking'
import { restoreChannel } from './underWay'

/** The route parameters of a node's page. */
export interface NodeRouteParams extends Partial<NodeKey> {
  scenario?: string
  channelEnum?: string
  [further: string]: unknown
}

export interface RouteNodeConfig extends Partial<NodeKey> {
  scenario?: string
  /** The page reports a failed confirm itself. */
  hideNodeConfirmErrorToast?: boolean
  /** For developers, as is `title`. */
  enableDebug?: boolean
  title?: string
}

interface RouteNodeProviderProps {
  route: { params?: NodeRouteParams }
  navigation: Navigation
  config?: RouteNodeConfig
  children?: ReactNode
}

export interface RouteNode {
  /** The node's fields, merged over the route parameters; empty until they have loaded. */
  apiResponseData: PageData
  isMergedDataReady: boolean
  stepInfo?: StepInfo
  pageMetadata?: PageMetadata
  loading: { initial: boolean; query: boolean }
  /** After a failed load the page uses the data of an earlier visit. */
  errors: { query: string | null }
  routeParams: NodeRouteParams & NodeKey
  isSubmitting: boolean
  /** Loads the node's data again. Never rejects. */
  refreshPageData(): Promise<unknown>
  /**
   * Rejects with `respCode` and `respMsg`, except for the two refusals that have a dialog. Does not prevent a second
   * tap.
   */
  handleConfirmAndNext(payload?: object, isSkip?: boolean, isFinalSubmit?: boolean): Promise<ConfirmOutcome>
}

const RouteNodeContext = createContext<RouteNode | undefined>(undefined)

/** Undefined outside a node's page. */
export const useOptimizedRouteNodeSafe = () => use(RouteNodeContext)

export function useOptimizedRouteNode() {
  const node = use(RouteNodeContext)
  if (!node) throw new Error('useOptimizedRouteNode must be used within an OptimizedEnhancedRouteNodeProvider')
  return node
}

/** The node's data. Reloads each time the merchant comes back to the page. */
function useNodeInfo(node: NodeKey) {
  const enabled = !!node.applyId && !!node.nodeId
  const info = useLoad(() => readNode(node), {
    enabled,
    keepsFresh: true,
    onData: data => void saveDraft(node, data, 'initialization'),
  })
  const earlier = useLoad(() => loadDraft(node), { enabled })
  const isLoading = info.isLoading || earlier.isLoading
  const [hasLoaded, setHasLoaded] = useState(false)
  if (enabled && !isLoading && !hasLoaded) setHasLoaded(true)
  return { ...info, isLoading, hasLoaded, data: info.data ?? earlier.data }
}

const NO_DATA: PageData = {}

function NodeProvider({ applyId, nodeId, route, navigation, config = {}, children }: RouteNodeProviderProps & NodeKey) {
  const { params } = route
  const wish = config.scenario || params?.scenario
  const isInFront = useIsScreenInFront()
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isOpen = useIsOpen()
  const info = useNodeInfo({ applyId, nodeId })
  const { hasLoaded } = info

  // Requests and analytics use the scenario of the node in front, and the channel of its application.
  useLayoutEffect(() => {
    if (!isInFront) return
    setScenario(wish || getScenario() || 'ApplyForCredit')
    void restoreChannel(applyId)
  }, [isInFront, wish])

  useEffect(() => {
    if (!isInFront || !hasLoaded) return
    const context = { scenario: getScenario(), agentModuleSource: 'BusinessInformation' }
    trackNodeShow(nodeId, context, openingStepOf(nodeId, info.data?.currentStep))
  }, [isInFront, hasLoaded])

  const apiResponseData = hasLoaded ? { ...params, ...info.data, applyId, nodeId } : NO_DATA
  const node: RouteNode = {
    apiResponseData,
    isMergedDataReady: hasLoaded,
    stepInfo: apiResponseData.stepInfo,
    pageMetadata: apiResponseData.pageMetadata,
    loading: { initial: info.isLoading && !hasLoaded, query: info.isLoading },
    errors: { query: info.error ? failureText(info.error, 'The node could not be loaded') : null },
    routeParams: { ...params, applyId, nodeId },
    isSubmitting,
    refreshPageData: info.reload,
    handleConfirmAndNext(payload, isSkip, isFinalSubmit) {
      setIsSubmitting(true)
      const page = {
        node: { applyId, nodeId },
        channelEnum: params?.channelEnum,
        navigation,
        isOpen: () => isOpen.current,
        isQuiet: config.hideNodeConfirmErrorToast,
      }
      return confirmNode(page, payload, isSkip, isFinalSubmit).finally(() => setIsSubmitting(false))
    },
  }
  return <RouteNodeContext value={node}>{children}</RouteNodeContext>
}

/** Wraps a node's page: loads the node's data, and confirms the node. */
export function OptimizedEnhancedRouteNodeProvider(props: RouteNodeProviderProps) {
  const applyId = String(props.config?.applyId || props.route.params?.applyId || '')
  const nodeId = props.config?.nodeId || props.route.params?.nodeId || ''

  useEffect(() => {
    if (applyId) void forgetOtherApplications(applyId)
  }, [applyId])

  return (
    <GlobalModalContainer>
      <NodeProvider {...props} key={`${applyId}::${nodeId}`} applyId={applyId} nodeId={nodeId} />
    </GlobalModalContainer>
  )
}
