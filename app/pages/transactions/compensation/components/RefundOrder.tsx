/*
 * Shows a refund together with the transfer it belongs to, and offers customer service and
 * feedback below. The amounts taken back are added up for one row, and a tap on that row opens the
 * popup with its parts. Taps that leave the page pass through `isFastClick`, so that a double tap
 * does not navigate twice.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToCustomerService, pageToFeedback } from 'app/bridge/links'
import { AdaptStyleSheet, getAmountWithCurrency, isFastClick, isIOS, pxToDp } from 'app/utils'
import { Box, Flex, IconFont, ONE_PIXEL, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { ItemView } from '../../components/ItemView'
import type { CompensationRefundDetail } from '../service'
import { AutoDeductions } from './AutoDeductions'
import { OrderRows } from './OrderRows'
import { SafeguardCard } from './SafeguardCard'

interface RefundOrderProps {
  detail: CompensationRefundDetail
  navigation: Navigation
  /** The transfer's own detail page is below this one. */
  fromDetail: boolean
}

/** The refund that the user has applied for, the amounts that Kovalo has taken back, and how to get help. */
export function RefundOrder({ detail, navigation, fromDetail }: RefundOrderProps) {
  const { colors } = useTheme()
  // The popup stays mounted and is told whether to show, so its state lives here beside the row
  // that opens it.
  const [showsDeductions, setShowsDeductions] = useState(false)
  const { compensationOrderDTO: refund, transferOrderDTO: transfer } = detail
  // A missing list is treated as an empty one, which leaves out the deduction row.
  const deductions = detail.autoDeductList ?? []
  // Adds up minor units, so no fractions are summed: 800050 and 1700000 give 2500050, shown as
  // ₦25,000.50. A part without an amount counts as 0.
  const deducted = deductions.reduce((sum, { deductAmount = 0 }) => sum + deductAmount, 0)
  // Built during rendering because its colour depends on the theme. It serves both separators in
  // the grey box.
  const line = { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLineDark }

  const showAutoDeductDialog = () => setShowsDeductions(true)
  const onCustomerService = () => pageToCustomerService('xxxxxx')
  // Feedback is about the refund, so it takes the refund's number and not that of the transfer.
  const feedbackNow = () => pageToFeedback(refund?.orderNo ?? '')
  const showTransfer = () => {
    // Without this, a second quick tap could pop one page too many or open the transfer twice.
    if (isFastClick()) return
    // The transfer's page is already below, so going back reaches it without stacking a copy.
    // Otherwise it is opened by a path that has no leading slash on iOS.
    if (fromDetail) RNBridge.pop(navigation)
    else RNBridge.navigateToPage(isIOS() ? 'smorder/detail' : '/smorder/detail', { orderId: transfer?.orderNo })
  }

  // A refund amount that is missing or 0 leaves out its row, while the transfer's amount stays in
  // place and reads ₦0.00 when it is unknown.
  return (
    <>
      <SafeguardCard title="Advance Refund" detail={detail}>
        {!!refund?.payAmount && <ItemView label="Refund Amount" value={getAmountWithCurrency(refund.payAmount)} />}
        <OrderRows order={refund} />
        {deductions.length > 0 && (
          <ItemView
            label="Auto-deduction"
            value={getAmountWithCurrency(deducted)}
            subValue="Recovered from your balance"
            showArrowRight
            onItemViewClick={showAutoDeductDialog}
          />
        )}
        <Box backgroundColor="colorBackgroundGray" style={styles.transfer}>
          <ItemView label="Send to" value={transfer?.payeeName} />
          <Box style={line} />
          <ItemView label="Payment Amount" value={getAmountWithCurrency(transfer?.payAmount)} />
          <Box style={line} />
          <ItemView label="Original Transfer" value="View" showArrowRight onItemViewClick={showTransfer} />
        </Box>
      </SafeguardCard>
      <Text variant="fontT2" color="colorTextAssist" textAlign="center" style={styles.question}>
        Any questions about this refund?
      </Text>
      <Flex style={styles.answers}>
        <Answer icon="service" title="Customer Service" onPress={onCustomerService} />
        <Answer icon="Edit" title="Feedback Now" onPress={feedbackNow} />
      </Flex>
      <AutoDeductions visible={showsDeductions} deductions={deductions} onClose={() => setShowsDeductions(false)} />
    </>
  )
}

/**
 * Holds the double tap guard for both buttons, so the handlers passed in need none of their own.
 * The two share the width equally through `flex: 1`, and a long title is cut to one line.
 */
function Answer({ icon, title, onPress }: { icon: string; title: string; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => !isFastClick() && onPress()}
      style={[styles.answer, { backgroundColor: colors.colorBackgroundWhite }]}
    >
      <IconFont name={icon} size={pxToDp(16)} color={colors.colorPrimary} />
      <Text variant="fontT3" color="colorTextMain" numberOfLines={1} flexShrink={1}>
        {title}
      </Text>
    </TouchableOpacity>
  )
}

const styles = AdaptStyleSheet.create({
  transfer: { marginTop: 8, marginBottom: 8, paddingHorizontal: 12, borderRadius: 8 },
  question: { marginTop: 24, marginBottom: 12 },
  answers: { marginHorizontal: 16, gap: pxToDp(12) },
  answer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pxToDp(6),
    height: 44,
    paddingHorizontal: 8,
    borderRadius: 12,
  },
})
