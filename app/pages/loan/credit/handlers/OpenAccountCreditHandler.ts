import { LOAN_PRODUCT } from 'app/constants'
import { openVeltoAccount } from '../../api/applicationService'
import { SubmittingHandler } from './SubmittingHandler'

/** Called for an application that was submitted again without a result screen. */
export type ReturnApplyCallback = (applyId: string, applyStatus: number) => void

/** A first application for a credit line. */
export class OpenAccountCreditHandler extends SubmittingHandler {
  static readonly RETURN_APPLY_CHANNEL = 'RETURN_APPLY'
  protected readonly routeEndFailure = 'OpenAccountCreditHandler onRouteEndAction error>>>'

  /**
   * Submits the application again, without a result screen. Opening a Velto account has no status, so it does not call
   * the callback.
   */
  openAccountWithReturnApply(returnApplyCallback: ReturnApplyCallback) {
    return this.executeBusinessLogic(returnApplyCallback)
  }

  protected executeBusinessLogic(returnApplyCallback?: ReturnApplyCallback) {
    return this.creditInfo.loanProduct === LOAN_PRODUCT.YA_CARD
      ? this.openVeltoAccount(!returnApplyCallback)
      : this.openAccountBySubmit(returnApplyCallback)
  }

  private openVeltoAccount = (showOpenResult: boolean) =>
    this.close('openVeltoAccount', async () => {
      this.showLoading()
      const params = await this.prepareSubmitParams(this.creditInfo.channelEnum)
      const data = await this.handIn(() => openVeltoAccount(params))
      if (showOpenResult) await this.showResult({ success: true, data })
    })

  private openAccountBySubmit = (returnApplyCallback?: ReturnApplyCallback) =>
    this.close('openAccountBySubmit', async () => {
      const { channelEnum, loanProduct } = this.creditInfo
      const channel = returnApplyCallback ? OpenAccountCreditHandler.RETURN_APPLY_CHANNEL : channelEnum
      const params = await this.prepareSubmitParams(channel)
      if (!returnApplyCallback || loanProduct !== LOAN_PRODUCT.INSTALLMENT_LOAN) this.showLoading()
      const data = await this.submit(params)
      if (returnApplyCallback) returnApplyCallback(this.dataResult.applyResult.applyId, data.applyStatus ?? 0)
      else await this.showResult({ success: true, data })
    })
}
