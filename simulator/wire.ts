// In the browser the layer's requests go directly to the back-end's stand-in. With the service worker, each would cost
// the layer's own thread as much as rendering a small page, and the back-end could only start when that thread is free.
import { wait } from 'app/utils/time/wait'
import axios, { type AxiosAdapter, AxiosError } from 'axios'
import { endpointOf } from './backend'
import type { Endpoint, Sent } from './backend/reply'

/** The duration of a reply in ms: long enough to see the loader. */
const PACE = 100

/** Tools watch this as `window.traffic`. */
const traffic = {
  /** Times by `performance.now()`. */
  requests: [] as { path: string; sentAt: number; answeredAt?: number }[],
  /** Each reply waits for this. The bench uses it to delay replies. */
  pace: (_path: string) => wait(PACE),
}

/** Resolves with the reply as JSON text, or undefined if no reply arrives. */
async function carry(endpoint: Endpoint, sent: Sent): Promise<string | undefined> {
  const request: (typeof traffic.requests)[number] = { path: sent.url.pathname, sentAt: performance.now() }
  traffic.requests.push(request)
  const paced = traffic.pace(request.path)
  // The caller's code finishes first, as with a real server.
  const text = await wait(0)
    .then(async () => JSON.stringify(await endpoint(sent)))
    .catch(error => void reportError(error))
  await paced
  request.answeredAt = performance.now()
  return text
}

/** Requests for anything else, such as a picture or a document, use the browser's own network. */
export function installWire() {
  const browserAdapter = axios.getAdapter('xhr')
  const adapter: AxiosAdapter = async config => {
    const url = new URL(axios.getUri(config), location.href)
    const endpoint = endpointOf(url, config.method)
    if (!endpoint) return browserAdapter(config)
    const data = await carry(endpoint, {
      url,
      text: config.data,
      headers: config.headers.toJSON(true) as Sent['headers'],
    })
    if (!data) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config)
    return { data, status: 200, statusText: 'OK', headers: {}, config }
  }
  axios.defaults.adapter = adapter

  const browserFetch = fetch
  window.fetch = async (address, options = {}) => {
    const url = new URL(String(address), location.href)
    const endpoint = endpointOf(url, options.method)
    if (!endpoint) return browserFetch(address, options)
    const text = await carry(endpoint, { url, text: options.body as string, headers: options.headers })
    if (!text) throw new TypeError('Failed to fetch')
    return new Response(text)
  }
  Object.assign(window, { traffic })
}
