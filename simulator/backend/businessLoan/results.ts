/*
 * Answers the pages that show how an application was decided. The detail request asks the
 * reviewers about the application and turns their verdict into one of four replies, or into the
 * review page while there is none. The pending page is simpler: it checks that the application is
 * known and sends fixed texts. The examples lead up to this either by submitting an application
 * and letting the requests run towards a verdict, or by deciding it in advance.
 */
import { ACCOUNT_TYPE, staticFile } from 'app/constants'
import { CHANNEL_ENUM, isCreditChannelEnum } from 'app/pages/businessLoan/shared/channels'
import { BusinessLoanApplyStatus } from 'app/pages/businessLoan/shared/status'
import type { LoanRouteDetail } from 'app/pages/loan/api/merchantService'
import { facts } from '../../host/facts'
import type { Example, Examples, Pages } from '..'
import { fail, ok, post, type Reply, remember } from '../reply'
import { approvedAccount, usedCredit } from './account'
import { BOOST_PAGES, linkTo } from './boosts'
import { askAbout, awaitDecision, decide, reviewers, type Verdict } from './decisions'
import { APPLY_ID, merchant, setApplication } from './merchant'
import { bankOfStatement } from './nodePages'
import { isKnown, NOT_FOUND } from './nodes'

/**
 * `hasBorrowButton` ends up as `showButton` of an approval, and `reviewRefusal` replaces the data
 * of the pending page.
 */
const quirks = remember(() => ({ hasBorrowButton: true, reviewRefusal: undefined as Reply | undefined }))

/**
 * Amounts are in hundredths of a naira: 350,000,000 becomes ₦3,500,000.
 */
const naira = (amount: number) => `₦${(amount / 100).toLocaleString('en-US')}`

const NOTICE = {
  title: 'Please Note:',
  subTitle:
    'Kovalo never asks for a fee before a loan is paid out. Call <a href="tel:0000000003">0000 000 003</a> if anyone does.',
}

/**
 * The order matters beyond display: the pending page leaves out the first step with `slice(1)`.
 */
const STEPS = [
  { title: 'Application Submitted', subTitle: 'We have all your details', nodeOrder: 1, status: 2 },
  { title: 'Under Review', subTitle: 'Keep your phone handy: we may call you', nodeOrder: 2, status: 1 },
  { title: 'Credit Result', nodeOrder: 3, status: 0 },
]

const MANY_REASONS = [
  'The business name differs from the one on your CAC certificate.',
  'The photo of your shop front is too dark to read its sign. Please take it again by daylight, with the whole entrance in view.',
  'We could not find your shop at the address that you gave.',
  'Your bank statement covers less than six months.',
  'The account on your statement belongs to another person.',
  'We could not reach your second contact.',
  'The utility bill is older than three months.',
].map(secondReasonDesc => ({ secondReasonDesc }))

/**
 * Serves as the detail reply while there is no verdict, and lends its header to the pending page.
 * That page spreads the header into a new object to add an icon, so this shared constant stays
 * unchanged.
 */
const UNDER_REVIEW: LoanRouteDetail = {
  checkStatus: 0,
  headerSection: { title: 'Your application is under review', subTitle: 'Most are decided within 1 hour' },
  midSection: { processingNodeList: STEPS },
  bottomSection: { ...NOTICE, buttonText: 'Refresh' },
}

/**
 * The default limits apply when the case has none. The comparison rows need a former limit that is
 * not 0 and differs from the new one, so a first approval shows the amount alone. With 90,000,000
 * in use, the default limits give ₦1,600,000 available before and ₦2,600,000 now. `Math.max` keeps
 * the former figure at 0 if more is in use than the old limit allowed.
 */
const approval = ({ before, now } = { before: 250_000_000, now: 350_000_000 }): LoanRouteDetail => ({
  checkStatus: 1,
  headerSection: {
    icon: staticFile('business_loan_status_approved.png'),
    title: 'Congratulations!',
    subTitle: 'Your credit limit is now',
  },
  midSection: {
    approvedNode: {
      amount: naira(now),
      sheetNodeList:
        before && before !== now
          ? [
              { item: 'Credit Limit', before: naira(before), now: naira(now) },
              { item: 'Available', before: naira(Math.max(before - usedCredit(), 0)), now: naira(now - usedCredit()) },
            ]
          : [],
    },
  },
  bottomSection: {
    ...NOTICE,
    buttonText: 'Borrow Now',
    showButton: quirks.hasBorrowButton,
    jumpUrl: `${linkTo('LoanBorrowHome')}&accountType=${ACCOUNT_TYPE.BUSINESS_LOAN}`,
  },
})

/**
 * Numbers the reasons by their position, starting at 1. They are read from `merchant` at request
 * time, so an example can swap them after the verdict is set.
 */
const returned = (): LoanRouteDetail => ({
  checkStatus: 3,
  headerSection: { title: 'Your application needs changes' },
  midSection: {
    rejectNode: {
      subTitle: merchant.rejectionReasons.map((reason, index) => ({ msg: `${index + 1}. ${reason.secondReasonDesc}` })),
      remark: 'Please correct these points and submit your application again.',
    },
  },
  bottomSection: { ...NOTICE, buttonText: 'Resubmit' },
})

/** A final rejection still contains the requested terms. */
const rejection = (isFinal: boolean): LoanRouteDetail => ({
  checkStatus: isFinal ? 5 : 2,
  headerSection: { title: 'Your application was not approved', subTitle: 'You can apply again in 12 days' },
  midSection: {
    ...(isFinal && approval().midSection),
    rejectNode: { subTitle: [{ msg: 'Your turnover of the last six months is too low for a higher limit.' }] },
  },
  bottomSection: { ...NOTICE, buttonText: 'Done' },
})

/**
 * Returns undefined for an application that the reviewers do not know, which the handler turns
 * into `NOT_FOUND`.
 */
function routeDetail(applyId: string, channelEnum?: string): LoanRouteDetail | undefined {
  // Ask once per request: `decideAt` is measured in requests, so a second call here could bring
  // the verdict forward.
  const known = askAbout(applyId)
  if (!known) return undefined
  // The result is dropped; the call is made for what it sets up. A request without a channel skips
  // it.
  if (channelEnum && !isCreditChannelEnum(channelEnum)) approvedAccount()
  const { verdict, limits } = known
  // All four replies are built and one is picked by key, so a new verdict needs an entry of the
  // same name here.
  const records = {
    approved: approval(limits),
    returned: returned(),
    rejected: rejection(false),
    finallyRejected: rejection(true),
  }
  const isStatement = channelEnum === CHANNEL_ENUM.BANK_STATEMENT_INCREASE_AMOUNT
  // An `exitUrl` set by an example wins over the boost page of the channel. The bank fields are
  // added for the statement channel alone, with a fixed bank name if none is known for the
  // application. The verdict's reply is spread last, so its fields would win over those above it.
  return {
    applyId,
    riskResultReceived: !!verdict,
    exitUrl: reviewers.exitUrl ?? BOOST_PAGES[channelEnum ?? ''],
    ...(isStatement && {
      bankName: bankOfStatement(applyId) ?? 'Savanna Bank',
      bankAccount: '0123456789',
    }),
    ...(verdict ? records[verdict] : UNDER_REVIEW),
  }
}

export const handlers = [
  post<{ applyId: string; channelEnum: string }>('/api/sme-bff-product/merchant/loan/route/detail', ({ body }) => {
    const detail = routeDetail(body.applyId ?? '', body.channelEnum)
    return detail ? ok(detail) : NOT_FOUND
  }),
  post<{ applyId: string }>('/api/sme-bff-product/merchant/loan/queryPendingApplyPageInfo', ({ body }) => {
    // An unknown application is reported as such even when `reviewRefusal` is set.
    if (!isKnown(body.applyId)) return NOT_FOUND
    const headerSection = { ...UNDER_REVIEW.headerSection, icon: staticFile('business_loan_status_review.png') }
    return quirks.reviewRefusal ?? ok({ headerSection, processingSections: STEPS.slice(1), bottomSection: NOTICE })
  }),
]

const APPLICATION = { applyId: APPLY_ID, channelEnum: CHANNEL_ENUM.INCREASE_AMOUNT }

/**
 * The pages open with the same `APPLY_ID` that the examples below submit or decide. With another
 * id the prepared verdict would not be found.
 */
export const pages: Pages = {
  BusinessLoanResult: { ...APPLICATION, source: 'nodeConfirm' },
  BusinessLoanResultDetail: APPLICATION,
  BusinessLoanApproved: { applyId: APPLY_ID },
  BusinessLoanReview: { applyId: APPLY_ID },
  BusinessLoanRejection: { applyId: APPLY_ID },
}

/** The application has been submitted. */
const reviewersWho = (will: Partial<typeof reviewers>): Example => ({
  // The reviewers' settings are in place before the application starts to wait for them.
  given() {
    Object.assign(reviewers, will)
    awaitDecision(APPLY_ID)
  },
})
/**
 * These pages go on sending requests while the countdown runs, hence the extra `keepsLoading`.
 */
const waiting = (will: Partial<typeof reviewers>): Example => ({ ...reviewersWho(will), keepsLoading: true })

/**
 * The account is set up before an approval is recorded. `given` runs last, so that it can change
 * what the first two steps have set, as `leavingFor` does with the exit address.
 */
const decided = (verdict: Verdict, given?: () => unknown): Example => ({
  given() {
    if (verdict === 'approved') approvedAccount()
    decide(APPLY_ID, verdict)
    given?.()
  },
})
const leavingFor = (exitUrl: string) => decided('rejected', () => Object.assign(reviewers, { exitUrl }))
const manyReasons = () => Object.assign(merchant, { rejectionReasons: MANY_REASONS })

/**
 * A larger `decideAt` puts the verdict off by more requests. `statementBoost` has to pass its
 * channel, since `routeDetail` adds the bank fields on that basis. `returnedWithoutPosition` and
 * `oldApp` keep an ordinary verdict and change the facts about the phone instead.
 */
export const examples: Examples = {
  BusinessLoanResult: {
    default: waiting({}),
    returned: waiting({ verdict: 'returned' }),
    rejected: waiting({ verdict: 'rejected' }),
    // The countdown sends eight requests, the detail page one. So the second "Refresh" always shows the verdict.
    noDecision: waiting({ decideAt: 10 }),
  },
  BusinessLoanResultDetail: {
    default: decided('approved'),
    firstApproval: { ...reviewersWho({ decideAt: 1 }), params: { channelEnum: CHANNEL_ENUM.CREDIT_APPROVAL } },
    underReview: reviewersWho({ decideAt: 2 }),
    returned: decided('returned', manyReasons),
    returnedWithoutPosition: decided('returned', () => Object.assign(facts, { hasPosition: false })),
    rejected: decided('rejected'),
    finallyRejected: decided('finallyRejected'),
    statementBoost: {
      ...reviewersWho({ decideAt: 2 }),
      params: { channelEnum: CHANNEL_ENUM.BANK_STATEMENT_INCREASE_AMOUNT, source: 'creditLimitRecord', needBack: true },
    },
    exitToScreen: leavingFor(linkTo('BusinessLoanPre')),
    exitToHostPage: leavingFor('/main/echat'),
    oldApp: decided('approved', () => Object.assign(facts, { version: '7.1.0' })),
  },
  BusinessLoanApproved: {
    default: decided('approved'),
    withoutButton: decided('approved', () => Object.assign(quirks, { hasBorrowButton: false })),
  },
  BusinessLoanReview: {
    default: { given: () => setApplication(BusinessLoanApplyStatus.CREDIT_REVIEW) },
    queryFailed: { given: () => Object.assign(quirks, { reviewRefusal: fail('FX000005', 'Please try again later.') }) },
  },
  BusinessLoanRejection: { default: decided('returned'), manyReasons: decided('returned', manyReasons) },
}
