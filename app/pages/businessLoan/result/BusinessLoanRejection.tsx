/*
 * Shows why an application was turned down and lets the merchant submit it again. The
 * application's id is settled on the first render, and one load then asks for two things: the
 * audit result, which supplies the reasons and the remark, and the standing, which tells whether
 * this page still applies. A standing of 'handedIn' takes the merchant off the page. Otherwise the
 * button at the foot and the one in the reasons sheet share one handler, and neither can be used
 * until the standing is known.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { useState } from 'react'
import { standingOf } from '../route/standing'
import { useBusinessLoanPreVerify } from '../shared/apply'
import { CommonConfigProvider } from '../shared/CommonConfigProvider'
import { CHANNEL_ENUM } from '../shared/channels'
import { selectApplyId, useBusinessLoanApplicationStore } from '../shared/stores/application'
import { numberReasons } from '../shared/texts'
import { useBusinessLoanAuditResult } from '../shared/useBusinessLoanAuditResult'
import { CREDIT_LIMIT_REQUIRED_VERSION, compareVersions, useAppVersion } from '../shared/versions'
import { CommonPageContainer } from './components'
import { ActionButtonSection, HeaderSection, RejectReasonsSection, RemarksSection } from './components/rejection'
import { useBusinessLoanRejectionTracking } from './tracking'

interface Props {
  navigation: Navigation
  route: { params?: { applyId?: string } }
}

/** Why an application was returned. The merchant submits it again in the host's credit flow. */
export default function BusinessLoanRejection({ navigation, route }: Props) {
  const currentId = useBusinessLoanApplicationStore(state => selectApplyId(state).applyId)
  // The id from the route wins over the one in the store. Held as state, it stays the same when
  // the store moves on to another application. An empty string here means that no id was found,
  // which keeps the load below from running.
  const [applyId = ''] = useState(route.params?.applyId || currentId || undefined)
  const { auditResult, resultApplyId, isLoading, error, fetchAuditResult } = useBusinessLoanAuditResult()
  const { navigateToBusinessLoan } = useBusinessLoanPreVerify()
  const { trackResubmitClick, trackBackClick } = useBusinessLoanRejectionTracking()
  const version = useAppVersion()

  // The store may still hold another application's result.
  const result = applyId && resultApplyId === applyId ? auditResult : undefined
  // An error counts only while there is no result to show for this application, so reasons at hand
  // are not joined by a failure notice.
  const hasNoResult = !!error && !result && !isLoading

  const standing = useLoad(
    () => {
      // Not awaited: the page reads a failure from the hook's `error`, and the empty catch only
      // prevents an unhandled rejection. The standing therefore does not depend on the result, and
      // a retry asks for both again.
      fetchAuditResult(applyId).catch(() => {})
      return standingOf(applyId)
    },
    {
      key: currentId,
      enabled: !!applyId,
      keepsPrevious: true,
      keepsFresh: true,
      onData: standing => standing === 'handedIn' && showOutcome(),
    },
  )

  /**
   * There is nothing to submit: the reviewers have the application again, or their decision is final. Older apps cannot
   * show it.
   */
  const showOutcome = () =>
    version && !compareVersions(version, CREDIT_LIMIT_REQUIRED_VERSION)
      ? RNBridge.pop(navigation)
      : navigation.replace('BusinessLoanResultDetail', {
          applyId,
          channelEnum: CHANNEL_ENUM.CREDIT_APPROVAL,
          needBack: true,
        })

  const resubmit = () => {
    // Comes before the tracking, so a quick second tap neither counts as a click nor navigates
    // twice.
    if (isFastClick()) return
    trackResubmitClick()
    standing.doubt()
    navigateToBusinessLoan(applyId)
  }
  // Serves the bar's button as well as the back handler, so both ways out are tracked.
  const back = () => {
    trackBackClick()
    RNBridge.pop(navigation)
  }
  useBackHandler(navigation, back)

  return (
    <CommonConfigProvider>
      <CommonPageContainer
        barTitle="Application Result"
        onBack={back}
        foot={!standing.hasFailed && <ActionButtonSection disabled={standing.isLoading} onResubmit={resubmit} />}
      >
        <HeaderSection />
        <RejectReasonsSection
          reasons={numberReasons(result?.ngReturnResultDetailList)}
          showButtons={!standing.isLoading && !standing.hasFailed}
          onRightButtonPress={resubmit}
        />
        {(standing.hasFailed || hasNoResult) && <LoadFailed onRetry={standing.reload} />}
        <RemarksSection remark={result?.remark} />
      </CommonPageContainer>
    </CommonConfigProvider>
  )
}
