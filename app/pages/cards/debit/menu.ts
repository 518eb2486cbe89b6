/*
 * Builds the menu of the card home and carries out a tap on one of its entries. getMenuItems picks
 * the entries by the step of the home, and handleMenuClick logs the entry's event and then acts on
 * its key. Most entries open a web page chosen by the current card; More Cards is left to the
 * caller.
 */
import { pageToWebView } from 'app/bridge/links'
import { CardSchemeMap, CardType, cardPicture } from './constants'
import {
  link2AfrigoCardFaq,
  link2BlackCardFaq,
  link2Faq,
  link2TC,
  link2TCAfrigo,
  link2VirtualCardFaq,
  openCardPage,
} from './links'
import { logButtonEvent } from './tracking'

/** The menu at the right of the home's bar. */

export const menuKeys = {
  cardCare: 'card-care',
  qa: 'qa',
  moreCards: 'more-cards',
  dispute: 'dispute',
  reportIssue: 'report-issue',
  tc: 'tc',
} as const

/**
 * The event is the title unless given. The Q&A entry, for instance, logs "FAQ" and takes its icon
 * from cardPicture('line-question').
 */
const entry = (key: (typeof menuKeys)[keyof typeof menuKeys], title: string, icon: string, event = title) => ({
  key,
  title,
  icon: cardPicture(`line-${icon}`),
  event,
})

export type MenuEntry = ReturnType<typeof entry>

export const cardCareItem = entry(menuKeys.cardCare, 'Card Care', 'shield')
export const qaItem = entry(menuKeys.qa, 'Q&A', 'question', 'FAQ')
export const moreCardsItem = entry(menuKeys.moreCards, 'More Cards', 'card')
export const disputeItem = entry(menuKeys.dispute, 'Dispute', 'information')
export const reportIssueItem = entry(menuKeys.reportIssue, 'Report Issue', 'pencil')
export const tcItem = entry(menuKeys.tc, 'T&C', 'agreements', 'Terms & Conditions')

/**
 * getMenuItems returns this very array, so callers must not change it in place.
 */
export const menuItem = [cardCareItem, qaItem, moreCardsItem, disputeItem, reportIssueItem, tcItem]

export function getMenuItems(home: { step?: string; canBuyCardType?: CardType[]; hasCardCare?: boolean }) {
  if (home.step === 'apply') return [qaItem, tcItem]
  // A step that is missing or unknown gets the full menu, with no check of what can be bought or
  // of card care.
  if (home.step !== 'admin') return menuItem
  // The order here is the order on screen, and differs from `menuItem`. With nothing to buy but
  // with card care, it is Dispute, Report Issue, Card Care, Q&A, T&C.
  return [
    disputeItem,
    ...(home.canBuyCardType?.length ? [moreCardsItem] : []),
    reportIssueItem,
    ...(home.hasCardCare ? [cardCareItem] : []),
    qaItem,
    tcItem,
  ]
}

const FAQ_LINKS = {
  [CardType.PurpleCard]: link2Faq,
  [CardType.BlueCard]: link2Faq,
  [CardType.BlackCard]: link2BlackCardFaq,
  [CardType.AfrigoCard]: link2AfrigoCardFaq,
  [CardType.VirtualCard]: link2VirtualCardFaq,
}

/** `cardType` is the current card of the page. */
export function handleMenuClick({ key, event }: MenuEntry, cardType: CardType | undefined, onBuyAgain: () => void) {
  // Comes before the switch, so that a tap is logged even if no page opens.
  logButtonEvent(event)
  switch (key) {
    case menuKeys.cardCare:
      return openCardPage('cardCare', cardType)
    case menuKeys.qa:
      // Without a current card there is no FAQ to choose, and nothing opens.
      return cardType && FAQ_LINKS[cardType]?.()
    case menuKeys.tc:
      return cardType === CardType.AfrigoCard ? link2TCAfrigo() : link2TC()
    case menuKeys.moreCards:
      return onBuyAgain()
    case menuKeys.reportIssue:
      return openCardPage('reportIssue', cardType)
    case menuKeys.dispute:
      // The virtual card has its own list of disputes. The other cards share one, which is told
      // the card scheme.
      return pageToWebView(
        cardType === CardType.VirtualCard
          ? '/kovalo-card/virtual-card/dispute/list?&back=close'
          : `/kovalo-card/dispute/list?cardScheme=${CardSchemeMap[cardType ?? 0] ?? ''}&back=close`,
      )
  }
}
