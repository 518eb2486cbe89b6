import { getSignedInUser, useOnComeBack } from 'app/bridge'
import { BUSINESS_INFO_SOURCE } from 'app/constants'
import { writeJson } from 'app/platform/storage'
import { useLatest } from 'design-kit'
import { createContext, type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react'
import { createStore, useStore } from 'zustand'
import { queryAllByCountry, queryBusinessInformation } from '../api'
import { useOptimizedRouteNodeSafe } from '../route'
import { behindHostLoader } from '../shared/host'
import { fillGaps, mapReplyFields, mergePageData, mergeRemoteData, replaceKeepingFiles } from './merge'
import { type BusinessInfo, type ContactOnlyParams, createBusinessInfo, isContactOnly, pick } from './record'

/** Only the form itself asks these. */
const NEWER_FIELDS = [
  ...['businessOwnership', 'businessArea', 'annualTurnover', 'isChainStore', 'chainStoreNumber'],
  ...['isQbPos', 'posName', 'otherPosName'],
]

function recordWithout(keys: string[]) {
  const record = createBusinessInfo()
  return pick(
    record,
    Object.keys(record).filter(key => !keys.includes(key)),
  )
}

interface Variant {
  start: () => BusinessInfo
  merge: (current: BusinessInfo, remote: BusinessInfo, touched: ReadonlySet<string>) => BusinessInfo
}

const VARIANTS = {
  /** Of the form. Within a route node it follows the node's data, and does not load by itself. */
  current: {
    start: createBusinessInfo,
    merge: (current, remote, touched) => mergeRemoteData(current, mapReplyFields(remote), touched),
  },
  /** Of the certificate and statement uploads. Loads again each time the merchant comes back. */
  older: { start: () => ({ ...recordWithout([...NEWER_FIELDS, 'whatsapp']), email: '' }), merge: replaceKeepingFiles },
  /** Of the pages around a granted credit. Loads again when `setCacheLoadedStatus` changes the flag. */
  creditUse: { start: () => recordWithout(NEWER_FIELDS), merge: fillGaps },
} satisfies Record<string, Variant>

export type BusinessInfoVariant = keyof typeof VARIANTS

interface BusinessInfoStoreParams extends ContactOnlyParams {
  applyId?: string
  nodeId?: string
}

/** They keep their identity. */
interface BusinessInfoOperations {
  /** These two count as the merchant's edits. */
  updateInfo(key: string, value: unknown): void
  updateInfoByJson(changes: BusinessInfo): void
  setCacheLoadedStatus(isLoaded: boolean): void
  /** Merges the saved information into the record, behind the host's loader. Never rejects. */
  getBusinessInfo(): Promise<void>
}

export type BusinessInfoValue = BusinessInfo & BusinessInfoOperations

export const sourceOf = (params?: ContactOnlyParams) =>
  isContactOnly(params) ? BUSINESS_INFO_SOURCE.PreVerifyForIncrease : BUSINESS_INFO_SOURCE.CreditFlow

/** For the address pickers. After a failure they have the tree that was stored before, or ask themselves. */
const cacheAreaTree = () =>
  queryAllByCountry()
    .then(({ data }) => data && writeJson('allCountry', data))
    .catch(() => {})

function createBusinessInfoStore(variant: BusinessInfoVariant, params: { current?: BusinessInfoStoreParams }) {
  const { start, merge }: Variant = VARIANTS[variant]
  const touched = new Set<string>()
  let record = start()
  let isCacheLoaded = false

  function write(next: BusinessInfo) {
    if (Object.keys({ ...record, ...next }).every(key => JSON.stringify(record[key]) === JSON.stringify(next[key])))
      return
    record = next
    state.setState({ value: { ...record, ...operations } })
  }

  async function readRemote() {
    const query = variant === 'current' ? { source: sourceOf(params.current) } : undefined
    // The pages around a granted credit do without it.
    const options = { hideErrorToast: variant === 'creditUse' }
    const { data = {} } = await queryBusinessInformation<BusinessInfo>(query, options)
    const { firstName = '', lastName = '' } = getSignedInUser()
    const remote = { ...data, firstName: data.firstName || firstName, lastName: data.lastName || lastName }
    write(merge(record, remote, touched))
    state.setState({ status: 'loaded' })
  }

  const operations: BusinessInfoOperations = {
    updateInfo: (key, value) => operations.updateInfoByJson({ [key]: value }),
    updateInfoByJson(changes) {
      for (const key of Object.keys(changes)) touched.add(key)
      write({ ...record, ...changes })
    },
    setCacheLoadedStatus(isLoaded) {
      if (variant === 'creditUse' && isLoaded !== isCacheLoaded) load()
      isCacheLoaded = isLoaded
    },
    getBusinessInfo: () =>
      behindHostLoader(readRemote).catch(() =>
        state.setState(({ status }) => ({ status: status === 'loaded' ? status : 'failed' })),
      ),
  }

  const state = createStore(() => ({
    value: { ...record, ...operations } as BusinessInfoValue,
    status: 'loading' as 'loading' | 'loaded' | 'failed',
    uploads: 0,
  }))

  function load() {
    void operations.getBusinessInfo()
    void cacheAreaTree()
  }

  return {
    variant,
    state,
    load,
    noteUpload: (isRunning: boolean) => state.setState(({ uploads }) => ({ uploads: uploads + (isRunning ? 1 : -1) })),
    fill: (fields: BusinessInfo) => write({ ...record, ...pick(fields, Object.keys(record)) }),
    followNode: (pageData: BusinessInfo) => write(mergePageData(record, pageData, touched)),
    /** The edits of another application or node no longer count as such. */
    enterScope(applyId?: string, nodeId?: string) {
      touched.clear()
      write({ ...record, ...(applyId && { applyId }), ...(nodeId && { nodeId }) })
    },
  }
}

const StoreContext = createContext<ReturnType<typeof createBusinessInfoStore> | undefined>(undefined)

interface BusinessInfoProviderProps {
  variant?: BusinessInfoVariant
  routeParams?: BusinessInfoStoreParams
  children?: ReactNode
}

/** Holds a merchant's business information for one page, and loads it when the page opens. */
export function BusinessInfoProvider({ variant = 'current', routeParams, children }: BusinessInfoProviderProps) {
  const params = useLatest(routeParams)
  const [store] = useState(() => createBusinessInfoStore(variant, params))
  const node = useOptimizedRouteNodeSafe()
  const pageData = variant === 'current' ? node?.pageData : undefined
  const { applyId, nodeId } = routeParams ?? {}

  useLayoutEffect(() => store.enterScope(applyId, nodeId), [applyId, nodeId])
  useLayoutEffect(() => pageData && store.followNode(pageData), [pageData])
  useEffect(() => (pageData ? void cacheAreaTree() : store.load()), [])
  useOnComeBack(() => store.load(), variant === 'older')

  return <StoreContext value={store}>{children}</StoreContext>
}

/** For a widget that may stand outside a page's store: brings one unless that variant is above it. */
export function WithBusinessInfo({ variant = 'current', children }: Omit<BusinessInfoProviderProps, 'routeParams'>) {
  const isAbove = use(StoreContext)?.variant === variant
  return isAbove ? children : <BusinessInfoProvider variant={variant}>{children}</BusinessInfoProvider>
}

function useOwnStore() {
  const store = use(StoreContext)
  if (!store) throw new Error('useBusinessInfo must be used within a BusinessInfoProvider')
  return store
}

/** The record's fields with the operations. It changes only when the record's content does. */
export const useBusinessInfo = () => useStore(useOwnStore().state, ({ value }) => value)

/** One field, for a widget that the other fields need not redraw. */
export const useBusinessInfoField = <Key extends keyof BusinessInfoValue>(key: Key) =>
  useStore(useOwnStore().state, ({ value }) => value[key])

/** Whether the store's own load has ever brought the saved information. */
export const useBusinessInfoStatus = () => useStore(useOwnStore().state, ({ status }) => status)

/** Whether a file is on its way. The record still has the one that it replaces: save nothing meanwhile. */
export const useIsUploading = () => useStore(useOwnStore().state, ({ uploads }) => uploads > 0)

/** For what uploads into the record: takes true when an upload begins, and false when it ends. */
export const useNoteUpload = () => useOwnStore().noteUpload

/** Writes fields that the record has, without counting them as the merchant's edits. */
export const useBusinessInfoFill = () => useOwnStore().fill
