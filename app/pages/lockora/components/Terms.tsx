/*
 * Builds the consent line with its links to the terms and the privacy policy. Whatever belongs to
 * the tick is handed on to `TermsBox`, so the caller keeps that state.
 */
import { TermsBox, TermsLink, TILLORA_TERMS, type Tick } from 'app/components/savings'
import { TERMS_CONDITIONS } from 'app/constants'

interface TermsProps extends Tick {
  /** The text between the two links. */
  joiner?: string
  /** For a payout that opens a Tillora account. */
  withTillora?: boolean
}

/**
 * `withTillora` adds a third link, introduced by ", and", after the privacy policy.
 */
export const Terms = ({ joiner = 'and', withTillora, ...tick }: TermsProps) => (
  <TermsBox {...tick}>
    I Confirm to accept
    <TermsLink
      linkDescribe={TERMS_CONDITIONS}
      link="/tillora/agreement?version=saving/lockora-terms-and-conditions&title=Terms%20and%20Conditions"
    />
    {joiner}
    <TermsLink
      linkDescribe=" Privacy Policy"
      link="/#/protocol/partner/agreement?version=VOZO-Privacy-Policy&title=Privacy%20Policy"
    />
    {withTillora && (
      <>
        , and
        <TermsLink link={TILLORA_TERMS} linkDescribe=" Terms and Conditions for Tillora" />
      </>
    )}
  </TermsBox>
)
