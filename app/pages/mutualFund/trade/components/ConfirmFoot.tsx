import RNBridge from 'app/bridge'
import { useConsent } from 'app/components'
import { PageFoot, TermsBox, TILLORA_TERMS } from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { Button, type ButtonProps } from 'design-kit'
import { FundTerms } from '../../components/FundTerms'
import { FUND_TERMS } from '../../constants'

const OWN = [FUND_TERMS]

/** The terms of an order. Those for funds are ticked from the start; with Tillora's, the member has to tick them. */
export function useFundConsent(withTillora = false) {
  const [isAccepted, setIsAccepted] = useConsent(withTillora ? [...OWN, TILLORA_TERMS] : OWN, OWN)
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
