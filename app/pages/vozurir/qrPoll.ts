import RNBridge, { getMemberId } from 'app/bridge'
import { is_nil, is_obj, ok_num } from 'app/utils'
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
  /** The last request failed. */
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
  /** The orders whose result has been handed over. */
  acked: { has: (id: string) => boolean; add: (id: string) => void }
}

/**
 * The poll of one home. Each reply decides whether it asks again, and when; after an order, an error to show, a check by
 * the host, an expired code or a failure it rests until it is started anew.
 */
export function createQrPoll({ options, acked, show }: Settings) {
  let lastQrCode: string | undefined
  /** Whose code it is. */
  let lastMember = getMemberId()
  let lastErrorKey: string | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  let isPolling = false
  let isClosed = false

  async function poll({ forceNew }: RefreshOptions = {}) {
    if (!options().enabled || isPolling || isClosed) return
    isPolling = true
    clearTimeout(timer)
    forgetOtherMember()
    show({ qrError: false, refreshing: forceNew === true, resting: false })
    let wait: number | undefined
    try {
      const { data } = await getQrCode({ qrCode: lastQrCode, mobileModel: getMobileModel(), forceNew })
      wait = await handle(data ?? {})
      if (wait && options().enabled) timer = setTimeout(poll, wait)
    } catch {
      show({ qrError: true })
    } finally {
      show({ refreshing: false, resting: !wait })
      isPolling = false
    }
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

  /** Gives the time until the next poll, in ms; nothing when the poll rests. */
  async function handle({ qrCodeDTO, qrCodeOrderDTO, payOrderResultDTO, checkPayOtherDTO }: QrCodeReply) {
    // It is for the one who has signed out meanwhile.
    if (getMemberId() !== lastMember) return isClosed ? undefined : DEFAULT_POLL_INTERVAL_MS
    const code = qrCodeDTO ?? undefined
    if (code?.qrCode) lastQrCode = code.qrCode
    show({ qrCodeDTO: code })
    if (code) void setVozuRirQrCache(code, lastQrCode)
    // Nobody would see what else has come: the next home gets it.
    if (isClosed) return

    if (shouldHandleEnhancedVerify(payOrderResultDTO)) {
      lastQrCode = undefined
      try {
        await handleEnhancedVerify(payOrderResultDTO, checkPayOtherDTO)
      } finally {
        if (!isClosed) options().onEnhancedVerify?.()
      }
      return
    }

    const orderId = String(qrCodeOrderDTO?.orderId ?? '').trim()
    if (orderId) {
      if (acked.has(orderId)) return
      acked.add(orderId)
      void qrCodeOrderResult({ orderId })
      options().onOrderResult({ ...qrCodeOrderDTO, orderId })
      return
    }

    const error = code?.error
    const errorKey = error ? `${error.title ?? ''}|${error.desc ?? ''}` : undefined
    const isNews = errorKey !== lastErrorKey
    lastErrorKey = errorKey
    if (error) {
      if (isNews) options().onBusinessError(error)
      return
    }

    show({ lacksCode: !code?.qrCode })
    if (code?.qrCodeStatus === QR_CODE_EXPIRED || code?.needPoll === false) return
    const wait = ok_num(code, 'pollInterval')
    return wait > 0 ? wait : DEFAULT_POLL_INTERVAL_MS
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
