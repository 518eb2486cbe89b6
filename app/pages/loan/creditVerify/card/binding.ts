import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { untilInFront } from 'app/bridge/sight'
import { asReceived, dataOf, failureOf, isLeftToHost } from 'app/request'
import { fromJson, ok_str } from 'app/utils'
import { isIOS } from 'design-kit'
import type { NoticeHandle } from '../../components/NoticeDialog'
import { toastLong } from '../model'
import { type BindingPayment, type CardBank, payByOrderNo } from '../service'

/** The data of a card that is bound by a payment of ₦0. None of it is ever stored or logged. */
export interface CardInput {
  bankCardNo: string
  /** "7/2027". */
  expiry: string
  payerCardCvv: string
  /** Only in the form that looks up the bank. */
  payerCardPin?: string
}

export function cardErrorsOf({ bankCardNo, expiry, payerCardCvv, payerCardPin }: CardInput) {
  return {
    bankCardNo: !/^\d{16,19}$/.test(bankCardNo) && 'Please enter a card number of 16 to 19 digits',
    expiry: !expiry && 'Please select',
    payerCardCvv: !/^\d{3}$/.test(payerCardCvv) && 'Enter 3 digits',
    payerCardPin: payerCardPin !== undefined && !/^\d{4}$/.test(payerCardPin) && 'Please enter your 4-digit card PIN',
  }
}

export const isComplete = (card: CardInput) => !Object.values(cardErrorsOf(card)).some(Boolean)

const PAY_TYPE = 2
const SENDER_ACCOUNT_TYPE = 5
const ORDER_TYPE = '7'
const TRANS_TYPE = '28'

const WITH_PIN = {
  cardBusinessType: 0,
  bankCardExtInfo: {},
  marketExtInfo: '',
  deviceInformation: '',
  metaInfo: '1',
  buyEarlyRefundByTime: 0,
  fee: 0,
}

function paymentOf({ bankCardNo, expiry, payerCardCvv, payerCardPin }: CardInput, bank: CardBank) {
  const [payerCardExpiryMon, payerCardExpiryYear] = expiry.split('/')
  return {
    ...{ amount: 0, currency: 'NGN', reUseable: 0, payType: PAY_TYPE, orderType: ORDER_TYPE, transType: TRANS_TYPE },
    ...{ payerCardCvv, payerCardExpiryMon, payerCardExpiryYear, payerCardNo: bankCardNo, payerBankCode: bank.bankCode },
    ...(payerCardPin !== undefined && { ...WITH_PIN, payerCardPin }),
  }
}

/** From here on the host handles the outcome. */
function handOver(navigation: Navigation, card: CardInput, bank: CardBank, reply: BindingPayment) {
  const { bankCardNo: cardNo, payerCardCvv } = card
  const { bankCode, bankName, bankUrl, countryCode } = bank
  const hasPin = card.payerCardPin !== undefined
  const method = { bankCode, bankName, bankUrl, cardNo, payType: PAY_TYPE, senderAccountType: SENDER_ACCOUNT_TYPE }
  const businessData = fromJson(reply.businessData) as { orderId?: string } | undefined

  if (isIOS()) {
    const [expiryMonth, expiryYear] = card.expiry.split('/')
    const paymentMethod = { ...method, payerCardCvv, expiryYear, expiryMonth, reUseable: 0 }
    const recheck = { calculationDto: { amount: 0, payAmount: 0 }, paymentMethod }
    RNBridge.reCheckPaymentMethod(JSON.stringify(recheck), JSON.stringify(asReceived(reply)))
  } else if (reply.flag === true) {
    const { payId, subPayId, verifyMethod, payRouteId, url } = reply
    const feeAmount = (fromJson(reply.orderData) as { payFee?: number } | undefined)?.payFee ?? 0
    const checkPayReq = {
      ...{ orderNo: businessData?.orderId, orderType: hasPin ? ORDER_TYPE : '', transType: TRANS_TYPE },
      ...{ payId, subPayId, verifyMethod, payRouteId, url, bankCardNo: cardNo, bankName: '', payAmount: 0, feeAmount },
    }
    RNBridge.navigateToPage('/core/pay_verification_page', {
      fromRn: true,
      payByOrderResp: JSON.stringify(asReceived(reply)),
      checkPayReq: JSON.stringify(checkPayReq),
      paymentMethod: JSON.stringify({ ...method, countryCode }),
    })
  } else {
    // UNCONFIRMED(back-end): that `businessData` names its message `errorMsg`.
    const reason = !hasPin && { errorMsg: ok_str(businessData, 'errorMsg') }
    RNBridge.navigateToPage('/main/add_card_complete', { payStatus: reply.payStatus ?? '-1', ...reason })
    RNBridge.pop(navigation)
  }
}

const TOLD_BY_TOAST = ['CFRONT_700002', 'CFRONT_700003', 'CFRONT_700007']

/** Makes the binding payment and passes it to the host, or reports the failure. Never rejects. */
export async function payToBind(navigation: Navigation, card: CardInput, bank: CardBank, dialog: NoticeHandle | null) {
  try {
    const reply = dataOf(await behindHostLoader(() => payByOrderNo(paymentOf(card, bank))))
    await untilInFront(navigation)
    if (navigation.isFocused()) handOver(navigation, card, bank, reply)
  } catch (error) {
    if (isLeftToHost(error)) return
    const { respCode = '', respMsg } = failureOf(error)
    const content = respMsg || 'Unknown Error'
    if (TOLD_BY_TOAST.includes(respCode)) toastLong(content)
    else dialog?.show({ title: 'OOPS!', content, confirmBtnText: 'Ok' })
  }
}
