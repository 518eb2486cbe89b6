/*
 * Lays out the credit limit page from props alone: the page container and its bottom line are
 * there from the start, and the landing joins them after the first load. Inside the landing either
 * the limit card with its button or a retry is shown, depending on whether onRetry was passed. The
 * data and the actions belong to the caller.
 */
import { LoadFailed } from 'app/components'
import { getScrollViewProps, usePageContainer } from 'app/utils'
import { Box, PageContainer, type Theme, useStatusBarHeight, useTheme } from 'design-kit'
import { ScrollView } from 'react-native'
import { ProvideBy } from '../../../../loan/components/ProvideBy'
import {
  BUSINESS_LOAN_ANNOUNCEMENT_MARQUEE_INSTANCE_IDS,
  BusinessLoanAnnouncementMarquee,
  NavigationBar,
  VersionDisplay,
} from '../../../shared/components'
import type { LimitAction, LimitHeader, Requirements } from '../model'
import { BackgroundGradient } from './backgrounds'
import { FeatureList } from './FeatureList'
import { LoanAmountCard } from './LoanAmountCard'
import { LoanButton } from './LoanButton'

interface Props {
  headerSectionData?: LimitHeader
  midSectionData?: LimitAction
  bottomSectionData?: Requirements
  marqueeMessages: string[]
  /**
   * LoanButton waits for this promise and keeps the button disabled until it settles.
   */
  onApplyNow: () => Promise<unknown>
  onShowRecord: () => void
  onBack: () => void
  onCustomerService: () => void
  /** Only passed if nothing could be loaded. */
  onRetry?: () => unknown
  /**
   * Disables the button as well, for work that did not start with a press on it.
   */
  isProcessing: boolean
  /** The first load has ended, successfully or not. */
  isInitialized: boolean
  /**
   * Holds the landing back even after the first load, for as long as isInitializing is true.
   */
  loading?: { isInitializing: boolean }
  theme?: Theme
  isDarkMode: boolean
}

/**
 * A separate component, so its parts mount when the landing is first shown. The gradient is made
 * taller by the status bar's height, because the page draws beneath a transparent bar.
 */
function Landing(props: Props & { theme: Theme }) {
  // The presence of onRetry is the sign of a failed load. The requirements stay outside that
  // choice, but FeatureList draws nothing without items.
  const { isDarkMode, onRetry, theme } = props
  return (
    <>
      <BackgroundGradient isDarkMode={isDarkMode} height={180 + useStatusBarHeight()} />
      <NavigationBar
        title="Credit Limit"
        titleAlign="left"
        theme={theme}
        onBack={props.onBack}
        onShowRecord={props.onShowRecord}
        onCustomerService={props.onCustomerService}
      />
      <ScrollView {...getScrollViewProps()}>
        <BusinessLoanAnnouncementMarquee
          instanceId={BUSINESS_LOAN_ANNOUNCEMENT_MARQUEE_INSTANCE_IDS.CREDIT_LIMIT}
          messages={props.marqueeMessages}
        />
        {onRetry ? (
          <LoadFailed onRetry={onRetry} />
        ) : (
          <>
            <LoanAmountCard headerSectionData={props.headerSectionData} />
            <LoanButton
              data={props.midSectionData}
              disabled={props.isProcessing}
              isDarkMode={isDarkMode}
              buttonColor="colorTextMain"
              buttonDisabledColor="colorPrimaryDisabled"
              textColor="colorBackgroundWhite"
              textDisabledColor="colorBackgroundWhite"
              onConfirmClick={props.onApplyNow}
            />
          </>
        )}
        <FeatureList bottomSectionData={props.bottomSectionData} />
        <Box marginBottom="spacingX2">
          <VersionDisplay />
        </Box>
      </ScrollView>
    </>
  )
}

export function BusinessLoanCreditLimitPresenter(props: Props) {
  const current = useTheme()
  // A bottom inset of 0 counts as missing further down, where || puts 12 in its place.
  const { fixedButtonBottom } = usePageContainer()
  const theme = props.theme ?? current
  // Shared by the content and the bottom bar, so that no seam shows between them.
  const ground = { backgroundColor: theme.colors.colorBackgroundGray }
  const isShown = props.isInitialized && !props.loading?.isInitializing

  return (
    <PageContainer
      statusBar={{ barStyle: 'dark-content', translucent: true, backgroundColor: 'transparent' }}
      contentStyle={ground}
      navigatorBottom={{
        // Rendered from the start and just told to hide, so it appears together with the landing.
        render: () => <ProvideBy isHidden={!isShown} />,
        style: [ground, { paddingBottom: fixedButtonBottom || 12 }],
      }}
    >
      {isShown && <Landing {...props} theme={theme} />}
    </PageContainer>
  )
}
