/*
 * Makes screens that show only a blank background and, once mounted, hand over to the common
 * agreement page with their own title and agreement type.
 */
import type { Navigation } from 'app/bridge'
import { AgreementType, LOAN_PRODUCT } from 'app/constants'
import { Box } from 'design-kit'
import { useEffect } from 'react'

/** A name by which sheets link to an agreement of the member's. */
const agreement = (title: string, type: string) =>
  function Agreement({ navigation }: { navigation: Navigation }) {
    useEffect(() => {
      const params = { showTitle: true, title, agreementTypes: [type], loanProduct: LOAN_PRODUCT.CASH_LOAN }
      // `replace` takes this screen off the stack; with a push, going back would land on the blank
      // page.
      navigation.replace('AgreementCommonPage', params)
    }, [])
    return <Box flex={1} backgroundColor="colorBackgroundWhite" />
  }

export const TermsAndConditions = agreement('Terms & Conditions', AgreementType.TERMS_AND_CONDITIONS)
export const PrivacyPolicy = agreement('Privacy Policy', AgreementType.PRIVACY_AGREEMENT)
