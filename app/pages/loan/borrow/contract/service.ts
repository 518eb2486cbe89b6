/*
 * Holds the contract's data shape and the requests that fetch it. An existing loan is looked up by
 * its number, while a loan that only has a price is described by trial parameters. For an
 * extension, the loan's detail is read first, and its types decide between the stored and the
 * calculated contract.
 */
import { loanAmountDetail } from '../../api/recordsService'
import { loanRequest } from '../../bank/request'

/** Amounts in minor units, rates as daily fractions. UNCONFIRMED(back-end): all fields but `signingDate`. */
export interface Contract {
  /** In ms, or a date text. */
  signingDate?: number | string
  loanNo?: string
  borrowerName?: string
  borrowerPhone?: string
  loanAmount?: number
  loanDays?: number
  /**
   * A daily fraction, so 0.01 is printed as 1% a day.
   */
  interestRatio?: number
  penaltyRatio?: number
  interestSum?: number
  serviceFeeSum?: number
  totalAmount?: number
  repaymentDate?: number
  extensionFee?: number
  extensionRepaymentDate?: number
  repaymentPlanList?: { repaymentDate?: number; principal?: number; outstandingAmount?: number }[]
}

/** Describes a loan that does not exist yet, but has a price. */
export type TrialParams = Partial<
  Record<
    | 'loanAmount'
    | 'repaymentDate'
    | 'couponId'
    | 'largeLoanTerm'
    | 'productSubId'
    | 'reductionWay'
    | 'discountType'
    | 'couponDiscountInfo'
    | 'nominaValue'
    | 'accountType',
    number | string | null
  >
>

type Loan = { loanNo?: string }

const post = (url: string, data: object) => loanRequest<Contract>({ url, method: 'post', data, alwaysSettles: true })

export const queryContractInfo = (params: Loan) =>
  loanRequest<Contract>({
    url: '/api/velto-service/cashLoan/query/contract_info',
    method: 'get',
    params,
    alwaysSettles: true,
  })

/**
 * Gives the loan's own detail, not a contract; `queryExtension` takes `loanType` and `accountType`
 * from it.
 */
export const queryContractLoanTypeByOrderNo = (data: Loan) => loanAmountDetail(data)

export const queryExtensionContractInfo = (data: Loan) =>
  post('/api/postpay-virtual-bank/v1/velto-cash/query/extension-contract-info', data)

/**
 * Takes `memberId` out, so that it is not sent with the trial data.
 */
export const trialContractInfo = ({ memberId: _, ...data }: TrialParams & { memberId?: string }) =>
  post('/api/cfront/cashLoan/trial/contract_info', data)

export const trialExtensionContractInfo = (data: Loan) =>
  post('/api/postpay-virtual-bank/v1/velto-cash/calc/extension-contract-info', data)
