import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { useEffect } from 'react'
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
import { parseApiResponse } from './model'
import { useBusinessLoanApproved } from './useBusinessLoanApproved'
import { type ResultParams, useLeave } from './useLeave'

interface Props {
  navigation: Navigation
  route: { params?: ResultParams }
}

/** The new terms of an approved application. Only the host opens it. */
export default function BusinessLoanApproved({ navigation, route: { params } }: Props) {
  const applyId = params?.applyId
  const { data, error, sheetNodeList, queryRouteDetail, clearError } = useBusinessLoanApproved()
  const { isLoading, reload } = useLoad(() => queryRouteDetail(applyId, true), { key: applyId })
  const leave = useLeave(navigation, params)
  const { headerSection, midSectionAmount, bottomSection = {} } = parseApiResponse(data?.data)
  const { showButton, buttonText, jumpUrl } = bottomSection

  useEffect(() => {
    if (error) clearError()
  }, [error])

  const borrow = () => {
    if (isFastClick()) return
    if (jumpUrl) quietly(() => RNBridge.navigateToPage(jumpUrl))
    else leaveForLoanHome(FINANCE_TAB)
  }

  return (
    <CommonConfigProvider>
      <CommonPageContainer {...BUSINESS_LOAN_REVIEW_PAGE_CONFIG} title="" onBack={leave}>
        <HeaderSection headerSection={headerSection} amount={midSectionAmount} />
        <ApprovedTableSection isLoading={isLoading} sheetNodeList={sheetNodeList} />
        {(showButton === true || showButton === 1) && (
          <CommonActionButton
            config={createButtonConfig(buttonText || 'Borrow', borrow)}
            containerMargin={{ bottom: 16 }}
          />
        )}
        {!isLoading && !data?.data && <LoadFailed onRetry={reload} />}
      </CommonPageContainer>
    </CommonConfigProvider>
  )
}
