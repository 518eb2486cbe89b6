/*
 * Holds the insurance requests, from products and persons to orders, vehicles, policies and the
 * screen warranty. Each goes through `ask`, which turns the number fields of a reply into real
 * numbers. What differs is who reports a refusal: `read` and `send` leave it to the request layer,
 * while the quiet variants hide its toast, so their callers must handle the rejection.
 * `quoteSaved` and `getPolicyList` combine two requests.
 */
import { asReceived, isAnswered, numbersIn, pageRequest } from 'app/request'
import { keepAsker } from 'app/utils/interaction/byItself'
import type * as T from './types'

// UNCONFIRMED(back-end): the paths and methods of this file but those of `VEHICLE_LIST`, `deleteVehicleInfo`,
// `editVehicleInfo`, `vehicleConfigInfo` and `POLICY_LIST`.
// UNCONFIRMED(back-end): the market's reply, and the names of header picture, questions, comments, covers and persons in
// previews, quotations and policies.

/** Finds fields by the end of their names, even if they are texts. */
const NUMBER = /^id$|^existCoupon$|(amount|premium|value|type|status|switch|date|time|num|gender|relations|index)$/i
/**
 * The pattern ignores case and looks at the end of a name: `orderAmount` and `durationType` match,
 * while `orderId` and `vehicleChannelId` stay texts, because `id` must be the whole name. A new
 * reply field with a matching ending is converted as well.
 */
const withNumbers = numbersIn(field => NUMBER.test(field))
const ask = <Data>(config: Parameters<typeof pageRequest>[0]) => pageRequest<Data>(config).then(withNumbers)

/** The request layer reports a refusal. */
const read = <Data>(url: string, params?: object) => ask<Data>({ url, params })
/**
 * The body goes as `data` of a post; `read` names no method and passes `params` instead.
 */
const send = <Data>(url: string, data: object) => ask<Data>({ url, method: 'post', data })
/** The screen reports a refusal. */
const readQuietly = <Data>(url: string, params: object) => ask<Data>({ url, params, hideErrorToast: true })
/**
 * Use this for a post whose screen shows its own message, or the user would see two.
 */
const sendQuietly = <Data>(url: string, data: object) => ask<Data>({ url, method: 'post', data, hideErrorToast: true })

/** The person's record goes back as it came. */
const withPerson = <Body extends { insured?: T.Insured }>(body: Body): Body =>
  body.insured ? { ...body, insured: asReceived(body.insured) } : body

// Products and offers

export const getMarket = () =>
  read<{ insureMember?: T.MemberShortcut }>('/api/finance-insure-product/v1/insure/product/market')

/**
 * Without a category the parameter is undefined.
 */
export const getProductList = (category?: string) =>
  read<T.Product[]>('/api/finance-insure-product/v1/insure/product/list', { category })

/**
 * `withPerson` is needed because the person usually comes from `getInsuredList`, whose number
 * fields `ask` has converted. It changes a copy, so the caller's body stays as it is.
 */
export const getInsureV2Preview = (data: { insuranceCode?: string; insured: T.Insured; isSelf: boolean }) =>
  sendQuietly<T.Preview>('/api/finance-insure-product/v1/insure/product/previewV2', withPerson(data))

export const getInsureRetain = (data: { insuranceCode?: string; orderAmount?: number }) =>
  send<T.RetentionOffer>('/api/finance-insure-product/v1/insure/coupon/retain', data)

export const claimCoupon = (insuranceCode?: string) =>
  send('/api/finance-insure-product/v1/insure/coupon/claim', { insuranceCode })

// Insured persons

/** The member's own record comes first. */
export const getInsuredList = () => read<T.Insured[]>('/api/finance-insure-product/v1/insure/insured/list')

/**
 * Unlike the previews and orders, this sends the record as the caller gives it, without
 * `withPerson`.
 */
export const saveInsuredInfo = (data: T.Insured) =>
  sendQuietly('/api/finance-insure-product/v1/insure/insured/save', data)

export const editInsuredInfo = (data: Pick<T.Insured, 'id' | 'mobileNo'>) =>
  sendQuietly('/api/finance-insure-product/v1/insure/insured/edit', data)

/**
 * The caller must report a refusal here, whereas `deleteVehicleInfo` leaves that to the request
 * layer.
 */
export const deleteInsuredInfo = (id: T.Insured['id']) =>
  sendQuietly('/api/finance-insure-product/v1/insure/insured/delete', { id })

// Orders

export const createInsureOrderBefore = (data: T.OrderBody) =>
  send<T.PreOrderCheck>('/api/finance-insure-product/v1/insure/order/preCheck', withPerson(data))

/**
 * The quiet counterpart of the check before it: a refused order rejects, and the caller decides
 * what to tell the user.
 */
export const createInsureOrder = (data: T.OrderBody) =>
  sendQuietly<T.OrderReply>('/api/finance-insure-product/v1/insure/order/create', withPerson(data))

export const getLifeInsureConfigInfo = (insuranceCode?: string) =>
  read<T.LifeConfig>('/api/finance-insure-product/v1/life/insurance/configInfo', { insuranceCode })

export const createLifeInsureOrder = (data: T.OrderBody) =>
  sendQuietly<T.OrderReply>('/api/finance-insure-product/v1/life/insurance/createOrder', withPerson(data))

// Motor cover

export const vehicleInsurancePreview = (insuranceCode?: string) =>
  readQuietly<T.Preview>('/api/finance-insure-product/v1/auto/insurance/preview', { insuranceCode })

/**
 * Shared by two requests that differ in body and in reporting: one asks for the vehicles that go
 * with a product, the other for a page of the list.
 */
const VEHICLE_LIST = '/api/finance-insure-product/v1/auto/insurance/vehicleInfoList'

export const getVehicleInfoList = (insuranceCode?: string) => sendQuietly<T.Vehicle[]>(VEHICLE_LIST, { insuranceCode })

export const getVehiclePage = (pageNum: number, pageSize: number) =>
  send<T.Vehicle[]>(VEHICLE_LIST, { pageNum, pageSize })

export const deleteVehicleInfo = (id: number) =>
  read('/api/finance-insure-product/v1/auto/insurance/deleteVehicleInfo', { id })

export const editVehicleInfo = (data: object) =>
  send('/api/finance-insure-product/v1/auto/insurance/editVehicleInfo', data)

/** A `failType` of 2 or 3 means that the vehicle already has a policy. */
export const checkRegistrationNo = (insuranceCode: string | undefined, registrationNo: string) =>
  readQuietly<{ result?: boolean; failType?: number; isComplete?: boolean; vehicleInfo?: T.Vehicle }>(
    '/api/finance-insure-product/v1/auto/insurance/checkRegistrationNo',
    { insuranceCode, registrationNo },
  )

/** A saved vehicle needs only its `vehicleChannelId`. */
export const quotation = (data: { insuranceCode?: string; vehicle: object; contact?: object; inspection?: object }) =>
  sendQuietly<T.Quotation>('/api/finance-insure-product/v1/auto/insurance/quotation', data)

/** The list of saved vehicles has no `vehicleChannelId`: the check of the registration number returns it. */
export async function quoteSaved(insuranceCode: string | undefined, vehicle: T.Vehicle) {
  // Wrapped before the `await` below, while the call that asked is still running; after it, that
  // moment would be past.
  const quote = keepAsker(quotation)
  const { vehicleChannelId } = vehicle.vehicleChannelId
    ? vehicle
    : ((await checkRegistrationNo(insuranceCode, vehicle.registrationNo ?? '')).data?.vehicleInfo ?? {})
  // The check may answer without a vehicle, which the empty object above turns into a missing id.
  // The thrown object has a `respMsg` like a refused reply, so a caller can show it in the same
  // way, and no quotation is requested.
  if (!vehicleChannelId) throw { respMsg: 'We cannot insure this vehicle now. Please choose another one.' }
  return quote({ insuranceCode, vehicle: { vehicleChannelId } })
}

export const createMotorInsureOrder = (data: { insuranceCode?: string; vehicleChannelId?: string; premium?: number }) =>
  sendQuietly<T.OrderReply>('/api/finance-insure-product/v1/auto/insurance/createOrder', data)

export const vehicleConfigInfo = (insuranceCode?: string) =>
  read<T.VehicleConfig>('/api/finance-insure-product/v1/insure/common/vehicleConfigInfo', { insuranceCode })

export const vehicleModelListByMake = (insuranceCode: string | undefined, code: string | number) =>
  read<T.Coded[]>('/api/finance-insure-product/v1/insure/common/vehicleModelList', { insuranceCode, code })

// Policies

const POLICY_LIST = '/api/finance-insure-product/v1/insure/order/policyList'

/** `type` 2 returns the earlier ones. */
export async function getPolicyList(page: { pageNum: number; pageSize: number; type?: 2 }) {
  // Both requests below start from this body, so they ask for the same page; only the first adds
  // `insuranceType`.
  const body = { ...page, version: 'v2' }
  // Prepared before the first request is awaited, but sent only if that one finds nothing. It is
  // quiet because its refusal is an expected outcome.
  const askWithoutType = keepAsker(() => sendQuietly<{ list?: T.Policy[] }>(POLICY_LIST, body))
  // UNCONFIRMED(back-end): that 0 means every type. If it finds nothing, the list without a type counts.
  const reply = await send<{ list?: T.Policy[] }>(POLICY_LIST, { ...body, insuranceType: 0 })
  // A first reply with at least one policy ends the search. Otherwise the second reply counts,
  // even if it is empty too. If the back-end refuses the second request, the empty first reply is
  // returned; a failure without an answer is passed on, so that a lost connection does not look
  // like an empty list. A failure of the first request rejects at once.
  if (reply.data?.list?.length) return reply
  // The back-end may refuse a list without a type, in whatever form.
  return askWithoutType().catch(error => (isAnswered(error) ? reply : Promise.reject(error)))
}

export const policyDetail = (orderId?: string) =>
  readQuietly<T.Policy>('/api/finance-insure-product/v1/insure/order/policyDetail', { orderId })

export const getRenewalPreview = (orderId?: string) =>
  readQuietly<T.RenewalPreview>('/api/finance-insure-product/v1/insure/renewal/preview', { orderId })

/**
 * `renewalSwitch` is a number here and in the other requests that carry it, so a boolean must be
 * converted first.
 */
export const createRenewalOrder = (data: { orderId?: string; renewalSwitch: number; durationType?: number }) =>
  sendQuietly<T.OrderReply>('/api/finance-insure-product/v1/insure/renewal/createOrder', data)

export const updateRenewalSwitch = (data: { orderId?: string; renewalSwitch: number }) =>
  sendQuietly('/api/finance-insure-product/v1/insure/renewal/updateSwitch', data)

export const periodPlanList = (orderId?: string) =>
  read<T.PeriodPlan>('/api/finance-insure-product/v1/insure/period/planList', { orderId })

export const updateAutoDebitSwitch = (data: { orderId?: string; autoDebitSwitch: number }) =>
  sendQuietly('/api/finance-insure-product/v1/insure/period/updateAutoDebitSwitch', data)

// Screen warranty

interface PhoneProduct {
  /**
   * The same three fields identify the product in the preview and in the order; the order adds the
   * choices and the phone's value.
   */
  insuranceCode?: string
  phoneMake: string
  phoneModel: string
}

export const pendingScreenPolicyDetail = () =>
  read<{ orderId?: string; screenDescUrl?: string }>('/api/finance-insure-product/v1/screen/insurance/pendingPolicy')

/**
 * The request layer reports a refusal of the preview, unlike that of the order below.
 */
export const getInsureBrokenPreviewV2 = (data: PhoneProduct) =>
  send<T.Preview>('/api/finance-insure-product/v1/screen/insurance/previewV2', data)

export const createBrokenInsureOrder = (
  data: PhoneProduct & { renewalSwitch: number; durationType?: number; phoneValue: number },
) => sendQuietly<T.OrderReply>('/api/finance-insure-product/v1/screen/insurance/createOrder', data)

/**
 * Both pictures are required by the type, while the order and the IMEI may be missing, as they
 * come from route parameters.
 */
export const uploadPhonePngUrl = (data: { orderId?: string; imei?: string; phonePngUrl: string; imeiUrl: string }) =>
  sendQuietly('/api/finance-insure-product/v1/screen/insurance/uploadPhonePngUrl', data)
