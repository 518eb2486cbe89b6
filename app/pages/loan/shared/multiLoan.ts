import { staticFile } from 'app/constants'
import { is_obj, nn_num, ok_str } from 'app/utils'
import { palette } from 'design-kit'

/** The offer of another loan to a member who has one. */
export interface MultiLoanInfo {
  canBorrowMultiple: boolean
  /** In minor units. */
  availableAmount: number
  remainingBorrowCount: number
  badgeText: string
  /** The banner's text and the address of its icon. */
  summaryText: string
  summaryIcon: string
  ctaText: string
  ctaEnabled: boolean
  showPopup?: true
  /** Markup with font colours. */
  popupSummary?: string
  popupCtaText?: string
}

const finite = (value: unknown) => (Number.isFinite(nn_num(value)) ? nn_num(value) : 0)

/** Reads the `multiLoanInfo` of a reply. */
export function parseMultiLoanInfo(raw: unknown): MultiLoanInfo | undefined {
  if (!is_obj(raw)) return undefined
  return {
    canBorrowMultiple: raw.canBorrowMultiple === true,
    availableAmount: finite(raw.availableAmount),
    remainingBorrowCount: finite(raw.remainingBorrowCount),
    badgeText: ok_str(raw, 'badgeText'),
    summaryText: ok_str(raw, 'summaryText'),
    summaryIcon: ok_str(raw, 'summaryIcon'),
    ctaText: ok_str(raw, 'ctaText'),
    ctaEnabled: raw.ctaEnabled === true,
    showPopup: raw.showPopup === true || undefined,
    popupSummary: ok_str(raw, 'popupSummary') || undefined,
    popupCtaText: ok_str(raw, 'popupCtaText') || undefined,
  }
}

type Offer = MultiLoanInfo | null | undefined

/** Whether the offer has the data that each place needs. */
export const isHomeBannerReady = (info: Offer) => !!info?.summaryText.trim()
export const isHomePopupReady = (info: Offer) => !!info?.showPopup && !!info.popupSummary?.trim()
export const isHomeCtaLightReady = (info: Offer) => !!info?.ctaEnabled
export const isRnResultGuideReady = (info: Offer) =>
  !!info?.canBorrowMultiple && info.availableAmount > 0 && info.remainingBorrowCount > 0

/** The server colours words with font elements, but `RichTextRenderer` only supports spans. */
export const fontColorHtmlToSpan = (html: string) =>
  html.replace(/<font\s+color="([^"]*)">(.*?)<\/font>/gis, '<span style="color:$1">$2</span>')

/** The server's summary has the text colour of the light theme. */
export const themedPopupSummaryHtml = (html: string, isDark: boolean) =>
  isDark ? html.replace(new RegExp(palette.navy, 'gi'), '#FFFFFF') : html

export const MULTI_LOAN_LIGHT = {
  sheetBg: palette.mist,
  innerCardBg: '#FFFFFF',
  title: palette.navy,
  close: palette.slate,
  benefitCardBg: '#E6F5F4',
  bannerInfoBg: '#EBFDFC',
  bannerInfoText: palette.teal,
  bannerWarnBg: '#FFF4E5',
  bannerWarnText: palette.orange,
  badgeBg: '#E6F5F4',
  badgeText: palette.teal,
}

export const MULTI_LOAN_DARK: typeof MULTI_LOAN_LIGHT = {
  sheetBg: '#121212',
  innerCardBg: '#1E1E1E',
  title: '#FFFFFF',
  close: palette.grey,
  benefitCardBg: '#232E2D',
  bannerInfoBg: '#232E2D',
  bannerInfoText: palette.teal,
  bannerWarnBg: '#383531',
  bannerWarnText: '#E69500',
  badgeBg: '#232E2D',
  badgeText: palette.teal,
}

const header = (name: string) => staticFile(`loan/multi-loan/${name}.png`)

export const MULTI_LOAN_POPUP_HEADER = {
  oldHome: header('old-home-banner'),
  newHome: header('home-banner'),
  oldHomeDark: header('home-banner-dark'),
  newHomeDark: header('home-banner-dark'),
  borrowResult: header('result-banner'),
  borrowResultDark: header('result-banner-dark'),
  borrowResultGreen: header('result-banner-green'),
  borrowResultGreenDark: header('result-banner-green-dark'),
}
