/*
 * Collects the addresses of the cards' web pages and opens them through the host's bridge. Help
 * and terms have fixed addresses, while the pages for a single card get its type appended. The
 * virtual card's settings go to pages of their own.
 */
import { pageToOrderCS, pageToWebView } from 'app/bridge/links'
import { CardType } from './constants'

/** The web pages of the cards. */

export const link2Customer = () => pageToOrderCS('qbatmcard')

/** For the purple and the blue card. */
export const link2Faq = () => pageToWebView('/h5/faq/faqList?id=107')
export const link2VirtualCardFaq = () => pageToWebView('/h5/faq/faqList?id=110')
export const link2BlackCardFaq = () => pageToWebView('/h5/faq/faqList?id=112')
export const link2AfrigoCardFaq = () => pageToWebView('/h5/faq/faqList?id=113')

export const link2TC = () => pageToWebView('/h5/policy/ng/kovalo-card-tc?showTitle=true')
export const link2TCAfrigo = () => pageToWebView('/h5/policy/ng/kovalo-card-tc-afrigo?showTitle=true')

/**
 * Just paths, unlike the functions above: the caller opens them. The two differ in that this one
 * also passes `type`.
 */
export const BVN_PAGE = '/settings/upgrape-kyc/verify?source=kovalo-card&type=3&scene=Card'
export const BVN_OR_NIN_PAGE = '/settings/upgrape-kyc/verify?source=kovalo-card&scene=Card'

/**
 * Each path must end in `cardType=`, because openCardPage appends the value directly. Any further
 * parameter belongs before it.
 */
const CARD_PAGES = {
  // UNCONFIRMED(web pages): the first three.
  apply: '/kovalo-card/apply?cardType=',
  activate: '/kovalo-card/activate?cardType=',
  delivery: '/kovalo-card/delivery?cardType=',
  cardCare: '/kovalo-card/card-care/home?cardType=',
  reportIssue: '/kovalo-card/feedback/create?cardType=',
  cardSetting: '/kovalo-card/setting?cardType=',
  transactionLimit: '/kovalo-card/set-transaction-limit?cardType=',
  managePin: '/kovalo-card/manage-pin?cardType=',
}

/**
 * For `managePin` this gives "/kovalo-card/manage-pin?cardType=", then the type, then
 * "&back=close".
 */
export const openCardPage = (page: keyof typeof CARD_PAGES, cardType?: CardType) =>
  pageToWebView(`${CARD_PAGES[page]}${cardType}&back=close`)

/** The virtual card has its own settings pages. */
const VIRTUAL_CARD_PAGES = {
  cardSetting: '/kovalo-card/virtual-card/setting?back=close',
  transactionLimit: '/kovalo-card/virtual-card/set-transaction-limit?back=close',
  managePin: '/kovalo-card/virtual-card/manage-pin?back=close',
}

/**
 * Takes only the three pages that both tables have, so each key is also valid for openCardPage.
 * The virtual card's paths carry no card type.
 */
export const openSettingsPage = (page: keyof typeof VIRTUAL_CARD_PAGES, cardType: CardType) =>
  cardType === CardType.VirtualCard ? pageToWebView(VIRTUAL_CARD_PAGES[page]) : openCardPage(page, cardType)
