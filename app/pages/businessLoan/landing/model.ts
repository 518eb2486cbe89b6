import type { Navigation } from 'app/bridge'

/** What the entry and every landing get. */
export interface LandingProps {
  navigation: Navigation
  route: { params?: { isDarkMode?: boolean; remainingDate?: number; channelEnum?: string } }
}

/** The landing that the back-end picks for a merchant. All but `PRE_CREDIT` get the credit landing. */
export enum PreCreditLandingRouteType {
  INCREASE = 1,
  CREDIT = 2,
  PRE_CREDIT = 3,
}

/** In naira: what a landing offers when the back-end names no amount. */
export const DEFAULT_LOAN_AMOUNT = 15000
