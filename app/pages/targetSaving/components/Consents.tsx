/*
 * Tracks which terms the member has ticked, and draws a checkbox for each. `useConsents` derives
 * the list from the page's own terms and the chosen payout, and holds the ticks. `Consents` draws
 * that state and writes back to it, and the page calls `check` before it submits.
 */
import RNBridge from 'app/bridge'
import { TermsBox, TermsLink } from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { Box } from 'design-kit'
import { useState } from 'react'
import { isFixedPayout } from '../model'
import type { PayoutCode } from '../types'

// UNCONFIRMED(web pages): both addresses.
const TERMS = {
  target: { title: 'Target Savings Terms & Conditions', link: '/h5/conditions/ng/target-savings', refusal: ACCEPT_TC },
  fixed: {
    title: 'Fixed Savings Terms & Conditions',
    link: '/h5/conditions/ng/fixed-savings',
    refusal: 'Please accept the Fixed Savings Terms & Conditions',
  },
}

type Terms = keyof typeof TERMS

/** The terms that a page needs: its own, and those of fixed savings if the payout goes there. */
export function useConsents(own: Terms[], payout: PayoutCode | undefined) {
  // Terms without an entry count as not accepted. A tick for the fixed terms survives a switch to
  // another payout and back, as only `asked` depends on the payout.
  const [accepted, setAccepted] = useState<Partial<Record<Terms, boolean>>>({})
  const asked: Terms[] = isFixedPayout(payout) ? [...own, 'fixed'] : own
  return {
    asked,
    accepted,
    setAccepted,
    /** Shows a toast for the first terms that are not accepted. */
    check() {
      // Follows the order of `asked`: if only the second of two terms is ticked, the toast is
      // about the first.
      const missing = asked.find(terms => !accepted[terms])
      if (missing) RNBridge.showShortToast(TERMS[missing].refusal)
      return !missing
    },
  }
}

export function Consents({ consents }: { consents: ReturnType<typeof useConsents> }) {
  const { asked, accepted, setAccepted } = consents
  return asked.map(terms => (
    <Box key={terms} marginBottom="spacingX6">
      <TermsBox checked={accepted[terms]} onChange={isAccepted => setAccepted({ ...accepted, [terms]: isAccepted })}>
        {'I have read and agreed to the '}
        <TermsLink
          linkDescribe={TERMS[terms].title}
          link={TERMS[terms].link}
          params={{ extra_title: 'Terms and Conditions' }}
        />
      </TermsBox>
    </Box>
  ))
}
