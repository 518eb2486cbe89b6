/*
 * Holds the data of one node at a time, together with its edits, loading flags, errors and
 * validation. Writers go through the actions, which merge into the state and refuse some page
 * data: data that carries another node's ids, or an update without content once the page is
 * filled. Moving to another node resets the state and sets the new ids in one change. Other
 * modules read the current state through `nodeStore`, and check with `holdsNode` that the store
 * still belongs to their node before they write.
 */
import { onMemberChange } from 'app/bridge/memberChange'
import { Logger, OperationType } from 'app/utils'
import { create } from 'zustand'
import { subscribeWithSelector } from 'zustand/middleware'
import { setChannelEnumToStore } from '../../../route/channel'
import type { NodeKey } from '../../../route/model'
import { ADDRESS_FIELDS, BUSINESS_LOAN_DATA_VERSION } from '../constants'
import type { PageData, ValidationResult } from './fields'

export interface NodeState {
  /** Merged from the back-end's data, the draft and the edits at that time. */
  pageData: PageData | null
  /**
   * Kept apart from `pageData`, so edits can be saved, counted or dropped without touching what
   * was loaded.
   */
  userEditData: PageData
  loading: Record<'initial' | 'query' | 'save' | 'cache' | 'validation', boolean>
  errors: Record<'query' | 'cache' | 'validation' | 'network', string | null>
  cache: { hasCache: boolean; lastSaveTime: number; cacheSize: number; version: string }
  metadata: {
    lastUpdated: number
    dataSource: string
    version: string
    isInitialized: boolean
    scenario?: string
    nodeStatus?: string
    mergeTimestamp?: number
  }
  validation: {
    isFormValid: boolean
    lastValidationResult: ValidationResult | null
    fieldErrors: Record<string, string>
  }
  isSubmitting: boolean
  queryData: unknown
  /** The node whose data is in the store. */
  routeParams: NodeKey & { channelEnum: string | null; scenario?: string }
}

/**
 * `loading.initial` starts as true, so a node counts as loading from the moment it is switched to
 * until something clears the flag. Resets reuse these nested objects, so they must be replaced and
 * not changed in place.
 */
export const INITIAL_NODE_STATE: NodeState = {
  pageData: null,
  userEditData: {},
  loading: { initial: true, query: false, save: false, cache: false, validation: false },
  errors: { query: null, cache: null, validation: null, network: null },
  cache: { hasCache: false, lastSaveTime: 0, cacheSize: 0, version: BUSINESS_LOAN_DATA_VERSION },
  metadata: { lastUpdated: 0, dataSource: 'default', version: BUSINESS_LOAN_DATA_VERSION, isInitialized: false },
  validation: { isFormValid: false, lastValidationResult: null, fieldErrors: {} },
  isSubmitting: false,
  queryData: null,
  routeParams: { applyId: '', nodeId: '', channelEnum: null },
}

export type NodeUpdate = { pageData?: PageData | null } & {
  [Part in 'loading' | 'errors' | 'metadata' | 'validation']?: Partial<NodeState[Part]>
}

const BUSINESS_KEYS = ['businessName', ...ADDRESS_FIELDS, 'mobileNum']

/**
 * Data without ids passes, and so does null; only an id that is present and different is refused.
 * With node A/contact in the store, `{ applyId: "B" }` is rejected and `{ businessName: "Shop" }`
 * is not.
 */
function isOfAnotherNode({ routeParams }: NodeState, data: PageData | null, action: string) {
  const isForeign = (['applyId', 'nodeId'] as const).some(id => data?.[id] && data[id] !== routeParams[id])
  if (isForeign) Logger.RouteStore.warn(OperationType.STATE, `${action} rejected (route mismatch)`, routeParams)
  return isForeign
}

/** Once the page has data, an update without business or address fields needs a source. */
function isEmptyOverwrite({ pageData, metadata }: NodeState, data: PageData | null, source?: string) {
  // Blank texts count as empty, so an update whose only business field is "  " is not filled. One
  // field with content is enough.
  const isFilled = BUSINESS_KEYS.some(key => String(data?.[key] ?? '').trim())
  const isRefused = metadata.isInitialized && !!pageData && !isFilled && (!source || source === 'default')
  if (isRefused) Logger.RouteStore.warn(OperationType.STATE, 'reject empty overwrite after init', source || 'unknown')
  return isRefused
}

/**
 * `set` merges at the top level only, so an action that changes a nested part has to spread the
 * old part itself.
 */
function createActions(set: (change: Partial<NodeState>) => void, get: () => NodeState) {
  // Builds a setter for one part that keeps its other fields: `setLoading({ query: true })` leaves
  // `initial` as it was. It reads the state when called, so consecutive calls build on each other.
  const merging =
    <Part extends 'loading' | 'errors' | 'cache' | 'metadata' | 'validation' | 'userEditData' | 'routeParams'>(
      part: Part,
    ) =>
    (change: Partial<NodeState[Part]>) =>
      set({ [part]: { ...get()[part], ...change } })

  // The time comes last, so a `lastUpdated` in the change has no effect.
  const stamped = (change?: NodeUpdate['metadata']) => ({ ...get().metadata, ...change, lastUpdated: Date.now() })

  // `updatePageData` passes no source, so once the page is initialized and has data, its updates
  // need a business or address field with content. Without a source the former `dataSource` stays.
  function merge(data: PageData, dataSource?: string) {
    if (isEmptyOverwrite(get(), data, dataSource)) return
    set({ pageData: { ...get().pageData, ...data }, metadata: stamped(dataSource ? { dataSource } : {}) })
  }

  // Starting from the initial state clears page data, errors, validation and metadata. Spreading
  // the old `routeParams` before the new ids is what keeps the channel and the scenario.
  const restart = (node: NodeKey, userEditData: PageData) =>
    set({ ...INITIAL_NODE_STATE, userEditData, routeParams: { ...get().routeParams, ...node } })

  return {
    // Replaces the data and accepts null, without the check for empty overwrites that the merging
    // actions make.
    setPageData(pageData: PageData | null) {
      if (!isOfAnotherNode(get(), pageData, 'setPageData')) set({ pageData, metadata: stamped() })
    },
    updatePageData: (data: PageData) => merge(data),
    mergePageData(data: PageData, dataSource: string) {
      if (!isOfAnotherNode(get(), data, 'mergePageData')) merge(data, dataSource)
    },
    // Clearing `isInitialized` also lifts the refusal of empty updates, so the next load may write
    // data without business fields. The ids, errors and loading flags stay.
    resetPageData: () =>
      set({ pageData: null, userEditData: {}, metadata: { ...get().metadata, isInitialized: false } }),

    /** Applies all parts as one change. Page data is replaced, the other parts are merged. */
    batchUpdate({ pageData, loading, errors, validation, metadata }: NodeUpdate) {
      // If the page data is refused as empty, the other parts are still applied, so loading flags
      // do not get stuck. An undefined `pageData` means no change, whereas null counts as an empty
      // update and needs a source once the page is filled.
      const state = get()
      set({
        ...(pageData !== undefined && !isEmptyOverwrite(state, pageData, metadata?.dataSource) && { pageData }),
        ...(loading && { loading: { ...state.loading, ...loading } }),
        ...(errors && { errors: { ...state.errors, ...errors } }),
        ...(validation && { validation: { ...state.validation, ...validation } }),
        metadata: stamped(metadata),
      })
    },

    setLoading: merging('loading'),
    setErrors: merging('errors'),
    clearErrors: () => set({ errors: INITIAL_NODE_STATE.errors }),
    setCache: merging('cache'),
    setMetadata: merging('metadata'),
    setValidation: merging('validation'),
    setSubmitting: (isSubmitting: boolean) => set({ isSubmitting }),
    setQueryData: (queryData: unknown) => set({ queryData }),
    // Replaces all edits, while `updateUserEditData` adds to them.
    setUserEditData: (userEditData: PageData) => set({ userEditData }),
    updateUserEditData: merging('userEditData'),
    clearUserEditData: () => set({ userEditData: {} }),
    setRouteParams: merging('routeParams'),
    setChannelEnum(channelEnum: string | null) {
      // The channel is written in two places, here and through the route's channel module, so a
      // change made by `setRouteParams` alone would reach only the store.
      merging('routeParams')({ channelEnum })
      setChannelEnumToStore(channelEnum ?? undefined)
    },
    getChannelEnum: () => get().routeParams.channelEnum ?? null,

    /** Also resets the channel. For a page, use `resetPageData`. */
    resetState: () => set(INITIAL_NODE_STATE),
    /** Keeps the edits, the channel and the scenario. */
    resetForNewParams: (applyId: string, nodeId: string) => restart({ applyId, nodeId }, get().userEditData),
    /** The same, but it also removes the edits. It is one change, so no node ever shows with the data of the other. */
    switchToNode: ({ applyId, nodeId }: NodeKey) => restart({ applyId, nodeId }, {}),
  }
}

/** The data of the node whose page is in front, and the channel of its application. */
export const useBusinessLoanStore = create<NodeState & ReturnType<typeof createActions>>()(
  subscribeWithSelector((set, get) => ({ ...INITIAL_NODE_STATE, ...createActions(set, get) })),
)
// Drops the data of the previous member. The action can be passed on its own because it uses the
// closure's `set` and not `this`.
onMemberChange(useBusinessLoanStore.getState().resetState)

export const nodeStore = useBusinessLoanStore.getState

export const isSameNode = (one: NodeKey, other: NodeKey) => one.applyId === other.applyId && one.nodeId === other.nodeId

/**
 * Asks the store anew on each call. After an await, call it again before writing, as another page
 * may have claimed the store meanwhile.
 */
export const holdsNode = (node: NodeKey) => isSameNode(nodeStore().routeParams, node)

const isLoading = (state: NodeState) => Object.values(state.loading).some(Boolean)

export const businessLoanSelectors = {
  pageData: (state: NodeState) => state.pageData,
  loading: (state: NodeState) => state.loading,
  errors: (state: NodeState) => state.errors,
  metadata: (state: NodeState) => state.metadata,
  validation: (state: NodeState) => state.validation,
  isInitialized: (state: NodeState) => state.metadata.isInitialized,
  // Only null means no error, so an empty text counts as one.
  hasErrors: (state: NodeState) => Object.values(state.errors).some(error => error !== null),
  isLoading,
  // `isFormValid` starts as false and `loading.initial` as true, so a fresh node can't be
  // submitted before it has been loaded and validated.
  canSubmit: (state: NodeState) => state.validation.isFormValid && !state.isSubmitting && !isLoading(state),
  // Tells that data is present and initialized; it does not consult the result of validation.
  hasValidPageData: (state: NodeState) => state.pageData !== null && state.metadata.isInitialized,
  // Counts keys and not values, so a field that the user has emptied is still an edit and gets
  // saved.
  hasUserEdits: (state: NodeState) => Object.keys(state.userEditData).length > 0,
}
