import RNBridge, { type Navigation } from 'app/bridge'
import { isIOS } from 'design-kit'
import { backToLoanHome } from '../loanHome'
import { CreditRouteSession } from './CreditRouteSession'
import { creditRun } from './creditRun'
import { navigateNextFromRN, smartNavigateNext } from './host'

/** What a step's screen is opened with: by the session, by the host, or outside any route with none of it. */
export interface CreditStepParams {
  applyId?: string
  routeId?: number | string
  routePath?: string
  customerTag?: string
  /** The host gives the application's tag under this name alone. */
  businessType?: string
  loanProduct?: string
  /** The host's record of the step, on iOS; perhaps as JSON text. */
  routeInfo?: unknown
  /** Only the session gives it. */
  curRouteId?: string
  scene?: string
  /** A step of a premium increase, whose order number is the `applyId`. */
  isHighValueIncrease?: boolean
  /** The tokens of the increase's further steps. */
  nextPages?: unknown[]
}

/**
 * Who leads the user from step to step: this layer's session, the host, or the order of a premium increase. Nobody does
 * from a step of the session whose run is over.
 */
export type RouteDriver = 'session' | 'host' | 'increase' | 'nobody'

/** Who drives the route to which a step belongs, and the id by which the driver knows the step. */
export function driverOf(step: CreditStepParams): { driver: RouteDriver; stepId?: string } {
  const { applyId, routeId, curRouteId, isHighValueIncrease } = step
  // In a run of the session the host opens the steps behind those that it moves, without `curRouteId`.
  const stepId = curRouteId ?? routeId?.toString()
  if (isHighValueIncrease) return { driver: 'increase', stepId }
  const session = CreditRouteSession.getInstance()
  // A run that was left behind at its first sheet must not catch the steps that the host opens.
  const isOfRun = session.hasActiveRoute() ? session.isRouteOf(applyId) : !!curRouteId && creditRun().isCreditFromRN()
  if (stepId && isOfRun) return { driver: 'session', stepId }
  return { driver: curRouteId ? 'nobody' : 'host', stepId }
}

/** The session, which now opens above the given screen what follows. */
export function sessionAbove(navigation?: Navigation) {
  const session = CreditRouteSession.getInstance()
  session.bindNavigation(navigation)
  return session
}

interface HostMove {
  navigation?: Navigation
  /** The route parameters of the step that is done. */
  step: CreditStepParams
  versionCode?: number | string
  /** By which the host may know the step. */
  routeName?: string
}

/** Has the host open the next step, in the way in which it knows the route. */
export function askHostForNext({ navigation, step, versionCode, routeName }: HostMove) {
  const { driver, stepId } = driverOf(step)
  const { loanProduct, routeInfo } = step
  if (driver === 'nobody') return void backToLoanHome(navigation)
  if (driver === 'host') return smartNavigateNext({ loanProduct, versionCode, routeInfo, defaultNextPath: routeName })
  // Should there be no further step, the result opens above this screen.
  sessionAbove(navigation)
  if (isIOS()) navigateNextFromRN(stepId)
  else RNBridge.jump2NextRouter(routeName)
}
