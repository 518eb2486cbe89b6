import { getResponse, type HttpHandler, HttpResponse, http } from 'msw'
import { declaredTwice } from '../declaredTwice'
import { record } from '../host/log'
import { endpoints } from './reply'

/** The default start parameters of each page, so that it opens with lifelike data. */
export type Pages = Record<string, Record<string, unknown>>

/** One state of a page. */
export interface Example {
  /** Merged over the page's start parameters. */
  params?: Record<string, unknown>
  /** Changes the data of the stand-ins and of the host before the page opens. */
  given?: () => unknown
  /** The page is supposed to keep its loader, for example while an order is being processed: the tour accepts that. */
  keepsLoading?: boolean
}

/** By page name, then by the example's name. */
export type Examples = Record<string, Record<string, Example>>

interface Feature {
  handlers?: HttpHandler[]
  pages?: Pages
  examples?: Examples
}

const files = import.meta.glob<Feature>(['./**/*.ts', '!./index.ts', '!./**/*.test.ts'], { eager: true })

export const features = Object.values(files)

const nameOf = ({ info }: HttpHandler) => `${info.method} ${String(info.path).slice(1)}`

export const endpointsTwice = declaredTwice(files, ({ handlers = [] }) => handlers.map(nameOf))
export const pagesTwice = declaredTwice(files, ({ pages = {} }) => Object.keys(pages))

const handlers = features
  .flatMap(feature => feature.handlers ?? [])
  .map(handler => ({ handler, path: String(handler.info.path).slice(1) }))

const handlersOf = ({ pathname }: URL) =>
  handlers.filter(({ path }) => pathname.endsWith(path)).map(({ handler }) => handler)

/** Contains all handlers. Trying them one after another would take longer than rendering a page. */
export const backend = http.all(
  ({ request }) => handlersOf(new URL(request.url)).length > 0,
  ({ request }) => {
    const own = handlersOf(new URL(request.url))
    const fault = own.map(handler => endpointsTwice.get(nameOf(handler))).find(Boolean)
    if (fault) record('fault', fault)
    return getResponse(own, request)
  },
)

/** The function that answers a request. Undefined for an endpoint that was declared twice: `backend` reports it. */
export function endpointOf(url: URL, method = 'get') {
  const handler = handlersOf(url).find(({ info }) => info.method === method.toUpperCase())
  return handler && !endpointsTwice.has(nameOf(handler)) ? endpoints.get(handler) : undefined
}

/** Add this last: it reports requests of the layer that no feature answers. */
export const unanswered = http.all(
  ({ request }) => new URL(request.url).origin !== location.origin,
  ({ request }) => {
    const { pathname } = new URL(request.url)
    record('fault', `No reply for ${request.method} ${pathname}: add it to simulator/backend`)
    return new HttpResponse(null, { status: 501 })
  },
)
