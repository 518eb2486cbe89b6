import { getMemberId } from 'app/bridge'
import { failureOf } from 'app/request'
import { queryRaiseAmount } from '../../api/applicationService'
import { isRefusal } from '../refusal'
import { SubmittingHandler } from './SubmittingHandler'

/** A higher limit. */
export class RaiseAmountCreditHandler extends SubmittingHandler {
  protected readonly routeEndFailure = 'RaiseAmountCreditHandler onRouteEndAction error>>>'

  protected executeBusinessLogic() {
    return this.close('RaiseAmountCreditHandler executeBusinessLogic', async () => {
      const { applyId } = this.dataResult.applyResult
      const { loanProduct } = this.creditInfo
      this.showLoading()
      const { data } = await queryRaiseAmount({ applyId, loanProduct, memberId: getMemberId() })
      await this.showResult({ success: true, data })
    })
  }

  /** A refusal also shows on the result screen. */
  protected explain(error: unknown) {
    return isRefusal(error)
      ? this.showResult({ success: false, respMsg: failureOf(error).respMsg })
      : super.explain(error)
  }
}
