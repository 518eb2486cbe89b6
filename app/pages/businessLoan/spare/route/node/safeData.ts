/*
 * Fills gaps in store data so that screens can read certain fields without a check, and keeps the
 * result's identity stable between renders. A pure function does the filling, a hook wraps it to
 * hold on to the previous object, and the hooks for page data, edits and validation only differ in
 * the defaults they pass.
 */
import { is_obj } from 'app/utils'
import { useShallow } from 'zustand/react/shallow'
import { BUSINESS_LOAN_DATA_VERSION, createDefaultAddressFields } from '../constants'
import type { PageData } from './fields'
import { INITIAL_NODE_STATE, type NodeState } from './store'

interface SafeDataOptions<Data> {
  defaultValue: Data
  /** Fields that screens read without a check. If they are missing or null, they get a default value. */
  safeKeys?: string[]
  enableLogging?: boolean
  hookName?: string
}

/**
 * One shared array, so a filled list is the same object on each render and compares as equal. It
 * must not be changed in place.
 */
const NO_ITEMS: never[] = []

/**
 * A complete source is returned as it is, without a copy. Only null and undefined count as
 * missing, so "", 0 and false stay.
 */
function makeSafe<Data>(source: Data | null | undefined, { defaultValue, safeKeys = [] }: SafeDataOptions<Data>): Data {
  if (!source) return defaultValue
  const missing = is_obj(source) ? safeKeys.filter(key => (source as PageData)[key] == null) : []
  if (!missing.length) return source
  const defaults = defaultValue as Record<string, unknown>
  const fillers = missing.map(key => [key, Array.isArray(defaults[key]) ? NO_ITEMS : (defaults[key] ?? null)])
  return { ...source, ...Object.fromEntries(fillers) }
}

/** A value that is never undefined. Its identity only changes when its fields do. */
export function useSafeData<Data>(source: Data | null | undefined, options: SafeDataOptions<Data>): Data {
  // Filling creates a new object on each render. `useShallow` hands back the previous one while
  // the fields are equal, which keeps effects and memos that depend on it from running again.
  const hold = useShallow((value: Data) => value)
  return hold(makeSafe(source, options))
}

export default useSafeData

export function useSafeDataWithStatus<Data>(source: Data | null | undefined, options: SafeDataOptions<Data>) {
  const data = useSafeData(source, options)
  // Compares identity, so a source that merely equals the default, or had some fields filled in,
  // is still rated "safe".
  const isDefault = !source || source === options.defaultValue
  return { data, isDefault, hasSource: !!source, safetyLevel: !source ? 'critical' : isDefault ? 'warning' : 'safe' }
}

const SAFE_PAGE_KEYS = [
  ...['businessName', 'stateName', 'lgaName', 'areaName', 'addressDetail', 'mobileNum', 'pageName', 'rn_module_name'],
  ...['businessCategoryName', 'businessSubCategoryName', 'businessTypeName'],
]

/**
 * The whole default applies only when there is no source. A source such as `{ businessName: "A" }`
 * gets `pageName: ""` from the listed keys, but no `version` or `cacIsAuth`.
 */
const PAGE_DATA: SafeDataOptions<PageData> = {
  safeKeys: SAFE_PAGE_KEYS,
  defaultValue: {
    applyId: '',
    nodeId: '',
    ...Object.fromEntries(SAFE_PAGE_KEYS.map(key => [key, ''])),
    ...createDefaultAddressFields(),
    businessCategoryCode: '',
    businessSubCategoryCode: '',
    businessTypeCode: '',
    cacIsAuth: false,
    isDarkMode: false,
    rootTag: undefined,
    lastUpdated: 0,
    dataSource: 'default',
    version: BUSINESS_LOAN_DATA_VERSION,
  },
}

const USER_EDITS: SafeDataOptions<PageData> = { defaultValue: {} }

const NO_FINDINGS = { errors: [], warnings: [], fieldValidation: {}, lastValidated: 0 }

/**
 * The store's own initial validation has none of these three keys, so they are filled in here for
 * screens that list errors.
 */
const VALIDATION: SafeDataOptions<NodeState['validation']> = {
  safeKeys: ['errors', 'warnings', 'fieldValidation'],
  defaultValue: { ...INITIAL_NODE_STATE.validation, ...NO_FINDINGS },
}

export const useSafeBusinessLoanPageData = (source?: PageData | null, _enableLogging?: boolean) =>
  useSafeData(source, PAGE_DATA)

export const useSafeBusinessLoanUserEditData = (source?: PageData | null, _enableLogging?: boolean) =>
  useSafeData(source, USER_EDITS)

export const useSafeBusinessLoanValidation = (source?: NodeState['validation'] | null, _enableLogging?: boolean) =>
  useSafeData(source, VALIDATION)

export const useSafeDataState = (
  source?: PageData | null,
  setter?: (data: PageData) => void,
  _enableLogging?: boolean,
) => [useSafeData(source, PAGE_DATA), (data: PageData) => setter?.(data)] as const
