/*
 * Loads one USSD charge order by the `orderNo` of the route and shows it as a result header, a fee
 * card, an information card and a help block, above a button that opens the receipt. The two cards
 * are described by row tables, which one helper turns into rows, leaving out those without a text.
 * Until an order has loaded, the page has only its frame and, after a failure, the retry notice.
 */
import type { Navigation } from 'app/bridge'
import { copyValue } from 'app/bridge/clipboard'
import { Card, customerServiceEntry, LoadFailed, OrderResultHeader, TransactionHelpBlock } from 'app/components'
import type { Outcome } from 'app/components/orders/ResultPicture'
import { dataOf, useLoad } from 'app/request'
import { AdaptStyleSheet, amountFmt, dateFmt, isIOS } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, ScrollView, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BillPage } from '../components/BillPage'
import { light } from '../look'
import { handleCustomerService, USSD_TRANS_TYPE } from './help'
import { queryUssdChargeOrderDetial, type UssdChargeOrder } from './service'

/**
 * `render` decides the text, and so whether the row appears, while `rightRender` gets the raw
 * field. `orderStatusInfo` is excluded because it is an object: the remaining fields are texts or
 * numbers, which both callbacks accept.
 */
interface InfoRow {
  title: string
  dataIndex: Exclude<keyof UssdChargeOrder, 'orderStatusInfo'>
  render?: (value?: string | number) => string | undefined
  rightRender?: (value?: string | number) => ReactNode
}

// UNCONFIRMED(back-end): the words of `orderStatusDesc`.
const OUTCOMES: Record<string, Outcome> = {
  success: 'success',
  successful: 'success',
  completed: 'success',
  paid: 'success',
  pending: 'pending',
  processing: 'pending',
  failed: 'fail',
  closed: 'fail',
  cancelled: 'fail',
  refunded: 'fail',
}

/**
 * Works on the raw value, so the clipboard gets the order number itself. A missing or empty value
 * gives no button.
 */
function copyImageItem(value?: string | number) {
  if (!value) return null
  const copy = () => copyValue(String(value))
  return (
    <Pressable accessibilityRole="button" accessibilityLabel="Copy" hitSlop={14} onPress={copy}>
      <IconFont name="Copy" size={px(12)} color={light.colorTextAssist} />
    </Pressable>
  )
}

/**
 * A fee of 0 still reaches `amountFmt`, because `renderInfoItem` tests the formatted text and not
 * the number.
 */
const money = (value?: string | number) => amountFmt(value)

const FEE_ROWS: InfoRow[] = [
  { title: 'Amount', dataIndex: 'orderAmount', render: money },
  { title: 'Fee', dataIndex: 'fee', render: money },
  { title: 'Amount Paid', dataIndex: 'payAmount', render: money },
]

/**
 * A row without `render` must name a text field. `completionTime` is a number, so without
 * `dateFmt` its row would be dropped.
 */
const INFO_ROWS: InfoRow[] = [
  { title: 'Mobile Number', dataIndex: 'phone' },
  { title: 'Network', dataIndex: 'network' },
  { title: 'Payment Method', dataIndex: 'paymentMethodDesc' },
  { title: 'Completion Time', dataIndex: 'completionTime', render: dateFmt },
  { title: 'Transaction No.', dataIndex: 'orderNo', rightRender: copyImageItem },
]

/** A card of the rows that have a text to show. */
function renderInfoItem(rows: InfoRow[], order: UssdChargeOrder) {
  // `flatMap` lets a row vanish by returning an empty list, so `shown.length` counts just the
  // visible rows.
  const shown = rows.flatMap(({ title, dataIndex, render, rightRender }) => {
    const value = render ? render(order[dataIndex]) : order[dataIndex]
    // Tests the result of `render`, if there is one. A number that was not formatted is dropped
    // here too, even if it isn't 0.
    if (typeof value !== 'string' || !value) return []
    return (
      <View key={dataIndex} style={styles.row}>
        <Text style={styles.label}>{title}</Text>
        <Text style={styles.value}>{value}</Text>
        {rightRender?.(order[dataIndex])}
      </View>
    )
  })
  // The comparison yields `false` for an empty card. A bare `shown.length &&` would yield 0, which
  // React Native can't render outside a `Text`.
  return (
    shown.length > 0 && (
      <Card paddingHorizontal="spacingNull" paddingVertical="spacingX4">
        {shown}
      </Card>
    )
  )
}

/** What a USSD session was charged. */
export default function UssdChargeOrderDetail({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { orderNo?: string } }
}) {
  // The receipt button passes on this same parameter, not the `orderNo` of the reply.
  const orderNo = route.params?.orderNo
  const getOrderInfo = () => queryUssdChargeOrderDetial({ orderNo }).then(dataOf)
  const { data: order, isLoading, hasFailed, reload } = useLoad(getOrderInfo, { keepsFresh: true })
  const { bottom } = useSafeAreaInsets()
  // The page itself leaves room for Android's bar.
  const homeBar = isIOS() ? bottom : 0

  // The status is lowercased before the lookup: "Failed" becomes "failed" and gives `fail`. A word
  // outside the table gives `unknown`, and a missing one also hides the status. The receipt bar
  // grows by `homeBar` and pads its bottom by as much, so its content keeps a height of `px(52)`.
  return (
    <BillPage navigation={navigation} title="Transaction Details" loading={isLoading}>
      {hasFailed && <LoadFailed onRetry={reload} />}
      {order && (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <OrderResultHeader
              title={order.title || 'USSD Charge'}
              amount={amountFmt(order.payAmount) || '--'}
              orderStatusDesc={order.orderStatusDesc}
              outcome={OUTCOMES[order.orderStatusDesc?.toLowerCase() ?? ''] ?? 'unknown'}
              hidesStatus={!order.orderStatusDesc}
            />
            {renderInfoItem(FEE_ROWS, order)}
            {renderInfoItem(INFO_ROWS, order)}
            <TransactionHelpBlock entries={[customerServiceEntry(() => handleCustomerService(order))]} />
          </ScrollView>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => navigation.navigate('TransactionReceiptPage', { orderNo, transType: USSD_TRANS_TYPE })}
            style={[styles.bar, { height: px(52) + homeBar, paddingBottom: homeBar }]}
          >
            <IconFont name="Agreements" size={px(18)} color={light.colorPrimary} />
            <Text variant="fontT4" color="colorPrimary">
              View Receipt
            </Text>
          </TouchableOpacity>
        </>
      )}
    </BillPage>
  )
}

/**
 * `flex: 1` makes the value fill the row beside its label, which keeps the copy button at the
 * right edge.
 */
const styles = AdaptStyleSheet.create({
  content: { padding: 16, paddingTop: 4, gap: px(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: px(8), paddingVertical: 8, paddingHorizontal: 16 },
  label: { fontSize: 12, lineHeight: 16, color: '#858a8f' },
  value: { flex: 1, fontSize: 12, lineHeight: 16, textAlign: 'right', color: light.colorTextMain },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(6),
    backgroundColor: light.white,
  },
})
