/*
 * Lays out the larger product cards, which show a centred amount above a button with a consent
 * box, a review panel or an appointed day. Flat cards are built from parts here, while the banded
 * ones leave the upper half to `BandedFrame` and fill only its foot. On cards with a button,
 * `useConsent` holds the tick and derives from it both the card's handlers and the button's state,
 * so frame and button must be given its results.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ProtocolView } from '../../components/ProtocolView'
import { isProductNeedApply } from '../../shared/homeModel'
import { getCardHeight, getExtraWithButtonCardHeight } from '../theme/product'
import { PrimaryButton } from './buttons'
import { BandedFrame, FlatFrame } from './frames'
import { AppointedDayInfo, ReviewSubInfoPanel } from './panels'
import { Amount, AmountTitle, type CardProps, FactRow, FixedText, factsOf, looks, NameRow } from './parts'

/** The amount in the middle, with a small label at its upper right: beside it, or `raised` out of the line. */
function CentredAmount({ card, raised }: { card: CardProps; raised?: boolean }) {
  const { item, themeToken } = card
  // A raised label is out of the layout, so the amount alone is centred; `fitted` then shrinks the
  // line to the amount's width, so that the label's offset of -30 counts from the amount's edge
  // and not from the card's. A label beside the amount is centred together with it.
  return (
    <View style={styles.amountBlock}>
      <AmountTitle card={card} lineHeight={14} style={styles.centred} />
      <View style={[styles.amountLine, raised && styles.fitted]}>
        <Amount card={card} lineHeight={36} style={styles.amount} />
        {!!item.subTitle && (
          <FixedText
            numberOfLines={raised ? 1 : undefined}
            style={[looks.subTitle(themeToken), styles.label, raised ? styles.raised : styles.beside]}
          >
            {item.subTitle}
          </FixedText>
        )}
      </View>
    </View>
  )
}

/** The height that a card needs for its row of facts. */
const heightFor = (card: CardProps, height: number) => (factsOf(card).length ? height : height - 76)

const doNothing = () => {}

/** A tap anywhere on the card starts an application, so the card ignores taps until the consent is ticked. */
function useConsent(given: CardProps) {
  // Starts as ticked, so the button is usable at once and is only held back after the user clears
  // the box.
  const [isTicked, setIsTicked] = useState(true)
  // For a product that needs no application the box is still drawn, but clearing it has no effect.
  const isWithheld = isProductNeedApply(given.item) && !isTicked
  // A copy, so the caller's props stay as they are. The copy must also go to the button, which
  // passes taps to its card while it is disabled.
  const card = isWithheld ? { ...given, onCardPress: doNothing } : given
  return { card, enabled: given.item.enable === 1 && !isWithheld, onTick: setIsTicked }
}

/**
 * The consent area covers 6 to 54 points above the bottom, so `bottom` has to be more than 54. The
 * callers pass 60 and 72, which leaves 6 and 18 between box and button. `enabled` is passed on
 * because the button would otherwise look only at the product.
 */
const ButtonWithConsent = ({ card, enabled, onTick, bottom }: ReturnType<typeof useConsent> & { bottom: number }) => (
  <>
    <PrimaryButton card={card} enabled={enabled} fallsToCard style={[styles.pinned, { bottom }]} />
    <View style={[styles.pinned, styles.consent]}>
      <ProtocolView isTight updateCheckStatus={onTick} />
    </View>
  </>
)

export function ExtraWithButtonCard(props: CardProps) {
  const consent = useConsent(props)
  const { card } = consent
  // Without facts the card is 76 lower; the pinned button and consent move up with the bottom
  // edge.
  return (
    <FlatFrame card={card} style={{ height: heightFor(card, getExtraWithButtonCardHeight(card.themeToken)) }}>
      <NameRow card={card} style={[styles.name, { marginLeft: 16 }]} />
      <CentredAmount card={card} raised />
      <FactRow card={card} style={styles.facts} />
      <ButtonWithConsent {...consent} bottom={60} />
    </FlatFrame>
  )
}

/**
 * The frame gets `consent.card` and not `card`; with the original, a tap on the frame would still
 * start an application after the box was cleared.
 */
function BandedWithButton({ card, decorated }: { card: CardProps; decorated?: boolean }) {
  const consent = useConsent(card)
  return (
    <BandedFrame card={consent.card} footHeight={136} decorated={decorated}>
      <ButtonWithConsent {...consent} bottom={72} />
    </BandedFrame>
  )
}

export const ExtraWithButtonV2Card = (card: CardProps) => <BandedWithButton card={card} decorated />
export const ExtraWithButtonV3Card = (card: CardProps) => <BandedWithButton card={card} />

/** An application that is being reviewed, or has been declined. */
export const ExtraWithSubInfoCard = (card: CardProps) => (
  <FlatFrame card={card} style={{ height: heightFor(card, getCardHeight(card.themeToken, 244)) }}>
    <NameRow card={card} iconSize={24} style={styles.name} />
    <CentredAmount card={card} />
    <FactRow card={card} style={[styles.pinned, { top: 113.5 }]} />
    <ReviewSubInfoPanel card={card} />
  </FlatFrame>
)

/**
 * Has no row of facts, so its height does not go through `heightFor`.
 */
export const ExtraWithAppointedDayCard = (card: CardProps) => (
  <FlatFrame card={card} style={{ height: getCardHeight(card.themeToken, 232) }}>
    <NameRow card={card} iconSize={24} style={styles.name} />
    <CentredAmount card={card} />
    <FixedText style={[looks.subTitle2(card.themeToken), styles.centred, styles.underAmount]}>
      {card.item.subTitle2}
    </FixedText>
    <AppointedDayInfo card={card} filled />
  </FlatFrame>
)

/**
 * The sentence starts 98 above the bottom and is at least 42 high, so it reaches 140 of the foot's
 * 156. Each further line grows upwards and uses up the remaining 16.
 */
const BandedWithDay = ({ card, decorated }: { card: CardProps; decorated?: boolean }) => (
  <BandedFrame card={card} footHeight={156} decorated={decorated}>
    <FixedText style={[looks.subTitle2(card.themeToken), styles.centred, styles.overPanel]}>
      {card.item.subTitle2}
    </FixedText>
    <AppointedDayInfo card={card} />
  </BandedFrame>
)

export const ExtraWithAppointedDayV2Card = (card: CardProps) => <BandedWithDay card={card} decorated />
export const ExtraWithAppointedDayV3Card = (card: CardProps) => <BandedWithDay card={card} />

/**
 * `pinned` fixes the sides alone, so whatever uses it must add its own `top` or `bottom`.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  pinned: { position: 'absolute', left: 16, right: 16 },
  name: { marginTop: 14, marginLeft: 14, marginRight: 100 },
  amountBlock: { marginTop: 16, marginHorizontal: 16 },
  amountLine: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center', minHeight: 36 },
  fitted: { alignSelf: 'center', maxWidth: '100%', paddingTop: 2 },
  amount: { flexShrink: 1 },
  label: { maxWidth: '40%', lineHeight: 14 },
  beside: { marginTop: 2, marginLeft: 1 },
  raised: { position: 'absolute', top: -2, right: -30 },
  facts: { marginTop: 12, marginHorizontal: 16 },
  /** Leaves room for a third line, which the sentence needs on narrow phones. */
  consent: { bottom: 6, height: 48, justifyContent: 'center' },
  underAmount: { marginTop: 12, marginHorizontal: 29 },
  overPanel: { position: 'absolute', left: 32, right: 32, bottom: 98, minHeight: 42 },
})
