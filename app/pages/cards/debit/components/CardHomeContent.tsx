/*
 * Lays out the card home for one selected card: a swiper, the block for that card, a banner, then
 * its transactions or the licence strip. The card is looked up from `data` by `cardType` on each
 * render, so nothing is selected in here: a swipe calls `onChangeCardType`, and the screen follows
 * when the owner passes the new type back. `isActivated` decides both the middle block and the
 * bottom one, so the two switch together. The bill notice is driven by `bill`, whose state stays
 * with the owner.
 */
import { ADMapping, AdBannerWrap } from 'app/components'
import type { Load } from 'app/request'
import { useEffect } from 'react'
import { CardSchemeMap, CardType } from '../constants'
import { CreditBillDialog } from '../dialogs/CreditBillDialog'
import { appliedCards, cardOf, isActivated } from '../model'
import type { CardHomeInfo, CardHomeOtherInfo, CardTransaction } from '../records'
import { logButtonEvent } from '../tracking'
import { CardDetailPanel } from './CardDetailPanel'
import { CardPendingView } from './CardPendingView'
import { CardSwiper, CardSwiperOnlyVirtualCard } from './CardSwiper'
import { LicenceStrip } from './parts'
import { RecentTransactions } from './RecentTransactions'

export const QBCardIssuedCardBenefitView = ({ slotId }: { slotId: string }) => (
  <AdBannerWrap slotId={slotId} bannerType={1} revealWidth={328} height={80} />
)

interface CardHomeContentProps {
  cardType?: CardType
  data: CardHomeInfo
  homeOtherInfo?: CardHomeOtherInfo
  verveCardTransactionHistory: Load<CardTransaction[]>
  afrigoCardTransactionHistory: Load<CardTransaction[]>
  virtualCardTransactionHistory: Load<CardTransaction[]>
  /** The home has this state, because its credit offer waits until the bill notice is closed. */
  bill: { visible: boolean; onClose: () => void }
  onChangeCardType: (cardType: CardType) => void
  onBuyAgain: () => void
  onApplyCredit: () => void
}

/** The member's cards, and the details of the selected one. */
export function CardHomeContent(props: CardHomeContentProps) {
  const { cardType, data, homeOtherInfo, bill, onChangeCardType, onBuyAgain, onApplyCredit } = props
  // Depends on `visible` alone, so a new `bill` object on a later render does not log the same
  // notice again. As a hook it has to stay above the early return below.
  useEffect(() => {
    if (bill.visible) logButtonEvent('VeltoBill Dialog')
  }, [bill.visible])

  const card = cardOf(data, cardType)
  // Without a selected type, or without a matching card in `data`, nothing is drawn, the bill
  // dialog included.
  if (!cardType || !card) return null
  const cards = appliedCards(data)
  const scheme = CardSchemeMap[cardType]
  // Keyed by scheme and not by card type, because several types share a scheme: the purple, black
  // and blue cards all read the Verve history.
  const histories = {
    Verve: props.verveCardTransactionHistory,
    Afrigo: props.afrigoCardTransactionHistory,
    Virtual: props.virtualCardTransactionHistory,
  }
  // Undefined for a type that the scheme table does not know. The list then gets an empty array
  // and shows its "no history" text, whereas a known history that is still loading passes
  // undefined data and shows the spinner.
  const history = scheme && histories[scheme]
  const panel = { cardType, data, homeOtherInfo, onBuyAgain, onApplyCredit }

  return (
    <>
      {cards.every(held => held.cardType === CardType.VirtualCard) ? (
        <CardSwiperOnlyVirtualCard virtualCardDetail={card} onBuyAgain={onBuyAgain} />
      ) : (
        <CardSwiper list={cards} selectedCardType={cardType} onSelectCardType={onChangeCardType} />
      )}
      {isActivated(card) ? <CardDetailPanel {...panel} /> : <CardPendingView {...panel} />}
      <QBCardIssuedCardBenefitView slotId={ADMapping.atmCardBanner.slotId} />
      {isActivated(card) ? (
        <RecentTransactions
          data={history ? history.data : []}
          onRetry={history?.hasFailed ? history.reload : undefined}
          cardSchemeDesc={scheme ?? ''}
          cardType={cardType}
        />
      ) : (
        <LicenceStrip />
      )}
      <CreditBillDialog {...bill} data={homeOtherInfo?.creditPopUpDTO} />
    </>
  )
}
