import { quietly } from '../../../shared/quietly'
import { BusinessLoanEventType, businessLoanEventBus } from './events'
import type { PageData } from './fields'
import { type NodeUpdate, nodeStore } from './store'

export enum BatchUpdateType {
  USER_EDIT = 'user_edit',
  API_RESPONSE = 'api_response',
  CACHE_LOAD = 'cache_load',
  VALIDATION = 'validation',
  INITIALIZATION = 'initialization',
  FORM_SUBMIT = 'form_submit',
}

type UpdateType = `${BatchUpdateType}`

/** How long updates of a type wait for more, in ms. Other types are applied at once. */
const HOLD_BACK: Partial<Record<UpdateType, number>> = { user_edit: 300, cache_load: 100, validation: 200 }
const SOURCES: Partial<Record<UpdateType, string>> = {
  user_edit: 'user_edit',
  api_response: 'api',
  cache_load: 'cache',
}
const RANKS = { low: 1, normal: 2, high: 3, critical: 4 }

type UpdateData = NodeUpdate & { userEditData?: PageData }

interface UpdateOptions {
  type: UpdateType
  /** If two updates set a field, the higher priority wins. "critical" skips the queue. */
  priority?: keyof typeof RANKS
  enableEvents?: boolean
  enableLogging?: boolean
  /** Skips the queue. */
  forceSync?: boolean
  debounceMs?: number
}

interface Entry extends UpdateOptions {
  data: UpdateData
}

const rankOf = ({ priority = 'normal' }: Entry) => RANKS[priority]

function mergeUpdateData(entries: Entry[]): UpdateData {
  const merged: Record<string, object> = {}
  for (const { data } of [...entries].sort((one, other) => rankOf(one) - rankOf(other))) {
    for (const [part, fields] of Object.entries(data)) {
      if (fields) merged[part] = { ...merged[part], ...fields }
    }
  }
  return merged
}

/** An update that skips the queue is applied in the next turn, because its sender may be rendering. */
function executeUpdate(entries: Entry[], source: string, isDeferred = false) {
  const { userEditData, ...update } = mergeUpdateData(entries)
  const apply = () => quietly(() => nodeStore().batchUpdate(update))
  if (userEditData) quietly(() => nodeStore().updateUserEditData(userEditData))
  if (isDeferred) setTimeout(apply)
  else apply()

  if (!entries.some(entry => entry.enableEvents)) return
  const data = update.pageData ?? {}
  void businessLoanEventBus.emit(BusinessLoanEventType.DATA_UPDATED, { data, source, fields: Object.keys(data) })
}

/** Writes to the node store in batches: many keys, or other small updates, are applied as one change. */
export class BusinessLoanBatchUpdateManager {
  private queue: Entry[] = []
  private timers = new Map<UpdateType, ReturnType<typeof setTimeout>>()
  /** While a batch is applied, a listener of the store may send another update. That one waits. */
  private isProcessing = false

  static getInstance(): BusinessLoanBatchUpdateManager {
    return businessLoanBatchUpdateManager
  }

  addUpdate(data: UpdateData, options: UpdateOptions) {
    const entry = { ...options, data }
    const { type, priority, forceSync, debounceMs = HOLD_BACK[type] ?? 0 } = options
    if (priority === 'critical' || forceSync) return executeUpdate([entry], SOURCES[type] ?? 'unknown', true)
    this.queue.push(entry)
    if (debounceMs) this.scheduleDebounceUpdate(type, debounceMs)
    else if (!this.isProcessing) this.processBatchUpdates()
  }

  /** Applies the waiting updates: of one type, or all. */
  flushPending(type?: UpdateType) {
    for (const [timerType, timer] of this.timers) {
      if (!type || timerType === type) clearTimeout(timer)
    }
    this.processBatchUpdates(type)
  }

  private scheduleDebounceUpdate(type: UpdateType, delay: number) {
    clearTimeout(this.timers.get(type))
    this.timers.set(
      type,
      setTimeout(() => this.processBatchUpdates(type), delay),
    )
  }

  private processBatchUpdates(type?: UpdateType) {
    const batch = this.queue.filter(entry => !type || entry.type === type)
    if (!batch.length) return
    this.queue = this.queue.filter(entry => !batch.includes(entry))
    this.isProcessing = true
    executeUpdate(batch, 'batch_update')
    this.isProcessing = false
  }
}

export const businessLoanBatchUpdateManager = new BusinessLoanBatchUpdateManager()
