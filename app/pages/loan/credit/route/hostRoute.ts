import { type HostNotice, receiveNotify } from 'app/bridge'
import { isIOS } from 'design-kit'
import type { RouteInfo } from '../../api/applicationService'
import { RouteEndType } from '../../shared/constants'
import { CreditRouteSession } from './CreditRouteSession'
import { creditRun } from './creditRun'
import type { RoutePageDescriptor } from './descriptors'
import {
  routerEnd,
  routerNext,
  routerNextFromRN,
  routerPre,
  routerPreFromRN,
  routerStart,
  routerStartFromRN,
} from './host'
import { isNavigationResult, type NavigationResult, RouteListManager, type RouteNeighbours } from './RouteListManager'

const withoutIcon = ({ routeId, routeName, routePath }: RouteInfo): RouteInfo => ({ routeId, routeName, routePath })

/** The route in a start notice, with the descriptors of its pages. Throws when the notice cannot be parsed. */
function readRoute({ rn_key_params, rn_key_params_ext }: HostNotice) {
  const steps: RouteInfo[] = JSON.parse(rn_key_params ?? '')
  const routes = steps.map(withoutIcon)
  const route = new RouteListManager(routes)
  if (!rn_key_params_ext) return { route, pages: '' }
  const { applyId, loanProduct, customerTag, bindCard } = JSON.parse(rn_key_params_ext)
  const pages = route.prepareRouteInfo(applyId ?? '', loanProduct ?? '', customerTag ?? '', bindCard ?? false, routes)
  return { route, pages: pages ?? '', applyId }
}

/** The part of the route that a move contains: a step with its neighbours. */
function readPiece(request: string): RouteListManager | undefined {
  const { prev, current, next }: RouteNeighbours = JSON.parse(request)
  const steps = [prev, current, next].flatMap(step => (step ? [withoutIcon(step)] : []))
  if (!steps.length) return
  const route = new RouteListManager(steps)
  if (current) route.currentNode = route.targetNode(Number(current.routeId))
  return route
}

const asText = (payload: unknown) => (typeof payload === 'object' ? JSON.stringify(payload) : String(payload))
const asRecord = (payload: unknown) => (typeof payload === 'string' ? JSON.parse(payload) : payload)

type Direction = 'next' | 'previous'
/** The answer for each result of a move. If there is none, the host stays on its page. */
type Answers = Partial<Record<'step' | NavigationResult, typeof routerNext>>

const answers: Record<Direction, Answers> = {
  next: { step: routerNext, ROUTE_AT_TAIL_NODE: routerEnd },
  previous: { step: routerPre, ROUTE_AT_HEAD_NODE: routerPre },
}
const answersFromRN: Record<Direction, Answers> = {
  next: { step: routerNextFromRN },
  previous: { step: routerPreFromRN, ROUTE_AT_HEAD_NODE: routerPreFromRN },
}

const linkOf = (page?: RoutePageDescriptor) => (page && 'all' in page ? page.all : undefined)

/** A move in a run that this layer has started. */
function moveFromRN(route: RouteListManager, direction: Direction, routeId: unknown): string {
  const result = route[`${direction}FromRN`](String(routeId))
  CreditRouteSession.getInstance().showAsCurrent({ routeId: result })
  const answer = answersFromRN[direction][isNavigationResult(result) ? result : 'step']
  answer?.(result, linkOf(route.fetchNativePageInfoFromRN(result)) ?? '')
  return result
}

/** Reports to the host the result of a move along its own route. */
function report(route: RouteListManager, direction: Direction, result: RouteInfo | NavigationResult) {
  const answer = answers[direction][isNavigationResult(result) ? result : 'step']
  answer?.(route.serializeCurrentNode(), linkOf(route.fetchCurrentNativePageInfo()))
}

/**
 * Keeps a copy of the route that the host goes through. Each notice moves the copy, and the answer tells the host which
 * page to open. In a run that this layer has started, a notice contains the id of a step, otherwise the step with its
 * neighbours. Returns the function that stops this.
 */
export function mirrorHostRoute(): () => void {
  let route: RouteListManager | undefined
  const lastTags: Record<string, string | undefined> = {}

  /** Android may deliver a notice twice. */
  const isRepeated = (kind: 'start' | Direction, { rn_key_event_tag: tag }: HostNotice) => {
    if (isIOS()) return false
    if (tag && lastTags[kind] === tag) return true
    lastTags[kind] = tag
    return false
  }

  const handlers: Record<string, (notice: HostNotice) => void> = {
    NoticeRNCreditRouteStart(notice) {
      const started = readRoute(notice)
      route = started.route
      route.onRouteEndCallback = () => creditRun().onRouteEndAction(RouteEndType.RouteEnd)
      routerStartFromRN(route.startFromRN(), started.pages)
    },

    NoticeCreditRouteStart(notice) {
      if (isRepeated('start', notice)) return
      const started = readRoute(notice)
      // An abandoned run would take the host's route for its own.
      const run = creditRun()
      const goesOn = CreditRouteSession.getInstance().isRouteOf(started.applyId) && !run.isHandedIn()
      if (run.isCreditFromRN() && !goesOn) run.clearData()
      route = started.route
      route.start()
      routerStart(route.serializeCurrentNode(), started.pages)
    },

    NoticeCreditRoutePrevious(notice) {
      const { rn_key_params: request } = notice
      if (isRepeated('previous', notice) || !route) return
      if (!creditRun().isCreditFromRN()) return report(route, 'previous', route.previous(asText(request)))
      if (moveFromRN(route, 'previous', request) === 'ROUTE_AT_HEAD_NODE') creditRun().clearData()
    },

    NoticeCreditRouteNext(notice) {
      if (isRepeated('next', notice) || !notice.rn_key_params) return
      const request = asText(notice.rn_key_params)
      if (!route) {
        route = readPiece(request)
        if (!route) return
        // A run that was handed in would take the host's route for its own.
        if (creditRun().isHandedIn()) creditRun().clearData()
      }
      if (creditRun().isCreditFromRN()) moveFromRN(route, 'next', request)
      else report(route, 'next', route.next(request))
    },

    NoticeCreditRouteH5Previous({ rn_key_params: request }) {
      if (!route) return
      if (creditRun().isCreditFromRN()) moveFromRN(route, 'previous', request)
      else report(route, 'previous', route.h5Previous(asRecord(request)))
    },

    NoticeCreditRouteH5Next({ rn_key_params: request }) {
      if (!route) return
      if (creditRun().isCreditFromRN()) moveFromRN(route, 'next', request)
      else report(route, 'next', route.h5Next(asRecord(request)))
    },
  }

  const releases = Object.entries(handlers).map(([name, handle]) =>
    receiveNotify(name, notice => {
      try {
        handle(notice)
      } catch {
        // Ignore a notice that cannot be parsed.
      }
    }),
  )
  return () => {
    for (const release of releases) release()
  }
}
