/*
 * Supplies the pieces that the cards are assembled from: texts, pictures, the name row, the status
 * tag, the amount and the rows of facts. Most take the whole CardProps as `card`, read the data
 * from its item and pass its token to the theme getters. Texts go through FixedText and pictures
 * through ThemedPicture, so letter scaling and the choice between light and dark are settled in
 * one place. Sizes written here are defaults: the token's size is spread after them and wins.
 */
import { CachedImageView } from 'app/components'
import { is_nil, nn_arr, pickByTheme } from 'app/utils'
import { Flex, Text, type TextProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { formatLoanHomeAmount } from '../../shared/amounts'
import type { CardThemeToken, ExtraInfoItem, LoanHomeAppearance, LoanHomeProduct } from '../../shared/homeModel'
import * as theme from '../theme/product'
import { AMOUNT_FACE, type Font, type Token, textStyleFromFont } from '../theme/readers'

type Action = (item: LoanHomeProduct) => void

/** The properties of every card. */
export interface CardProps {
  item: LoanHomeProduct
  themeToken?: CardThemeToken
  /** Not used: cards follow the current theme. */
  appearance?: LoanHomeAppearance
  /** The primary button. */
  onPress: Action
  /** For a press anywhere else on the card; `onPress` unless it is passed. */
  onCardPress?: Action
  /**
   * The item is handed over here too, so one handler can serve a whole list of cards.
   */
  onButton2Press?: Action
  onIncreasePress?: Action
}

/**
 * Without `onCardPress` a tap on the body does the same as the primary button. The handler gets
 * the item, not the press event.
 */
export const tapCard = ({ item, onPress, onCardPress = onPress }: CardProps) => onCardPress(item)

/**
 * Joins a font getter and a colour getter into one function of the token. `looks.title(token)`
 * thus reads getTitleFont and getTitleColor at the time of the call, so a new token takes effect
 * on the next render.
 */
const look = (font: (token: Token) => Font, color: (token: Token) => string) => (token: Token) =>
  textStyleFromFont(font(token), color(token))

/** The style of each text of a card, from its token. */
export const looks = {
  name: look(theme.getNameAreaTitleFont, theme.getNameAreaTitleColor),
  nameSubTitle: look(theme.getNameAreaSubTitleFont, theme.getNameAreaSubTitleColor),
  nameExtraTitle: look(theme.getNameAreaExtraInfoTitleFont, theme.getNameAreaExtraInfoTitleColor),
  nameExtraSubTitle: look(theme.getNameAreaExtraInfoSubTitleFont, theme.getNameAreaExtraInfoSubTitleColor),
  title: look(theme.getTitleFont, theme.getTitleColor),
  amount: look(theme.getAmountTitleFont, theme.getAmountTitleColor),
  subTitle: look(theme.getSubTitleFont, theme.getSubTitleColor),
  subTitle2: look(theme.getSubTitleFont2, theme.getSubTitleColor2),
  factTitle: look(theme.getExtraTitleFont, theme.getExtraTitleColor),
  factSubTitle: look(theme.getExtraSubTitleFont, theme.getExtraSubTitleColor),
  panelTitle: look(theme.getExtraInfoTitleFont, theme.getExtraInfoTitleColor),
  panelSubTitle: look(theme.getExtraInfoSubTitleFont, theme.getExtraInfoSubTitleColor),
  button: look(theme.getButtonTitleFont, theme.getButtonTitleColor),
}

/** The back-end sets the height of each card, which leaves no room for larger letters. */
export const FixedText = (props: TextProps) => <Text allowFontScaling={false} {...props} />

/** One line of text; renders nothing when it is empty. */
export const Line = ({ text, style }: { text?: string; style: StyleProp<TextStyle> }) =>
  text ? (
    <FixedText numberOfLines={1} style={[styles.shrinks, style]}>
      {text}
    </FixedText>
  ) : null

/** The picture for the current theme, fitted into its box. The box keeps its space without one. */
export function ThemedPicture({
  uri,
  darkUri,
  style,
}: {
  uri?: string
  darkUri?: string
  style: StyleProp<ImageStyle>
}) {
  // The mode comes from the theme context, so a change of theme swaps the picture without any
  // property changing.
  const picked = pickByTheme(useTheme().theme === 'dark', uri, darkUri)
  return picked ? (
    <CachedImageView source={{ uri: picked }} resizeMode="contain" style={style} />
  ) : (
    <View style={style} />
  )
}

interface PartProps {
  card: CardProps
}

/** `width` and `height` are used where the token has none. */
export const ProductIcon = ({ card, width, height = width }: PartProps & { width: number; height?: number }) => (
  <ThemedPicture
    uri={card.item.productIcon}
    darkUri={card.item.productIconDark}
    style={{ width, height, ...theme.getNameAreaIconSize(card.themeToken) }}
  />
)

interface NameRowProps extends PartProps {
  /**
   * The side of a square box: 20 gives 20 x 20. A token with 104 x 20 replaces both numbers.
   */
  iconSize?: number
  style?: StyleProp<ViewStyle>
  /** What follows the name. */
  children?: ReactNode
}

/**
 * A long name is cut short, as Line may shrink, so children that do not shrink keep their width
 * beside it.
 */
export const NameRow = ({ card, iconSize = 20, style, children }: NameRowProps) => (
  <Flex style={style}>
    <ProductIcon card={card} width={iconSize} />
    <Line text={card.item.productTitle} style={[looks.name(card.themeToken), styles.name]} />
    {children}
  </Flex>
)

/**
 * The border is drawn either way; the token's background needs `filled`.
 */
export function StatusTag({ card, filled, style }: PartProps & { filled?: boolean; style?: StyleProp<ViewStyle> }) {
  const { height, borderColor, borderWidth, bgColor, cornerRadius, titleFont, titleColor } = theme.getTagTheme(
    card.themeToken,
  )
  // Without a title even the border is left out, so no empty box stands in the row.
  if (!card.item.cardStatusTitle) return null
  // The top left radius is applied to all four corners.
  const box = { height, borderColor, borderWidth, borderRadius: cornerRadius.topLeft }
  return (
    <View style={[styles.tag, box, filled && { backgroundColor: bgColor }, style]}>
      <FixedText style={textStyleFromFont(titleFont, titleColor)}>{card.item.cardStatusTitle}</FixedText>
    </View>
  )
}

interface TextPartProps extends PartProps {
  lineHeight: number
  style?: StyleProp<TextStyle>
}

/**
 * `flexShrink: 0` overrides the shrinking that Line sets, so the title keeps its height in a
 * column that is short of room.
 */
export const AmountTitle = ({ card, lineHeight, style }: TextPartProps) => (
  <Line text={card.item.amountTitle} style={[looks.title(card.themeToken), { lineHeight, flexShrink: 0 }, style]} />
)

/** Renders nothing when the amount is missing, unless `orZero` is set. A long amount shrinks. */
export function Amount({ card, lineHeight, orZero, style }: TextPartProps & { orZero?: boolean }) {
  // Amounts are in hundredths: 250 is shown as ₦2.50 and 300 as ₦3. With `orZero` a missing amount
  // goes to the formatter as it is. AMOUNT_FACE follows the token's look in the style list and
  // wins where both set a property.
  const { amount } = card.item
  if (is_nil(amount) && !orZero) return null
  return (
    <FixedText
      numberOfLines={1}
      adjustsFontSizeToFit
      style={[looks.amount(card.themeToken), AMOUNT_FACE, { lineHeight }, style]}
    >
      {formatLoanHomeAmount(amount)}
    </FixedText>
  )
}

interface FactProps {
  fact: ExtraInfoItem
  themeToken?: CardThemeToken
}

/** A fact as a small icon and its title, in a line with others. */
export function ExtraInfoItemView({ fact, themeToken }: FactProps) {
  // The weight is written after the token's font, so 500 holds whatever the token says. This is
  // why `looks.factTitle` is not used here.
  const title = textStyleFromFont(
    { ...theme.getExtraTitleFont(themeToken), fontWeight: 500 },
    theme.getExtraTitleColor(themeToken),
  )
  // Without an icon there is no box, and the title moves to the start. The column version keeps
  // its box, so that the titles of neighbouring columns stay level.
  return (
    <Flex style={styles.inlineFact}>
      {!!(fact.icon || fact.iconDark) && (
        <ThemedPicture
          uri={fact.icon}
          darkUri={fact.iconDark}
          style={{ width: 12, height: 12, ...theme.getExtraIconSize(themeToken) }}
        />
      )}
      <Line text={fact.title} style={[title, styles.inlineTitle]} />
    </Flex>
  )
}

/** A fact as a column: icon, title, sub-title. */
export const ExtraTextExtraItem = ({ fact, themeToken }: FactProps) => (
  <Flex.Item alignItems="center">
    <ThemedPicture
      uri={fact.icon}
      darkUri={fact.iconDark}
      style={{ width: 30, height: 30, ...theme.getExtraIconSize(themeToken) }}
    />
    <Line text={fact.title} style={[looks.factTitle(themeToken), styles.columnTitle]} />
    <Line text={fact.subTitle} style={[looks.factSubTitle(themeToken), styles.columnSubTitle]} />
  </Flex.Item>
)

/**
 * Gives an array even when the product has no list, and drops empty entries, which would throw as
 * soon as a fact's icon is read.
 */
export const factsOf = ({ item }: CardProps) => nn_arr(item.extraInfoList).filter(Boolean)

/**
 * Both fact components take the same properties, so one variable can hold either. The index is
 * part of the key because titles may repeat or be missing: two facts without a title get
 * `undefined-0` and `undefined-1`.
 */
export function FactRow({ card, inline, style }: PartProps & { inline?: boolean; style: StyleProp<ViewStyle> }) {
  const facts = factsOf(card)
  const Fact = inline ? ExtraInfoItemView : ExtraTextExtraItem
  // The row has a fixed height, so an empty one would leave a gap of 12 or 68.
  if (!facts.length) return null
  return (
    <View style={[inline ? styles.inlineFacts : styles.columns, style]}>
      {facts.map((fact, index) => (
        <Fact key={`${fact.title}-${index}`} fact={fact} themeToken={card.themeToken} />
      ))}
    </View>
  )
}

/**
 * The 68 of `columns` is the exact sum of a column: icon 30, gap 4, title 18 and sub-title 16. A
 * larger icon in the token has no spare room here.
 */
const styles = StyleSheet.create({
  shrinks: { flexShrink: 1 },
  name: { marginLeft: 6, lineHeight: 20 },
  tag: { paddingHorizontal: 2, alignItems: 'center', justifyContent: 'center' },
  inlineFacts: { flexDirection: 'row', gap: 8, height: 12 },
  inlineFact: { flexShrink: 1, height: 12, overflow: 'hidden' },
  inlineTitle: { marginLeft: 2, lineHeight: 12 },
  columns: { flexDirection: 'row', height: 68 },
  columnTitle: { marginTop: 4, lineHeight: 18, textAlign: 'center' },
  columnSubTitle: { lineHeight: 16, textAlign: 'center' },
})
