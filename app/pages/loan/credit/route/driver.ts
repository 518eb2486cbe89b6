import RNBridge, { type Navigation } from 'app/bridge'
import { isIOS } from 'design-kit'
import { backToLoanHome } from '../loanHome'
import { CreditRouteSession } from './CreditRouteSession'
import { creditRun } from './creditRun'
import { navigateNextFromRN, smartNavigateNext } from './host'

/** The route parameters of a step. They depend on who has opened it; outside a route there are none. */
export interface CreditStepParams {
  applyId?: string
  routeId?: number | string
  routePath?: string
  customerTag?: string
  /** The host only uses this name for the application's tag. */
  businessType?: string
  loanProduct?: string
  /** The host's record of the step, on iOS; sometimes as JSON text. */
  routeInfo?: unknown
  /** Only set by the session. */
  curRouteId?: string
  scene?: string
  /** A step of a premium increase, whose order number is the `applyId`. */
  isHighValueIncrease?: boolean
  /** The tokens of the increase's further steps. */
  nextPages?: unknown[]
}

/**
 * Who opens the next step: this layer's session, the host, or the order of a premium increase. "nobody": the step
 * belongs to a run of the session that has ended.
 */
export type RouteDriver = 'session' | 'host' | 'increase' | 'nobody'

/** Who drives the route of a step, and the id under which the driver knows the step. */
export function driverOf(step: CreditStepParams): { driver: RouteDriver; stepId?: string } {
  const { applyId, routeId, curRouteId, isHighValueIncrease } = step
  // In a run of the session, steps that the host opens have no `curRouteId`.
  const stepId = curRouteId ?? routeId?.toString()
  if (isHighValueIncrease) return { driver: 'increase', stepId }
  const session = CreditRouteSession.getInstance()
  // An abandoned run that never opened a step must not claim the steps that the host opens.
  const isOfRun = session.hasActiveRoute() ? session.isRouteOf(applyId) : !!curRouteId && creditRun().isCreditFromRN()
  if (stepId && isOfRun) return { driver: 'session', stepId }
  return { driver: curRouteId ? 'nobody' : 'host', stepId }
}

/** Returns the session, which will open the next step on top of the given screen. */
export function sessionAbove(navigation?: Navigation) {
  const session = CreditRouteSession.getInstance()
  session.bindNavigation(navigation)
  return session
}

interface HostMove {
  navigation?: Navigation
  /** The route parameters of the finished step. */
  step: CreditStepParams
  versionCode?: number | string
  /** The host may know the step by this name. */
  routeName?: string
}

/** Asks the host to open the next step, in the way that suits the route. */
export function askHostForNext({ navigation, step, versionCode, routeName }: HostMove) {
  const { driver, stepId } = driverOf(step)
  const { loanProduct, routeInfo } = step
  if (driver === 'nobody') return void backToLoanHome(navigation)
  if (driver === 'host') return smartNavigateNext({ loanProduct, versionCode, routeInfo, defaultNextPath: routeName })
  // If there is no next step, the result opens on top of this screen.
  sessionAbove(navigation)
  if (isIOS()) navigateNextFromRN(stepId)
  else RNBridge.jump2NextRouter(routeName)
}
