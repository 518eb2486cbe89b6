/*
 * Draws the member's cards as a carousel, with a status text over the picture of a card that has
 * one. One variant lets the member choose among the cards held and reports the choice by card
 * type. The other is for a member with just the virtual card: it adds a physical card as an offer,
 * has no selection to report, and sends a press on the offer's button to `onBuyAgain`. Both draw
 * their pictures with the same card face.
 */
import { AdaptStyleSheet, adjustRatio } from 'app/utils'
import { palette, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { CardDetailConfig, CardShipperStatusEnum, CardType } from '../constants'
import { resolveOverlayText } from '../model'
import type { CardDetail } from '../records'
import { CARD_HEIGHT, CARD_WIDTH, CardCarousel } from './CardCarousel'
import { Tap } from './parts'

/** A card's picture, dimmed if it has a status text. `children` replace that text. */
function CardFace({ card: { cardType, cardStatus }, children }: { card: CardDetail; children?: ReactNode }) {
  // An empty status text removes the whole mask, `children` included. The order button of the card
  // on offer therefore appears only as long as its status resolves to a text. A card without a
  // type looks up entry 0, which does not exist, and so has no picture address.
  const status = resolveOverlayText(cardType, cardStatus)
  return (
    <View>
      <Image
        source={{ uri: CardDetailConfig[cardType ?? 0]?.img }}
        style={{ width: CARD_WIDTH, height: CARD_HEIGHT }}
      />
      {!!status && (
        <View style={[StyleSheet.absoluteFill, styles.mask]}>
          {children ?? (
            <Text variant="fontT3_M" color="colorTextWhite">
              {status}
            </Text>
          )}
        </View>
      )}
    </View>
  )
}

interface CardSwiperProps {
  list: CardDetail[]
  selectedCardType?: CardType
  onSelectCardType: (cardType: CardType) => void
}

export function CardSwiper({ list, selectedCardType, onSelectCardType }: CardSwiperProps) {
  // The carousel below falls back to index 0, which needs at least one card.
  if (!list.length) return null
  // Has the same order as `list`, so an index from the carousel can be turned back into a card
  // type. An index without a type is ignored in `onSelect`.
  const types = list.map(card => card.cardType)
  // Gives -1 if the selected type is not in the list, which is raised to 0 below. With types 1 and
  // 4, selecting 4 gives index 1, and selecting 3 shows the first card.
  const selected = types.indexOf(selectedCardType)
  return (
    <CardCarousel
      list={list}
      renderCard={card => <CardFace card={card} />}
      threshold={0.4}
      decelerationRate="fast"
      selectedIndex={Math.max(selected, 0)}
      onSelect={index => types[index] && onSelectCardType(types[index])}
    />
  )
}

/**
 * One shared object, because the carousel below recognises the offer by identity (`===`). A copy
 * with the same fields would be drawn as a plain card without the button.
 */
const CARD_ON_OFFER: CardDetail = { cardType: CardType.PurpleCard, cardStatus: CardShipperStatusEnum.未领卡 }

/** The virtual card, and beside it a physical one that the member can order. */
export function CardSwiperOnlyVirtualCard(props: { virtualCardDetail: CardDetail; onBuyAgain: () => void }) {
  // The badge is placed at the top left of the surrounding box, not of the picture. The box's top
  // padding of 7 moves the picture down, so the badge sticks out above the card's edge. The
  // virtual card gets the same box, which keeps both pictures level.
  const offer = (
    <>
      <CardFace card={CARD_ON_OFFER}>
        <Tap onPress={props.onBuyAgain} style={styles.pill}>
          <Text variant="fontT2_M" color="colorTextWhite">
            Get Physical Card
          </Text>
        </Tap>
      </CardFace>
      <View style={styles.badge}>
        <Text variant="fontT1_M" color="colorTextWhite">
          HOT
        </Text>
      </View>
    </>
  )
  return (
    <CardCarousel
      list={[props.virtualCardDetail, CARD_ON_OFFER]}
      renderCard={card => <View style={styles.box}>{card === CARD_ON_OFFER ? offer : <CardFace card={card} />}</View>}
      threshold={0.5}
      decelerationRate="normal"
    />
  )
}

const styles = AdaptStyleSheet.create({
  mask: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: adjustRatio(8),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: { paddingTop: 7 },
  pill: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 20, backgroundColor: palette.green },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 7,
    borderBottomLeftRadius: 0,
    backgroundColor: palette.red,
  },
})
