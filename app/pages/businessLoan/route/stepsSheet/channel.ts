/*
 * Carries sheet payloads from a caller to the mounted host through module-level state, so neither
 * needs a reference to the other. A payload sent while no host is registered waits in a single
 * slot, and the next registration takes it. Countdown callbacks travel apart from the payload,
 * which holds just their key.
 */
import { type BusinessLoanRouteNode, isRecord } from '../model'

export interface CreditApplicationSheetPayload {
  routeInfoList?: BusinessLoanRouteNode[]
  routeParams?: { applyId?: string; channelEnum?: string }
  /** The key of the callback that runs when the countdown ends. */
  callbackKey?: string
}

type Payload = CreditApplicationSheetPayload

/**
 * Tolerates a payload of the wrong shape: a list that is no array counts as empty, and entries
 * that are not records are dropped.
 */
export const nodesOf = ({ routeInfoList }: Payload): BusinessLoanRouteNode[] =>
  Array.isArray(routeInfoList) ? routeInfoList.filter(isRecord) : []

export const BUSINESS_LOAN_CREDIT_APPLICATION_MODAL_DEDUPE_WINDOW_MS = 1500

/**
 * Leaves out `callbackKey`, so payloads that differ in that alone count as the same. The order of
 * the nodes matters.
 */
export const buildBusinessLoanCreditApplicationModalPayloadSignature = (payload: Payload) =>
  JSON.stringify({
    applyId: String(payload.routeParams?.applyId || ''),
    channelEnum: String(payload.routeParams?.channelEnum || ''),
    routeInfoList: nodesOf(payload).map(({ routePath, nodeType, routeName }) => ({
      routePath: String(routePath ?? ''),
      nodeType: String(nodeType ?? ''),
      routeName: String(routeName ?? ''),
    })),
  })

export interface AcceptedPayload {
  signature: string
  timestamp: number
}

/**
 * With the default window, a payload accepted at 1000 is suppressed at 2499, as 1499 < 1500, but
 * passes at 2500. Without an earlier payload, nothing is suppressed.
 */
export const shouldSuppressBusinessLoanCreditApplicationModalPayload = ({
  lastSignature,
  nextPayload,
  now,
  dedupeWindowMs = BUSINESS_LOAN_CREDIT_APPLICATION_MODAL_DEDUPE_WINDOW_MS,
}: {
  lastSignature?: AcceptedPayload | null
  nextPayload: Payload
  now: number
  dedupeWindowMs?: number
}) =>
  lastSignature?.signature === buildBusinessLoanCreditApplicationModalPayloadSignature(nextPayload) &&
  now - lastSignature.timestamp < dedupeWindowMs

const callbacks = new Map<string, () => void>()

export function registerCreditAppCountdownCallback(key: string, callback: () => void) {
  if (key) callbacks.set(key, callback)
}

export const unregisterCreditAppCountdownCallback = (key: string) => void callbacks.delete(key)

/** Runs a callback only once, even if several sheets count down for it. */
export function runCountdownCallback(key = '') {
  const callback = callbacks.get(key)
  // Removed before the call, so a callback that registers again under the same key keeps its new
  // entry.
  callbacks.delete(key)
  callback?.()
}

let host: ((payload: Payload) => void) | undefined
let pending: Payload | undefined

/** Shows the sheet on the screen that was registered last. If there is none, the next one shows the latest payload. */
export function dispatchBusinessLoanCreditApplicationModal(payload: Payload) {
  if (host) host(payload)
  else pending = payload
  return { delivered: !!host, queued: !host }
}

/** Returns the function that ends this. */
export function registerBusinessLoanCreditApplicationModalHost(handler: (payload: Payload) => void) {
  const waiting = pending
  host = handler
  pending = undefined
  if (waiting) handler(waiting)
  return () => {
    // An older screen may end after a newer one has registered. The check keeps it from removing
    // the newer handler.
    if (host === handler) host = undefined
  }
}

export function resetBusinessLoanCreditApplicationModalChannelForTest() {
  host = undefined
  pending = undefined
}
