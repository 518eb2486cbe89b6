import RNBridge from 'app/bridge'
import { pageToScreen } from 'app/bridge/links'
import { ACCOUNT_TYPE } from 'app/constants'
import { isIOS } from 'design-kit'
import { MOBILE_INSTALLMENT_STANDALONE_PATH, navigateToMobileInstallmentHome } from '../shared/mobileInstallmentHome'
import { type AccountType, resolveAccountType, resolveLoanProduct } from '../shared/products'

/** The debt on an account, as the loan homes list it. */
export interface Debt {
  accountType?: number
  loanProduct?: string
  cardNo?: string
  billId?: number | string
  outstandingBillCount?: number
}

type Press = (debt: Debt) => unknown

/** The pages that a debt opens. The host opens them all, so the functions need no `navigation`. */
interface DebtPages {
  /** Opened by "Repay". */
  repay: Press
  /** Opened by a tap on the amount: lists what it consists of. */
  bill: Press
  /** The same two for the cards of the repayment tab. */
  tabRepay: Press
  tabBill: Press
  /** Each loan on the account has its own bills, and is repaid on its own. */
  isRepaidByLoan?: true
}

const openRepayment: Press = debt =>
  pageToScreen('LoanRepayHome', {
    billId: debt.billId ?? 0,
    cardNo: debt.cardNo ?? '',
    loanProduct: resolveLoanProduct(debt),
  })

const openBill: Press = ({ billId = 0, cardNo, accountType, loanProduct }) =>
  pageToScreen('LoanOutstandingBill', { billId, cardNo, accountType, loanProduct })

/** The page would be empty without `billId` and `cardNo`. */
const whenNamed =
  (press: Press): Press =>
  debt =>
    (debt.billId ?? '') !== '' && debt.cardNo && press(debt)

const LOAN: DebtPages = {
  repay: whenNamed(openRepayment),
  bill: openBill,
  tabRepay: whenNamed(openRepayment),
  tabBill: whenNamed(openBill),
  isRepaidByLoan: true,
}

/** The credit line is repaid on a page of the host. */
export const openVeltoRepayment = (ios: object, android: object) =>
  isIOS()
    ? RNBridge.navigateToPage('yacard/repaybill', ios)
    : RNBridge.navigateToPage('/credit_score/ya_repay_activity', android)

export const androidVeltoBill = ({ cardNo = '', billId = '' }: Debt) => ({
  ya_repay_card_no: cardNo,
  ya_repay_bill_id: billId,
  ya_repay_order_no: '',
})

export const goVeltoRepay = (debt: Debt) =>
  openVeltoRepayment({ billID: debt.billId, loanProduct: debt.loanProduct }, androidVeltoBill(debt))

const openVelto = () => pageToScreen('LoanVelto')

/** Bill 0 means all bills of the card. */
const openCardRepayment: Press = ({ billId = 0, cardNo = '', outstandingBillCount = 0 }) =>
  pageToScreen('KovaloCardRepaymentHome', { billId: outstandingBillCount > 1 ? 0 : billId, cardNo, billedFlag: false })

const openCardBills: Press = ({ billId, outstandingBillCount = 0 }) => {
  if (outstandingBillCount > 1) pageToScreen('KovaloCardMultiTerms', { billedFlag: true })
  else if (billId) pageToScreen('KovaloCardRepayment', { billId })
}

/** Only Android lists phones on the repayment tab. */
const openPhone = () => RNBridge.navigateToPage(MOBILE_INSTALLMENT_STANDALONE_PATH)

const PAGES: Record<number, DebtPages | undefined> = {
  [ACCOUNT_TYPE.CASH_LOAN]: LOAN,
  [ACCOUNT_TYPE.INSTALLMENT_LOAN]: LOAN,
  [ACCOUNT_TYPE.BUSINESS_LOAN]: { ...LOAN, repay: openRepayment },
  [ACCOUNT_TYPE.VELTO]: { repay: goVeltoRepay, bill: goVeltoRepay, tabRepay: openVelto, tabBill: openVelto },
  [ACCOUNT_TYPE.KOVALO_CARD]: {
    repay: openCardRepayment,
    bill: () => pageToScreen('LoanKovaloCard'),
    tabRepay: debt => openCardRepayment(debt.outstandingBillCount ? { ...debt, billId: 0 } : debt),
    tabBill: openCardBills,
  },
  [ACCOUNT_TYPE.MOBILE_INSTALLMENT]: {
    repay: openRepayment,
    bill: () => navigateToMobileInstallmentHome(),
    tabRepay: openPhone,
    tabBill: openPhone,
  },
} satisfies Record<AccountType, DebtPages>

/** For an account of a type that this version does not know. */
const OTHER: DebtPages = { repay: openRepayment, bill: openBill, tabRepay: whenNamed(openRepayment), tabBill() {} }

const pagesOf = (debt: Debt) => PAGES[resolveAccountType(debt) ?? 0] ?? OTHER

export const openDebt = (page: 'repay' | 'bill' | 'tabRepay' | 'tabBill', debt: Debt) => void pagesOf(debt)[page](debt)

export const isRepaidByLoan = (debt: Debt) => !!pagesOf(debt).isRepaidByLoan
