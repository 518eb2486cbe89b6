import { LOAN_PRODUCT } from 'app/constants'
import type { RefObject } from 'react'
import type { RouteInfo } from '../api/applicationService'
import type { MessageHost } from '../components/loanMessages'
import { CreditType } from '../shared/constants'

/** The records that the parts of the credit engine pass to each other. */

/** Starts a run of the credit manager. */
export class CreditInfo {
  /** The alert above the page's header, where a loan withdrawal shows its hint. */
  overHeaderAlertRef?: RefObject<MessageHost | null>

  constructor(
    readonly type: CreditType,
    readonly loanProduct: string,
    /** Sent as `applySource`. */
    readonly source: number,
    /** Where the run was started: "HOME", for example. */
    readonly channelEnum: string,
    readonly actionSheetRef: RefObject<MessageHost | null>,
    /** A signature for repayments is missing. */
    readonly forceSign = false,
    /** The application to submit again, for `CreditType.Review`. */
    readonly applyId?: string,
    /** Links for the result screen. */
    readonly successUrl?: string,
    readonly errorUrl?: string,
    readonly pendingUrl?: string,
  ) {}
}

/** An application that was created. */
export class ApplyResult {
  constructor(
    /** Empty when the back-end gave none. */
    readonly applyId: string,
    /** 1: the credit account is open, and the route links the user's account to it. */
    readonly sceneType?: number,
    /** With scene 1: how many attempts at linking the account the user has per day. */
    readonly cashCreditBindCount?: number,
  ) {}
}

/** The steps that an application asks for. */
export class RouteInfoResult {
  constructor(
    /** Whether a bank card still has to be linked. */
    readonly bindCard: boolean,
    /** Sent back with later requests as `routeTag`, `customerTag` and `businessType`. */
    readonly customerTag: string,
    readonly routeInfoList: RouteInfo[],
  ) {}
}

/** The data that a run has collected. */
export class CreditDataResult {
  constructor(
    readonly loanProduct: string,
    readonly routeInfoResult = new RouteInfoResult(false, '', []),
    readonly applyResult = new ApplyResult(''),
    readonly deviceId?: string,
    readonly serviceOperate?: string,
  ) {}
}

/** The host's code for the purpose of an application, by product. */
export const CreditServiceOperateMap: Record<string, string> = {
  [LOAN_PRODUCT.YA_CARD]: 'YA_CARD_APPLY',
  [LOAN_PRODUCT.CASH_LOAN]: 'CASH_LOAN_APPLY',
  [LOAN_PRODUCT.CASH_INSTANT_LOAN]: 'CASH_LOAN_APPLY',
  [LOAN_PRODUCT.INSTALLMENT_LOAN]: 'CASH_LOAN_APPLY',
  [LOAN_PRODUCT.KOVALO_CARD]: 'CASH_LOAN_APPLY',
  [LOAN_PRODUCT.KOVALO_BUSINESS_LOAN]: 'CASH_LOAN_APPLY',
}

/** Empty when the host has no code for it. */
export function fetchCreditServiceOperate(loanProduct: string, creditType?: CreditType): string {
  switch (creditType) {
    case CreditType.OpenAccount:
    case CreditType.Review:
      return CreditServiceOperateMap[loanProduct] ?? ''
    case CreditType.RaiseAmount:
      return 'YA_CARD_RAISE'
    case CreditType.LoanWithdraw:
      return 'LOAN_WITHDRAW'
    case CreditType.JoinDeBit:
      return 'JOIN_DEBIT'
    default:
      return ''
  }
}
