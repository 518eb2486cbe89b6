import { StackActions } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { LOAN_TAB_HOME_SCREEN } from './constants'

/** The loan homes of this layer, by route name. */
export const LOAN_HOME_SCREENS = [LOAN_TAB_HOME_SCREEN, 'LoanHome']

/** Goes back to the lowest loan home beneath the screen on top, with the parameters it had. Tells whether there is one. */
export function popToLoanHome(navigation: Pick<Navigation, 'getState' | 'dispatch'>): boolean {
  try {
    const { routes, index } = navigation.getState()
    const home = routes.findIndex(({ name }) => LOAN_HOME_SCREENS.includes(name))
    if (home < 0 || home >= index) return false
    navigation.dispatch(home === 0 ? StackActions.popToTop() : StackActions.pop(index - home))
    return true
  } catch {
    return false
  }
}
