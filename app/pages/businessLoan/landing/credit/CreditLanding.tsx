/*
 * Draws the credit landing: a hero, a card with the loan amount and main button, a feature list,
 * and a drawer in which the merchant can estimate their limit. The page load fills the stores,
 * useBusinessLoanPreV2 reads them back, and the sections stay hidden until that load has
 * succeeded. The card and the drawer share one apply action, which closes the drawer first if it
 * is open and then hands over to handleApplyNow. The default export wraps the page in
 * LandingProviders, so the hooks of the inner component run beneath them.
 */
import { useHostLoader } from 'app/bridge/hostLoader'
import { AddressDataService } from 'app/pages/loan/api/addressDataService'
import { useOneAtATime, usePause } from 'app/utils'
import { Box, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { ProvideBy } from '../../../loan/components/ProvideBy'
import { Announcements, VersionDisplay } from '../../shared/components'
import { resolveBusinessLoanCreditLandingPageVersion } from '../../shared/landingData'
import { useBusinessLoanPreTracking } from '../../shared/landingEvents'
import { BusinessLoanApplyStatus, shouldNavigateToResubmit, shouldNavigateToReview } from '../../shared/status'
import { useBusinessLoanApplicationStore } from '../../shared/stores/application'
import { useBusinessLoanApplyPageStore } from '../../shared/stores/pages'
import { usePageLoad } from '../../shared/usePageLoad'
import { CheckLimitTextLink, FeatureList, HeroBackdrop, LoanAmountCard, PreLandingHero } from '../components'
import { LandingPage, LandingProviders } from '../components/LandingPage'
import { headlineOf, type LandingProps } from '../model'
import { useConsentLinks } from '../policyPages'
import BusinessLoanAssessmentDrawer from './assessment/BusinessLoanAssessmentDrawer'
import { useBusinessLoanApplicationV2, useBusinessLoanPreV2 } from './hooks'

const { NOT_ACTIVATED } = BusinessLoanApplyStatus

/** In ms. iOS shows no window while another one leaves. */
const DRAWER_LEAVES = 400

function BusinessLoanPreInner({ navigation, route, onRetry }: LandingProps) {
  const isDarkMode = useTheme().theme === 'dark'
  const { run } = useOneAtATime()
  const pause = usePause()
  const [isAssessing, setIsAssessing] = useState(false)
  const tracking = useBusinessLoanPreTracking()
  const consentLinks = useConsentLinks()
  const landing = useBusinessLoanPreV2()
  const { handleApplyNow, isProcessing } = useBusinessLoanApplicationV2(navigation, {
    preVerifyChannelEnum: route.params?.channelEnum,
  })
  // The card would read the empty text as "under review".
  const status = landing.queryApplyStatus === '' ? NOT_ACTIVATED : landing.queryApplyStatus
  const version = resolveBusinessLoanCreditLandingPageVersion(landing.midSectionV2)

  // The stores outlive the screen, so their data only shows after this screen has loaded it.
  const page = usePageLoad(navigation, async () => {
    const { applyInfo, headerSection } = await useBusinessLoanApplyPageStore.getState().readPageData()
    // A reply needs only one of the two parts. A header without applyInfo is a valid landing for a
    // merchant with no application, while a reply with neither fails the load.
    if (!applyInfo && !headerSection) throw new Error('The reply holds no landing')
    // An applyInfo kept from an earlier visit could otherwise still decide the status and the
    // button. After the reset the status is empty, which the mapping above turns into
    // NOT_ACTIVATED.
    if (!applyInfo) useBusinessLoanApplicationStore.getState().reset()
    // The content itself is read from the stores, so the load only has to return something truthy
    // for isShown.
    return true
  })
  const isShown = !!page.data
  useHostLoader(page.isLoading)

  // The void keeps the effect from returning a value, which React would take for a cleanup
  // function.
  useEffect(() => void AddressDataService.clearCache(), [])
  // Depends on isShown alone, so a later change of status or version does not report the page
  // again. Both values come from the render in which the content first shows.
  useEffect(() => {
    if (isShown) tracking.trackPageShowWithStatus(status, version)
  }, [isShown])

  // Used by the card and by the result in the drawer. The click is tracked by status before
  // anything else happens, and all of it goes through run, so tracking and closing belong to the
  // same guarded press as the application.
  const apply = () =>
    run(async () => {
      if (shouldNavigateToReview(status)) tracking.trackReviewClick()
      else if (shouldNavigateToResubmit(status)) tracking.trackResubmitClick()
      else tracking.trackApplyClick(version)
      // Coming from the drawer, the press waits 400 ms after closing it, because handleApplyNow
      // may open a dialog of its own. From the card isAssessing is false and there is no wait.
      if (isAssessing) {
        setIsAssessing(false)
        await pause(DRAWER_LEAVES)
      }
      await handleApplyNow()
    })

  const assess = () => {
    tracking.trackCheckLimitClick(version)
    setIsAssessing(true)
  }

  return (
    <LandingPage
      navigation={navigation}
      load={page}
      onRetry={onRetry}
      backdrop={<HeroBackdrop isDarkMode={isDarkMode} />}
      antiFraud={isShown ? landing.antiFraud : undefined}
    >
      <Announcements page="CREDIT_APPLY" />
      {isShown && (
        <>
          <PreLandingHero {...headlineOf(landing.headerSectionData)} isDarkMode={isDarkMode} />
          <LoanAmountCard
            {...consentLinks}
            midSectionV2={landing.midSectionV2}
            midSectionData={landing.midSectionData}
            applyInfo={landing.applyInfo}
            queryApplyStatus={status}
            isDarkMode={isDarkMode}
            onApplyNow={apply}
          />
          {status === NOT_ACTIVATED && (
            <CheckLimitTextLink
              linkText="Check my limit"
              disabled={isProcessing}
              style={{ marginTop: 0 }}
              onPress={assess}
            />
          )}
          <FeatureList title="Why Kovalo Business Loan" bottomSectionData={landing.bottomSectionData} />
        </>
      )}
      <Box paddingBottom="spacingX6" style={!isShown && { display: 'none' }}>
        <VersionDisplay />
        <ProvideBy />
      </Box>
      <BusinessLoanAssessmentDrawer visible={isAssessing} onClose={() => setIsAssessing(false)} onApply={apply} />
    </LandingPage>
  )
}

/** The newer landing for credit: the merchant may assess themselves, and applies within the layer. */
export default function BusinessLoanPreWrapper(props: LandingProps) {
  return (
    <LandingProviders>
      <BusinessLoanPreInner {...props} />
    </LandingProviders>
  )
}
