/*
 * Supplies the look of the page, which depends on the theme and on whether a limit is being
 * raised, and the way back out of it. Both hooks only derive values and handlers from their input
 * and the theme or version, and keep no state of their own.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useVersion } from 'app/components/brand'
import { pxToDp } from 'app/utils'
import { useTheme } from 'design-kit'
import { StatusBar } from 'react-native'
import { isHostBusinessRoute, navigatePre } from '../../../loan/credit/route/host'
import { leaveForLoanHome } from '../../shared/loanHome'
import { PAGE_CONFIG } from '../constants'

export function useBusinessInfoPageState({ isAddCredit = false } = {}) {
  const theme = useTheme()
  const { colors, spacing } = theme
  const isDarkMode = theme.theme === 'dark'
  const backgroundColor = isAddCredit ? colors.colorBackgroundWhite : colors.colorBackgroundGray
  // StatusBar.currentHeight exists only on Android, so elsewhere the margin falls back to 24
  // passed through pxToDp.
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
 * The wrapper drops any argument, such as the event of a press, before the call.
 */
const backToLoanHome = () => leaveForLoanHome()

interface Way {
  navigation: Navigation
  routeInfo?: unknown
  loanProduct?: string
  isAddCredit?: boolean
}

/** Back leaves the page from every step. */
export function useBusinessInfoNavigation({ navigation, routeInfo, loanProduct, isAddCredit }: Way) {
  const versionCode = useVersion()
  // Raising a limit is tested first, so it goes to the loan home even for a product on the host's
  // route.
  function handleBack() {
    if (isAddCredit) backToLoanHome()
    else if (isHostBusinessRoute(loanProduct, versionCode)) navigatePre(routeInfo)
    else RNBridge.pop(navigation)
  }
  return { handleBack, backToLoanHome }
}
