import { openHostHome } from 'app/pages/loan/shared/loanTab'
import { quietly } from './quietly'

export { FINANCE_TAB } from 'app/pages/loan/shared/loanTab'

/** Asks the host to open its loan home. */
export const leaveForLoanHome = (androidParams?: object) => quietly(() => openHostHome(androidParams))
