import type { Navigation } from 'app/bridge'
import { wholeNaira } from 'app/utils'
import type { HeaderSection } from '../api'

/** What the entry and every landing get. */
export interface LandingProps {
  navigation: Navigation
  route: { params?: { isDarkMode?: boolean; remainingDate?: number; channelEnum?: string } }
  /** Given where nobody could tell whether another landing fits better: asks again. */
  onRetry?: () => unknown
}

/** The landing that the back-end picks for a merchant. All but `PRE_CREDIT` get the credit landing. */
export enum PreCreditLandingRouteType {
  INCREASE = 1,
  CREDIT = 2,
  PRE_CREDIT = 3,
}

/** In naira: what a landing offers when the back-end names no amount. */
export const DEFAULT_LOAN_AMOUNT = 15000

const GENERAL_TITLE = 'Loan amount up to'

/** The server's title may call the amount the merchant's own, so it never stands over the default one. */
export const headlineOf = (header?: HeaderSection | null) =>
  header?.totalCreditLimit
    ? { title: header.title || GENERAL_TITLE, amount: header.totalCreditLimit }
    : { title: GENERAL_TITLE, amount: wholeNaira(DEFAULT_LOAN_AMOUNT * 100) }
