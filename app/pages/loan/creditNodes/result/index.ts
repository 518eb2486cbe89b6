/** What other result pages of the loans draw too. */
export { HighValueInstallmentOpenFail } from './highValue'
export { fetchPlan2, queryAllLoanData } from './useCreditResult'
