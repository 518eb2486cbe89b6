/*
 * Draws the low cards: a logo with the product's standing, a logo with a button, and a name
 * picture above a status line. Each fills a FlatFrame whose height is the token's, or else the
 * number given here. In SimpleCard the item's status decides which texts appear, and Standing then
 * fills the right end with a status text or the amount.
 */
import { is_nil } from 'app/utils'
import { Flex, IconFont, useTheme } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import { formatLoanHomeAmount } from '../../shared/amounts'
import {
  isBusinessLoan,
  isKovaloCard,
  isProductAssessment,
  isProductCalculating,
  isProductFrozen,
} from '../../shared/homeModel'
import { RichOrPlainText } from '../RichOrPlainText'
import { getCardHeight, getExtraTitleFont, getNameAreaIconSize, getNameAreaIconSize2 } from '../theme/product'
import { AMOUNT_FACE, textStyleFromFont } from '../theme/readers'
import { PrimaryButton } from './buttons'
import { FlatFrame } from './frames'
import { TitleSubInfoPanel } from './panels'
import { type CardProps, Line, looks, ProductIcon, StatusTag, ThemedPicture } from './parts'

/** One row: the product's logo and its status. */
export function SimpleCard(card: CardProps) {
  const { item, themeToken } = card
  // Any one of the three signs is enough. A status title of "Frozen" with an amount of 300 shows
  // "Frozen₦3", without the sub-title.
  const isFrozen = !!item.cardStatusTitle || isProductFrozen(item) || item.style === 'simpleWithFrozen'
  // Under assessment the status text takes the rest of the row, so the sub-title gives way. While
  // calculating, both are shown.
  const showsSubTitle = !isKovaloCard(item) && !isProductAssessment(item) && !isFrozen
  const iconSize = isKovaloCard(item) ? getNameAreaIconSize2(themeToken) : getNameAreaIconSize(themeToken)
  // The token may hold a picture for other loans too, as the default one for `simple` does, but
  // they keep the plain ground.
  return (
    <FlatFrame card={card} pictured={isBusinessLoan(item)} style={{ height: getCardHeight(themeToken, 56) }}>
      <Flex style={styles.row}>
        <ThemedPicture
          uri={item.productIcon}
          darkUri={item.productIconDark}
          style={{ width: 20, height: 20, ...iconSize }}
        />
        <StatusTag card={card} style={styles.tag} />
        {showsSubTitle && <SubTitle card={card} />}
        <Standing card={card} />
      </Flex>
    </FlatFrame>
  )
}

const SubTitle = ({ card }: { card: CardProps }) => (
  <Line text={card.item.productSubTitle} style={[looks.nameSubTitle(card.themeToken), styles.subTitle]} />
)

/** The status of a running application, else the amount. */
function Standing({ card }: { card: CardProps }) {
  const { colors } = useTheme()
  const { item, themeToken } = card
  // Without a status text both checks fail and the amount is shown instead.
  if (item.applySubTitle && isProductAssessment(item)) {
    return (
      <View style={styles.rest}>
        <RichOrPlainText
          text={item.applySubTitle}
          style={[looks.nameExtraSubTitle(themeToken), styles.right]}
          plainStyle={looks.nameExtraTitle(themeToken)}
          numberOfLines={1}
        />
      </View>
    )
  }
  // Line prints the text as it is, so "< 1 min" keeps its bracket.
  if (item.applySubTitle && isProductCalculating(item)) {
    // The size follows the token, while the weight and the theme's main text colour are fixed
    // here.
    const look = textStyleFromFont({ ...getExtraTitleFont(themeToken), fontWeight: 500 }, colors.colorTextMain)
    return <Line text={item.applySubTitle} style={[look, styles.end, styles.right]} />
  }
  // The arrow goes together with the amount.
  if (is_nil(item.amount)) return null
  return (
    <Flex style={styles.end}>
      <Line text={formatLoanHomeAmount(item.amount)} style={[looks.nameExtraTitle(themeToken), AMOUNT_FACE]} />
      <IconFont name="ArrowRight" size={16} color={colors.colorTextAssist} />
    </Flex>
  )
}

export function SimpleWithButtonCard(card: CardProps) {
  const { item, themeToken } = card
  // Only the height comes from the token; the width depends on the kind of card.
  const logo = { width: isKovaloCard(item) ? 96 : 54, height: getNameAreaIconSize(themeToken).height ?? 24 }
  // The middle box stretches even when the sub-title is empty, which keeps the button at the
  // right. With `fallsToCard` a tap on a disabled button counts as a tap on the card.
  return (
    <FlatFrame card={card} style={{ height: getCardHeight(themeToken, 56) }}>
      <Flex style={[styles.row, { marginLeft: 18 }]}>
        <ThemedPicture uri={item.productIcon} darkUri={item.productIconDark} style={logo} />
        <Flex flex={1} style={styles.middle}>
          <SubTitle card={card} />
        </Flex>
        <PrimaryButton card={card} compact fallsToCard textStyle={styles.label} />
      </Flex>
    </FlatFrame>
  )
}

/** The product's name as a picture, above the status of its application. */
export const TitileWithSubInfoCard = (card: CardProps) => (
  <FlatFrame card={card} style={[styles.title, { height: getCardHeight(card.themeToken, 84) }]}>
    <ProductIcon card={card} width={140} height={12} />
    <TitleSubInfoPanel card={card} />
  </FlatFrame>
)

const styles = StyleSheet.create({
  row: { flex: 1, marginLeft: 16, marginRight: 16 },
  tag: { marginLeft: 4 },
  subTitle: { marginLeft: 8, lineHeight: 14 },
  rest: { flex: 1, marginLeft: 8 },
  end: { marginLeft: 'auto', paddingLeft: 8 },
  right: { textAlign: 'right' },
  middle: { marginRight: 8 },
  label: { marginHorizontal: 8 },
  title: { paddingTop: 16, paddingLeft: 16 },
})
