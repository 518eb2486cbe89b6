import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { routerMap, routes } from 'app/main/routes'
import { ok_str, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, Input } from 'design-kit'
import {
  BusinessLoanFormPageContainer,
  keepEntries,
  NodeElementName,
  type NodeRouteParams,
  OptimizedEnhancedRouteNodeProvider,
  useBusinessLoanNodeTracking,
  useKeptEntries,
  useOptimizedRouteNode,
} from '.'
import { pickFields } from './data/fields'

/** For tests of the engine: a page with one field and every way to confirm replaces three real nodes. */

/** The buttons stay busy for this long, in ms, while the next node opens. */
const NODE_COMES = 500

/** The server's value, or the entry that was typed and kept. */
function useAddress() {
  const { apiResponseData, routeParams } = useOptimizedRouteNode()
  const typed = useKeptEntries(routeParams, 'address') as object | undefined
  const fields = pickFields({ ...apiResponseData, ...typed }, key => key === 'addressDetail')
  return { fields, change: (addressDetail: string) => void keepEntries(routeParams, 'address', { addressDetail }) }
}

function PlainNode() {
  const { pageMetadata, stepInfo, apiResponseData, routeParams, loading, errors, isMergedDataReady, ...node } =
    useOptimizedRouteNode()
  const { fields, change } = useAddress()
  const { trackNodeClick } = useBusinessLoanNodeTracking()
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()

  // A failure has already been reported.
  const send = (element: string, isSkip: boolean, isFinalSubmit: boolean) =>
    run(async () => {
      trackNodeClick(routeParams.nodeId, '1', element, routeParams)
      const { isConfirmed } = await node.handleConfirmAndNext(fields, isSkip, isFinalSubmit)
      if (isConfirmed && isFinalSubmit) await pause(NODE_COMES)
      else if (isConfirmed) RNBridge.showShortToast('Saved')
    }).catch(() => {})

  const isBusy = isRunning || loading.initial
  const buttons = (
    <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6" gap="spacingX4">
      <Button block title="Next" disabled={isBusy} onPress={() => send(NodeElementName.NEXT, false, true)} />
      <Button
        block
        type="secondary"
        title="Save"
        disabled={isBusy}
        onPress={() => send(NodeElementName.CONFIRM, false, false)}
      />
      {apiResponseData.nodeConfig?.jump && (
        <Button
          block
          type="text"
          title="Skip"
          disabled={isBusy}
          onPress={() => send(NodeElementName.SKIP, true, true)}
        />
      )}
    </Box>
  )

  return (
    <BusinessLoanFormPageContainer
      enableAutoConfig
      showCustomerService
      title="Business Loan"
      pageMetadata={pageMetadata}
      stepInfo={stepInfo}
      topMsg={errors.query ? 'What you entered before could not be loaded.' : undefined}
      loadingMask={loading.initial && !isMergedDataReady}
      bottomContent={buttons}
    >
      <Card marginHorizontal="spacingX8">
        <Input
          label="Address"
          placeholder="Street and number"
          value={ok_str(fields, 'addressDetail')}
          onChange={change}
        />
      </Card>
      {!!errors.query && <Button block type="text" title="Retry" onPress={() => void node.refreshPageData()} />}
    </BusinessLoanFormPageContainer>
  )
}

function PlainNodeScreen(screen: { navigation: Navigation; route: { params?: NodeRouteParams } }) {
  return (
    <OptimizedEnhancedRouteNodeProvider {...screen}>
      <PlainNode />
    </OptimizedEnhancedRouteNodeProvider>
  )
}

for (const page of ['BusinessLoanNodePersonalInfo', 'BusinessLoanNodeBusiness', 'BusinessLoanNodeCAC']) {
  routes[routerMap.get(page) ?? page] = { screen: async () => ({ default: PlainNodeScreen }) }
}
