/*
 * Shows what the search for pop-ups found: either an alert or the multi-loan offer, told apart by
 * the 'alert' key. Both hand their work to onAction; claiming the offer passes on its loan
 * product.
 */
import type { Navigation } from 'app/bridge'
import { useEffect } from 'react'
import type { LoanHomeAlertContext } from '../../actions/borrow'
import { MultiLoanHomePrivilegeSheet } from './components/MultiLoanHomePrivilegeSheet'
import { markAsSeen, type PopUp } from './findPopUp'
import { type AlertCallbacks, ShowLoanHomeAlert } from './LoanHomeAlertView'

interface LoanHomePopUpProps extends LoanHomeAlertContext, AlertCallbacks {
  popUp: PopUp
  navigation: Navigation
  onMultiLoanClaim(loanProduct: string): void
}

export function LoanHomePopUp(props: LoanHomePopUpProps) {
  const { popUp, navigation, onClose, onAction, onMultiLoanClaim, ...context } = props
  // Runs after the alert has rendered, and again only for a new popUp object, so other re-renders
  // send no second mark. The multi-loan offer is not marked.
  useEffect(() => {
    if ('alert' in popUp) void markAsSeen(popUp.alert.type)
  }, [popUp])

  if ('alert' in popUp) {
    return (
      <ShowLoanHomeAlert
        {...popUp.alert}
        navigation={navigation}
        context={context}
        onClose={onClose}
        onAction={onAction}
      />
    )
  }
  return (
    <MultiLoanHomePrivilegeSheet
      visible
      info={popUp.multiLoan}
      isDark={context.isDarkMode}
      onClose={onClose}
      onClaim={() => onAction(() => onMultiLoanClaim(popUp.loanProduct))}
    />
  )
}
