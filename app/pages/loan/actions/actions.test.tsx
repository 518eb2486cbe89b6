/*
 * Checks where presses on the loan home lead: product buttons, repayments and due alerts, along
 * with the tap guard and two parsers of loosely written input. The actions run against a simulated
 * `host` that records opened pages, commands and events, and the tests compare those records with
 * the expected ones. The exact comparisons of pages assume that the record is empty when a case
 * starts.
 */
import type { Navigation } from 'app/bridge'
import { wait } from 'app/utils'
import { afterEach, expect, test, vi } from 'vitest'
import { host } from '../../../../simulator/testing'
import type { LoanHomeProduct, OutstandingAccount } from '../shared/homeModel'
import { MOBILE_INSTALLMENT_STANDALONE_PATH } from '../shared/mobileInstallmentHome'
import { tryBorrowPrepareAction } from './guards'
import { parseRnModuleLink } from './jumpLinks'
import { normalizePeriod } from './model'
import { onProductPrimaryAction } from './products'
import { actionDueAlertRepay, onAlertRepayNow, onOutstandingAmountAction, onOutstandingRepayAction } from './repay'

/**
 * An empty object is enough, as the results are read from `host`. Calling a method directly on it
 * would throw.
 */
const navigation = {} as Navigation
/**
 * Keeps what follows the last `=`, so a path ending in `rn_module_name=LoanRepayHome` becomes
 * `LoanRepayHome`, while `/i` stays as it is.
 */
const opened = () => host.pages.map(({ path, params }) => [path.split('=').at(-1), params])

// Puts back the clock that the guard test sets, even if that test fails, so that later tests do
// not run at a fixed time.
afterEach(() => vi.useRealTimers())

// Columns are the case, the product and the pages expected to open; an empty list means that the
// press opens nothing. The odd inputs are deliberate: spaces around a link are dropped, `+`
// becomes a space, a value keeps its second `=`, and the malformed `%` gives no parameters instead
// of an error.
test.each<[string, LoanHomeProduct, unknown[]]>([
  ['disabled', { enable: 0, status: 'frozen', androidLink: '/a' }, []],
  [
    'a credit line',
    { status: 'canBorrow', style: 'simple', accountType: 6, jumpType: '0', iosLink: '/i' },
    [['/i', {}]],
  ],
  ['a card link before the application', { status: 'needApply', accountType: 14, iosLinkCard: ' /c ' }, [['/c', {}]]],
  [
    'a business application',
    { status: 'needApply', accountType: 14, jumpPath: 'BusinessLoanPre', jumpParams: '?a=1+2&b=x=y' },
    [['BusinessLoanPre', { a: '1 2', b: 'x=y' }]],
  ],
  [
    'a frozen card',
    { status: 'frozen', accountType: 13, androidLink: 'unfreeze' },
    [['/common/webview', expect.objectContaining({ url: 'https://m-daily.kovalo.example/unfreeze' })]],
  ],
  ['under review', { status: 'underReview', androidLink: 'LoanCreditResult' }, [['LoanCreditResult', {}]]],
  ['declined without an application', { status: 'declined', accountType: 7, jumpPath: '/j' }, []],
  ['an unknown product', { status: 'canBorrow', accountType: 99, jumpPath: '/j', jumpParams: '%' }, [['/j', {}]]],
])('a press on a product: %s', (_, product, pages) => {
  onProductPrimaryAction(navigation, product)
  expect(opened()).toEqual(pages)
})

// Guards against treating 0 as missing: a fallback with `||` would send the amount of 500. The
// unusable `productSubId` of `x` becomes 1 in the command, but is reported unchanged in the event.
test('a balance of 0 is what can be borrowed, and the press is reported with its source', () => {
  const product = {
    status: 'canBorrow',
    accountType: 7,
    availableBalance: 0,
    amount: 500,
    productSubId: 'x',
    button: ' Go ',
  }
  onProductPrimaryAction(navigation, product, 'button', undefined, 'push')
  // Fields that are not listed are ignored, but the length of the array counts, so a second
  // command would fail the test.
  expect(host.commandsSent('credit/routeManager')).toMatchObject([
    { loanProduct: 'CASH_LOAN', availableBalance: 0, productSubId: 1 },
  ])
  expect(host.events).toMatchObject([
    { name: 'loan_product_button_click', record: { element_name: 'Go', module_name: 'Go', productSubId: 'x' } },
    { name: 'Old_Loan_Product_Borrow', record: { Home_Source: 'push' } },
  ])
})

const VELTO_PAGE = '/credit_score/ya_repay_activity'

// The three lists are the pages opened by the repay button, the amount and the alert, in that
// order. An empty card number blocks the button and the alert, yet the amount still opens the
// bill.
test.each<[OutstandingAccount, button: string[], amount: string[], alert: string[]]>([
  [{ accountType: 7 }, ['LoanRepayHome'], ['LoanOutstandingBill'], ['LoanRepayHome']],
  [{ accountType: 9, cardNo: '' }, [], ['LoanOutstandingBill'], []],
  [{ accountType: 14 }, ['LoanRepayHome'], ['LoanOutstandingBill'], []],
  [{ accountType: 6 }, [VELTO_PAGE], [VELTO_PAGE], [VELTO_PAGE]],
  [{ accountType: 13 }, ['KovaloCardRepaymentHome'], ['LoanKovaloCard'], []],
  [{ accountType: 11 }, ['LoanRepayHome'], [MOBILE_INSTALLMENT_STANDALONE_PATH], []],
  [{ accountType: 99 }, ['LoanRepayHome'], ['LoanOutstandingBill'], []],
])('where the debt on %o is repaid', async (fields, ...pages) => {
  // The row's fields come last so that they can replace the defaults, as the empty `cardNo` does.
  const outstandingAccounts = [{ billId: 5, cardNo: '62', billOutstandingAmount: 100, ...fields }]
  const pagesOf = async (action: () => void) => {
    // The record keeps growing over the three actions, so the pages already there are counted
    // first and skipped afterwards. The wait lets pages that open asynchronously arrive.
    const before = opened().length
    action()
    await wait(0)
    return opened().flatMap(([page], index) => (index < before ? [] : page))
  }
  // The awaits run one after another, which keeps the pages of one action out of the count of the
  // next.
  expect([
    await pagesOf(() => onOutstandingRepayAction(navigation, { outstandingAccounts })),
    await pagesOf(() => onOutstandingAmountAction(navigation, { outstandingAccounts })),
    await pagesOf(() => onAlertRepayNow(navigation, outstandingAccounts)),
  ]).toEqual(pages)
})

// One card leads to its own repayment page. Two lead to the mixed page, even when both objects are
// empty.
test.each([
  [
    { cashCardInfo: { cardNo: '62' } },
    'LoanRepayHome',
    { cardNo: '62', loanProduct: 'INSTALLMENT_LOAN', repayAllFlag: false },
  ],
  [{ veltoCardInfo: { cardNo: '66' } }, 'yacard/repaybill', { cardNo: '66', needAll: false }],
  [{ cashCardInfo: {}, veltoCardInfo: {} }, 'LoanRepayMix', {}],
])('a due alert repays %o', (info, page, params) => {
  host.facts.platform = 'ios'
  actionDueAlertRepay(navigation, info)
  expect(opened()).toEqual([[page, params]])
})

test('the guard drops a tap within a second, but not one after the clock was set back', () => {
  // The second is counted from the last accepted tap: 5999 is dropped, being 999 ms after 5000,
  // and 6000 passes because the dropped tap did not restart the wait. 2000 lies before the last
  // accepted tap and passes too.
  const accepted = [5000, 5999, 6000, 2000].filter(time => {
    const action = vi.fn()
    vi.setSystemTime(time)
    tryBorrowPrepareAction(action)
    return action.mock.calls.length
  })
  expect(accepted).toEqual([5000, 6000, 2000])
})

test('what the server writes loosely is read', () => {
  // `join` writes a missing value as an empty text, so the two commas at the end stand for `{}`
  // and `true`, which give no period. `map` also passes the index, which a second parameter of
  // `normalizePeriod` would receive.
  expect([7, 2.5, 9.999, ' 30 ', { value: 14 }, {}, true].map(normalizePeriod).join()).toBe('7,2.5,10,30,14,,')
  // `12` becomes a number, but `007` stays text because a number would lose its zeros. A key
  // without a value gives an empty text.
  expect(parseRnModuleLink('coreImpl/rn_host?rn_module_name=LoanRepayHome&billId=12&cardNo=007&x=')).toEqual({
    moduleName: 'LoanRepayHome',
    params: { billId: 12, cardNo: '007', x: '' },
  })
})
