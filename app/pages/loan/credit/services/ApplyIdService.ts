import { LOAN_PRODUCT } from 'app/constants'
import { failureOf } from 'app/request'
import { Toast } from 'design-kit'
import { createApplyID } from '../../api/applicationService'
import { BUSY_TEXT, CreditType } from '../../shared/constants'
import { reasonFor } from '../../shared/failures'
import { getFaceDeviceToken, uploadCreditDeviceCheckIfNeeded } from '../deviceTokens'
import { isToldByPage } from '../errors'
import { ApplyResult } from '../records'
import { ActionSheetService, type BlockItem } from './ActionSheetService'
import { BaseService } from './BaseService'

/** The back-end blocks the application. `blockItem` says what the user can do. */
const CREDIT_INTERCEPT_ERRORS = [
  'FB_OPEN_ACCOUNT_NOT_ALLOW',
  'FB_OPEN_ACCOUNT_NOT_ALLOW_QB',
  'FB_OPEN_ACCOUNT_NOT_ALLOW_QB_EXIST',
]

/** Creates the application. After a failure it shows the user the reason. */
export class ApplyIdService extends BaseService {
  readonly serviceName = 'ApplyIdService'

  execute() {
    return this.createApplyId()
  }

  /** Resolves with undefined if the run ended before the request. */
  async createApplyId(): Promise<ApplyResult | undefined> {
    const { creditInfo } = this
    const { type, loanProduct, source, channelEnum } = creditInfo
    const isAccountOpening = type === CreditType.OpenAccount && loanProduct !== LOAN_PRODUCT.LOAN_WITHDRAW
    const deviceToken = isAccountOpening ? await getFaceDeviceToken() : undefined
    if (this.isDropped) return
    try {
      const { data } = await createApplyID({
        product: loanProduct,
        applySource: source,
        phoneLockIsInstall: false,
        sn: null,
        channelEnum,
        ...(deviceToken && { deviceToken }),
      })
      if (!data?.applyId) throw new Error(BUSY_TEXT)
      const { applyId, sceneType, creditSceneRouteBindingFailTimes } = data
      if (isAccountOpening) void uploadCreditDeviceCheckIfNeeded(creditInfo, applyId)
      return sceneType === 1 ? new ApplyResult(applyId, 1, creditSceneRouteBindingFailTimes) : new ApplyResult(applyId)
    } catch (failure) {
      this.handleError('createApplyID error >>>', failure)
      if (!this.isDropped && !isToldByPage(failure)) this.explain(failure)
      throw failure
    }
  }

  private explain(failure: unknown) {
    const { respCode = '', respMsg, data } = failureOf(failure)
    const message = respMsg?.trim() || reasonFor(failure)
    const sheets = new ActionSheetService(this)
    if (CREDIT_INTERCEPT_ERRORS.includes(respCode)) {
      sheets.showInterceptAlert((data as { blockItem?: BlockItem } | undefined)?.blockItem ?? { content: message })
    } else if (respCode === 'LOAN_BIND_KYC_NUMBER_ERROR') sheets.showErrorAlert('Contactperson', message)
    else if (respCode === 'FX000007') sheets.showErrorAlert('closeCircle', message)
    else Toast.middle({ content: message })
  }
}
