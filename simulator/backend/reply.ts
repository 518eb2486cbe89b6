import { type HttpHandler, HttpResponse, http } from 'msw'
import { record } from '../host/log'
import { type Reply, replyInMode } from './modes'

export type { Reply }

/** A successful reply with `data`. */
export const ok = (data: unknown = null): Reply => ({ respCode: '00000000', respMsg: 'Success', data })

/** A refusal. The layer shows `message` to the user, or reacts to `code`. */
export const fail = (code: string, message = '', more: Partial<Reply> = {}): Reply => ({
  respCode: code,
  respMsg: message,
  ...more,
})

interface Asked<Body> {
  body: Partial<Body>
  /** The parameters of the URL, as texts. */
  query: Record<string, string>
  headers: Headers
}

type Answer<Body> = (asked: Asked<Body>) => Reply | Promise<Reply>

/** A request of the layer. */
export interface Sent {
  url: URL
  text?: string
  headers?: HeadersInit
}

/** Resolves with undefined if no reply arrives. */
export type Endpoint = (sent: Sent) => Promise<Reply | undefined>

/** The function behind each handler that was made with `get` or `post`. */
export const endpoints = new WeakMap<HttpHandler, Endpoint>()

const endpoint =
  (method: 'get' | 'post') =>
  <Body = Record<string, unknown>>(path: `/${string}`, answer: Answer<Body>): HttpHandler => {
    const serve: Endpoint = async ({ url, text, headers }) => {
      const body = text ? JSON.parse(text) : {}
      const query = Object.fromEntries(url.searchParams)
      const reply = await replyInMode(path, () => answer({ body, query, headers: new Headers(headers) }))
      record('request', path, { sent: method === 'get' ? query : body, reply })
      return reply
    }
    const handler = http[method](`*${path}`, async ({ request }) => {
      const reply = await serve({ url: new URL(request.url), text: await request.text(), headers: request.headers })
      return reply ? HttpResponse.json({ ...reply }) : HttpResponse.error()
    })
    endpoints.set(handler, serve)
    return handler
  }

/** `post<{ amount: number }>('/api/…', ({ body }) => ok({ fee: body.amount }))` */
export const post = endpoint('post')
/** `get('/api/…', ({ query }) => ok({ id: query.id }))` */
export const get = endpoint('get')

export { remember } from '../memory'
