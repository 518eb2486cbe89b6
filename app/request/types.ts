import type { CacheStore } from './cache'
import type { Asker } from './hostPages'

/** Every reply of the back-end. When the back-end refuses a request, its promise rejects with this record. */
export interface ResponseEnvelope<T = unknown> {
  respCode: string
  /** The server's message for the user. */
  respMsg?: string
  /** Missing when the back-end sends null, like every other field. */
  // UNCONFIRMED(back-end): that amounts and codes in it are always numbers. See `numbersIn`.
  data?: T
  /** The regulator's validation record; on success it is in `data` instead. */
  validationCheckResp?: object
}

/** One request, as the functions of a feature's `service.ts` describe it; `noteAsker` adds who asks. */
export interface RequestConfig extends Asker {
  /** The endpoint's path, or a full address. */
  url: string
  /** "get" unless given. */
  method?: 'get' | 'post' | 'GET' | 'POST'
  /**
   * The body of a POST. `isBlackBox` in it adds the device black box; `isClearMemberId` sends no member id (it works in
   * `params` as well).
   */
  data?: object
  params?: object
  headers?: Record<string, string>
  /** Another base address, for this request alone. */
  baseURL?: string
  /** Shows no toast when the back-end refuses: the screen reports the failure itself. */
  hideErrorToast?: boolean
  /**
   * Rejects also when the host takes over a session that has ended. Otherwise the promise may then stay pending for
   * ever, and so would a loader, or others who await the same request.
   */
  alwaysSettles?: boolean
  /** Keeps null fields, for the rare reply in which null and a missing field differ. Its type then needs `| null`. */
  keepsNulls?: boolean
  /** Show the loading toast while the request runs. */
  useLoading?: boolean
  /** Send the request even when nobody is signed in. */
  noToken?: boolean
  /** The activity that a task or game endpoint is asked about. */
  code?: string
  /** Answer from the response cache while it is fresh; a store of the caller's own may be given. */
  cache?: boolean | CacheStore
  /** How long the cached reply stays fresh, in ms. */
  maxAge?: number
  /** Ask the back-end even when the cached reply is fresh. */
  forceUpdate?: boolean
}
