/*
 * Simulates the back-end of the tasks by which a member raises a credit limit. The request
 * handlers share one remembered state, limitCentre, in which each application is a flow added by
 * open. No timer runs: settle decides the flows that are due, and the home, status and detail
 * requests call it before they read anything. An approval raises the limit of an account in the
 * loan book, adds to the amount still to be announced and writes a history record. The history and
 * pop-up requests do not call settle, so they show what an earlier request has decided. The
 * examples prepare flows in the same state before a page opens.
 */
import { ACCOUNT_TYPE, APPLY_STATUS } from 'app/constants'
import type { CreditLimitApplyRequest, CreditLimitRaiseRecord } from 'app/pages/loan/api/financeService'
import { qbcardContactIncreaseResultUrl } from 'app/pages/loan/increase/constants'
import { DAY } from 'app/utils'
import { banks, privateAddress } from '../../../host/ready'
import { onVisit } from '../../../host/visits'
import type { Examples, Pages } from '../..'
import { fail, ok, post, remember } from '../../reply'
import { accountOf, newAccount } from '../book'
import { credit } from '../credit'
import { savedInfos } from '../creditSteps'
import { identity } from '../identity'
import { openVeltoPay } from '../veltoPayAccount'

/**
 * Stands in wherever a request or a flow names no account, and is the account that the pages below
 * open with.
 */
const accountType = ACCOUNT_TYPE.KOVALO_CARD
/**
 * Serves both as a key of TASKS and as the product of a credit application. settle matches the two
 * through it, so they must stay equal.
 */
const CONTACTS = 'KOVALO_CARD_CONTACT_VERIFY'

/** The texts of a task, and by how many naira its approval raises the limit. */
const TASKS: Record<string, { name: string; desc: string; tag?: string; boost: number }> = {
  BANK_STATEMENT: { name: 'Bank Statement', tag: 'Top', desc: 'Your salary account, last 3 months', boost: 80_000 },
  PAYSLIP: { name: 'Payslips', desc: 'Of the past 3 months', boost: 60_000 },
  EMPLOYMENT_OFFER: { name: 'Offer of Employment', desc: 'The letter of your employer', boost: 40_000 },
  PERSONAL_INFO: { name: 'Personal Information', desc: 'Your work and your home', boost: 20_000 },
  [CONTACTS]: { name: 'Add Contacts', desc: 'Two people who know you', boost: 15_000 },
  BVN: { name: 'Verify BVN', desc: 'Takes a minute', boost: 10_000 },
  NIN: { name: 'Verify NIN', desc: 'Takes a minute', boost: 10_000 },
  T3_AUTH: { name: 'Upgrade to Tier 3', desc: 'Confirm your address', boost: 25_000 },
}

/**
 * The texts are read by position: the button label first, then the title and the description of
 * the result page. A task without a flow has no entry here; materials gives it the state VERIFY.
 */
const STATES = {
  UNDER_REVIEW: [
    'Under Review',
    'Submitted Successfully',
    'We are reviewing your information. This will not take long.',
  ],
  APPROVAL: ['Approved', 'Your Limit Was Increased', 'You can use your new limit right away.'],
  FAILED: ['Failed', 'Review Failed', 'We could not verify your information.'],
  LIMIT_UNCHANGED: ['Unchanged', 'Your Limit Stays the Same', 'Thank you. Try another task to raise it.'],
}
type State = keyof typeof STATES

/**
 * An application for one task. It keeps the material of the request, so that the detail requests
 * can return it. Without an accountType it belongs to the card.
 */
interface Flow extends Partial<CreditLimitApplyRequest> {
  flowId: string
  materialType: string
  state: State
  /**
   * In ms, as Date.now() gives it. With 0 the waiting time is long over, so the next pass of
   * settle decides the flow.
   */
  sentAt: number
}

/**
 * Limits and quotas here are in minor units, while the boosts in TASKS are in naira. The records
 * run from newest to oldest, and one without an accountType counts as the card's. flows must stay
 * in the order of sending, because both the ids and the search for the latest flow depend on it.
 */
export const limitCentre = remember(() => ({
  flows: [] as Flow[],
  /** The result of an application, and after how many ms it is decided. */
  verdict: 'APPROVAL' as State,
  decidesAfter: 15_000,
  allowsNewUpload: true,
  /** The verifications that were started from the centre, with the account whose limit each will raise. */
  begun: {} as Record<string, string | undefined>,
  hasTier3: false,
  /** In minor units: approved, but not announced yet. */
  unannounced: 0,
  records: [
    {
      raiseCategory: 2,
      title: 'Automatic',
      changeQuota: 2_000_000,
      createTime: Date.now() - 33 * DAY,
      desc: 'Three bills repaid on time',
    },
    {
      raiseCategory: 1,
      title: 'Task',
      changeQuota: 1_000_000,
      createTime: Date.now() - 80 * DAY,
      desc: 'Upgrade to Tier 2 approved',
    },
  ] as (CreditLimitRaiseRecord & { accountType?: number })[],
}))

// Any visited address with "kovalolevel" or "kovalo_level" in it, in upper or lower case,
// completes the tier task. The flow itself appears with the next call of settle.
onVisit(address => {
  if (/kovalo_?level/i.test(address)) limitCentre.hasTier3 = true
})

/** The tasks on other pages, and whether they are completed. */
const VERIFICATIONS: Record<string, () => boolean> = {
  // These are functions because the answer can change while the simulator runs. settle asks them
  // again on each call.
  BVN: () => identity.hasBvn,
  NIN: () => identity.hasNin,
  T3_AUTH: () => limitCentre.hasTier3,
}

/** The card's account, if the request has none. */
const typeOf = (named?: number | string) => Number(named) || accountType

/**
 * Adds a flow and returns it. The application is spread last, so a caller can replace the
 * defaults, as settle does with sentAt and the examples do with state. The id comes from the
 * number of flows: the first is FL2601, the second FL2602. Removing flows from the list could
 * therefore give an id twice.
 */
function open(application: Omit<Flow, 'flowId' | 'state' | 'sentAt'> & Partial<Flow>) {
  const flow = {
    flowId: `FL${2601 + limitCentre.flows.length}`,
    state: 'UNDER_REVIEW' as State,
    sentAt: Date.now(),
    ...application,
  }
  limitCentre.flows.push(flow)
  return flow
}

/**
 * A task can be sent again after a decision, so one code may have several flows. The last one
 * counts for the task list and for the check in apply.
 */
const flowFor = (code: string) => limitCentre.flows.findLast(flow => flow.materialType === code)
const flowOf = (flowId?: string) => limitCentre.flows.find(flow => flow.flowId === flowId)

/** Decides the applications whose time has come. The card's contacts arrive as a separate credit application. */
function settle() {
  // Just a pending application is picked up. From then on its flow here follows the verdict of
  // this file, not the status in credit.
  const contacts = credit.applications.find(
    ({ product, status }) => product === CONTACTS && status === APPLY_STATUS.PENDING,
  )
  // The check for an existing flow keeps repeated requests from opening another one for the same
  // contacts.
  if (contacts && !flowFor(CONTACTS)) open({ materialType: CONTACTS })
  for (const [materialType, isDone] of Object.entries(VERIFICATIONS)) {
    // Any earlier flow of this task, whatever its state, stops a second one, so a completed
    // verification is handled once.
    if (!isDone() || flowFor(materialType)) continue
    // This one is decided at once. It only raises the limit if it was started from the centre.
    const raises = limitCentre.begun[materialType]
    // With an account, the flow starts under review with sentAt 0, and the loop below decides it
    // in this same call and raises the limit. Without one it starts as approved. The loop skips it
    // then, so the task shows as done while the limit stays as it is.
    open({ materialType, ...(raises ? { accountType: raises, sentAt: 0 } : { state: 'APPROVAL' }) })
  }
  for (const flow of limitCentre.flows) {
    // A flow that is already decided is skipped, so its limit cannot be raised twice. With 15_000,
    // a flow sent at 12:00:00 is decided by the first call at 12:00:15 or later.
    if (flow.state !== 'UNDER_REVIEW' || Date.now() < flow.sentAt + limitCentre.decidesAfter) continue
    // The verdict is read now and not when the application was sent, so a change of it also
    // affects flows that are still waiting.
    flow.state = limitCentre.verdict
    const task = TASKS[flow.materialType]
    if (flow.state !== 'APPROVAL' || !task) continue
    // From naira to minor units: a boost of 80_000 becomes 8_000_000.
    const changeQuota = task.boost * 100
    // If the book has no account of this type, openVeltoPay supplies the one to raise. The record
    // below takes its type from the account for that reason, not from the flow.
    const account = accountOf(typeOf(flow.accountType)) ?? openVeltoPay()
    account.limit += changeQuota
    // Approvals add up until the pop-up asks for them: payslips and BVN together give 6_000_000 +
    // 1_000_000 = 7_000_000.
    limitCentre.unannounced += changeQuota
    limitCentre.records.unshift({
      accountType: account.accountType,
      raiseCategory: 1,
      title: 'Task',
      changeQuota,
      createTime: Date.now(),
      desc: `${task.name} approved`,
    })
  }
}

/**
 * Builds the task list with the latest flow of each task. The boost is taken out of the task, so
 * it reaches the page just as text.
 */
const materials = (named?: number | string) =>
  Object.entries(TASKS).flatMap(([code, { boost, ...task }]) => {
    // The contacts are offered for the card alone. A request without an account counts as the
    // card's.
    if (code === CONTACTS && typeOf(named) !== accountType) return []
    const flow = flowFor(code)
    return {
      ...task,
      code,
      flowId: flow?.flowId,
      applySimpleStatus: flow?.state ?? 'VERIFY',
      buttonName: flow ? STATES[flow.state][0] : 'Verify',
      quotaBoost: `Limit Increase: up to ₦${boost.toLocaleString('en')}`,
    }
  })

const NO_FLOW = fail('CLC00404', 'We cannot find this application')

export const handlers = [
  post<Flow>('/api/scene-lending-product/creditLimitCenter/home', ({ body }) => {
    // Must come before the limit is read, or an approval that is due now would be missing from the
    // reply.
    settle()
    const { limit } = accountOf(typeOf(body.accountType)) ?? newAccount(accountType)
    // The maximum is never below the present limit. For the card, a limit of 45_000_000 gives
    // 45_000_000 instead of 40_000_000.
    const maxCreditLimit = Math.max(typeOf(body.accountType) === accountType ? 40_000_000 : 80_000_000, limit)
    return ok({ creditLimit: limit, maxCreditLimit, materialList: materials(body.accountType) })
  }),
  post('/api/scene-lending-product/creditLimitCenter/bankList', () =>
    ok(
      banks.map(({ bankCode, bankName, bankUrl }, place) => ({
        bankCode,
        bankName,
        iconUrl: bankUrl,
        content: place === 1 ? `1. Open the ${bankName} app\n2. Tap More, then Statement\n3. Save the PDF` : '',
      })),
    ),
  ),
  post<CreditLimitApplyRequest>('/api/scene-lending-product/creditLimitCenter/creditEnhancement/apply', ({ body }) => {
    const { materialType = '', fileUrls, personalInfo, contacts } = body
    if (!TASKS[materialType]) return fail('CLC00400', 'This task is not on offer')
    // Without material the request only reports that a verification starts on another page.
    if (!fileUrls && !personalInfo && !contacts) {
      // Remembers which account to raise. settle reads it once the verification is completed. No
      // application exists yet, so the reply has no flowId.
      limitCentre.begun[materialType] = body.accountType
      return ok({})
    }
    // Just a pending application blocks a new one. After any decision the task can be sent again,
    // which adds a further flow.
    if (flowFor(materialType)?.state === 'UNDER_REVIEW') return fail('CLC00409', 'This task is under review already')
    return ok({ flowId: open({ ...body, materialType }).flowId })
  }),
  post<Flow>('/api/scene-lending-product/creditLimitCenter/creditEnhancement/queryApplyStatus', ({ body }) => {
    settle()
    const flow = flowOf(body.flowId)
    if (!flow) return NO_FLOW
    // The first text is skipped, since it is the button label of the task list.
    const [, title, description] = STATES[flow.state]
    // Suggests up to three tasks that have no flow yet. If the bank statement is the sole flow,
    // these are the payslips, the offer of employment and the personal information.
    const guideMaterialList = materials(flow.accountType)
      .filter(({ flowId }) => !flowId)
      .slice(0, 3)
    return ok({ applySimpleStatus: flow.state, title, description, guideMaterialList })
  }),
  post('/api/scene-lending-product/creditLimitCenter/creditEnhancement/queryRaiseSuccessAmountPopup', () => {
    // Reading the amount also clears it, so an increase is announced once. The reply is 0 if
    // nothing was approved since.
    const limitAmount = limitCentre.unannounced
    limitCentre.unannounced = 0
    return ok({ limitAmount })
  }),
  post<Flow>('/api/scene-lending-product/creditLimitCenter/creditLimitAdjustmentLog/queryRaiseRecord', ({ body }) =>
    ok(limitCentre.records.filter(record => typeOf(record.accountType) === typeOf(body.accountType))),
  ),
  post<Flow>('/api/scene-lending-product/creditLimitCenter/ocrApply/detail', ({ body }) => {
    settle()
    const flow = flowOf(body.flowId)
    if (!flow) return NO_FLOW
    const hasFailed = flow.state === 'FAILED'
    // A new upload needs a failed flow and the switch in limitCentre. The time in the reply is 0
    // if an upload is possible now or the review still runs; otherwise it is 30 days after
    // sending.
    const resubmitAllowed = hasFailed && limitCentre.allowsNewUpload
    return ok({
      code: flow.materialType,
      applySimpleStatus: flow.state,
      buttonName: STATES[flow.state][0],
      failReason: hasFailed ? 'The pages are too blurred to read.' : '',
      accountType: typeOf(flow.accountType),
      gmtCreated: flow.sentAt,
      fileUrls: flow.fileUrls,
      resubmitAllowed,
      resubmitAvailableTime: resubmitAllowed || flow.state === 'UNDER_REVIEW' ? 0 : flow.sentAt + 30 * DAY,
    })
  }),
  post<Flow>('/api/scene-lending-product/creditLimitCenter/personalInfo/detail', ({ body }) => {
    // An unknown flow gives an empty reply here, not an error. Nested values are sent as JSON
    // text, plain ones as they are.
    const fields = Object.entries(flowOf(body.flowId)?.personalInfo ?? {})
    return ok(
      Object.fromEntries(
        fields.map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : value]),
      ),
    )
  }),
  post('/api/loan/api/v1/yaCard/queryKovaloCardRaisedQuota', () => ok({ creditQuota: 11_500_000 })),
]

/**
 * The id that open gives to the first flow of an empty list. An example that uses it must
 * therefore open the flow it is about first.
 */
const flowId = 'FL2601'

export const pages: Pages = {
  LoanLimitCenter: { accountType },
  LoanLimitCenterHistory: { accountType },
  Statement: { accountType, materialType: 'BANK_STATEMENT' },
  Payslips: { accountType, materialType: 'PAYSLIP', quotaBoost: 'Limit Increase: up to ₦60,000' },
  Offer: { accountType, materialType: 'EMPLOYMENT_OFFER' },
  PersonalInfoIncrease: { accountType, materialType: 'PERSONAL_INFO' },
  AddContactIncrease: { accountType, materialType: CONTACTS },
  Review: { accountType, flowId },
  UnderReview: { flowId },
}

/**
 * A flow with files, for the examples. settle leaves it alone unless its state is UNDER_REVIEW.
 */
const sent = (state: State, materialType = 'BANK_STATEMENT') =>
  open({ materialType, state, fileUrls: ['bank-statement.jpg', 'statement.pdf'].map(privateAddress) })

const after = (state: State, changes?: Partial<typeof limitCentre>) => ({
  given() {
    sent(state)
    Object.assign(limitCentre, changes)
  },
})

/**
 * The default can still change: once 15 seconds have passed, a status request approves it. The
 * other three are final.
 */
const outcomes = {
  default: after('UNDER_REVIEW'),
  approved: after('APPROVAL'),
  refused: after('FAILED'),
  unchanged: after('LIMIT_UNCHANGED'),
}

/**
 * justApproved sends a waiting flow and sets the waiting time to 0, so the first home request
 * approves it and really raises the limit. A flow that starts as APPROVAL, as in everyState,
 * leaves the limit and the history untouched.
 */
export const examples: Examples = {
  LoanLimitCenter: {
    justApproved: after('UNDER_REVIEW', { decidesAfter: 0 }),
    willRefuse: { given: () => Object.assign(limitCentre, { verdict: 'FAILED' }) },
    everyState: {
      given: () => [
        sent('FAILED'),
        sent('UNDER_REVIEW', 'PAYSLIP'),
        sent('LIMIT_UNCHANGED', 'EMPLOYMENT_OFFER'),
        open({ materialType: 'PERSONAL_INFO', state: 'APPROVAL', personalInfo: savedInfos.merchant }),
      ],
    },
  },
  LoanLimitCenterHistory: { empty: { given: () => Object.assign(limitCentre, { records: [] }) } },
  Review: outcomes,
  UnderReview: { ...outcomes, refusedForNow: after('FAILED', { allowsNewUpload: false }) },
  PersonalInfoIncrease: {
    filled: {
      params: { flowId },
      given: () => open({ materialType: 'PERSONAL_INFO', state: 'FAILED', personalInfo: savedInfos.merchant }),
    },
  },
  IncreaseContact: {
    card: { params: { source: 'KOVALO_CARD', resultUrl: qbcardContactIncreaseResultUrl, applyId: undefined } },
  },
}
