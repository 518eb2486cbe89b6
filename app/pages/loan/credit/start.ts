import type { Navigation } from 'app/bridge'
import { CreditManager } from './CreditManager'
import type { CreditCallback } from './handlers/BaseHandler'
import type { CreditInfo } from './records'
import { CreditRouteSession } from './route'

/** Starts a run whose steps open on top of the given screen, and whose messages show in its sheet. */
export function startCreditFrom(navigation: Navigation, info: CreditInfo, callback?: CreditCallback) {
  const session = CreditRouteSession.getInstance()
  session.bindNavigation(navigation)
  session.bindActionSheetRef(info.actionSheetRef)
  CreditManager.getInstance().startCredit(info, callback)
}
