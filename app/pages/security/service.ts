import RNBridge from 'app/bridge'
import { getConfigByKey } from 'app/bridge/commands'
import { numbersIn, pageRequest } from 'app/request'
import { keepAsker } from 'app/utils/interaction/byItself'
import type {
  FrozenRecord,
  ProtectionSettings,
  SecurityCheckRsp,
  SecurityGuideBean,
  SecurityHomeRsp,
  SecurityItemPage,
  StateOption,
} from './model'

const withNumbers = numbersIn(field => /^(status|switchFlag|ufOrderStatus|checkStatus|freezeTime)$/.test(field))

const post = <Data = unknown>(url: string, data: object = {}, hideErrorToast = false) =>
  pageRequest<Data>({ url, method: 'post', data, hideErrorToast }).then(withNumbers)

// The security centre. Its screens report a refusal themselves.

export const querySecurityCenterHome = (body?: object) =>
  post<SecurityHomeRsp>('/api/wallet-base-service/securityCenter/querySecurityCheckHomePageV2', body, true)

const readSetting = async (key: string) => (await RNBridge.nativeBridge(getConfigByKey(key))).entry

/** Some hosts never answer. After 1.5 s notifications count as off. */
function askIfNotificationsAreOn() {
  let timer: ReturnType<typeof setTimeout>
  return new Promise<boolean>(resolve => {
    timer = setTimeout(resolve, 1500, false)
    RNBridge.areNotificationsEnabled(
      areOn => resolve(!!areOn),
      () => resolve(false),
    )
  })
    .catch(() => false)
    .finally(() => clearTimeout(timer))
}

const readPhoneSettings = async () => ({
  enableBioLogin: await readSetting('enableBioLogin'),
  enableBioPay: await readSetting('enableBioPay'),
  bioType: await readSetting('bioType'),
  systemNotificationEnabled: await askIfNotificationsAreOn(),
})

const ALL_OFF = { enableBioPay: false, enableBioLogin: false, bioType: 0, systemNotificationEnabled: false }

/** The check includes the phone's own settings. If one of them cannot be read, all count as off. */
export async function startSecurityCheck() {
  const send = keepAsker(post<SecurityCheckRsp>)
  const settings = await readPhoneSettings().catch(() => ALL_OFF)
  return send('/api/wallet-base-service/securityCenter/startSecurityCheck', settings, true)
}

export const querySecurityGuides = (body: { pageNum: number; pageSize: number }) =>
  post<SecurityGuideBean[]>('/api/wallet-base-service/securityCenter/queryPageSecurityGuide', body)

// Transaction protection

/** The reply has a list of `ProtectionFeature` under a name that is not known. */
export const queryTransactionProtectionPage = () =>
  post<object>('/api/wallet-base-service/securityCenter/queryTransactionProtectionPage')

export type BusinessCode = 'USSD_TRANSACTION_LOCK' | 'LOCATION_GUARD'

export const querySecurityItemPage = (body: { businessCode: BusinessCode }) =>
  post<SecurityItemPage>('/api/wallet-base-service/securityCenter/querySecurityItemPage', body)

// UNCONFIRMED(back-end): its body and its reply.
export const queryWalletSwitchStatus = (body: { businessCode: BusinessCode }) =>
  post<{ switchFlag?: number }>('/api/wallet-base-service/securityCenter/queryWalletSwitchStatus', body)

export interface WalletSwitchChange {
  businessCode: BusinessCode
  faceToken: string
  /** 1 means on or locked. */
  switchFlag: 0 | 1
  /** Only to turn the location guard on. */
  // UNCONFIRMED(back-end): its form.
  configData?: { states: StateOption[] }
}

export const updateWalletSwitch = (body: WalletSwitchChange) =>
  post('/api/wallet-base-service/securityCenter/updateWalletSwitch', body)

type Change<Setting> = Omit<NonNullable<Setting>, 'status'> & { faceToken: string; status: '0' | '1'; isBlackBox: true }
export type NightChange = Change<ProtectionSettings['nightProtectionSettings']>
export type BulkChange = Change<ProtectionSettings['bulkProtectionSettings']>

export const nightTradeProtection = (body: NightChange) =>
  post('/api/member-product/setting/nightTradeProtection', body)

export const bulkTradeProtection = (body: BulkChange) => post('/api/member-product/setting/bulkTradeProtection', body)

export const queryNightAndBulkSettings = () =>
  pageRequest<ProtectionSettings>({ url: '/api/member-product/setting/queryNightAndBulkSettings', method: 'get' })

// Appeals

// UNCONFIRMED(back-end): the body and the reply of both lists.
export interface FrozenQuery {
  pageNum: number
  pageSize: number
  ufOrderStatusList?: number[]
}
type FrozenPage = { list?: FrozenRecord[]; total?: number }

export const queryFrozenHistory = (body: FrozenQuery) =>
  post<FrozenPage>('/api/wallet-base-service/securityCenterUnfreeze/queryFrozenOrder', body)

/** The appeals with a decision. */
export const queryFrozenApprovedHistory = (body: FrozenQuery) =>
  post<FrozenPage>('/api/wallet-base-service/securityCenterUnfreeze/queryFinishApply', body)

export const queryFrozenOrderDetail = (body: { ufOrderNo: string }) =>
  post<FrozenRecord>('/api/wallet-base-service/securityCenterUnfreeze/queryApplyDetail', body)

// Cards

// UNCONFIRMED(back-end): the names `locked` and `lock`.
export const getStolenLockInfo = () =>
  pageRequest<{ locked?: unknown; lock?: unknown }>({
    url: '/api/finance-qrc-product/qbCard/getStolenLockInfo',
    method: 'get',
  })

export const lockAllQbCard = (body: { lock: boolean; isBlackBox: true }) =>
  post('/api/finance-qrc-product/qbCard/lockAllQbCard', body)
