import { getResponse, type HttpHandler, HttpResponse, http } from 'msw'
import { declaredTwice } from '../declaredTwice'
import { record } from '../host/log'
import { endpoints } from './reply'

/** Start parameters by page name: with them the page shows full of lifelike data. */
export type Pages = Record<string, Record<string, unknown>>

/** One state of a page. */
export interface Example {
  /** Laid over the page's start parameters. */
  params?: Record<string, unknown>
  /** Sets what the stand-ins remember and what the host knows, before the page opens. */
  given?: () => unknown
  /** The page is meant to go on showing a loader, as for an order under way: the tour lets that pass. */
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

/** All handlers in one: asked one after another, they would take longer than many a page takes to draw. */
export const backend = http.all(
  ({ request }) => handlersOf(new URL(request.url)).length > 0,
  ({ request }) => {
    const own = handlersOf(new URL(request.url))
    const fault = own.map(handler => endpointsTwice.get(nameOf(handler))).find(Boolean)
    if (fault) record('fault', fault)
    return getResponse(own, request)
  },
)

/** What answers a request, without its handler around it. One that is declared twice is left to `backend`. */
export function endpointOf(url: URL, method = 'get') {
  const handler = handlersOf(url).find(({ info }) => info.method === method.toUpperCase())
  return handler && !endpointsTwice.has(nameOf(handler)) ? endpoints.get(handler) : undefined
}

/** Comes last: catches what the layer asks of the network and no feature answers. */
export const unanswered = http.all(
  ({ request }) => new URL(request.url).origin !== location.origin,
  ({ request }) => {
    const { pathname } = new URL(request.url)
    record('fault', `No reply for ${request.method} ${pathname}: add it to simulator/backend`)
    return new HttpResponse(null, { status: 501 })
  },
)
