import { getResponse, type HttpHandler, HttpResponse, http } from 'msw'
import { record } from '../host/log'

/** Start parameters by page name: with them the page shows full of lifelike data. */
export type Pages = Record<string, Record<string, unknown>>

interface Feature {
  handlers?: HttpHandler[]
  pages?: Pages
}

const features = Object.values(import.meta.glob<Feature>(['./*.ts', '!./index.ts'], { eager: true }))

const handlers = features.flatMap(feature => feature.handlers ?? [])

const handlersOf = ({ url }: Request) => {
  const { pathname } = new URL(url)
  return handlers.filter(({ info }) => pathname.endsWith(String(info.path).slice(1)))
}

/** All handlers in one: asked one after another, they would take longer than many a page takes to draw. */
export const backend = http.all(
  ({ request }) => handlersOf(request).length > 0,
  ({ request }) => getResponse(handlersOf(request), request),
)

/** The example of every page that has one. */
export const examples: Pages = Object.assign({}, ...features.map(feature => feature.pages ?? {}))

/** Comes last: catches what the layer asks of the network and no feature answers. */
export const unanswered = http.all(
  ({ request }) => new URL(request.url).origin !== location.origin,
  ({ request }) => {
    const { pathname } = new URL(request.url)
    record('fault', `No reply for ${request.method} ${pathname}: add it to simulator/backend`)
    return new HttpResponse(null, { status: 501 })
  },
)
