import { openHostHome } from '../../loan/loanTab'
import { quietly } from './quietly'

export { FINANCE_TAB } from '../../loan/loanTab'

/** Has the host open its loan home. */
export const leaveForLoanHome = (androidParams?: object) => quietly(() => openHostHome(androidParams))
