/*
 * Shows a pre-approved offer with its countdown, buttons, steps and quotes. usePageLoad runs the
 * query from the data hook, and the presence of a header section then decides between the offer,
 * the host's loader and the failure view. The main button starts the application flow, the second
 * one opens another landing. The exported component only wraps the inner one, so that the inner
 * one's hooks run inside LandingProviders.
 */
import { useHostLoader } from 'app/bridge/hostLoader'
import { isFastClick, usePageContainer } from 'app/utils'
import { Box, px, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { Image, useWindowDimensions } from 'react-native'
import { ProvideBy } from '../../../loan/components/ProvideBy'
import { Announcements, VersionDisplay } from '../../shared/components'
import {
  BusinessLoanPreLimitPageButtonType,
  BusinessLoanPreLimitPageClick,
  BusinessLoanPreLimitPageShow,
} from '../../shared/landingEvents'
import { trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'
import { usePageLoad } from '../../shared/usePageLoad'
import { LandingPage, LandingProviders } from '../components/LandingPage'
import { preCreditTopBackgroundScaledLayoutForWidth } from '../components/pictures'
import type { LandingProps } from '../model'
import { hasResult } from '../start/useLandingStart'
import {
  type PreCreditHome,
  useBusinessLoanPreApplication,
  useBusinessLoanPreForPreApply,
  useBusinessPreCreditPageState,
  useDailyOfferCountdown,
} from './hooks'
import {
  BackgroundImage,
  BottomCarousel,
  PreApplyActionButtons,
  PreApplyHero,
  PreApplyOfferCard,
  PreApplyStepsCard,
} from './PreApplyPageComponents'
import { PAGE_ICON_CONSTATNS } from './pictures'

const { GET_MY_LIMIT, I_WANT_MRORE } = BusinessLoanPreLimitPageButtonType

/**
 * Shown in this order. Both icon variants are kept here and the theme picks one at render, so the
 * list can stay outside the component.
 */
const STEPS = [
  { title: 'Confirm limit', icons: PAGE_ICON_CONSTATNS.CONFIRM_LIMIT },
  { title: 'Verify identity', icons: PAGE_ICON_CONSTATNS.VERIFY_IDENTITY },
  { title: 'Get money', icons: PAGE_ICON_CONSTATNS.GET_MONEY },
]

/** A component of its own, so that a tick does not re-render the page. */
function RunningOffer({ offer, heroImageUrl }: { offer: PreCreditHome['headerSection']; heroImageUrl: string }) {
  const { countdown } = useDailyOfferCountdown()
  // An empty amount shows "--" as well, because of ||. For the rate and the days only null or
  // undefined does, and an empty text stays empty.
  return (
    <PreApplyOfferCard
      amountText={offer?.totalCreditLimit || '--'}
      interestText={offer?.dailyRate ?? '--'}
      daysText={offer?.maxDays ?? '--'}
      countdown={countdown}
      heroImageUrl={heroImageUrl}
    />
  )
}

function BusinessLoanCreditPreApplyInner({ navigation }: LandingProps) {
  const isDarkMode = useTheme().theme === 'dark'
  // Follows the window, so the background is laid out again when the width changes, for instance
  // on rotation.
  const { width } = useWindowDimensions()
  const { fixedStatusBarTop = 0 } = usePageContainer()
  const look = useBusinessPreCreditPageState({ params: { isDarkMode } })
  const { headerSection, midSection, bottomSection, applyInfo, antiFraud, handleQueryProgressPageInfo } =
    useBusinessLoanPreForPreApply()
  // The offer shows as soon as it has loaded, even if the store that loads with it fails.
  const page = usePageLoad(navigation, handleQueryProgressPageInfo)
  // The data hook stores the offer before it waits for the other store, so this can be true while
  // page.isLoading still is. Content must therefore depend on this flag and not on the loading
  // state.
  const isShown = !!headerSection
  // Failure needs both: nothing to show and no load running. If a reload fails, the earlier offer
  // stays in the state, so the page keeps showing it instead of the failure view.
  const hasFailed = !isShown && !page.isLoading
  const { handleApplyNow, isProcessing } = useBusinessLoanPreApplication(navigation, applyInfo)

  // Ends as soon as the offer is there, even if the rest is still loading.
  useHostLoader(page.isLoading && !isShown)
  // The empty list records one show per mount; reloads and theme changes do not count again.
  useEffect(() => trackStandardPageShow(BusinessLoanPreLimitPageShow), [])

  // Records the click first, then returns the promise of the start, so the button's owner can wait
  // for it.
  const takeOffer = () => {
    trackStandardButtonClick(BusinessLoanPreLimitPageClick, GET_MY_LIMIT)
    return handleApplyNow()
  }
  const askForMore = () => {
    // Without this a double tap would be recorded twice and could open the next landing twice.
    if (isFastClick()) return
    trackStandardButtonClick(BusinessLoanPreLimitPageClick, I_WANT_MRORE)
    navigation.navigate('BusinessLoanCreditApplyCompt', { isDarkMode })
  }

  // The status bar's height is added outside px(), so only the 72 is scaled. With a bar of 24 the
  // hero starts at 24 + px(72).
  const backdrop = (
    <>
      <BackgroundImage
        imageUrl={look.backgroundImageUrl}
        style={preCreditTopBackgroundScaledLayoutForWidth(width, fixedStatusBarTop)}
      />
      <PreApplyHero iconsImageUrl={look.iconsImageUrl} absoluteTopPx={fixedStatusBarTop + px(72)} />
    </>
  )
  // If the application has a result, "View My Application" wins over the server's button text. The
  // hook passes the same hasResult check to press, so label and action agree; change them
  // together. The footer is hidden with display none rather than left out, so its components are
  // mounted from the start and only become visible with the offer.
  return (
    <LandingPage
      navigation={navigation}
      load={{ hasFailed, reload: page.reload }}
      backdrop={backdrop}
      antiFraud={antiFraud}
    >
      <Announcements page="PRE_APPLY" />
      {isShown && (
        <>
          <Image source={{ uri: look.titleImageUrl }} resizeMode="contain" style={{ width: '100%', height: px(60) }} />
          <RunningOffer offer={headerSection} heroImageUrl={look.heroImageUrl} />
          <PreApplyActionButtons
            noticeText={midSection?.tips}
            primaryText={(hasResult(applyInfo) ? 'View My Application' : midSection?.buttonText) || 'Get My Limit'}
            secondaryText={midSection?.secondButtonText || 'I Want More'}
            isPrimaryLoading={isProcessing}
            containerStyle={{ paddingHorizontal: px(16) }}
            onPressPrimary={takeOffer}
            onPressSecondary={askForMore}
          />
          <PreApplyStepsCard
            title="Get your money in 3 steps"
            steps={STEPS.map(({ title, icons }) => ({ title, icon: isDarkMode ? icons.DARK : icons.LIGHT }))}
          />
          <BottomCarousel header={bottomSection?.header} sectionList={bottomSection?.sectionList} />
        </>
      )}
      <Box paddingBottom="spacingX6" style={!isShown && { display: 'none' }}>
        <VersionDisplay />
        <ProvideBy />
      </Box>
    </LandingPage>
  )
}

/** The landing of a merchant with a pre-approved offer. */
export default function BusinessLoanCreditPreApplyWrapper(props: LandingProps) {
  // The providers must be outside: a component cannot read a context that it provides itself.
  return (
    <LandingProviders>
      <BusinessLoanCreditPreApplyInner {...props} />
    </LandingProviders>
  )
}
