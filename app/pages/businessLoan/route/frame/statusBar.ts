/*
 * Builds the settings of the status bar, content background and navigator bar for a kind of page.
 * The kind and the dark flag choose the bar style, while the background comes from the theme,
 * except on the pre-application page. The presets fix the kind and leave theme and flag to the
 * caller; the manager object gathers the same functions under one name.
 */
import type { Theme } from 'design-kit'
import { Platform } from 'react-native'

export enum BusinessLoanPageType {
  MAIN = 'main',
  PRE_APPLICATION = 'pre_application',
  RESULT = 'result',
  FORM = 'form',
  DEBUG = 'debug',
}

export type PageKind = `${BusinessLoanPageType}`
type Colors = Pick<Theme, 'colors'>

const STATUS_BAR = {
  light: { barStyle: 'dark-content', translucent: false },
  dark: { barStyle: 'light-content', translucent: false },
} as const

/** Only the background differs between the kinds of page. */
export const PAGE_STATUS_BAR_CONFIGS = Object.fromEntries(
  Object.values(BusinessLoanPageType).map(pageType => [pageType, STATUS_BAR]),
)

/**
 * The flag matters only for the pre-application colours. Other kinds take the theme's colour, so
 * the caller must pass a theme that already fits the flag. A string outside the enum gets the
 * white one.
 */
function getBackgroundColor(pageType: string, { colors }: Colors, isDark = false) {
  if (pageType === BusinessLoanPageType.PRE_APPLICATION) return isDark ? '#2B2742' : 'rgba(198, 189, 255, 0.6)'
  const isGray = pageType === BusinessLoanPageType.FORM || pageType === BusinessLoanPageType.DEBUG
  return isGray ? colors.colorBackgroundGray : colors.colorBackgroundWhite
}

/**
 * A page type without an entry falls back to the shared settings: 'other' with isDark gives
 * light-content on colorBackgroundWhite.
 */
const getStatusBarConfig = (pageType: string, theme: Colors, isDark = false) => ({
  ...(PAGE_STATUS_BAR_CONFIGS[pageType] ?? STATUS_BAR)[isDark ? 'dark' : 'light'],
  backgroundColor: getBackgroundColor(pageType, theme, isDark),
})

const preset = (pageType: PageKind) => (theme: Colors, isDark?: boolean) => getStatusBarConfig(pageType, theme, isDark)

export const BUSINESS_LOAN_STATUS_BAR_PRESETS = {
  STANDARD_WHITE: preset('main'),
  STANDARD_GRAY: preset('form'),
  PRE_APPLICATION: preset('pre_application'),
  RESULT: preset('result'),
}

/**
 * On Android, Platform.Version is the API level, and 35 is that of Android 15.
 */
const needsAndroid15Adaptation = () => Number(Platform.Version) >= 35

export const BusinessLoanStatusBarManager = {
  getBackgroundColor,
  getStatusBarConfig,
  getPreApplicationConfig: BUSINESS_LOAN_STATUS_BAR_PRESETS.PRE_APPLICATION,
  needsAndroid15Adaptation,

  // A topOffset of 0 counts as none and leaves the style undefined.
  getPageContainerConfig: (pageType: string, theme: Colors, isDark = false, topOffset?: number) => ({
    statusBar: getStatusBarConfig(pageType, theme, isDark),
    contentStyle: { backgroundColor: getBackgroundColor(pageType, theme, isDark) },
    navigatorBar: {
      style: topOffset ? { marginTop: topOffset } : undefined,
      titleStyle: { color: theme.colors.colorTextMain },
      backIcon: isDark ? 'light' : 'dark',
    },
  }),

  getDebugInfo: () => ({
    platform: 'android',
    version: Platform.Version,
    needsAdaptation: needsAndroid15Adaptation(),
    supportedPageTypes: Object.keys(BusinessLoanPageType),
    configCount: Object.keys(PAGE_STATUS_BAR_CONFIGS).length,
  }),
}

export default BusinessLoanStatusBarManager
