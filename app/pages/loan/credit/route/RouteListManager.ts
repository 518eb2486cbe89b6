import RNBridge from 'app/bridge'
import type { RouteInfo } from '../../api/applicationService'
import { type CreditRouteContext, describePage, type RoutePageDescriptor } from './descriptors'

/** The results of a move along the route. They are also the names of its analytics events. */
export const NavigationResult = {
  ROUTE_CURRENT_NODE_MISMATCH: 'ROUTE_CURRENT_NODE_MISMATCH',
  ROUTE_PREVIOUS_NODE_STATUS_MISMATCH: 'ROUTE_PREVIOUS_NODE_STATUS_MISMATCH',
  ROUTE_PREVIOUS_NODE_ID_MISMATCH: 'ROUTE_PREVIOUS_NODE_ID_MISMATCH',
  ROUTE_NEXT_NODE_STATUS_MISMATCH: 'ROUTE_NEXT_NODE_STATUS_MISMATCH',
  ROUTE_NEXT_NODE_ID_MISMATCH: 'ROUTE_NEXT_NODE_ID_MISMATCH',
  ROUTE_NO_NEXT_NODE: 'ROUTE_NO_NEXT_NODE',
  ROUTE_NO_PREVIOUS_NODE: 'ROUTE_NO_PREVIOUS_NODE',
  ROUTE_AT_TAIL_NODE: 'ROUTE_AT_TAIL_NODE',
  ROUTE_AT_HEAD_NODE: 'ROUTE_AT_HEAD_NODE',
  ROUTE_JSON_PARSE_ERROR: 'ROUTE_JSON_PARSE_ERROR',
  ROUTE_ID_NOT_NUMBER: 'ROUTE_ID_NOT_NUMBER',
  ROUTE_ENDED: 'ROUTE_ENDED',
  ROUTE_ENDED_BUT_NULL: 'ROUTE_ENDED_BUT_NULL',
  ROUTE_ENDED_BUT_NOT_TAIL_NODE: 'ROUTE_ENDED_BUT_NOT_TAIL_NODE',
  ROUTE_START: 'ROUTE_START',
  ROUTE_NEXT: 'ROUTE_NEXT',
  ROUTE_PREVIOUS: 'ROUTE_PREVIOUS',
  ROUTE_H5_NEXT: 'ROUTE_H5_NEXT',
  ROUTE_H5_PREVIOUS: 'ROUTE_H5_PREVIOUS',
} as const
export type NavigationResult = (typeof NavigationResult)[keyof typeof NavigationResult]

export const isNavigationResult = (value: unknown): value is NavigationResult =>
  typeof value === 'string' && Object.hasOwn(NavigationResult, value)

/** One cell of the route. */
export interface Node {
  data: RouteInfo
  prev?: Node
  next?: Node
}

/** A step and its neighbours: the host's way to say where it is in the route. */
export interface RouteNeighbours<Step = RouteInfo> {
  prev?: Step | null
  current?: Step | null
  next?: Step | null
}
type StepId = number | string
type Request = RouteNeighbours<{ routeId?: StepId }>

const codes = {
  prev: {
    moved: 'ROUTE_PREVIOUS',
    atEnd: 'ROUTE_AT_HEAD_NODE',
    endDetail: 'At header Node',
    status: 'ROUTE_PREVIOUS_NODE_STATUS_MISMATCH',
    id: 'ROUTE_PREVIOUS_NODE_ID_MISMATCH',
  },
  next: {
    moved: 'ROUTE_NEXT',
    atEnd: 'ROUTE_AT_TAIL_NODE',
    endDetail: 'At tail node',
    status: 'ROUTE_NEXT_NODE_STATUS_MISMATCH',
    id: 'ROUTE_NEXT_NODE_ID_MISMATCH',
  },
} as const
type Direction = keyof typeof codes

/**
 * The steps of one application in order, and the current one.
 *
 * If the host drives the route, it names its current step with both neighbours, and the list moves only if it has the
 * same ones. If this layer drives it, a move takes the id of the current step and returns the id of the next.
 */
export class RouteListManager {
  headerNode?: Node
  /** Undefined until the route has started. */
  currentNode?: Node
  /** By `routeId`. If two steps have the same id, the later one counts. */
  readonly routeNodeMap = new Map<number, Node>()
  /** Called for a move forward from the last step. */
  onRouteEndCallback?: () => void
  routePathPageList: RoutePageDescriptor[] = []

  constructor(routes: RouteInfo[] = []) {
    this.initializeList(routes)
  }

  initializeList(routes: RouteInfo[] = []) {
    this.reset()
    let prev: Node | undefined
    for (const data of routes) {
      const node: Node = { data, prev }
      if (prev) prev.next = node
      else this.headerNode = node
      this.routeNodeMap.set(Number(data.routeId), node)
      prev = node
    }
  }

  reset() {
    this.headerNode = undefined
    this.currentNode = undefined
    this.routeNodeMap.clear()
  }

  start() {
    this.currentNode = this.headerNode
    RNBridge.logEvent('ROUTE_START', this.positions())
  }

  /** Returns the id of the first step, or an empty text if there is none. */
  startFromRN(): string {
    this.start()
    return String(this.headerNode?.data.routeId ?? '')
  }

  /** `request` is the JSON text of the neighbours. */
  next = (request: string) => this.moveByText('next', request)
  previous = (request: string) => this.moveByText('prev', request)

  /** The same for host and web steps, which only send the ids of the neighbours. */
  h5Next = (request: RouteNeighbours<StepId>) => this.move('next', 'ROUTE_H5_NEXT', withRecords(request))
  h5Previous = (request: RouteNeighbours<StepId>) => this.move('prev', 'ROUTE_H5_PREVIOUS', withRecords(request))

  /** Returns the id of the step after the given one, or the reason why there is none. */
  nextFromRN = (routeId: StepId) => this.moveById('next', routeId)
  previousFromRN = (routeId: StepId) => this.moveById('prev', routeId)

  /** Ends the route, if the current step is the last one. */
  end(): NavigationResult {
    const result = !this.currentNode
      ? 'ROUTE_ENDED_BUT_NULL'
      : this.currentNode.next
        ? 'ROUTE_ENDED_BUT_NOT_TAIL_NODE'
        : 'ROUTE_ENDED'
    RNBridge.logEvent(result, this.positions())
    if (result === 'ROUTE_ENDED') this.reset()
    return result
  }

  targetNode = (routeId: number) => this.routeNodeMap.get(routeId)

  serializeCurrentNode(): string {
    const { prev = null, current = null, next = null } = this.neighbours()
    return JSON.stringify({ prev, current, next })
  }

  /**
   * Describes for the host how to open the steps that are screens of this layer. Undefined without any application
   * data.
   */
  prepareRouteInfo(
    applyId: string,
    loanProduct: string,
    customerTag: string,
    bindCard: boolean,
    routes: RouteInfo[],
  ): string | undefined {
    if (!applyId && !loanProduct && !customerTag && !bindCard) return
    const context: CreditRouteContext = { applyId, loanProduct, customerTag }
    this.routePathPageList = routes.flatMap(route => describePage(route, context) ?? [])
    return JSON.stringify(this.routePathPageList)
  }

  fetchCurrentNativePageInfo() {
    const routeId = this.currentNode?.data.routeId
    return routeId === undefined ? undefined : this.fetchNativePageInfoFromRN(routeId)
  }

  fetchNativePageInfoFromRN(routeId: StepId) {
    return this.routePathPageList.find(page => 'id' in page && String(page.id) === String(routeId))
  }

  private neighbours(): RouteNeighbours {
    const { prev, data, next } = this.currentNode ?? {}
    return { prev: prev?.data, current: data, next: next?.data }
  }

  /** The positions of the host and of the list, for analytics. */
  private positions(request: Request = {}) {
    const own = this.neighbours()
    const id = (step?: { routeId?: StepId } | null) => String(step?.routeId ?? null)
    return {
      paramsNodePrev: id(request.prev),
      paramsNodeCurrent: id(request.current),
      paramsNodeNext: id(request.next),
      routerNodePrev: id(own.prev),
      routerNodeCurrent: id(own.current),
      routerNodeNext: id(own.next),
    }
  }

  private log<Code extends NavigationResult>(code: Code, record: object): Code {
    RNBridge.logEvent(code, record)
    return code
  }

  private moveByText(direction: Direction, text: string) {
    let request: Request
    try {
      request = JSON.parse(text) ?? {}
    } catch (error) {
      return this.log('ROUTE_JSON_PARSE_ERROR', { error: String(error) })
    }
    return this.move(direction, codes[direction].moved, request)
  }

  private move(direction: Direction, event: NavigationResult, request: Request): RouteInfo | NavigationResult {
    this.log(event, this.positions(request))
    const mismatch = this.mismatchWith(request)
    if (mismatch) return this.log(mismatch, this.positions(request))
    const node = this.currentNode?.[direction]
    if (node) {
      this.currentNode = node
      const { routeId, routeName, routePath } = node.data
      return { routeId, routeName, routePath }
    }
    const result = this.log(codes[direction].atEnd, this.positions(request))
    if (direction === 'next') this.onRouteEndCallback?.()
    return result
  }

  /** Why a request does not match the current position; undefined if it does. */
  private mismatchWith(request: Request): NavigationResult | undefined {
    const own = this.neighbours()
    if (!own.current) return 'ROUTE_CURRENT_NODE_MISMATCH'
    for (const place of ['current', 'prev', 'next'] as const) {
      const asked = request[place]
      const step = own[place]
      if (place !== 'current' && !asked !== !step) return codes[place].status
      if (!step) continue
      if (asked?.routeId == null) return 'ROUTE_JSON_PARSE_ERROR'
      if (String(asked.routeId) !== String(step.routeId))
        return place === 'current' ? 'ROUTE_CURRENT_NODE_MISMATCH' : codes[place].id
    }
  }

  private moveById(direction: Direction, routeId: StepId): string {
    const { moved, atEnd, endDetail, status } = codes[direction]
    const fail = (code: NavigationResult) => this.log(code, { detail: String(routeId) })
    const id = Number(routeId)
    if (Number.isNaN(id)) return fail('ROUTE_ID_NOT_NUMBER')
    const node = this.targetNode(id)
    if (!node) return fail('ROUTE_CURRENT_NODE_MISMATCH')
    const neighbour = node[direction]
    if (!neighbour) {
      this.log(atEnd, { detail: endDetail })
      if (direction === 'next') this.onRouteEndCallback?.()
      return atEnd
    }
    const found = String(neighbour.data.routeId)
    if (!(Number(found) > 0)) return this.log(status, { detail: found })
    this.log(moved, { detail: found })
    return found
  }
}

/** An id of 0 or an empty one means that there is no step. */
const withRecords = ({ prev, current, next }: RouteNeighbours<StepId>): Request => ({
  prev: prev ? { routeId: prev } : null,
  current: { routeId: current ?? '' },
  next: next ? { routeId: next } : null,
})
