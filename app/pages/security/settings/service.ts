import { pageRequest } from 'app/request'

// The member

export interface MemberDetail {
  /** The member's identity is verified. */
  authen?: boolean
  /** "1" when the e-mail address is verified. */
  mailAuthstatus?: string
  userEmail?: string
  email?: string
}

export const getMemberDetailInfo = () =>
  pageRequest<MemberDetail>({ url: '/api/cfront/member/getMemberDetailInfo', method: 'post' })

/** Reports whether the phone allows notifications. Runs in the background, so a failure shows no toast. */
export const markSystemNotifications = (areOn: boolean) =>
  pageRequest({
    url: '/api/member/label/markMemberLabel',
    method: 'post',
    data: { status: areOn ? '1' : '0', bussinessType: '17' },
    hideErrorToast: true,
  })

// Notifications

/** 1 is on. */
export type NotificationSettings = Partial<
  Record<
    'activities_alert' | 'message_alert' | 'news_alert' | 'payments_alert' | 'transferAlert' | 'addMoneyAlert',
    number | null
  >
>

/** Keeps its nulls, because the record is sent back unchanged. */
export const queryNotificationSettings = () =>
  pageRequest<NotificationSettings>({
    url: '/api/member-product/setting/queryMemberNotifySetting',
    method: 'get',
    keepsNulls: true,
  })

export const notifyNotificationSettings = (data: NotificationSettings & { sceneCode?: number }) =>
  pageRequest({ url: '/api/member-product/setting/updateMemberNotifySetting', method: 'post', data })

// E-mail alerts

export type EmailAlertConfig = Partial<
  Record<
    'transferNotification' | 'moneyReceivedNotification' | 'monthlyOverview',
    { key?: string; switchFlag?: number | string; amountLimit?: number | string }
  >
>

export const querySettingConfig = (data: object) =>
  pageRequest<EmailAlertConfig>({ url: '/api/wallet-bff-product/appSetting/querySettingConfig', method: 'post', data })

export interface SettingChange {
  settingKey: string
  switchFlag: 0 | 1
  /** In minor units; only set if it changes. */
  amountLimit?: number
}

export const updateSettingConfig = (data: SettingChange) =>
  pageRequest({ url: '/api/wallet-bff-product/appSetting/updateSettingConfig', method: 'post', data })

// Other platforms

/** A platform that has access to the member's data. */
export interface LoginAuthRelation {
  authorizedId?: string
  merchantName?: string
  iconUrl?: string
  createTime?: number | string
}

export const getLoginAuthManagementList = () =>
  pageRequest<{ relationList?: LoginAuthRelation[] }>({
    url: '/api/open-gw-core/oauth/authRelationList',
    method: 'get',
  })

// UNCONFIRMED(back-end): that it takes the record of the list.
export const remove = (data: LoginAuthRelation) =>
  pageRequest({ url: '/api/open-gw-core/oauth/unbind', method: 'post', data })

export interface OfficialReview {
  headPhotoUrl?: string
  reviewText?: string
}

export const queryRandomKovaOfficial = () =>
  pageRequest<OfficialReview[]>({ url: '/api/cfront/kova/official/queryRandomKovaOfficial', method: 'get' })
