import { type ApplyResult, CreditDataResult, type RouteInfoResult } from '../records'
import { ActionSheetService } from '../services/ActionSheetService'
import { ApplyIdService } from '../services/ApplyIdService'
import { LoanRouteService } from '../services/LoanRouteService'
import { RouteService } from '../services/RouteService'
import { BaseHandler } from './BaseHandler'

interface Results {
  checkApplyId: { applyResult: ApplyResult }
  fetchRouteInfo: RouteInfoResult
}

/** Creates the application, loads its steps, prepares the user for them, and opens the first one. */
export abstract class BaseApplyHandler extends BaseHandler {
  private registerApplyIdService = () => this.serviceManager.registerService(new ApplyIdService(this))
  private registerLoanRouteService = () => this.serviceManager.registerService(new LoanRouteService(this))
  private registerActionSheetService = () => this.serviceManager.registerService(new ActionSheetService(this))
  private registerRouteService = () => this.serviceManager.registerService(new RouteService(this))

  /** The application of this run. Undefined if the run ended before there was one. */
  protected fetchApplyResult(): Promise<ApplyResult | undefined> {
    return this.serviceManager.registerAndExecuteService('ApplyIdService', this.registerApplyIdService, service =>
      service.execute(),
    )
  }

  protected async onNativeAuthSuccessAction() {
    const { success, error } = await this.serviceManager.executeServicePipelineWithDependencies<Results>([
      {
        id: 'checkApplyId',
        type: 'custom',
        executeMethod: async () => {
          const applyResult = await this.fetchApplyResult()
          return { applyResult, shouldContinue: !!applyResult }
        },
      },
      {
        id: 'fetchRouteInfo',
        type: 'service',
        serviceName: 'LoanRouteService',
        registerMethod: this.registerLoanRouteService,
        dependencies: ['checkApplyId'],
        executeMethod: (service, { checkApplyId }) => service.execute(checkApplyId.applyResult.applyId),
      },
      {
        id: 'setDataResult',
        type: 'custom',
        dependencies: ['checkApplyId', 'fetchRouteInfo'],
        executeMethod: ({ checkApplyId, fetchRouteInfo }: Results) => {
          this.setDataResult(
            new CreditDataResult(this.creditInfo.loanProduct, fetchRouteInfo, checkApplyId.applyResult),
          )
          this.dismissLoading()
          return { shouldContinue: !this.isDropped }
        },
      },
      {
        id: 'actionSheetAndRoute',
        type: 'service',
        serviceName: 'ActionSheetService',
        registerMethod: this.registerActionSheetService,
        dependencies: ['setDataResult'],
        executeMethod: sheets => this.leadIntoRoute(sheets),
      },
    ])
    if (!success) this.endRun(`${this.creditInfo.type}CreditHandler pipeline failed`, error)
  }

  private startRoute = () =>
    this.serviceManager.registerAndExecuteService('RouteService', this.registerRouteService, route => route.execute())

  /** Starts with the first of these that applies: link the account, the end, a hint, a preview, the first step. */
  private async leadIntoRoute(sheets: ActionSheetService) {
    const { applyResult, routeInfoResult } = this.dataResult
    const goOn = () => {
      if (this.isDropped) return
      if (routeInfoResult.routeInfoList.length) void this.startRoute()
      else void this.onRouteEndAction()
    }

    if (applyResult.cashCreditBindCount) {
      // The user has to agree first.
      if (await sheets.shouldShowVerifyAccountActionSheet(goOn)) return
      throw new Error('There is no place to ask for the verification of the account')
    }
    if (this.showInfoFillHintIfNeeded(goOn) || (await sheets.shouldShowCreditPrepareActionSheet(goOn))) return
    goOn()
  }

  /** Returns whether a hint was shown. The hint then starts the route itself. */
  protected showInfoFillHintIfNeeded(_startRoute: () => void): boolean {
    return false
  }

  /** The caller of the run continues with the application. */
  onRouteEndAction(): void | Promise<void> {
    this.callback.onSuccess?.(this.dataResult.applyResult.applyId)
  }
}
