import { Toast } from 'design-kit'
import { type CreditErrorRecord, describeError, logCreditError, textOf } from '../errors'
import { CreditDataResult, type CreditInfo } from '../records'
import { dismissLoading, getCreditAuth, getSubmitReqInfo, showLoading } from '../route'
import type { RunState } from '../services/BaseService'
import { CreditListenerService } from '../services/CreditListenerService'
import { CreditServiceManager, type ServicePipelineStep } from '../services/CreditServiceManager'
import type { Coordinates } from '../services/coordinates'
import { DataSyncService } from '../services/DataSyncService'

/** The callbacks for the caller of a run. */
export interface CreditCallback {
  /** Called when the steps before a withdrawal or a joint debit are finished. */
  onSuccess?(applyId: string): void
  /** Called after a failure. The run may continue nevertheless. */
  onFail?(record: CreditErrorRecord): void
}

/** The part of the manager that a run's handler uses. */
export interface RunKeeper {
  /** False if the run has ended and no other has started. */
  hasRun(): boolean
  clearData(): void
}

/** The longest wait for the phone's position, in ms. */
const LOCATION_MS = 2000

/** Controls one run: the user's consent, the steps, and the closing action of its credit type. */
export abstract class BaseHandler implements RunState {
  /** True from the user's consent until the run ends. It stays true after submitting, as the steps stay open. */
  private isCrediting = false
  isDropped = false
  isHandedIn = false
  dataResult: CreditDataResult
  protected readonly serviceManager: CreditServiceManager
  private hasLoader = false

  constructor(
    readonly creditInfo: CreditInfo,
    protected readonly callback: CreditCallback,
    private readonly keeper: RunKeeper,
  ) {
    this.dataResult = new CreditDataResult(creditInfo.loanProduct)
    this.serviceManager = new CreditServiceManager(creditInfo, this.dataResult)
  }

  /** Creates the application, and opens its steps. */
  protected abstract onNativeAuthSuccessAction(): Promise<void>

  /** Called after the last step. */
  abstract onRouteEndAction(): void | Promise<void>

  getCreditInfo() {
    return this.creditInfo
  }

  onCrediting() {
    return this.isCrediting
  }

  async startCredit() {
    this.showLoading()
    try {
      // Listen first, because the host may answer at once.
      await this.startListening()
      if (!this.isDropped) await getCreditAuth()
    } catch (error) {
      this.failCreditAuth(textOf(error) || 'getCreditAuth rejected')
    }
  }

  protected stopListening() {
    this.listener?.clear()
  }

  clear() {
    this.stopListening()
    this.isCrediting = false
  }

  /** Called when the manager drops this run. Late replies for it must not affect the next run. */
  drop() {
    this.isDropped = true
    this.clear()
    if (this.hasLoader) this.dismissLoading()
  }

  protected setDataResult(dataResult: CreditDataResult) {
    this.dataResult = dataResult
    this.serviceManager.updateCreditInfo(this.creditInfo)
    this.serviceManager.updateDataResult(dataResult)
  }

  private get listener() {
    return this.serviceManager.getService('CreditListenerService')
  }

  private registerCreditListenerService = () =>
    this.serviceManager.registerService(
      new CreditListenerService(
        this,
        location => void this.onGranted(location),
        reason => this.failCreditAuth(reason),
      ),
    )

  private registerDataSyncService = () => this.serviceManager.registerService(new DataSyncService(this))

  private getAuthListeningSteps = (): ServicePipelineStep[] => [
    {
      id: 'startListening',
      type: 'service',
      serviceName: 'CreditListenerService',
      registerMethod: this.registerCreditListenerService,
      executeMethod: listener => listener.start(),
    },
  ]

  private async startListening() {
    const steps = this.getAuthListeningSteps()
    const { success, error } = await this.serviceManager.executeServicePipelineWithDependencies(steps)
    if (!success) throw new Error(textOf(error) || 'startListening pipeline failed')
  }

  private async onGranted(location?: Coordinates) {
    // After a double tap the host asks once, but answers twice.
    if (this.isCrediting) return
    this.isCrediting = true
    try {
      await this.onNativeAuthSuccessAction()
      if (!this.dataResult.applyResult.applyId) return
      await this.serviceManager.registerAndExecuteService('DataSyncService', this.registerDataSyncService, async sync =>
        sync.execute(location ?? (await this.listener?.waitForLocation(LOCATION_MS))),
      )
    } catch (error) {
      this.handleError('fetchListeningCallback error', error)
    }
  }

  private failCreditAuth(reason: string) {
    if (this.isDropped) return
    this.endRun('credit auth failed', new Error(reason || 'credit auth failed'))
    Toast.middle({ content: 'Authorization failed. Please try again.', duration: Toast.LONG })
  }

  /** Ends the run after a failure. */
  protected endRun(context: string, error?: unknown) {
    this.dismissLoading()
    this.handleError(context, error)
    if (!this.isDropped) this.keeper.clearData()
  }

  protected showLoading() {
    if (this.isDropped) return
    this.hasLoader = true
    showLoading()
  }

  /** Whether the user has started a newer run. */
  protected get isReplaced() {
    return this.isDropped && this.keeper.hasRun()
  }

  /** All runs share one loader. */
  protected dismissLoading() {
    this.hasLoader = false
    if (!this.isReplaced) dismissLoading()
  }

  protected handleError(context: string, error?: unknown) {
    const record = describeError(context, error, this.creditInfo.type)
    if (!this.isDropped) this.callback.onFail?.(record)
    logCreditError('event_creditHandlerError', record.message, this.creditInfo)
  }

  /** The host's data for submitting the application. */
  protected async prepareSubmitParams(channelEnum: string): Promise<object> {
    const { applyResult, routeInfoResult } = this.dataResult
    const { loanProduct } = this.creditInfo
    try {
      const reply = await getSubmitReqInfo(applyResult.applyId, loanProduct, routeInfoResult.customerTag, channelEnum)
      if (!reply?.entry) throw new Error('Empty entry from getSubmitReqInfoUtil')
      return JSON.parse(reply.entry)
    } catch (error) {
      this.handleError('prepareSubmitParams error', error)
      throw error
    }
  }
}
