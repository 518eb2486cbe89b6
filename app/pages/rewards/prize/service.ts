import type { NewOrder } from '../model'
import { rewardsRequest } from '../request'

// Amounts are minor units, times ms.
// UNCONFIRMED(back-end): the home's draws, switches and rules; the detail's pictures, winners and FAQ; the body and the
// reply of an order, and that its result has the amount before it is paid; the history's reply; the notice of a win.

export enum LotteryType {
  Regular = 1,
  Premium = 2,
}

export enum LotteryStatus {
  NotOpen = 1,
  Open = 2,
  Closed = 3,
}

export enum MemberStatus {
  NotEntered = 1,
  Entered = 2,
  /** Will be reminded when the draw opens. */
  Subscribed = 3,
}

export enum KovaPrizeHistoryItemStatus {
  notWon = 0,
  won = 1,
  pending = 2,
}

export enum HistoryType {
  All = 0,
  AwaitingDraw = 1,
  Won = 2,
}

export enum AutoType {
  WishReminder = 0,
  AutoEnter = 1,
}

export interface DrawButton {
  leftButtonBoldContent?: string
  leftButtonContent?: string
  rightButtonBoldContent?: string
  rightButtonContent?: string
}

export interface Draw {
  lotteryId?: string
  lotteryType?: LotteryType
  lotteryStatus?: LotteryStatus
  memberStatus?: MemberStatus
  prizeImg?: string
  /** On the home; the row of other draws has `prizeName`. */
  prizeContent?: string
  prizeName?: string
  /** The fee of an entry. */
  registrationAmount?: number
  registerCount?: number
  sellingMessage?: string
  lotteryStartTime?: number
  lotteryEndTime?: number
  lotteryDrawTime?: number
  /** The time until the draw. */
  drawCountDown?: number
  buttonDTO?: DrawButton
}

interface HomeHeaderLook {
  contentImage?: string
  /** For the fallback of the picture. */
  luckWishStartBackGroundColor?: string
  luckWishEndBackGroundColor?: string
  /** Of the bulletin. */
  wishHubStartBackGroundColor?: string
  wishHubEndBackGroundColor?: string
  wishHubFontColor?: string
  /** 1: use dark text. */
  luckWishFontLightSwitch?: number
}

export interface PrizeHome {
  lotteryHomeHeaderImage?: HomeHeaderLook
  lotteryDTOList?: Draw[]
  wishReminderSwitch?: boolean
  autoEnterSwitch?: boolean
  ruleImages?: string[]
}

export interface TextPair {
  leftContent?: string
  leftBoldContent?: string
  rightContent?: string
  rightBoldContent?: string
}

export interface Winner {
  avatar?: string
  userName?: string
  phone?: string
  prizeName?: string
}

export interface PrizeDetail {
  /** It can be pressed at the status 1. */
  detailButtonDTO?: { buttonStatus?: number; buttonColor?: string; buttonName?: string }
  /** The first two for the bottom bar, the next two for the information card. */
  lotteryLeftExtraDTOList?: TextPair[]
  prizeContent?: string
  drawCountDown?: number
  lotteryType?: LotteryType
  prizeImages?: string[]
  winners?: Winner[]
  faqTitle?: string
  faqContent?: string
  faqImages?: string[]
}

/** The member's entry in one draw. */
export interface PrizeEntry {
  lotteryDesc?: string
  prizeImg?: string
  prizeContent?: string
  registrationTime?: number
  drawTime?: number
  registrationAmount?: number
  payMethodDesc?: string
  orderNo?: string
  /** The consolation reward, and where to find it. */
  returnRightContent?: string
  link?: string
  /** The badge of its outcome. */
  lotteryIcon?: string
}

export interface HistoryItem extends PrizeEntry {
  lotteryId?: string
  status?: KovaPrizeHistoryItemStatus
}

export interface WinNotice {
  lotteryId?: string
  /** Only for a physical prize. */
  prizeImg?: string
  contentImg?: string
  buttonName?: string
}

export interface PrizeOrderResult {
  /** 1 succeeded, 2 and 7 failed, 3 processing. */
  orderStatus?: number
  orderStatusDesc?: string
  orderAmount?: number
  orderDesc?: string
  lotteryId?: string
}

export interface ConsolationReward {
  rightType?: string | number
  content?: string
  amountContent?: string
  icon?: string
  buttonName?: string
}

interface LotteryConfig {
  lotteryId?: string
  returnRightLeftTitle?: string
  returnRightRightTitle?: string
  returnRightDTOList?: ConsolationReward[]
}

export const queryKovaPrizeDataHome = () => rewardsRequest<PrizeHome>({ url: '/api/social-product/lottery/homepage' })

export const getPrizeBulletInlist = () =>
  rewardsRequest<{ message?: string }[]>({ url: '/api/social-product/lottery/prize/bulletin' })

export const queryKovaPrizeLotteryData = () =>
  rewardsRequest<WinNotice>({ url: '/api/social-product/lottery/lotteryNotification' })

/** Switching on needs the token. */
export const autoEnterSwitch = (data: { autoType: AutoType; autoSwitch: '1' | '0'; pinToken?: string }) =>
  rewardsRequest({ url: '/api/social-product/lottery/autoSwitch', method: 'post', data })

/** The screen reports a refusal itself. */
export const subscribeKovaPrizeLottery = (lotteryId: string, hideErrorToast = true) =>
  rewardsRequest<{ buttonDTO?: DrawButton }>({
    url: '/api/social-product/lottery/subscribe',
    params: { lotteryId },
    hideErrorToast,
  })

export const getPrizeDetail = (lotteryId: string | undefined) =>
  rewardsRequest<PrizeDetail>({ url: '/api/social-product/lottery/info', params: { lotteryId } })

export const getPrizeList = (data: { excludeLotteryId?: string; isSupportHide: boolean }) =>
  rewardsRequest<Draw[]>({ url: '/api/social-product/lottery/member/availableLottery', method: 'post', data })

/** The screen reports a refusal. */
export const createPrizeOrder = (data: { lotteryId?: string; phoneNumber: string; isBlackBox: boolean }) =>
  rewardsRequest<NewOrder>({
    url: '/api/social-product/lottery/createOrder',
    method: 'post',
    data,
    hideErrorToast: true,
  })

export const queryKovaPrizeTransactionResult = (data: { orderNo?: string }) =>
  rewardsRequest<PrizeOrderResult>({ url: '/api/social-product/lottery/lottery/orderPayResult', method: 'post', data })

export const getKovaPrizeHistory = (type: HistoryType, pageNum: number, pageSize: number) =>
  rewardsRequest<{ list?: HistoryItem[] }>({
    url: '/api/social-product/lottery/member/history',
    method: 'post',
    data: { type, pageNum, pageSize },
  })

export const getPrizeTransactionDetail = (lotteryId: string | undefined) =>
  rewardsRequest<PrizeEntry>({ url: '/api/social-product/lottery/member/history/detail', params: { lotteryId } })

export const getLotteryConfigInfo = () =>
  rewardsRequest<LotteryConfig>({ url: '/api/social-product/lottery/lotteryConfigInfo', hideErrorToast: true })

/** The card reports a refusal. */
export const selectReturnRight = (lotteryId: string, rightType: string | number) =>
  rewardsRequest({
    url: '/api/social-product/lottery/selectReturnRight',
    method: 'post',
    data: { lotteryId, rightType },
    hideErrorToast: true,
  })
