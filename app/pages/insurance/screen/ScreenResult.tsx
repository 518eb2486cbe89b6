/*
 * Shows how the review of a registration stands: `useTransResult` gets its model from
 * `obtainResultModel`, which is also called while there is no data yet. The page's own back button
 * and the host's back share `leave`, so both skip the same page.
 */
import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { TransResultPage, useTransResult } from 'app/components/savings'
import { onAutoCheckKey } from 'app/utils'
import { INSURANCE_TRANS_TYPE } from '../constants'
import { leaveTwo, obtainResultModel, type WarrantyResult } from './resultModel'

export default function ScreenResult({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { orderId?: string } }
}) {
  const orderId = onAutoCheckKey('orderId', route.params) ?? ''
  const result = useTransResult((data?: WarrantyResult) =>
    obtainResultModel(INSURANCE_TRANS_TYPE, orderId, data, navigation),
  )
  // The page below still asks for the registration, so going back skips it.
  const leave = () => leaveTwo(navigation)
  useBackHandler(navigation, leave)
  return <TransResultPage isStacked navigation={navigation} onBack={leave} result={result} />
}
