/*
 * Loads a node's data and passes later updates on to the store. A load reads the draft, asks the
 * server if the draft is incomplete or a refresh is forced, merges the sources with the user's
 * edits, and writes the result through the batch queue. Afterwards it saves a new draft if the
 * server has replied, and announces the merged data. The store must already hold the node when a
 * load starts, and a shared counter makes an overtaken load drop its result. Later updates use the
 * same queue and are followed by a validation unless the caller turns it off.
 */
import { withoutNulls } from 'app/request'
import { withoutServerErrors } from '../../../route/data/drafts'
import { readNodeInfo } from '../../../route/data/readNode'
import type { NodeKey } from '../../../route/model'
import { failureText } from '../../../shared/errors'
import { BatchUpdateType, businessLoanBatchUpdateManager as batch } from './batch'
import { BusinessLoanEventType, businessLoanEventBus } from './events'
import { type PageData, pickFields, type ValidationResult } from './fields'
import {
  type RequestNodeInfo,
  type SaveToCache,
  BusinessLoanService as Service,
  validateCacheDataStructure,
} from './pageDataService'
import { holdsNode, type NodeState, nodeStore, businessLoanSelectors as selectors } from './store'

const defaultOptions = {
  enableLogging: false,
  enableEvents: true,
  enableValidation: true,
  enableCaching: true,
  batchUpdates: true,
}

export interface InitializeOptions extends NodeKey, Partial<typeof defaultOptions> {
  /** Also loads from the server if there is a complete draft. */
  forceRefresh?: boolean
  /**
   * Leaves the draft unread. A reply is still saved as the new draft while `enableCaching` is on.
   */
  skipCache?: boolean
  /** The parameters of the screen. */
  routeParams?: PageData
}

interface DataServices {
  requestNodeInfo: RequestNodeInfo
  /**
   * A rejection is treated like undefined: there is no draft.
   */
  loadFromCache(): Promise<PageData | undefined>
  saveToCache: SaveToCache
  getDefaultValues?(): PageData
}

export interface UpdateDataOptions extends Partial<typeof defaultOptions> {
  /** "user_edit" or "api". Any other text means a draft. */
  source?: string
  validateAfterUpdate?: boolean
  /** Ignored: an update never writes the draft. */
  saveToCache?: boolean
}

const SERVER_FLAGS = ['hitCustomerSegmentType6', 'hideSimplifiedFields']

/** A new reply may lack these flags. They then keep their old value. */
export function preserveOmittedApiBooleanFlags(previous: PageData | null, next: PageData) {
  // Ids are compared only where both records have them, so a record without ids counts as the same
  // node.
  if (!previous || ['applyId', 'nodeId'].some(id => previous[id] && next[id] && previous[id] !== next[id])) return next
  // `in` looks for the key, not the value: an explicit false stays false, and just a missing flag
  // is filled from `previous`.
  const omitted = pickFields(previous, key => SERVER_FLAGS.includes(key) && !(key in next))
  return Object.keys(omitted).length ? { ...next, ...omitted } : next
}

export const validationStateOf = (result: ValidationResult) => ({
  isFormValid: result.isValid,
  lastValidationResult: result,
  fieldErrors: result.fieldErrors ?? {},
})

/**
 * Ends in one of three ways: a complete draft alone, a reply with the draft as its supplement, or
 * an error text with whatever draft there was.
 */
async function readSources(options: InitializeOptions, services: DataServices) {
  const { applyId, nodeId, forceRefresh, skipCache, enableCaching } = options
  const draft = enableCaching && !skipCache ? await services.loadFromCache().catch(() => undefined) : undefined
  // A draft without title and step was saved before the first reply of the server.
  const isWhole = validateCacheDataStructure(draft, nodeId).isValid && Service.checkDataIntegrity(draft).hasSystemData
  if (isWhole && !forceRefresh) return { draft }
  try {
    const apiData = readNodeInfo(await Service.fetchPageData(applyId, nodeId, services.requestNodeInfo))
    // Objections stored in the draft belong to an earlier reply, and this one brings its own.
    // Without a reply, the draft keeps them.
    return { draft: withoutServerErrors(draft), apiData }
  } catch (failure) {
    return { draft, error: failureText(failure, 'The node could not be loaded') }
  }
}

/**
 * Shared by the loads of all nodes. If load 2 starts while load 1 waits, load 1 finds 2 here and
 * gives up.
 */
let lastLoad = 0

/**
 * Loads the current node of the store. If the request fails, it sets `errors.query`, and the page stays usable.
 * Resolves with false if a later load or another node has replaced this one: its data is then ignored.
 */
async function initialize(given: InitializeOptions, services: DataServices) {
  const options = { ...defaultOptions, ...given }
  const node = { applyId: options.applyId, nodeId: options.nodeId }
  // Returns before the counter goes up, so a call for a node that is not in the store does not
  // cancel the load that is running.
  if (!holdsNode(node)) return false
  const load = ++lastLoad
  nodeStore().batchUpdate({ loading: { query: true }, errors: { query: null } })
  const { draft, apiData, error = null } = await readSources(options, services)
  // Both checks are needed: the same node may have been loaded again, or the store may have moved
  // to another node without a new load. `loading` is left alone, because it now belongs to the
  // successor.
  if (load !== lastLoad || !holdsNode(node)) return false

  // Brings edits typed during the request into the store before the next line reads it. Otherwise
  // they would be missing from the merge.
  batch.flushPending()
  const { pageData: shown, userEditData } = nodeStore()
  // `node` is spread last, so that neither the screen's parameters nor the reply can change the
  // ids. After an error, the data on display fills the gaps of the draft, so a failed reload does
  // not empty the page.
  const { mergedData, mergeReport } = Service.mergeDataSources({
    defaultValues: services.getDefaultValues?.(),
    routeParams: { ...options.routeParams, ...node },
    cacheData: error ? { ...shown, ...draft } : draft,
    apiData: apiData && { ...apiData, ...node },
    userEditData,
  })
  // The server's nulls have replaced the draft's values. For pages they are missing fields, as everywhere.
  const pageData = withoutNulls(preserveOmittedApiBooleanFlags(shown, { ...mergedData, ...node }))
  // This type has no hold-back, so it is applied before the event below goes out. With validation
  // off, the part is undefined, which the merge of the batch skips, and the earlier validation
  // state remains.
  batch.addUpdate(
    {
      pageData,
      loading: { initial: false, query: false, cache: false },
      errors: { query: error },
      metadata: { isInitialized: true, dataSource: 'merged', mergeTimestamp: Date.now() },
      validation: options.enableValidation ? validationStateOf(Service.validatePageData(pageData)) : undefined,
    },
    { type: BatchUpdateType.INITIALIZATION, priority: 'high', enableEvents: options.enableEvents },
  )

  // Without a reply there is nothing new from the server to store. The save is not awaited, and
  // its failure does not affect the load.
  if (apiData && options.enableCaching) {
    const key = Service.generateCacheKey(node.applyId, node.nodeId)
    Service.savePageData(pageData, key, services.saveToCache, 'initialization').catch(() => {})
  }
  if (options.enableEvents) {
    // Listeners get the nested record for this node and the whole page data for the others. `emit`
    // waits for them, so the load resolves after they have finished.
    const nodePayload = node.nodeId === 'appointmentTime' ? (pageData.nodePayload as PageData | undefined) : pageData
    await businessLoanEventBus.emit(
      BusinessLoanEventType.DATA_MERGED,
      { data: pageData, nodePayload, mergeReport },
      node,
    )
  }
  // Also reached after a failed request: true means that the result was applied, so callers have
  // to look at `errors.query` for the failure.
  return true
}

/** Never rejects. The validation uses the data from before this update. */
async function updateData(
  data: PageData,
  options: UpdateDataOptions = {},
): Promise<{ success: boolean; validationResult?: ValidationResult; error?: string }> {
  const { source = 'user_edit', validateAfterUpdate = true, enableEvents = true, batchUpdates = true } = options
  const isEdit = source === 'user_edit'
  const isReply = source === 'api'
  try {
    const { pageData, userEditData } = nodeStore()
    // An edit waits 300 ms for more, so `success` means accepted, not yet written. `batchUpdates`
    // has no effect on edits.
    if (isEdit) batch.addUpdate({ userEditData: data }, { type: BatchUpdateType.USER_EDIT, enableEvents })
    else {
      // A reply is applied at once and, with its higher priority, wins over waiting drafts; a
      // draft waits 100 ms. With `batchUpdates` off, either one skips the queue and is written in
      // the next turn.
      batch.addUpdate(
        { pageData: data, metadata: { dataSource: isReply ? 'api' : 'merged' } },
        {
          type: isReply ? BatchUpdateType.API_RESPONSE : BatchUpdateType.CACHE_LOAD,
          priority: isReply ? 'high' : 'normal',
          forceSync: !batchUpdates,
          enableEvents,
        },
      )
    }
    if (!validateAfterUpdate) return { success: true }

    // Edits are kept apart from the page data in the store, so they are laid over it here to
    // validate what the user sees.
    const validated = isEdit ? { ...pageData, ...userEditData } : (pageData ?? undefined)
    const result = Service.validatePageData(validated)
    // The store gets this result after 200 ms, but the event goes out now. Listeners should
    // therefore take the result from the event, not from the store.
    batch.addUpdate({ validation: validationStateOf(result) }, { type: BatchUpdateType.VALIDATION, enableEvents })
    const type = result.isValid ? BusinessLoanEventType.VALIDATION_SUCCESS : BusinessLoanEventType.VALIDATION_ERROR
    if (enableEvents) await businessLoanEventBus.emit(type, { data: validated, result })
    return { success: true, validationResult: result }
  } catch (failure) {
    // Reached when something throws. Invalid data is no failure here: it gives `success` true with
    // `isValid` false in the result.
    return { success: false, error: failureText(failure, 'Data update failed') }
  }
}

/** Loads a node's data into the store. */
export const BusinessLoanDataFlowManager = {
  defaultOptions,
  initialize,
  updateData,
  validateCacheDataStructure,

  resetDataFlow() {
    // The node is read before the reset, so that the event carries the node whose data was
    // cleared.
    const { routeParams: node, resetState } = nodeStore()
    resetState()
    void businessLoanEventBus.emit(BusinessLoanEventType.DATA_RESET, { timestamp: Date.now() }, node)
  },

  // The default reads the store at the moment of the call. Pass a state to have all five answers
  // describe that snapshot.
  getDataFlowStatus: (state: NodeState = nodeStore()) => ({
    isInitialized: selectors.isInitialized(state),
    hasValidData: selectors.hasValidPageData(state),
    hasErrors: selectors.hasErrors(state),
    isLoading: selectors.isLoading(state),
    canSubmit: selectors.canSubmit(state),
  }),
}
