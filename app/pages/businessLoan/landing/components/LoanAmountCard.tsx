/*
 * Shows a loan offer as a banner with the server's tip above a card with the terms, the action
 * button and the consent line. The application's status and the terms each have a preferred source
 * and a fallback, which are settled before anything is drawn. The status then goes to the action
 * area and also decides whether its button is enabled.
 */
import { Card } from 'app/components'
import { Box, useTheme } from 'design-kit'
import type { ApplyInfo, MidSectionV2, PrivilegeCell } from '../../api'
import { GradientWarningBanner } from '../../shared/components'
import { BusinessLoanPreUI } from '../../shared/landingConstants'
import { mapMidSectionV2DescListToPrivilegeSections } from '../../shared/landingData'
import { BusinessLoanApplyStatus } from '../../shared/status'
import { ConsentAgreement, type ConsentLinks } from './links'
import { PrivilegeFeatureGrid } from './PrivilegeFeatureGrid'
import { UnifiedActionArea } from './UnifiedActionArea'

interface Props extends ConsentLinks {
  midSectionV2?: MidSectionV2
  /** Used if `midSectionV2` has no terms. */
  midSectionData?: PrivilegeCell[]
  /** Used if `applyInfo` has no status. A text that is not a number counts as 0: under review. */
  queryApplyStatus?: number | string
  applyInfo?: ApplyInfo | null
  onApplyNow?: () => unknown
  isDarkMode?: boolean
}

/** The server's tip, the terms of the offer, and the merchant's next action. */
export function LoanAmountCard(props: Props) {
  const { midSectionV2, applyInfo, isDarkMode = false } = props
  const { spacing } = useTheme()
  // `??` passes over null and undefined only, so a status of 0 in `applyInfo` still wins over the
  // fallback.
  const told = applyInfo?.businessLoanStatus ?? props.queryApplyStatus
  // "3" becomes 3, while "" and "abc" become 0. A number stays as it is, and so does undefined,
  // which leaves the button disabled.
  const status = typeof told === 'string' ? Number(told) || 0 : told
  const terms = mapMidSectionV2DescListToPrivilegeSections(midSectionV2)

  // A tip of nothing but spaces counts as none for the card's margin. With a tip the card moves up
  // by 10, towards the banner; without one it keeps a normal distance.
  return (
    <Box zIndex={1} marginTop="spacingX8" marginBottom="spacingX6">
      <GradientWarningBanner
        variant="hero"
        message={midSectionV2?.tips}
        isDarkMode={isDarkMode}
        containerStyle={{
          width: 'auto',
          // The coin extends beyond the right edge of the tab.
          marginHorizontal: BusinessLoanPreUI.HERO_WARNING_MARGIN_HORIZONTAL,
          marginBottom: spacing.spacingX2,
        }}
      />
      <Card
        alignItems="center"
        marginHorizontal="spacingX8"
        style={{ marginTop: midSectionV2?.tips?.trim() ? -10 : spacing.spacingX4 }}
      >
        <PrivilegeFeatureGrid sections={terms.length ? terms : props.midSectionData} isDarkMode={isDarkMode} />
        <UnifiedActionArea
          applyStatus={status}
          buttonText={applyInfo?.buttonText ?? 'Apply Now'}
          buttonDisabled={status !== BusinessLoanApplyStatus.NOT_ACTIVATED}
          onButtonPress={props.onApplyNow}
        />
        <ConsentAgreement
          visible={applyInfo?.showAgreement}
          onShowAgreement={props.onShowAgreement}
          onShowPrivacyPolicy={props.onShowPrivacyPolicy}
        />
      </Card>
    </Box>
  )
}
