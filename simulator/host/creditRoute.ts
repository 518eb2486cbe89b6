import { remember } from '../memory'
import { lastSent, sendNotice } from './notices'
import { openPage, showPage } from './pages'
import { stage, topLayer } from './stage'

/** How to open a step that is a screen of the layer: a link, or the screen's name with JSON texts. */
type StepPage = { id: number; all: string } | { name: string; params: string; externalParams: string }

/**
 * The host's part of a credit route. It sends each "next" and "back" to the layer in a notice. The layer's answer
 * contains the new position: the JSON text of the step and its neighbours or, in a run that the layer started, the
 * step's id.
 */
const walk = remember(() => ({
  /** The current position. Undefined if the host runs no route. */
  at: undefined as string | undefined,
  /** The last step that the user has confirmed. In a run of the layer, the host may not have opened it. */
  confirmed: undefined as string | undefined,
  pages: [] as StepPage[],
  /** The number of open surfaces when the route began. */
  beneath: 0,
  notices: 0,
}))

export const isWalking = () => walk.at !== undefined

function tell(name: string, node = walk.at) {
  if (node) sendNotice(name, { rn_key_params: node, rn_key_event_tag: `route-${++walk.notices}` })
}

/** The back-end informs the host which step the user has completed. */
export function noteConfirmed(routeId?: string | number) {
  if (Number(walk.at)) walk.confirmed = routeId?.toString()
}

/** The steps for a page that is opened alone. */
const USUAL_STEPS = [11, 16, 17, 12].map(routeId => ({ routeId, routeName: `Step ${routeId}` }))

/** The steps of the host's own route, and the position of the open one, starting with 1. */
export function processInfo() {
  const started = lastSent.NoticeCreditRouteStart?.rn_key_params
  const routeInfoList: { routeId: number }[] = isWalking() && started ? JSON.parse(started) : USUAL_STEPS
  const shown = Number(topLayer()?.params.routeId)
  return { routeInfoList, currentIndex: routeInfoList.findIndex(({ routeId }) => routeId === shown) + 1 || 1 }
}

/** The user has completed the open step. */
export const goOn = () => tell('NoticeCreditRouteNext', walk.confirmed)

function goBack() {
  tell('NoticeCreditRoutePrevious')
  topLayer()?.leave()
}

/** These commands only exist for the host's own route, where the host itself knows the step. */
const inOwnRoute = (move: () => void) => () => {
  if (Number(walk.at)) throw new Error('This route is a run of the layer')
  move()
}

/** In a run of the layer, each move needs the id of its step. Without one the host does not move. */
const moveById = (name: string, routeId?: string) => {
  if (!routeId) throw new Error('A move within a run of the layer names its step')
  tell(name, routeId)
}

function linkTo(node: string) {
  const routeId = JSON.parse(node).current?.routeId ?? Number(node)
  for (const page of walk.pages) {
    if ('all' in page) {
      if (page.id === routeId) return page.all
      continue
    }
    const params = { ...JSON.parse(page.params), ...JSON.parse(page.externalParams) }
    if (params.routeId === routeId) return `coreImpl/rn_host?rn_module_name=${page.name}&${new URLSearchParams(params)}`
  }
}

/** If a step is not a screen of the layer, it is a page of the host with a button that continues. */
function showStep(node: string, link?: string) {
  Object.assign(walk, { at: node, confirmed: undefined })
  const leave = () => {
    if (walk.at === node) tell('NoticeCreditRoutePrevious')
  }
  openPage(link || linkTo(node) || 'credit/step', { routeInfo: node }).then(() => goOn(), leave)
}

function start(node: string, pages = '') {
  Object.assign(walk, {
    at: node,
    confirmed: undefined,
    pages: JSON.parse(pages || '[]'),
    beneath: stage.getState().surfaces.length,
  })
}

function finish() {
  walk.at = undefined
  for (const surface of stage.getState().surfaces.slice(walk.beneath)) surface.leave()
  showPage('credit/result')
}

interface RouterCommand {
  key: string
  node: string
  page?: string
  curRouteId?: string
}

/** The layer's requests, and its answers to the notices. */
export function route({ key, node, page, curRouteId }: RouterCommand) {
  const actions: Record<string, () => void> = {
    navigateNext: inOwnRoute(goOn),
    navigatePre: inOwnRoute(goBack),
    navigateNextFromRN: () => moveById('NoticeCreditRouteNext', curRouteId),
    navigatePreFromRN() {
      moveById('NoticeCreditRoutePrevious', curRouteId)
      topLayer()?.leave()
    },

    routerStart() {
      start(node, page)
      showStep(node)
    },
    routerNext: () => showStep(node, page),
    routerPre() {
      walk.at = node
    },
    routerEnd: finish,

    // The layer opens the first step of its own run.
    routerStartFromRN: () => start(node, page),
    routerNextFromRN: () => showStep(node, page),
    routerPreFromRN() {
      walk.at = node === 'ROUTE_AT_HEAD_NODE' ? undefined : node
    },
  }
  actions[key]?.()
}

/** Passes the route of a run that the layer starts to the host, which moves the steps that leave this to it. */
export function follow({ routeInfoList, ...run }: { routeInfoList: string }) {
  if (routeInfoList === '[]') return
  sendNotice('NoticeRNCreditRouteStart', { rn_key_params: routeInfoList, rn_key_params_ext: JSON.stringify(run) })
}
