/*
 * Draws one coupon as a two-part ticket with an optional description panel below. The card keeps
 * no state: whether it is open, spent or loading comes in through props, and taps go back out
 * through callbacks. The texts for value and validity are worked out by the model's functions, and
 * the theme and the spent flag then pick the background shapes and inks. CouponItem wraps it to
 * supply a button that claims or uses the coupon.
 */
import { CouponIcon } from 'app/assets/coupon/pictures'
import * as shapes from 'app/assets/coupon/shapes'
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, IconFont, Loading, palette, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { LoadWithDefaultImage } from '../images/LoadWithDefaultImage'
import SvgImageView from '../images/SvgImageView'
import { DashedLine } from '../layout/DashedLine'
import { type CouponFace, couponValidity, couponValue } from './model'

/** The properties that a list passes to each card. */
export interface CouponCardProps<Coupon> {
  item: Coupon
  /**
   * Handed back unchanged to `viewDetailEvent`, so it must match the index by which the list
   * tracks its open card. With a handler like expandItemByIndex, pressing card 2 while it is open
   * closes it, and pressing card 3 instead moves the open state there.
   */
  index: number
  /** "Details" was pressed. */
  viewDetailEvent: (index: number) => void
  /** The description shows. */
  layoutExpand?: boolean
}

interface CouponTicketProps extends CouponCardProps<CouponFace> {
  /** The button under the value. */
  action?: { title: string; isFilled?: boolean; loading?: boolean; onPress: () => void }
  /** Used or expired. */
  isSpent?: boolean
  /**
   * Chooses the bold number font for the value; it has no effect when the value is not an amount.
   */
  hasBoldAmount?: boolean
}

/**
 * Looked up by theme name, then by state. Each pair must stay in the order left, right, because
 * the component destructures it by position.
 */
const HALVES = {
  light: { live: [shapes.itemLeft, shapes.itemRight], spent: [shapes.itemLeftOther, shapes.itemRightOther] },
  dark: {
    live: [shapes.itemLeftDark, shapes.itemRightDark],
    spent: [shapes.itemLeftOtherDark, shapes.itemRightOtherDark],
  },
}
/**
 * Taken from the palette rather than the theme, so the button keeps this colour in light and dark
 * alike.
 */
const BRAND = palette.purple
const FADED = palette.grey

/** How every coupon card is drawn: its name at the left, its value on the stub, its description folded away under it. */
export function CouponTicket(props: CouponTicketProps) {
  const { item, index, viewDetailEvent, layoutExpand, action, isSpent, hasBoldAmount } = props
  const { colors, theme } = useTheme()
  // A spent ticket changes its shapes, its icon's opacity and its main ink, but a button still
  // appears if `action` is passed.
  const [left, right] = HALVES[theme][isSpent ? 'spent' : 'live']
  const { value, unit, isAmount } = couponValue(item)
  const validity = couponValidity(item)
  const ink = { color: isSpent ? FADED : colors.colorTextMain }
  const grey = theme === 'dark' ? FADED : palette.slate
  // An amount has its unit in front with no gap; otherwise the unit follows the value after a
  // space. A unit of five characters keeps size 16, and one of six drops to 12. The value has the
  // same limit: "1,000" stays at 24, while "10,000" drops to 19.
  const unitText = <Text style={unit.length > 5 ? styles.longUnit : styles.unit}>{isAmount ? unit : ` ${unit}`}</Text>

  // Keying the icon by its address remounts it when the address changes, so no loading state
  // carries over from the previous picture. The toggle and the panel both need a description:
  // without one, `layoutExpand` shows nothing. While `action.loading` is set, the spinner replaces
  // the title but the press handler stays attached, so the caller decides what a repeated tap
  // does.
  return (
    <View>
      <View style={styles.ticket}>
        <View style={styles.body}>
          <SvgImageView xml={left} style={StyleSheet.absoluteFill} />
          <Flex gap="spacingX4" alignItems="flex-start">
            <View style={isSpent && styles.faded}>
              <LoadWithDefaultImage
                key={item.couponIcon}
                source={{ uri: item.couponIcon }}
                fallback={<CouponIcon size={px(24)} />}
                style={styles.icon}
              />
            </View>
            <Box flex={1} gap="spacingX1">
              <Text variant="fontT3_M" numberOfLines={2} style={ink}>
                {item.couponName}
              </Text>
              <Text variant="fontT2" numberOfLines={1} adjustsFontSizeToFit style={ink}>
                {item.couponSubhead}
              </Text>
            </Box>
          </Flex>
          <Flex gap="spacingX4" alignItems="flex-end">
            <Text variant="fontT1" flex={1} style={{ color: validity.isAhead ? colors.colorPrimary : grey }}>
              {validity.text}
            </Text>
            {!!item.couponDesc && (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityState={{ expanded: !!layoutExpand }}
                hitSlop={14}
                onPress={() => viewDetailEvent(index)}
                style={styles.toggle}
              >
                <Text variant="fontT1" style={{ color: grey }}>
                  Details
                </Text>
                <IconFont name={layoutExpand ? 'up' : 'down'} size={px(12)} color={grey} />
              </TouchableOpacity>
            )}
          </Flex>
        </View>
        <View style={styles.stub}>
          <SvgImageView xml={right} style={StyleSheet.absoluteFill} />
          <Text
            color="iconWhite"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[
              value.length > 5 ? styles.longValue : styles.value,
              isAmount && { fontFamily: hasBoldAmount ? 'KovaloNum-Bold' : 'KovaloNum-Regular' },
            ]}
          >
            {isAmount && unitText}
            {value}
            {!isAmount && unitText}
          </Text>
          {action && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={action.title}
              hitSlop={10}
              onPress={action.onPress}
              style={[styles.button, action.isFilled && { backgroundColor: BRAND }]}
            >
              {action.loading ? (
                <Loading size={16} borderSize={1.5} color={BRAND} />
              ) : (
                <Text variant="fontT3_M" style={{ color: action.isFilled ? colors.iconWhite : BRAND }}>
                  {action.title}
                </Text>
              )}
            </TouchableOpacity>
          )}
        </View>
      </View>
      {layoutExpand && !!item.couponDesc && (
        <Box backgroundColor="colorPrimarySecondary" style={styles.panel}>
          <DashedLine borderColor={colors.colorSeparateLineDark} />
          <Text variant="fontT2" marginTop="spacingX4" lineHeight={px(17)} style={{ color: grey }}>
            {item.couponDesc}
          </Text>
        </Box>
      )}
    </View>
  )
}

/**
 * The ticket's fixed height and the panel's offsets belong together. The panel is pulled up by 55
 * and pads its top by 57, which overrides the general padding of 12, so its content starts 2 units
 * below the ticket's edge; change one and the other must follow. The ticket's zIndex keeps it in
 * front of the panel, which is drawn later. On the stub, 100 wide with 4 of padding on each side,
 * 92 remain for the value before its font shrinks to fit.
 */
const styles = AdaptStyleSheet.create({
  ticket: { height: 106, flexDirection: 'row', zIndex: 1 },
  body: { flex: 1, padding: 12, justifyContent: 'space-between' },
  icon: { width: 24, height: 24, borderRadius: px(12) },
  faded: { opacity: 0.4 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  stub: { width: 100, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center', gap: px(8) },
  value: { fontSize: 24 },
  longValue: { fontSize: 19 },
  unit: { fontSize: 16 },
  longUnit: { fontSize: 12 },
  button: {
    width: 60,
    height: 26,
    borderRadius: px(15),
    borderWidth: 1,
    borderColor: '#FFFFFF',
    backgroundColor: '#FFFFFF',
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** Tucked under the ticket, so that it comes out from behind it. */
  panel: {
    marginTop: -55,
    paddingTop: 57,
    padding: 12,
    borderBottomLeftRadius: px(16),
    borderBottomRightRadius: px(16),
  },
})
