import { getMemberId } from 'app/bridge'
import { queryRaiseAmount } from '../../api/applicationService'
import { SubmittingHandler } from './SubmittingHandler'

/** A higher limit. */
export class RaiseAmountCreditHandler extends SubmittingHandler {
  protected readonly routeEndFailure = 'RaiseAmountCreditHandler onRouteEndAction error>>>'

  protected executeBusinessLogic() {
    return this.close(
      'RaiseAmountCreditHandler executeBusinessLogic',
      async () => {
        const { applyId } = this.dataResult.applyResult
        this.showLoading()
        const { data } = await queryRaiseAmount({
          applyId,
          loanProduct: this.creditInfo.loanProduct,
          memberId: getMemberId(),
        })
        await this.showResult({ success: true, data })
      },
      // The result screen tells of a failure too.
      respMsg => this.showResult({ success: false, respMsg }),
    )
  }
}
