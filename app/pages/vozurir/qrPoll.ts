import RNBridge, { getMemberId } from 'app/bridge'
import { isLeftToHost, isVerdict, toastFailure } from 'app/request'
import { is_nil, is_obj, ok_num } from 'app/utils'
import { byItself } from 'app/utils/interaction/byItself'
import { clearVozuRirQrCache, loadVozuRirPersistCache, setVozuRirQrCache } from './cache'
import { AUTH_STATUS, DEFAULT_POLL_INTERVAL_MS, QR_CODE_EXPIRED } from './constants'
import { handleEnhancedVerify } from './host'
import {
  type BusinessError,
  getQrCode,
  type OrderResult,
  type QrCode,
  type QrCodeReply,
  qrCodeOrderResult,
  type VerificationRequest,
} from './service'

/** The name of the phone's model for the server. */
export function getMobileModel(): string {
  try {
    return JSON.parse(RNBridge.getPhoneInfo()).model || 'Android'
  } catch {
    return 'Android'
  }
}

/** Whether the host has to check the payment. `flag` decides; if it is missing, the record's other fields do. */
export function shouldHandleEnhancedVerify(record?: VerificationRequest | null): boolean {
  if (!is_obj(record, true)) return false
  const { flag, orderData, businessData, verifyMethod }: VerificationRequest = record
  if (typeof flag === 'boolean') return flag
  const data = orderData ?? businessData
  return is_nil(data) ? !is_nil(verifyMethod) : !!data
}

export interface PollingOptions {
  enabled: boolean
  onOrderResult: (order: OrderResult) => void
  onBusinessError: (error: BusinessError) => void
  /** Called when the host's check has ended, successfully or not. */
  onEnhancedVerify?: () => void
}

interface RefreshOptions {
  /** Get a new code, not just the status of the current one. */
  forceNew?: boolean
}

/** The poll's state for the home. */
export interface PollView {
  qrCodeDTO?: QrCode
  /** The code could not be updated: the back-end has refused, or several requests in a row have failed. */
  qrError: boolean
  /** The last reply had no code, and no reason. */
  lacksCode?: boolean
  /** A new code is loading. */
  refreshing: boolean
  /** The poll has stopped until it is started again. */
  resting: boolean
}

interface Settings {
  /** Returns the current options of the home. */
  options: () => PollingOptions
  /** Whether the home is still open. */
  isOpen: { readonly current: boolean }
  show: (change: Partial<PollView>) => void
  /** The orders whose result was already reported, with their status at that time. */
  acked: { has: (id: string, status?: number) => boolean; add: (id: string, status?: number) => void }
}

/**
 * The orders whose result was confirmed to the server; false until it has replied. Before it knows, the next ride has no
 * result.
 */
const confirmed = new Map<string, boolean>()

async function confirm(orderId: string) {
  confirmed.set(orderId, false)
  if (await qrCodeOrderResult({ orderId })) confirmed.set(orderId, true)
  else confirmed.delete(orderId)
}

/** The `orderStatus` of a payment whose end is still to come. */
export const PROCESSING = 3

/** A rider may be scanning the code, so it only disappears after this many failed requests in a row. */
const FAILURES_THAT_COUNT = 3

/**
 * The poll of one home. Each reply decides whether and when the next request follows. After an order, an error to show,
 * a check by the host or an expired code it stops until it is started again.
 */
export function createQrPoll({ options, isOpen, acked, show }: Settings) {
  let lastQrCode: string | undefined
  /** The member that the code belongs to. */
  let lastMember = getMemberId()
  let lastErrorKey: string | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  let interval = DEFAULT_POLL_INTERVAL_MS
  let failures = 0
  let isPolling = false

  async function poll({ forceNew }: RefreshOptions = {}) {
    if (!options().enabled || isPolling || !isOpen.current) return
    isPolling = true
    clearTimeout(timer)
    forgetOtherMember()
    show({ qrError: false, refreshing: forceNew === true, resting: false })
    let next: RefreshOptions | undefined
    try {
      const ask = () => getQrCode({ qrCode: lastQrCode, mobileModel: getMobileModel(), forceNew })
      const reply = await (forceNew ? ask() : byItself(ask))
      failures = 0
      if (await handle(reply)) next = {}
    } catch (error) {
      if (!isVerdict(error) && !isLeftToHost(error) && ++failures < FAILURES_THAT_COUNT) {
        // The new code is still needed.
        next = { forceNew }
      } else {
        failures = 0
        show({ qrError: true })
        if (isOpen.current) toastFailure(error)
      }
    }
    if (next && options().enabled) timer = setTimeout(() => void poll(next), interval)
    show({ refreshing: false, resting: !next })
    isPolling = false
  }

  /**
   * Another member may have signed in while the home is open. A rider who scans the old code would charge the wrong
   * person.
   */
  function forgetOtherMember() {
    const member = getMemberId()
    if (member !== lastMember) {
      lastQrCode = undefined
      show({ qrCodeDTO: undefined })
    }
    lastMember = member
  }

  /** Returns whether to send the next request after `interval`. */
  async function handle(reply: QrCodeReply): Promise<boolean> {
    const { qrCodeDTO, qrCodeOrderDTO, payOrderResultDTO, checkPayOtherDTO } = reply
    // The reply is for a member who has signed out meanwhile.
    if (getMemberId() !== lastMember) return isOpen.current
    const code = qrCodeDTO ?? undefined
    if (code?.qrCode) lastQrCode = code.qrCode
    show({ qrCodeDTO: code })
    if (code) void setVozuRirQrCache(code, lastQrCode)
    // Nobody would see the rest of the reply. The next home gets it.
    if (!isOpen.current) return false

    if (shouldHandleEnhancedVerify(payOrderResultDTO)) {
      lastQrCode = undefined
      // The next reply contains the result.
      await handleEnhancedVerify(payOrderResultDTO, checkPayOtherDTO).catch(() => {})
      if (isOpen.current) options().onEnhancedVerify?.()
      return false
    }

    const orderId = String(qrCodeOrderDTO?.orderId ?? '').trim()
    if (orderId) {
      const status = qrCodeOrderDTO?.orderStatus
      const isNew = !acked.has(orderId, status)
      if (!isNew && confirmed.get(orderId) && status !== PROCESSING) return false
      if (isNew || !confirmed.has(orderId)) void confirm(orderId)
      if (isNew) {
        acked.add(orderId, status)
        options().onOrderResult({ ...qrCodeOrderDTO, orderId })
        return false
      }
    }

    const error = code?.error
    const errorKey = error ? `${error.title ?? ''}|${error.desc ?? ''}` : undefined
    const isNews = errorKey !== lastErrorKey
    lastErrorKey = errorKey
    if (error) {
      if (isNews) options().onBusinessError(error)
      return false
    }

    show({ lacksCode: !code?.qrCode })
    const wait = ok_num(code, 'pollInterval')
    interval = wait > 0 ? wait : DEFAULT_POLL_INTERVAL_MS
    return code?.qrCodeStatus !== QR_CODE_EXPIRED && code?.needPoll !== false
  }

  return {
    poll,
    /** Shows the stored code, and polls. Returns the function that stops this; a running request still finishes. */
    start() {
      let isWanted = true
      void loadVozuRirPersistCache().then(cache => {
        if (!isWanted) return
        forgetOtherMember()
        if (cache.authStatus === AUTH_STATUS.ON && cache.qrCodeDTO) {
          // UNCONFIRMED(back-end): that a code whose payment the host has checked is not answered with that check again.
          lastQrCode = cache.lastQrCode
          show({ qrCodeDTO: cache.qrCodeDTO })
        }
        void poll()
      })
      return () => {
        isWanted = false
        clearTimeout(timer)
      }
    },
    clear() {
      lastQrCode = undefined
      void clearVozuRirQrCache()
      show({ qrCodeDTO: undefined, qrError: false })
    },
  }
}
