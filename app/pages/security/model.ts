import { listWith } from 'app/request'

/** A picture for each theme. Without a dark one, the light one is used for both. */
interface ThemedIcon {
  iconUrl?: string
  darkIconUrl?: string
}

export const iconOf = ({ iconUrl, darkIconUrl }: ThemedIcon, isDark: boolean) => (isDark && darkIconUrl) || iconUrl

// The centre

export interface SecurityHomeMenu extends ThemedIcon {
  menuId?: string
  menuName?: string
  jumpPath?: string
}

export interface SecurityHomeMenuGroup {
  menuGroup?: string
  menus?: SecurityHomeMenu[]
}

export interface SecurityHomeHeader {
  title?: string
  content?: string
  button?: string
  icon?: string
  textColor?: string
  jumpPath?: string
  hasSecurityTips?: boolean
}

export interface SecurityHomeSecureHelp {
  ongoingDisputeCount?: number
  /** Replaces the label with the count. */
  ongoingDisputeTip?: string
  disputeHistoryJumpUrl?: string
}

export interface SecurityGuideBean {
  id?: number
  title?: string
  note?: string
  photo?: string
  darkPhoto?: string
  jumpPath?: string
  readStatus?: boolean
}

/** It also has a list of `SecurityHomeMenuGroup`, which `menusOf` finds. */
// UNCONFIRMED(back-end): the names `header` and `secureHelp`.
export interface SecurityHomeRsp {
  header?: SecurityHomeHeader
  secureHelp?: SecurityHomeSecureHelp
  securityGuideMoreFlag?: boolean
  securityGuideList?: SecurityGuideBean[]
}

export const getHomeMenusByGroup = (groups: SecurityHomeMenuGroup[] | undefined, groupName: string) =>
  groups?.find(({ menuGroup }) => menuGroup === groupName)?.menus ?? []

// UNCONFIRMED(back-end): that the group of the secure help, and no other, has "help" in its name.
export function menusOf(home: SecurityHomeRsp | undefined) {
  const groups = listWith<SecurityHomeMenuGroup>(home, 'menus') ?? []
  const isHelp = ({ menuGroup = '' }: SecurityHomeMenuGroup) => /help/i.test(menuGroup)
  const help = groups.find(isHelp)?.menuGroup
  return {
    features: groups.filter(group => !isHelp(group)).flatMap(({ menus = [] }) => menus),
    help: help ? getHomeMenusByGroup(groups, help) : [],
  }
}

export interface SecureHelpEntry extends ThemedIcon {
  code?: string
  title?: string
  /** An icon of the kit. Takes precedence over the addresses. */
  iconName?: string
  jumpPath?: string
}

export interface SecureHelp {
  title: string
  disputeCount: number
  disputeTip?: string
  disputeJumpPath: string
  entries: SecureHelpEntry[]
}

/** Undefined without menus, even if there are disputes. */
export function mapSecureHelpSection(
  secureHelp: SecurityHomeSecureHelp | undefined,
  menus: SecurityHomeMenu[] | undefined,
): SecureHelp | undefined {
  if (!menus?.length) return undefined
  return {
    title: 'Secure Help',
    disputeCount: secureHelp?.ongoingDisputeCount ?? 0,
    disputeTip: secureHelp?.ongoingDisputeTip,
    disputeJumpPath: secureHelp?.disputeHistoryJumpUrl ?? '',
    entries: menus.map(({ menuId, menuName, iconUrl, darkIconUrl, jumpPath }) => ({
      code: menuId || menuName,
      title: menuName,
      iconUrl,
      darkIconUrl,
      jumpPath,
    })),
  }
}

// The check

export interface SecurityCheckItemBean extends ThemedIcon {
  categoryName?: string
}

/** A failed check. */
export interface SecurityResultItem extends ThemedIcon {
  importance?: string
  checkItemName?: string
  content?: string
  button?: string
  jumpPath?: string
}

export interface SecurityCheckBanner {
  title?: string
  content?: string
  button?: string
}

export interface SecurityCheckRsp {
  title?: string
  content?: string
  categories?: SecurityCheckItemBean[]
  notPassItems?: SecurityResultItem[]
  /** The texts of the home's header. */
  banner?: SecurityCheckBanner
}

export type ResultStatus = 'pass' | 'warning' | 'error'

export const isErrorItem = ({ importance = '' }: SecurityResultItem) => importance.toUpperCase() === 'HIGH'

export function getResultStatus(checkReply: SecurityCheckRsp | undefined): ResultStatus {
  const failed = checkReply?.notPassItems ?? []
  if (failed.length === 0) return 'pass'
  return failed.some(isErrorItem) ? 'error' : 'warning'
}

// Transaction protection

export interface ProtectionFeature {
  featureCode?: string
  featureName?: string
  icon?: string
  badge?: string
  /** 1 means on; for USSD, locked. */
  status?: number
  statusText?: string
  description?: string
  buttonText?: string
  // UNCONFIRMED(back-end): this name.
  jumpPath?: string
}

/** Amounts in minor units; both bounds are allowed. */
interface LimitRule {
  defaultValue?: number
  min?: number
  max?: number
  minMsg?: string
  maxMsg?: string
}

/** A `status` of "1" means on. */
export interface ProtectionSettings {
  /** The limits are minor units. */
  bulkProtectionSettings?: { status?: string; singleLimit?: string; dailyLimit?: string; monthlyLimit?: string }
  /** The times are hours, "23" and "0" to "7". */
  nightProtectionSettings?: { status?: string; timeBegin?: string; timeEnd?: string }
  singleNumberLimit?: LimitRule
  dailyNumberLimit?: LimitRule
  monthlyNumberLimit?: LimitRule
  /** A web page that the member has to complete before a setting can change. */
  authenJumpUrl?: string
}

export interface SecurityPageItem {
  /** 1 means on or locked. Only set on the item with the switch. */
  switchFlag?: number
  icon?: string
  title?: string
  /** The switch's label. For the location guard, the names of the allowed states. */
  operatorContent?: string[]
  jumpUrl?: string
  /** Rich texts. */
  content?: string[]
}

export interface DialogTexts {
  title?: string
  content?: string
  /** The cancel label, then the OK label. */
  buttonName?: string[]
}

export interface StateOption {
  stateName?: string
  stateIsoCode?: string
}

/** For the location guard, it has a list of items and one of `StateOption` under names that are not known. */
export interface SecurityItemPage {
  ussdTransactionPage?: SecurityPageItem[]
  popUpDTO?: DialogTexts
}

// Appeals

export const APPEAL_STATUS = { NOT_MADE: 1, UNDER_REVIEW: 2, WAITING_FOR_USER: 3, APPROVED: 4, REJECTED: 5 } as const

export interface LastRejectRecord {
  /** Why the last submission was returned. */
  reSubmitReason?: string
}

/** A freeze of funds or of the account, and the appeal against it. Times in ms. */
export interface FrozenRecord {
  ufOrderNo?: string
  /** An `APPEAL_STATUS`. */
  ufOrderStatus?: number
  ufOrderStatusDesc?: string
  /** "ACCOUNT_UNFREEZE" for an account. Any other value is about funds. */
  ufOrderType?: string
  freezeOrderNo?: string
  freezeType?: string
  /** 3: it cannot be appealed. */
  checkStatus?: number
  freezeTime?: number
  reasonToCustomer?: string
  gmtModified?: number
  /** The appeal form. */
  redirectUrl?: string
  customerServicePhone?: string
  lastRejectSubmitInfo?: LastRejectRecord
}
