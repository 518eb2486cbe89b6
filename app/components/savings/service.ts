import { pageRequest, type RequestConfig } from 'app/request'
import { withSavingsNumbers } from './numbers'

/** A `pageRequest` to a savings product: codes and figures are numbers, also where they came as texts. */
export const savingsRequest = <T = unknown>(config: RequestConfig) => pageRequest<T>(config).then(withSavingsNumbers)

/** These endpoints show no toast when the back-end refuses: their callers report that. */
const get = <T>(url: string) => savingsRequest<T>({ url, method: 'get', hideErrorToast: true })
const post = <T>(url: string, data: object) => savingsRequest<T>({ url, method: 'post', data, hideErrorToast: true })

/** The licensed institutions behind the savings and the funds. */
export interface ProviderNames {
  savingMainbody?: string
  fundMainbody?: string
}

export const getWealthMainbodyInfo = (body: { entry: string }) =>
  post<ProviderNames>('/api/finance-bff-product/v1/wealthCommon/getWealthMainbodyInfo', body)

export const openTilloraAccount = (body: object = {}) =>
  post('/api/finance-saving-product/cash/saving/openTilloraAccount', body)

/** `tilloraMemberStatus` is true while the member has no Tillora account. A refusal shows a toast by default. */
export const getTilloraNewcomer = (options?: { hideErrorToast: boolean }) =>
  pageRequest<{ tilloraMemberStatus?: boolean }>({
    url: '/api/postpay-virtual-bank/v1/postpay/account/isTilloraNewcomer',
    method: 'get',
    ...options,
  })

export interface AutoTransferConfig {
  /** 1 on, 0 off. */
  isAutoTransfer?: number
  /** 1 when an amount stays in the Kovalo balance. */
  reserveSet?: number
  /** That amount, in minor units. */
  reserveAmount?: number
}

export const getAutoTransferConfig = () => get<AutoTransferConfig>('/api/finance-saving-product/autoTransfer/get')

/** `source` names where the change was made. */
export const updateAutoTransferConfig = (body: AutoTransferConfig & { source?: string; closeReason?: string }) =>
  post('/api/finance-saving-product/autoTransfer/update', body)

/** True when the result page of this trade is to offer auto-save. */
export const getAutoSaveConfigByTransType = (body: { transType: string; subTransType: string }) =>
  post<boolean>('/api/finance-saving-product/autoTransfer/isPopUpForTradeResultPage', body)

/** The `switchStatus` of a member who has switched interest off; 0 is on. */
export const INTEREST_OFF = 1

export const getInterestConfig = () =>
  get<{ switchStatus?: number }>('/api/finance-saving-product/v1/interestSwitch/config/get')

export const interestSwitchConfigUpdate = (body: { switchStatus: number }) =>
  post('/api/finance-saving-product/v1/interestSwitch/config/update', body)

export interface PayeeAccount {
  /** A `PayeeAccountType`. */
  accountType?: number
  accountName?: string
  /** The address of its picture. */
  accountIcon?: string
}

/** Where a fund can pay out; the first is preselected. */
export const queryAllPayeeAccount = () => get<PayeeAccount[]>('/api/finance-fund-product/v1/fund/allPayeeAccount')

export const getCommonRateConfig = () => get('/api/finance-saving-product/cash/saving/getAllRateConfig')

export const queryAllByCountryV2 = () => get('/api/c-bff-product/basic-data/queryAllByCountryV2')
