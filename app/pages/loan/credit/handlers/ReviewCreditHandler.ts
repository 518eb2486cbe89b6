import { APPLY_STATUS } from 'app/constants'
import { ApplyResult } from '../records'
import { SubmittingHandler } from './SubmittingHandler'

/** A declined application that is submitted again. */
export class ReviewCreditHandler extends SubmittingHandler {
  protected readonly routeEndFailure = 'ReviewCreditHandler onRouteEndAction error>>>'

  protected async onNativeAuthSuccessAction() {
    try {
      await super.onNativeAuthSuccessAction()
    } catch (error) {
      this.handleError('ReviewCreditHandler onNativeAuthSuccessAction error>>>', error)
      this.dismissLoading()
      this.clear()
    }
  }

  protected async fetchApplyResult() {
    const { applyId } = this.creditInfo
    if (applyId) return new ApplyResult(applyId)
    this.endRun('ReviewCreditHandler checkApplyId error>>> applyId is null')
  }

  protected executeBusinessLogic() {
    return this.close('reviewBySubmit', async () => {
      this.showLoading()
      const params = await this.prepareSubmitParams(this.creditInfo.channelEnum)
      const data = await this.submit({ ...params, auditReSubmit: true }, APPLY_STATUS.FAILED)
      await this.showResult({ success: true, data })
    })
  }
}
