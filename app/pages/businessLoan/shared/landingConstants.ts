import { staticFile } from 'app/constants'
import { CONTACTS } from 'app/constants/contacts'
import { palette } from 'design-kit'

// UNCONFIRMED(operations): the pictures of this file.

const ACROSS = { LOCATIONS: [0, 1], START: { x: 0, y: 0 }, END: { x: 1, y: 0 } }

/** The looks of the landings. */
export const BusinessLoanPreUI = {
  /** `HEIGHT` is for a screen 375 wide, in both themes. Both gradients end in the page's colour. */
  HERO_GRADIENT_LIGHT: { COLORS: ['#3B16B5', palette.purple, palette.mist], LOCATIONS: [0, 0.68, 1], HEIGHT: 520 },
  HERO_GRADIENT_DARK: { COLORS: ['#1D0B5C', '#3A1D96', '#121212'], LOCATIONS: [0, 0.68, 1] },
  HERO_TITLE_PADDING_TOP: 16,
  HERO_AMOUNT_GRADIENT: { COLORS: ['#FFFFFF', '#FFE3A3'] },
  HERO_WARNING_ACCENT: '#FFD98A',
  HERO_WARNING_MARGIN_HORIZONTAL: 36,
  BACKGROUND_IMAGE_URL: {
    LIGHT: staticFile('business-loan/landing/background.png'),
    DARK: staticFile('business-loan/landing/background-dark.png'),
  },
  PAGE_TITLE_IMAGE: {
    LIGHT: staticFile('business-loan/landing/page-title.png'),
    DARK: staticFile('business-loan/landing/page-title-dark.png'),
  },

  /** Translucent, so that it suits both themes. */
  PRE_APPLY_NOTICE_GRADIENT: { COLORS: ['rgba(255, 153, 0, 0.1)', 'rgba(255, 153, 0, 0.2)'], LOCATIONS: [0, 1] },
  /** The warning strip on dark pages, then on light ones. */
  ORANGE_GRADIENT: { ...ACROSS, COLORS: ['#4A2F08', '#33230C'] },
  LIGHT_ORANGE_GRADIENT: { ...ACROSS, COLORS: ['#FFEBCC', '#FFF7EB'] },

  CHECK_LIMIT_PREFIX: 'Not sure how much you can get?',
  CHECK_LIMIT_FONT_SIZE: 12,
  CHECK_LIMIT_LINE_HEIGHT: 16,
  CHECK_LIMIT_LINK_GAP: 4,
  CHECK_LIMIT_ARROW_SIZE: 12,
  CHECK_LIMIT_MARGIN_TOP: 12,
  CHECK_LIMIT_MARGIN_BOTTOM: 4,

  PRIVILEGE_CARD_GRADIENT_LIGHT: { COLORS: ['#F0ECFC', '#FBFAFF'] },
  PRIVILEGE_CARD_GRADIENT_DARK: { COLORS: ['#332161', '#26203A'] },
  PRIVILEGE_CARD_V2_INNER_BG_DARK: '#1E1E1E',
  PRIVILEGE_CARD_TITLE_COLOR: '#4B2AB8',
  PRIVILEGE_CARD_TITLE_COLOR_DARK: '#CDBBFF',
  PRIVILEGE_CARD_V2_ASSIST_DARK: palette.grey,
  PRIVILEGE_CARD_V2_VALUE_DARK: '#FFFFFF',
  PRIVILEGE_VALUE_GRADIENT: { COLORS: [palette.purple, '#A64DFF'] },
  /** For a card without this word, by its index. */
  PRIVILEGE_ASSIST_FALLBACKS: ['Up to', 'As low as'],
}

export const BusinessLoanPreIcon = {
  LANDING_COIN: staticFile('business-loan/landing/coin.png'),
  LANDING_LEFT_PLANT: staticFile('business-loan/landing/plant-left.png'),
  LANDING_RIGHT_PLANT: staticFile('business-loan/landing/plant-right.png'),
  /** The rotating ring while a self-assessment is submitted. */
  LANDING_ROTATE: staticFile('business-loan/landing/ring.png'),
  CREDIT_USE_VIP_ICON: staticFile('business-loan/vip-label.png'),
  CREDIT_USE_ACTIVITY_1: staticFile('icons/business-loan/bank.png?ink=875CFF'),
  CREDIT_USE_ACTIVITY_2: staticFile('icons/business-loan/receipt.png?ink=875CFF'),
  CREDIT_USE_ACTIVITY_3: staticFile('icons/business-loan/phone.png?ink=875CFF'),
}

const phone = CONTACTS.BUSINESS_LOAN_PHONE

/** Rich text; empty if there is no number. */
export const SUPPORT_LINK = phone && `<a href="tel:${phone.replaceAll(' ', '')}" style="color:#3C4ABC;">${phone}</a>`

export const SUPPORT_CONTENT = `We'll complete the review within 1 hour.${SUPPORT_LINK && ` Support Available: ${SUPPORT_LINK} (Mon-Fri 9-5)`}`
