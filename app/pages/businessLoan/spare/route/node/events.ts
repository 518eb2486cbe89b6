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
  /** For `DATA_MERGED`: the data that the node's page uses. */
  nodePayload?: PageData
  [field: string]: unknown
}

type EventListener = (event: BusinessLoanEvent, node: NodeKey) => unknown

const subscriptions = new Set<{ type: string; listener: EventListener }>()

/** Events about changes to node data. Pages can also send their own types. */
export const businessLoanEventBus = {
  /** Returns the unsubscribe function. */
  subscribe(type: string, listener: EventListener) {
    const subscription = { type, listener }
    subscriptions.add(subscription)
    return () => void subscriptions.delete(subscription)
  },

  /** Without `node`, the event belongs to the node in the store. Never rejects. */
  async emit(type: string, event: BusinessLoanEvent = {}, node: NodeKey = nodeStore().routeParams) {
    const listening = [...subscriptions].filter(subscription => subscription.type === type)
    await Promise.all(listening.map(async ({ listener }) => listener(event, node)).map(run => run.catch(() => {})))
  },
}
