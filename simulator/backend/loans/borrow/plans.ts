/*
 * Serves the borrow screens up to the order: who may borrow, which plans an amount has, and what
 * is shown on leaving. The standing of an account comes from the book, its plans from pricing, and
 * the notices from a small shared state that the examples fill. Plans are requested by card
 * number, the other checks by account type. Refusals of the order itself are set here, but given
 * by the withdraw handler through the shared orders state.
 */
import { ACCOUNT_TYPE, LOAN_PRODUCT, PRODUCT_TYPE, staticFile } from 'app/constants'
import type { BorrowConfig, CardLoanItem, DiscountWish } from 'app/pages/loan/borrow/service'
import { accountTypeToLoanProduct } from 'app/pages/loan/shared/products'
import { facts } from '../../../host/facts'
import type { Examples, Pages } from '../..'
import { fail, ok, post, remember } from '../../reply'
import { type Account, accountOf, availableOn, book, isOverdue, newAccount, standingOf } from '../book'
import { members } from '../members'
import { orders } from './orders'
import { BORROW_ALL, leastOn, offers, PRODUCTS, priceGroups, pricePlan } from './pricing'

// The requests of the borrow screens before the order.

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN } = ACCOUNT_TYPE

/**
 * Only the examples change these values; the handlers read them.
 */
const borrowing = remember(() => ({
  hasExpired: false,
  /** The part of the limit that is temporary, and needs the addendum. */
  temporaryLimit: 0,
  /** Merged over the reply of `canBorrow`. */
  notices: {} as BorrowConfig,
  remindsMerchant: false,
}))

/**
 * Says whether an account can borrow, and between which amounts. A bar is part of a successful
 * reply: the message explains it and can is false.
 */
function standingFor(account: Account) {
  const { accountType, cardNo } = account
  // Looks at the loans of the whole book, so an overdue cash bill also blocks the installment
  // account.
  const hasArrears = book.loans.some(({ bills }) => bills.some(isOverdue))
  // Less than the minimum counts as nothing: a cash account with 40,000 left is used up, since it
  // lends from 50,000.
  const isUsedUp = availableOn(account) < leastOn(account)
  // Arrears come first, because they block borrowing even when there is room in the limit.
  const msg = hasArrears ? 'Please repay your overdue loan first' : isUsedUp ? 'You have used up your limit' : undefined
  return {
    ...{ can: !msg, msg, accountType, cardNo },
    minLoanAmt: leastOn(account),
    maxLoanAmt: availableOn(account),
    productSubIdList: PRODUCTS[accountType]?.map(([productSubId]) => productSubId),
  }
}

const byCard = (cardNo?: string) => book.accounts.find(account => account.cardNo === cardNo)

const NOT_ACTIVE = fail('VL000420', 'This loan account is not active')

/**
 * The position gives the reason id, counted from 1, so a new reason belongs at the end.
 */
const REASONS = ['The interest is too high', 'The amount is too low', 'The term is too short', 'I was only looking']

export const handlers = [
  post('/api/velto-service/v3/velto/canBorrowAll', () => {
    // The business account is not offered here; it is asked for by its type through canBorrow.
    const accounts = [CASH_LOAN, INSTALLMENT_LOAN].flatMap(accountType => accountOf(accountType) ?? [])
    // Accounts that are open but barred stay in the list with their message, so the failure below
    // means that no account is open.
    const items = accounts.filter(account => standingOf(account) === 'open').map(standingFor)
    return items.length ? ok({ items }) : NOT_ACTIVE
  }),
  post<{ accountType: number }>('/api/velto-service/v3/velto/canBorrow', ({ body }) => {
    const account = accountOf(body.accountType)
    // Expiry comes before anything about the account, so it is reported even for a type that the
    // member does not have.
    if (borrowing.hasExpired) return fail('VB000129', 'Please apply for a new credit assessment to borrow again.')
    // Must stay ahead of the general check below to give a frozen account its own message.
    if (account?.standing === 'frozen') return fail('VB000130', 'Repay your overdue bill to use your credit again.')
    // The notices are spread last, so an example can replace fields of the standing as well as add
    // to them.
    return account && standingOf(account) === 'open'
      ? ok({ ...standingFor(account), ...borrowing.notices })
      : NOT_ACTIVE
  }),
  post<DiscountWish & { cardLoanItems: CardLoanItem[] }>('/api/velto-service/v4/velto/repayment-plans', ({ body }) => {
    const { cardLoanItems = [] } = body
    // One unknown card refuses the whole request. An empty list passes and gives an empty list of
    // plans.
    if (!cardLoanItems.every(({ cardNo }) => byCard(cardNo))) return NOT_ACTIVE
    const groups = cardLoanItems.flatMap(({ cardNo, loanAmount }) => {
      // The check above has already found each card; the empty branch satisfies the types.
      const account = byCard(cardNo)
      return account ? priceGroups(account, loanAmount, body) : []
    })
    // If there is an installment account, the cash account has no plans in terms.
    return ok({ repayPlanAndCouponList: groups.filter(group => group.productSubId !== PRODUCT_TYPE.INSTALLMENT) })
  }),
  post<DiscountWish & CardLoanItem>('/api/velto-service/v4/velto/repayment-plan', ({ body }) => {
    const { cardNo, loanAmount = 0 } = body
    const account = byCard(cardNo)
    if (!account) return NOT_ACTIVE
    // The temporary part is used last. With 80,000,000 available, of which 50,000,000 is
    // temporary, an amount above 30,000,000 needs it. An amount that the account does not lend
    // still gets a reply, with no plans in it.
    return ok({
      accountType: account.accountType,
      loanProduct: accountTypeToLoanProduct(account.accountType),
      useTempQuota: loanAmount > availableOn(account) - borrowing.temporaryLimit,
      repayPlanAndCouponList: priceGroups(account, loanAmount, body),
    })
  }),
  post('/api/velto-service/v3/velto/borrowAllDiscountConfig', () =>
    ok({ ifMatchTag: offers.hasBorrowAllDiscount, discountLimit: BORROW_ALL.limit }),
  ),
  post('/api/velto-service/mainLoan/coupon/borrowList', () => ok(offers.coupons)),
  post<{ loanAmount: number; loanDays: number; totalInterest: number }>(
    '/api/velto-service/v3/velto/queryBetterLoan',
    ({ body: { loanAmount = 0, loanDays = 0, totalInterest = 0 } }) => {
      const account = accountOf(INSTALLMENT_LOAN)
      // Terms are months of 30 days: 90 days make 3 terms.
      const loanTerm = loanDays / 30
      // A loan shorter than two months, or below the installment minimum, gets no better offer.
      if (!account || loanTerm < 2 || loanAmount < leastOn(account)) return ok({ hasBetterOption: false })
      // The empty wish lets the first valid coupon count, so the offered interest may already be
      // discounted.
      const { interestSum = 0 } = pricePlan(account, loanAmount, { terms: loanTerm, termDays: 30 }, {})
      // The saving is measured against the interest sent by the screen: 900,000 there and 600,000
      // here give 300,000.
      return ok({
        ...{ hasBetterOption: true, accountType: INSTALLMENT_LOAN, loanAmount, loanDays, loanTerm },
        savedAmount: totalInterest - interestSum,
        interestDailyRate: account.dailyRate,
        totalInterest: interestSum,
      })
    },
  ),
  post('/api/velto-service/mainLoan/nonBorrowReason/query', () =>
    ok({ showFlag: true, reasonList: REASONS.map((reasonDesc, index) => ({ reasonId: index + 1, reasonDesc })) }),
  ),
  post('/api/velto-service/mainLoan/nonBorrowReason/submit', () => ok()),
  post('/api/sme-bff-product/merchant/loan/remainUserInfo', () =>
    ok({
      need: borrowing.remindsMerchant,
      businessValidation: {
        title: 'Your funds are ready',
        message: 'Borrow now, and the money is in your account within a minute.',
        picture: staticFile('loan/cards/coin.png'),
        jumpBtnIosLink: 'coreImpl/rn_host?rn_module_name=Questionnaire',
        jumpBtnAndroidLink: 'arouter://coreImpl/rn_host?rn_module_name=Questionnaire',
      },
    }),
  ),
]

/** The host stores the last change of a limit: iOS in its storage; on Android a command returns the same. */
function raised(account: Account | undefined, by: number, more: object = {}) {
  // Writes the note of a raise and leaves the account as it is. A limit of 38,000,000 raised by
  // 5,000,000 is stored with 33,000,000 as the value before.
  const curValue = account?.limit ?? 0
  // Stored as text, so whoever reads it has to parse it.
  facts.storage.quotaChange = JSON.stringify({ curValue, beforeValue: curValue - by, ...more })
}

/**
 * An example for a merchant. The member is switched first, so that the given step can look up the
 * business account.
 */
const merchant = (given?: () => unknown) => ({
  params: { accountType: BUSINESS_LOAN },
  given() {
    members.merchant()
    given?.()
  },
})

/**
 * Prepares a refusal for the order. The standing and the plans still answer as usual, so the
 * screen works until the order is sent.
 */
const refusing = (code: string, message: string) => ({
  given: () => Object.assign(orders, { refusal: fail(code, message) }),
})

/**
 * Shared by both borrow screens. The first entry bars the accounts beforehand, the other two fail
 * at the order.
 */
const REFUSALS = {
  noAccountMayBorrow: { given: members.overdue },
  unsettledCardBill: refusing('FOUND_YA_CARD_UN_SETTLED_BILL', 'Please repay your Velto bill before you borrow.'),
  oops: refusing('HIGH_NET_WORTH_BORROW_ERROR', 'This offer is no longer available. Please contact your manager.'),
}

export const pages: Pages = {
  LoanBorrowVeltoLoan: { accountType: INSTALLMENT_LOAN, loanAmount: 6_000_000 },
  LoanBorrowHome: { accountType: INSTALLMENT_LOAN },
}

export const examples: Examples = {
  LoanBorrowVeltoLoan: {
    cashOnly: {
      params: { accountType: CASH_LOAN },
      // The account is made when the example starts, and replaces the whole list, so no
      // installment account remains to choose.
      given: () => Object.assign(book, { accounts: [newAccount(CASH_LOAN)] }),
    },
    ...REFUSALS,
  },
  LoanBorrowHome: {
    cash: { params: { accountType: CASH_LOAN } },
    raisedLimit: { given: () => raised(accountOf(INSTALLMENT_LOAN), 5_000_000) },
    creditExpiresSoon: {
      given() {
        borrowing.notices = { validityPeriod: 180, daysUntilValidityExpiry: 5, creditReevaluationAdvanceDays: 7 }
      },
    },
    business: merchant(),
    temporaryQuota: merchant(() => {
      // The temporary part and the stored raise are separate values, and must be kept equal for
      // the screens to agree.
      borrowing.temporaryLimit = 50_000_000
      raised(accountOf(BUSINESS_LOAN), 50_000_000, {
        remainingDays: 21,
        loanProduct: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
      })
    }),
    increaseOffer: merchant(() => {
      const increaseAmountDto = {
        title: 'Raise your limit',
        message: 'Add your bank statement, and get up to ₦5,000,000.',
        picture: staticFile('loan/cards/coin.png'),
      }
      // Replaces the notices as a whole, so other notices have to be set in the same object.
      borrowing.notices = { isIncreaseAmount: true, increaseAmountDto }
    }),
    remindsOnLeaving: merchant(() => Object.assign(borrowing, { remindsMerchant: true })),
    expired: { given: () => Object.assign(borrowing, { hasExpired: true }) },
    frozen: { params: { accountType: CASH_LOAN }, given: members.frozen },
    ...REFUSALS,
  },
}
