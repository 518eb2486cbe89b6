/*
 * Lays out the offer's title, amount and privileges from the landing's data, then picks one form
 * for the next action. An application in review or rejected gets a strip that cannot be pressed if
 * it leads nowhere. Every other case goes to the action area, which chooses between button and
 * card by the same status. Its button can be pressed only for NOT_ACTIVATED, while its cards
 * ignore that flag.
 */
import { Card, RichTextRenderer } from 'app/components'
import { counted } from 'app/utils'
import { Box, px, useTheme } from 'design-kit'
import type { useBusinessLoanPre } from '../../shared/landingData'
import { BusinessLoanApplyStatus } from '../../shared/status'
import { headlineOf } from '../model'
import { useConsentLinks } from '../policyPages'
import { ConsentAgreement } from './links'
import { PrivilegeFeatureGrid } from './PrivilegeFeatureGrid'
import { LoanAmountDisplay, LoanCardTitle } from './titles'
import { RejectedStatusCard, ReviewStatusCard, UnifiedActionArea } from './UnifiedActionArea'

const { NOT_ACTIVATED, CREDIT_REVIEW, CREDIT_REJECTED, COOLING_PERIOD, PDF_REVIEW } = BusinessLoanApplyStatus

interface Props {
  landing: ReturnType<typeof useBusinessLoanPre>
  onPress: () => void
}

/** The older landing's amount and terms, and the merchant's next action. */
export function OfferCard({ landing, onPress }: Props) {
  const { colors, theme } = useTheme()
  const consentLinks = useConsentLinks()
  const { queryApplyStatus: status, queryRemainingDate: days, applyInfo, applyId } = landing
  const { title, amount } = headlineOf(landing.headerSectionData)
  const isUnderReview = status === CREDIT_REVIEW || status === PDF_REVIEW
  // PDF_REVIEW has to count here whatever the record says: the action area has no card for it and
  // would show a button. A missing applyId also leads nowhere, but a missing buttonCanClick does
  // not, since only an explicit false counts.
  const leadsNowhere = status === PDF_REVIEW || applyInfo?.buttonCanClick === false || !applyId
  // Used only for review and rejected, so "not under review" means rejected here.
  const Strip = isUnderReview ? ReviewStatusCard : RejectedStatusCard
  // Shown only in COOLING_PERIOD and only if the record brings no button text. Zero days gives the
  // second sentence.
  const coolingText = days > 0 ? `Apply again in ${counted(days, 'day')}` : 'You cannot apply at the moment'
  const note = { color: colors.colorTextNormal, fontSize: px(12), lineHeight: px(18), textAlign: 'center' } as const

  return (
    <Card marginHorizontal="spacingX8">
      <LoanCardTitle title={title} />
      <LoanAmountDisplay amount={amount} />
      <PrivilegeFeatureGrid sections={landing.midSectionData} isDarkMode={theme === 'dark'} />
      {(isUnderReview || status === CREDIT_REJECTED) && leadsNowhere ? (
        <Strip message={applyInfo?.buttonText || undefined} />
      ) : (
        <Box marginVertical="spacingX4">
          <UnifiedActionArea
            applyStatus={status}
            buttonText={applyInfo?.buttonText || (status === COOLING_PERIOD ? coolingText : undefined)}
            buttonDisabled={status !== NOT_ACTIVATED}
            onButtonPress={onPress}
          />
        </Box>
      )}
      {isUnderReview && (
        <RichTextRenderer
          htmlContent={landing.supportContent}
          textStyle={note}
          linkStyle={theme === 'dark' && { color: colors.colorLink }}
        />
      )}
      <ConsentAgreement visible={applyInfo?.showAgreement} {...consentLinks} />
    </Card>
  )
}
