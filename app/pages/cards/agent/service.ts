/*
 * Builds the agent pages' requests from two small factories, `get` and `post`, which fix the path
 * and the reply type once and give back a function to call with the query or body. A call made
 * this way goes through `pageRequest`, and its reply then through `withNumbers`, which picks
 * fields by name. The functions are grouped by task and merged into `issueCard`, which is what the
 * screens call. `canBuyCard` builds its request by hand because it needs nulls in the reply, and
 * `judgeCustomer` puts its own handling of refusals on top of it.
 */
import { convertPrivateLink } from 'app/components/photos/service'
import { isAnswered, isLeftToHost, numbersIn, pageRequest, type RequestConfig, withoutNulls } from 'app/request'
import { type CodeRequest, checkSms, sendSmsV2 } from 'app/request/oneTimeCodes'
import type {
  AddressNode,
  AgentAddress,
  AgentHomeInfo,
  Calculation,
  CommissionWalletDTO,
  Eligibility,
  IssueCardStore,
  IssuedCard,
  Notice,
  PaymentOrder,
  Question,
  RestockOrder,
  Retrieval,
  Sale,
  SaleDetail,
  StockCard,
  WhiteListResult,
} from './model'

type Flags = Pick<RequestConfig, 'hideErrorToast'>
type Page = { pageNum: number; pageSize: number }

/** The screen reports a refusal. */
const QUIET = { hideErrorToast: true }

/**
 * The first group must match the whole field name, the second only its end, and case is ignored.
 * So `cardChannelStatus` and `orderAmount` match by their ending and `quantity` as a whole, while
 * `quantityList` and `memberType` do not match. A new numeric field with another ending has to be
 * added here.
 */
const withNumbers = numbersIn(field =>
  /^(type|applyType|agentType|copyWritingType|quantity|latitude|longitude)$|(grade|status|amount|price|num)$/i.test(
    field,
  ),
)

/**
 * The outer call runs once, when the module loads, and the inner one for each request. A rejected
 * request skips `withNumbers` and reaches the caller unchanged.
 */
const get =
  <Data = unknown, Query extends object = object>(url: string, flags?: Flags) =>
  (params?: Query) =>
    pageRequest<Data>({ url, params, ...flags }).then(withNumbers)

/** A body with `hideErrorToast` shows no toast. That field is then also sent to the server. */
const post =
  <Data = unknown, Body extends object = object>(url: string, flags?: Flags) =>
  (data: Body & Flags) =>
    pageRequest<Data>({ url, method: 'post', data, hideErrorToast: data.hideErrorToast, ...flags }).then(withNumbers)

/**
 * These three are exported by name and are not members of `issueCard`.
 */
export const judgeWhiteListV2 = get<WhiteListResult>('/api/scene-offline-product/kovalo/judgeWhiteListV2')
export const getFaqQuestion = get<Question[]>('/api/scene-offline-product/kovalo/queryFaqQuestion')
export const queryNotice = get<Notice>('/api/scene-offline-product/kovalo/queryNotice')

/**
 * Members made with `post` need a body even when there is nothing to send, as in
 * `agentIndexInfo({})`, because `post` reads `hideErrorToast` from it. Those made with `get` can
 * be called without an argument.
 */
const entry = {
  judgeWhiteList: post('/api/scene-offline-product/kovalo/judgeWhiteList'),
  /** Type 1 returns the states, 2 the cities of a state, 3 the areas of a city. */
  getQbCardAddressList: get<AddressNode[], { type: number; parentCode?: string }>(
    '/api/scene-offline-product/kovalo/getQbCardAddressList',
  ),
  agentSubmitAddress: post('/api/scene-offline-product/kovalo/submitAddress'),
  getCarousel: get<string[]>('/api/scene-offline-product/kovalo/getCarousel'),
  agentIndexInfo: post<AgentHomeInfo, { isPop?: true }>('/api/scene-offline-product/kovalo/indexInfo'),
  queryActivityDetailKovalo: get('/api/scene-offline-product/kovalo/queryActivityDetail'),
}

/**
 * `queryShopInfo` may leave fields out, so the store's home page lays the reply over a new
 * `IssueCardStore`.
 */
const store = {
  queryShopInfo: get<Partial<IssueCardStore>>('/api/scene-offline-product/kovalo/queryShopInfo'),
  /** Missing fields keep their value. */
  updateShopInfo: post<unknown, Partial<IssueCardStore>>('/api/scene-offline-product/kovalo/updateShopInfo'),
  judgeCommissionWhiteList: get('/api/scene-offline-product/kovalo/judgeCommissionWhiteList'),
  queryCommissionWallet: post<Partial<CommissionWalletDTO>>('/api/scene-offline-product/kovalo/queryCommissionWallet'),
}

/**
 * The fields that allow null but have no question mark must be named by the caller, so a missing
 * choice is passed as null and cannot be forgotten.
 */
interface SaleRequest {
  phone: string
  barCode?: string
  memberType?: number | null
  enterpriseFlag: number | null
  campusFlag: number | null
  attributeId: number | string | null
}

/** `sender` is the customer's e-mail address. */
export type CodeChannel = { type?: number; sender?: string }

/**
 * The two functions that send and check an SMS code hand over to the one-time code module instead
 * of `post`, so `withNumbers` is not applied to their replies here.
 */
const sale = {
  // UNCONFIRMED(back-end): the query and the reply of this one, and that a sale's code is checked at `checkSms`.
  getVerificationChannel: get<CodeChannel[], Pick<CodeRequest, 'businessType' | 'phoneNo'>>('api/v1/otp/getChannel'),
  sendOtpPush: post('/api/scene-offline-product/kovalo/sendOtpPush'),
  // The flag is passed as an argument of its own and also stays in `data`.
  sendSmsForLoginOrRegister: (data: CodeRequest & Flags) => sendSmsV2(data, data.hideErrorToast),
  checkSms: (data: CodeRequest & { smsCode: string }) => checkSms(data, true),

  // Unlike with `post`, the toast flag is a separate parameter, so it does not end up in the body.
  async canBuyCard(data: { phone: string; barCode?: string }, hideErrorToast = false) {
    const url = '/api/scene-offline-product/kovalo/canBuyCard'
    // Nulls are kept here because a null `agentType` has to stay distinguishable from a missing
    // one.
    const request = { url, method: 'post', data, keepsNulls: true, hideErrorToast } as const
    const reply = await pageRequest<Eligibility | null>(request).then(withNumbers)
    // `agentType` is read again from the raw reply after the spread, so a null there survives
    // `withoutNulls`. If `data` itself is null, the record holds just an undefined `agentType`,
    // and callers can read its fields without a null check.
    const record: Eligibility = { ...withoutNulls(reply.data ?? {}), agentType: reply.data?.agentType }
    return { ...reply, data: record }
  },
  confirmSellCards: post<Sale, SaleRequest>('/api/scene-offline-product/kovalo/confirmSellCards'),
  querySellCardRecord: post<IssuedCard[], Page & { cardChannelStatus: number | null }>(
    '/api/scene-offline-product/kovalo/querySellCardRecord',
  ),
  sellCardDetail: post<SaleDetail, { orderId: string }>('/api/scene-offline-product/kovalo/sellCardDetail'),
  revokeSellCard: post<unknown, { orderId: string }>('/api/scene-offline-product/kovalo/revokeSellCard'),
}

/**
 * The literal types make the compiler demand exactly `cardType: 0` and `isBlackBox: true`.
 * `quantity` is a number here, while `calculateAmount` takes it as a string.
 */
export interface NewRestockOrder extends AgentAddress {
  cardType: 0
  firstName?: string
  lastName?: string
  consigneeMobile?: string
  amount?: number
  quantity: number
  remark?: string
  applyType?: number
  isBlackBox: true
}

/**
 * Identifies the restock order itself. `queryOrderDetail` takes the payment's number instead, so
 * the two ids must not be swapped.
 */
type OfOrder = { applyOrderId: string }

/**
 * For the calls marked `QUIET` the screen has to show the error. The flag is spread last in
 * `post`, so it wins even over `hideErrorToast: false` in the body.
 */
const restock = {
  getOptionalQuantity: get('/api/scene-offline-product/kovalo/getOptionalQuantity'),
  getOptionalQuantityV2: get<{ quantityList?: number[]; isFirstApply?: boolean }>(
    '/api/scene-offline-product/kovalo/getOptionalQuantityV2',
  ),
  calculateAmount: get<Calculation, { quantity?: string; stateName?: string; applyType?: number }>(
    '/api/scene-offline-product/kovalo/calculateAmount',
    QUIET,
  ),
  createAgentOptionalOrder: post<PaymentOrder, NewRestockOrder>(
    '/api/scene-offline-product/kovalo/createOptionalOrder',
    QUIET,
  ),
  /** `orderId` is the number of the order's payment. */
  queryOrderDetail: get<RestockOrder, { orderId: string }>('/api/scene-offline-product/kovalo/queryOrderDetail'),
  queryAgentApplyDetail: get<RestockOrder, OfOrder>('/api/scene-offline-product/kovalo/queryApplyDetail'),
  createBizOrder: post<PaymentOrder, { applyId?: number; isBlackBox: true }>(
    '/api/scene-offline-product/kovalo/createBizOrder',
  ),
  confirmReceipt: post<unknown, OfOrder>('/api/scene-offline-product/kovalo/confirmReceipt'),
  cancelApplyOrder: post<unknown, OfOrder>('/api/scene-offline-product/kovalo/cancelApplyOrder', QUIET),
  queryAgentCard: post<StockCard[], Page & Partial<OfOrder> & { applyStatus?: number | '' }>(
    '/api/scene-offline-product/kovalo/queryCard',
  ),
  // UNCONFIRMED(back-end): the body and the reply.
  queryAgentApplyRecord: post<RestockOrder[], Page & { applyStatus?: number }>(
    '/api/scene-offline-product/kovalo/queryApplyRecord',
  ),
}

type OfRetrieval = { retrieveOrderNo: string }

/**
 * The caller supplies both `true` flags of `agentOperateRetrieveOrder`; nothing here adds them.
 */
const retrieval = {
  // UNCONFIRMED(back-end): the query.
  agentQueryRetrieve: get<Retrieval, OfRetrieval>('/api/scene-offline-product/kovalo/queryRetrieve'),
  agentOperateRetrieveOrder: post<
    unknown,
    OfRetrieval & { operateType: number; isBlackBox: true; isClearMemberId: true }
  >('/api/scene-offline-product/kovalo/operateRetrieveOrder'),
  agentPageQueryRetrieveExport: post<Retrieval[], Page>('/api/scene-offline-product/kovalo/pageQueryRetrieve'),
}

/**
 * Member names must be unique across the groups: with a duplicate, the later group would silently
 * replace the earlier one's function.
 */
export const issueCard = { ...entry, ...store, ...sale, ...restock, ...retrieval }

/** Judges a customer whose card is not known yet. Without a `type` if the back-end only judges both together. */
// UNCONFIRMED(back-end): that `canBuyCard` answers without a barcode.
export const judgeCustomer = (phone: string): Promise<Eligibility> =>
  issueCard.canBuyCard({ phone }, true).then(
    ({ data }) => data,
    error => {
      // It may refuse in any form: also as "busy", or with an HTTP error alone.
      if (!isLeftToHost(error) && isAnswered(error)) return {}
      // Errors left to the host and requests without an answer still reject, so callers must
      // handle that. A refusal that was answered becomes an empty record, which carries no
      // verdict.
      throw error
    },
  )

export default {
  issueCard,
  commonShare: post('/api/scene-activity/share/commonShare'),
  privateImage: { convertPrivateLink },
}
