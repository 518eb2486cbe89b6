import { queryNodeInfo } from '../../../api'
import { setScenario } from '../../../route/channel'
import { clearDrafts, loadDraft, peekDraft, saveDraft } from '../../../route/data/drafts'
import type { NodeKey } from '../../../route/model'
import { cacheStateOf } from '../constants'
import { BatchUpdateType, businessLoanBatchUpdateManager as batch } from './batch'
import { type BusinessLoanEvent, BusinessLoanEventType, businessLoanEventBus } from './events'
import { extractBusinessDataForSubmission, type PageData, pickFields } from './fields'
import {
  BusinessLoanDataFlowManager as Flow,
  type InitializeOptions,
  type UpdateDataOptions,
  validationStateOf,
} from './flow'
import { BusinessLoanService } from './pageDataService'
import { businessLoanSelectors, holdsNode, INITIAL_NODE_STATE, isSameNode, type NodeState, nodeStore } from './store'

/** Until the node's data has loaded, the edits are merged over its draft. */
function saveEntries(node: NodeKey, { pageData, userEditData }: NodeState, reason: string) {
  return saveDraft(node, { ...(pageData ?? peekDraft(node)), ...userEditData, ...node }, reason)
}

/** Saves the edits of the current node in the store, including the last key. */
function saveEdits(reason: string) {
  batch.flushPending()
  const state = nodeStore()
  const { applyId, nodeId } = state.routeParams
  if (applyId && nodeId && businessLoanSelectors.hasUserEdits(state))
    void saveEntries({ applyId, nodeId }, state, reason)
}

type LoadOptions = Pick<InitializeOptions, 'forceRefresh' | 'skipCache' | 'enableLogging' | 'routeParams'>

/**
 * One page's access to the node store. The store has room for one node, while the pages of earlier nodes stay mounted
 * below. A page only writes while its node is the current one, and otherwise keeps the data that it last read.
 */
export function createNodeSession(node: NodeKey) {
  let seen: NodeState | undefined
  let view = INITIAL_NODE_STATE
  let isLoadDue = true
  let isFirstLoad = true

  /** The store's state for this page. Its old data stays visible while it reloads. */
  function read() {
    const state = nodeStore()
    if (state !== seen && holdsNode(node)) {
      const { pageData, userEditData } = view
      const isReturning = state.loading.initial && !state.pageData && !!pageData
      view = isReturning ? { ...state, pageData, userEditData: { ...userEditData, ...state.userEditData } } : state
    }
    seen = state
    return view
  }

  function readEntries(): PageData {
    batch.flushPending(BatchUpdateType.USER_EDIT)
    const { pageData, userEditData } = read()
    return { ...pageData, ...userEditData }
  }

  function whileHeld(write: (store: ReturnType<typeof nodeStore>) => void) {
    if (holdsNode(node)) write(nodeStore())
  }

  const showCacheState = () => whileHeld(store => store.setCache(cacheStateOf(peekDraft(node))))

  const updatePageData = async (data: PageData, options?: UpdateDataOptions): ReturnType<typeof Flow.updateData> =>
    holdsNode(node) ? Flow.updateData(data, options) : { success: false, error: 'Another node is in front' }

  function subscribeToNodeEvents(type: string, handler: (event: BusinessLoanEvent) => unknown, { once = false } = {}) {
    const stop = businessLoanEventBus.subscribe(type, (event, sender) => {
      if (!isSameNode(sender, node)) return
      if (once) stop()
      return handler(event)
    })
    return stop
  }

  const operations = {
    /** Writes to the store 300 ms after the last edit, so a field needs its own state while the user types. */
    updatePageData,
    createFieldChangeHandler: (field: string) => (value: unknown) => void updatePageData({ [field]: value }),
    selectFields: (fields: string[]) => pickFields(readEntries(), key => fields.includes(key)),
    /** Calls `fill` with the node's data after each load. Returns the unsubscribe function. */
    bindDataBridge: (fill: (data: PageData) => void) =>
      subscribeToNodeEvents(BusinessLoanEventType.DATA_MERGED, ({ data = {} }) => fill(data)),
    getSubmitPayload: (extra?: PageData): PageData => ({
      ...extractBusinessDataForSubmission(readEntries()),
      ...extra,
    }),

    validateCurrentData() {
      const result = BusinessLoanService.validatePageData(readEntries())
      whileHeld(store => store.setValidation(validationStateOf(result)))
      return result
    },
    resetPageData: () =>
      whileHeld(store => {
        batch.flushPending()
        store.resetPageData()
      }),
    queryNodeInfo: () => queryNodeInfo(node),

    async saveToCache(reason = 'manual') {
      batch.flushPending(BatchUpdateType.USER_EDIT)
      await saveEntries(node, read(), reason)
      showCacheState()
    },
    clearCache: () => clearDrafts(node.applyId, node.nodeId).then(showCacheState),
    clearCacheByApplyId: (applyId = node.applyId) => clearDrafts(applyId).then(showCacheState),

    subscribeToEvents: businessLoanEventBus.subscribe,
    /** Only for events of this node. Returns the unsubscribe function. */
    subscribeToNodeEvents,
    emitEvent: (type: string, event?: BusinessLoanEvent) => businessLoanEventBus.emit(type, event, node),
    getDataFlowStatus: () => Flow.getDataFlowStatus(read()),
  }

  return {
    read,
    operations,
    isLoadDue: () => isLoadDue,
    saveEdits: (reason: string) => whileHeld(() => saveEdits(reason)),
    setSubmitting: (isSubmitting: boolean) => whileHeld(store => store.setSubmitting(isSubmitting)),

    /** Makes this the store's current node. Edits of the previous one are saved in its draft. */
    claim(wish?: string, nodeStatus = 'initialized') {
      const scenario = wish || nodeStore().metadata.scenario || 'ApplyForCredit'
      if (!holdsNode(node)) {
        saveEdits('node_change')
        nodeStore().switchToNode(node)
        isLoadDue = true
      }
      const store = nodeStore()
      store.setRouteParams({ scenario })
      setScenario(scenario)
      if (store.metadata.scenario !== scenario) store.setMetadata({ scenario, nodeStatus })
      if (!node.applyId || !node.nodeId) store.setLoading({ initial: false })
    },

    /** Resolves with whether the loaded data was used. Never rejects. */
    async load(options: LoadOptions) {
      if (!node.applyId || !node.nodeId) return false
      // If the merchant has come back, the node may have been confirmed meanwhile, so the draft may be stale.
      const forceRefresh = options.forceRefresh || !isFirstLoad
      isLoadDue = false
      isFirstLoad = false
      const hasLoaded = await Flow.initialize(
        { ...options, ...node, forceRefresh },
        {
          // A null from the server replaces the draft's value, so it has to be kept.
          requestNodeInfo: () => queryNodeInfo(node, { keepsNulls: true }),
          loadFromCache: () => loadDraft(node),
          saveToCache: (_key, record) => saveDraft(node, record, 'initialization'),
        },
      )
      showCacheState()
      return hasLoaded
    },
  }
}

export type NodeOperations = ReturnType<typeof createNodeSession>['operations']
