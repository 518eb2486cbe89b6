import { queryInstallmentLoanData } from '../../api/homeService'
import { QUIET } from '../../bank/request'
import { shareRun } from '../../bank/shareRun'

/** Two hooks request this at the same moment, when the loan is paid out; they share one request. */
export const queryInstallmentAccount = shareRun(() => queryInstallmentLoanData({}, QUIET))
