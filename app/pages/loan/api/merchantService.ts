import { businessLoanRequest, QUIET } from '../bank/request'

/** The endpoints of a business-loan application that the loan screens call too. */

interface BusinessRouteRequest {
  product: string
  channelEnum: string
}

/** The page tells of a refusal. */
export const preVerifyRequest = (
  data?: BusinessRouteRequest & { applicationLatitude?: number | string; applicationLongitude?: number | string },
) =>
  businessLoanRequest<object>({
    url: '/api/business-bff-product/merchant/loan/route/preCheck',
    method: 'post',
    data,
    ...QUIET,
  })

export type RouteDetailHeader = Partial<Record<'icon' | 'headerPic' | 'title' | 'subTitle', string>>

export interface RouteDetailBottom {
  title?: string
  /** Rich texts. */
  subTitle?: string
  bottomText?: string
  buttonText?: string
  /** True or 1. */
  showButton?: boolean | number
  jumpUrl?: string
}

/** A step of the review. */
export interface ProcessingNode {
  title?: string
  subTitle?: string
  /** 2 finished, 1 under way, anything else still ahead. */
  status?: number
  nodeOrder?: number
}

export interface ApprovedNode {
  /** Written out for display. */
  amount?: string
  sheetNodeList?: Partial<
    Record<'item' | 'label' | 'title' | 'name' | 'before' | 'oldValue' | 'now' | 'newValue', string | number>
  >[]
}

interface RouteDetailNodes {
  processingNodeList?: ProcessingNode[]
  approvedNode?: ApprovedNode
  rejectNode?: { subTitle?: { msg?: string }[]; remark?: string }
}

/** Where a business-loan application stands. A node of `midSection` comes before the record's own. */
export interface LoanRouteDetail extends RouteDetailNodes {
  applyId?: string
  riskResultReceived?: boolean
  /** 1 approved, 2 and 5 rejected, 3 returned. */
  checkStatus?: number
  bankName?: string
  bankAccount?: string
  /** The host link to leave for. */
  exitUrl?: string
  headerSection?: RouteDetailHeader
  midSection?: RouteDetailNodes
  bottomSection?: RouteDetailBottom
  /** Comes before that of `bottomSection`. */
  bottomText?: string
}

export const queryLoanRouteDetail = (data: BusinessRouteRequest & { applyId: string; showButton: boolean }) =>
  businessLoanRequest<LoanRouteDetail>({
    url: '/api/business-bff-product/merchant/loan/route/detail',
    method: 'post',
    data,
    alwaysSettles: true,
  })

export interface BusinessApplicationRecord {
  applyId?: string | number
  /** 1 is approved, 2 and 5 have failed. */
  applyStatus?: number | string
  /** In seconds or in ms. */
  applyCreateTime?: number | string
  /** Written out for display. */
  raiseCreditLimit?: string
}

/** One page of the merchant's applications. */
export const queryLoanRoutePage = (
  data: BusinessRouteRequest & { pageNum: number; pageSize: number; start?: number; end?: number },
) =>
  businessLoanRequest<{ list?: BusinessApplicationRecord[]; totalPage?: number; curPage?: number }>({
    url: '/api/business-bff-product/merchant/loan/route/page',
    method: 'post',
    data,
    ...QUIET,
  })

export const requestLoanCreditHome = <Home = object>() =>
  businessLoanRequest<Home>({
    url: '/api/business-bff-product/merchant/loan/credit/home',
    method: 'get',
    alwaysSettles: true,
  })
