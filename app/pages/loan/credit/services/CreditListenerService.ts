import { type HostNotice, receiveNotify } from 'app/bridge'
import { fromJson, is_obj, wait } from 'app/utils'
import { BaseService, type RunState } from './BaseService'
import { type Coordinates, normalizePair } from './coordinates'

const POLL_MS = 100

function readCoordinates(notice: HostNotice) {
  const entry = (notice.entry ?? {}) as Partial<Coordinates>
  return normalizePair(
    notice.latitude ?? notice.lat ?? entry.latitude,
    notice.longitude ?? notice.lon ?? notice.lng ?? entry.longitude,
  )
}

/** Hosts send false also as 0 or as text. Fields that cannot be read may say no, too. */
const isRefused = ({ success, rn_key_params }: HostNotice) =>
  ['false', '0'].includes(String(success)) || (!!rn_key_params && !is_obj(fromJson(rn_key_params)))

/** Called when the user has agreed. The location may still be missing. */
type ListenCallback = (location?: Coordinates) => void
type FailCallback = (reason: string) => void

/** Listens for the host's notices about the user's consent and the phone's location. */
export class CreditListenerService extends BaseService {
  readonly serviceName = 'CreditListenerService'
  private location?: Coordinates
  private subscriptions: (() => void)[] = []

  constructor(
    run: RunState,
    private listenCallBack?: ListenCallback,
    private failCallBack?: FailCallback,
  ) {
    super(run)
  }

  setListenCallback(callback: ListenCallback) {
    this.listenCallBack = callback
  }

  setFailCallback(callback: FailCallback) {
    this.failCallBack = callback
  }

  getLocation() {
    return this.location
  }

  start() {
    const keepLocation = (notice: HostNotice) => {
      this.location = readCoordinates(notice) ?? this.location
    }
    const refuse = ({ message, reason }: HostNotice, otherwise: string) =>
      this.failCallBack?.(String(message || reason || otherwise))

    this.subscriptions = [
      receiveNotify('NoticeRNCreditAuth', notice => {
        if (isRefused(notice)) return refuse(notice, 'credit auth denied')
        keepLocation(notice)
        this.listenCallBack?.(this.location)
      }),
      receiveNotify('NoticeRNCreditAuthFail', notice => refuse(notice, 'credit auth failed')),
      receiveNotify('NoticeRNCreditLocationChange', keepLocation),
    ]
  }

  stop() {
    for (const unsubscribe of this.subscriptions) unsubscribe()
    this.subscriptions = []
  }

  clear() {
    this.stop()
    this.location = undefined
    this.failCallBack = undefined
  }

  /** Resolves with the last known location, or with undefined after the timeout. */
  async waitForLocation(timeoutMs = 3000) {
    const end = Date.now() + timeoutMs
    while (!this.location && Date.now() < end) await wait(POLL_MS)
    return this.location
  }
}
