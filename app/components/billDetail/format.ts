/**
 * How the back-end describes a transaction: groups of typed items that screens draw as they come. Every field may be
 * missing, and words that are not listed here are skipped. Amounts and phone numbers come ready to be shown.
 */

/** On the first item of a group: the details screen leaves the group out. */
export const POSITION_HEAD = 'head'
export const POSITION_FOOTER = 'footer'
export type DetailItemPosition = typeof POSITION_HEAD | typeof POSITION_FOOTER

/** What an item is. */
export const COMPONENT_LOGO = 'logo'
export const COMPONENT_WORD_TITLE = 'title'
export const COMPONENT_WORD_AMOUNT = 'amount'
export const COMPONENT_TIPS = 'tips'
export const COMPONENT_WORD_STATUS = 'status'
export const COMPONENT_WORD_LEFT_RIGHT = 'leftRight'
export const COMPONENT_WORD_TOKEN = 'token'
export const COMPONENT_BUTTON = 'bottomButton'
export const COMPONENT_CRM = 'crm'
export type DetailComponentKind =
  | typeof COMPONENT_LOGO
  | typeof COMPONENT_WORD_TITLE
  | typeof COMPONENT_WORD_AMOUNT
  | typeof COMPONENT_TIPS
  | typeof COMPONENT_WORD_STATUS
  | typeof COMPONENT_WORD_LEFT_RIGHT
  | typeof COMPONENT_WORD_TOKEN
  | typeof COMPONENT_BUTTON
  | typeof COMPONENT_CRM

/** How a row of label and value is drawn; the value of a "time" row is in ms since 1970, as text. */
export const STYLE_COMMON = 'common'
export const STYLE_MONEY = 'money'
export const STYLE_TIME = 'time'
export const STYLE_PHONE = 'phone'
/** Not drawn. */
export const STYLE_ONE_LINE = '1_Line'
export type DetailItemStyle =
  typeof STYLE_COMMON | typeof STYLE_MONEY | typeof STYLE_TIME | typeof STYLE_PHONE | typeof STYLE_ONE_LINE

/** What a row or a token offers beside its text. The last two have no effect. */
export const ADDITIONAL_FUNC_COPY = 'copy'
export const ADDITIONAL_FUNC_JUMP = 'jump'
export const ADDITIONAL_FUNC_SUB_VALUE = 'subValue'
export const ADDITIONAL_FUNC_CROSSED_PRICE = 'crossed_price'
export const ADDITIONAL_FUNC_HIDE = 'hide'
export const ADDITIONAL_FUNC_PHONE = 'phone'
export type DetailAdditionalFuncKind =
  | typeof ADDITIONAL_FUNC_COPY
  | typeof ADDITIONAL_FUNC_JUMP
  | typeof ADDITIONAL_FUNC_SUB_VALUE
  | typeof ADDITIONAL_FUNC_CROSSED_PRICE
  | typeof ADDITIONAL_FUNC_HIDE
  | typeof ADDITIONAL_FUNC_PHONE

/** What the information icon of a row opens. The last two open nothing. */
export const PROMPT_POPUP = 'popup'
export const PROMPT_POPUP_LEFT_RIGHT = 'popupLeftRight'
export const PROMPT_SUBSCRIPT = 'subscript'
export const PROMPT_FOLD = 'fold'
export type DetailPromptMethod =
  typeof PROMPT_POPUP | typeof PROMPT_POPUP_LEFT_RIGHT | typeof PROMPT_SUBSCRIPT | typeof PROMPT_FOLD

/** A word of the list, or one that this version does not know. */
type OrOther<Word extends string> = Word | (string & {})

/** Colours of the light theme and, with "dark" in front, of the dark one. */
export interface DetailColor {
  fontColor?: string
  darkFontColor?: string
  /** The ground; only the bottom button has one. */
  backFontColor?: string
  darkBackFontColor?: string
}

export interface DetailTextRun {
  content?: string
  fontColor?: DetailColor
  /** Device units; on the label of a plain row it sizes the value as well. */
  fontSizeNum?: number
}

/** One link for each platform, and a web page for phones whose own is missing. */
export interface DetailJumpUrl {
  iosUrl?: string
  androidUrl?: string
  h5Url?: string
}

export interface DetailAdditionalFunc<Link = DetailJumpUrl> {
  func?: OrOther<DetailAdditionalFuncKind>
  jumpUrl?: Link
  /** The second line under the value. */
  subValue?: DetailTextRun
  /** The price before a discount. */
  crossedPrice?: DetailTextRun
  /** Of the icon after the value of a plain row. */
  funIconColor?: string
}

export interface DetailPopup {
  title?: DetailTextRun
  content?: DetailTextRun
}

export interface DetailLeftRightRow {
  name?: DetailTextRun
  value?: DetailTextRun
}

export interface DetailPopupLeftRight {
  title?: DetailTextRun
  content?: DetailLeftRightRow[]
}

export interface DetailPrompt {
  promptMethod?: OrOther<DetailPromptMethod>
  popup?: DetailPopup
  popupLeftRight?: DetailPopupLeftRight
}

/** A link to customer service. */
export interface DetailCrmEntry {
  iconUrl?: string
  name?: DetailTextRun
  url?: string
}

export interface BillDetailItem {
  component?: OrOther<DetailComponentKind>
  position?: OrOther<DetailItemPosition>
  style?: OrOther<DetailItemStyle>
  /** The label of a row or of the bottom button. */
  name?: DetailTextRun
  /** The value of a row, the title, the amount, and what "copy" copies. */
  value?: DetailTextRun
  /** The text of a note, or the token. */
  content?: DetailTextRun
  /** Above a token or above service entries. */
  title?: DetailTextRun
  prompt?: DetailPrompt
  additionalFunc?: DetailAdditionalFunc
  /** Of the status or of the bottom button. */
  iconUrl?: string
  /** The status in words, and the note under it. */
  showName?: string
  fontColor?: DetailColor
  tipsContent?: string
  tipsFontColor?: DetailColor
  crmInfo?: DetailCrmEntry[]
  /** The logo's picture. */
  url?: string
  /** Where the bottom button leads. */
  jump?: DetailJumpUrl
}

/** The `data` of a transaction's details and of its receipt. */
export interface BillDetailData {
  component?: BillDetailItem[][]
}
