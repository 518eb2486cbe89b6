import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { LoadFailed } from 'app/components'
import { Box, useTheme } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  BusinessLoanCreditApplicationModalHost,
  createBusinessLoanResultDetailVersionConfig,
  VersionCompatibilityProvider,
} from '../../route'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { GlobalModalContainer } from '../../shared/dialogs'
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

const VERSION_CONFIG = createBusinessLoanResultDetailVersionConfig({
  forceShowUpgrade: false,
  includeDefaultFeatures: true,
})

/** Where an application stands, and how it ended. */
export default function BusinessLoanResultDetail(props: Props) {
  return (
    <BusinessLoanCreditApplicationModalHost>
      <VersionCompatibilityProvider
        config={VERSION_CONFIG}
        // A finished step may lie beneath: from there the application could be handed in again.
        onBack={() => leaveResult(props.navigation, props.route.params)}
      >
        <CommonConfigProvider>
          <GlobalModalContainer>
            <BusinessLoanResultDetailCore {...props} />
          </GlobalModalContainer>
        </CommonConfigProvider>
      </VersionCompatibilityProvider>
    </BusinessLoanCreditApplicationModalHost>
  )
}

function BusinessLoanResultDetailCore({ navigation, route: { params = {} } }: Props) {
  const { spacing } = useTheme()
  const insets = useSafeAreaInsets()
  const data = useBusinessLoanResultData({ applyId: params.applyId, channelEnum: params.channelEnum })
  const actions = useBusinessLoanResultActions(navigation, params, data)
  useBackHandler(navigation, actions.handleBack)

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

function Standing({ data, onResubmit }: { data: ResultData; onResubmit: () => void }) {
  const { spacing } = useTheme()
  const { outcome, processingNodeList: steps } = data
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
