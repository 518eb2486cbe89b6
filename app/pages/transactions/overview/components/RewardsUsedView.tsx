/*
 * Shows the amount of rewards used, and below it a row for each coupon with its value, name and a
 * button. The row and its button open the same link, picked by platform.
 */
import {
  AdaptStyleSheet,
  getAmountWithCurrency,
  mediumFont,
  numberFont,
  pxToDp,
  regularFont,
  unlessFastClick,
} from 'app/utils'
import { Box, Button, Text } from 'design-kit'
import { useEffect } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { LogoPicture } from '../../components/LogoPicture'
import { logClick, logView, openPlatformLink } from '../actions'
import type { OverviewCouponDTO } from '../service'

interface RewardsUsedViewProps {
  /**
   * The default of an empty list covers undefined, not null. ExpenseView leaves this component out
   * in both cases.
   */
  data?: OverviewCouponDTO[]
  rewardUsed?: number
}

/** How much rewards have reduced the month's expenses, and the coupons that can still be used. */
export function RewardsUsedView({ data = [], rewardUsed }: RewardsUsedViewProps) {
  useEffect(() => logView(), [])
  return (
    <View>
      <View style={styles.row}>
        <Text color="colorTextMain" style={styles.heading}>
          Rewards Used
        </Text>
        <Text color="colorPrimary" style={styles.amount}>
          {getAmountWithCurrency(rewardUsed)}
        </Text>
      </View>
      {data.map(({ couponIcon, nominaValue, couponName, iosLinkUrl, androidLinkUrl }, index) => {
        // Shared by the row and the button, so both lead to the same place.
        const use = () => openPlatformLink(iosLinkUrl, androidLinkUrl)
        // A touchable is a single element for screen readers by default, which would hide the
        // button inside it. With accessible={false} the button can be reached on its own. The
        // index serves as the key, as the rows hold no state here.
        return (
          <TouchableOpacity
            key={index}
            accessible={false}
            activeOpacity={0.6}
            onPress={unlessFastClick(() => {
              use()
              logClick('monthly_overview_click_use_coupon')
            })}
          >
            <Box backgroundColor="colorBackgroundGray" style={[styles.row, styles.coupon]}>
              <View style={styles.description}>
                <View style={styles.row}>
                  <LogoPicture url={couponIcon} size={20} />
                  <Text color="colorPrimary" numberOfLines={1} style={styles.value}>
                    {getAmountWithCurrency(nominaValue)}
                  </Text>
                </View>
                <Text color="colorTextNormal" numberOfLines={2} style={styles.name}>
                  {couponName}
                </Text>
              </View>
              <Button size="small" title="Use" onPress={unlessFastClick(use)} style={styles.use} />
            </Box>
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

/**
 * The row style is used three times: for the heading, for the coupon's box and for its logo with
 * the value. A change for one of them affects the others. The description takes the width that the
 * button leaves.
 */
const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1, ...mediumFont(14) },
  amount: numberFont(16),
  coupon: { marginTop: 8, padding: 12, borderRadius: pxToDp(12) },
  description: { flex: 1, marginRight: 12 },
  value: { flex: 1, marginLeft: 6, ...numberFont(16) },
  name: { ...regularFont(12), lineHeight: 16, marginTop: 4 },
  use: { alignSelf: 'center' },
})
