import type { Navigation } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { useEffect } from 'react'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { useBusinessLoanReview } from '../../shared/review'
import {
  BUSINESS_LOAN_REVIEW_PAGE_CONFIG,
  CommonActionButton,
  CommonHeaderSection,
  CommonPageContainer,
  createButtonConfig,
} from '../components'
import { type ResultParams, useLeave } from '../useLeave'
import { BottomSection, convertProcessingNodesToTimelineNodes, TimelineComponent } from './blocks'

interface Props {
  navigation: Navigation
  route: { params?: ResultParams }
}

/** An application that is with the reviewers. Built-in texts stand in for those that the back-end does not send. */
export default function BusinessLoanReview({ navigation, route: { params } }: Props) {
  const applyId = params?.applyId
  const { isLoading, headerSection, processingSections, bottomSection, queryPendingPageInfo } = useBusinessLoanReview()
  const leave = useLeave(navigation, params)

  // The page holds the loader, so that it cannot outlive the page.
  useHostLoader(isLoading)
  useEffect(() => {
    if (applyId) queryPendingPageInfo(applyId, false).catch(() => {})
  }, [applyId])

  return (
    <CommonConfigProvider>
      <CommonPageContainer {...BUSINESS_LOAN_REVIEW_PAGE_CONFIG} onBack={leave}>
        <CommonHeaderSection headerSection={headerSection} />
        {processingSections.length > 0 && (
          <TimelineComponent nodes={convertProcessingNodesToTimelineNodes(processingSections)} />
        )}
        <CommonActionButton config={createButtonConfig('Confirm', leave)} containerMargin={{ bottom: 16 }} />
        <BottomSection bottomSection={bottomSection} />
      </CommonPageContainer>
    </CommonConfigProvider>
  )
}
