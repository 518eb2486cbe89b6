import type { RouteName } from 'app/bridge'

/**
 * Which steps are screens of this layer. The back-end's `routePath` is meant for the host: a token, a host path, a link
 * or a web page's path. Upper and lower case make no difference.
 */

/** Finds a screen by a part of the `routePath`. The first entry that matches wins. */
export const RNPageMap: Record<string, RouteName> = {
  ya_person_info_router: 'PersonalInfoV2',
  ya_loan_expectation_router: 'LoanExpectation',
  ya_bank_auth_router: 'BankAuth',
  ya_opay_reverse_router: 'LoanOpayReverse',
  ya_business_info_rn_router: 'LoanBusinessInfo',
  ya_business_expectation_rn_router: 'LoanBusinessExpectation',
  ya_add_contact_rn_router: 'LoanContact',
  loancontact: 'LoanContact',
  creditfacerecognition: 'CreditFaceRecognition',
  kycverify: 'LoanKycVerify',
  kychome: 'LoanKycHome',
  '/credit_score/ya_otp_verify_activity': 'LoanOtpVerify',
  'kovalo://yacard/ya_otp_verify': 'LoanOtpVerify',
  ya_verify_otp_rn_router: 'LoanOtpVerify',
  ya_verify_face_rn_router: 'LoanFaceVerify',
  ya_verify_kyc_bvn_rn_router: 'LoanKycHome',
  ya_verify_kyc_both_rn_router: 'LoanKycVerify',
  loanaddressverify: 'LoanAddressVerify',
}

/** Web pages for identity checks that have an equivalent screen in this layer. */
export const H5PageList = ['/#/upGrapeByBVN', '/account/upgrade', '/settings/upgrape-kyc/verify']

/** The same for the business loan. Only the host opens them as screens. */
export const H5BusinessLoanBVNPageList = ['/velto/ng/bvn', '/velto/ng/verify/onlybvn']

/** The last entry that matches wins. */
export const H5ToRNPageMap: Record<string, RouteName> = {
  '/settings/upgrape-kyc/verify': 'LoanKycVerify',
  '/#/upGrapeByBVN': 'LoanKycHome',
  '/account/upgrade': 'LoanKycHome',
  '/velto/ng/bvn': 'LoanKycHome',
  '/velto/ng/verify/onlybvn': 'LoanKycHome',
}

/** These only ask for the BVN, for every customer. */
export const H5ToRNOnlyBVNPageMap: Record<string, RouteName> = {
  '/#/upGrapeByBVN': 'LoanKycHome',
  '/account/upgrade': 'LoanKycHome',
}

/** The host has the steps that add or link a bank card. */
export const BIND_CARD_ROUTE_PATHS = [
  'kovalo://cards_accounts/add_card',
  'kovalo://internal/bank/add_bank_card',
  '/coreImpl/add_new_card',
  '/coreImpl/bind_new_bank_account',
  '/coreImpl/use_new_card',
]

/** A path with this prefix is the personal-information step. */
export const PERSONAL_INFO_ROUTE_PREFIX = '/h5/velto/personal-info'
export const PERSONAL_INFO_SCREEN = 'PersonalInfoV2'

const holds = (routePath: string) => {
  const path = routePath.toLowerCase()
  return (piece: string) => path.includes(piece.toLowerCase())
}

export const isPersonalInfoRoutePath = (routePath: string) =>
  routePath.toLowerCase().startsWith(PERSONAL_INFO_ROUTE_PREFIX)

export const isBindCardRoutePath = (routePath = '') => BIND_CARD_ROUTE_PATHS.some(holds(routePath))

export function matchRNPage(routePath: string): string | undefined {
  const pieces = Object.keys(RNPageMap)
  const piece = pieces.find(each => each === routePath.toLowerCase()) ?? pieces.find(holds(routePath))
  return piece && RNPageMap[piece]
}

export const matchH5Page = (routePath: string) => [...H5PageList, ...H5BusinessLoanBVNPageList].some(holds(routePath))

export function matchH5ToRNPage(routePath: string): string | undefined {
  const page = Object.keys(H5ToRNPageMap).findLast(holds(routePath))
  return page && H5ToRNPageMap[page]
}

export const matchH5ToRNOnlyBVNPage = (routePath: string) => Object.keys(H5ToRNOnlyBVNPageMap).some(holds(routePath))

/** The screen of a step in a route that the layer drives; undefined when it has none. */
export function resolveCreditScreenName(routePath?: string): string | undefined {
  if (!routePath || isBindCardRoutePath(routePath)) return
  if (isPersonalInfoRoutePath(routePath)) return PERSONAL_INFO_SCREEN
  return matchRNPage(routePath) ?? (H5PageList.some(holds(routePath)) ? matchH5ToRNPage(routePath) : undefined)
}
