import serviceInstance, { pageRequest } from 'app/request'
import { loanRequest } from '../bank/request'
import type { RouteEvent } from './applicationService'

/** What the steps of a credit application load and save about the applicant. */

export { saveContact } from './applicationService'

interface Address {
  detail?: string
}

/** Choices are stored as the texts that the user saw. */
export interface PersonalInfoRecord {
  workStatus?: string
  incomeRange?: string
  /** How often the salary is paid. */
  incomeType?: string
  companyName?: string
  workAddress?: Address
  businessAddress?: Address
  homeAddress?: Address
  maritalStatus?: string
  /** Stored addresses, for `PrivateImage`. */
  incomeProofImages?: string[]
  cacImages?: string[]
}

/** The record of the older step. Fields that are not listed here are sent back unchanged. */
export interface OlderPersonalInfo {
  languageType?: string | number | null
  loanAmount?: string
  loanPeriod?: string
  loanIntention?: string
  workStatus?: string
  occupation?: string
  incomeRange?: string
  /** "1" to "31". */
  incomePayDayOfMonth?: string
  createTime?: unknown
  updateTime?: unknown
}

interface Saved<Record> {
  applyId?: string
  loanProduct?: string
  personalInfo: Record
}

export const queryPersonalInfo = (params: { applyId?: string }) =>
  loanRequest<PersonalInfoRecord & OlderPersonalInfo>({
    url: '/api/cfront/yacard/queryPersonalInfo',
    method: 'get',
    params,
    alwaysSettles: true,
  })

export const savePersonalInfo = (data: Saved<PersonalInfoRecord>) =>
  loanRequest({
    url: '/api/velto-service/api/cfront/yacard/savePersonalInfo',
    method: 'post',
    data,
    alwaysSettles: true,
  })

export interface LoanIntention {
  loanAmount: string
  loanIntention: string
  loanPeriod: string
  /** Only for a business loan. */
  repaymentFrequency?: string
  /** The remaining fields are only for a cash loan. */
  loanRepaymentDate?: string
  liveStates?: string
  liveCity?: string
  liveArea?: string
  liveDetail?: string
  acceptAudit?: boolean
  loanDate?: string
}

export const saveLoanIntention = (data: Saved<LoanIntention>) =>
  pageRequest({ url: '/api/velto-service/api/cfront/yacard/saveLoanIntention', method: 'post', data })

/** Confirms a step of the older route. Never goes through the partner bank. */
export const postUserInfo = (data: RouteEvent) =>
  serviceInstance({ url: '/api/cfront/yacard/route/confirm', method: 'post', data })

export interface ConfigOption {
  keyValue: string | number
  keyText: string
}

export const querySysConfig = (params: { type: string; multiLanguage: boolean }) =>
  pageRequest<{ values?: ConfigOption[] }[]>({ url: '/api/velto-service/api/v1/velto/querySysConfig', params })

export interface AuditResult {
  /** Why the reviewers have returned the application. */
  ngReturnResultDetailList?: { secondReasonCode?: string; secondReasonDesc?: string }[]
}

export const queryApplyAuditResult = (data: { applyId?: string }) =>
  loanRequest<AuditResult>({
    url: '/api/velto-service/api/cfront/cashLoan/queryApplyAuditResult',
    method: 'post',
    data,
    alwaysSettles: true,
  })

export const getRegionDropdownList = (params: object) =>
  serviceInstance<object[]>({ url: '/api/cfront/groupbuy/deliveryAddress/getRegionDropdownList', params })
