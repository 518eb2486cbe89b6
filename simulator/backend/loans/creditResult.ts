/*
 * Decides what becomes of a submitted loan application, and prepares the states in which its
 * result page can be opened. A status request finds the application stored in credit.ts, counts
 * down the undecided replies, then turns the verdict into a final status. An approval also finds
 * or creates the account in the book and builds the offer from it. The examples work on the same
 * shared state: given() adds a pending application and picks the verdict that the next status
 * request applies.
 */
import { ACCOUNT_TYPE, APPLY_STATUS, LOAN_PRODUCT, staticFile } from 'app/constants'
import { loanProductToAccountType } from 'app/pages/loan/shared/products'
import { DAY } from 'app/utils'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { sysConfigs } from '../businessLoan/sysConfig'
import { fail, ok, post, remember } from '../reply'
import { accountOf, book, newAccount } from './book'
import { credit, findApplication } from './credit'
import { borrowed, members } from './members'
import { preCheck } from './preCheck'

/**
 * 'refused' ends as FAILED and 'review' stays PENDING. 'granted' and 'migrating' both end as
 * ACTIVE; the latter only adds the migration fields to the offer.
 */
type Verdict = 'granted' | 'refused' | 'review' | 'migrating'

/** The result of a submitted application, and how many replies are still undecided. */
export const decisions = remember(() => ({ verdict: 'granted' as Verdict, readsLeft: 2 }))

const RAISE = 7_000_000

/**
 * Finds the product's account or creates one, so callers can rely on an account that is in the
 * book. A product without an account type of its own counts as a cash loan.
 */
function accountFor(product: string) {
  const accountType = (loanProductToAccountType(product) ?? ACCOUNT_TYPE.CASH_LOAN) as Parameters<typeof newAccount>[0]
  const account = accountOf(accountType) ?? newAccount(accountType)
  // The check keeps an account that is already listed from being added twice.
  if (!book.accounts.includes(account)) book.accounts.unshift(account)
  return account
}

/**
 * Goes through accountFor, so the first approved reply also opens the account if there was none.
 * The longest duration is a product: 3 terms of 30 days give a maxLoanDay of 90.
 */
function offerFor(product: string) {
  const { accountType, limit, terms, termDays } = accountFor(product)
  return {
    accountType,
    creditLimit: limit,
    productSubId: 1,
    maxLoanDay: terms * termDays,
    veltoCashRiskLevel: { term: terms, termSpan: termDays, termSpanUnit: 'D' },
    installmentLoanInfo: { cashExampleAmount: 500_000, cashMinInterestRate: 0.003 },
    ...(decisions.verdict === 'migrating' && {
      migrateFlag: true,
      migrateUrl: 'https://bank.kovalo.example/cash/welcome',
    }),
  }
}

export const handlers = [
  // A raise is decided at once.
  post<{ applyId: string }>('/api/cfront/yacard/queryRaiseAmount', ({ body }) => {
    const application = findApplication(body.applyId)
    if (!application) return fail('CL000404', 'We cannot find this application')
    const account = accountFor(application.product)
    // Only the first query adds the raise: a limit of 3,000,000 becomes 10,000,000 and stays there
    // when the page asks again. This has to run before the next line, which marks the application
    // as ACTIVE.
    if (application.status !== APPLY_STATUS.ACTIVE) account.limit += RAISE
    Object.assign(application, { status: APPLY_STATUS.ACTIVE, isRaise: true })
    return ok({ applyStatus: application.status, creditLimit: account.limit })
  }),
  post<{ applyId: string }>('/api/cfront/cashLoan/queryApplyStatusV2', ({ body }) => {
    const application = findApplication(body.applyId)
    if (!application) return fail('CL000404', 'We cannot find this application')
    if (application.status === APPLY_STATUS.PENDING) {
      // Starting from 2, the first two reads reply that the application is pending and the third
      // one goes on to the verdict.
      if (decisions.readsLeft-- > 0) return ok({ applyStatus: APPLY_STATUS.PENDING, checkStatus: 1 })
      // The stored status stays PENDING, so later reads end here as well. The checkStatus of 0
      // tells this reply from those of the countdown.
      if (decisions.verdict === 'review') return ok({ applyStatus: APPLY_STATUS.PENDING, checkStatus: 0 })
      application.status = decisions.verdict === 'refused' ? APPLY_STATUS.FAILED : APPLY_STATUS.ACTIVE
      // The deciding read has taken the counter below zero, so the next application needs a fresh
      // countdown.
      decisions.readsLeft = 2
    }
    // Read after the decision, so that the deciding request already reports the new status.
    const { status: applyStatus, product } = application
    return ok({
      applyStatus,
      ...(applyStatus === APPLY_STATUS.ACTIVE ? offerFor(product) : { applyRespCode: 'RISK_0007' }),
    })
  }),
]

const RESULT_CONFIG = {
  image: staticFile('loan/credit/icon_failed.png'),
  title: 'Sorry, your application was not approved',
  subtitle: 'These steps raise your chances next time',
  description: [
    { image: staticFile('loan/credit/activity.png'), text: 'Take your customers’ payments with Kovalo' },
    { image: staticFile('loan/credit/coin.png'), text: 'Keep a balance or savings with us' },
    { image: staticFile('loan/credit/installment.png'), text: 'Repay every bill on time' },
  ],
}

// Registered when this module loads. The configuration travels as a JSON string, not as an object.
sysConfigs.NG_KOVALO_BUSINESS_LOAN_RESULT_CONFIG = () => ({ keyValueJson: JSON.stringify(RESULT_CONFIG) })

/**
 * New applications in credit.ts are numbered from 40 upwards, so this fixed id cannot clash with
 * theirs.
 */
const creditApplyId = 'CA2606180007'

export const pages: Pages = {
  LoanCreditResult: { loanProduct: LOAN_PRODUCT.CASH_LOAN, creditApplyId, submitData: '{}' },
}

/** A member who does not have the product yet. The installment loan is offered to members with a cash loan. */
export function beApplicantFor(product: string) {
  // For the installment loan, only that account is removed and the member's other accounts stay.
  if (product !== LOAN_PRODUCT.INSTALLMENT_LOAN) return members.new()
  book.accounts = book.accounts.filter(({ accountType }) => accountType !== ACCOUNT_TYPE.INSTALLMENT_LOAN)
}

function applied(loanProduct: string, verdict: Verdict, params: object = {}, more?: () => unknown) {
  return {
    params: { loanProduct, creditApplyId, submitData: '{}', ...params },
    given() {
      // The presence of the key decides, not its value.
      const isRaise = 'raiseAmountData' in params
      // A raise builds on what the member has already, so their accounts are left alone.
      if (!isRaise) beApplicantFor(loanProduct)
      credit.applications.push({
        applyId: creditApplyId,
        product: loanProduct,
        status: APPLY_STATUS.PENDING,
        told: [],
        isRaise,
      })
      // With no reads left, the first status request gets the verdict at once.
      Object.assign(decisions, { verdict, readsLeft: 0 })
      // Runs last so that it can override the lines above: the waiting example sets readsLeft from
      // 0 to 20 and gets 20 pending replies.
      more?.()
    },
  }
}

const { CASH_LOAN, INSTALLMENT_LOAN, KOVALO_BUSINESS_LOAN } = LOAN_PRODUCT
const raise = { submitData: '', raiseAmountData: '{}' }

export const examples: Examples = {
  LoanCreditResult: {
    // If the network or the record is missing, the page waits for a minute.
    default: { ...applied(CASH_LOAN, 'granted'), keepsLoading: true },
    waiting: {
      ...applied(CASH_LOAN, 'granted', {}, () => Object.assign(decisions, { readsLeft: 20 })),
      keepsLoading: true,
    },
    withoutPlan: applied(CASH_LOAN, 'granted', {}, () => borrowed(ACCOUNT_TYPE.VELTO, 500_000, 16)),
    jointOpening: applied(CASH_LOAN, 'granted', { duelOpen: true }),
    refused: applied(CASH_LOAN, 'refused'),
    installment: applied(INSTALLMENT_LOAN, 'granted'),
    installmentOlderLook: applied(INSTALLMENT_LOAN, 'granted', {}, () => Object.assign(facts, { version: '7.9.0' })),
    installmentRefused: applied(INSTALLMENT_LOAN, 'refused'),
    highValue: applied(INSTALLMENT_LOAN, 'granted', { isHighValueIncrease: true }),
    highValueRefused: applied(INSTALLMENT_LOAN, 'refused', { isHighValueIncrease: true }),
    raise: applied(INSTALLMENT_LOAN, 'granted', raise, () => {
      // Computed when the example is set up, so the temporary limit has seven days left from that
      // moment.
      preCheck.temporary = { tempQuota: 2_000_000, tempQuotaExpirationDate: Date.now() + 7 * DAY }
    }),
    raiseRefused: applied(INSTALLMENT_LOAN, 'refused', raise),
    business: applied(KOVALO_BUSINESS_LOAN, 'granted'),
    businessRefused: applied(KOVALO_BUSINESS_LOAN, 'refused'),
    underReview: applied(CASH_LOAN, 'review'),
    migrating: applied(CASH_LOAN, 'migrating'),
  },
}
