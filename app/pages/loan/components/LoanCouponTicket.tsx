/*
 * Draws a coupon as a two-coloured ticket: the wide body holds name, minimum and dates, the narrow
 * stub holds the large value. An SVG stretched over the whole ticket gives the shape, and ordinary
 * views lie on top of it in the same proportions. The colours come from the brand flag and the
 * current theme, and the start time decides which wording the dates get.
 */
import { LoadWithDefaultImage } from 'app/components'
import { AdaptStyleSheet, formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'

export interface TicketCoupon {
  couponName?: string
  couponIcon?: string
  /** The minimum amount for which the coupon is valid, in minor units. */
  limitAmt?: number
  /** In ms. */
  startTime?: number
  /**
   * If this is missing or zero, the wording stays and the date after it is blank.
   */
  endTime?: number
}

interface TicketProps {
  coupon: TicketCoupon
  /** The ticket in the loan brand's colours; otherwise in the app's. */
  isBranded: boolean
  /** For the dates of a coupon that has not begun. */
  highlight: string
  /** The large text on the stub, with small texts before and after it. */
  prefix?: string
  /**
   * Shown as given, without formatting, so the caller passes a finished number or text.
   */
  value?: string | number
  unit?: string
  /** At the end of the line with the dates. */
  action?: ReactNode
  /** Fills its column. In a row pass `flex: 1`. */
  style?: StyleProp<ViewStyle>
}

/**
 * Each pair is the colour of the body, then that of the stub. The stub's colour also tints the
 * fallback icon.
 */
const PAPER = {
  brand: { light: ['#E6F5F4', palette.teal], dark: ['#232E2D', palette.teal] },
  app: { light: ['#F0ECFC', palette.purple], dark: ['#332161', '#875CFF'] },
}

/**
 * Both shapes are drawn in a box of 306 by 100 and meet at x = 206. Their arcs of radius 6 around
 * that seam leave a half-round notch at the top (x from 200 to 212) and another at the bottom.
 * Moving the seam means changing both paths and the body's width in the styles.
 */
const BODY = 'M12 0H200a6 6 0 0 0 6 6V94a6 6 0 0 0-6 6H12A12 12 0 0 1 0 88V12A12 12 0 0 1 12 0Z'
const STUB = 'M212 0H294a12 12 0 0 1 12 12V88a12 12 0 0 1-12 12H212a6 6 0 0 0-6-6V6a6 6 0 0 0 6-6Z'

/**
 * Zero counts as missing, so neither shows a date in 1970.
 */
const day = (time?: number) => (time ? formatLocalTime(time, 'MMM DD, YYYY') : '')

/** A coupon for borrowing or repaying. */
export function LoanCouponTicket({ coupon, isBranded, highlight, prefix, value, unit, action, style }: TicketProps) {
  // The default of 0 hides the line with the minimum, which needs an amount above 0.
  const { couponName, couponIcon, limitAmt = 0, startTime, endTime } = coupon
  const { theme } = useTheme()
  // Read once, when the ticket mounts, so the wording cannot change between renders. A coupon that
  // begins meanwhile keeps its old wording until the ticket mounts again.
  const [now] = useState(Date.now)
  const [body, stub] = PAPER[isBranded ? 'brand' : 'app'][theme]
  // Without a start time this compares NaN, which is false, so just the end date is shown. A start
  // equal to `now` still counts as ahead.
  const isAhead = Number(startTime) >= now
  return (
    <View style={[styles.ticket, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 306 100" preserveAspectRatio="none" style={StyleSheet.absoluteFill}>
        <Path d={BODY} fill={body} />
        <Path d={STUB} fill={stub} />
      </Svg>
      <View style={styles.body}>
        <Flex alignItems="flex-start" gap="spacingX2">
          <LoadWithDefaultImage
            key={couponIcon}
            source={{ uri: couponIcon }}
            fallback={<IconFont name="Logo" size={px(24)} color={stub} />}
            style={styles.icon}
          />
          <View style={styles.words}>
            <Text numberOfLines={2} color="colorTextMain" style={styles.name}>
              {couponName}
            </Text>
            {limitAmt > 0 && (
              <Text variant="fontT2" color="colorTextNormal">
                Purchase over {getAmountWithCurrency(limitAmt)}
              </Text>
            )}
          </View>
        </Flex>
        <Flex gap="spacingX2">
          <Text variant="fontT1" style={[styles.words, { color: isAhead ? highlight : palette.slate }]}>
            {isAhead ? `Valid through ${day(startTime)}-${day(endTime)}` : `Valid until ${day(endTime)}`}
          </Text>
          {action}
        </Flex>
      </View>
      <View style={styles.stub}>
        <Text variant="fontT3" color="iconWhite" textAlign="center">
          {prefix}
          <Text style={styles.value}>{value}</Text>
          {unit && ` ${unit}`}
        </Text>
      </View>
    </View>
  )
}

/**
 * The body's 67.3% is the seam's place in the drawing, 206 / 306. The stub takes the rest, which
 * keeps the texts on their own colours at any width.
 */
const styles = AdaptStyleSheet.create({
  ticket: { height: 100, flexDirection: 'row' },
  body: { width: '67.3%', justifyContent: 'space-between', paddingVertical: 8, paddingHorizontal: 12 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  words: { flex: 1 },
  name: { fontSize: 14, lineHeight: 16, marginVertical: 4, fontWeight: '600' },
  stub: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  value: { fontSize: 24, fontWeight: '600' },
})
