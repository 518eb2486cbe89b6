import RNBridge, { getMemberId, type Navigation, onDeviceEvent } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { LoadFailed, NavigatorBar } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import { pxToDp } from 'app/utils'
import { Box, Button, FlashList, Modal, PageLoading } from 'design-kit'
import { useEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SplitBillStatementHeader } from './components/SplitBillStatementHeader'
import { SplitBillStatementItem } from './components/SplitBillStatementItem'
import {
  cancelBill,
  pushBillRemind,
  queryBillDetail,
  querySplitBillConfig,
  retryPayOrder,
  type SplitBill,
} from './service'
import { type Action, actionsOf, ownShareOf, withAwards } from './statement'

/** The split bill's name among the transaction types. */
const SPLIT_BILL = 'p4'

/** The host then renews its own lists of split bills. */
const SPLIT_BILL_CANCELED = 389

async function loadStatement(splitNo?: string) {
  const [{ data: config }, { data: split }] = await Promise.all([
    querySplitBillConfig({ transType: SPLIT_BILL }),
    queryBillDetail({ splitNo }),
  ])
  if (!config || !split?.splitBillOrderBos) throw new Error('A part of the statement is missing')
  return { config, split: withAwards(split) }
}

/** One split bill, to the member who asked for it or to one who owes a share. */
export default function SplitBillStatementPage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { splitNo?: string } }
}) {
  const splitNo = params?.splitNo
  const memberId = getMemberId()
  const { bottom } = useSafeAreaInsets()
  const statement = useLoad(() => loadStatement(splitNo), { key: splitNo, keepsFresh: true })
  // There is no form to reset, and the amounts to pay are reloaded.
  const { pay, run } = useCheckout({ onReturn: () => {} })
  useEffect(() => onDeviceEvent('freshStatement', () => void statement.reload()), [])

  /** Resolves with whether the request has succeeded. Reports a failure. */
  const succeeds = (request: () => Promise<unknown>) =>
    withPageLoading(request, { maskVisible: true }).then(
      () => true,
      error => {
        toastFailure(error, undefined, RNBridge.showLongToast)
        return false
      },
    )

  async function pushRemind() {
    if (!(await succeeds(() => pushBillRemind({ splitNo })))) return
    RNBridge.showLongToast('Notifications has been sent to remind people to pay')
  }

  async function cancelOrder() {
    if (await succeeds(() => cancelBill({ splitNo }))) RNBridge.postEventBus({ eventType: SPLIT_BILL_CANCELED })
    // Also after a failure: a cancellation whose reply was lost may have been made all the same.
    statement.doubt()
    void statement.refresh()
  }

  /** The host's page lists the share, and opens the checkout. */
  async function openPayment() {
    statement.doubt()
    return { orderNo: splitNo, open: () => RNBridge.navigateToPage('/sm/aa_bill_pay', { extra_data: splitNo }) }
  }

  async function retryPay(orderId: string | undefined) {
    if (await succeeds(() => retryPayOrder({ orderId }))) return openPayment()
    // Also after a failure: a share whose reply was lost may have become payable all the same.
    void statement.refresh()
  }

  const askToCancel = () =>
    Modal.confirm({
      title: 'Don’t give up!',
      content: 'Are you sure you want to cancel this split bill request?',
      cancelText: 'No',
      okText: 'Yes',
      onOk: () => void cancelOrder(),
    })

  function bottomView(split: SplitBill) {
    const { primary, canCancel } = actionsOf(split, memberId)
    if (!primary) return null
    const actions: Record<Action, () => unknown> = {
      Confirm: () => RNBridge.pop(navigation),
      'Remind to pay': () => run(pushRemind),
      'Pay now': () => pay(openPayment),
      'Try again': () => pay(() => retryPay(ownShareOf(split, memberId)?.orderNo)),
    }
    return (
      <Box
        flexDirection="row"
        gap="spacingX6"
        paddingHorizontal="spacingX8"
        paddingTop="spacingX6"
        style={{ paddingBottom: bottom + pxToDp(12) }}
      >
        {canCancel && (
          <Box flex={1}>
            <Button block type="secondary" title="Cancel" onPress={askToCancel} />
          </Box>
        )}
        <Box flex={1}>
          <Button block title={primary} onPress={actions[primary]} />
        </Box>
      </Box>
    )
  }

  return (
    <Box flex={1} backgroundColor="colorBackgroundWhite">
      <NavigatorBar title="Statement" navigation={navigation} theme="dark" />
      {statement.data ? (
        <>
          <FlashList
            data={statement.data.split.splitBillOrderBos}
            keyExtractor={(share, index) => `${share.orderNo ?? share.payerMemberId}-${index}`}
            ListHeaderComponent={<SplitBillStatementHeader {...statement.data} memberId={memberId} />}
            renderItem={({ item }) => <SplitBillStatementItem share={item} memberId={memberId} />}
            contentContainerStyle={{ paddingBottom: bottom }}
          />
          {bottomView(statement.data.split)}
        </>
      ) : (
        statement.hasFailed && <LoadFailed onRetry={statement.reload} />
      )}
      <PageLoading loading={statement.isLoading} maskVisible statusBarTranslucent />
    </Box>
  )
}
