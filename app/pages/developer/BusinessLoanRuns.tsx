/*
 * A developer page that starts a business loan application or resumes the last one. A press stores
 * the channel, finds the location, sends the request with both and remembers the id that comes
 * back, which makes the resume button appear. The default export only sets up the wrappers around
 * Runs, where the work is done.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { GlobalModalContainer } from 'app/dialogs'
import {
  BusinessLoanCreditApplicationModalHost,
  BusinessLoanDebugPageContainer,
  createBusinessLoanResultDetailVersionConfig,
  setChannelEnumToStore,
  useBusinessLoanRoute,
  useGetLocation,
  VersionCompatibilityProvider,
} from 'app/pages/businessLoan/route'
import { CHANNEL_ENUM } from 'app/pages/businessLoan/shared/channels'
import { failureText } from 'app/pages/businessLoan/shared/errors'
import { failureOf } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'
import { Box, Button, Text } from 'design-kit'
import { useState } from 'react'

interface Props {
  navigation: Navigation
  route: { params?: { applyId?: string } }
}

const channelEnum = CHANNEL_ENUM.CREDIT_APPROVAL
/** In ms. */
const NODE_COMES = 500

/**
 * A component of its own, so that its hooks are called below the wrappers of the default export.
 */
function Runs({ navigation, route }: Props) {
  const { requestAndHandleRoute } = useBusinessLoanRoute()
  const { getCurrentLocation } = useGetLocation()
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  // The id from the route is only the starting value, with which the page offers to resume at
  // once; later each successful start replaces it.
  const [lastApplyId, setLastApplyId] = useState(route.params?.applyId)

  // Without an id it starts a new application, with one it resumes that one. The buttons call it
  // through arrow functions, so the press event never arrives as applyId.
  const start = (applyId?: string) =>
    run(async () => {
      // The request below carries the same channel, so the two must stay equal.
      setChannelEnumToStore(channelEnum)
      // The location comes first: if it fails, no request is sent and the catch below takes over.
      const { latitude, longitude } = await getCurrentLocation()
      const started = await requestAndHandleRoute({
        applyId,
        product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
        channelEnum,
        applicationLatitude: latitude,
        applicationLongitude: longitude,
        navigation,
      })
      // Reached only after the request succeeds, so a failed start leaves the earlier id to
      // resume.
      setLastApplyId(started.applyId)
      // Part of the run on purpose: the run ends 500 ms after the answer, not at once, and both
      // buttons depend on isRunning.
      await pause(NODE_COMES)
    }).catch(error => {
      // Only failures without a response code are told here, such as an error thrown on the
      // device; one with a code brings no notice from this page.
      if (!failureOf(error).respCode) RNBridge.showLongToast(failureText(error, 'Please try again.'))
    })

  return (
    <BusinessLoanDebugPageContainer title="Business Loan Runs" showCustomerService>
      <Box padding="spacingX8" gap="spacingX8">
        <Text variant="fontT3" color="colorTextNormal">
          Starts an application, to be walked from here to its result. The notice "NoticeShowCreditApplicationModal"
          shows the steps sheet; on an old app this page asks for an update.
        </Text>
        <Button block title="New Application" disabled={isRunning} onPress={() => start()} />
        {!!lastApplyId && (
          <Button
            block
            type="secondary"
            title={`Resume ${lastApplyId}`}
            disabled={isRunning}
            onPress={() => start(lastApplyId)}
          />
        )}
      </Box>
    </BusinessLoanDebugPageContainer>
  )
}

/**
 * Made once outside the component, so each render passes the same object.
 */
const VERSION_CONFIG = createBusinessLoanResultDetailVersionConfig({ customTitle: 'Business Loan' })

export default function BusinessLoanRuns(props: Props) {
  return (
    <VersionCompatibilityProvider config={VERSION_CONFIG}>
      <GlobalModalContainer>
        <BusinessLoanCreditApplicationModalHost>
          <Runs {...props} />
        </BusinessLoanCreditApplicationModalHost>
      </GlobalModalContainer>
    </VersionCompatibilityProvider>
  )
}
