/** For other result pages of the loans. */
export { HighValueInstallmentOpenFail } from './highValue'
export { fetchPlan2, queryAllLoanData } from './useCreditResult'
