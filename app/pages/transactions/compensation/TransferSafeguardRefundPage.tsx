import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useIOSStatusBar } from 'app/bridge/statusBar'
import { LoadFailed, Page } from 'app/components'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { onCheckBoolean, usePageContainer, usePause } from 'app/utils'
import { Modal, useTheme } from 'design-kit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { OriginalTransfer } from './components/OriginalTransfer'
import { RefundOrder } from './components/RefundOrder'
import { createOrder, queryOrderRefundDetail, queryOrderRefundDetailV2 } from './service'

/** How long the question takes to leave the screen, in ms. */
const QUESTION_LEAVES = 400

interface Params {
  /** The transfer. */
  orderNo?: string
  /** The refund, where there is one. */
  compensationOrderNo?: string
  /** Opened from the transfer's own details. */
  fromDetail?: boolean | string
}

/** A bank transfer whose money can be had back in advance, and then the refund itself. */
export default function TransferSafeguardRefundPage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: Params }
}) {
  const { orderNo, compensationOrderNo } = params ?? {}
  const { theme, colors } = useTheme()
  const { fixedButtonBottom } = usePageContainer()
  /** From the user's word until the page knows more of the refund. */
  const [isApplying, setIsApplying] = useState(false)

  const pause = usePause()
  const isDark = theme === 'dark'
  useIOSStatusBar(false, isDark)

  const queryDetail = () =>
    compensationOrderNo ? queryOrderRefundDetailV2({ compensationOrderNo }) : queryOrderRefundDetail({ orderNo })

  const refund = useLoad(() => queryDetail().then(dataOf), {
    keepsFresh: true,
    onData: () => setIsApplying(false),
  })
  const detail = refund.data

  async function applyRefund() {
    const { orderNo: transferNo, transType, singleId, queryId } = detail?.transferOrderDTO ?? {}
    const refundOrderNo = orderNo || transferNo
    setIsApplying(true)
    await pause(QUESTION_LEAVES)
    await withPageLoading(() => createOrder({ isBlackBox: true, refundOrderNo, transType, singleId, queryId })).catch(
      toastFailure,
    )
    // Also after a failure: an application whose reply was lost may have been made all the same, and is not offered again.
    refund.doubt()
    void refund.refresh()
  }

  const askToApply = () =>
    Modal.confirm({
      title: 'Notice',
      content:
        "If the transfer finally confirmed as 'successful' by beneficiary bank, Kovalo will recover the advance funds.",
      cancelText: 'Cancel',
      okText: 'Confirm',
      onOk: () => void applyRefund(),
    })

  return (
    <Page
      statusBar={{ translucent: true, backgroundColor: colors.colorBackgroundWhite }}
      title="TransferSafeguard Refund Details"
      style={{ backgroundColor: colors.colorBackgroundGray }}
      loading={refund.isLoading}
    >
      <ScrollView contentContainerStyle={{ paddingBottom: fixedButtonBottom ?? 12 }}>
        {detail?.compensationOrderDTO ? (
          <RefundOrder detail={detail} navigation={navigation} fromDetail={onCheckBoolean('fromDetail', params)} />
        ) : (
          detail && <OriginalTransfer detail={detail} isApplying={isApplying} onApply={askToApply} />
        )}
        {refund.hasFailed && <LoadFailed onRetry={refund.reload} />}
      </ScrollView>
    </Page>
  )
}
