import RNBridge from 'app/bridge'
import { PageFoot, TermsBox } from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { Button, type ButtonProps } from 'design-kit'
import { useState } from 'react'
import { FundTerms } from '../../components/FundTerms'

/** The terms of an order, which are ticked from the start. */
export function useFundConsent(withTillora = false) {
  const [isAccepted, setIsAccepted] = useState(true)
  return {
    withTillora,
    isAccepted,
    setIsAccepted,
    /** Returns whether the terms are ticked, and shows a toast if not. */
    check() {
      if (!isAccepted) RNBridge.showShortToast(ACCEPT_TC)
      return isAccepted
    },
  }
}

/** The terms above the button of a form. */
export const ConfirmFoot = ({ consent, ...button }: ButtonProps & { consent: ReturnType<typeof useFundConsent> }) => (
  <PageFoot>
    <TermsBox checked={consent.isAccepted} onChange={consent.setIsAccepted}>
      <FundTerms withTillora={consent.withTillora} />
    </TermsBox>
    <Button block title="Confirm" {...button} />
  </PageFoot>
)
