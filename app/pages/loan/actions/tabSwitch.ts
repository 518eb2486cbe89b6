import type { Navigation } from 'app/bridge'
import { LOAN_TAB_HOME_SCREEN } from '../shared/constants'

export type LoanHomeTab = 'loan' | 'repayment'
type SelectTab = (tab: LoanHomeTab) => void

let selectTab: SelectTab | null | undefined

/** The loan home with two tabs passes its setter while it is mounted, and undefined when it unmounts. */
export function bindLoanTabHomeTabSwitch(setter: SelectTab | null | undefined) {
  selectTab = setter
}

export const switchLoanTabHomeTab = (tab: LoanHomeTab) => selectTab?.(tab)

interface State {
  index?: number
  routes: { name: string; state?: State }[]
}
interface Navigator {
  getState(): State | undefined
  getParent?(): Navigator | undefined
}

function showsTabHome(state: State | undefined): boolean {
  const route = state?.routes[state.index ?? 0]
  return !!route && (route.name === LOAN_TAB_HOME_SCREEN || showsTabHome(route.state))
}

const leadsToTabHome = (navigator: Navigator | undefined): boolean =>
  !!navigator && (showsTabHome(navigator.getState()) || leadsToTabHome(navigator.getParent?.()))

/** Whether `navigation` belongs to the loan home with two tabs, or to a navigator inside it. */
export function isOnLoanTabHome(navigation: Navigation) {
  try {
    return leadsToTabHome(navigation as Navigator)
  } catch {
    return false
  }
}
