/*
 * The order's type, taken from the route, selects the request and the wording, and the order data
 * is then shaped into the model that the shared result page draws. A second load depends on the
 * first: only when a deposit has produced valid data is the plan looked up, and its answer opens
 * the sheet.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { BottomSheet } from 'app/components'
import {
  BALANCE_LIMIT_TIP,
  buildOrderResult,
  buildResultModel,
  LOW_BALANCE_TIP,
  PURCHASE_PROCESSING_TIP,
  resultRow,
  TransResultPage,
  useTransResult,
} from 'app/components/savings'
import { useLoad } from 'app/request'
import { amountFmt } from 'app/utils'
import { AutoDepositQuickSetup } from './autoDeposit/PlanOffer'
import { DEPOSIT, PLAN_RUNS, WITHDRAWAL } from './constants'
import { DEPOSIT_DETAIL, type LockoraOrder, queryAutoSaveConfig, WITHDRAWAL_DETAIL } from './service'

/**
 * Any string can be looked up here, so an unknown type yields undefined in spite of the declared
 * value type. A withdrawal has no tip of its own for processing.
 */
const KINDS: Record<string, { api: string; name: string; failed: string; processing?: string }> = {
  [DEPOSIT]: {
    api: DEPOSIT_DETAIL,
    name: 'Lockora Save',
    failed: LOW_BALANCE_TIP,
    processing: PURCHASE_PROCESSING_TIP,
  },
  [WITHDRAWAL]: { api: WITHDRAWAL_DETAIL, name: 'Lockora Withdraw', failed: BALANCE_LIMIT_TIP },
}

function obtainResultModel(transType: string, orderId: string, data: LockoraOrder, navigation: Navigation) {
  const kind = KINDS[transType]
  // Also covers a route without parameters, where the type is an empty string.
  if (!kind) return buildResultModel({})
  const amount = amountFmt(data.paymentAmount)
  // A fee that is zero or missing adds no row. The order's own reason for a failure comes before
  // the general tip, which also steps in for an empty reason.
  return buildOrderResult(data, {
    orderId,
    request_api: kind.api,
    status: data.status ?? 0,
    header_amount: amount,
    content_kvs: [
      resultRow('Payment Type', kind.name),
      resultRow('Amount', amount),
      ...(data.withdrawFee ? [resultRow('Withdrawal Fee', amountFmt(data.withdrawFee))] : []),
    ],
    tips: { failed: data.failReason || kind.failed, processing: kind.processing },
    completionTime: data.completionTime,
    detailTransType: transType,
    onComplete: () => RNBridge.pop(navigation),
  })
}

interface Props {
  navigation: Navigation
  route: { params?: { transType?: string; orderId?: string } }
}

/** How a deposit or a withdrawal ended. After a deposit, a member without a plan is offered one. */
export default function LockoraTransResult({ navigation, route }: Props) {
  const { transType = '', orderId = '' } = route.params ?? {}
  const result = useTransResult((data: LockoraOrder = {}) => obtainResultModel(transType, orderId, data, navigation))
  // A reply without a config counts as having no running plan, since undefined differs from
  // `PLAN_RUNS`, so the offer shows then too.
  const offer = useLoad(async () => (await queryAutoSaveConfig()).data?.status !== PLAN_RUNS, {
    enabled: transType === DEPOSIT && result.model.isValidData,
  })
  // Closing overwrites the loaded answer instead of keeping a flag of its own. The sheet and
  // `isCovered` both read that answer and so change together.
  const close = () => offer.setData(false)
  useScreenView('Wisegain_TransactionResult', 'evetType')

  return (
    <TransResultPage navigation={navigation} result={result} isCovered={!!offer.data}>
      <BottomSheet visible={!!offer.data} title="Want to Make Saving Effortless?" onClose={close}>
        <AutoDepositQuickSetup source="lockora_result_page" navigation={navigation} onClose={close} />
      </BottomSheet>
    </TransResultPage>
  )
}
