import RNBridge from 'app/bridge'
import { APPLY_STATUS } from 'app/constants'
import { failureOf, type ResponseEnvelope } from 'app/request'
import { QUIET } from '../../bank/request'
import { queryApplyData } from '../../cashLoanService'
import { backToLoanHome } from '../../loanHome'
import { isToldByPage } from '../errors'
import { type CreditOutcome, ResultService } from '../services/ResultService'
import { BaseApplyHandler } from './BaseApplyHandler'

/** Hands the application in when the steps are done, and shows what came of it. */
export abstract class SubmittingHandler extends BaseApplyHandler {
  /** How reports name an error that escapes the closing action. */
  protected abstract readonly routeEndFailure: string
  private isClosing = false
  private registerResultService = () => this.serviceManager.registerService(new ResultService(this))

  protected abstract executeBusinessLogic(): Promise<void>

  /**
   * A tap on the last step while the application is being handed in does nothing; after a failure it tries again. Who
   * comes back to it from the result has no more to do there.
   */
  async onRouteEndAction() {
    if (this.isClosing) return
    if (this.isHandedIn) return backToLoanHome()
    this.isClosing = true
    try {
      await this.executeBusinessLogic()
    } catch (error) {
      this.handleError(this.routeEndFailure, error)
    } finally {
      this.isClosing = false
    }
  }

  /**
   * Gives what the back-end says of an application that it has taken. Its reply may be lost, and a second hand-in is then
   * refused: the application's status tells.
   */
  protected async handIn<Data extends object>(send: () => Promise<ResponseEnvelope<Data>>) {
    try {
      return (await send()).data
    } catch (error) {
      if (isToldByPage(error)) throw error
      const { applyId } = this.dataResult.applyResult
      const { data } = await queryApplyData({ applyId }, QUIET).catch(() => ({ data: undefined }))
      if (data?.applyStatus !== APPLY_STATUS.PENDING && data?.applyStatus !== APPLY_STATUS.ACTIVE) throw error
      return data
    }
  }

  protected async showResult(outcome: CreditOutcome) {
    this.isHandedIn = outcome.success
    if (this.isReplaced) return
    return this.serviceManager.registerAndExecuteService('ResultService', this.registerResultService, result =>
      result.execute(outcome),
    )
  }

  /** Runs the closing action of a run. `context` names it in reports. */
  protected async close(
    context: string,
    action: () => Promise<void>,
    explain = (respMsg?: string): void | Promise<void> => RNBridge.showLongToast(respMsg || 'Unknown error'),
  ) {
    try {
      await action()
    } catch (error) {
      this.handleError(`${context} error>>>`, error)
      if (!isToldByPage(error) && !this.isReplaced) await explain(failureOf(error).respMsg)
    } finally {
      this.dismissLoading()
      this.stopListening()
    }
  }
}
