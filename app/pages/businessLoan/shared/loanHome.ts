import { openHostHome } from 'app/pages/loan/shared/loanTab'
import { quietly } from './quietly'

export { FINANCE_TAB } from 'app/pages/loan/shared/loanTab'

/** Has the host open its loan home. */
export const leaveForLoanHome = (androidParams?: object) => quietly(() => openHostHome(androidParams))
