/*
 * Decides which agreements belong to a loan and opens them. The repayment option is the key to
 * much of it: it maps to a numeric deduction type, and that type picks the mandate's version, the
 * agreement's name and the matching offer of a plan. `onPressPolicy` combines this with the loan's
 * account, type and product, and passes the result to the agreement page as route parameters.
 */
import type { Navigation } from 'app/bridge'
import { ACCOUNT_TYPE, AgreementType, LOAN_PRODUCT, LOAN_TYPE, PRODUCT_TYPE } from 'app/constants'
import type { LoanDetail } from '../api/recordsService'

/** How a business loan is repaid: a part each day or week, or all on the due date. */
export type EarlyPayOption = 'original' | 'daily' | 'weekly'

/** One offer of a plan's `earlyDeductInfo`. */
export interface EarlyDeduct {
  /** 1 daily, 2 weekly. */
  earlyDeductType?: number
  /** For one period, in minor units. */
  earlyDeductAmount?: number
  earlyDeductRatio?: number
}

/**
 * Undefined stands for no early deduction, and the helpers below test for that. A new option has
 * to be added here and in the reverse mapping.
 */
export const getEarlyDeductTypeByEarlyPayOption = (option?: EarlyPayOption) =>
  option === 'daily' ? 1 : option === 'weekly' ? 2 : undefined

/**
 * Accepts text as well, so "2" gives weekly. Anything unknown, null included, falls back to the
 * due date.
 */
export const getEarlyPayOptionByEarlyDeductType = (type?: number | string): EarlyPayOption =>
  Number(type) === 1 ? 'daily' : Number(type) === 2 ? 'weekly' : 'original'

export const getDeductionAgreementTypeByEarlyPayOption = (option?: EarlyPayOption) =>
  getEarlyDeductTypeByEarlyPayOption(option) ? AgreementType.DEDUCTION_AGREEMENT_V2 : AgreementType.DEDUCTION_AGREEMENT

export const getLoanAgreementNameByEarlyPayOption = (option?: EarlyPayOption) =>
  getEarlyDeductTypeByEarlyPayOption(option) ? 'Loan Agreement and Auto-Debit Mandate' : 'Loan Agreement'

/**
 * True if at least one entry is daily or weekly. A value that is no list, an empty list and null
 * entries are tolerated.
 */
export const hasEarlyDeductInfo = (list: unknown): list is EarlyDeduct[] =>
  Array.isArray(list) && list.some(entry => getEarlyPayOptionByEarlyDeductType(entry?.earlyDeductType) !== 'original')

/** The offer for an option; undefined for the due date. */
export function earlyDeductOf(list: EarlyDeduct[] | undefined, option?: EarlyPayOption) {
  // For example, "weekly" becomes 2, which finds the first entry whose type is 2.
  const type = getEarlyDeductTypeByEarlyPayOption(option)
  return hasEarlyDeductInfo(list) ? list.find(entry => entry?.earlyDeductType === type) : undefined
}

/** The member's option if the plan offers it, otherwise the due date. */
export const offeredOptionOf = (list: EarlyDeduct[] | undefined, option: EarlyPayOption): EarlyPayOption =>
  earlyDeductOf(list, option) ? option : 'original'

/**
 * The order is that of the tabs: index 0 is the agreement and index 1 the mandate. The pairs from
 * `agreementsOf` follow the same order.
 */
export const AGREEMENT_TAB_TITLES = ['Loan Agreement', 'Direct Debit Mandate'] as const

/**
 * The option counts for business loans only; the other branches use the plain deduction agreement.
 */
function agreementsOf({ accountType, loanType, productSubId }: LoanDetail, option?: EarlyPayOption) {
  const { BORROW_CONTRACT, EXTENSION_CONTRACT, DEDUCTION_AGREEMENT } = AgreementType
  if (accountType === ACCOUNT_TYPE.BUSINESS_LOAN) {
    const agreementTypes = [BORROW_CONTRACT, getDeductionAgreementTypeByEarlyPayOption(option)]
    return { agreementTypes, accountType, loanProduct: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN }
  }
  const isOnInstallmentAccount = accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN
  // Extensions are settled before the product is looked at. One without an account type gets the
  // installment account's, yet counts as a cash loan, because only a received account type selects
  // the installment product.
  if (loanType === LOAN_TYPE.Extension) {
    return {
      agreementTypes: [EXTENSION_CONTRACT, DEDUCTION_AGREEMENT],
      accountType: accountType ?? ACCOUNT_TYPE.INSTALLMENT_LOAN,
      loanProduct: isOnInstallmentAccount ? LOAN_PRODUCT.INSTALLMENT_LOAN : LOAN_PRODUCT.CASH_LOAN,
    }
  }
  // One name indexes both tables, which keeps account type and product in step. A loan on account
  // type 7 with the installment product is therefore shown with the installment account's type.
  const product = productSubId === PRODUCT_TYPE.INSTALLMENT || isOnInstallmentAccount ? 'INSTALLMENT_LOAN' : 'CASH_LOAN'
  return {
    agreementTypes: [BORROW_CONTRACT, DEDUCTION_AGREEMENT],
    accountType: ACCOUNT_TYPE[product],
    loanProduct: LOAN_PRODUCT[product],
  }
}

/** Opens the agreements of an existing loan, on the mandate's tab. */
export function onPressPolicy(navigation: Pick<Navigation, 'navigate'>, loan?: LoanDetail, option?: EarlyPayOption) {
  // `Number` turns a missing amount into NaN, which is not above 0, so missing, zero and negative
  // amounts end here without navigating.
  if (!loan?.loanNo || !(Number(loan.loanAmount) > 0)) return
  const { loanNo, largeLoanTerm, loanType, loanAmount, repaymentDate, couponId, productSubId } = loan
  const { reductionWay, discountType, couponDiscountInfo, nominaValue } = loan
  // This `accountType` is the derived one and may differ from the loan's own, so it must not be
  // taken from `loan` above.
  const { agreementTypes, accountType, loanProduct } = agreementsOf(loan, option)
  navigation.navigate('AgreementCommonPage', {
    selectedTabIndex: 1,
    tabTitles: [...AGREEMENT_TAB_TITLES],
    agreementTypes,
    loanProduct,
    loanNo,
    contractInfo: {
      ...{ largeLoanTerm, loanType, loanAmount, repaymentDate, couponId, productSubId, accountType },
      ...{ reductionWay, discountType, couponDiscountInfo, nominaValue },
    },
  })
}
