/*
 * Holds no state: the tick props go straight to the box, so the parent decides whether the terms
 * count as accepted.
 */
import { TermsBox, TermsLink, type Tick } from 'app/components/savings'

export const Terms = (tick: Tick) => (
  <TermsBox {...tick}>
    {'I accept the '}
    <TermsLink
      linkDescribe="Terms and Conditions for Wisegain Service"
      link="/#/protocol/partner/agreement?version=Terms-and-Conditions-for-Wisegain-Service&title=Wisegain%20Service&ignoreRouter"
      style={{ textDecorationLine: 'underline' }}
    />
  </TermsBox>
)
