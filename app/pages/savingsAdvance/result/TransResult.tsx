/*
 * Shows the result of an advance order on the shared result page. The kind picks the set of model
 * builders, and the code in the route then picks the builder within that set.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { ResultStatus, TransResultPage, useTransResult } from 'app/components/savings'
import { refreshFixedSavingsPlans } from '../actions'
import { ADVANCE_APPLY_CONFIG } from '../kinds'
import type { AdvanceKind, OrderRecord } from '../types'
import { resultModelsOf } from './model'

export interface OrderProps {
  navigation: Navigation
  route: { params?: { transType?: string; orderId?: string } }
}

export const TargetSavingAdvanceTransResult = (props: OrderProps) => <TransResult kind="TARGET" {...props} />

export const FixedSavingsAdvanceTransResult = (props: OrderProps) => <TransResult kind="FIXED" {...props} />

function TransResult({ kind, navigation, route }: OrderProps & { kind: AdvanceKind }) {
  const { transType = '', orderId = '' } = route.params ?? {}
  const { obtainResultModel } = resultModelsOf(kind)
  // Decided by the code and not by the kind, so that a repayment with 'cn' on this page does not
  // count as a payout.
  const isFixedDisbursal = transType === ADVANCE_APPLY_CONFIG.FIXED.checkout.transType
  useScreenView('Wisegain_TransactionResult', 'evetType')
  // The data may be missing, and obtainResultModel then builds from an empty record. The plans are
  // refreshed only when a fixed payout reads as successful.
  const result = useTransResult((data?: OrderRecord) => obtainResultModel(transType, orderId, data, navigation), {
    onRead: ({ status }) => isFixedDisbursal && status === ResultStatus.Successful && refreshFixedSavingsPlans(),
  })
  return <TransResultPage navigation={navigation} result={result} />
}
