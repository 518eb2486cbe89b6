/*
 * Connects the newer credit landing to the shared stores and to the common start of an
 * application. One hook selects the data to display, and the other gives the main button its
 * action. Both read applyInfo from the application store, so the status on screen and the path
 * taken on a press come from the same record.
 */
import type { Navigation } from 'app/bridge'
import { useShallow } from 'zustand/react/shallow'
import type { PreferenceParams } from '../../form/preference/model'
import { CHANNEL_ENUM } from '../../shared/channels'
import { useBusinessLoanApplicationStore } from '../../shared/stores/application'
import { useBusinessLoanApplyPageStore } from '../../shared/stores/pages'
import { hasResult, useLandingStart } from '../start/useLandingStart'

/**
 * Reads the store at the time of the call without subscribing, and being defined outside the hook
 * it stays the same function across renders.
 */
const handleQueryProgressPageInfo = () => useBusinessLoanApplyPageStore.getState().fetchPageData()

/** The data of the newer landing. Does not load it. */
export function useBusinessLoanPreV2() {
  const applyInfo = useBusinessLoanApplicationStore(state => state.applyInfo)
  // The selector builds a new object on each call. The shallow comparison keeps that from counting
  // as a change unless one of the five fields really differs.
  const { midSection, ...sections } = useBusinessLoanApplyPageStore(
    useShallow(({ headerSection, midSection, midSectionV2, bottomSection, antiFraud }) => ({
      headerSectionData: headerSection,
      midSection,
      midSectionV2,
      bottomSectionData: bottomSection,
      antiFraud,
    })),
  )
  return {
    ...sections,
    midSectionData: midSection ?? [],
    applyInfo,
    queryApplyStatus: applyInfo?.businessLoanStatus ?? ('' as const),
    handleQueryProgressPageInfo,
  }
}

/**
 * The action of its main button: opens the result of an application, or checks and then opens the loan-preference page.
 */
export function useBusinessLoanApplicationV2(
  navigation: Navigation,
  { preVerifyChannelEnum, navigateParams }: { preVerifyChannelEnum?: string; navigateParams?: PreferenceParams } = {},
) {
  const applyInfo = useBusinessLoanApplicationStore(state => state.applyInfo)
  // An empty channel from the route also falls back to CREDIT_APPROVAL, which ?? would let
  // through.
  const channelEnum = preVerifyChannelEnum || CHANNEL_ENUM.CREDIT_APPROVAL
  const fromPage = 'BusinessLoanCreditApply'
  const start = useLandingStart({
    navigation,
    channelEnum,
    fromPage,
    // Called by the start once the merchant may go on. The spreads come last on purpose:
    // navigateParams can override the fixed values, and an applyId from the start overrides both.
    // An empty or zero id is left out, so it does not replace one in navigateParams.
    follow: (_position, applyId) =>
      navigation.navigate('IncreaseLoanPurpose', {
        channelEnum,
        from: fromPage,
        source: 'credit',
        isCredit: true,
        ...navigateParams,
        // In some replies the id is a number.
        ...(applyId && { applyId: String(applyId) }),
      }),
  })
  // hasResult decides between showing an existing result and starting the checks, judged by the
  // applyInfo of the current render.
  return { handleApplyNow: () => start.press(applyInfo, hasResult(applyInfo)), isProcessing: start.isRunning }
}
