import RNBridge, { type Navigation } from 'app/bridge'
import { onAppActiveChange } from 'app/platform/appState'
import { untilCalm, useIsOpen } from 'app/utils'
import { useLatest } from 'design-kit'
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react'
import type { ConfirmOutcome } from '../../../route/confirm'
import { forgetOtherApplications } from '../../../route/data/drafts'
import type { NodeKey } from '../../../route/model'
import { openingStepOf, trackNodeShow } from '../../../route/tracking'
import { GlobalModalContainer } from '../../../shared/dialogs'
import { useIsScreenInFront } from '../../../shared/useIsScreenInFront'
import { useCommonNodeConfirm } from '../useCommonNodeConfirm'
import type { PageData, PageMetadata, StepInfo } from './fields'
import { useSafeBusinessLoanPageData, useSafeBusinessLoanUserEditData, useSafeBusinessLoanValidation } from './safeData'
import { createNodeSession, type NodeOperations } from './session'
import { type NodeState, useBusinessLoanStore } from './store'

/** The parameters with which the host opens a node's page. */
export interface NodeRouteParams extends Partial<NodeKey> {
  scenario?: string
  channelEnum?: string
  [further: string]: unknown
}

export interface RouteNodeConfig extends Partial<NodeKey> {
  scenario?: string
  nodeStatus?: string
  /** Also loads from the server if there is a complete draft. */
  forceRefresh?: boolean
  skipCache?: boolean
  /** Set this if the page reports a failed confirm itself. */
  hideNodeConfirmErrorToast?: boolean
  /** This and `title` are for developers. */
  enableDebug?: boolean
  title?: string
}

interface RouteNodeProviderProps {
  route: { params?: NodeRouteParams }
  navigation: Navigation
  config?: RouteNodeConfig
  children?: ReactNode
}

export interface RouteNode
  extends NodeOperations,
    Pick<NodeState, 'loading' | 'errors' | 'validation' | 'userEditData' | 'isSubmitting'> {
  /** Missing business and address fields are empty texts. */
  pageData: PageData
  /** The data as it was loaded; empty until then. */
  apiResponseData: PageData
  /** `pageData`, with the edits merged over it. */
  mergedPageData: PageData
  isMergedDataReady: boolean
  routeParams: NodeRouteParams & NodeKey
  cacheState: NodeState['cache']
  stepInfo?: StepInfo
  pageMetadata?: PageMetadata
  /** Reloads from the server. Never rejects. */
  refreshPageData(): Promise<unknown>
  /** Rejects with `respCode` and `respMsg`, except for the two refusals with a dialog. Does not block a second tap. */
  handleConfirmAndNext(payload?: object, isSkip?: boolean, isFinalSubmit?: boolean): Promise<ConfirmOutcome>
  goBack(): void
}

const RouteNodeContext = createContext<RouteNode | undefined>(undefined)

/** Undefined outside a node's page. */
export const useOptimizedRouteNodeSafe = () => use(RouteNodeContext)

export function useOptimizedRouteNode() {
  const node = use(RouteNodeContext)
  if (!node) throw new Error('useOptimizedRouteNode must be used within an OptimizedEnhancedRouteNodeProvider')
  return node
}

const NO_DATA: PageData = {}

function NodeProvider({ applyId, nodeId, route, navigation, config = {}, children }: RouteNodeProviderProps & NodeKey) {
  const { params } = route
  const { nodeStatus, hideNodeConfirmErrorToast } = config
  const scenario = config.scenario || params?.scenario
  const [session] = useState(() => createNodeSession({ applyId, nodeId }))
  const state = useSyncExternalStore(useBusinessLoanStore.subscribe, session.read)
  const isInFront = useIsScreenInFront()
  const isOpen = useIsOpen()
  const confirm = useCommonNodeConfirm({ applyId, nodeId, hideNodeConfirmErrorToast })
  // Pages pass the operations to fields and effects, so their identity must not change.
  const latest = useLatest({ config, params, confirm })

  const load = (forceRefresh?: boolean) => {
    const { config, params } = latest.current
    return session.load({ forceRefresh, skipCache: config.skipCache, routeParams: params })
  }

  const start = useEffectEvent(async () => {
    if (!(await load(config.forceRefresh)) || !isOpen.current) return
    const { metadata, pageData } = session.read()
    const context = { scenario: metadata.scenario, agentModuleSource: 'BusinessInformation' }
    trackNodeShow(nodeId, context, openingStepOf(nodeId, pageData?.currentStep))
  })

  // Runs before the page's own effects, which may already edit.
  useLayoutEffect(() => {
    session.claim(scenario, nodeStatus)
    return () => session.saveEdits('unmount')
  }, [])

  useLayoutEffect(() => {
    if (!isInFront) return
    session.claim(scenario, nodeStatus)
    let isWanted = true
    void untilCalm().then(() => (isWanted && session.isLoadDue() ? start() : undefined))
    return () => {
      isWanted = false
    }
  }, [isInFront, scenario, nodeStatus])

  useEffect(() => onAppActiveChange(isActive => isActive || session.saveEdits('background')), [])

  const pageData = useSafeBusinessLoanPageData(state.pageData)
  const userEditData = useSafeBusinessLoanUserEditData(state.userEditData)
  const validation = useSafeBusinessLoanValidation(state.validation)
  const mergedPageData = { ...pageData, ...userEditData }
  const routeParams = { ...params, applyId, nodeId }
  const actions = {
    ...session.operations,
    refreshPageData: () => load(true),
    goBack: () => RNBridge.pop(navigation),
    handleConfirmAndNext: (payload?: object, isSkip?: boolean, isFinalSubmit?: boolean) => {
      session.setSubmitting(true)
      return latest.current.confirm
        .handleConfirmAndNext(payload, isSkip, false, isFinalSubmit)
        .finally(() => session.setSubmitting(false))
    },
  }

  const node: RouteNode = {
    ...actions,
    pageData,
    apiResponseData: state.pageData ?? NO_DATA,
    mergedPageData,
    isMergedDataReady: !!state.pageData,
    userEditData,
    validation,
    routeParams,
    loading: state.loading,
    errors: state.errors,
    isSubmitting: state.isSubmitting,
    cacheState: state.cache,
    stepInfo: pageData.stepInfo,
    pageMetadata: pageData.pageMetadata,
  }
  return <RouteNodeContext value={node}>{children}</RouteNodeContext>
}

/** Wraps a node's page: loads the node's data, separates it from that of other nodes, and confirms the node. */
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

export default OptimizedEnhancedRouteNodeProvider
