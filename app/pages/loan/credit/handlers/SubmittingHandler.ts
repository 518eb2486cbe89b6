import RNBridge from 'app/bridge'
import { APPLY_STATUS } from 'app/constants'
import { failureOf, type ResponseEnvelope } from 'app/request'
import { submit } from '../../api/applicationService'
import { isToldByPage } from '../errors'
import { handIn } from '../handIn'
import { backToLoanHome } from '../loanHome'
import { type CreditOutcome, ResultService } from '../services/ResultService'
import { BaseApplyHandler } from './BaseApplyHandler'

/** Submits the application after the last step, and shows the result. */
export abstract class SubmittingHandler extends BaseApplyHandler {
  /** The name in error reports for a failure that the closing action does not catch. */
  protected abstract readonly routeEndFailure: string
  private isClosing = false
  private registerResultService = () => this.serviceManager.registerService(new ResultService(this))

  protected abstract executeBusinessLogic(): Promise<void>

  /**
   * A tap on the last step is ignored while the application is being submitted. After a failure it tries again. If the
   * user comes back to the step from the result, it opens the loan home.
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

  protected handIn<Data extends object>(send: () => Promise<ResponseEnvelope<Data>>, before?: number) {
    const { applyId, sceneType } = this.dataResult.applyResult
    // An open account stays active, even if the application that links it is refused.
    return handIn(applyId, send, sceneType === 1 ? APPLY_STATUS.ACTIVE : before)
  }

  /** A reply without data means that the application was not submitted: the user can confirm the last step again. */
  protected async submit(params: object, before?: number) {
    const data = await this.handIn(() => submit(params), before)
    if (!data) throw new Error('The application was not submitted')
    return data
  }

  protected async showResult(outcome: CreditOutcome) {
    this.isHandedIn = outcome.success
    if (this.isReplaced) return
    return this.serviceManager.registerAndExecuteService('ResultService', this.registerResultService, result =>
      result.execute(outcome),
    )
  }

  protected explain(error: unknown): void | Promise<void> {
    RNBridge.showLongToast(failureOf(error).respMsg || 'Unknown error')
  }

  /** Runs the closing action of a run. `context` is its name in error reports. */
  protected async close(context: string, action: () => Promise<void>) {
    try {
      await action()
    } catch (error) {
      this.handleError(`${context} error>>>`, error)
      if (!isToldByPage(error) && !this.isReplaced) await this.explain(error)
    } finally {
      this.dismissLoading()
      this.stopListening()
    }
  }
}
