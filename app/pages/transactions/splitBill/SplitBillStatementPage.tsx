import RNBridge, { getMemberId, type Navigation, onDeviceEvent } from 'app/bridge'
import { EmptyView, LoadState, NavigatorBar } from 'app/components'
import { failureOf } from 'app/request'
import { isFastClick, pxToDp } from 'app/utils'
import { Box, Button, FlashList, Modal, PageLoading } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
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
  type SplitBillConfig,
} from './service'
import { type Action, actionsOf, ownShareOf, withAwards } from './statement'

/** The split bill's name among the transaction types. */
const SPLIT_BILL = 'p4'

/** The host then renews its own lists of split bills. */
const SPLIT_BILL_CANCELED = 389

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
  const [statement, setStatement] = useState<{ split: SplitBill; config: SplitBillConfig }>()
  const [hasFailed, setHasFailed] = useState(false)
  const [isBusy, setIsBusy] = useState(false)

  /** Whatever ends first takes the loader away, also from what still runs. */
  async function underLoader(work: () => Promise<void>) {
    setIsBusy(true)
    await work()
    setIsBusy(false)
  }

  const getData = () =>
    underLoader(async () => {
      setHasFailed(false)
      try {
        const { data: config } = await querySplitBillConfig({ transType: SPLIT_BILL })
        const { data: split } = await queryBillDetail({ splitNo })
        if (config && split?.splitBillOrderBos) setStatement({ config, split: withAwards(split) })
        else setHasFailed(true)
      } catch {
        setHasFailed(true)
      }
    })
  const reload = useEffectEvent(getData)
  useEffect(() => {
    void reload()
    return onDeviceEvent('freshStatement', () => void reload())
  }, [])

  const pushRemind = () =>
    underLoader(async () => {
      try {
        await pushBillRemind({ splitNo })
        RNBridge.showLongToast('Notifications has been sent to remind people to pay')
      } catch (error) {
        RNBridge.showLongToast(failureOf(error).respMsg)
      }
    })

  const cancelOrder = () =>
    underLoader(async () => {
      try {
        await cancelBill({ splitNo })
        RNBridge.postEventBus({ eventType: SPLIT_BILL_CANCELED })
        if (navigation.isFocused()) void getData()
      } catch (error) {
        // The request layer has told a refusal, which has no such text.
        RNBridge.showLongToast((error as Partial<Error>).message)
      }
    })

  const pay = () => RNBridge.navigateToPage('/sm/aa_bill_pay', { extra_data: splitNo })

  const retryPay = (orderId: string | undefined) =>
    underLoader(async () => {
      try {
        await retryPayOrder({ orderId })
        if (navigation.isFocused()) pay()
      } catch (error) {
        RNBridge.showLongToast(failureOf(error).respMsg)
      }
    })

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
      'Remind to pay': pushRemind,
      'Pay now': () => !isFastClick() && pay(),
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
          <Button block title={primary} onPress={() => !isBusy && actions[primary]()} />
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
          />
          {bottomView(statement.split)}
        </>
      ) : (
        hasFailed && <EmptyView status={LoadState.LoadFailed} onPress={() => void getData()} />
      )}
      <PageLoading loading={isBusy} maskVisible statusBarTranslucent onBack={() => setIsBusy(false)} />
    </Box>
  )
}
