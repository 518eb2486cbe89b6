/*
 * Lays out the frame that the business-loan pages share, from the status bar down to the foot.
 * `Frame` combines three sources: what `resolveAutoConfig` derives from the props, the look that
 * the status bar manager gives for the kind of page and theme, and the caller's explicit props.
 * Which source wins differs from field to field, so check the order of each `??` before changing
 * one. The exported containers wrap `Frame` in the provider, and the variants at the end only fix
 * the kind of page.
 */
import { NavigationContext } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { withDarkMode } from 'app/components'
import { getScrollViewProps, useNavigationBar, usePageContainer } from 'app/utils'
import { Box, PageContainer, useTheme } from 'design-kit'
import { type ReactNode, type Ref, use } from 'react'
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { BusinessInformationErrorCard, CustomerService } from '../../shared/components'
import { type AutoConfigProps, resolveAutoConfig } from './autoConfig'
import { CommonRouteNodeSteps, type RouteNodeStepsProps } from './CommonRouteNodeSteps'
import { BusinessLoanStatusBarManager, type PageKind } from './statusBar'

/**
 * Includes the props that `resolveAutoConfig` reads, from which title, steps and top error are
 * filled in without the page passing them one by one.
 */
export interface BusinessLoanPageProps
  extends AutoConfigProps,
    Pick<RouteNodeStepsProps, 'stepNames' | 'stepTips' | 'showGift'> {
  children?: ReactNode
  /**
   * Selects the colours and bars of the page. `main` if it is left out.
   */
  pageType?: PageKind
  /** The node's own title takes precedence. */
  title?: string
  /** Only for the bar's arrow, which leaves the page by default. For the phone's back button use `useBackHandler`. */
  onBack?: () => void
  showCustomerService?: boolean
  /** The current theme by default. */
  isDarkMode?: boolean
  /**
   * If false, the children sit in a plain view that fills the space. `scrollRef`,
   * `contentContainerStyle` and `showsVerticalScrollIndicator` then have no effect, while
   * `contentPadding` still applies.
   */
  scrollEnabled?: boolean
  /** The `scrollRef` of `useFormScroll`. */
  scrollRef?: Ref<ScrollViewInstance>
  /** False if the content moves up for the keyboard itself. */
  avoidsKeyboard?: boolean
  showsVerticalScrollIndicator?: boolean
  contentContainerStyle?: StyleProp<ViewStyle>
  /** None unless it is given. */
  contentPadding?: { horizontal?: number; top?: number; bottom?: number }
  /** Also colours the bar, unless that has its own colour. */
  statusBarBackgroundColor?: string
  /**
   * Takes precedence over `statusBarBackgroundColor` for the bar. With neither, the bar is
   * transparent.
   */
  navigatorBackgroundColor?: string
  contentBackgroundColor?: string
  /** Fixed below the content. Has no padding of its own. */
  bottomContent?: ReactNode
  loadingMask?: boolean
  stepsStyle?: StyleProp<ViewStyle>
  /**
   * This and the other `error` props matter only while there is a top error, as the card is not
   * rendered without one.
   */
  errorBackgroundIcon?: ReactNode
  errorLeadingIcon?: ReactNode
  errorLeadingIconPosition?: string
  errorLeadingIconAlign?: string
  /**
   * Also the prefix for the parts: by default the steps get `business-loan-page-container-steps`,
   * and the error card gets `business-loan-page-container-error-card`.
   */
  testID?: string
}

function Frame({ scrollRef, ...props }: BusinessLoanPageProps) {
  const { children, pageType = 'main', bottomContent, contentPadding, contentContainerStyle } = props
  const { scrollEnabled = true, showsVerticalScrollIndicator = false, testID = 'business-loan-page-container' } = props
  const theme = useTheme()
  // Read from the context because `useNavigation` throws outside a navigator, whereas this gives
  // undefined there.
  const navigation = use(NavigationContext) as Navigation | undefined
  const { getNavigatorBarStyle } = usePageContainer()
  // This height is added once, at the lowest part of the page: below the foot if there is
  // `bottomContent`, otherwise below the content. Adding it to both would leave a gap above the
  // foot.
  const { navigationBarHeight } = useNavigationBar()
  // `??` lets an explicit `false` win over a dark theme. With `||` such a page would turn dark.
  const isDark = props.isDarkMode ?? theme.theme === 'dark'
  const look = BusinessLoanStatusBarManager.getPageContainerConfig(pageType, theme, isDark)
  const auto = resolveAutoConfig(props)
  const barColor = props.navigatorBackgroundColor ?? props.statusBarBackgroundColor ?? 'transparent'
  // Sides that are not given stay undefined and set nothing. In the scroll view
  // `contentContainerStyle` follows in the style array, so it wins where both set the same key.
  const padding = {
    paddingHorizontal: contentPadding?.horizontal,
    paddingTop: contentPadding?.top,
    paddingBottom: contentPadding?.bottom,
  }
  // A page without a navigator has nothing to pop, so the whole container is closed instead.
  const leave = () => (navigation ? RNBridge.pop(navigation) : RNBridge.exit())

  return (
    <View style={[styles.fill, { backgroundColor: theme.colors.colorBackgroundWhite }]} testID={testID}>
      <PageContainer
        avoidsKeyboard={props.avoidsKeyboard ?? true}
        loading={props.loadingMask}
        style={{ backgroundColor: props.contentBackgroundColor ?? look.contentStyle.backgroundColor }}
        statusBar={{
          ...look.statusBar,
          backgroundColor: props.statusBarBackgroundColor ?? look.statusBar.backgroundColor,
        }}
        navigatorBar={{
          ...look.navigatorBar,
          title: auto.autoTitle ?? props.title,
          onBack: props.onBack ?? leave,
          navRight: props.showCustomerService ? <CustomerService /> : undefined,
          style: getNavigatorBarStyle({ backgroundColor: barColor }),
        }}
        contentStyle={!bottomContent && { paddingBottom: navigationBarHeight }}
        navigatorBottom={
          bottomContent
            ? { render: () => bottomContent, style: [styles.foot, { paddingBottom: navigationBarHeight }] }
            : undefined
        }
      >
        {auto.autoShowSteps && (
          <Box marginTop="spacingX4" marginBottom="spacingX6" paddingHorizontal="spacingX8" testID={`${testID}-steps`}>
            <CommonRouteNodeSteps
              curNodeIndex={auto.autoCurrentStep}
              totalNodeLength={auto.autoTotalSteps}
              stepNames={props.stepNames ?? auto.autoStepNames}
              stepTips={props.stepTips}
              showGift={props.showGift}
              style={props.stepsStyle}
            />
          </Box>
        )}
        {!!auto.autoTopError && (
          <Box paddingHorizontal="spacingX8" testID={`${testID}-top-error`}>
            <BusinessInformationErrorCard
              businessInformationErrors={auto.autoTopError}
              backgroundIcon={props.errorBackgroundIcon}
              leadingIcon={props.errorLeadingIcon}
              leadingIconPosition={props.errorLeadingIconPosition}
              leadingIconAlign={props.errorLeadingIconAlign}
              backgroundColor={theme.colors.colorFigmaErrorBackground}
              textColor={theme.colors.colorFigmaError}
              testID={`${testID}-error-card`}
            />
          </Box>
        )}
        {scrollEnabled ? (
          <ScrollView
            ref={scrollRef}
            {...getScrollViewProps({ showsVerticalScrollIndicator })}
            contentContainerStyle={[padding, contentContainerStyle]}
          >
            {children}
          </ScrollView>
        ) : (
          <View style={[styles.fill, padding]}>{children}</View>
        )}
      </PageContainer>
    </View>
  )
}

/** The frame of every business-loan page: bar, steps, top error, content and foot, with the `CommonConfigProvider`. */
export function BusinessLoanPageContainer(props: BusinessLoanPageProps) {
  // The provider has to be outside `Frame`, so that the bar, the foot and the children are all
  // below it.
  return (
    <CommonConfigProvider>
      <Frame {...props} />
    </CommonConfigProvider>
  )
}

/**
 * Only the default export has the dark mode wrapper. The named containers are used without it.
 */
export default withDarkMode<BusinessLoanPageProps & { appearance: never }>(BusinessLoanPageContainer)

/**
 * `pageType` comes after the spread, so a caller cannot override it. Call this at module level
 * only: a component created during a render would be a new type each time, and React would remount
 * the page and lose its state.
 */
const variant = (displayName: string, pageType: PageKind) =>
  Object.assign((props: BusinessLoanPageProps) => <BusinessLoanPageContainer {...props} pageType={pageType} />, {
    displayName,
  })

export const BusinessLoanPrePageContainer = variant('BusinessLoanPrePageContainer', 'pre_application')
export const BusinessLoanFormPageContainer = variant('BusinessLoanFormPageContainer', 'form')
/**
 * Has the same page kind as the one above and differs only in its `displayName`.
 */
export const BusinessLoanFormPageContainerWithStatusBar = variant('BusinessLoanFormPageContainerWithStatusBar', 'form')
export const BusinessLoanResultPageContainer = variant('BusinessLoanResultPageContainer', 'result')
export const BusinessLoanDebugPageContainer = variant('BusinessLoanDebugPageContainer', 'debug')

/**
 * The `paddingBottom` that `Frame` adds to `foot` still counts, because React Native prefers it to
 * `paddingVertical`.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  foot: { paddingHorizontal: 0, paddingVertical: 0 },
})
