/*
 * Shows a merchant how a loan application stands. The outer component puts the version gate and
 * the shared providers round an inner page, which loads the route detail, builds the button
 * actions from it and passes both to the blocks. Data flows down from the data hook, and the
 * actions lead back to it when they refetch or mark the detail as doubtful. The outcome derived
 * from the detail, not its separate flags, selects the approved table or the reasons and remark.
 */
import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { LoadFailed } from 'app/components'
import { Box, isIOS, useTheme } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BusinessLoanCreditApplicationModalHost, VersionGate } from '../../route'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { GlobalModalContainer } from '../../shared/dialogs'
import { CREDIT_LIMIT_REQUIRED_VERSION } from '../../shared/versions'
import { CommonActionButton, CommonHeaderSection, CommonPageContainer, createButtonConfig } from '../components'
import { ApprovedTableSection } from '../components/approved'
import { RejectReasonsSection, RemarksSection } from '../components/rejection'
import { leaveResult } from '../useLeave'
import {
  BottomSection,
  BusinessLoanResultDetailMarqueeStrip,
  convertProcessingNodesToTimelineNodes,
  ResultDetailAd,
  TimelineComponent,
} from './blocks'
import { type DetailParams, useBusinessLoanResultActions } from './useBusinessLoanResultActions'
import { type ResultData, useBusinessLoanResultData } from './useBusinessLoanResultData'

interface Props {
  navigation: Navigation
  route: { params?: DetailParams }
}

const UPDATE_ON_IOS =
  'This feature requires the latest version of Kovalo. Please update from the App Store to view loan result details.'
const UPDATE_ON_ANDROID =
  'This feature requires the latest version of Kovalo. Please update from Google Play to view loan result details.'

/** The status of an application, and its outcome. */
export default function BusinessLoanResultDetail(props: Props) {
  // The order of nesting matters: the inner page comes last, so its hooks and dialogs can reach
  // what the wrappers above it provide.
  return (
    <BusinessLoanCreditApplicationModalHost>
      <VersionGate
        minVersion={CREDIT_LIMIT_REQUIRED_VERSION}
        message={isIOS() ? UPDATE_ON_IOS : UPDATE_ON_ANDROID}
        // A finished step may be below this screen. From there, the application could be submitted again.
        onBack={() => leaveResult(props.navigation, props.route.params)}
      >
        <CommonConfigProvider>
          <GlobalModalContainer>
            <BusinessLoanResultDetailCore {...props} />
          </GlobalModalContainer>
        </CommonConfigProvider>
      </VersionGate>
    </BusinessLoanCreditApplicationModalHost>
  )
}

/**
 * Kept apart from the exported component because hooks see only the context above the component
 * that calls them. A route without params counts as an empty object. Then there is no applyId, and
 * the data hook does not load.
 */
function BusinessLoanResultDetailCore({ navigation, route: { params = {} } }: Props) {
  const { spacing } = useTheme()
  const insets = useSafeAreaInsets()
  const data = useBusinessLoanResultData({ applyId: params.applyId, channelEnum: params.channelEnum })
  // Needs the result of the data hook, so it has to come after it. The actions read the exit link,
  // the outcome and the button's title from there.
  const actions = useBusinessLoanResultActions(navigation, params, data)
  // The system's back action and the back button of the container share one handler, so both
  // follow the same way out and report the same event.
  useBackHandler(navigation, actions.handleBack)

  // Before a detail has loaded the title is empty, so showBottomButton is false and this config is
  // not drawn. The busy flag covers both a running resubmission and a refresh.
  const button = createButtonConfig(data.bottomButtonTitle, actions.handleBottomButton, { loading: actions.isBusy })
  return (
    <CommonPageContainer
      onBack={actions.handleBack}
      onCustomerService={actions.handleCustomerService}
      foot={data.showBottomButton && <CommonActionButton config={button} containerMargin={{}} skipFixedButtonBottom />}
      footStyle={{
        paddingHorizontal: spacing.spacingX8,
        paddingTop: spacing.spacingX4,
        paddingBottom: Math.max(insets.bottom, spacing.spacingX4),
      }}
    >
      <BusinessLoanResultDetailMarqueeStrip />
      {data.isLoaded && <Standing data={data} onResubmit={actions.handleResubmit} />}
      {!data.isLoaded && !data.isLoading && <LoadFailed onRetry={data.retry} />}
    </CommonPageContainer>
  )
}

/**
 * Draws a loaded detail. With the outcome "review" neither the table nor the reasons appear, just
 * the header, the timeline if there are steps, the ad and the bottom notice.
 */
function Standing({ data, onResubmit }: { data: ResultData; onResubmit: () => void }) {
  const { spacing } = useTheme()
  // Go by the outcome here: a returned application with rows also has isApproved set, but its
  // outcome is "failed", so it gets neither an amount nor the table.
  const { outcome, processingNodeList: steps } = data
  // Removes the bottom margin of the block that ends the result. RemarksSection would otherwise
  // keep its own spacingX16 above the ad.
  const lastBlock = { marginBottom: spacing.spacingNull }
  return (
    <>
      <CommonHeaderSection
        headerSection={data.headerSection}
        config={{ ...data.headerFallbackConfig, amount: outcome === 'approved' ? data.amount : undefined }}
        applyId={data.applyId}
        bankName={data.bankName}
        bankAccount={data.bankAccount}
      />
      {steps.length > 0 && <TimelineComponent nodes={convertProcessingNodesToTimelineNodes(steps)} />}
      {outcome === 'approved' && <ApprovedTableSection sheetNodeList={data.sheetNodeList} containerStyle={lastBlock} />}
      {outcome === 'failed' && (
        <>
          <RejectReasonsSection reasons={data.apiReasons} showButtons={data.isReturn} onRightButtonPress={onResubmit} />
          <RemarksSection remark={data.remark} containerStyle={lastBlock} />
        </>
      )}
      <ResultDetailAd />
      <Box marginTop="spacingX4" paddingHorizontal="spacingX2" paddingVertical="spacingX3">
        <BottomSection bottomSection={{ ...data.bottomSection, bottomText: data.bottomText }} />
      </Box>
    </>
  )
}
