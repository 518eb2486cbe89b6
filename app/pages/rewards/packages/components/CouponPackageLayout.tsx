/*
 * Draws one package on sale: its worth, countdown, coupons and buy button. It keeps no state; the
 * page supplies the data and both callbacks.
 */
import { listIn } from 'app/request'
import { shortAmount } from 'app/utils'
import { Button, Flex, Text } from 'design-kit'
import type { CouponPackage } from '../service'
import { CouponCountdownLayout } from './CouponCountdownLayout'
import { CouponItemCommonLayout } from './CouponItemCommonLayout'
import { CouponList } from './CouponList'

type Props = { item: CouponPackage; refreshHome: () => void; onBuy: () => void }

/** A package on sale. */
export function CouponPackageLayout({ item, refreshHome, onBuy }: Props) {
  // The default name applies only when packageName is undefined.
  const { packageId, packageName = 'Coupon Package', salePrice, totalValue, packageRemainExpireTime } = item
  // A salePrice of 0 still reads "Buy for", while a totalValue of 0 leaves the text blank. That
  // blank Text keeps the countdown at the right edge. Without a packageId there is nothing to
  // order, so the button is disabled.
  return (
    <CouponItemCommonLayout title={packageName}>
      <Flex justifyContent="space-between" gap="spacingX4">
        <Text variant="fontT3_M" color="colorTextMain" flexShrink={1}>
          {totalValue ? `Worth ₦${shortAmount(totalValue)}` : ''}
        </Text>
        <CouponCountdownLayout packageRemainExpireTime={packageRemainExpireTime} refreshHome={refreshHome} />
      </Flex>
      <CouponList list={listIn(item, 'couponDTOs') ?? []} />
      <Button
        block
        title={salePrice === undefined ? 'Buy' : `Buy for ₦${shortAmount(salePrice)}`}
        disabled={!packageId}
        onPress={onBuy}
      />
    </CouponItemCommonLayout>
  )
}
