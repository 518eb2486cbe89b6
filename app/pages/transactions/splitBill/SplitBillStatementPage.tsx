import RNBridge, { getMemberId, type Navigation, onDeviceEvent } from 'app/bridge'
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { LoadFailed, NavigatorBar } from 'app/components'
import { failureOf, useLoad } from 'app/request'
import { pxToDp, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, FlashList, Modal, PageLoading } from 'design-kit'
import { useEffect, useState } from 'react'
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

const messageOf = (error: unknown) => failureOf(error).respMsg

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
  const [isBusy, setIsBusy] = useState(true)
  const endLoader = () => setIsBusy(false)
  const {
    data: statement,
    hasFailed,
    reload,
  } = useLoad(() => loadStatement(splitNo), { onData: endLoader, onFailure: endLoader })
  const { run } = useOneAtATime()
  const pause = usePause()

  /** Whatever ends first takes the loader away, also from what still runs. */
  async function underLoader<Result>(work: Promise<Result>) {
    setIsBusy(true)
    return work.finally(endLoader)
  }

  function getData() {
    setIsBusy(true)
    void reload()
  }
  useEffect(() => onDeviceEvent('freshStatement', getData), [])

  /** Whether the back-end has done it. A failure is told, in the words that `textOf` finds. */
  const succeeds = (request: Promise<unknown>, textOf = messageOf) =>
    underLoader(
      request.then(
        () => true,
        error => {
          RNBridge.showLongToast(textOf(error))
          return false
        },
      ),
    )

  async function pushRemind() {
    if (!(await succeeds(pushBillRemind({ splitNo })))) return
    RNBridge.showLongToast('Notifications has been sent to remind people to pay')
  }

  async function cancelOrder() {
    // The request layer has told a refusal, which has no such text.
    if (!(await succeeds(cancelBill({ splitNo }), error => (error as Partial<Error>).message))) return
    RNBridge.postEventBus({ eventType: SPLIT_BILL_CANCELED })
    if (navigation.isFocused()) void reload()
  }

  async function pay() {
    RNBridge.navigateToPage('/sm/aa_bill_pay', { extra_data: splitNo })
    await pause(CHECKOUT_COMES)
  }

  async function retryPay(orderId: string | undefined) {
    if ((await succeeds(retryPayOrder({ orderId }))) && navigation.isFocused()) await pay()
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
      <PageLoading loading={isBusy} maskVisible statusBarTranslucent onBack={endLoader} />
    </Box>
  )
}
