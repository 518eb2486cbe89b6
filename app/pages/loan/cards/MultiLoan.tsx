/*
 * Provides what a loan home shows about a further loan: a banner, and a light that sweeps across a
 * button. `installmentMultiLoan` yields the parsed info or undefined, and the banner takes its
 * text, icon and colours from such info. The light measures the area it fills, and the `SWEEPS`
 * entry for its variant turns that size into a path, colours and a shape.
 */
import { CachedImageView } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { mediumFont } from 'app/utils'
import { Flex, LinearGradient, Sliding, Text } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MULTI_LOAN_DARK, MULTI_LOAN_LIGHT, type MultiLoanInfo, parseMultiLoanInfo } from '../shared/multiLoan'

/**
 * `styles.banner` takes its height from here, so a layout that reserves room with this constant
 * stays in step with the banner.
 */
export const MULTI_LOAN_BANNER_HEIGHT = 36
/** The gap above the banner. */
export const MULTI_LOAN_BANNER_GAP = 8

/** Only an installment loan is available in addition to a running one. */
export const installmentMultiLoan = (product: { accountType?: number; multiLoanInfo?: unknown }) =>
  product.accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN ? parseMultiLoanInfo(product.multiLoanInfo) : undefined

/** Offers another loan, or warns that there is none now. */
export function MultiLoanHomeBanner({ info, isDark = false }: { info: MultiLoanInfo; isDark?: boolean }) {
  const colors = isDark ? MULTI_LOAN_DARK : MULTI_LOAN_LIGHT
  const icon = info.summaryIcon.trim()
  return (
    <Flex style={[styles.banner, { backgroundColor: info.ctaEnabled ? colors.bannerInfoBg : colors.bannerWarnBg }]}>
      {!!icon && <CachedImageView source={{ uri: icon }} resizeMode="contain" style={styles.icon} />}
      <Text
        numberOfLines={2}
        style={[styles.summary, { color: info.ctaEnabled ? colors.bannerInfoText : colors.bannerWarnText }]}
      >
        {info.summaryText}
      </Text>
    </Flex>
  )
}

const SLANT_DEGREES = 20

/** The light on a button: its look, and its path across a button of this size. */
const SWEEPS = {
  // The slanted band needs more run than its width of 52 to start and end out of sight. For a 300
  // by 40 button `reach` is 52 + 14 = 66, so it runs from -66 to 366; `length` is about 42.6 + 40
  // = 82.6, and a `top` of about -21.3 centres it.
  oldHome(width: number, height: number) {
    const reach = 52 + 0.35 * height
    const length = height / Math.cos((SLANT_DEGREES * Math.PI) / 180) + height
    return {
      from: -reach,
      to: width + reach,
      colors: [0, 0.1, 0.32, 0.1, 0].map(alpha => `rgba(255,255,255,${alpha})`),
      locations: [0, 0.32, 0.5, 0.68, 1],
      shape: { width: 52, height: length, top: (height - length) / 2, transform: [{ rotate: `${SLANT_DEGREES}deg` }] },
    }
  },
  newHome(width: number, height: number) {
    // For a width of 300 the band is 102 wide and runs from -102 to 300, just out of sight at both
    // ends. The colours grow stronger to the right, so the leading edge is brightest.
    const band = Math.max(0.34 * width, 1)
    return {
      from: -band,
      to: width,
      colors: [0, 0.08, 0.28, 0.55].map(alpha => `rgba(200,255,248,${alpha})`),
      locations: [0, 0.28, 0.58, 1],
      shape: { width: band, height, borderTopRightRadius: height / 2, borderBottomRightRadius: height / 2 },
    }
  },
}

const LEFT = { x: 0, y: 0.5 }
const RIGHT = { x: 1, y: 0.5 }

/** A light that keeps moving across the button around it. It does not block taps. */
export function MultiLoanCtaLight({ variant }: { variant: keyof typeof SWEEPS }) {
  const [width, setWidth] = useState(0)
  const [height, setHeight] = useState(0)
  // Until the first layout both sizes are 0. The sweep is still worked out, but nothing is mounted
  // until both exceed 1.
  const { from, to, colors, locations, shape } = SWEEPS[variant](width, height)
  return (
    <View
      style={styles.overlay}
      onLayout={({ nativeEvent: { layout } }) => {
        setWidth(layout.width)
        setHeight(layout.height)
      }}
    >
      {width > 1 && height > 1 && (
        <Sliding from={from} to={to} pause={200} duration={1600}>
          <LinearGradient colors={colors} locations={locations} start={LEFT} end={RIGHT} style={shape} />
        </Sliding>
      )}
    </View>
  )
}

/**
 * In `overlay`, `overflow: 'hidden'` hides the light while it is beyond the edges.
 */
const styles = StyleSheet.create({
  banner: { height: MULTI_LOAN_BANNER_HEIGHT, paddingHorizontal: 10, borderRadius: 8 },
  icon: { width: 24, height: 24, marginRight: 6 },
  summary: { ...mediumFont(14), flex: 1, lineHeight: 16 },
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
})
