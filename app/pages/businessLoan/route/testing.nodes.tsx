import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
// biome-ignore lint/style/noRestrictedImports: only tests load this file
import { routerMap, routes } from 'app/main/routes'
import { ok_str, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, Input } from 'design-kit'
import { useState } from 'react'
import {
  BusinessLoanFormPageContainer,
  NodeElementName,
  type NodeRouteParams,
  OptimizedEnhancedRouteNodeProvider,
  useBusinessLoanNodeTracking,
  useOptimizedRouteNode,
} from '.'

/** For tests of the engine: a page with one field and every way to confirm takes the places of three real nodes. */

/** The buttons rest this long, in ms, while the next node comes over them. */
const NODE_COMES = 500

/** What is being typed stays here: the node's data follows after a pause. */
function AddressField() {
  const { mergedPageData, updatePageData } = useOptimizedRouteNode()
  const [typed, setTyped] = useState<string>()
  const change = (addressDetail: string) => {
    setTyped(addressDetail)
    void updatePageData({ addressDetail }, { validateAfterUpdate: false })
  }
  return (
    <Input
      label="Address"
      placeholder="Street and number"
      value={typed ?? ok_str(mergedPageData, 'addressDetail')}
      onChange={change}
    />
  )
}

function PlainNode() {
  const { pageMetadata, stepInfo, pageData, routeParams, loading, errors, isMergedDataReady, ...node } =
    useOptimizedRouteNode()
  const { trackNodeClick } = useBusinessLoanNodeTracking()
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()

  // A failure has been told by the time it arrives here.
  const send = (element: string, isSkip: boolean, isFinalSubmit: boolean) =>
    run(async () => {
      trackNodeClick(routeParams.nodeId, '1', element, routeParams)
      const { isConfirmed } = await node.handleConfirmAndNext(
        node.selectFields(['addressDetail']),
        isSkip,
        isFinalSubmit,
      )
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
      {pageData.nodeConfig?.jump && (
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
        <AddressField />
      </Card>
      {!!errors.query && <Button block type="text" title="Retry" onPress={() => void node.refreshPageData()} />}
    </BusinessLoanFormPageContainer>
  )
}

function PlainNodeScreen(screen: { navigation: Navigation; route: { params?: NodeRouteParams } }) {
  return (
    <OptimizedEnhancedRouteNodeProvider {...screen} config={{ forceRefresh: true }}>
      <PlainNode />
    </OptimizedEnhancedRouteNodeProvider>
  )
}

for (const page of ['BusinessLoanNodePersonalInfo', 'BusinessLoanNodeBusiness', 'BusinessLoanNodeCAC']) {
  routes[routerMap.get(page) ?? page] = { screen: async () => ({ default: PlainNodeScreen }) }
}
