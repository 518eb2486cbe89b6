import RNBridge from 'app/bridge'
import { BorrowEventName, BorrowModuleName } from '../constants'

/** A press on the business loan's borrow page. */
export const trackBusinessClick = (element: keyof typeof BorrowModuleName) =>
  RNBridge.logEvent(BorrowEventName.PAGE_CLICK, { module_name: BorrowModuleName[element] })
