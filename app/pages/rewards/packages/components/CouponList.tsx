/*
 * Lists the coupons of a package as tickets and folds the rest away behind a toggle. CouponList
 * holds the open or closed state and picks the coupons to draw; Ticket only lays out the one it is
 * given.
 */
import { AdaptStyleSheet, amountFormat, numberFont } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import type { PackageCoupon } from '../service'

/**
 * Used for the cut, for the condition of the toggle and for the count in its label, which must
 * agree.
 */
const ALWAYS_SHOWN = 3

/** The coupons of one package. Those after the third are collapsed. */
export function CouponList({ list }: { list: PackageCoupon[] }) {
  const { colors } = useTheme()
  // The state belongs to this list, so opening one package leaves the others folded.
  const [expanded, setExpanded] = useState(false)
  // With five coupons the folded list has places 0 to 2 and the toggle says "Other 2 coupons";
  // opened, it has places 0 to 4. A list of three or fewer is shown whole and gets no toggle. The
  // place can serve as key because both forms start at the same coupon, so the first three tickets
  // stay mounted when the list opens or folds.
  const shown = (expanded ? list : list.slice(0, ALWAYS_SHOWN)).map((coupon, place) => ({ coupon, place }))
  return (
    <Box gap="spacingX4">
      {shown.map(({ coupon, place }) => (
        <Ticket key={place} {...coupon} />
      ))}
      {list.length > ALWAYS_SHOWN && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ expanded }}
          hitSlop={10}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        >
          <Text variant="fontT2" color="colorTextNormal">
            Other {list.length - ALWAYS_SHOWN} coupons
          </Text>
          <IconFont name={expanded ? 'up' : 'down'} size={px(14)} color={colors.colorTextNormal} />
        </TouchableOpacity>
      )}
    </Box>
  )
}

function Ticket({ couponName, couponPrice, useLimits, cornerContent, effectiveDays }: PackageCoupon) {
  // The !! before cornerContent matters: an empty string would otherwise be rendered as bare text
  // outside a Text, which React Native does not allow.
  return (
    <Flex backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX4" style={styles.ticket}>
      <Box alignItems="center" style={styles.stub}>
        <Text variant="fontT2" color="colorPrimary" numberOfLines={1} adjustsFontSizeToFit>
          ₦<Text style={styles.value}>{amountFormat(couponPrice, 2, false)}</Text>
        </Text>
        <Text variant="fontT1" color="colorTextNormal" textAlign="center" numberOfLines={2}>
          {useLimits}
        </Text>
      </Box>
      <Box alignItems="center" style={styles.perforation}>
        <Box backgroundColor="colorBackgroundWhite" style={styles.hole} />
        <Box flex={1} width={1} marginVertical="spacingX1" backgroundColor="colorBackgroundWhite" />
        <Box backgroundColor="colorBackgroundWhite" style={styles.hole} />
      </Box>
      <Box flex={1} paddingHorizontal="spacingX4" gap="spacingX3" alignItems="flex-start">
        <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1}>
          {couponName}
        </Text>
        <Text variant="fontT1" color="iconWhite" backgroundColor="colorPrimary" style={styles.chip}>
          Valid for <Text fontWeight="700">{effectiveDays}</Text>
        </Text>
      </Box>
      {!!cornerContent && (
        <Text color="iconWhite" backgroundColor="colorError" numberOfLines={1} style={styles.corner}>
          {cornerContent}
        </Text>
      )}
    </Flex>
  )
}

/**
 * The perforation sticks out of the ticket by 5 at the top and bottom, half the height of a hole.
 * The ticket's hidden overflow then cuts each hole to a half circle, and also trims the ends of
 * the slanted corner strip.
 */
const styles = AdaptStyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 2 },
  ticket: { height: 68, overflow: 'hidden' },
  stub: { width: 108, paddingLeft: 8 },
  value: numberFont(20),
  perforation: { alignSelf: 'stretch', marginVertical: -5 },
  hole: { width: 10, height: 10, borderRadius: px(5) },
  chip: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: px(4), overflow: 'hidden' },
  corner: {
    position: 'absolute',
    top: 6,
    left: -20,
    width: 64,
    fontSize: 8,
    lineHeight: 12,
    textAlign: 'center',
    transform: [{ rotate: '-45deg' }],
  },
})
