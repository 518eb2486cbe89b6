import type { Navigation } from 'app/bridge'
import { useShallow } from 'zustand/react/shallow'
import { CHANNEL_ENUM } from '../../shared/channels'
import { useBusinessLoanApplicationStore } from '../../shared/stores/application'
import { useBusinessLoanApplyPageStore } from '../../shared/stores/pages'
import type { PurposeParams } from '../start/purposePage'
import { hasResult, useLandingStart } from '../start/useLandingStart'

export { useBusinessLoanPageState } from '../../shared/landingData'
export { useBusinessLoanAuditResult } from '../../shared/useBusinessLoanAuditResult'
export { useBusinessLoanPreVerifyV2 } from '../start/preVerify'

const handleQueryProgressPageInfo = () => useBusinessLoanApplyPageStore.getState().fetchPageData()

/** What the newer landing shows. It loads nothing by itself. */
export function useBusinessLoanPreV2() {
  const applyInfo = useBusinessLoanApplicationStore(state => state.applyInfo)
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

/** Its main button: to the result of an application, or through the pre-check to the loan-preference page. */
export function useBusinessLoanApplicationV2(
  navigation: Navigation,
  { preVerifyChannelEnum, navigateParams }: { preVerifyChannelEnum?: string; navigateParams?: PurposeParams } = {},
) {
  const applyInfo = useBusinessLoanApplicationStore(state => state.applyInfo)
  const channelEnum = preVerifyChannelEnum || CHANNEL_ENUM.CREDIT_APPROVAL
  const start = useLandingStart({ navigation, channelEnum, fromPage: 'BusinessLoanCreditApply', navigateParams })
  return { handleApplyNow: () => start.press(applyInfo, hasResult(applyInfo)), isProcessing: start.isInFlight }
}
