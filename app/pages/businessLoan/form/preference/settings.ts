/*
 * Loads the settings of a scenario and brings the reply into the shape that the form works with.
 * `useApiAdapter` starts the load for a component; the shared adapter sends the request, notes the
 * raw reply and passes it through `transformResponse`. The small readers above the class accept
 * any value, so a malformed list or entry becomes an empty or default one and does not throw.
 * Until a reply has arrived, the hook returns empty settings, so its callers always have lists to
 * read.
 */
import { get } from 'app/pages/loan/api/merchantRequest'
import { businessUsageList } from 'app/pages/loan/shared/expectationOptions'
import { useLoad } from 'app/request'
import { is_obj } from 'app/utils'
import type { DisplayField, SelectionItem } from '../purpose/SelectionSection'
import type { ScenarioConfig } from './scenarios'

type Reply = Record<string, unknown>

export interface VerificationMethod {
  code: string | number
  name: string
  iconUrl: string
  badge: string
  description: string
}

export interface Settings {
  loanAmountItems: SelectionItem[]
  loanTermItems: SelectionItem[]
  loanPurposeItems: SelectionItem[]
  frequencyItems?: SelectionItem[]
  showPreferredVerification: boolean
  preferredVerificationMethodList: VerificationMethod[]
  /** The stored preference. */
  existConfig: Reply | null
}

/** A code, or a record that contains one. */
export function resolvePreferredVerificationCode(value: unknown) {
  // A code of 0 is valid, while empty text and other types give null. Callers can therefore use
  // `??` for their own default without losing the 0.
  const code = is_obj(value) ? value.code : value
  return typeof code === 'number' || (typeof code === 'string' && code !== '') ? code : null
}

/**
 * An entry that is null becomes an empty record and keeps its place, so the positions after it do
 * not shift.
 */
const recordsOf = (list: unknown): Reply[] => (Array.isArray(list) ? list.map(entry => entry ?? {}) : [])
const nameOf = ({ name }: Reply) => String(name ?? '')
const trimmed = (text: unknown) => (typeof text === 'string' ? text.trim() : '')

/**
 * An entry without a code takes its position as id: the codes 2, none and 0 give the ids 2, 1 and
 * 0.
 */
const toItems = (list: unknown, field: DisplayField): SelectionItem[] =>
  recordsOf(list).map((entry, index) => ({
    id: resolvePreferredVerificationCode(entry) ?? index,
    [field]: nameOf(entry),
  }))

/** Uses the built-in purposes if the list is too short, or looks like loan terms. */
function toPurposes(list: unknown) {
  // A missing list gives no purposes. An empty one is merely too short and gets the built-in ones.
  if (!Array.isArray(list)) return []
  const names = recordsOf(list).map(nameOf)
  // One name that looks like a term is enough to reject the list, but short names or names with a
  // leading digit do so only if all of them are like that.
  const isUnusable =
    names.length < 5 ||
    names.some(name => /days|90|120|180/.test(name)) ||
    names.every(name => name.length < 3 || /^\d/.test(name))
  return isUnusable ? businessUsageList.map(({ id, usage }) => ({ id: String(id), usage })) : toItems(list, 'usage')
}

/**
 * A way without a code could not be sent and one without a name could not be shown, so both are
 * dropped. A code of 0 passes the filter.
 */
const toMethods = (list: unknown): VerificationMethod[] =>
  recordsOf(list)
    .map(entry => ({
      code: resolvePreferredVerificationCode(entry) ?? '',
      name: nameOf(entry),
      iconUrl: trimmed(entry.iconUrl),
      badge: trimmed(entry.badge),
      description: trimmed(entry.description),
    }))
    .filter(({ code, name }) => code !== '' && name !== '')

export class ApiAdapter {
  readonly CACHE_DURATION = 300_000
  /** The latest replies. Never used instead of a load, because the stored preference changes with every start. */
  readonly cache = new Map<string, { data: Reply; timestamp: number }>()

  async fetchData(config: ScenarioConfig, { creditReassessment = false } = {}) {
    const { endpoint } = config.api
    const reply = await get<Reply>(endpoint, creditReassessment ? { creditReassessment } : undefined)
    // Throwing makes the load count as failed, so that the hook reports an error and not an empty
    // form.
    if (!reply?.data) throw new Error('No data received from API')
    // A reassessment uses the same endpoint and scenario but gets other settings, hence the
    // suffix.
    const key = `${endpoint}_${config.id}${creditReassessment ? '_creditReassessment' : ''}`
    this.cache.set(key, { data: reply.data, timestamp: Date.now() })
    return this.transformResponse(reply.data, config)
  }

  transformResponse(data: Reply, { api: { responseMapping } }: ScenarioConfig): Settings {
    // Gives nothing for a name that the scenario does not map, even if the reply has it.
    // `mappedOrOwn` then tries the name itself.
    const mapped = (name: string) => responseMapping[name] && data[responseMapping[name]]
    const mappedOrOwn = (name: string) => data[responseMapping[name] ?? name]
    const existing = mapped('existConfig')
    // `frequencyItems` is left out entirely if there is no list. The section for verification
    // needs the boolean true, so the text "true" does not show it. The stored way may be a record
    // and is reduced to its code, so later comparisons see a plain value.
    return {
      loanAmountItems: toItems(mapped('expectedCreditList'), 'usage'),
      loanTermItems: toItems(mapped('expectedDayList'), 'day'),
      loanPurposeItems: toPurposes(mapped('purposeList')),
      ...(!!mapped('frequencyList') && { frequencyItems: toItems(mapped('frequencyList'), 'type') }),
      showPreferredVerification: mappedOrOwn('showPreferredVerification') === true,
      preferredVerificationMethodList: toMethods(mappedOrOwn('preferredVerificationMethodList')),
      existConfig: is_obj(existing)
        ? {
            ...existing,
            preferredVerificationMethod: resolvePreferredVerificationCode(existing.preferredVerificationMethod),
          }
        : null,
    }
  }

  /** Removes the entries whose key contains `text`, or all. */
  clearCache(text = '') {
    // Every key contains the empty text, so a call without an argument removes all. A `Map` may be
    // changed while its keys are iterated.
    for (const key of this.cache.keys()) if (key.includes(text)) this.cache.delete(key)
  }
}

const apiAdapter = new ApiAdapter()
export default apiAdapter

const NO_SETTINGS: Settings = {
  loanAmountItems: [],
  loanTermItems: [],
  loanPurposeItems: [],
  showPreferredVerification: false,
  preferredVerificationMethodList: [],
  existConfig: null,
}

/** Loads again if the scenario's content changes, not if it is only a new object. */
export function useApiAdapter(config: ScenarioConfig, { creditReassessment = false } = {}) {
  // The key has the parts that affect the request and its mapping. A change of titles or fields
  // alone does not load again.
  const { data, isLoading, hasFailed, error, reload } = useLoad(
    () => apiAdapter.fetchData(config, { creditReassessment }),
    { key: [config.id, config.api, creditReassessment] },
  )
  // Something thrown that is not an `Error` has no dependable message, so it gets a general one.
  const message = error instanceof Error ? error.message : 'The settings could not be loaded'
  return {
    ...(data ?? NO_SETTINGS),
    loading: isLoading,
    error: hasFailed ? message : null,
    isFromCache: false,
    refetch: reload,
    clearCache: () => apiAdapter.clearCache(config.id),
  }
}
