import type { NodeKey } from '../../../route/model'
import type { PageData } from './fields'
import { nodeStore } from './store'

export enum BusinessLoanEventType {
  DATA_UPDATED = 'data_updated',
  /** A node's data has been loaded and merged. */
  DATA_MERGED = 'data_merged',
  DATA_RESET = 'data_reset',
  VALIDATION_SUCCESS = 'validation_success',
  VALIDATION_ERROR = 'validation_error',
}

export interface BusinessLoanEvent {
  data?: PageData
  /** Of `DATA_MERGED`: what the node's page fills itself from. */
  nodePayload?: PageData
  [field: string]: unknown
}

type EventListener = (event: BusinessLoanEvent, node: NodeKey) => unknown

const subscriptions = new Set<{ type: string; listener: EventListener }>()

/** Tells of changes to node data. Pages may send events of their own types. */
export const businessLoanEventBus = {
  /** Returns what ends the subscription. */
  subscribe(type: string, listener: EventListener) {
    const subscription = { type, listener }
    subscriptions.add(subscription)
    return () => void subscriptions.delete(subscription)
  },

  /** An event is of the node in the store, unless it names one. Never rejects. */
  async emit(type: string, event: BusinessLoanEvent = {}, node: NodeKey = nodeStore().routeParams) {
    const listening = [...subscriptions].filter(subscription => subscription.type === type)
    await Promise.all(listening.map(async ({ listener }) => listener(event, node)).map(run => run.catch(() => {})))
  },
}
