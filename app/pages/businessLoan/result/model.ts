/*
 * Turns the loosely typed route detail into values the result pages can draw without further
 * checks, and derives the verdict from them. Small helpers drop what has the wrong type,
 * parseApiResponse applies them to the whole record, and verdictOf works on its result. Both are
 * pure functions, so the same record gives the same outcome. A node in midSection takes precedence
 * over the one of the same name at the top level.
 */
import { is_obj, parseFiniteNumber } from 'app/utils'
import type { ApprovedNode, LoanRouteDetail, ProcessingNode, RouteDetailBottom, RouteDetailHeader } from '../api'
import { textsOf } from '../shared/texts'
import { CHECK_STATUS, STATUS_PICTURES } from './constants'

export type { ProcessingNode, RouteDetailBottom, RouteDetailHeader }

/** One term of the credit, before and after the approval. */
export interface ComparisonRow {
  /**
   * The three cells are trimmed texts, and a missing value is an empty one.
   */
  item: string
  before: string
  now: string
}

// A field of the wrong type counts as missing.
const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined)
const recordOf = <Fields>(value?: Fields) => (is_obj(value) ? (value as Fields) : undefined)
const listOf = <Entry>(value?: Entry[]) => (Array.isArray(value) ? value : undefined)

/** Nothing for a blank text, and for what is no text. */
export const trimDisplayValue = (value: unknown) => textOf(value)?.trim() || undefined

/**
 * Copies the record and replaces the named fields by their text or undefined, so a buttonText of 1
 * becomes undefined. Other fields pass unchecked, and texts are not trimmed here.
 */
function withTexts<Fields extends object>(value: Fields | undefined, ...names: (keyof Fields)[]): Fields | undefined {
  const record = recordOf(value)
  return record && { ...record, ...Object.fromEntries(names.map(name => [name, textOf(record[name])])) }
}

/**
 * Unlike textOf this keeps numbers: 5000 becomes "5000" and 0 becomes "0", while null and
 * undefined become empty.
 */
const cell = (value: unknown) => String(value ?? '').trim()

/**
 * The first name that is neither null nor undefined wins, even if it is blank. An entry that is
 * null still gives a row, with three empty cells.
 */
const rowsOf = (node?: ApprovedNode): ComparisonRow[] =>
  (listOf(node?.sheetNodeList) ?? []).map(entry => ({
    item: cell(entry?.item ?? entry?.label ?? entry?.title ?? entry?.name),
    before: cell(entry?.before ?? entry?.oldValue),
    now: cell(entry?.now ?? entry?.newValue),
  }))

/** Parses the route detail. All result pages use this. */
export function parseApiResponse(record: LoanRouteDetail = {}) {
  const mid = recordOf(record.midSection)
  // A node is taken whole from one place; the two are not merged.
  const approvedNode = recordOf(mid?.approvedNode) ?? recordOf(record.approvedNode)
  const rejectNode = recordOf(mid?.rejectNode) ?? recordOf(record.rejectNode)
  // An empty list in midSection is still a list, so it hides the steps at the top level.
  const steps = listOf(mid?.processingNodeList) ?? listOf(record.processingNodeList) ?? []
  const bottomSection = withTexts(record.bottomSection, 'title', 'subTitle', 'bottomText', 'buttonText', 'jumpUrl')
  return {
    applyId: textOf(record.applyId),
    riskResultReceived: record.riskResultReceived === true,
    checkStatus: parseFiniteNumber(record.checkStatus),
    bankName: textOf(record.bankName)?.trim(),
    bankAccount: textOf(record.bankAccount)?.trim(),
    backRouterAddress: trimDisplayValue(record.exitUrl),
    headerSection: withTexts(record.headerSection, 'icon', 'headerPic', 'title', 'subTitle'),
    bottomSection,
    bottomText: textsOf([record.bottomText, bottomSection?.bottomText]).at(0),
    processingNodeList: steps.map(step => withTexts(step, 'title', 'subTitle') ?? {}),
    approvedNode,
    sheetNodeList: rowsOf(approvedNode),
    amount: textOf(approvedNode?.amount),
    /** The approved page only uses this amount. */
    midSectionAmount: textOf(mid?.approvedNode?.amount),
    apiReasons: textsOf(listOf(rejectNode?.subTitle)?.map(reason => reason?.msg)),
    remark: textOf(rejectNode?.remark),
  }
}

type RouteDetail = ReturnType<typeof parseApiResponse>

/**
 * Taken from the pictures, so there is a picture for every outcome. A new key there also needs an
 * entry in the tables that are indexed by outcome.
 */
export type Outcome = keyof typeof STATUS_PICTURES

/**
 * A rejected or returned application may also have rows, and then `isApproved`: use `outcome` to decide what to show.
 */
export function verdictOf({ checkStatus, sheetNodeList, apiReasons }: RouteDetail) {
  const { APPROVED, REJECTED, RETURNED, FINALLY_REJECTED } = CHECK_STATUS
  // Rows count as an approval unless the status is exactly REJECTED, so status 3 or 5 with one row
  // also sets isApproved.
  const isApproved = checkStatus === APPROVED || (checkStatus !== REJECTED && sheetNodeList.length > 0)
  // Reasons decide only when nothing speaks for an approval: without a status, a record with both
  // rows and reasons is not rejected.
  const isRejected =
    checkStatus === REJECTED || checkStatus === FINALLY_REJECTED || (!isApproved && apiReasons.length > 0)
  const isReturn = checkStatus === RETURNED
  // Failure is tested first because the flags can overlap. Status 5 with a row has isApproved and
  // isRejected, and gives "failed"; with no status, rows or reasons it is "review".
  const outcome: Outcome = isRejected || isReturn ? 'failed' : isApproved ? 'approved' : 'review'
  return { isApproved, isRejected, isReturn, outcome, headerFallbackConfig: { icon: STATUS_PICTURES[outcome] } }
}
