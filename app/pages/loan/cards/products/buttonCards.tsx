/*
 * Lays out the product cards whose main feature is a button, either below the amount or at its
 * right. Each card gets one `CardProps` object and passes it whole to the shared parts, which read
 * the product and the theme token from it and send taps back through its handlers. The taller
 * cards stand in a `TabbedFrame` and grow with their content, while the flat ones are given a
 * height. No card here keeps state of its own.
 */
import { Flex, IconFont, useTheme } from 'design-kit'
import { Pressable, StyleSheet, View } from 'react-native'
import { getPeriodSubTitle, getPeriodValue, hasProductTopArea, isProductCalculating } from '../../shared/homeModel'
import { isHomeBannerReady, isHomeCtaLightReady } from '../../shared/multiLoan'
import { installmentMultiLoan, MULTI_LOAN_BANNER_GAP, MultiLoanCtaLight, MultiLoanHomeBanner } from '../MultiLoan'
import { RichOrPlainText } from '../RichOrPlainText'
import { getButtonTitleColor, getCardHeight } from '../theme/product'
import { AMOUNT_FACE } from '../theme/readers'
import { PrimaryButton, SecondaryButton } from './buttons'
import { FlatFrame, TabbedFrame } from './frames'
import {
  Amount,
  AmountTitle,
  type CardProps,
  FactRow,
  FixedText,
  Line,
  looks,
  NameRow,
  ProductIcon,
  StatusTag,
} from './parts'

/** The name, the status, and a short line at the far end. */
const Header = ({ card }: { card: CardProps }) => (
  <NameRow card={card} style={styles.inset}>
    <StatusTag card={card} filled style={styles.tag} />
    <Line text={card.item.productSubTitle} style={[looks.nameSubTitle(card.themeToken), styles.headerEnd]} />
  </NameRow>
)

/**
 * Returns nothing for an empty text, so the margin above it disappears as well.
 */
const SubTitle = ({ card, centred }: { card: CardProps; centred?: boolean }) =>
  card.item.subTitle ? (
    <View style={[styles.inset, { marginTop: centred ? 12 : 5 }]}>
      <RichOrPlainText
        text={card.item.subTitle}
        style={[looks.subTitle(card.themeToken), styles.subTitle, centred && styles.centred]}
      />
    </View>
  ) : null

/** The amount over a row of one or two buttons. */
function StackedCard({
  card,
  showTopArea,
  fallsToCard,
}: {
  card: CardProps
  showTopArea: boolean
  /**
   * Lets a tap on the disabled primary button count as a tap on the card. Without it such a tap
   * does nothing.
   */
  fallsToCard?: boolean
}) {
  const { theme } = useTheme()
  const { item } = card
  // Feeds two places below: the light on the primary button, which also needs `enable` to be 1,
  // and the banner under the buttons, which does not.
  const multiLoan = installmentMultiLoan(item)
  // The button row is left out when both labels are empty. With just one label, that button takes
  // the full width, as each has an equal flexible share. The `!!` matters because a bare empty
  // string must not become a child of a React Native `View`.
  return (
    <TabbedFrame card={card} showTopArea={showTopArea}>
      <Header card={card} />
      <View style={styles.amountBlock}>
        <AmountTitle card={card} lineHeight={16} />
        <Amount card={card} lineHeight={34} style={styles.amount} />
      </View>
      <SubTitle card={card} />
      <View style={styles.foot}>
        {!!(item.button || item.button2) && (
          <View style={styles.buttons}>
            <PrimaryButton card={card} fallsToCard={fallsToCard} wraps style={styles.share}>
              {item.enable === 1 && isHomeCtaLightReady(multiLoan) && <MultiLoanCtaLight variant="oldHome" />}
            </PrimaryButton>
            <SecondaryButton card={card} style={styles.share} />
          </View>
        )}
        {multiLoan && isHomeBannerReady(multiLoan) && (
          <MultiLoanHomeBanner info={multiLoan} isDark={theme === 'dark'} />
        )}
      </View>
    </TabbedFrame>
  )
}

export const ButtonOnBottomCard = (card: CardProps) => (
  <StackedCard card={card} showTopArea={hasProductTopArea(card.item)} />
)

/**
 * Differs from the card above in two ways: the top area depends on `topTitle` alone, and a tap on
 * the disabled button reaches the card.
 */
export const ExpandedCard = (card: CardProps) => (
  <StackedCard card={card} showTopArea={!!card.item.topTitle} fallsToCard />
)

/** For members of high value: all is centred, and a line offers a higher limit. */
export function ButtonOnBottomV3Card(card: CardProps) {
  const { colors } = useTheme()
  const { item, themeToken, onIncreasePress } = card
  // Appending `33` sets the alpha to 51/255, or 20%, so the token colour must have the form
  // `#RRGGBB`. `PrimaryButton` also draws a disabled button at half opacity, which leaves its
  // label at about 10%. When enabled, the value is `false`, which a style list ignores.
  const faded = item.enable !== 1 && { color: `${getButtonTitleColor(themeToken)}33` }
  // The line for a higher limit appears when either platform's link is set, whatever the current
  // platform. The corner label comes last so that it lies over the rest, and it is at most 100
  // wide, the same as the margin kept free beside the name.
  return (
    <TabbedFrame card={card} showTopArea={false}>
      <NameRow card={card} style={styles.besideCorner} />
      <View style={styles.amountBlock}>
        <AmountTitle card={card} lineHeight={16} style={styles.centred} />
        <Amount card={card} lineHeight={34} style={[styles.amount, styles.centred]} />
      </View>
      <SubTitle card={card} centred />
      {!!(item.increaseIOSLink || item.increaseAndroidLink) && (
        <Pressable accessibilityRole="button" onPress={() => onIncreasePress?.(item)} style={styles.increase}>
          <FixedText color="colorVeltoCashPrimary" fontSize={12} fontWeight="500">
            {item.increaseTitle || 'Increase Limit'}
          </FixedText>
          <IconFont name="ArrowRight" size={14} color={colors.colorVeltoCashPrimary} />
        </Pressable>
      )}
      <View style={styles.foot}>
        <PrimaryButton card={card} textStyle={faded} />
      </View>
      {!!item.highValueTitle && (
        <View style={styles.corner}>
          <Line text={item.highValueTitle} style={styles.cornerText} />
        </View>
      )}
    </TabbedFrame>
  )
}

/** The amount and the period, with a small button at their side. */
export function ButtonOnRightCard(card: CardProps) {
  const { theme } = useTheme()
  const { item, themeToken } = card
  // An empty or zero period hides only the number; the unit beside it is still rendered.
  const period = getPeriodValue(item)
  const unit = getPeriodSubTitle(item, theme)
  // In the row, the amount may shrink, the period takes the free width, and the button keeps its
  // compact size. This card has no foot, so a fixed gap closes it at the bottom.
  return (
    <TabbedFrame card={card} showTopArea={hasProductTopArea(item)}>
      <Header card={card} />
      <View style={[styles.amountRow, { marginTop: 10 }]}>
        <AmountColumn card={card} />
        <FixedText numberOfLines={1} style={[looks.subTitle(themeToken), styles.period]}>
          {!!period && <FixedText style={[looks.nameExtraTitle(themeToken), AMOUNT_FACE]}>{`${period} `}</FixedText>}
          {unit}
        </FixedText>
        <PrimaryButton card={card} compact style={styles.sideButton} />
      </View>
      <SubTitle card={card} />
      <View style={styles.lastGap} />
    </TabbedFrame>
  )
}

/**
 * Shared by the two cards with a button at the right. It can shrink, so a long amount gives way
 * before it pushes the button off the row.
 */
const AmountColumn = ({ card, orZero }: { card: CardProps; orZero?: boolean }) => (
  <View style={styles.amountColumn}>
    <AmountTitle card={card} lineHeight={14} />
    <Amount card={card} lineHeight={26} orZero={orZero} style={styles.amount} />
  </View>
)

/**
 * The facts are pinned 12 above the bottom and take no room in the layout, so a smaller card
 * height would let them run into the amount row. The picture is requested only when there is no
 * `applySubTitle`.
 */
export const ButtonOnRightWithInfoCard = (card: CardProps) => (
  <FlatFrame card={card} pictured={!card.item.applySubTitle} style={{ height: getCardHeight(card.themeToken, 124) }}>
    <NameRow card={card} style={[styles.besideCorner, { marginTop: 12 }]} />
    <View style={[styles.amountRow, { marginTop: 14 }]}>
      <AmountColumn card={card} orZero />
      <PrimaryButton card={card} compact fallsToCard style={styles.sideButton} />
    </View>
    <FactRow card={card} inline style={styles.facts} />
  </FlatFrame>
)

/**
 * Shows neither name nor amount. The icon goes to the top and the button to the bottom: at a
 * height of 88, with 9 of padding at each end, a 36 high icon and a 24 high button, 10 points
 * remain between them.
 */
export const ButtonOnBottomWithApplyCard = (card: CardProps) => (
  <FlatFrame card={card} pictured style={[styles.applyColumn, { height: getCardHeight(card.themeToken, 88) }]}>
    <ProductIcon card={card} width={197} height={36} />
    <PrimaryButton card={card} compact />
  </FlatFrame>
)

/**
 * While the product is calculating, a text takes the place of the button, so there is no button to
 * press. Otherwise the button is pinned 19 above the bottom, which centres it in a card 62 high
 * when it is 24 high: 62 - 19 - 24 leaves 19 above.
 */
export function ButtonOnRightWithApplyCard(card: CardProps) {
  const { item, themeToken } = card
  return (
    <FlatFrame card={card} pictured={!item.applySubTitle} style={{ height: getCardHeight(themeToken, 62) }}>
      {isProductCalculating(item) ? (
        <Flex flex={1} justifyContent="space-between" style={styles.inset}>
          <ProductIcon card={card} width={20} />
          <Line text={item.applySubTitle} style={[looks.nameExtraSubTitle(themeToken), styles.calculating]} />
        </Flex>
      ) : (
        <>
          <View style={styles.applyIcon}>
            <ProductIcon card={card} width={20} />
          </View>
          <PrimaryButton card={card} compact style={styles.applyButton} />
        </>
      )}
    </FlatFrame>
  )
}

/**
 * `increase` has 8 of padding for a larger touch area and takes the lower 8 back with a negative
 * margin, so the foot still starts 12 below its text. `sideButton` needs the automatic left margin
 * on the card without a period, where nothing else pushes it to the right edge.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: 16 },
  centred: { textAlign: 'center' },
  besideCorner: { marginLeft: 16, marginRight: 100 },
  tag: { marginLeft: 8 },
  headerEnd: { flex: 1, marginLeft: 8, textAlign: 'right' },
  amountBlock: { marginTop: 12, marginHorizontal: 16 },
  amount: { marginTop: 4 },
  subTitle: { lineHeight: 16 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', margin: 16, marginTop: 12, gap: MULTI_LOAN_BANNER_GAP },
  buttons: { flexDirection: 'row', gap: 12 },
  share: { flex: 1 },
  increase: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', padding: 8, marginBottom: -8 },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    maxWidth: 100,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 12,
    backgroundColor: '#FCEBD2',
  },
  cornerText: { color: '#906948', fontSize: 11, fontWeight: '500', lineHeight: 22 },
  amountRow: { flexDirection: 'row', alignItems: 'flex-end', marginHorizontal: 16, minHeight: 44 },
  amountColumn: { flexShrink: 1, marginRight: 12 },
  period: { flex: 1, marginRight: 8, lineHeight: 26 },
  sideButton: { marginLeft: 'auto', marginBottom: 2 },
  lastGap: { height: 14 },
  facts: { position: 'absolute', left: 18, right: 18, bottom: 12 },
  applyColumn: { justifyContent: 'space-between', paddingLeft: 16, paddingVertical: 9 },
  calculating: { minWidth: 71, maxWidth: 80, lineHeight: 18, textAlign: 'right' },
  applyIcon: { marginTop: 12, marginLeft: 16 },
  applyButton: { position: 'absolute', right: 16, bottom: 19 },
})
