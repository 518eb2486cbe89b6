/*
 * Opens the destinations of the loan homes' menu: the service entry by a host path, the records
 * and coupons as screens, and the loan agreement, with two agreement types under one title, in the
 * common agreement page.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToScreen } from 'app/bridge/links'
import { AgreementType, LOAN_PRODUCT } from 'app/constants'
import { openAgreementCommonPage } from '../components/ProtocolView'

// UNCONFIRMED(host): where the menu of the loan homes leads.

export const onLoanHomeServiceAction = () => RNBridge.navigateToPage('/main/echat')

/**
 * `_navigation` is accepted but not read, as in the handlers below.
 */
export const onLoanHomeLoanRecordsAction = (_navigation: Navigation) => pageToScreen('LoanBorrowRecords')

export const onLoanHomeRepaymentRecordsAction = (_navigation: Navigation) => pageToScreen('LoanRepaymentRecords')

export const onLoanHomeCouponsAction = (_navigation: Navigation) => pageToScreen('Coupon')

export const onLoanHomeLoanAgreementAction = (_navigation: Navigation) =>
  openAgreementCommonPage({
    showTitle: true,
    title: 'Loan Agreement',
    agreementTypes: [AgreementType.CREDIT_CONTRACT, AgreementType.TERMS_AND_CONDITIONS],
    loanProduct: LOAN_PRODUCT.CASH_LOAN,
  })
