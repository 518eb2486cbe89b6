import RNBridge, { mapPayStatusToResultStatus, type Navigation } from 'app/bridge'
import { pageToCashier } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
import { untilInFront } from 'app/bridge/sight'
import { useCheckout } from 'app/bridge/useCheckout'
import { alertInTurn } from 'app/components'
import { tellRefusal } from 'app/components/savings'
import { dataOf, failureOf, isLeftToHost, type ResponseEnvelope, TRY_AGAIN } from 'app/request'
import { fromJson, useIsOpen, usePause } from 'app/utils'
import { type AlertProps, Toast, useLatest } from 'design-kit'
import type { Terms } from '../components/Terms'
import { INSURANCE_ORDER_TYPE, INSURANCE_TRANS_TYPE, REFUSAL } from '../constants'
import { backToPolicies, showBought } from '../navigation'
import type { OrderReply, Price } from '../types'
import { LOADER_LEAVES } from './dialogs'

/** The refusals that get an alert, by their code. */
type Refusals = Partial<Record<string, (respMsg?: string) => AlertProps>>

export const holderRefusals = (navigation: Navigation): Refusals => ({
  [REFUSAL.HOLDS_POLICY]: () => ({
    content: 'You already have active policies, please go to My Policies page to renew it.',
    okText: 'GO',
    onPress: () => backToPolicies(navigation),
  }),
  [REFUSAL.INSURED_BY_OTHER]: () => ({
    content:
      'The person has been insured by someone else, and you can insure him/her until the current policy expires.',
    okText: 'OK',
  }),
})

interface Sale {
  /** The price on the ordering screen. Without one nothing is ordered. */
  price?: Price
  /** The load that returns this price, if the screen has one. */
  pricedBy?: { doubt: () => void }
  /** The terms of the ordering screen. */
  terms?: Terms
  /** For a screen without terms: empties something that an order needs. */
  reset?: () => void
  /** The `businessType` for the result page. */
  businessType?: 'screen'
}

interface Order {
  /** Checks and questions before the order; false cancels it. */
  before?: () => Promise<boolean>
  create: () => Promise<ResponseEnvelope<OrderReply>>
  insuranceName?: string
  insuredName?: string
  refusals?: Refusals
  /** Other refusals show in the kit's toast, not in the host's. */
  usesKitToast?: boolean
  withLoader?: typeof withPageLoading
}

/** The last step of every purchase: creates the order, and opens the checkout or the result. */
export function useOrder(navigation: Navigation, { price, pricedBy, terms, reset, businessType }: Sale) {
  const latestPrice = useLatest(price)
  const isOpen = useIsOpen()
  const pause = usePause()
  /** After an order that is free, paid or being paid, the member cannot go back to the purchase. */
  const showResult = (orderId: string) =>
    showBought(navigation, { transType: INSURANCE_TRANS_TYPE, orderId, businessType })
  const { pay, isRunning } = useCheckout({
    // Without an outcome the order may have been paid. Another order needs a new consent or entry, and a new price.
    onReturn(outcome) {
      if (outcome) return
      terms?.setIsTicked(false)
      reset?.()
    },
    onResult({ orderNo: orderId, payStatus, orderData }) {
      const order = fromJson(orderData) as { orderStatus?: unknown } | undefined
      if (mapPayStatusToResultStatus(payStatus ?? order?.orderStatus) !== 'failed') showResult(orderId)
      // "Try Again" goes back to the ordering screen.
      else navigation.navigate('InsuranceTransResult', { transType: INSURANCE_TRANS_TYPE, orderId })
    },
  })

  async function tell(error: unknown, { refusals, usesKitToast }: Order) {
    const { respCode = '', respMsg } = failureOf(error)
    const alert = refusals?.[respCode]
    if (alert) {
      await pause(LOADER_LEAVES)
      await untilInFront(navigation)
      alertInTurn({ okText: 'OK', ...alert(respMsg) })
    } else if (usesKitToast && !isLeftToHost(error)) Toast.failed({ content: respMsg || TRY_AGAIN })
    else tellRefusal(error, TRY_AGAIN)
  }

  async function place(order: Order) {
    const { before, create, insuranceName = '', insuredName = '', withLoader = withPageLoading } = order
    const amount = price?.amount
    if (amount === undefined || (before && !(await before())) || !isOpen.current) return
    // A dialog may have been open overnight.
    const now = latestPrice.current
    if (now?.amount !== amount || now.paymentAmount !== price?.paymentAmount)
      return void RNBridge.showShortToast('The price has changed. Please check it and try again.')
    const { orderId, isNeedCashier, calculationExtInfo = '' } = dataOf(await withLoader(create))
    pricedBy?.doubt()
    const rows = [
      { key: 'Insurance Name', value: insuranceName },
      { key: 'Insured Name', value: insuredName },
    ]
    return {
      orderNo: orderId,
      // UNCONFIRMED(host): that the checkout charges this amount, less the discount in `calculationExtInfo`.
      open: (orderNo: string) =>
        isNeedCashier === false
          ? showResult(orderNo)
          : pageToCashier(amount, orderNo, INSURANCE_TRANS_TYPE, INSURANCE_ORDER_TYPE, calculationExtInfo, rows),
    }
  }

  return {
    placeOrder: (order: Order) => void pay(() => place(order)).catch(error => tell(error, order)),
    isOrdering: isRunning,
  }
}
