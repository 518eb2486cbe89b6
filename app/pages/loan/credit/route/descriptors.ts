import { isIOS } from 'design-kit'
import type { RouteInfo } from '../../api/applicationService'
import {
  isBindCardRoutePath,
  isPersonalInfoRoutePath,
  matchH5Page,
  matchH5ToRNOnlyBVNPage,
  matchH5ToRNPage,
  matchRNPage,
  PERSONAL_INFO_SCREEN,
} from './pages'

/** The application that a route belongs to. */
export interface CreditRouteContext {
  applyId: string
  loanProduct: string
  customerTag: string
}

/** Describes how the host opens a step as a screen of this layer: by a link, or by the screen's name. */
export type RoutePageDescriptor =
  | { id: number; all: string }
  /** `params` and `externalParams` are JSON texts. */
  | { name: string; type: 0; params: string; externalParams: string }

/** Not escaped: the host uses the values unchanged. */
const pairs = (record: object) =>
  Object.entries(record)
    .map(([key, value]) => `&${key}=${value}`)
    .join('')

const queryOf = (routePath: string) => routePath.split(/\?(.*)/s)[1] ?? ''

/** Undefined for a step that is not a screen of this layer. */
// UNCONFIRMED(host): what it gets to open a step on Android.
export function describePage(
  { routeId, routePath }: RouteInfo,
  { applyId, loanProduct, customerTag }: CreditRouteContext,
): RoutePageDescriptor | undefined {
  if (!routePath) return
  const query = queryOf(routePath)
  const ownPairs = query && `&${query}`
  const linkTo = (screen: string, more: string) => ({
    id: routeId,
    all: `internal/base/rn?rn_module_name=${screen}${more}`,
  })
  const stepPairs = pairs({
    applyId,
    routeId,
    routePath: routePath.replace(/^kovalo:\/\//, ''),
    scene: 'LOAN_CREDIT',
    loanProduct,
    businessType: customerTag,
  })

  if (isPersonalInfoRoutePath(routePath)) return linkTo(PERSONAL_INFO_SCREEN, stepPairs + ownPairs)
  if (isBindCardRoutePath(routePath)) return
  const screen = matchRNPage(routePath)
  if (screen) return linkTo(screen, stepPairs)

  const webScreen = matchH5Page(routePath) && matchH5ToRNPage(routePath)
  if (!webScreen) return
  const step = { applyId, routeId, scene: loanProduct }
  const customer = matchH5ToRNOnlyBVNPage(routePath) ? {} : { businessType: customerTag }
  if (isIOS()) return linkTo(webScreen, pairs({ ...step, ...customer }) + ownPairs)
  return {
    name: webScreen,
    type: 0,
    params: JSON.stringify(step),
    externalParams: JSON.stringify({ ...customer, ...readPairs(query) }),
  }
}

const readPairs = (query: string): Record<string, string> =>
  Object.fromEntries(
    query
      .split('&')
      .map(pair => pair.split('='))
      .flatMap(([key, value = '']) => (key ? [[key, value]] : [])),
  )
