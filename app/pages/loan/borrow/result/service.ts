import { queryInstallmentLoanData } from '../../api/homeService'
import { QUIET } from '../../bank/request'
import { shareRun } from '../../bank/shareRun'

/** The look-up of the new loan and the offers both ask for it as soon as the loan is paid out. */
export const queryInstallmentAccount = shareRun(() => queryInstallmentLoanData({}, QUIET))
