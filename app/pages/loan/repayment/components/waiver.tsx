/*
 * Draws a waiver on the bill and repayment screens: the page's gradient, the hero with its badge
 * and summary, the reduced amount beside the original one, and the time the offer still runs. All
 * of it is derived from one `WaiverInfo` that the caller passes in. Where the waiver is optional,
 * its absence gives no gradient, the plain amount or nothing at all, so callers need no check of
 * their own.
 */
import { Gift } from 'app/assets/loan/gift'
import { CachedImageView, Figure } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { AdaptStyleSheet, getAmountWithCurrency, mediumFont } from 'app/utils'
import { Box, Flex, palette, px, Text, useTheme } from 'design-kit'
import { View } from 'react-native'
import { amountText } from '../../shared/amounts'
import { getWaiverHeroGradient, getWaiverHeroImageUrl, type WaiverInfo, WaiverValidityRow } from '../../waiver'
import { Note } from './parts'

export const WAIVER_BILL_HERO_HEIGHT = 88

/** The background of a page that shows a waiver. */
export function useWaiverGround(waiver?: WaiverInfo) {
  const isDark = useTheme().theme === 'dark'
  const { isAppV710OrAbove } = useVeltoCashPrimaryColor()
  // The second argument is true only for a newer app in the light theme; the dark theme turns it
  // off.
  const { start, end } = getWaiverHeroGradient(isDark, isAppV710OrAbove && !isDark)
  // The gradient reaches its end colour at 35% of the height. Without a waiver the result is
  // undefined, and the page keeps its plain ground.
  return waiver && { colors: [start, end], locations: [0, 0.35] }
}

/** The top of a page. Its picture continues behind the panel below. */
export function WaiverBillHero({ waiver: { waiverType, badgeText, summaryText } }: { waiver: WaiverInfo }) {
  const isDark = useTheme().theme === 'dark'
  // One colour for both the gift and the summary, so that they match in either theme.
  const ink = isDark ? '#E69500' : palette.orange
  return (
    <View style={styles.hero}>
      <CachedImageView
        source={{ uri: getWaiverHeroImageUrl(waiverType) }}
        resizeMode="contain"
        style={styles.picture}
      />
      {!!badgeText && (
        <Text numberOfLines={2} style={[styles.badge, { color: isDark ? '#FFFFFF' : palette.navy }]}>
          {badgeText}
        </Text>
      )}
      {!!summaryText && (
        <Flex style={[styles.pill, { backgroundColor: isDark ? 'rgba(30, 30, 30, 1)' : 'rgba(255, 255, 255, 0.7)' }]}>
          <Gift size={px(16)} color={ink} />
          <Text numberOfLines={2} style={[styles.summary, { color: ink }]}>
            {summaryText}
          </Text>
        </Flex>
      )}
    </View>
  )
}

interface WaiverAmountDisplayProps {
  currentAmount?: number
  originalAmount?: number
  amountLabel?: string
  showOriginal?: boolean
  amountFontSize?: number
}

/** An amount, and the amount without the waiver. */
export function WaiverAmountDisplay(props: WaiverAmountDisplayProps) {
  // The original is struck through only when it is larger: 5000 beside 4500 shows, 4500 beside
  // 4500 does not. A missing current amount becomes NaN, for which the comparison is false, so the
  // original stays hidden.
  const { currentAmount, originalAmount = 0, amountLabel, showOriginal = true, amountFontSize = 28 } = props
  return (
    <Box alignItems="center" gap="spacingX2">
      {!!amountLabel && <Note>{amountLabel}</Note>}
      <Figure size={amountFontSize}>{amountText(currentAmount)}</Figure>
      {showOriginal && originalAmount > Number(currentAmount) && (
        <Note color="colorTextAssist" textDecorationLine="line-through">
          {getAmountWithCurrency(originalAmount)}
        </Note>
      )}
    </Box>
  )
}

/** The amount due: that of the waiver while one is running. */
export const OwedAmount = ({ label, amount, waiver }: { label: string; amount?: number; waiver?: WaiverInfo }) => (
  <WaiverAmountDisplay
    amountLabel={waiver?.amountLabel || label}
    currentAmount={waiver?.currentOutstandingAmount ?? amount}
    originalAmount={waiver?.originalOutstandingAmount}
  />
)

/** Shown above the button that accepts the offer. */
export function LimitedOffer({ waiver }: { waiver?: WaiverInfo }) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  // This return must stay below the hook above, which has to run on every render.
  if (!waiver) return null
  return (
    <Box marginBottom="spacingX5">
      <WaiverValidityRow
        centered
        validUntil={waiver.validUntil}
        variant="nonHome"
        prefix="Limited Offer"
        accentColor={primaryColor}
      />
    </Box>
  )
}

/**
 * The hero's negative margin lets the panel below overlap it by 12. Its right padding of 123 keeps
 * the texts 8 clear of the picture, which is 115 wide. At 97 the picture is taller than the hero's
 * 88, so it rises 9 above the top.
 */
const styles = AdaptStyleSheet.create({
  hero: { height: WAIVER_BILL_HERO_HEIGHT, marginBottom: -12, paddingTop: 8, paddingRight: 123 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 115, height: 97 },
  badge: mediumFont(19),
  pill: { alignSelf: 'flex-start', minHeight: px(24), marginTop: 8, paddingHorizontal: 6, gap: 4, borderRadius: 4 },
  summary: { ...mediumFont(10), flexShrink: 1 },
})
