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

/** The model that the server knows the phone by. */
export function getMobileModel(): string {
  try {
    return JSON.parse(RNBridge.getPhoneInfo()).model || 'Android'
  } catch {
    return 'Android'
  }
}

/** Whether the host has to check the payment. The flag decides; without one, what the record carries does. */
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
  /** The host's check has ended, well or not. */
  onEnhancedVerify?: () => void
}

interface RefreshOptions {
  /** Ask for a new code, not only for the state of the present one. */
  forceNew?: boolean
}

/** What the home sees of the poll. */
export interface PollView {
  qrCodeDTO?: QrCode
  /** The code cannot be kept up: a refusal, or several failures in a row. */
  qrError: boolean
  /** The last reply held no code, and no reason for that. */
  lacksCode?: boolean
  /** A new code is on its way. */
  refreshing: boolean
  /** Nothing comes any more until the poll is started anew. */
  resting: boolean
}

interface Settings {
  /** The options as the home has them now. */
  options: () => PollingOptions
  show: (change: Partial<PollView>) => void
  /** The orders whose result has been handed over, with the status that it had. */
  acked: { has: (id: string, status?: number) => boolean; add: (id: string, status?: number) => void }
}

/** A rider may be scanning the code: so many requests in a row have to fail before it is taken away. */
const FAILURES_THAT_COUNT = 3

/**
 * The poll of one home. Each reply decides whether it asks again, and when; after an order, an error to show, a check by
 * the host or an expired code it rests until it is started anew.
 */
export function createQrPoll({ options, acked, show }: Settings) {
  let lastQrCode: string | undefined
  /** Whose code it is. */
  let lastMember = getMemberId()
  let lastErrorKey: string | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  let interval = DEFAULT_POLL_INTERVAL_MS
  let failures = 0
  let isPolling = false
  let isClosed = false

  async function poll({ forceNew }: RefreshOptions = {}) {
    if (!options().enabled || isPolling || isClosed) return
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
        // A new code that did not come is still wanted.
        next = { forceNew }
      } else {
        failures = 0
        show({ qrError: true })
        if (!isClosed) toastFailure(error)
      }
    }
    if (next && options().enabled) timer = setTimeout(() => void poll(next), interval)
    show({ refreshing: false, resting: !next })
    isPolling = false
  }

  /** Another may have signed in over the open home: a rider who scans the old code would charge the wrong person. */
  function forgetOtherMember() {
    const member = getMemberId()
    if (member !== lastMember) {
      lastQrCode = undefined
      show({ qrCodeDTO: undefined })
    }
    lastMember = member
  }

  /** Whether to ask again after `interval`. */
  async function handle(reply: QrCodeReply): Promise<boolean> {
    const { qrCodeDTO, qrCodeOrderDTO, payOrderResultDTO, checkPayOtherDTO } = reply
    // It is for the one who has signed out meanwhile.
    if (getMemberId() !== lastMember) return !isClosed
    const code = qrCodeDTO ?? undefined
    if (code?.qrCode) lastQrCode = code.qrCode
    show({ qrCodeDTO: code })
    if (code) void setVozuRirQrCache(code, lastQrCode)
    // Nobody would see what else has come: the next home gets it.
    if (isClosed) return false

    if (shouldHandleEnhancedVerify(payOrderResultDTO)) {
      lastQrCode = undefined
      // The next reply tells how it ended.
      await handleEnhancedVerify(payOrderResultDTO, checkPayOtherDTO).catch(() => {})
      if (!isClosed) options().onEnhancedVerify?.()
      return false
    }

    const orderId = String(qrCodeOrderDTO?.orderId ?? '').trim()
    if (orderId) {
      // An order that comes again has not heard of it: until then the next ride brings no result.
      void qrCodeOrderResult({ orderId })
      const status = qrCodeOrderDTO?.orderStatus
      if (!acked.has(orderId, status)) {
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
    /** Shows the code that the phone has kept, and polls. Returns what stops this; a request under way still ends. */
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
    /** The home is there until the returned function is called. */
    open() {
      isClosed = false
      return () => {
        isClosed = true
      }
    },
    clear() {
      lastQrCode = undefined
      void clearVozuRirQrCache()
      show({ qrCodeDTO: undefined, qrError: false })
    },
  }
}
