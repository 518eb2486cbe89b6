/*
 * Lists the member's purchases of packages, each with its date and the amount paid, above a button
 * that opens the Coupon route. The rows come from the page's home data, so they change when that
 * is read again.
 */
import { PackageIcon } from 'app/assets/coupon-package/pictures'
import type { Navigation } from 'app/bridge'
import { Figure } from 'app/components'
import { amountFormat, getDateFormatAbsolute } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { CouponOrderDTO } from '../service'
import { CouponItemCommonLayout } from './CouponItemCommonLayout'

export function PurchaseHistoryLayout({ navigation, list }: { navigation: Navigation; list: CouponOrderDTO[] }) {
  const { colors } = useTheme()
  // The index becomes each row's key. It is spread last, so a field of the same name in an order
  // could not replace it.
  const rows = list.map((order, place) => ({ ...order, place }))
  // An empty list leaves the title and the button, so the way to the coupons remains.
  return (
    <CouponItemCommonLayout title="Purchase History">
      {rows.map(({ couponName, payFinishTime, payAmount, place }) => (
        <Flex key={place} gap="spacingX4">
          <PackageIcon size={px(26)} />
          <Box flex={1} gap="spacingX1">
            <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
              {couponName}
            </Text>
            <Text variant="fontT1" color="colorTextAssist">
              {getDateFormatAbsolute(payFinishTime)}
            </Text>
          </Box>
          <Figure size={14}>- ₦{amountFormat(payAmount)}</Figure>
        </Flex>
      ))}
      <Button
        type="text"
        title="Check coupons"
        icon={<IconFont name="right" size={px(14)} color={colors.colorPrimary} />}
        onPress={() => navigation.navigate('Coupon')}
        style={{ alignSelf: 'center' }}
      />
    </CouponItemCommonLayout>
  )
}
