import { pageToOrderCS, pageToWebView } from 'app/bridge/links'
import { CardType } from './constants'

/** The web pages of the cards. */

export const link2Customer = () => pageToOrderCS('qbatmcard')
export const link2CustomerOrder = () => pageToOrderCS('order')

/** Of the purple and the blue card. */
export const link2Faq = () => pageToWebView('/h5/faq/faqList?id=107')
export const link2VirtualCardFaq = () => pageToWebView('/h5/faq/faqList?id=110')
export const link2CardCareFaq = () => pageToWebView('/h5/faq/faqList?id=111')
export const link2BlackCardFaq = () => pageToWebView('/h5/faq/faqList?id=112')
export const link2AfrigoCardFaq = () => pageToWebView('/h5/faq/faqList?id=113')

export const link2TC = () => pageToWebView('/h5/policy/ng/kovalo-card-tc?showTitle=true')
export const link2TCAfrigo = () => pageToWebView('/h5/policy/ng/kovalo-card-tc-afrigo?showTitle=true')
export const link2CardCareTC = () => pageToWebView('/h5/policy/ng/kovalo-card-care-tc?showTitle=true')
export const link2SMSProtocol = () => pageToWebView('/single-page/sms-alert-subscribe/terms')

export const BVN_PAGE = '/settings/upgrape-kyc/verify?source=kovalo-card&type=3&scene=Card'
export const BVN_OR_NIN_PAGE = '/settings/upgrape-kyc/verify?source=kovalo-card&scene=Card'

export const link2KYC = (callbackUrl: string) =>
  pageToWebView(`${BVN_OR_NIN_PAGE}&callbackUrl=${encodeURIComponent(callbackUrl)}`)

// UNCONFIRMED(web pages): the pages "apply", "activate" and "delivery".
type CardPage = 'apply' | 'activate' | 'delivery' | 'card-care/home' | 'feedback/create'
type SettingsPage = 'setting' | 'set-transaction-limit' | 'manage-pin'

export const openCardPage = (page: CardPage | SettingsPage, cardType?: CardType) =>
  pageToWebView(`/kovalo-card/${page}?cardType=${cardType}&back=close`)

/** The virtual card has settings pages of its own. */
export const openSettingsPage = (page: SettingsPage, cardType: CardType) =>
  cardType === CardType.VirtualCard
    ? pageToWebView(`/kovalo-card/virtual-card/${page}?back=close`)
    : openCardPage(page, cardType)
