import { delay, type HttpHandler, HttpResponse, http } from 'msw'
import { record } from '../host/log'
import { replyInMode } from './modes'

/** The answer of one endpoint, as the layer's request layer reads it. */
export interface Reply {
  respCode: string
  respMsg: string
  data?: unknown
  validationCheckResp?: object
}

/** A reply that succeeds and carries `data`. */
export const ok = (data: unknown = null): Reply => ({ respCode: '00000000', respMsg: 'Success', data })

/** A reply that refuses: the layer shows `message` to the user, or acts on `code`. */
export const fail = (code: string, message = '', more: Partial<Reply> = {}): Reply => ({
  respCode: code,
  respMsg: message,
  ...more,
})

interface Asked<Body> {
  body: Partial<Body>
  /** The pairs of the address, as texts. */
  query: Record<string, string>
  headers: Headers
}

type Answer<Body> = (asked: Asked<Body>) => Reply | Promise<Reply>

/** How long the back-end takes in the browser, in ms: long enough to see that a loader comes and goes. */
const PACE = import.meta.env.MODE === 'test' ? 0 : 100

/** The bench holds replies back, to see which requests wait for one another. */
const tools = globalThis as { holdReply?: (path: string) => Promise<void> }

const endpoint =
  (method: 'get' | 'post') =>
  <Body = Record<string, unknown>>(path: `/${string}`, answer: Answer<Body>): HttpHandler =>
    http[method](`*${path}`, async ({ request }) => {
      const text = await request.text()
      const body = text ? JSON.parse(text) : {}
      const query = Object.fromEntries(new URL(request.url).searchParams)
      const reply = await replyInMode(path, () => answer({ body, query, headers: request.headers }))
      record('request', path, { sent: method === 'get' ? query : body, reply })
      if (PACE) await (tools.holdReply?.(path) ?? delay(PACE))
      return reply ? HttpResponse.json({ ...reply }) : HttpResponse.error()
    })

/** `post<{ amount: number }>('/api/…', ({ body }) => ok({ fee: body.amount }))` */
export const post = endpoint('post')
/** `get('/api/…', ({ query }) => ok({ id: query.id }))` */
export const get = endpoint('get')

export { remember } from '../memory'
