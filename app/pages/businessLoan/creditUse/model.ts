/*
 * Maps the reply about the credit usage to one of two page shapes and offers small helpers for
 * drawing them. `mapCreditUsageApiToPageDTO` is the way in: it rejects unknown statuses, then
 * sends OVERDUE to `overdueScene` and the other three to `healthyScene`. Both start from
 * `bothScenes` and add their own rows, cards and texts, and `scene` tells the results apart. The
 * functions keep no state and leave the reply unchanged.
 */
import type { AntiFraud } from '../api'
import { textsOf } from '../shared/texts'
import { mapCreditLimitExpiryInfo } from './expiryInfo'
import { filled, filledText, listOf, readFirstRecord } from './readers'

export const CREDIT_USAGE_STATUS = { UNUSED: 1, IN_USE: 2, OVERDUE: 3, UNAVAILABLE: 4 } as const

const { UNUSED, IN_USE, OVERDUE, UNAVAILABLE } = CREDIT_USAGE_STATUS

type Texts<Name extends string> = Partial<Record<Name, string>>
type CoreItem = Texts<'label' | 'title' | 'value' | 'jumpUrl'>
type CardItem = Texts<
  'title' | 'subTitle' | 'subtitle' | 'subTitleColor' | 'tips' | 'logo' | 'tag' | 'buttonText' | 'jumpUrl'
>
type GuideItem = Texts<'title' | 'subTitle' | 'logo' | 'jumpUrl' | 'buttonText' | 'buttonJumpUrl'> & { vip?: boolean }

/** Amounts are texts, ready to display. `expiryInfo` parses the fields about the limit's validity. */
export type CreditUsageReply = {
  creditUsageStatus?: number
  applyId?: string
  antiFraud?: AntiFraud
  core?: Texts<'upTitle' | 'amount' | 'bottomText' | 'buttonText' | 'jumpUrl'> & { list?: CoreItem[] }
  common?: Texts<'title' | 'subTitle'> & {
    marqueeList?: unknown[]
    cardInfoList?: CardItem[]
    cardInfo?: CardItem
    guide?: Texts<'title' | 'logo'> & { guideList?: GuideItem[] }
    overdueCollectionNotice?: unknown
  }
  guarantorBoostStatus?: number | string
  cardInfoTitle?: string
  bottomLink?: Texts<'title' | 'jumpUrl'>
  /**
   * Lets fields without a declaration through the type, so `healthyScene` can hand the whole reply
   * to `mapCreditLimitExpiryInfo`.
   */
  [field: string]: unknown
}

export interface CreditUseDetailRow {
  label: string
  value: string
  valueTone?: 'error' | 'accent' | 'assist'
  showArrow: boolean
  jumpUrl?: string
}

/**
 * A blank `label` falls back to `title`. The link is passed on as received, so `showArrow` tells
 * whether it is filled.
 */
const rowOf = ({ label, title, value = '', jumpUrl }: CoreItem): CreditUseDetailRow => ({
  label: filledText(label) ?? filledText(title) ?? '',
  value,
  showArrow: !!filled(jumpUrl),
  jumpUrl,
})

/**
 * Matches the whole label in any letter case, after `rowOf` has settled it. Only the text
 * identifies this row, so a reworded label loses the accent.
 */
const withDueDayAccent = (row: CreditUseDetailRow): CreditUseDetailRow =>
  row.label.toLowerCase() === 'latest loan due day' ? { ...row, valueTone: 'accent' } : row

/** In naira, not in minor units: returns 950.5 for "Used ₦950.50". */
function parseNairaAmount(text?: string) {
  // For "₦ 40,000" the group captures "40,000", the commas go and 40000 remains. Without a match,
  // as for a missing text, `Number(undefined)` is NaN, which becomes undefined below and not 0.
  const amount = Number(
    String(text)
      .match(/₦\s*([\d,]+(?:\.\d+)?)/)?.[1]
      ?.replaceAll(',', ''),
  )
  return Number.isFinite(amount) ? amount : undefined
}

function mapHealthyLimitNumbers({ creditUsageStatus, core }: CreditUsageReply) {
  const available = parseNairaAmount(core?.amount)
  // Without a readable available amount both numbers are left out, since a total made of the used
  // part alone would be wrong.
  if (available === undefined) return {}
  // `bottomText` counts as the used amount only while the limit is in use. The `|| 0` covers the
  // other statuses and a text without an amount.
  const used = (creditUsageStatus === IN_USE && parseNairaAmount(core?.bottomText)) || 0
  // The server sends what is still available, so the total is a sum: 40,000 + 950.5 = 40,950.5.
  return { totalLimitAmount: available + used, usedLimitAmount: used }
}

export type CreditUseCardModule = Texts<
  'tipBannerText' | 'iconUrl' | 'title' | 'subtitle' | 'subTitleColor' | 'tag' | 'actionText' | 'actionUrl'
>

/**
 * Returns a list for `flatMap`: an empty one removes the card. A button text or link alone does
 * not keep it.
 */
function mapCardInfo(card: CardItem): CreditUseCardModule[] {
  const subtitle = filledText((typeof card.subTitle === 'string' && card.subTitle) || card.subtitle)
  if (![card.title, card.tips, card.logo, subtitle].some(filled)) return []
  return [
    {
      tipBannerText: card.tips,
      iconUrl: card.logo,
      title: card.title,
      subtitle,
      subTitleColor: filled(card.subTitleColor),
      tag: filled(card.tag),
      actionText: card.buttonText,
      actionUrl: filled(card.jumpUrl),
    },
  ]
}

const describe = ({ title = '', subTitle = '', logo }: GuideItem) => ({ title, description: subTitle, iconUrl: logo })

/**
 * Gives undefined without a title, whatever else the notice holds.
 */
function mapOverdueCollectionNotice(value: unknown) {
  const { title, subTitle, iconUrl, jumpUrl } = readFirstRecord(value)
  const heading = filled(title)
  if (heading) return { title: heading, subTitle: filled(subTitle), iconUrl: filled(iconUrl), jumpUrl: filled(jumpUrl) }
}

function parseGuarantorBoostStatus(value?: number | string) {
  // `Number(null)` would be 0 and pass for a real status, so null and undefined become NaN first.
  const status = Number(value ?? Number.NaN)
  return Number.isFinite(status) ? status : undefined
}

const bothScenes = ({ creditUsageStatus = 0, applyId, antiFraud, core, common }: CreditUsageReply) => ({
  navTitle: 'Business Loan',
  creditUsageStatus,
  applyId: filled(applyId),
  antiFraud,
  tickerTexts: textsOf(common?.marqueeList),
  primaryCtaText: core?.buttonText,
  primaryCtaUrl: core?.jumpUrl,
})

function overdueScene(reply: CreditUsageReply) {
  const { core = {}, common = {} } = reply
  // The first entry of the list goes before the single `cardInfo`, which also serves when the list
  // is empty.
  const heading = listOf(common.cardInfoList)[0] ?? common.cardInfo
  // The warning texts prefer `common` and fall back to `core`. The consequence heading takes title
  // and logo separately, so one may come from the card and the other from the guide.
  return {
    scene: 'ACTIVE_OVERDUE' as const,
    ...bothScenes(reply),
    overdueCollectionNotice: mapOverdueCollectionNotice(common.overdueCollectionNotice),
    warningTitle: filled(common.title) ?? filled(core.upTitle) ?? '',
    warningSubtitle: filled(common.subTitle) ?? filled(core.bottomText) ?? '',
    overdueMainLabel: core.upTitle ?? '',
    overdueMainAmount: core.amount ?? '',
    overdueRows: listOf(core.list).map((item): CreditUseDetailRow => ({ ...rowOf(item), valueTone: 'error' })),
    consequenceTitle: filled(heading?.title) ?? filled(common.guide?.title),
    consequenceHeaderDecorationUrl: filled(heading?.logo) ?? filled(common.guide?.logo),
    consequenceItems: listOf(common.guide?.guideList).map(item => ({
      ...describe(item),
      actionText: item.buttonText,
      actionUrl: filled(item.buttonJumpUrl) ? item.buttonJumpUrl : item.jumpUrl,
    })),
  }
}

function healthyScene(reply: CreditUsageReply) {
  const { creditUsageStatus: status, core = {}, common = {}, bottomLink } = reply
  const rows = listOf(core.list).map(rowOf)
  // Parsed before the page is built, because both the button's state and the page's own field need
  // it.
  const creditLimitExpiryInfo = mapCreditLimitExpiryInfo(reply)
  // UNAVAILABLE disables the main button and UNUSED leaves it enabled even with `borrowDisabled`;
  // with IN_USE that flag decides. The accent for the due day is likewise given only with IN_USE.
  return {
    scene: 'ACTIVE_HEALTHY' as const,
    ...bothScenes(reply),
    guarantorBoostStatus: parseGuarantorBoostStatus(reply.guarantorBoostStatus),
    cardInfoListModules: listOf(common.cardInfoList).flatMap(mapCardInfo),
    cardInfoTitle: filled(reply.cardInfoTitle),
    headerTitle: filled(common.title),
    headerSubtitle: filled(common.subTitle),
    ...mapHealthyLimitNumbers(reply),
    availableLimitLabel: core.upTitle,
    availableLimitValue: core.amount,
    usedLimitLabel: '',
    usedLimitValue: core.bottomText,
    limitDetailRows: status === IN_USE ? rows.map(withDueDayAccent) : rows,
    primaryCtaDisabled: status === UNAVAILABLE || (status !== UNUSED && !!creditLimitExpiryInfo?.borrowDisabled),
    guideTitle: common.guide?.title,
    guideTitleBannerUrl: filled(common.guide?.logo) && common.guide?.logo,
    guideItems: listOf(common.guide?.guideList).map(item => ({
      ...describe(item),
      jumpUrl: item.jumpUrl,
      vip: item.vip === true,
    })),
    bottomLink: bottomLink && { title: filled(bottomLink.title), jumpUrl: filled(bottomLink.jumpUrl) },
    creditLimitExpiryInfo,
  }
}

export type HealthyPage = ReturnType<typeof healthyScene>
export type OverduePage = ReturnType<typeof overdueScene>
/**
 * Check `scene` before reading fields that only one of the two shapes has.
 */
export type CreditUsagePageDTO = HealthyPage | OverduePage
export type CreditUseGuideItem = HealthyPage['guideItems'][number]
export type CreditUseConsequenceItem = OverduePage['consequenceItems'][number]
export type OverdueCollectionNotice = NonNullable<OverduePage['overdueCollectionNotice']>

/** Undefined unless the status is one of the four numbers; even "2" is not. */
export function mapCreditUsageApiToPageDTO(reply?: CreditUsageReply | null): CreditUsagePageDTO | undefined {
  // `includes` compares without conversion. `Object.values<unknown>` lets it take a status of any
  // type, as the server may send something other than a number.
  if (!reply || !Object.values<unknown>(CREDIT_USAGE_STATUS).includes(reply.creditUsageStatus)) return
  return reply.creditUsageStatus === OVERDUE ? overdueScene(reply) : healthyScene(reply)
}

/**
 * The page's own id wins over the route's. When there is nothing to add, the same object comes
 * back, so its identity does not change.
 */
export function mergeRouteApplyIdIntoDto(page: CreditUsagePageDTO | undefined, routeApplyId?: string | number) {
  const applyId = filled(routeApplyId)
  return page && applyId && !filled(page.applyId) ? { ...page, applyId } : page
}

type LimitNumbers = { totalLimitAmount?: number; usedLimitAmount?: number }

/**
 * Stays between 0 and 1: 950.5 of 40,950.5 gives about 0.023. A missing or zero total gives 0 and
 * avoids the division.
 */
export const getUsedArcRatioForGauge = ({ totalLimitAmount: total = 0, usedLimitAmount: used = 0 }: LimitNumbers) =>
  total > 0 && used > 0 ? Math.min(used / total, 1) : 0

/**
 * Without any numbers this is 1, so the gauge shows the limit as fully available.
 */
export const getAvailableRatioForGauge = (numbers: LimitNumbers) => 1 - getUsedArcRatioForGauge(numbers)

/**
 * Trimmed here because the mapper keeps outer spaces: ' Hi' becomes 'Hi'.
 */
export const getTickerMessages = ({ tickerTexts }: CreditUsagePageDTO) => tickerTexts.map(text => text.trim())

/** Splits "Welcome, " from the name. Undefined for a title in another format. */
export function splitWelcomeHeaderTitle(title = '') {
  // "Welcome, Ada" gives the prefix "Welcome, " and the highlight "Ada". The comma, plain or
  // full-width, is required, so a bare "Welcome" has no prefix and yields undefined.
  const [, prefix, highlight = ''] = title.trim().match(/^(welcome\s*[,，]\s*)([\s\S]*)$/i) ?? []
  return prefix ? { prefix, highlight } : undefined
}

/**
 * Each word keeps the space after it, so joining the pieces restores the text apart from leading
 * spaces. A blank text has no match and gives an empty list.
 */
export const splitWordsWithTrailingSpace = (text: string) => text.match(/\S+\s*/g) ?? []

// UNCONFIRMED(back-end): the fields of the guarantee records.
export interface GuaranteeRecords {
  list?: Texts<'recordId' | 'guarantorName' | 'guaranteeLimit' | 'statusDesc' | 'jumpUrl'>[]
}
