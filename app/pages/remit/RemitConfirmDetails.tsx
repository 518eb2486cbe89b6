/*
 * Shows an order for a last look, starts its payment and moves on when the outcome is known. The
 * order comes with the route and lives in state; the pay step receives the setter, so new amounts
 * show up here and go into the next press. Outcomes arrive through a subscription held while the
 * page is mounted, and lead to the result page when they belong to this order.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { adjustRatio, amountFormat } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useContainer } from 'design-kit/overlay/portal'
import { useEffect, useEffectEvent, useState } from 'react'
import { isPreOrderVisibleItem } from './checkout'
import { DetailCard, OrderItemRow } from './components/DetailCard'
import { RemitPage } from './components/RemitPage'
import { REMIT_CASHIER_TRANS_TYPE } from './constants'
import { normalizeCrossBorderItemList } from './model'
import { type PayResult, subscribeRemitPayResult } from './payResult'
import type { OrderItems } from './service'
import { type ConfirmedOrder, usePayStep } from './usePayStep'

/**
 * Normalizing comes first, as it also turns a missing list into one that can be filtered.
 */
const shownItems = (items?: OrderItems) => normalizeCrossBorderItemList(items).filter(isPreOrderVisibleItem)

/** The order before it is paid. The result of the payment replaces this page. */
export default function ConfirmDetailsPage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { orderData?: ConfirmedOrder } }
}) {
  const { colors } = useTheme()
  const { isInFront } = useContainer()
  // Without route data the order is empty: the page still renders, with the button reading just
  // `Pay` and no large amount.
  const [order, setOrder] = useState<ConfirmedOrder>(params?.orderData ?? {})
  const { isPaying, handlePay, hasOpenedCheckout } = usePayStep(navigation, setOrder)

  // An effect event sees the latest order, though the subscription below is set up once. Without
  // it a notice would be compared with the order of the first render.
  const showResult = useEffectEvent((payResult: PayResult) => {
    // UNCONFIRMED(host): that `orderNo` in "NoticePayResultToRn" is the number of the order, not of the payment.
    const orderId = payResult.orderNo || payResult.orderId
    // The host notifies every screen of every payment, and may leave the order's number out. Then the payment was made on
    // the page in front.
    const isOwn = orderId ? String(orderId) === String(order.orderId) : hasOpenedCheckout.current && isInFront()
    // A notice for CT2 leaves the page of CT1 alone. Both numbers are compared as text, so 42
    // matches '42'.
    if (!isOwn) return
    // Replacing keeps the way back from the result from ending at a page that could pay the order
    // again.
    navigation.replace('RemitTransferResult', {
      payResult,
      transType: payResult.transType || REMIT_CASHIER_TRANS_TYPE,
      orderId: order.orderId,
      orderData: order,
    })
  })
  // What subscribing returns is handed to React as the cleanup.
  useEffect(() => subscribeRemitPayResult(result => showResult(result)), [])

  const { targetAmount, targetCurrencySymbol = '', sourceAmount, sourceCurrencySymbol = '' } = order

  return (
    <RemitPage
      title="Confirm the Details"
      onBack={() => RNBridge.pop(navigation)}
      button={{
        title: sourceAmount ? `Pay ${sourceCurrencySymbol}${amountFormat(sourceAmount)}` : 'Pay',
        loading: isPaying,
        onPress: () => void handlePay(order),
      }}
    >
      <Card paddingVertical="spacingX4" marginBottom="spacingX6">
        {!!targetAmount && (
          <Text
            color="colorTextMain"
            textAlign="center"
            marginVertical="spacingX8"
            adjustsFontSizeToFit
            numberOfLines={1}
          >
            <Text style={{ fontFamily: 'KovaloNum-Regular', fontSize: adjustRatio(20) }}>{targetCurrencySymbol}</Text>
            <Text style={{ fontFamily: 'KovaloNum-Bold', fontSize: adjustRatio(28) }}>
              {amountFormat(targetAmount)}
            </Text>
          </Text>
        )}
        {shownItems(order.firstItems).map((item, index) => (
          <OrderItemRow key={`${item.contentKey}-${index}`} item={item} isOneLine />
        ))}
      </Card>
      <DetailCard items={shownItems(order.secondItems)} />
      <Card paddingVertical="spacingX4" marginBottom="spacingX6">
        <Flex alignItems="flex-start" gap="spacingX4" paddingVertical="spacingX4">
          <IconFont name="Security" size={px(20)} color={colors.colorSuccess} />
          <Box flex={1}>
            <Text variant="fontT3_M" color="colorTextMain">
              Exchange Rate Secured
            </Text>
            <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX2">
              Please pay before expiry. Final amount is based on the secured rate at payment time.
            </Text>
          </Box>
        </Flex>
      </Card>
    </RemitPage>
  )
}
