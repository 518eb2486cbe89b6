/*
 * Shows how a payment stands and follows it until it is settled. The route's `payResult` becomes
 * state, `buildRemitTransferResult` turns that into what is shown, and `useResultPolling` receives
 * the same result. A reply goes through `settledBy` into the state, and the page renders again
 * from there. The header, the device's back button and the "Complete" button share `goHome`, while
 * the detail link appears only if both the order number and its type are known.
 */
import { type Navigation, resetTo } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { pageToOrderDetialCS } from 'app/bridge/links'
import { adjustRatio, unlessFastClick } from 'app/utils'
import { Box, Flex, IconCustomerService, IconFont, IconRight, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { DetailCard } from './components/DetailCard'
import { RemitPage } from './components/RemitPage'
import { buildRemitTransferResult, type PayResult, settledBy } from './payResult'
import { useResultPolling } from './useResultPolling'

/**
 * Has one entry for each `status` that the result can have. `as const` keeps the names literal, so
 * that they fit the icon and colour props, and `ground` is a theme colour name that `Box`
 * resolves.
 */
const STATUS = {
  success: { title: 'Successful', icon: 'confirm', ground: 'colorSuccess' },
  pending: { title: 'Pending', icon: 'Schedule', ground: 'colorAssist' },
  failed: { title: 'Failed', icon: 'WarningOutline', ground: 'colorError' },
} as const

/** The outcome or the status of a payment. All ways to leave it lead to a new transfer. */
export default function TransferResultPage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { payResult?: PayResult; transType?: string; orderId?: unknown; orderData?: object } }
}) {
  const { colors } = useTheme()
  // The parameter is only the starting value; replies change the state and not the route. Without
  // a parameter the page starts from an empty payment.
  const [payResult, setPayResult] = useState(params?.payResult ?? {})
  // Derived on each render and not stored, so the title, the amount and the rows cannot disagree
  // with `payResult`.
  const result = buildRemitTransferResult(payResult)
  const { status, payAmount, subtitle, firstItems, secondItems, orderId, transType } = result
  const { title, icon, ground } = STATUS[status]
  // The updater form applies a reply to the latest known payment, not to the one of the render in
  // which the query began.
  useResultPolling(result, (reply, payment) => setPayResult(known => settledBy(known, reply, payment)))

  // With `back: 'appHome'` the amount step of RemitHome leaves for the host's home instead of
  // popping a page.
  const goHome = () => resetTo(navigation, 'RemitHome', { back: 'appHome' })
  useBackHandler(navigation, goHome)

  return (
    <RemitPage
      title="Transfer Result"
      onBack={goHome}
      navRight={
        <IconCustomerService
          size={24}
          color={colors.colorTextMain}
          accessibilityLabel="Customer service"
          onPress={unlessFastClick(pageToOrderDetialCS)}
        />
      }
      button={{ title: 'Complete', onPress: goHome }}
    >
      <Box alignItems="center" marginBottom="spacingX12" accessibilityLiveRegion="polite">
        <Box backgroundColor={ground} style={styles.disc}>
          <IconFont name={icon} size={px(28)} color={colors.iconWhite} />
        </Box>
        <Text variant="fontT4_M" color="colorTextMain" marginTop="spacingX6">
          {title}
        </Text>
        {!!payAmount && (
          <Text
            color="colorTextMain"
            marginTop="spacingX2"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={{ fontFamily: 'KovaloNum-Bold', fontSize: adjustRatio(32) }}
          >
            {payAmount}
          </Text>
        )}
        {!!subtitle && (
          <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX2">
            {subtitle}
          </Text>
        )}
      </Box>
      <DetailCard items={firstItems} canCopy />
      <DetailCard items={secondItems} canCopy />
      {!!orderId && !!transType && (
        <TouchableOpacity
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => navigation.navigate('CommonDetail', { orderNo: orderId, transType })}
          style={styles.link}
        >
          <Flex gap="spacingX1">
            <Text variant="fontT3" color="colorPrimary">
              View Detail
            </Text>
            <IconRight size={px(16)} color={colors.colorPrimary} />
          </Flex>
        </TouchableOpacity>
      )}
    </RemitPage>
  )
}

/**
 * The radius is half of the width, 28 of 56, which makes the disc round.
 */
const styles = StyleSheet.create({
  disc: { width: px(56), height: px(56), borderRadius: px(28), alignItems: 'center', justifyContent: 'center' },
  link: { alignSelf: 'center', marginVertical: px(8) },
})
