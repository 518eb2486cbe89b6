import { rnPrefix } from 'app/bridge/links'
import { ACCOUNT_TYPE } from 'app/constants'
import { formatLoanHomeAmount } from 'app/pages/loan/shared/amounts'
import type { LoanHomeProduct, OutstandingAccount, OutstandingInfo } from 'app/pages/loan/shared/homeModel'
import { accountTypeToLoanProduct } from 'app/pages/loan/shared/products'
import { daysFromToday, formatLocalTime } from 'app/utils/time/dates'
import { sum } from '../lists'
import {
  type Account,
  applicationFor,
  availableOn,
  book,
  currentBills,
  openBills,
  owedOn,
  runningWaiver,
  standingOf,
} from './book'
import { DECLINED } from './credit'
import { applyIcons, loanFacts, lookOf } from './showcase'

// Replies of the loan book for the loan home.

const KINDS: Record<number, Parameters<typeof lookOf>[0]> = {
  [ACCOUNT_TYPE.CASH_LOAN]: 'cash',
  [ACCOUNT_TYPE.INSTALLMENT_LOAN]: 'installment',
  [ACCOUNT_TYPE.BUSINESS_LOAN]: 'business',
  [ACCOUNT_TYPE.KOVALO_CARD]: 'card',
  [ACCOUNT_TYPE.VELTO]: 'velto',
}

/** The links with which the host opens a screen of the layer. */
const screenLinks = (screen: string) => ({ jumpType: '6', iosLink: screen, androidLink: screen })

/** For a press on the card, outside its button. */
const cardLinks = (screen: string) => ({ iosLinkCard: rnPrefix() + screen, androidLinkCard: rnPrefix() + screen })

const UNFREEZE_LINKS = { iosLink: 'kovalo://finance/unfreeze', androidLink: '/credit_score/unfreeze_activity' }

/** The offer of another loan beside a running one. */
export const multiLoanOffer = (account: Account) => ({
  canBorrowMultiple: true,
  availableAmount: availableOn(account),
  remainingBorrowCount: 2,
  summaryText: 'You can take 2 more loans',
  ctaEnabled: true,
})

/** The style of an account's card, and its texts. */
function faceOf(account: Account): LoanHomeProduct & { style: string } {
  const kind = KINDS[account.accountType]
  const standing = standingOf(account)
  const isCreditLine = kind === 'velto' || kind === 'card'
  const terms = kind === 'business' ? { amount: 500_000_000 } : { amount: 50_000_000, extraInfoList: loanFacts }
  const offer = { amountTitle: 'Loanable Amount', subTitle: 'Max', ...terms }
  const available = { amountTitle: 'Available Amount', amount: availableOn(account) }
  switch (standing) {
    case 'needApply': {
      if (kind !== 'business') return { style: 'extraWithButton', status: standing, ...offer, button: 'Get Money Now' }
      const apply = { status: standing, button: 'Apply', isOtherLoan: true, ...screenLinks('BusinessLoanPreEntry') }
      return { style: 'buttonOnRightWithApply', ...apply }
    }
    case 'underReview': {
      const review = { applyIcon: applyIcons.pending, applyTitle: 'Your application is under review' }
      const { product, applyId } = applicationFor(account.accountType) ?? {}
      // The status of a merchant's own application is behind the business loan's entry.
      const result = screenLinks(
        applyId
          ? `LoanCreditResult&loanProduct=${product}&creditApplyId=${applyId}&submitData={}`
          : 'BusinessLoanPreEntry',
      )
      return { style: 'extraWithProcessing', status: standing, ...offer, ...review, ...result }
    }
    case 'declined': {
      const again = { applyIcon: applyIcons.declined, applyTitle: 'Declined. Tap to apply again', applyId: DECLINED }
      return { style: 'extraWithDeclined', status: standing, ...offer, ...again }
    }
    case 'frozen': {
      const frozen = { status: standing, cardStatusTitle: 'Frozen', ...available }
      if (isCreditLine) return { style: 'simpleWithFrozen', ...frozen, isOtherLoan: true }
      const subTitle = 'Repay your overdue bill to borrow again'
      return { style: 'buttonOnBottomWithFrozen', ...frozen, subTitle, button: 'Unfreeze', ...UNFREEZE_LINKS }
    }
  }
  const open = { status: 'canBorrow', ...available }
  if (isCreditLine) {
    const screen = kind === 'card' ? 'LoanKovaloCard' : 'LoanVelto'
    return { style: 'simple', ...open, productSubTitle: 'Available', isOtherLoan: true, ...screenLinks(screen) }
  }
  const loan = {
    ...open,
    ...(!available.amount && { status: 'borrowed', enable: 0 }),
    button: 'Borrow',
    subTitle: `Daily interest <span style="color:#FF9900">${Number((account.dailyRate * 100).toFixed(2))}%</span>`,
  }
  if (kind === 'cash') {
    return { style: 'buttonOnRight', ...loan, period: String(account.termDays), periodSubTitle: 'days' }
  }
  return {
    style: kind === 'business' ? 'expanded' : 'buttonOnBottom',
    ...loan,
    ...(kind === 'business' && cardLinks('BusinessLoanCreditUseInfo')),
    topTitle: `Pay back in up to ${account.terms} months`,
    ...(available.amount && openBills(account.accountType).length ? { multiLoanInfo: multiLoanOffer(account) } : {}),
  }
}

/** Financed phones have their own home. */
export const productCards = (): LoanHomeProduct[] =>
  book.accounts.flatMap(account => {
    const { accountType } = account
    const kind = KINDS[accountType]
    if (!kind) return []
    const face = faceOf(account)
    const loanProduct = accountTypeToLoanProduct(accountType)
    return { accountType, loanProduct, productSubId: 1, enable: 1, ...lookOf(kind, face.style), ...face }
  })

/** One row for each account with a debt, the most urgent first. */
export const outstandingAccounts = (): OutstandingAccount[] =>
  book.accounts
    .flatMap(({ accountType, cardNo }) => {
      const bills = currentBills(accountType)
      const kind = KINDS[accountType]
      if (!bills[0]) return []
      return {
        accountType,
        cardNo,
        loanProduct: accountTypeToLoanProduct(accountType),
        productTitle: kind ? lookOf(kind, '').productTitle : 'Phone Financing',
        billId: bills[0].billId,
        outstandingBillCount: bills.length,
        billOutstandingAmount: sum(bills, owedOn),
        penalty: sum(bills, bill => Math.max(bill.penalty - bill.paid, 0)),
        repaymentDateStamp: bills[0].dueAt,
      }
    })
    .sort((one, other) => one.repaymentDateStamp - other.repaymentDateStamp)

function dueLines({ repaymentDateStamp, penalty }: OutstandingAccount) {
  const days = daysFromToday(repaymentDateStamp, Date.now()) ?? 0
  const inDays = `${Math.abs(days)} ${Math.abs(days) > 1 ? 'Days' : 'Day'}`
  if (days < 0) {
    const fee = `Includes a late fee of ${formatLoanHomeAmount(penalty)}`
    return { style: 'delay', subTitle: `Overdue ${inDays}`, subTitle2: fee }
  }
  const subTitle = `Due Date ${formatLocalTime(repaymentDateStamp, 'MMM DD')}`
  if (!days) return { style: 'today', subTitle, subTitle2: '(Today)' }
  return { style: days > 3 ? 'outDays' : 'inDays', subTitle, subTitle2: `(in ${inDays})` }
}

/** The running waiver in the format of the replies, for this debt. */
export function waiverInfoOn(owed: number) {
  const waiver = runningWaiver()
  if (!waiver) return undefined
  const saved = formatLoanHomeAmount(waiver.amount)
  return {
    waiverType: waiver.type,
    waiverEnable: true,
    originalOutstandingAmount: owed,
    currentOutstandingAmount: Math.max(owed - waiver.amount, 0),
    waiverAmount: waiver.amount,
    validUntil: waiver.validUntil,
    badgeText: `Save ${saved}`,
    amountLabel: 'Pay only',
    summaryText: `Settle today and we waive ${saved}.`,
  }
}

/** Undefined if there are no debts. */
export function outstandingInfo(): OutstandingInfo | undefined {
  const accounts = outstandingAccounts()
  if (!accounts[0]) return undefined
  const amount = sum(accounts, account => account.billOutstandingAmount ?? 0)
  const due = dueLines(accounts[0])
  return {
    ...(accounts.length > 1 ? { style: due.style } : due),
    title: accounts.length > 1 ? 'Total Outstanding' : 'Amount to Repay',
    amount,
    button: 'Repay',
    enable: 1,
    outstandingAccounts: accounts,
    waiverInfo: waiverInfoOn(amount),
  }
}
