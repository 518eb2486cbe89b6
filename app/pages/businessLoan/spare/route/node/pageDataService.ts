/*
 * Handles a node's data between server, draft and screen through functions that callers pass in,
 * so no storage or network call is fixed here. A reply is fetched under a time limit and its shape
 * can be checked against the fields that the node id suggests. The merge then lays the sources
 * over each other and reports where each field came from. Validation and the checks return their
 * findings as results, while fetching and saving reject on bad arguments. Apart from the component
 * name, the module keeps no state between calls.
 */
import { REQ_SUCCESS, type ResponseEnvelope } from 'app/request'
import { toCacheRecord } from '../../../route/data/drafts'
import { isRecord } from '../../../route/model'
import { withTimeout } from '../../../route/withTimeout'
import { failureText } from '../../../shared/errors'
import { BUSINESS_LOAN_DATA_VERSION } from '../constants'
import { type PageData, pickFields, type ValidationResult, validatePageData as validateFields } from './fields'

export type RequestNodeInfo = (applyId: string, nodeId: string) => Promise<ResponseEnvelope>
export type SaveToCache = (key: string, record: PageData) => Promise<unknown>

async function fetchPageData(applyId: string, nodeId: string, request: RequestNodeInfo, { timeout = 10_000 } = {}) {
  // The function is async, so this throw reaches the caller as a rejection and not as a
  // synchronous error.
  if (typeof request !== 'function') throw new Error(`Invalid requestNodeInfo function: ${typeof request}`)
  return withTimeout(request(applyId, nodeId), timeout, 'API request timeout')
}

const PLACE = ['stateName', 'lgaName', 'areaName']

/** The first of these words that is in a node's id decides. */
const EXPECTED_FIELDS = {
  contact: ['contactName', 'contactPhone', 'contactRelationship'],
  appointment: ['appointmentTime', 'setting'],
  business: ['businessName', ...PLACE],
  address: [...PLACE, 'addressDetail'],
}

/**
 * Matching ignores case and follows the order of the table, so "businessAddress" gets the business
 * fields although it also contains "address". An id without a known word, such as
 * "microMerchantInfo", gets an empty list, and then no field can be missing.
 */
const expectedOf = (nodeId: string) =>
  Object.entries(EXPECTED_FIELDS).find(([word]) => nodeId.toLowerCase().includes(word))?.[1] ?? []

/**
 * Joins the issues that the caller found with one for missing fields; `false` entries are checks
 * that passed. A field counts as present if its key exists, even with a null value. Data that is
 * not a record yields no missing fields, so the caller has to report that case itself.
 */
function checkStructure(data: unknown, nodeId: string, expectedFields: string[], found: (string | false)[]) {
  const missing = isRecord(data) ? expectedFields.filter(field => !(field in data)) : []
  const all = [...found, missing.length > 0 && `Missing expected fields for ${nodeId}: ${missing.join(', ')}`]
  const issues = all.filter(issue => issue !== false)
  return { isValid: !issues.length, issues, expectedFields, actualFields: isRecord(data) ? Object.keys(data) : [] }
}

function validateQueryNodeInfoResponse(reply: Partial<ResponseEnvelope> | null | undefined, nodeId: string) {
  const expected = expectedOf(nodeId)
  // Comparing by identity works because `expectedOf` returns the table's own array. The extra
  // field goes into a copy, which leaves the table and the draft check unchanged.
  const fields = expected === EXPECTED_FIELDS.contact ? [...expected, 'contactAddress'] : expected
  return checkStructure(reply?.data, nodeId, fields, [
    !reply && 'Response is null or undefined',
    !reply?.respCode && 'Missing respCode',
    reply?.respCode !== REQ_SUCCESS && `Unexpected respCode: ${reply?.respCode}`,
    !reply?.data && 'Missing data field',
  ])
}

export function validateCacheDataStructure(data: unknown, nodeId: string) {
  // Returns early so that absent data gives one issue and not also the one about its type.
  if (!data) return checkStructure(data, nodeId, [], ['Cache data is null or undefined'])
  const fields = ['applyId', 'nodeId', ...expectedOf(nodeId)]
  return checkStructure(data, nodeId, fields, [!isRecord(data) && `Cache data is not an object: ${typeof data}`])
}

type DataSources = Partial<
  Record<'defaultValues' | 'routeParams' | 'cacheData' | 'apiData' | 'userEditData', PageData | null>
>

/** The first source that has a field sets it: edits, server, draft, route, defaults. Null is a value. */
function mergeDataSources(sources: DataSources, { preserveUserEdits = true } = {}) {
  const { defaultValues, routeParams, cacheData, apiData, userEditData } = sources
  const now = Date.now()
  const mergedData: PageData = {}
  const fieldSources: Record<string, string> = {}
  // Each call overwrites what earlier calls set, so the order of the calls below is the priority.
  // Undefined is skipped and cannot erase a value: with "A" in the draft, an undefined from the
  // server keeps "A" labelled CACHE, while a null replaces it and is labelled API.
  const layOver = (label: string, source?: PageData | null) => {
    for (const [field, value] of Object.entries(source ?? {})) {
      if (value === undefined) continue
      mergedData[field] = value
      fieldSources[field] = label
    }
  }
  // Laid first, so any source that brings its own `version` or `lastUpdated` replaces these
  // values.
  layOver('SYSTEM', {
    lastUpdated: now,
    dataSource: 'merged',
    version: BUSINESS_LOAN_DATA_VERSION,
    mergeTimestamp: now,
  })
  layOver('DEFAULT', defaultValues)
  layOver('ROUTE', routeParams)
  layOver('CACHE', cacheData)
  layOver('API', apiData)
  if (preserveUserEdits) layOver('USER_EDIT', userEditData)

  if (mergedData.nodeId === 'appointmentTime') {
    // Unlike the merge above, `||` also passes over empty texts and nulls. If the server sends ""
    // and the draft has "10:00", the payload gets "10:00" while the merged field itself stays "".
    const [appointmentTime, setting] = EXPECTED_FIELDS.appointment.map(
      field => apiData?.[field] || cacheData?.[field] || defaultValues?.[field],
    )
    if (appointmentTime || setting) layOver('SPECIAL_NODE_LOGIC', { nodePayload: { appointmentTime, setting } })
  }

  // Counts keys, including those with undefined values. A field present in two sources counts in
  // both, so the breakdown can add up to more than `totalFields`.
  const size = (source?: PageData | null) => Object.keys(source ?? {}).length
  const sourceBreakdown = {
    api: size(apiData),
    cache: size(cacheData),
    route_params: size(routeParams),
    user_edit: size(userEditData),
    default: size(defaultValues),
    system: 4,
  }
  const mergeReport = {
    totalFields: size(mergedData),
    sourceBreakdown,
    conflicts: [],
    validationIssues: [],
    fieldSources,
  }
  return { mergedData, mergeReport }
}

/**
 * The custom validator runs first, and the field rules are only applied once it passes, so the
 * errors come from one of the two and are not combined.
 */
function validatePageData(
  data?: PageData | null,
  customValidator?: (data: PageData) => { isValid: boolean; errors?: string[] },
): ValidationResult {
  if (!data) return { isValid: false, errors: ['No data to validate'] }
  try {
    // Stays inside the `try`, so a validator that throws gives an invalid result instead of
    // breaking the caller.
    const custom = customValidator?.(data)
    if (!custom || custom.isValid) return validateFields(data)
    // An empty or absent error list gets a general text, so this refusal has at least one message
    // to show.
    return { isValid: false, errors: custom.errors?.length ? custom.errors : ['Custom validation failed'] }
  } catch (failure) {
    return { isValid: false, errors: [failureText(failure, 'Validation failed')] }
  }
}

async function savePageData(data: PageData | null, cacheKey: string, saveToCache: SaveToCache, saveReason?: string) {
  if (!data || !cacheKey) throw new Error('Invalid data or cache key for saving')
  if (typeof saveToCache !== 'function') throw new Error(`Invalid saveToCache function: ${typeof saveToCache}`)
  await saveToCache(cacheKey, toCacheRecord(data, saveReason))
}

/**
 * Ids count as missing when they are falsy, so `{ applyId: "A", nodeId: "" }` reports `nodeId`.
 * Without data the list holds the text "data is null" in place of field names.
 */
function checkDataIntegrity(data?: PageData | null) {
  const missingFields = data ? ['applyId', 'nodeId'].filter(field => !data[field]) : ['data is null']
  return {
    isComplete: !missingFields.length,
    missingFields,
    hasBusinessData: !!(data?.businessName || data?.stateName || data?.lgaName),
    hasSystemData: !!(data?.stepInfo || data?.pageMetadata),
  }
}

const SAMPLE_FIELDS = [
  ...['businessName', ...EXPECTED_FIELDS.address, ...EXPECTED_FIELDS.contact],
  ...['contactAddress', 'contactName1', 'contactPhone1', 'applyId', 'nodeId'],
]

/**
 * One value for the whole module: a change through `setComponentName` is seen by all callers.
 */
let componentName = 'BusinessLoanService'

/** Functions of the data flow for a node's data. */
export const BusinessLoanService = {
  fetchPageData,
  validateQueryNodeInfoResponse,
  mergeDataSources,
  validatePageData,
  savePageData,
  checkDataIntegrity,
  /** Only a label: drafts are stored under the key of the page cache. */
  generateCacheKey: (applyId: string, nodeId: string, version = BUSINESS_LOAN_DATA_VERSION) =>
    `business_loan:${applyId}:${nodeId}:${version}`,
  extractSampleFields: (data?: PageData | null) => pickFields(data ?? {}, key => SAMPLE_FIELDS.includes(key)),
  getComponentName: () => componentName,
  setComponentName(name: string) {
    componentName = name
  },
}
