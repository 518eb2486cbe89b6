/*
 * Gathers what the business-loan landings display from the application store and the page store,
 * and derives their colours from the route. `useBusinessLoanPre` only subscribes and fills gaps
 * with defaults; data arrives when something calls `handleQueryProgressPageInfo` or otherwise
 * fills the stores. The two mapping functions are pure and accept a missing section, so they can
 * be used before anything is loaded.
 */
import RNBridge from 'app/bridge'
import { useEffect } from 'react'
import { useShallow } from 'zustand/react/shallow'
import type { MidSectionV2, PrivilegeCell } from '../api'
import { BusinessLoanPreUI, SUPPORT_CONTENT } from './landingConstants'
import { BusinessLoanApplyStatus } from './status'
import { selectApplicationData, useBusinessLoanApplicationStore } from './stores/application'
import { selectPageData, useBusinessLoanPageStore } from './stores/pages'

/**
 * `value` becomes the subtitle and `desc` the upper text; a missing section or list gives an empty
 * array.
 */
export const mapMidSectionV2DescListToPrivilegeSections = (section?: MidSectionV2 | null): PrivilegeCell[] =>
  section?.descList?.map(({ title, value, desc }) => ({ title, subTitle: value, upText: desc })) ?? []

/** Distinguishes the landing with two buttons from the one with one. */
export const resolveBusinessLoanCreditLandingPageVersion = (section?: { buttonList?: unknown } | null) =>
  Array.isArray(section?.buttonList) && section.buttonList.length === 2 ? 'VERSION_B' : 'VERSION_A'

/**
 * Stands in while the page store has no sections. An empty list from the store is kept, as only
 * null and undefined are replaced.
 */
const DEFAULT_SECTIONS = [
  { title: 'Flexible Term', subTitle: '180 DAYS', nodeOrder: 1, status: 1, icon: 'instant' },
  { title: 'Low Interest', subTitle: '0.2%', nodeOrder: 2, status: 1, icon: 'lower' },
]

/**
 * Defined outside the hook, so that both functions keep their identity between renders and can be
 * effect dependencies without running the effect again.
 */
const handleQueryProgressPageInfo = () => useBusinessLoanPageStore.getState().fetchPageData()
const getApplyId = async () => useBusinessLoanApplicationStore.getState().getApplyId()

/** The data of the older landing. Does not load it. */
export function useBusinessLoanPre() {
  // The shallow comparison avoids a render when the selected values are the same but the object
  // around them is new.
  const { applyInfo, applyId, isDataReady } = useBusinessLoanApplicationStore(useShallow(selectApplicationData))
  const page = useBusinessLoanPageStore(useShallow(selectPageData))
  // Without `applyInfo` the status reads as `NOT_ACTIVATED` with 0 days left, so check
  // `isDataReady` before treating that as the merchant's real state.
  return {
    queryApplyStatus: applyInfo?.businessLoanStatus ?? BusinessLoanApplyStatus.NOT_ACTIVATED,
    queryRemainingDate: applyInfo?.remainingDate ?? 0,
    queryIsPending: false,
    queryPendingContent: '',
    isLoading: page.isLoading,
    progressPageInfoLoading: page.isLoading,
    newInterfaceLoading: false,
    processingSections: page.processingSections ?? DEFAULT_SECTIONS,
    applyId,
    applyInfo: applyInfo ?? null,
    headerSectionData: page.headerSection ?? null,
    midSectionData: page.midSection ?? [],
    bottomSectionData: page.bottomSection ?? null,
    supportContent: SUPPORT_CONTENT,
    handleQueryProgressPageInfo,
    getApplyId,
    isDataReady,
  }
}

/** The colours of a landing, for the mode in which it was opened. */
export function useBusinessLoanPageState(
  route: { params?: { isDarkMode?: boolean } } | undefined,
  { enableIOSStatusBarStyle = true } = {},
) {
  // Comes from the route alone, so a missing parameter means light, and a theme change while the
  // landing is open has no effect.
  const isDarkMode = !!route?.params?.isDarkMode
  useEffect(() => {
    // With the option false, the status bar is left to the caller.
    if (enableIOSStatusBarStyle) RNBridge.setIOSStatusBarStyle(false, true)
  }, [enableIOSStatusBarStyle])
  // The bar values name the colour of the content, not of the background: dark mode gives
  // `light-content` and `light`.
  return {
    isDarkMode,
    backgroundImageUrl: BusinessLoanPreUI.BACKGROUND_IMAGE_URL[isDarkMode ? 'DARK' : 'LIGHT'],
    statusBarConfig: {
      backgroundColor: 'transparent',
      barStyle: isDarkMode ? 'light-content' : 'dark-content',
      translucent: true,
    },
    /** The colour of the bar's title and icons. */
    navigatorTheme: isDarkMode ? 'light' : 'dark',
  } as const
}
