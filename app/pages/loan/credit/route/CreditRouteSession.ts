import RNBridge, { type Navigation, runTimeRoute } from 'app/bridge'
import { rnPrefix } from 'app/bridge/links'
import { Toast } from 'design-kit'
import type { RefObject } from 'react'
import type { RouteInfo } from '../../api/applicationService'
import type { MessageHost } from '../../components/loanMessages'
import { RouteEndType } from '../../shared/constants'
import { creditRun } from './creditRun'
import type { CreditRouteContext } from './descriptors'
import { resolveCreditScreenName } from './pages'
import { RouteListManager } from './RouteListManager'
import {
  isStepAloneOnStack,
  openScreen,
  popOutOfCurrentNodeScreens,
  popToPreviousCreditNode,
  resetToLoanHome,
} from './stack'

/** The route parameters of every step that the session opens. */
export interface CreditNodeParams extends CreditRouteContext {
  routeId: number
  routePath: string
  scene: 'LOAN_CREDIT'
  /** The same as `customerTag`. */
  businessType: string
  /** `routeId` as text. */
  curRouteId: string
}

/** The data of the step bar. A new object after each change, and only then. */
export interface StepsSnapshot {
  readonly routeInfoList: RouteInfo[]
  readonly currentIndex: number
}

const NO_CONTEXT: CreditRouteContext = { applyId: '', loanProduct: '', customerTag: '' }

const refuse = (content: string) => void Toast.middle({ content, duration: Toast.LONG })
const refuseWithoutStack = () => refuse('Navigation unavailable for credit route.')

/** Opens the steps of an application that this layer has started, on the layer's own stack. A singleton. */
export class CreditRouteSession {
  private static instance?: CreditRouteSession
  static getInstance(): CreditRouteSession {
    CreditRouteSession.instance ??= new CreditRouteSession()
    return CreditRouteSession.instance
  }

  private navigation?: Navigation
  private actionSheetRef?: RefObject<MessageHost | null>
  private routeManager?: RouteListManager
  private routes: RouteInfo[] = []
  private ctx = NO_CONTEXT
  private stepsSnapshot: StepsSnapshot = { routeInfoList: [], currentIndex: 0 }
  private readonly stepListeners = new Set<() => void>()

  /** Called by the screen that starts a run, and then by each step before it moves. */
  bindNavigation(navigation?: Navigation) {
    if (navigation) this.navigation = navigation
  }
  getNavigation = () => this.navigation

  /** The sheet in which a run shows its messages. */
  bindActionSheetRef(ref?: RefObject<MessageHost | null>) {
    this.actionSheetRef = ref
  }
  getActionSheetRef = () => this.actionSheetRef

  hasActiveRoute = () => this.routeManager !== undefined && this.routes.length > 0

  /** A step of an earlier application may still be open in another container. */
  isRouteOf = (applyId = '') => this.hasActiveRoute() && this.ctx.applyId === String(applyId)

  /** Opens the first step on top of the bound screen. */
  start(routes: RouteInfo[], ctx: CreditRouteContext) {
    if (!this.navigation) return refuseWithoutStack()
    const first = this.prepare(routes, ctx)
    if (first) this.pushRoute(first)
  }

  /** Opens the first step in a new container. Returns false if there is none. */
  startInNewContainer(routes: RouteInfo[], ctx: CreditRouteContext): boolean {
    const first = this.prepare(routes, ctx)
    if (!first) return false
    this.showAsCurrent(first)
    RNBridge.navigateToPage(`${rnPrefix()}${resolveCreditScreenName(first.routePath)}`, this.paramsOf(first))
    return true
  }

  /** Opens the step after the given one. After the last one the credit run continues. */
  next(curRouteId?: string) {
    if (!this.routeManager || !curRouteId) return
    const step = this.stepOf(this.routeManager.nextFromRN(curRouteId))
    if (step) this.pushRoute(step)
  }

  /** Goes back from the given step, or from the current one. Leaving the first step ends the run. */
  prev(curRouteId?: string) {
    const { routeInfoList, currentIndex } = this.stepsSnapshot
    const leftId = curRouteId || routeInfoList[currentIndex]?.routeId
    if (!this.routeManager || !leftId) return this.exitCreditStack()

    const leftScreen = resolveCreditScreenName(this.stepOf(leftId)?.routePath)
    const answer = this.routeManager.previousFromRN(leftId)
    if (answer === 'ROUTE_AT_HEAD_NODE') {
      creditRun().clearData()
      if (isStepAloneOnStack(this.navigation, leftScreen)) return this.dismissHostContainer()
    }
    const previous = this.stepOf(answer)
    if (previous) this.showAsCurrent(previous)
    const isLeft = previous
      ? popToPreviousCreditNode(this.navigation, leftScreen, resolveCreditScreenName(previous.routePath))
      : popOutOfCurrentNodeScreens(this.navigation, leftScreen)
    if (!isLeft) this.exitCreditStack()
  }

  setRouteSteps(routes: RouteInfo[]) {
    this.publish({ routeInfoList: [...routes], currentIndex: 0 })
  }

  /** Returns the function that removes the listener. */
  subscribeSteps = (listener: () => void) => {
    this.stepListeners.add(listener)
    return () => void this.stepListeners.delete(listener)
  }
  getStepsSnapshot = () => this.stepsSnapshot

  /** Forgets the route. The bound screen and sheet stay. */
  clear() {
    this.routeManager = undefined
    this.routes = []
    this.ctx = NO_CONTEXT
    this.setRouteSteps([])
  }

  resetNavigationToLoanHome() {
    resetToLoanHome(this.navigation)
    this.clear()
  }

  dismissHostContainer() {
    RNBridge.exit()
  }

  exitCreditStack() {
    if (this.navigation) RNBridge.pop(this.navigation)
  }

  /** Sets up a route and returns its first step; undefined when it has none, or has a step without a screen. */
  private prepare(routes: RouteInfo[], ctx: CreditRouteContext): RouteInfo | undefined {
    if (routes.some(({ routePath }) => !resolveCreditScreenName(routePath))) return this.giveUp()
    this.ctx = ctx
    this.routes = routes
    this.setRouteSteps(routes)
    const endRoute = () => creditRun().onRouteEndAction(RouteEndType.RouteEnd)
    this.routeManager = new RouteListManager(routes)
    this.routeManager.onRouteEndCallback = endRoute
    const first = this.stepOf(this.routeManager.startFromRN())
    if (!first) endRoute()
    return first
  }

  private giveUp(): undefined {
    refuse('Unsupported credit step. Please try again later.')
    creditRun().clearData()
  }

  private stepOf = (routeId: string | number) => this.routes.find(step => String(step.routeId) === String(routeId))

  private pushRoute(step: RouteInfo) {
    const screen = resolveCreditScreenName(step.routePath)
    if (!screen) return this.giveUp()
    this.showAsCurrent(step)
    if (!openScreen(this.navigation, stack => stack.push(runTimeRoute(screen), this.paramsOf(step))))
      refuseWithoutStack()
  }

  private paramsOf({ routeId, routePath = '' }: RouteInfo): CreditNodeParams {
    const { customerTag } = this.ctx
    return {
      ...this.ctx,
      routeId,
      routePath,
      scene: 'LOAN_CREDIT',
      businessType: customerTag,
      curRouteId: String(routeId),
    }
  }

  /** Moves the step bar. Ignores an id that is not in the list. */
  showAsCurrent({ routeId }: { routeId: number | string }) {
    const { routeInfoList, currentIndex } = this.stepsSnapshot
    const index = routeInfoList.findIndex(step => Number(step.routeId) === Number(routeId))
    if (index >= 0 && index !== currentIndex) this.publish({ routeInfoList, currentIndex: index })
  }

  private publish(snapshot: StepsSnapshot) {
    this.stepsSnapshot = snapshot
    for (const listener of this.stepListeners) {
      try {
        listener()
      } catch {
        // One listener must not stop the others.
      }
    }
  }
}
