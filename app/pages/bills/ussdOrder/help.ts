import { pageToOrderCustomerService, pageToWebView } from 'app/bridge/links'
import type { UssdChargeOrder } from './service'

export const USSD_TRANS_TYPE = 'v6'

// UNCONFIRMED(operations): the host of the customer-service chat.
const CHAT_HOST = 'chat.kovalo.example'

/**
 * Adds the order's data to the help page's link. If the link seems to contain one of the later keys, the link's value
 * is used.
 */
export function withOrderFacts(link: string, order: UssdChargeOrder) {
  const method = encodeURIComponent(order.paymentMethodDesc ?? '')
  const facts = {
    transType: USSD_TRANS_TYPE,
    orderStatusDesc: encodeURIComponent(order.orderStatusDesc ?? ''),
    amount: order.payAmount || '',
    time: order.completionTime ?? '',
    entryType: 'order',
  }
  return Object.entries(facts).reduce(
    (built, [key, value]) => (built.includes(`${key}=`) ? built : `${built}&${key}=${value}`),
    `${link}${link.includes('?') ? '&' : '?'}paymentType=USSD%20Charge&paymentMethod=${method}`,
  )
}

export function handleCustomerService(order: UssdChargeOrder) {
  const link = order.orderStatusInfo?.faqLink
  if (!link) return
  if (link.includes(CHAT_HOST)) pageToOrderCustomerService(link)
  else pageToWebView(withOrderFacts(link, order))
}
