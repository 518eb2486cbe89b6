/*
 * Holds the look of three card types as one list of pictures and colours, and opens the support,
 * help, policy and identity pages. Each list entry spreads a set of pictures built from a key,
 * then its colours, so a property written later in an entry wins over the spread before it.
 */
import { pageToOrderCS, pageToWebView } from 'app/bridge/links'
import { palette } from 'design-kit'
import { CardType, cardPicture } from './constants'
import { BVN_OR_NIN_PAGE } from './links'

const { PurpleCard, BlackCard, AfrigoCard } = CardType

// UNCONFIRMED(operations): the pictures.

const picturesOf = (key: string) => ({
  img: cardPicture(`card-${key}`),
  bgImg: cardPicture(`apply-background-${key}`),
  titleImg: cardPicture(`apply-title-${key}`),
  benefit1Img: cardPicture(`benefit-1-${key}`),
  benefit2Img: cardPicture(`benefit-2-${key}`),
  licenseImg: cardPicture('licence'),
  stepsImg: '',
  homeBgImg: '',
})

/**
 * Shared by the purple and the Afrigo entry, so a change here alters both. The colour of the
 * credit button is not in it: the purple entry adds its own.
 */
const PURPLE_COLOURS = {
  homeCardMaskColor: 'rgba(105, 62, 160, 0.80)',
  homeCardBtnColor: '#FFC90C',
  homeCreditTopBgColor: '#E8E0FF',
  homeShipBoxColor: '#FFF',
  toggleCardDetailColor: 'rgba(52, 5, 109, 0.80)',
  tabActiveColor: palette.purple,
  tabColor: palette.navy,
}

/**
 * In the black entry, stepsImg and homeBgImg must stay after the spread of picturesOf, which sets
 * the same two keys and would otherwise overwrite them.
 */
export const CardSettingList = [
  { cardType: PurpleCard, ...picturesOf('purple'), ...PURPLE_COLOURS, homeCreditBtnColor: palette.purple },
  {
    cardType: BlackCard,
    ...picturesOf('black'),
    stepsImg: cardPicture('apply-steps-black'),
    homeBgImg: cardPicture('home-background-black'),
    homeCardMaskColor: 'rgba(5, 5, 5, 0.90)',
    homeCardBtnColor: '#D1B37F',
    homeCreditBtnColor: palette.navy,
    homeCreditTopBgColor: '#FAF5EB',
    homeShipBoxColor: '#FAF5EB',
    toggleCardDetailColor: 'rgba(33, 29, 25, 0.80)',
    tabActiveColor: '#EFC877',
    tabColor: palette.grey,
  },
  { cardType: AfrigoCard, ...picturesOf('afrigo'), ...PURPLE_COLOURS },
]

export const link2CustomerOrder = () => pageToOrderCS('order')
export const link2CardCareFaq = () => pageToWebView('/h5/faq/faqList?id=111')
export const link2CardCareTC = () => pageToWebView('/h5/policy/ng/kovalo-card-care-tc?showTitle=true')
export const link2SMSProtocol = () => pageToWebView('/single-page/sms-alert-subscribe/terms')

/**
 * The callback is encoded so that its own "?" and "&" stay inside one parameter: "/a?x=1&y=2"
 * becomes "%2Fa%3Fx%3D1%26y%3D2". It is joined with "&", so BVN_OR_NIN_PAGE must already carry a
 * query.
 */
export const link2KYC = (callbackUrl: string) =>
  pageToWebView(`${BVN_OR_NIN_PAGE}&callbackUrl=${encodeURIComponent(callbackUrl)}`)
