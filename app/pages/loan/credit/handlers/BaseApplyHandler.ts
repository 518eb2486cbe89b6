import { type ApplyResult, CreditDataResult } from '../records'
import { ActionSheetService } from '../services/ActionSheetService'
import { ApplyIdService } from '../services/ApplyIdService'
import { LoanRouteService } from '../services/LoanRouteService'
import { RouteService } from '../services/RouteService'
import { BaseHandler } from './BaseHandler'

/** Gets the application and its steps, prepares the user for them and starts the first one. */
export abstract class BaseApplyHandler extends BaseHandler {
  /** The application of this run; nothing when the run was given up before there was one. */
  protected fetchApplyResult(): Promise<ApplyResult | undefined> {
    return new ApplyIdService(this).execute()
  }

  protected async onNativeAuthSuccessAction() {
    try {
      const applyResult = await this.fetchApplyResult()
      if (!applyResult) return
      const routeInfoResult = await new LoanRouteService(this).execute(applyResult.applyId)
      this.dataResult = new CreditDataResult(this.creditInfo.loanProduct, routeInfoResult, applyResult)
      this.dismissLoading()
      if (!this.isDropped) await this.leadIntoRoute()
    } catch (error) {
      this.endRun(`${this.creditInfo.type}CreditHandler pipeline failed`, error)
    }
  }

  /** The first of these that applies: linking the account, the end, a hint, a preview of the steps, the first step. */
  private async leadIntoRoute() {
    const { applyResult, routeInfoResult } = this.dataResult
    const sheets = new ActionSheetService(this)
    const goOn = () => {
      if (this.isDropped) return
      if (routeInfoResult.routeInfoList.length) void new RouteService(this).execute()
      else void this.onRouteEndAction()
    }

    if (applyResult.cashCreditBindCount) {
      // Nothing happens without the user's consent.
      if (await sheets.shouldShowVerifyAccountActionSheet(goOn)) return
      throw new Error('There is no place to ask for the verification of the account')
    }
    if (this.showInfoFillHintIfNeeded(goOn) || (await sheets.shouldShowCreditPrepareActionSheet(goOn))) return
    goOn()
  }

  /** Tells whether a hint was shown that starts the route itself. */
  protected showInfoFillHintIfNeeded(_startRoute: () => void): boolean {
    return false
  }

  /** The caller of the run goes on with the application. */
  onRouteEndAction(): void | Promise<void> {
    this.callback.onSuccess?.(this.dataResult.applyResult.applyId)
  }
}
