/*
 * Lays the coupons out in a horizontal row and turns presses on them into callbacks. The status of
 * a coupon decides its control: a lock, an active button or a spent one. The row adds what a
 * single coupon does not know, namely its position for a claim and the section's text for a lock.
 * No state is kept here, so a claimed coupon changes its look when the caller passes a new model.
 */
import { qbCouponBackground1, qbCouponBackground2 } from 'app/assets/kovalo-premium/drawings'
import { SvgImageView, WrapImageView } from 'app/components'
import { AdaptStyleSheet, numberFont, regularFont, wholeNaira } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { SectionBox } from '../../components/boxes'
import { colorTextMain } from '../../components/dialogLook'
import { GoldPill } from '../../components/GoldPill'
import { COLORS } from '../../constants'
import type { PremiumCouponEntry, PremiumCouponSection } from '../../types'
import { couponButton, getStatusEnable } from '../model'

type Press = (coupon: PremiumCouponEntry) => void

interface CouponRowProps {
  model: PremiumCouponSection
  /**
   * The position counts from 0 in model.coupons, so the second coupon reports 1.
   */
  isClaimClick: (position: number, coupon: PremiumCouponEntry) => void
  /** Called by "Use". */
  isItemClick: Press
  /**
   * Receives the section's lockDesc, the same for each locked coupon. Without that text, pressing
   * a lock does nothing.
   */
  isLockClick: (text: string) => void
  isInfoClick: Press
}

export const KovaloPremiumCoupon = ({ model, isClaimClick, isLockClick, ...presses }: CouponRowProps) => (
  <SectionBox title="Coupons" note={model.desc}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.row}
    >
      {model.coupons?.map((coupon, position) => (
        <KovaloPremiumCouponItem
          key={position}
          model={coupon}
          {...presses}
          isClaimClick={() => isClaimClick(position, coupon)}
          isLockClick={() => model.lockDesc && isLockClick(model.lockDesc)}
        />
      ))}
    </ScrollView>
  </SectionBox>
)

interface CouponProps extends Pick<CouponRowProps, 'isItemClick' | 'isInfoClick'> {
  model: PremiumCouponEntry
  isClaimClick: Press
  isLockClick: () => void
}

/**
 * Two areas explain the coupon, the upper part and the name, while the control inside the upper
 * part takes its own presses. The upper part is not accessible as a whole, so that a screen reader
 * can reach the control in it; the name offers the explanation there.
 */
function KovaloPremiumCouponItem({ model, isClaimClick, isItemClick, isLockClick, isInfoClick }: CouponProps) {
  const { status, nominaValue, couponName, couponDesc, cornerMark } = model
  const title = couponButton(status)
  // Without a description a press is ignored, which matches the missing information icon.
  const explain = () => couponDesc && isInfoClick(model)
  // Chooses by the button's label, so the word must stay equal to what couponButton returns. If it
  // changed there alone, a claim would be handled as a use.
  const press = () => (title === 'Claim' ? isClaimClick(model) : isItemClick(model))
  return (
    <View style={styles.coupon}>
      <Pressable accessible={false} onPress={explain} style={styles.upper}>
        <SvgImageView xml={qbCouponBackground1} style={StyleSheet.absoluteFill} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
          {wholeNaira(nominaValue)}
        </Text>
        {status === 'LOCK' ? (
          <Pressable accessibilityRole="button" accessibilityLabel="Locked" hitSlop={8} onPress={isLockClick}>
            <IconFont name="LockFill" size={px(20)} color={COLORS.muted} />
          </Pressable>
        ) : getStatusEnable(status) ? (
          <GoldPill title={title} color={colorTextMain} onPress={press} style={styles.button} />
        ) : (
          <GoldPill title={title} color="#8E8779" style={[styles.button, styles.spent]} />
        )}
      </Pressable>
      <View style={styles.lower}>
        <SvgImageView xml={qbCouponBackground2} style={StyleSheet.absoluteFill} />
        <Pressable accessibilityRole="button" onPress={explain} style={styles.nameRow}>
          <Text numberOfLines={1} style={styles.name}>
            {couponName}
          </Text>
          {!!couponDesc && <IconFont name="information" size={px(12)} color={COLORS.panelText} />}
        </Pressable>
      </View>
      {!!cornerMark && (
        <View style={styles.corner}>
          <WrapImageView src={cornerMark} height={16} />
        </View>
      )}
    </View>
  )
}

/**
 * The upper 37 and lower 15 add up to the coupon's 52, so change them together. The corner mark
 * lies over the upper part and lets touches through to it.
 */
const styles = AdaptStyleSheet.create({
  list: { marginTop: 12, marginHorizontal: 16 },
  row: { gap: px(8), paddingRight: 16 },
  coupon: { width: 120, height: 52 },
  upper: {
    height: 37,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  value: { ...numberFont(16, COLORS.black), flexShrink: 1 },
  button: { height: 20 },
  spent: { backgroundColor: COLORS.panelMuted },
  lower: { height: 15 },
  nameRow: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  name: { ...regularFont(10, COLORS.panelText), flexShrink: 1, marginRight: 2 },
  corner: { position: 'absolute', top: 0, left: 0, height: 13, justifyContent: 'center', pointerEvents: 'none' },
})
