/*
 * Describes the reply for the limit landing and turns its header into rich text. A template of
 * advantage lines with built-in figures is copied, then each rule puts one header value into one
 * line, found by position and pattern. A missing value leaves the built-in figure. The current
 * limit is marked up separately. No function here changes its input or keeps state between calls.
 */
import type { TextStyle } from 'react-native'
import type { ApplyInfo } from '../../api'
import { CHANNEL_ENUM } from '../../shared/channels'

// UNCONFIRMED(back-end): how the reply is laid out in sections, and the fields of `CreditHome` itself.

/** All are texts, ready to display. */
export interface LimitHeader {
  title?: string
  /** Plain, or rich text. */
  totalCreditLimit?: string
  icon?: string
  iconDark?: string
  /**
   * This and the next two replace the figures in the advantage lines. totalCreditLimit is not used
   * there.
   */
  targetCreditLimit?: string | number
  targetRate?: string | number
  targetDay?: string | number
}

export interface LimitAction {
  /** The merchant can ask for a higher limit. */
  increase?: boolean
  buttonText?: string
  upTips?: string
  bottomTips?: string
  businessLoanStatus?: number
}

export interface Requirement {
  title?: string
  subTitle?: string
  content?: string
}

export interface Requirements {
  header?: string
  sectionList?: Requirement[]
  tips?: string
}

export interface CreditHome {
  topSection?: LimitHeader
  midSection?: LimitAction
  bottomSection?: Requirements
  processingSections?: Requirement[]
  supportContent?: string
  applyInfo?: ApplyInfo
}

export const BUSINESS_LOAN_CREDIT_LIMIT_RECORD_DEFAULTS = {
  pageTitle: 'Increase Record',
  channelEnum: CHANNEL_ENUM.INCREASE_AMOUNT,
  listEmptyTitle: 'No Increase Record',
}

export enum IconType {
  SELECTED = 'selected',
  STAR = 'star',
  CHECK = 'check',
  NONE = 'none',
}

/** One advantage of a higher limit. */
export interface DescItem {
  desc?: string
  useRichText?: boolean
  showIcon?: boolean
  iconType?: IconType
  /** Shown in one block with the next line. */
  groupWithNext?: boolean
  textStyle?: TextStyle
  containerStyle?: TextStyle
}

/**
 * Spread under each template line, so what a line sets itself wins: the first two turn the icon
 * off, the others keep it.
 */
export const DEFAULT_FEATURE_CONFIG = { useRichText: true, showIcon: true, iconType: IconType.SELECTED }

const span = (style: string, text: string) => `<span style="${style}">${text}</span>`

const BADGE =
  'color: #FFC90C; font-size: 12px; font-weight: 500; background-color: #8F00FF; border-radius: 4px; padding: 4px;'
const SIGN = span('font-family: KovaloNum-Bold; font-size: 12px;  padding-bottom: 8px;', '₦')
const FIGURE = span(
  'font-family: KovaloNum-Bold; color: #FFF; font-size: 28px; line-height: 38px;margin-left: -2px;',
  '5,000,000',
)

export const DEFAULT_DESC_LIST_TEMPLATE: DescItem[] = [
  {
    desc: span('color: #FFF; font-size: 10px; font-weight: 400; margin-right: 4px', 'Up To'),
    showIcon: false,
    groupWithNext: true,
  },
  { desc: `${SIGN} ${FIGURE}`, showIcon: false, containerStyle: { marginBottom: 4 } },
  { desc: `As low as ${span(BADGE, '0.2%')}` },
  { desc: `Up to ${span(BADGE, '180')} days` },
].map(item => ({ ...DEFAULT_FEATURE_CONFIG, ...item }))

/**
 * The single list of replaceable fields: both the type below and the extraction follow it, but a
 * new field also needs a rule.
 */
const FIELDS = ['targetCreditLimit', 'targetRate', 'targetDay'] as const
type DynamicFields = Pick<LimitHeader, (typeof FIELDS)[number]>

/**
 * index is the position in the list, counted from 0. replace returns the text unchanged if its
 * pattern does not match.
 */
interface DynamicFieldRule {
  index: number
  fieldName: keyof DynamicFields
  replace(desc: string, value: string): string
}

/** Puts the value between the pattern's two groups. Uses a function, so that a "$" in the value stays plain text. */
const between = (pattern: RegExp) => (desc: string, value: string) =>
  desc.replace(pattern, (_, before, after) => before + value + after)

export const DEFAULT_DYNAMIC_FIELD_RULES: DynamicFieldRule[] = [
  {
    index: 1,
    fieldName: 'targetCreditLimit',
    replace: between(/(<span[^>]*>\s*₦\s*<\/span>\s*<span[^>]*>)[^<]+(<\/span>)/i),
  },
  { index: 2, fieldName: 'targetRate', replace: between(/(As low as\s*<span[^>]*>)[^<]+(<\/span>)/i) },
  { index: 3, fieldName: 'targetDay', replace: between(/(Up to\s*<span[^>]*>)[^<]+(<\/span>\s*days)/i) },
]

/**
 * Drops null and undefined only. A numeric 0 becomes the text "0", which is truthy and so gets
 * displayed, while an empty text passes here but is skipped when the rules run.
 */
export const extractDynamicFields = (header?: LimitHeader): DynamicFields =>
  Object.fromEntries(FIELDS.flatMap(field => (header?.[field] == null ? [] : [[field, String(header[field])]])))

export function processDescListWithDynamicValues(
  list = DEFAULT_DESC_LIST_TEMPLATE,
  values?: DynamicFields,
  rules = DEFAULT_DYNAMIC_FIELD_RULES,
) {
  // Copies each line, because desc is overwritten below and the default template is shared by all
  // calls.
  const items = list.map(item => ({ ...item }))
  for (const { index, fieldName, replace } of rules) {
    // Undefined if a custom list is shorter than the rules expect; the check on desc then skips
    // the rule.
    const item = items[index]
    const value = values?.[fieldName]
    // Inside the loop, so a rule that throws costs only its own line and the others are still
    // filled in. desc is assigned only after replace has returned.
    try {
      if (value && item?.desc) item.desc = replace(item.desc, String(value))
    } catch {
      // Keep the line's built-in value.
    }
  }
  return items
}

export const processHeaderSectionDescList = (header?: LimitHeader, template?: DescItem[]) =>
  processDescListWithDynamicValues(template, extractDynamicFields(header))

/** The current limit as rich text: large figures with a small currency sign. */
export function markUpAmount(amount = '') {
  // Text that already has spans is not wrapped again; only its font and weight are adjusted. The
  // pattern skips a font name followed by a hyphen, so "KovaloNum-Bold" does not get a second
  // "-Bold".
  if (/<span|<SPAN/.test(amount)) {
    return amount
      .replace(/font-family:\s*KovaloNum([^;-])/gi, 'font-family: KovaloNum-Bold$1')
      .replace(/font-weight:\s*700/gi, 'font-weight: 500')
  }
  // Needs a leading ₦ or N and at least one more character, so "5,000", a lone "₦" and an empty
  // text come back as they are. "₦5,000" is split into "₦" at 12px and "5,000" at 24px. The sign
  // is one UTF-16 unit, so charAt and slice cut cleanly after it.
  if (!/^[₦N]./.test(amount)) return amount
  return (
    span(
      'font-family: KovaloNum-Bold; font-size: 12px; font-weight: 500; line-height: 15.6px; padding-bottom: 4px',
      amount.charAt(0),
    ) + span('font-family: KovaloNum-Bold; font-size: 24px; font-weight: 500; line-height: 130%', amount.slice(1))
  )
}
