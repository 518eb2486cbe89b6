/*
 * Answers the requests of the loan home from the loan book and prepares the example states of that
 * screen. For the loan tab, accounts become product cards through productOf, which joins headOf
 * and faceOf. For the repayment tab, repaymentOf turns accounts with open bills into rows of
 * debts, sorted by due date. Both replies go out through answer, which can put a failure in their
 * place. The functions in states change the book and the shared memory beforehand, and the
 * handlers read both afresh on each request.
 */
import { rnPrefix } from 'app/bridge/links'
import { ACCOUNT_TYPE } from 'app/constants'
import { formatLoanHomeAmount } from 'app/pages/loan/shared/amounts'
import { PRODUCT_STYLE_SIMPLE } from 'app/pages/loan/shared/constants'
import { accountTypeToLoanProduct } from 'app/pages/loan/shared/products'
import { firstDetail, nextAmountOf } from 'app/pages/loan/tabHome/model'
import { resetOnboardingSessionFlag } from 'app/pages/loan/tabHome/onboarding'
import type {
  LoanTabHomeData,
  LoanTabOutstandingInfo,
  LoanTabProduct,
  LoanTabRepaymentItem,
} from 'app/pages/loan/tabHome/service'
import { facts } from '../../host/facts'
import { onFreshStart } from '../../memory'
import type { Examples, Pages } from '..'
import { hasCredit } from '../businessLoan/account'
import { sum } from '../lists'
import { fail, ok, post, remember } from '../reply'
import {
  type Account,
  availableOn,
  book,
  currentBills,
  dueOf,
  loansOf,
  openBills,
  owedOn,
  repay,
  runningWaiver,
  standingOf,
} from './book'
import { multiLoanOffer, outstandingInfo, waiverInfoOn } from './homeData'
import { borrowed, members } from './members'
import { picture } from './showcase'
import { cardHolders } from './veltoPayAccount'

// Replies of the loan book for the loan home with two tabs.

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN, VELTO, KOVALO_CARD, MOBILE_INSTALLMENT } = ACCOUNT_TYPE

const FAILURES = { network: fail('GW000504', 'Gateway timeout'), service: fail('SL000500', 'Service busy') }
type Tab = 'loan' | 'repayment'

const memory = remember(() => ({
  asksForGuide: false,
  hasNotice: false,
  /** Each is used for one request. */
  failures: {} as Partial<Record<Tab, keyof typeof FAILURES>>,
}))
onFreshStart(resetOnboardingSessionFlag)

const link = (screen: string) => `${rnPrefix()}${screen}`

/**
 * Keyed by account type. headOf takes the title and the icon from here for both tabs, so a type
 * that appears in the book needs a row.
 */
const LOOKS: Record<number, [title: string, icon: string]> = {
  [CASH_LOAN]: ['Cash Loan', 'cash-icon'],
  [INSTALLMENT_LOAN]: ['Installment Loan', 'installment-icon'],
  [BUSINESS_LOAN]: ['Business Loan', 'business-icon'],
  [VELTO]: ['Velto', 'velto-icon'],
  [KOVALO_CARD]: ['VeltoPay', 'card-icon'],
  [MOBILE_INSTALLMENT]: ['Phone Financing', 'fact-airtime'],
}

function headOf({ accountType }: Account) {
  const [productTitle, icon] = LOOKS[accountType] ?? []
  // The dark icon is requested under the same name with "-dark" added, so cash-icon leads to
  // cash-icon and cash-icon-dark.
  const icons = { productIcon: picture(`${icon}`), productIconDark: picture(`${icon}-dark`) }
  return { accountType, loanProduct: accountTypeToLoanProduct(accountType), productTitle, ...icons }
}

/**
 * A type without a row gets no card links from productOf. The row for the business loan applies
 * only while hasCredit is false.
 */
const HOMES: Record<number, string> = {
  [VELTO]: 'LoanVelto',
  [KOVALO_CARD]: 'LoanKovaloCard',
  [BUSINESS_LOAN]: 'BusinessLoanPreEntry',
}

/**
 * Chooses the part of a product card that depends on the account's standing. The cases of the
 * switch return early, and the code below it handles every other standing.
 */
function faceOf(account: Account): LoanTabProduct {
  const { accountType } = account
  const offer = { amountTitle: 'Loanable Amount', amount: accountType === BUSINESS_LOAN ? 500_000_000 : 50_000_000 }
  const available = { amountTitle: 'Available Amount', amount: availableOn(account) }
  switch (standingOf(account)) {
    case 'needApply':
    // A declined member gets the same card as one who has never applied, so the reply does not
    // reveal the refusal.
    case 'declined': {
      const texts = { button: 'Get Money Now', subTitle: 'Apply in 3 minutes, no collateral', applySubTitle: 'Apply' }
      return {
        status: 'needApply',
        ...offer,
        ...texts,
        ...(accountType === BUSINESS_LOAN && { style: PRODUCT_STYLE_SIMPLE }),
      }
    }
    case 'underReview':
      return {
        status: 'assessment',
        ...offer,
        cardStatusTitle: 'In review',
        applyTitle: 'We are reviewing your application',
      }
    case 'frozen':
      return {
        status: 'frozen',
        ...available,
        cardStatusTitle: 'Frozen',
        subTitle: 'Repay your overdue bill to borrow again',
        button: 'Borrow',
      }
  }
  // Any open bill counts here, whether or not it is due yet.
  const owes = openBills(accountType).length > 0
  // With nothing left to borrow, enable becomes 0 while the card keeps its status. The rate is
  // rounded to two decimals and Number drops trailing zeros, so a daily rate of 0.005 becomes
  // "0.50" and then "0.5% daily".
  return {
    status: owes ? 'borrowed' : 'canBorrow',
    ...available,
    enable: available.amount ? 1 : 0,
    subTitle: `Repay in up to ${account.terms * account.termDays} days`,
    button: 'Borrow',
    rateTag: `${Number((account.dailyRate * 100).toFixed(2))}% daily`,
    ...(accountType === CASH_LOAN && {
      couponTitle: '₦500 off your interest',
      couponButton: 'Use',
      button2: 'Increase Limit',
      enable2: 1,
      jumpPath2: link('FinanceManager'),
    }),
    ...(accountType === INSTALLMENT_LOAN && {
      button2: 'Increase Limit',
      enable2: 1,
      jumpPath2: link(`LoanLimitCenter&accountType=${accountType}`),
      multiLoanInfo: owes ? { ...multiLoanOffer(account), badgeText: 'Multi-loan' } : undefined,
    }),
  }
}

function productOf(account: Account): LoanTabProduct {
  // hasCredit is asked only for the business loan, as the comparison before it stops the
  // expression for other types.
  const isMerchant = account.accountType === BUSINESS_LOAN && hasCredit()
  const home = isMerchant ? 'BusinessLoanCreditUseInfo' : HOMES[account.accountType]
  const isCreditLine = account.accountType === VELTO || account.accountType === KOVALO_CARD
  // The order of the spreads matters. faceOf comes last, so its style and enable replace the
  // defaults above it: a business loan to apply for changes from normal to the simple style, and
  // an open account with no available amount changes enable from 1 to 0. Cases that set neither
  // keep the defaults.
  return {
    ...headOf(account),
    style: isCreditLine ? PRODUCT_STYLE_SIMPLE : 'normal',
    productSubId: 1,
    enable: 1,
    ...(home && { iosLinkCard: link(home), androidLinkCard: link(home) }),
    ...faceOf(account),
  }
}

function outstanding(): LoanTabOutstandingInfo | undefined {
  // The fallback to an empty object lets a missing result take the same path as an empty account
  // list: first is undefined and the home reply carries no outstanding block.
  const { amount, subTitle, outstandingAccounts = [], waiverInfo } = outstandingInfo() ?? {}
  const [first] = outstandingAccounts
  if (!first) return undefined
  return {
    title: `${formatLoanHomeAmount(amount)} to repay`,
    subTitle: subTitle ?? `${outstandingAccounts.length} loans are open`,
    button: 'Repay',
    enable: 1,
    repaymentDate: first.repaymentDateStamp,
    outstandingAccounts,
    waiverInfo,
  }
}

/**
 * Phone financing is left out of the product cards, but repaymentOf does not filter it, so its
 * debts still appear in the repayment tab.
 */
const home = (): LoanTabHomeData => ({
  productContentInfo: book.accounts.filter(({ accountType }) => accountType !== MOBILE_INSTALLMENT).map(productOf),
  outstandingContentInfo: outstanding(),
  ...(memory.hasNotice && {
    notifyInfo: { title: 'Repay only in the Kovalo app. We never ask for your PIN.', icon: picture('fact-shield') },
    topAdvertisementId: '4F0A6C1E9B7D4E2A8C35D1B6E7F09A21',
    topAdvertisementIdIos: '8D2B7E40A1C94F6B9E53C0A7D4F18B62',
  }),
  topVMB: picture('velto-logo'),
  topVMBDark: picture('velto-logo-dark'),
  bottomVMB: picture('provided-by'),
  bottomVMBDark: picture('provided-by-dark'),
  showOnboarding: memory.asksForGuide,
  onboardingLight: ['onboarding-1', 'onboarding-2'].map(picture),
  onboardingDark: ['onboarding-1-dark', 'onboarding-2-dark'].map(picture),
})

/** The open debts of an account, with the oldest loan first. */
function repaymentOf(account: Account): LoanTabRepaymentItem[] {
  const { accountType, cardNo } = account
  if (!openBills(accountType).length) return []
  const detailList = loansOf(accountType).map(loan => {
    const due = accountType === KOVALO_CARD ? currentBills(accountType) : dueOf(loan)
    // A loan with nothing due shows its last bill instead, so the row still has a bill id and a
    // date. Both stay undefined for a loan without bills.
    const shown = due[0] ?? loan.bills.at(-1)
    // The current amount covers only the bills in due, the total amount all bills of the loan.
    // Payments count against the penalty first: with a penalty of 500 and 300 paid, 200 remains,
    // and with 700 paid the result stops at 0 instead of going negative.
    return {
      billId: shown?.billId,
      loanNo: loan.loanNo,
      currentCleared: !due.length,
      currentOutstandingAmount: sum(due, owedOn),
      totalOutstandingAmount: sum(loan.bills, owedOn),
      repaymentDateStamp: shown?.dueAt,
      unpaidPenalty: sum(due, ({ penalty, paid }) => Math.max(penalty - paid, 0)),
    }
  })
  // Built before the waiver is added, because nextAmountOf needs the finished item to work out the
  // amount that the waiver is applied to.
  const item = { ...headOf(account), cardNo, outstandingBillCount: openBills(accountType).length, detailList }
  const isWaived = runningWaiver()?.accountType === accountType
  return [{ ...item, waiverInfo: isWaived ? waiverInfoOn(nextAmountOf(item) ?? 0) : undefined }]
}

/**
 * An item without a date counts as 0 and therefore sorts before all dated ones.
 */
const dueAt = (item: LoanTabRepaymentItem) => firstDetail(item)?.repaymentDateStamp ?? 0

/**
 * The failure is deleted before the reply is returned, so a retry by the screen succeeds. Each tab
 * has its own entry, and a failure planned for one leaves the other alone. The data argument has
 * already been built by then, even if a failure replaces it.
 */
function answer(tab: Tab, data: object) {
  const failure = memory.failures[tab]
  delete memory.failures[tab]
  return failure ? FAILURES[failure] : ok(data)
}

export const handlers = [
  post('/api/scene-lending-product/loanTab/home', () => answer('loan', home())),
  post('/api/scene-lending-product/loanTab/repayment/aggregate', () =>
    answer('repayment', {
      repaymentList: book.accounts.flatMap(repaymentOf).sort((one, other) => dueAt(one) - dueAt(other)),
    }),
  ),
  post('/api/scene-lending-product/loanTab/onboarding/read', () => {
    // Later home replies then carry showOnboarding as false, until the guide example sets it
    // again.
    memory.asksForGuide = false
    return ok()
  }),
]

export const pages: Pages = { LoanTabHome: { Home_Source: 'finance_tab' } }

/**
 * Returns a function, so the loan and the failure are set up only when the example's given is
 * called, not when this module loads.
 */
const failing = (tab: Tab, failure: keyof typeof FAILURES) => () => {
  members.oneLoan()
  memory.failures[tab] = failure
}

const states = {
  ...members,
  // Changes the shared facts object in place, so other modules that hold it see the missing user
  // too.
  signedOut: () => Object.assign(facts, { user: undefined }),
  guide() {
    members.new()
    memory.asksForGuide = true
  },
  // The whole open sum is repaid before members.oneLoan runs. In the other order, the sum would
  // also take in any installment bills added by that call.
  repaidBefore() {
    borrowed(INSTALLMENT_LOAN, 3_000_000, -60)
    repay(INSTALLMENT_LOAN, sum(openBills(INSTALLMENT_LOAN), owedOn), 'RP2610240001')
    members.oneLoan()
  },
  allProducts() {
    members.severalLoans()
    cardHolders.twoBills()
    borrowed(MOBILE_INSTALLMENT, 18_000_000, 20)
    memory.hasNotice = true
  },
  waiverRunsOut() {
    members.waiver()
    // The time is read when the state is set up, which leaves ten seconds to watch the waiver end
    // on the screen.
    if (book.waiver) book.waiver.validUntil = Date.now() + 10_000
  },
  loanTabOffline: failing('loan', 'network'),
  loanTabRefused: failing('loan', 'service'),
  repaymentTabOffline: failing('repayment', 'network'),
  repaymentTabRefused: failing('repayment', 'service'),
}

/**
 * Every entry of states becomes an example under its own key, so a new state needs no further
 * registration.
 */
export const examples: Examples = {
  LoanTabHome: Object.fromEntries(Object.entries(states).map(([name, given]) => [name, { given }])),
}
