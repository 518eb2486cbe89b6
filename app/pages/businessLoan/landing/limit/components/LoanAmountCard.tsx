/*
 * Draws the merchant's credit limit on a picture of a card, with the promises of a higher limit on
 * strips at its right. The header section supplies the pictures, title and amount, and fixed
 * defaults fill the gaps. The model turns the header into a list of promises, which drawPromises
 * then lays out singly or in pairs.
 */
import { RichTextRenderer } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, regularFont } from 'app/utils'
import { Box, Flex, IconFont, LinearGradient, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import {
  DEFAULT_FEATURE_CONFIG,
  type DescItem,
  IconType,
  type LimitHeader,
  markUpAmount,
  processHeaderSectionDescList,
} from '../model'

/**
 * Also used if the server sends an empty title.
 */
const DEFAULT_TITLE = 'Current credit limit'

// UNCONFIRMED(operations): these pictures.
const DEFAULT_HEADER_IMAGE = {
  LIGHT: staticFile('business-loan/landing/limit-title.png'),
  DARK: staticFile('business-loan/landing/limit-title-dark.png'),
}
const DEFAULT_BACKGROUND_IMAGE = staticFile('business-loan/landing/limit-card.png')

/** The card is the same in both themes. */
const INK = '#3F3453'
/**
 * Both points have y 0, so the strip runs from left to right, from fully transparent to a faint
 * white.
 */
const STRIP = {
  colors: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.26)'],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
}

export const LoanCardTitle = ({ title }: { title: string }) => <Text style={regularFont(10, INK)}>{title}</Text>

/**
 * The width of the card's pale part in design units, and of a figure in points. The markup fixes the font size, so a
 * long amount is scaled.
 */
const AMOUNT_ROOM = 108
const FIGURE_WIDTH = 12

/**
 * Without an amount the text is empty: the division by zero gives Infinity, and Math.min turns
 * that into a scale of 1.
 */
export function LoanAmountDisplay({ amount = '' }: { amount?: string }) {
  // Tags are removed first, since they take no room. Each remaining character counts as 12 points,
  // separators too. Where px leaves 108 unchanged, 9 characters fill the room exactly (scale 1)
  // and 12 need 144, so they shrink to 0.75. Shrinking starts from the left edge, which keeps the
  // amount in line with its title.
  const scale = Math.min(1, px(AMOUNT_ROOM) / (FIGURE_WIDTH * amount.replace(/<[^>]*>/g, '').length))
  return (
    <Box marginTop="spacingX1" style={{ transform: [{ scale }], transformOrigin: 'left' }}>
      <RichTextRenderer htmlContent={markUpAmount(amount)} textStyle={plain.amount} containerStyle={plain.amountRow} />
    </Box>
  )
}

interface LoanFeatureItemProps {
  config: DescItem
  /**
   * False if the caller has drawn a strip itself, as for a pair; style then goes to a bare View.
   */
  withBackground?: boolean
  alignItems?: ViewStyle['alignItems']
  /** The style of the rich text. */
  containerStyle?: TextStyle
  style?: StyleProp<ViewStyle>
}

export function LoanFeatureItem({
  config,
  withBackground = true,
  alignItems = 'center',
  containerStyle,
  style,
}: LoanFeatureItemProps) {
  // The item's own fields win over the defaults. A field that is present but undefined also wins,
  // so leave it out to get the default.
  const item = { ...DEFAULT_FEATURE_CONFIG, ...config }
  const textStyle = [plain.text, item.textStyle]
  // With showIcon set and the type NONE, the icon's box is still there with its margin, but
  // nothing is drawn in it.
  const row = (
    <Flex justifyContent="flex-end" alignItems={alignItems}>
      {item.showIcon && (
        <Box marginRight="spacingX2" flexShrink={0}>
          {item.iconType !== IconType.NONE && <IconFont name="selected" size={16} color="#FFFFFF" />}
        </Box>
      )}
      {item.useRichText ? (
        <RichTextRenderer
          htmlContent={item.desc}
          textStyle={textStyle}
          containerStyle={[plain.rich, item.containerStyle, containerStyle]}
        />
      ) : (
        <Text style={textStyle}>{item.desc}</Text>
      )}
    </Flex>
  )
  if (!withBackground) return <View style={style}>{row}</View>
  return (
    <LinearGradient {...STRIP} style={[plain.strip, style]}>
      {row}
    </LinearGradient>
  )
}

/**
 * Takes one or two promises off the front and calls itself with the rest. For A, B and C with
 * groupWithNext on A, it draws A and B in one block and then C alone. A mark on the last promise
 * has no effect, nor has one on the second of a pair. The texts serve as keys, so they must differ
 * within a list.
 */
function drawPromises([item, next, ...others]: DescItem[]): ReactNode[] {
  if (!item) return []
  if (!item.groupWithNext || !next) {
    return [<LoanFeatureItem key={item.desc} config={item} />, ...drawPromises(next ? [next, ...others] : [])]
  }
  // One gradient lies behind both promises, so they are drawn without strips of their own.
  const block = (
    <LinearGradient key={item.desc} {...STRIP} style={styles.block}>
      <LoanFeatureItem config={item} withBackground={false} style={styles.blockHead} />
      <LoanFeatureItem config={next} withBackground={false} alignItems="flex-end" containerStyle={plain.amountRow} />
    </LinearGradient>
  )
  return [block, ...drawPromises(others)]
}

/** The merchant's limit, beside the advantages of a higher one. */
export function LoanAmountCard({ headerSectionData: header }: { headerSectionData?: LimitHeader }) {
  const isDark = useTheme().theme === 'dark'
  // In the dark theme the order is dark picture, light picture, built-in dark one: a server that
  // sends just icon gets it shown in both themes. The light theme never uses iconDark.
  const picture = (isDark && header?.iconDark) || header?.icon || DEFAULT_HEADER_IMAGE[isDark ? 'DARK' : 'LIGHT']
  return (
    <Box marginHorizontal="spacingX8">
      <Image aria-hidden source={{ uri: picture }} resizeMode="contain" style={styles.header} />
      <View>
        <Image source={{ uri: DEFAULT_BACKGROUND_IMAGE }} resizeMode="contain" style={styles.card} />
        <View style={styles.limit}>
          <LoanCardTitle title={header?.title || DEFAULT_TITLE} />
          <LoanAmountDisplay amount={header?.totalCreditLimit} />
        </View>
        <View style={styles.promises}>{drawPromises(processHeaderSectionDescList(header))}</View>
      </View>
    </Box>
  )
}

/**
 * The limit and the promises are placed from the bottom of the card's picture, so a change of its
 * height moves them too.
 */
const styles = AdaptStyleSheet.create({
  header: { alignSelf: 'center', width: 316, height: 54, marginTop: 12 },
  card: { width: '100%', height: 198 },
  limit: { position: 'absolute', left: 12, bottom: 41 },
  promises: { position: 'absolute', left: 0, right: 0, bottom: 20, alignItems: 'flex-end' },
  block: { width: 189, marginBottom: 10, paddingTop: 6, paddingRight: 12, alignItems: 'flex-end' },
  blockHead: { marginBottom: -2 },
})

/**
 * Uses the ordinary StyleSheet, so apart from the padding, which goes through px, these numbers
 * are points. The amount has no font size here, because its markup sets one.
 */
const plain = StyleSheet.create({
  amount: { color: INK, fontFamily: 'KovaloNum-Bold', fontWeight: '400' },
  amountRow: { flexDirection: 'row', alignItems: 'flex-end' },
  text: { color: '#FFFFFF', fontSize: 12, fontWeight: '500', textAlign: 'right', includeFontPadding: false },
  rich: { justifyContent: 'flex-end', alignItems: 'center' },
  strip: { width: 187, height: 28, marginBottom: 4, justifyContent: 'center', paddingRight: px(12) },
})
