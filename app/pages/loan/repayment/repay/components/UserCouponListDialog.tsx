/*
 * A popup list of repayment coupons, opened from outside through the ref that useDialog connects
 * to its visible state. Each CouponItem draws a ticket and keeps its own open state for the
 * description, so several can be open together.
 */
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { amountFormat } from 'app/utils'
import { Box, Flex, IconFont, Popup, palette, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, ScrollView } from 'react-native'
import { LoanCouponTicket } from '../../../components/LoanCouponTicket'
import { type DialogRef, useDialog } from '../../../components/useDialog'
import { Note } from '../../components/parts'
import type { RepaymentCoupon } from '../../service'

export function CouponItem({ item }: { item: RepaymentCoupon }) {
  const isDark = useTheme().theme === 'dark'
  // The brand colour goes to the ticket as its highlight, and the version flag decides whether the
  // ticket is drawn as branded.
  const { primaryColor, isAppV710OrAbove } = useVeltoCashPrimaryColor()
  const [isOpen, setIsOpen] = useState(false)
  // Passed to the ticket as its action. The hitSlop widens the touch area around the small label
  // by 8 on each side.
  const toggle = (
    <Pressable accessibilityRole="button" aria-expanded={isOpen} hitSlop={8} onPress={() => setIsOpen(!isOpen)}>
      <Flex>
        <Text variant="fontT1" style={{ color: palette.slate }}>
          Detail
        </Text>
        <IconFont name={isOpen ? 'up' : 'down'} size={px(12)} color={palette.slate} />
      </Flex>
    </Pressable>
  )
  // The description sits below the ticket and is mounted only while open, with a background picked
  // for the dark or light theme.
  return (
    <Box gap="spacingX2">
      <LoanCouponTicket
        coupon={item}
        isBranded={isAppV710OrAbove}
        highlight={primaryColor}
        prefix="₦"
        value={amountFormat(item.consumeAmt, 0)}
        action={toggle}
      />
      {isOpen && (
        <Box
          padding="spacingX6"
          borderRadius="borderRadiusX4"
          style={{ backgroundColor: isDark ? '#332161' : '#F0ECFC' }}
        >
          <Note lineHeight={px(16)}>{item.couponDesc}</Note>
        </Box>
      )}
    </Box>
  )
}

/** Only shows the coupons. The member selects one at the checkout. */
export function UserCouponListDialog({ ref, couponList = [] }: { ref: DialogRef; couponList?: RepaymentCoupon[] }) {
  const { visible, hide } = useDialog(ref)
  // The index in the key keeps two coupons with the same name apart. The list scrolls once its
  // content is taller than the 300 limit.
  return (
    <Popup visible={visible} title="Available Coupons" onClose={hide}>
      <ScrollView showsVerticalScrollIndicator={false} style={{ minHeight: px(150), maxHeight: px(300) }}>
        <Box gap="spacingX6" padding="spacingX8" paddingTop="spacingX2">
          {couponList.map((item, index) => (
            <CouponItem key={`${index} ${item.couponName}`} item={item} />
          ))}
        </Box>
      </ScrollView>
    </Popup>
  )
}
