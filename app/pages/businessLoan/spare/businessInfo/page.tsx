/*
 * Works out the look of the business form's page and picks the steps header for it. The hook
 * derives the title, bar styles and content style from the theme and from whether the page adds
 * credit, and the component chooses between two headers.
 */
import { ExtensionCreditSteps } from 'app/pages/loan/credit/CreditSteps'
import { pxToDp } from 'app/utils'
import { useTheme } from 'design-kit'
import { StatusBar } from 'react-native'
import { PAGE_CONFIG } from '../../businessInfo/constants'
import { BusinessLoanSteps, type Place } from '../../businessInfo/page/stepsHeader'

export function useBusinessInfoPageState({ isAddCredit = false } = {}) {
  const theme = useTheme()
  const { colors, spacing } = theme
  const isDarkMode = theme.theme === 'dark'
  // One colour serves the navigator bar, the status bar and the content, so they look like one
  // surface. The status bar is translucent, hence the bar's top margin; the 24 is used where React
  // Native reports no currentHeight, as on iOS.
  const backgroundColor = isAddCredit ? colors.colorBackgroundWhite : colors.colorBackgroundGray
  return {
    isDarkMode,
    theme,
    pageTitle: isAddCredit ? PAGE_CONFIG.TITLES.ADD_CREDIT : PAGE_CONFIG.TITLES.BUSINESS_INFO,
    navigatorBarStyle: { backgroundColor, marginTop: StatusBar.currentHeight || pxToDp(24) },
    statusBarConfig: { barStyle: isDarkMode ? 'light-content' : 'dark-content', backgroundColor, translucent: true },
    contentStyle: { backgroundColor, paddingBottom: spacing.spacingX6, paddingHorizontal: spacing.spacingX8 },
  } as const
}

/**
 * An empty or absent forceType counts as 'business'. Other values show the credit steps, which do
 * not get the place.
 */
export const SmartStepsSelector = ({ forceType, ...place }: Place & { forceType?: string }) =>
  (forceType || 'business') === 'business' ? <BusinessLoanSteps {...place} /> : <ExtensionCreditSteps />
