import RNBridge from 'app/bridge'
import { APPLY_STATUS } from 'app/constants'
import { failureOf, type ResponseEnvelope } from 'app/request'
import { isToldByPage } from '../errors'
import { handIn } from '../handIn'
import { backToLoanHome } from '../loanHome'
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

  protected handIn<Data extends object>(send: () => Promise<ResponseEnvelope<Data>>, before?: number) {
    const { applyId, sceneType } = this.dataResult.applyResult
    // An account that is open already stays active, also when the application that links it is refused.
    return handIn(applyId, send, sceneType === 1 ? APPLY_STATUS.ACTIVE : before)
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

  /** Runs the closing action of a run. `context` names it in reports. */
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
