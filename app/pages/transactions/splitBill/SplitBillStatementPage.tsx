import RNBridge, { getMemberId, type Navigation, onDeviceEvent } from 'app/bridge'
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
import { LoadFailed, NavigatorBar } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import { pxToDp, useOneAtATime, usePause } from 'app/utils'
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
  const { data: config } = await querySplitBillConfig({ transType: SPLIT_BILL })
  const { data: split } = await queryBillDetail({ splitNo })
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
  const {
    data: statement,
    isLoading,
    hasFailed,
    reload: getData,
    refresh,
  } = useLoad(() => loadStatement(splitNo), { key: splitNo })
  const { run } = useOneAtATime()
  const pause = usePause()
  useEffect(() => onDeviceEvent('freshStatement', () => void getData()), [])

  /** Whether the back-end has done it. A failure is told. */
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
    void refresh()
  }

  async function pay() {
    RNBridge.navigateToPage('/sm/aa_bill_pay', { extra_data: splitNo })
    await pause(CHECKOUT_COMES)
  }

  async function retryPay(orderId: string | undefined) {
    // Also after a failure: a share whose reply was lost may have become payable all the same.
    if (!(await succeeds(() => retryPayOrder({ orderId })))) void refresh()
    else if (navigation.isFocused()) await pay()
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
    const actions: Record<Action, () => Promise<void>> = {
      Confirm: async () => RNBridge.pop(navigation),
      'Remind to pay': pushRemind,
      'Pay now': pay,
      'Try again': () => retryPay(ownShareOf(split, memberId)?.orderNo),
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
          <Button block title={primary} onPress={() => void run(actions[primary])} />
        </Box>
      </Box>
    )
  }

  return (
    <Box flex={1} backgroundColor="colorBackgroundWhite">
      <NavigatorBar title="Statement" navigation={navigation} theme="dark" />
      {statement ? (
        <>
          <FlashList
            data={statement.split.splitBillOrderBos}
            keyExtractor={(share, index) => `${share.orderNo ?? share.payerMemberId}-${index}`}
            ListHeaderComponent={<SplitBillStatementHeader {...statement} memberId={memberId} />}
            renderItem={({ item }) => <SplitBillStatementItem share={item} memberId={memberId} />}
            contentContainerStyle={{ paddingBottom: bottom }}
          />
          {bottomView(statement.split)}
        </>
      ) : (
        hasFailed && <LoadFailed onRetry={getData} />
      )}
      <PageLoading loading={isLoading} maskVisible statusBarTranslucent />
    </Box>
  )
}
