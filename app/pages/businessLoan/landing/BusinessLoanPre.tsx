import RNBridge, { useOnPageResume } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { GlobalModalContainer } from 'app/dialogs'
import { useLoad } from 'app/request'
import {
  getAmountWithCurrency,
  getScrollViewProps,
  useOneAtATime,
  useOnRefocus,
  usePageContainer,
  usePause,
} from 'app/utils'
import { Box, PageContainer, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { ScrollView } from 'react-native'
import { ProvideBy } from '../../loan/components/ProvideBy'
import { CreditManagerProvider } from '../../loan/credit/route/CreditManagerProvider'
import { useBusinessLoanApplication } from '../shared/apply'
import { CommonConfigProvider } from '../shared/CommonConfigProvider'
import { HeroBackdrop, NavigationBar, PreLandingHero } from '../shared/components'
import { useBusinessLoanPre } from '../shared/landingData'
import { useBusinessLoanPreTracking } from '../shared/landingEvents'
import { shouldNavigateToResubmit, shouldNavigateToReview } from '../shared/status'
import { Benefits } from './components/Benefits'
import { Faq } from './components/Faq'
import { OfferCard } from './components/OfferCard'
import { DEFAULT_LOAN_AMOUNT, type LandingProps } from './model'

/** What analysts call the landing with one button. */
const PAGE_VERSION = 'VERSION_A'
/** The button rests this long, in ms, while the next page comes over it. */
const NEXT_PAGE_COMES = 1000

function BusinessLoanPre({ navigation }: LandingProps) {
  const theme = useTheme()
  const isDarkMode = theme.theme === 'dark'
  const { fixedButtonBottom } = usePageContainer()
  const { run } = useOneAtATime()
  const pause = usePause()
  const landing = useBusinessLoanPre()
  const { handleApplyNow } = useBusinessLoanApplication(navigation)
  const tracking = useBusinessLoanPreTracking()
  const { headerSectionData: header, queryApplyStatus: status } = landing

  // The stores outlive the screen: what they hold shows only once this screen has read it.
  const page = useLoad(async () => {
    const { applyInfo } = await landing.handleQueryProgressPageInfo()
    if (!applyInfo) throw new Error('The reply does not tell where the application stands')
    return applyInfo
  })
  const isShown = !!page.data
  useOnPageResume(page.refresh)
  useOnRefocus(page.refresh)

  useEffect(() => {
    if (isShown) tracking.trackPageShowWithStatus(status, PAGE_VERSION)
  }, [isShown])

  const act = () =>
    void run(async () => {
      if (shouldNavigateToReview(status)) tracking.trackReviewClick()
      else if (shouldNavigateToResubmit(status)) tracking.trackResubmitClick()
      else tracking.trackApplyClick(PAGE_VERSION)
      await handleApplyNow()
      await pause(NEXT_PAGE_COMES)
    })

  const hasHero = !page.hasFailed
  return (
    <PageContainer
      statusBar={{
        barStyle: hasHero || isDarkMode ? 'light-content' : 'dark-content',
        backgroundColor: 'transparent',
        translucent: true,
      }}
      style={{ backgroundColor: theme.colors.colorBackgroundGray }}
    >
      {hasHero && <HeroBackdrop isDarkMode={isDarkMode} />}
      <NavigationBar
        title="Business Loan"
        theme={theme}
        showRecord={false}
        backIconColor={hasHero ? theme.colors.iconWhite : undefined}
        onBack={() => RNBridge.pop(navigation)}
      />
      {page.hasFailed ? (
        <LoadFailed onRetry={page.reload} />
      ) : (
        <ScrollView {...getScrollViewProps({ contentContainerStyle: { paddingBottom: fixedButtonBottom } })}>
          {isShown && (
            <>
              <PreLandingHero
                title={header?.title || 'Loan amount up to'}
                amount={header?.totalCreditLimit || getAmountWithCurrency(DEFAULT_LOAN_AMOUNT * 100, true, 0)}
                isDarkMode={isDarkMode}
              />
              <Box gap="spacingX6" paddingHorizontal="spacingX8">
                <OfferCard landing={landing} onPress={act} />
                <Benefits
                  items={landing.bottomSectionData?.length ? landing.bottomSectionData : landing.processingSections}
                />
              </Box>
            </>
          )}
          {/* These two load beside the offer, and wait for it unseen. */}
          <Box style={!isShown && { display: 'none' }}>
            <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6">
              <Faq onOpen={() => tracking.trackFaqClick(status)} />
            </Box>
            <ProvideBy />
          </Box>
        </ScrollView>
      )}
    </PageContainer>
  )
}

/** The older landing: the merchant applies in the host's own credit flow. */
export default function BusinessLoanPreWrapper(props: LandingProps) {
  return (
    <CreditManagerProvider>
      <GlobalModalContainer>
        <CommonConfigProvider>
          <BusinessLoanPre {...props} />
        </CommonConfigProvider>
      </GlobalModalContainer>
    </CreditManagerProvider>
  )
}
