/*
 * Loads the data of the offer landing, picks its pictures by theme and runs its main button. The
 * page state starts with the application from the shared store and is replaced as a whole by the
 * reply, while a second store loads alongside. The button's hook gives useLandingStart a consent
 * step and a follow step; the follow step uses the position to request the route. The application
 * it needs is passed in from the loaded data.
 */
import type { Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { useIsOpen } from 'app/utils'
import { useRef, useState } from 'react'
import { type AntiFraud, type ApplyInfo, type FeatureItem, queryPreCreditHome } from '../../api'
import { useBusinessLoanRoute } from '../../route/start'
import { CHANNEL_ENUM } from '../../shared/channels'
import { handleCreditAlreadyApprovedRedirect } from '../../shared/dialogs'
import { behindHostLoader } from '../../shared/host'
import { useBusinessLoanPageState } from '../../shared/landingData'
import { useBusinessLoanApplicationStore } from '../../shared/stores/application'
import { useBusinessLoanApplyPageStore } from '../../shared/stores/pages'
import type { Position } from '../start/locate'
import { hasResult, tellLandingFailure, useLandingStart } from '../start/useLandingStart'
import { BACKGROUND_IMAGES, HERO_IMAGES, ICONS_IMAGES, TITLE_IMAGES } from './pictures'
import { useVerifyLocationConfirm } from './useVerifyLocationConfirm'

export { useDailyOfferCountdown } from './useDailyOfferCountdown'
export { useVerifyLocationConfirm }

// UNCONFIRMED(back-end): the fields of the three sections.
export interface PreCreditHome {
  /** All are texts, ready to display. The amount may have question marks instead of digits. */
  headerSection?: { totalCreditLimit?: string; dailyRate?: string; maxDays?: string }
  midSection?: { tips?: string; buttonText?: string; secondButtonText?: string }
  /** Quotes from other merchants. */
  bottomSection?: { header?: string; sectionList?: FeatureItem[] }
  applyInfo?: ApplyInfo
  antiFraud?: AntiFraud
}

/**
 * Translucent and transparent, so the backdrop can be drawn under the status bar.
 */
const STATUS_BAR = { backgroundColor: 'transparent', barStyle: 'light-content', translucent: true } as const

export function useBusinessPreCreditPageState(...page: Parameters<typeof useBusinessLoanPageState>) {
  const state = useBusinessLoanPageState(page[0], page[1])
  // Must match the keys of the themed pictures. The title and the hero have one picture for both
  // modes.
  const mode = state.isDarkMode ? 'DARK' : 'LIGHT'
  return {
    ...state,
    statusBarConfig: STATUS_BAR,
    backgroundImageUrl: BACKGROUND_IMAGES[mode],
    iconsImageUrl: ICONS_IMAGES[mode],
    titleImageUrl: TITLE_IMAGES,
    heroImageUrl: HERO_IMAGES,
  }
}

/**
 * Used as the initial state, so it is read once at mount; later changes of the store do not reach
 * the page this way.
 */
const storedApplication = (): PreCreditHome => ({ applyInfo: useBusinessLoanApplicationStore.getState().applyInfo })

/** The data of the offer landing. Does not load it. */
export function useBusinessLoanPreForPreApply() {
  const [home, setHome] = useState(storedApplication)
  const lastAsked = useRef<object>(undefined)
  const bottomSectionData = useBusinessLoanApplyPageStore(state => state.bottomSection)

  const handleQueryProgressPageInfo = async () => {
    // A new object is equal only to itself, so it marks this call. If call A is followed by B and
    // A's reply comes last, lastAsked holds B's object and A's data is not shown, though A still
    // returns it.
    const own = {}
    lastAsked.current = own
    const store = useBusinessLoanApplyPageStore.getState().readPageData()
    // The store may fail while the query is awaited, or the query may fail so that the store is
    // never awaited. This keeps such a rejection from being reported as unhandled. The await below
    // still throws it.
    store.catch(() => {})
    const { data = {} } = await queryPreCreditHome<PreCreditHome>()
    if (lastAsked.current === own) setHome(data)
    // Comes after setHome, so a slow or failing store does not hold back the offer. The caller's
    // load ends only when both are done, and fails if either does.
    await store
    return data
  }
  return { ...home, bottomSectionData, handleQueryProgressPageInfo }
}

/** The action of its main button: asks for consent once a day, gets the position, checks, and opens the first node. */
export function useBusinessLoanPreApplication(navigation: Navigation, applyInfo?: ApplyInfo) {
  // A ref, read when the request fails, so it tells whether the page is open at that moment and
  // not at the press.
  const isOpen = useIsOpen()
  const { showVerifyLocationConfirm: confirm } = useVerifyLocationConfirm()
  const { requestAndHandleRoute } = useBusinessLoanRoute()
  const channelEnum = CHANNEL_ENUM.PRE_CREDIT

  const follow = ({ latitude, longitude }: Position) =>
    requestAndHandleRoute(
      {
        navigation,
        channelEnum,
        product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
        applyId: applyInfo?.applyId,
        applicationLatitude: latitude,
        applicationLongitude: longitude,
      },
      behindHostLoader,
    ).catch(failure => {
      // Nothing is shown once the page has closed. Otherwise the already-approved redirect gets
      // the first chance, and the general message appears only if it does not handle the failure.
      if (isOpen.current && !handleCreditAlreadyApprovedRedirect(failure, navigation)) tellLandingFailure(failure)
      // Thrown on, so that the start hook does not take the failure for a success.
      throw failure
    })

  const start = useLandingStart({ navigation, channelEnum, fromPage: 'BusinessLoanCreditPreApply', confirm, follow })
  // An application with a result is flagged to press, the same condition that changes the button's
  // label.
  return { handleApplyNow: () => start.press(applyInfo, hasResult(applyInfo)), isProcessing: start.isRunning }
}
