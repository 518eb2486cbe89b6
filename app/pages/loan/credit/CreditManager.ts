import { onMemberChange } from 'app/bridge/memberChange'
import { Toast } from 'design-kit'
import { CreditType, type RouteEndType } from '../shared/constants'
import { describeError, logCreditError } from './errors'
import type { BaseHandler, CreditCallback, RunKeeper } from './handlers/BaseHandler'
import { JoinDebitCreditHandler } from './handlers/JoinDebitCreditHandler'
import { LoanWithdrawCreditHandler } from './handlers/LoanWithdrawCreditHandler'
import { OpenAccountCreditHandler, type ReturnApplyCallback } from './handlers/OpenAccountCreditHandler'
import { RaiseAmountCreditHandler } from './handlers/RaiseAmountCreditHandler'
import { ReviewCreditHandler } from './handlers/ReviewCreditHandler'
import type { CreditInfo } from './records'
import { bindCreditRun, CreditRouteSession, type CreditRun } from './route'

type HandlerClass = new (creditInfo: CreditInfo, callback: CreditCallback, keeper: RunKeeper) => BaseHandler

const HANDLERS: Partial<Record<CreditType, HandlerClass>> = {
  [CreditType.OpenAccount]: OpenAccountCreditHandler,
  [CreditType.RaiseAmount]: RaiseAmountCreditHandler,
  [CreditType.Review]: ReviewCreditHandler,
  [CreditType.LoanWithdraw]: LoanWithdrawCreditHandler,
  [CreditType.JoinDeBit]: JoinDebitCreditHandler,
}

/** Runs one credit application at a time, for all screens. The layer has one manager. */
export class CreditManager implements CreditRun, RunKeeper {
  private static instance?: CreditManager
  static getInstance(): CreditManager {
    CreditManager.instance ??= new CreditManager()
    return CreditManager.instance
  }

  private handler?: BaseHandler

  private constructor() {
    bindCreditRun(this)
    onMemberChange(() => this.clearData())
  }

  /** Starts a run. Ends the previous one. */
  startCredit(creditInfo: CreditInfo, callback: CreditCallback = {}) {
    this.clearData()
    const { type, loanProduct, source, channelEnum, actionSheetRef } = creditInfo
    if (!type || !loanProduct || !source || !channelEnum || !actionSheetRef) {
      return void Toast.middle({ content: 'Credit information is invalid.', duration: Toast.LONG })
    }
    const Handler = HANDLERS[type]
    if (!Handler) return this.report(`No handler for the credit type ${type}`)
    this.handler = new Handler(creditInfo, callback, this)
    void this.handler.startCredit()
  }

  /** Submits the application of the running account opening again, without a result screen. False if there is none. */
  goOnOpenAccountWithReturnApply(returnApplyCallback: ReturnApplyCallback) {
    if (this.handler instanceof OpenAccountCreditHandler) {
      void this.handler.openAccountWithReturnApply(returnApplyCallback)
      return true
    }
    this.report(`The silent opening failed: ${this.handler ? 'the run opens no account' : 'there is no run'}`)
    return false
  }

  /** Whether a run is active to which the user has agreed. */
  isCreditFromRN() {
    return this.handler?.onCrediting() ?? false
  }

  isHandedIn() {
    return this.handler?.isHandedIn ?? false
  }

  isOnReview() {
    return this.handler instanceof ReviewCreditHandler
  }

  creditProduct() {
    return this.handler?.getCreditInfo().loanProduct
  }

  hasRun() {
    return this.handler !== undefined
  }

  /** The end of a run does not depend on what has ended its route. */
  async onRouteEndAction(_endType: RouteEndType) {
    try {
      await this.handler?.onRouteEndAction()
    } catch (error) {
      this.report('The end of the route failed', error)
    }
  }

  /** Ends the run and its route. */
  clearData() {
    const { handler } = this
    this.handler = undefined
    handler?.drop()
    CreditRouteSession.getInstance().clear()
  }

  private report(context: string, error?: unknown) {
    logCreditError('event_creditError', describeError(context, error).message, this.handler?.getCreditInfo())
  }
}
