/*
 * Draws the shells that loan cards sit in: a tap target with clipped, rounded corners, inside an
 * outer box that holds the margins. Whatever sticks out of a card is a sibling of the tap target
 * in that box, since a child would be cut off. TabbedFrame works out a layout and hands its tab to
 * FlatFrame as the overlay, while BandedFrame puts its own card together. A press on any of them
 * ends in tapCard.
 */
import { img_pt_topArea_bg_cash, img_pt_topArea_bg_installment } from 'app/assets/loan/home/cards'
import { CachedImageView, SvgImageView } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { useScreenWidth } from 'app/utils'
import { Box } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { CardThemeToken, LoanHomeProduct } from '../../shared/homeModel'
import * as theme from '../theme/product'
import { cornerStyle, pictureOrNone, rounded, textStyleFromFont } from '../theme/readers'
import { Amount, AmountTitle, type CardProps, FixedText, ThemedPicture, tapCard } from './parts'

interface FrameProps {
  card: CardProps
  children?: ReactNode
}

/** The tap target. Screen readers treat a card without controls as one element. */
function Body({ card, style, children }: FrameProps & { style: StyleProp<ViewStyle> }) {
  // A card with a button must not be one accessible element, because the controls inside it would
  // then be hidden from screen readers. So the role and `accessible` are given up together.
  const isWhole = !card.item.button && !card.item.button2
  return (
    <Pressable
      accessibilityRole={isWhole ? 'button' : undefined}
      testID={`card-${card.item.style}`}
      accessible={isWhole}
      onPress={() => tapCard(card)}
      style={[styles.body, style]}
    >
      {children}
    </Pressable>
  )
}

interface FlatFrameProps extends FrameProps {
  /** Lets the token's picture cover the card. */
  pictured?: boolean
  /** The card's height, and the layout of its children. */
  style: StyleProp<ViewStyle>
  /** Rendered over the card, and not clipped. */
  overlay?: ReactNode
}

/**
 * The caller's `style` comes last, so it can override the ground and the corners.
 */
export function FlatFrame({ card, pictured, style, overlay, children }: FlatFrameProps) {
  const ground = { backgroundColor: theme.getCardBgColor(card.themeToken) }
  // An empty string means no picture. The `!!` below matters, as React Native rejects a bare
  // string outside a text.
  const picture = pictured ? pictureOrNone(theme.getCardBgImage(card.themeToken)) : ''
  return (
    <View style={styles.outer}>
      <Body card={card} style={[ground, cornerStyle(theme.getCardCornerRadius(card.themeToken)), style]}>
        {!!picture && <CachedImageView source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
        {children}
      </Body>
      {overlay}
    </View>
  )
}

interface TabbedFrameProps extends FrameProps {
  showTopArea: boolean
}

/** A flat card that grows with its content, and may have a tab at its top. */
export function TabbedFrame({ card, showTopArea, children }: TabbedFrameProps) {
  const { item, themeToken } = card
  const layout = theme.resolveProductCardTopLayout(showTopArea, themeToken)
  // The 32 is the outer box's margin of 16 on both sides. On a screen 375 wide, with an offset of
  // 20, the tab is 375 - 32 - 20 = 323 wide, centred over a card of 343.
  const width = useScreenWidth() - 32 - layout.topAreaWidthOffset
  // The tab starts at the top of the outer box and ignores touches, so a tap where it overlaps the
  // card reaches the card. Without a top area this is false, which renders nothing.
  const tab = showTopArea && (
    <ProductCardTopArea
      item={item}
      themeToken={themeToken}
      width={width}
      height={layout.topAreaHeight}
      style={styles.tab}
    />
  )
  // The inset pushes the card down from the top of the tab. The height is a minimum, so that long
  // content is not clipped.
  const place = { marginTop: layout.topInset, minHeight: layout.contentHeight, paddingTop: layout.nameRowPaddingTop }
  return (
    <FlatFrame card={card} pictured style={place} overlay={tab}>
      {children}
    </FlatFrame>
  )
}

interface ProductCardTopAreaProps {
  item: LoanHomeProduct
  themeToken?: CardThemeToken
  width: number
  height: number
  style?: StyleProp<ViewStyle>
}

export function ProductCardTopArea({ item, themeToken, width, height, style }: ProductCardTopAreaProps) {
  const isCashLoan = item.accountType === ACCOUNT_TYPE.CASH_LOAN
  const { bgImage, titleColor, titleFont } = theme.getTopAreaTheme(themeToken, isCashLoan)
  // Drawn when the token has no usable picture. The account type picks both the theme and this
  // picture, so the two agree.
  const ownPicture = isCashLoan ? img_pt_topArea_bg_cash : img_pt_topArea_bg_installment
  return (
    <View style={[styles.topArea, { width, height }, style]}>
      {pictureOrNone(bgImage) ? (
        <CachedImageView source={{ uri: bgImage }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      ) : (
        <SvgImageView xml={ownPicture} style={StyleSheet.absoluteFill} />
      )}
      <FixedText
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[textStyleFromFont(titleFont, titleColor), styles.topTitle]}
      >
        {item.topTitle}
      </FixedText>
    </View>
  )
}

interface BandedFrameProps extends FrameProps {
  /** The height that the children need below the band, unless the token sets the card's height. */
  footHeight: number
  /** With the coin and the gift banner. */
  decorated?: boolean
}

/** The amount on a band with a picture, above a plain foot with the children. */
export function BandedFrame({ card, footHeight, decorated, children }: BandedFrameProps) {
  const { item, themeToken } = card
  const bandHeight = theme.getCardBgImageHeight(themeToken)
  // A band of 196 and a foot of 60 make a card of 256, unless the token names a height. The white
  // foot fills what the band leaves, and is dropped when nothing is left.
  const height = theme.getCardHeight(themeToken, bandHeight + footHeight)
  const picture = theme.getCardBgImage(themeToken)
  // The coin hangs 12 beyond the card's right edge, so it is placed outside the body, which clips.
  const coin = decorated && theme.getCardCoinImage(themeToken)
  return (
    <View style={styles.outer}>
      <Body card={card} style={[cornerStyle(theme.getCardCornerRadius(themeToken), rounded(14, 24)), { height }]}>
        <View style={[styles.band, { height: bandHeight, backgroundColor: theme.getCardBgColor(themeToken) }]}>
          {!!picture && (
            <CachedImageView source={{ uri: picture }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          )}
          <AmountTitle card={card} lineHeight={16} style={styles.bandTitle} />
          <Amount card={card} lineHeight={56} style={styles.bandAmount} />
          {decorated && !!item.giftImage && (
            <ThemedPicture uri={item.giftImage} style={[styles.gift, theme.getCardIconSize2(themeToken)]} />
          )}
        </View>
        {height > bandHeight && <Box backgroundColor="colorBackgroundWhite" style={styles.foot} />}
        {children}
      </Body>
      {!!coin && (
        <View style={styles.coinPlace}>
          <ThemedPicture uri={coin} style={[styles.coin, theme.getCardIconSize(themeToken)]} />
        </View>
      )}
    </View>
  )
}

/**
 * The margin of `outer` must agree with the 32 in TabbedFrame. In the band the title starts at 56
 * and is 16 high; the amount follows after 3 and is 56 high. The texts thus end at 131, clear of
 * the gift at 147.
 */
const styles = StyleSheet.create({
  outer: { marginHorizontal: 16, marginBottom: 12 },
  body: { overflow: 'hidden' },
  tab: { position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'none' },
  topArea: { overflow: 'hidden', justifyContent: 'center' },
  topTitle: { marginHorizontal: 16, textAlign: 'center' },
  band: { paddingTop: 56 },
  bandTitle: { marginHorizontal: 16, textAlign: 'center' },
  bandAmount: { marginTop: 3, marginHorizontal: 40, textAlign: 'center' },
  gift: { position: 'absolute', top: 147, alignSelf: 'center', width: 335, maxWidth: '100%', height: 37 },
  foot: { flex: 1 },
  coinPlace: { position: 'absolute', top: 20, right: -12, pointerEvents: 'none' },
  coin: { width: 49, height: 43 },
})
