/*
 * Offers the coupons that fit one kind of bill. Two independent loads feed it: coupons to claim,
 * which come first, and coupons already held, which show when none is left to claim. A successful
 * claim takes the coupon out of the first list, reads the second again and opens the sheet with
 * the held ones. The rows draw and claim; this component owns both lists and the sheet, and tells
 * the parent what was pressed.
 */
import { withReadLoading } from 'app/bridge/hostLoader'
import { CouponItem, useOpenCard } from 'app/components/coupon'
import { dataOf, useLoad } from 'app/request'
import { AdaptStyleSheet } from 'app/utils'
import { deviceHeight, Popup, px } from 'design-kit'
import { useState } from 'react'
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { SheetHeader } from '../components/SheetHeader'
import { ModelClaimCouponItem, ModelCouponListItemView } from './rows'
import { type CouponStatisticsItem, getClaimedCouponListInApp, getCouponListInApp, type PullNewCoupon } from './service'

interface ModelAvailableCouponItemProps {
  transType?: string
  style?: StyleProp<ViewStyle>
  /** Gets the held coupons on "View", and the one coupon on "Claim". */
  onCouponClick?: (coupons: (PullNewCoupon | CouponStatisticsItem)[]) => void
}

/**
 * Keeps two at most, the number that fits side by side in the row.
 */
const queryCouponClaimStatus = async (showLocation?: string) =>
  dataOf(await getCouponListInApp({ showLocation })).slice(0, 2)

async function queryCoupons(transType?: string) {
  const { list } = dataOf(await getClaimedCouponListInApp({ transType, pageNum: 1, pageSize: 100 }))
  // A reply without a list counts as a failed load. An empty list is a valid answer and means that
  // nothing is held.
  if (!list) throw new Error('The reply holds no coupons')
  // The row and the sheet share these four, and so does `onCouponClick`, even if the user holds
  // more.
  return list.slice(0, 4)
}

/** The coupons of a bill page: those to claim, else those that are held. Without either it takes no room. */
export function ModelAvailableCouponItem({ transType, style, onCouponClick }: ModelAvailableCouponItemProps) {
  const claimable = useLoad(() => queryCouponClaimStatus(transType), { enabled: !!transType, keepsFresh: true })
  // Without a `transType` neither load runs, both lists stay empty and nothing is drawn.
  const held = useLoad(() => queryCoupons(transType), { enabled: !!transType, keepsFresh: true })
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  // One index for the whole sheet, so at most one card is expanded.
  const { openIndex, expandItemByIndex } = useOpenCard()
  const toClaim = claimable.data ?? []
  const coupons = held.data ?? []

  // With `refresh`, `show` plays no part: the held coupons are read again behind a loader, and the
  // sheet opens if at least one came back. Without it the sheet follows `show` at once.
  async function showCouponDialog(show: boolean, refresh = false) {
    if (!refresh) setIsSheetOpen(show)
    else if ((await withReadLoading(held.reload))?.length) setIsSheetOpen(true)
  }
  const close = () => void showCouponDialog(false)

  function onClaimCouponSuccess(claimed: string) {
    // A missing code counts as '' here, as it does where the claim is reported, so a coupon
    // without a code is also found and removed.
    claimable.setData(list => list.filter(({ couponCode = '' }) => couponCode !== claimed))
    void showCouponDialog(true, true)
  }
  // Without a reply it is open which list the coupon belongs to, so both are read again.
  const readAgain = () => void Promise.all([claimable.refresh(), held.refresh()])

  return (
    <>
      {toClaim.length + coupons.length > 0 && (
        <View style={[styles.block, style]}>
          {toClaim.length > 0 ? (
            <ModelClaimCouponItem
              transType={transType}
              data={toClaim}
              listener={{
                onClaimCouponClick: coupon => onCouponClick?.([coupon]),
                onClaimCouponSuccess,
                onClaimCouponUnanswered: readAgain,
              }}
            />
          ) : (
            <ModelCouponListItemView
              couponItems={coupons}
              showCoupon={() => {
                // Passes all coupons shown, whereas a claim passes just its own.
                onCouponClick?.(coupons)
                void showCouponDialog(true)
              }}
            />
          )}
          <Popup
            visible={isSheetOpen}
            maxHeight={deviceHeight * 0.78}
            header={<SheetHeader title="Coupon" onClose={close} />}
            onClose={close}
          >
            <ScrollView showsVerticalScrollIndicator={false} style={styles.sheet} contentContainerStyle={styles.cards}>
              {coupons.map((coupon, index) => (
                <CouponItem
                  key={coupon.id ?? coupon.couponCode ?? index}
                  item={coupon}
                  index={index}
                  viewDetailEvent={expandItemByIndex}
                  layoutExpand={openIndex === index}
                  justShow
                />
              ))}
            </ScrollView>
          </Popup>
        </View>
      )}
    </>
  )
}

const styles = AdaptStyleSheet.create({
  block: { width: '100%' },
  sheet: { flexGrow: 0, minHeight: px(168) },
  cards: { gap: px(12), padding: 16, paddingTop: 4 },
})
