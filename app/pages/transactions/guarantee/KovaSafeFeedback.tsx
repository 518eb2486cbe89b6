/*
 * Shows the page of one claim. `useClaim` fetches the claim and its transactions, and the page
 * draws the detail, a failure with a retry, or an empty page from what the hook returns, with the
 * loader on top. The host can send an event while the page is open, which loads the claim it
 * names. The detail's button hands its status back here, and that decides whether the page closes
 * or a web form opens.
 */
import RNBridge, { type Navigation, onDeviceEvent } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { EmptyPage, LoadFailed, NavigatorBar } from 'app/components'
import { FeedbackStatusEnum } from 'app/constants'
import { fromJson, isFastClick, ok_any, pxToDp } from 'app/utils'
import { Box, IconService, Toast } from 'design-kit'
import { useEffect, useEffectEvent } from 'react'
import { FeedbackDetail } from './components/FeedbackDetail'
import { PageLoading } from './components/PageLoading'
import type { ClaimStatus } from './service'
import { useClaim } from './useClaim'

/** The claim that a notice of the host names. */
const readClaimNo = (params: string | undefined) => ok_any<string>(fromJson(params), 'id')

/** The status of a claim under the safety guarantee. */
export default function KovaSafeFeedback({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  /** `id` is the claim's number. */
  route: { params?: { id?: string } }
}) {
  const { feedbackData, orderData, retryOrders, loading, hasFailed, retry, load } = useClaim(params?.id)

  // An effect event sees the latest `load`, which compares the number with the current claim. The
  // listener below can therefore subscribe once, with no dependencies. A notice without an id is
  // ignored.
  const show = useEffectEvent((claimNo: string | undefined) => {
    if (claimNo) load(claimNo)
  })
  // What `onDeviceEvent` returns becomes the cleanup of the effect, so it has to be the function
  // that unsubscribes.
  useEffect(() => onDeviceEvent('freshKovaSafeFeedback', ({ rn_key_params }) => show(readClaimNo(rn_key_params))), [])

  const handleButton = (status: ClaimStatus) => {
    if (isFastClick()) return
    if (status !== FeedbackStatusEnum['Awaiting Additional Information']) return RNBridge.pop(navigation)
    const feedbackNo = feedbackData?.feedbackNo
    if (feedbackNo) pageToWebView(`/kova-safe/update-feedback?feedbackNo=${encodeURIComponent(feedbackNo)}`)
    else Toast.middle({ content: 'feedbackNo is undefined' })
  }

  // The claim is checked first, so a claim on screen stays there under the loader while it
  // reloads. Opened without an id, the page has nothing to load and shows the empty page.
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <Box backgroundColor="colorBackgroundWhite">
        <NavigatorBar
          title="Details"
          navigation={navigation}
          theme="dark"
          headerRight={
            <IconService
              size={pxToDp(24)}
              accessibilityLabel="Customer service"
              onPress={() => !isFastClick() && pageToWebView('/h5/service/home')}
            />
          }
        />
      </Box>
      {feedbackData ? (
        <FeedbackDetail
          feedbackData={feedbackData}
          orderData={orderData}
          onRetryOrders={retryOrders}
          onBtnClick={handleButton}
        />
      ) : hasFailed ? (
        <LoadFailed onRetry={retry} />
      ) : (
        !loading && <EmptyPage />
      )}
      {loading && <PageLoading />}
    </Box>
  )
}
