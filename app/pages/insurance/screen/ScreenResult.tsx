import type { Navigation } from 'app/bridge'
import { TransResultPage, useTransResult } from 'app/components/savings'
import { onAutoCheckKey } from 'app/utils'
import { TRANS_TYPE } from '../constants'
import { obtainResultModel, type WarrantyResult } from './resultModel'

export default function ScreenResult({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { orderId?: string } }
}) {
  const orderId = onAutoCheckKey('orderId', route.params) ?? ''
  const result = useTransResult((data?: WarrantyResult) => obtainResultModel(TRANS_TYPE, orderId, data, navigation))
  return <TransResultPage isStacked navigation={navigation} result={result} />
}
