import { shareRun } from '../../bank/shareRun'
import { queryInstallmentLoanData } from '../../service'

/** The look-up of the new loan and the offers both ask for it as soon as the loan is paid out. */
export const queryInstallmentAccount = shareRun(() => queryInstallmentLoanData({}))
