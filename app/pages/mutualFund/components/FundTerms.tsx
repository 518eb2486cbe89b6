import { TermsLink, TILLORA_TERMS } from 'app/components/savings'
import { FUND_TERMS } from '../constants'

/** The sentence of a `TermsBox`. Set `withTillora` for a payout that opens a Tillora account. */
export const FundTerms = ({ withTillora }: { withTillora?: boolean }) => (
  <>
    I have read and agreed to
    <TermsLink link={FUND_TERMS} linkDescribe=" Terms and Conditions for Mutual Funds Service " />
    {withTillora && (
      <>
        and
        <TermsLink link={TILLORA_TERMS} linkDescribe=" Terms and Conditions for Tillora " />
      </>
    )}
  </>
)
