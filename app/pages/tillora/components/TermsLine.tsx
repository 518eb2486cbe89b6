/*
 * Draws a consent sentence with a tick box: link and service fill in the sentence, and the tick's
 * own props pass through to TermsBox, so the caller holds the state.
 */
import { TermsBox, TermsLink, type Tick } from 'app/components/savings'
import { TERMS_CONDITIONS } from 'app/constants'

export const TILLORA_TERMS = '/h5/conditions/ng/tillora?showTitle=true'

interface TermsLineProps extends Tick {
  link: string
  /** The service that the terms are for. */
  service: string
}

export const TermsLine = ({ link, service, ...tick }: TermsLineProps) => (
  <TermsBox {...tick}>
    I have read and agree to the
    <TermsLink link={link} linkDescribe={TERMS_CONDITIONS} />
    for {service}.
  </TermsBox>
)
