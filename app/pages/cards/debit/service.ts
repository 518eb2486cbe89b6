import { getSignedInUser } from 'app/bridge/user'
import { SMS_BUSINESS_TYPE, SMS_TYPE } from 'app/constants'
import { getQBCardHomeInfo } from 'app/pages/loan/cardCredit/service'
import { numbersIn, pageRequest } from 'app/request'
import { checkSms, sendSmsV2 } from 'app/request/oneTimeCodes'
import type { CardType, EventType } from './constants'
import type { CardHomeInfo, CardHomeOtherInfo, CardTransaction, MemberCardInfo, RevealedCard } from './records'

// UNCONFIRMED(back-end): the paths under "qbCard".

const withNumbers = numbersIn(field =>
  /^(cardStatus|cardType|canBuyCardType|jumpType|couponAmount|openVeltoStatus|defaultInterestRate)$|Stamp$/.test(field),
)

/** For requests whose failure the screen reports itself, or ignores. */
const postQuietly = <T>(url: string, data: object) =>
  pageRequest<T>({ url, method: 'post', data, hideErrorToast: true }).then(withNumbers)

export const CODE_LENGTH = 4

const codeRequest = () => ({
  voiceSms: SMS_TYPE.SMS,
  businessType: SMS_BUSINESS_TYPE.CARD_DETAILS,
  codeCount: CODE_LENGTH,
  phoneNo: getSignedInUser().phoneNumber,
})

export const DebitCardService = {
  queryCardHomeInfo: () =>
    pageRequest<CardHomeInfo>({ url: '/api/finance-qrc-product/qbCard/getQbCardHomeInfo' }).then(withNumbers),

  queryCardHomeOtherInfo: () => getQBCardHomeInfo<CardHomeOtherInfo>().then(withNumbers),

  /** Whether the member can apply for that card. */
  queryMemberCardInfo: (data: { isBlackCard: boolean; cardType: CardType }) =>
    postQuietly<MemberCardInfo>('/api/finance-qrc-product/qbCard/queryMemberCardInfo', data),

  queryTransactionHistory: (query: object) =>
    postQuietly<{ list?: CardTransaction[] }>('/api/finance-qrc-product/qbCard/queryTransactionHistory', query),

  eventReport: (data: { checkType: EventType }) => postQuietly('/api/finance-qrc-product/qbCard/eventReport', data),

  /** Sends a one-time code to the member's phone. */
  sendSmsV2: () => sendSmsV2(codeRequest(), true),

  checkSms: (smsCode: string) => checkSms({ ...codeRequest(), smsCode }, true),

  /** The numbers of the member's cards, for the `smsToken` of a one-time code. */
  // UNCONFIRMED(back-end): that this token counts here.
  getQbCardV3: (data: { token: string }) =>
    postQuietly<RevealedCard[]>('/api/finance-qrc-product/qbCard/getQbCardV3', data),
}
