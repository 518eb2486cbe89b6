/*
 * Gathers what the card home shows: two loads, three payment histories, the step, the selected
 * card and the credit offer. Only the member's choices are kept as state; step, selection and
 * visibility are worked out from them and the loaded data on each render. Each new load of the
 * home data is compared with the one before, which can bring up an offer or move the member to a
 * new card.
 */
import { useOnComeBack } from 'app/bridge'
import { dataOf, useLoad } from 'app/request'
import { useState } from 'react'
import { type CardType, CreditOfferSource } from './constants'
import {
  appliedCards,
  type CreditOffer,
  canOpenCredit,
  carriesCredit,
  findNewCard,
  findNonAfrigoCreditOfferTransition,
  type Step,
} from './model'
import type { CardHomeInfo } from './records'
import { DebitCardService } from './service'
import { useTransactionHistory } from './transactions'

/** The data of the card home, the selected step and card, and its credit offers. */
export function useCardHome() {
  const [isBuying, setIsBuying] = useState(false)
  const [chosenKind, setApplyCardType] = useState<CardType>()
  const [chosenCard, setHomeCardType] = useState<CardType>()
  const [isBillSeen, setIsBillSeen] = useState(false)
  // The offer keeps its card while it closes, and while the member reads the agreement.
  const [offer, setOffer] = useState<CreditOffer & { state: 'open' | 'closed' | 'reading' }>()
  // Changes only the state and keeps the card and source; without an offer it stays undefined.
  const moveOffer = (state: 'closed' | 'reading') => setOffer(last => last && { ...last, state })

  const other = useLoad(() => DebitCardService.queryCardHomeOtherInfo().then(dataOf), { keepsFresh: true })
  const home = useLoad(() => DebitCardService.queryCardHomeInfo().then(dataOf), { keepsFresh: true, onData: follow })
  const { data } = home
  // All three hooks run on each render, as React requires; whether one loads is decided by its
  // scheme and the cards in data.
  const verve = useTransactionHistory('Verve', data)
  const afrigo = useTransactionHistory('Afrigo', data)
  const virtual = useTransactionHistory('Virtual', data)

  /** Orders and activations happen on web pages, so they are found by comparing two loads. */
  function follow(next: CardHomeInfo) {
    // The screen still has the data of the load before.
    if (!data) return
    // Runs before the search for a new card, whose early return would otherwise skip the offer.
    const transition = findNonAfrigoCreditOfferTransition(data, next)
    if (transition) setOffer({ ...transition, state: 'open' })
    const newCard = findNewCard(data, next)
    if (!newCard) return
    // Ends the purchase and selects the new card, so that the step turns to "admin" with that card
    // in front.
    setIsBuying(false)
    setHomeCardType(newCard.cardType)
  }

  // Reopens only an offer left for the agreement; a closed one stays closed.
  useOnComeBack(() => setOffer(last => (last?.state === 'reading' ? { ...last, state: 'open' } : last)))

  const cards = appliedCards(data)
  const kinds = data?.canBuyCardType ?? []
  // Undefined until the first data arrives. Without cards the step is "apply", whatever isBuying
  // says.
  const step: Step | undefined = data && (isBuying || !cards.length ? 'apply' : 'admin')
  // A choice holds only while it is still on sale: with 2 chosen and [1, 3] on sale the result is
  // 1, and with an empty list it is undefined. The card below is chosen in the same way.
  const applyCardType = kinds.find(kind => kind === chosenKind) ?? kinds[0]
  const homeCardType = (cards.find(card => card.cardType === chosenCard) ?? cards[0])?.cardType

  const showsBill =
    step === 'admin' && carriesCredit(homeCardType) && !!other.data?.creditPopUpDTO?.popUp && !isBillSeen
  // A remainingDate holds back the offer by being set; it is not compared with the clock.
  const mayOffer = canOpenCredit(other.data) && !other.data?.cardCreditDTO?.remainingDate

  return {
    home,
    other,
    data,
    histories: {
      verveCardTransactionHistory: verve,
      afrigoCardTransactionHistory: afrigo,
      virtualCardTransactionHistory: virtual,
    },
    step,
    hasCards: cards.length > 0,
    applyCardType,
    homeCardType,
    setApplyCardType,
    setHomeCardType,
    // Forgetting that the bill was seen lets it show again once the member returns to the own
    // cards.
    onBuyAgain() {
      setIsBuying(true)
      setIsBillSeen(false)
    },
    showOwnCards: () => setIsBuying(false),
    bill: { visible: showsBill, onClose: () => setIsBillSeen(true) },
    offer,
    /** The bill takes precedence. */
    showsOffer: offer?.state === 'open' && mayOffer && !showsBill,
    moveOffer,
    // Only asks for the offer: showsOffer still waits for mayOffer and for the bill to be closed.
    onApplyCredit() {
      if (homeCardType) setOffer({ cardType: homeCardType, source: CreditOfferSource.KOVALO_CARD_DAILY, state: 'open' })
    },
  }
}
