import RNBridge from 'app/bridge'
import { currentWebHost, KovaloCard_WebHost } from 'app/bridge/environment'
import { pageToWebView, rnPrefix } from 'app/bridge/links'
import { LOAN_PRODUCT } from 'app/constants'
import { asReceived } from 'app/request'
import { CreditType } from '../../shared/constants'
import { CreditRouteSession, popQBCardCreditProcess, showVeltoCreditResult } from '../route'
import { creditRun } from '../route/creditRun'
import { openScreen } from '../route/stack'
import { BaseService } from './BaseService'

export interface CreditOutcome {
  success: boolean
  respMsg?: string
  /** The reply of the back-end. */
  data?: object | null
}

/** A higher limit for an installment loan. The host shows its result. */
const INSTALLMENT_RAISE = 'INSTALLMENT_RAISE_AMOUNT'

/** A run with this source also shows the Velto limit as applied for. */
const DUEL_SOURCE = 7

/** Ends a run with the result screen of its product. */
export class ResultService extends BaseService {
  readonly serviceName = 'ResultService'

  async execute({ data, ...verdict }: CreditOutcome = { success: false }) {
    const outcome = { ...verdict, data: data && asReceived(data) }
    if (this.creditInfo.type === CreditType.OpenAccount) this.gotoCreditOpenResult(outcome)
    else this.gotoCreditRaiseResult(outcome)
  }

  /** Closes the card product's steps, unless a run of this layer still needs them. Returns whether it did. */
  dismissQBCardCreditStackIfNeeded() {
    const session = CreditRouteSession.getInstance()
    if (session.hasActiveRoute()) session.dismissHostContainer()
    else if (creditRun().isCreditFromRN()) return false
    else popQBCardCreditProcess()
    return true
  }

  private gotoCreditOpenResult(outcome: CreditOutcome) {
    const { loanProduct, successUrl, errorUrl } = this.creditInfo
    if (loanProduct === LOAN_PRODUCT.KOVALO_CARD) {
      popQBCardCreditProcess()
      this.jumpQBCardPending()
    } else if (loanProduct === LOAN_PRODUCT.YA_CARD) {
      showVeltoCreditResult({ ...this.veltoResult(outcome), allowConfig: true, needAutoBack: false })
    } else {
      this.openLoanCreditResult({ submitData: JSON.stringify(outcome.data ?? {}), successUrl, errorUrl })
    }
  }

  private gotoCreditRaiseResult(outcome: CreditOutcome) {
    const { data } = outcome
    try {
      if (this.creditInfo.loanProduct === INSTALLMENT_RAISE) {
        const raise = { raiseData: data ?? {}, allowConfig: false, needAutoBack: true }
        showVeltoCreditResult({ ...this.veltoResult(outcome), ...raise })
      } else {
        this.openLoanCreditResult(data ? { raiseAmountData: JSON.stringify(data) } : {})
      }
    } catch (error) {
      this.handleError('ResultService gotoCreditRaiseResult error>>>', error)
      throw error
    }
  }

  private veltoResult({ success, respMsg = '', data }: CreditOutcome) {
    const { creditInfo, dataResult } = this
    return {
      creditSuccess: success,
      applyId: dataResult.applyResult.applyId,
      loanProduct: creditInfo.loanProduct,
      errorMsg: respMsg,
      creditResult: data ?? {},
    }
  }

  private openLoanCreditResult(params: object) {
    const { creditInfo, dataResult } = this
    const all = {
      loanProduct: creditInfo.loanProduct,
      creditApplyId: dataResult.applyResult.applyId,
      duelOpen: creditInfo.source === DUEL_SOURCE,
      ...params,
    }
    const navigation = CreditRouteSession.getInstance().getNavigation()
    // The user may have closed the steps while the application was being submitted.
    if (openScreen(navigation, stack => stack.navigate('LoanCreditResult', all))) return
    RNBridge.navigateToPage(`${rnPrefix()}LoanCreditResult`, all)
  }

  /**
   * Opens the card product's page for a pending application: a link of the host, or a path of the card's web pages.
   * Without either, this layer shows that the application is under review.
   */
  private jumpQBCardPending() {
    const { pendingUrl } = this.creditInfo
    if (!pendingUrl) {
      this.handleError('ResultService jumpQBCardPending error>>>', new Error('pendingUrl is null'))
      const navigation = CreditRouteSession.getInstance().getNavigation()
      if (!openScreen(navigation, stack => stack.navigate('LoanReviewing')))
        RNBridge.navigateToPage(`${rnPrefix()}LoanReviewing`)
    } else if (pendingUrl.includes('rn_module_name')) RNBridge.navigateToPage(pendingUrl)
    else pageToWebView(currentWebHost(KovaloCard_WebHost) + pendingUrl)
  }
}
