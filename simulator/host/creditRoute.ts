import { remember } from '../memory'
import { lastSent, sendNotice } from './notices'
import { openPage, showPage } from './pages'
import { stage, topLayer } from './stage'

/** How to open a step that is a screen of the layer: by a link, or by the screen's name with JSON texts. */
type StepPage = { id: number; all: string } | { name: string; params: string; externalParams: string }

/**
 * The host's side of a credit route. Each "next" and "back" goes to the layer as a notice, and the layer's answer tells
 * where the route stands then: with the JSON text of the step and its neighbours or, in a run that the layer started,
 * with the step's id.
 */
const walk = remember(() => ({
  /** Where the route stands; nothing when the host walks none. */
  at: undefined as string | undefined,
  /** The step that the user has last confirmed: in a run of the layer, the host may not have opened it. */
  confirmed: undefined as string | undefined,
  pages: [] as StepPage[],
  /** How much the phone showed when the route began. */
  beneath: 0,
  notices: 0,
}))

export const isWalking = () => walk.at !== undefined

function tell(name: string, node = walk.at) {
  if (node) sendNotice(name, { rn_key_params: node, rn_key_event_tag: `route-${++walk.notices}` })
}

/** The back-end tells the host which step the user is done with. */
export function noteConfirmed(routeId?: string | number) {
  if (Number(walk.at)) walk.confirmed = routeId?.toString()
}

/** As for a step that is opened alone. */
const USUAL_STEPS = [11, 16, 17, 12].map(routeId => ({ routeId, routeName: `Step ${routeId}` }))

/** The steps of the host's own route, and the place of the one that shows, counted from 1. */
export function processInfo() {
  const started = lastSent.NoticeCreditRouteStart?.rn_key_params
  const routeInfoList: { routeId: number }[] = isWalking() && started ? JSON.parse(started) : USUAL_STEPS
  const shown = Number(topLayer()?.params.routeId)
  return { routeInfoList, currentIndex: routeInfoList.findIndex(({ routeId }) => routeId === shown) + 1 || 1 }
}

/** The user is done with the step that shows. */
export const goOn = () => tell('NoticeCreditRouteNext', walk.confirmed)

function goBack() {
  tell('NoticeCreditRoutePrevious')
  topLayer()?.leave()
}

/** By its own record of a step the host moves only its own route. */
const inOwnRoute = (move: () => void) => () => {
  if (Number(walk.at)) throw new Error('This route is a run of the layer')
  move()
}

/** A run of the layer is moved by the ids of its steps: without one the host stays where it is. */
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

/** A step that is no screen of the layer is a page of the host, and its button leads on. */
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

/** What the layer asks for, and what it answers. */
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

/** A run that the layer starts: the host hears of its route, so that it can walk the steps that leave this to it. */
export function follow({ routeInfoList, ...run }: { routeInfoList: string }) {
  if (routeInfoList === '[]') return
  sendNotice('NoticeRNCreditRouteStart', { rn_key_params: routeInfoList, rn_key_params_ext: JSON.stringify(run) })
}
