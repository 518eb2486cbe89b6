import type { Navigation } from 'app/bridge'
import { wholeNaira } from 'app/utils'
import type { HeaderSection } from '../api'

/** The properties of the entry and of every landing. */
export interface LandingProps {
  navigation: Navigation
  route: { params?: { isDarkMode?: boolean; remainingDate?: number; channelEnum?: string } }
  /** Only passed if the back-end could not choose the landing: asks again. */
  onRetry?: () => unknown
}

/** The landing that the back-end chooses for a merchant. All values except `PRE_CREDIT` open the credit landing. */
export enum PreCreditLandingRouteType {
  INCREASE = 1,
  CREDIT = 2,
  PRE_CREDIT = 3,
}

/** In naira: the amount on a landing if the back-end has none. */
export const DEFAULT_LOAN_AMOUNT = 15000

const GENERAL_TITLE = 'Loan amount up to'

/** The server's title may describe the amount as the merchant's own, so it must not be above the default amount. */
export const headlineOf = (header?: HeaderSection | null) =>
  header?.totalCreditLimit
    ? { title: header.title || GENERAL_TITLE, amount: header.totalCreditLimit }
    : { title: GENERAL_TITLE, amount: wholeNaira(DEFAULT_LOAN_AMOUNT * 100) }
