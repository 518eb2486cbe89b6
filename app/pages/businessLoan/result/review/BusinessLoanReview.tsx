/*
 * Shows an application under review, with a header, a timeline of steps and a closing notice.
 * `useLoad` runs `loadReview`, and its result decides between that content and a retry. The
 * Confirm button stands outside both conditions, so the merchant can leave while the page loads or
 * after a failure. Confirm, the header's back and the phone's back button all go through the same
 * `leave`.
 */
import type { Navigation } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { px } from 'design-kit'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import {
  BUSINESS_LOAN_REVIEW_PAGE_CONFIG,
  CommonActionButton,
  CommonHeaderSection,
  CommonPageContainer,
  createButtonConfig,
} from '../components'
import { type ResultParams, useLeave } from '../useLeave'
import { BottomSection, convertProcessingNodesToTimelineNodes, TimelineComponent } from './blocks'
import { loadReview } from './loadReview'

interface Props {
  navigation: Navigation
  route: { params?: ResultParams }
}

/** An application that is with the reviewers. */
export default function BusinessLoanReview({ navigation, route: { params } }: Props) {
  const applyId = params?.applyId
  // Without an `applyId` no request is sent and `loadReview` still resolves, so the page then
  // shows the built-in header and steps, not the retry.
  const review = useLoad(() => loadReview(applyId), { key: applyId, keepsFresh: true })
  const leave = useLeave(navigation, params)
  useHostLoader(review.isLoading)

  return (
    <CommonConfigProvider>
      <CommonPageContainer {...BUSINESS_LOAN_REVIEW_PAGE_CONFIG} onBack={leave}>
        {review.hasFailed && <LoadFailed onRetry={review.reload} style={{ marginBottom: px(48) }} />}
        {review.data && (
          <>
            <CommonHeaderSection headerSection={review.data.headerSection} />
            <TimelineComponent nodes={convertProcessingNodesToTimelineNodes(review.data.processingSections)} />
          </>
        )}
        <CommonActionButton config={createButtonConfig('Confirm', leave)} containerMargin={{ bottom: 16 }} />
        {review.data && <BottomSection bottomSection={review.data.bottomSection} />}
      </CommonPageContainer>
    </CommonConfigProvider>
  )
}
