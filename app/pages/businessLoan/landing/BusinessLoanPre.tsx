/*
 * Loads the state of a merchant's application and shows the offer that goes with it, above the
 * FAQ. The screen first reads the page data into a store, and the offer appears once this load has
 * succeeded. A press on the offer reports one event, chosen by the status, and then hands over to
 * the application flow. The loading state also drives the host's loader, and the failure view
 * comes from the surrounding page frame.
 */
import { useHostLoader } from 'app/bridge/hostLoader'
import { HOST_PAGE_COMES } from 'app/pages/loan/credit/useHandOver'
import { useOneAtATime, usePause } from 'app/utils'
import { Box, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { ProvideBy } from '../../loan/components/ProvideBy'
import { useBusinessLoanApplication } from '../shared/apply'
import { useBusinessLoanPageState, useBusinessLoanPre } from '../shared/landingData'
import { useBusinessLoanPreTracking } from '../shared/landingEvents'
import { shouldNavigateToResubmit, shouldNavigateToReview } from '../shared/status'
import { useBusinessLoanPageStore } from '../shared/stores/pages'
import { usePageLoad } from '../shared/usePageLoad'
import { BackgroundImage, FeatureList, PageTitleImage } from './components'
import { Faq } from './components/Faq'
import { LandingPage, LandingProviders } from './components/LandingPage'
import { OfferCard } from './components/OfferCard'
import type { LandingProps } from './model'

/** What analysts call the landing with one button. */
const PAGE_VERSION = 'VERSION_A'

function BusinessLoanPre({ navigation, onRetry }: LandingProps) {
  const isDarkMode = useTheme().theme === 'dark'
  const { backgroundImageUrl } = useBusinessLoanPageState({ params: { isDarkMode } })
  const { run } = useOneAtATime()
  const pause = usePause()
  const landing = useBusinessLoanPre()
  const { handleApplyNow } = useBusinessLoanApplication(navigation)
  const tracking = useBusinessLoanPreTracking()
  const status = landing.queryApplyStatus

  // The stores outlive the screen, so their data only shows after this screen has loaded it.
  const page = usePageLoad(navigation, async () => {
    // A reply without `applyInfo` is made to reject, so it is handled like a failed request and no
    // offer shows.
    const { applyInfo } = await useBusinessLoanPageStore.getState().readPageData()
    if (!applyInfo) throw new Error('The reply does not tell where the application stands')
    return applyInfo
  })
  const isShown = !!page.data
  useHostLoader(page.isLoading)

  // Only `isShown` is a dependency, so a later change of the status does not report a second page
  // view. The event carries the status of the render in which the data arrived.
  useEffect(() => {
    if (isShown) tracking.trackPageShowWithStatus(status, PAGE_VERSION)
  }, [isShown])

  // The pause is awaited inside `run`, so the action ends only after it, not as soon as
  // `handleApplyNow` resolves.
  const act = () =>
    void run(async () => {
      // The event goes out before the navigation starts. A status that is neither review nor
      // resubmit counts as a click on "apply".
      if (shouldNavigateToReview(status)) tracking.trackReviewClick()
      else if (shouldNavigateToResubmit(status)) tracking.trackResubmitClick()
      else tracking.trackApplyClick(PAGE_VERSION)
      await handleApplyNow()
      await pause(HOST_PAGE_COMES)
    })

  return (
    <LandingPage
      navigation={navigation}
      load={page}
      onRetry={onRetry}
      backdrop={<BackgroundImage imageUrl={backgroundImageUrl} />}
      isBackdropPale
    >
      <PageTitleImage isDarkMode={isDarkMode} marginTop={0} />
      {isShown && (
        <>
          <OfferCard landing={landing} onPress={act} />
          <FeatureList
            title="Why Kovalo Business Loan"
            bottomSectionData={landing.bottomSectionData}
            processingSections={landing.processingSections}
          />
        </>
      )}
      {/* These two load beside the offer, and wait for it unseen. */}
      <Box style={!isShown && { display: 'none' }}>
        <Box paddingHorizontal="spacingX8" paddingBottom="spacingX6">
          <Faq onOpen={() => tracking.trackFaqClick(status)} />
        </Box>
        <ProvideBy />
      </Box>
    </LandingPage>
  )
}

/** The older landing: the merchant applies in the host's own credit flow. */
export default function BusinessLoanPreWrapper(props: LandingProps) {
  // The providers are in a wrapper because a component's own hooks cannot read a context that it
  // renders itself.
  return (
    <LandingProviders>
      <BusinessLoanPre {...props} />
    </LandingProviders>
  )
}
