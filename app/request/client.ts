import RNBridge from 'app/bridge'
import axios, { type AxiosHeaders, type AxiosInstance } from 'axios'
import { isIOS, Toast } from 'design-kit'
import { type CacheableRequest, cacheAdapterEnhancer, memoryStore } from './cache'
import { explainTimeout, SignedOutError } from './failure'
import { leadsTo, noteNewSession } from './hostPages'
import { headersOf, type SignedHeaders, sign, withBlackBox } from './signature'
import type { RequestConfig } from './types'

type SignedRequest = CacheableRequest & { baseURL?: string; headers: AxiosHeaders }

let client: AxiosInstance | undefined

const transport = ({ url, method, baseURL, params, data, headers }: SignedRequest) => {
  client ??= axios.create({ baseURL: RNBridge.getBaseURL(), timeout: 60_000 })
  return client.request<unknown>({ url, method, baseURL, params, data, headers })
}

const cachedTransport = cacheAdapterEnhancer(transport, { enabledByDefault: false, maxAge: 60_000 })

/** Signs and sends a request; resolves with the unchanged body of the reply. */
export async function send(config: RequestConfig): Promise<unknown> {
  let loading: ReturnType<typeof Toast.loading>
  try {
    const method = config.method?.toLowerCase() ?? 'get'
    const body = method === 'post' && config.data ? JSON.stringify(config.data) : undefined
    const signature = sign(method === 'post' ? body : textOfGet(config.url))
    // On Android without `await`, which would delay a screen's first requests until its layout is done.
    const signed: SignedHeaders = JSON.parse(typeof signature === 'string' ? signature : await signature)
    if (!signed.QB_TOKEN && !config.noToken) {
      if (leadsTo('signIn', config)) RNBridge.navigateToLoginOrRegisterPage()
      throw new SignedOutError()
    }
    if (config.useLoading) loading = Toast.loading({ duration: Toast.INFINITY })

    noteSession(signed.QB_TOKEN)
    const reply = await cachedTransport({
      ...config,
      method,
      data: body && JSON.stringify(withBlackBox(JSON.parse(body), signed)),
      headers: headersOf(config, signed, body !== undefined),
    })
    return reply.data
  } catch (error) {
    explainTimeout(error)
    throw error
  } finally {
    loading?.hide()
  }
}

/** On iOS this text asks the host to leave the member out: the list of countries is the same for everyone. */
const textOfGet = (url: string) =>
  isIOS() && url.includes('basic-data/queryAllByCountryV2') ? 'isIOSRemoveMemberId' : ''

let lastToken: string | undefined

/** Cached replies belong to the user who asked for them. */
function noteSession(token: string | undefined) {
  if (token !== lastToken) {
    memoryStore.clear()
    noteNewSession()
  }
  lastToken = token
}
