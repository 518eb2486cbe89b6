/*
 * Draws a coupon as a strip of paper on a green panel, with its value and texts on the left, a
 * notch, and one button on the right. The button's label and its callback follow from the same
 * status test, so they cannot disagree. The card keeps no state: after a claim it offers "Use"
 * only once the parent passes a coupon with the new status.
 */
import { couponNotch } from 'app/assets/bills/betting'
import { SvgImageView } from 'app/components'
import { AdaptStyleSheet, amountFormat, mediumFont, numberFont, pxToDp, regularFont } from 'app/utils'
import { LinearGradient, Text } from 'design-kit'
import { TouchableOpacity, View } from 'react-native'
import type { BettingCouponInfo } from '../service'

interface CouponCardProps {
  couponInfo: BettingCouponInfo
  onClaim: () => void
  onUse: () => void
}

/** A coupon for a deposit. The user first claims it, then uses it. */
export function CouponCard({ couponInfo, onClaim, onUse }: CouponCardProps) {
  // The value is in minor units and is shown without decimals, so 150060 appears as ₦1,501.
  const { status, nominaValue, couponName, couponSubhead } = couponInfo
  // The match is exact. Another spelling such as "claimed", or no status, still offers the claim.
  const isClaimed = status === 'Claimed'
  return (
    <View style={styles.panel}>
      <View style={styles.tag}>
        <Text color="colorTextWhite" style={styles.tagText}>
          Hot Deposit Offer
        </Text>
      </View>
      <View style={styles.strip}>
        <View style={[styles.part, styles.coupon]}>
          <Text style={styles.value}>₦{amountFormat(nominaValue, 0)}</Text>
          <View style={styles.texts}>
            {!!couponName && (
              <Text numberOfLines={2} style={styles.name}>
                {couponName}
              </Text>
            )}
            {!!couponSubhead && (
              <Text numberOfLines={2} style={styles.condition}>
                {couponSubhead}
              </Text>
            )}
          </View>
        </View>
        <SvgImageView xml={couponNotch} style={styles.notch} />
        <View style={[styles.part, styles.action]}>
          <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={isClaimed ? onUse : onClaim}>
            <LinearGradient colors={['#FFC642', '#E48100']} style={styles.button}>
              <Text color="colorTextWhite" style={styles.buttonText}>
                {isClaimed ? 'Use' : 'Claim'}
              </Text>
            </LinearGradient>
          </TouchableOpacity>
        </View>
      </View>
    </View>
  )
}

/**
 * Both parts of the strip have this background, so that they look like one piece on either side of
 * the notch.
 */
const PAPER = '#FFF3C4'
const INK = '#7A3E00'
const CORNER = pxToDp(10)

/**
 * The tag is 24 high and starts 12 above the panel, so its lower half covers the panel's top 12
 * units. The top padding of 20 leaves 8 units between the tag and the strip.
 */
const styles = AdaptStyleSheet.create({
  panel: { marginTop: 12, padding: 12, paddingTop: 20, borderRadius: pxToDp(16), backgroundColor: '#0E8F56' },
  tag: {
    position: 'absolute',
    top: -12,
    alignSelf: 'center',
    height: 24,
    paddingHorizontal: 14,
    justifyContent: 'center',
    borderRadius: pxToDp(12),
    backgroundColor: '#06693D',
  },
  tagText: mediumFont(12),
  strip: { flexDirection: 'row', height: 64 },
  part: { flexDirection: 'row', alignItems: 'center', backgroundColor: PAPER },
  coupon: {
    flex: 1,
    gap: pxToDp(10),
    paddingLeft: 12,
    borderTopLeftRadius: CORNER,
    borderBottomLeftRadius: CORNER,
  },
  value: numberFont(26, INK),
  texts: { flex: 1 },
  name: mediumFont(13, INK),
  condition: { ...regularFont(10, INK), marginTop: 2 },
  /** Slightly overlaps its neighbours, so that there is no visible gap. */
  notch: { width: 14, height: 64, marginHorizontal: -1, zIndex: 1 },
  action: { paddingLeft: 4, paddingRight: 10, borderTopRightRadius: CORNER, borderBottomRightRadius: CORNER },
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: CORNER,
  },
  buttonText: mediumFont(13),
})
