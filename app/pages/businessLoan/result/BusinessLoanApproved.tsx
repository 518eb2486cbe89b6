import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { getChannelEnumFromStore } from '../route'
import { CommonConfigProvider } from '../shared/CommonConfigProvider'
import { FINANCE_TAB, leaveForLoanHome } from '../shared/loanHome'
import { quietly } from '../shared/quietly'
import {
  BUSINESS_LOAN_REVIEW_PAGE_CONFIG,
  CommonActionButton,
  CommonPageContainer,
  createButtonConfig,
} from './components'
import { ApprovedTableSection, HeaderSection } from './components/approved'
import { loadRouteDetail } from './service'
import { type ResultParams, useLeave } from './useLeave'

interface Props {
  navigation: Navigation
  route: { params?: ResultParams }
}

/** The new terms of an approved application. Only the host opens it. */
export default function BusinessLoanApproved({ navigation, route: { params } }: Props) {
  const { applyId = '' } = params ?? {}
  const detail = useLoad(() => loadRouteDetail(applyId, getChannelEnumFromStore(), true), {
    key: applyId,
    enabled: !!applyId,
    onFailure: failure => toastFailure(failure),
  })
  const leave = useLeave(navigation, params)
  const { headerSection, midSectionAmount, sheetNodeList, bottomSection } = detail.data ?? {}
  const { showButton, buttonText, jumpUrl } = bottomSection ?? {}

  const borrow = () => {
    if (isFastClick()) return
    if (jumpUrl) quietly(() => RNBridge.navigateToPage(jumpUrl))
    else leaveForLoanHome(FINANCE_TAB)
  }

  return (
    <CommonConfigProvider>
      <CommonPageContainer {...BUSINESS_LOAN_REVIEW_PAGE_CONFIG} title="" onBack={leave}>
        <HeaderSection headerSection={headerSection} amount={midSectionAmount} />
        <ApprovedTableSection isLoading={detail.isLoading} sheetNodeList={sheetNodeList} />
        {(showButton === true || showButton === 1) && (
          <CommonActionButton
            config={createButtonConfig(buttonText || 'Borrow', borrow)}
            containerMargin={{ bottom: 16 }}
          />
        )}
        {!detail.isLoading && !detail.data && <LoadFailed onRetry={detail.reload} />}
      </CommonPageContainer>
    </CommonConfigProvider>
  )
}
