/*
 * Loads the latest payments of a card scheme, formats their times and opens their details. The
 * hook turns a scheme into a query and hands the list to the screen; a pressed row then goes
 * through openTransaction, which looks for a page of the host first and for a web page second. The
 * two steps share nothing but the record of the transaction.
 */
import RNBridge from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { useLoad } from 'app/request'
import { formatLocalTime, isToday, isYesterday, type Time, type Today } from 'app/utils'
import dayjs from 'dayjs'
import { isIOS } from 'design-kit'
import {
  type CardScheme,
  CardSchemeMap,
  CardType,
  defaultParams,
  defaultVirtualCardParams,
  PhysicalCardRouterMap,
  VirtualCardRouterMap,
} from './constants'
import { cardsOf, isActivated } from './model'
import type { CardHomeInfo, CardTransaction } from './records'
import { DebitCardService } from './service'

const CARD_ACCOUNT = 57
const VERVE_PRODUCTS = ['vozurir_card', 'vozurir_card_refund', 'vozurir_qr_refund']
const HIDDEN_OF_PHYSICAL = ['ag', 'ak']
const HIDDEN_OF_VIRTUAL = ['v8', 'v9', 'w8', 'w0', 'w9', 'w1', 'x3', 'ae', 'ar', 'aq']

/**
 * Verve and Afrigo share the default parameters and differ by cardOrgan; Virtual has defaults of
 * its own and no cardOrgan. The keys below the spreads win over the same keys in the defaults. The
 * period begins on the first day of the month six months back: on 20 August it starts on 1
 * February.
 */
function queryOf(scheme: CardScheme) {
  const hidden = scheme === 'Virtual' ? HIDDEN_OF_VIRTUAL : HIDDEN_OF_PHYSICAL
  return {
    ...(scheme === 'Virtual' ? defaultVirtualCardParams : { ...defaultParams, cardOrgan: scheme }),
    ...(scheme === 'Verve' && { sourceProducts: VERVE_PRODUCTS }),
    pageSize: 5,
    beginTime: dayjs().subtract(6, 'month').startOf('month').valueOf(),
    payerAccountTypes: [CARD_ACCOUNT],
    excludeTransTypes: hidden,
    excludePreTransTypes: hidden,
  }
}

/** The latest payments with one type of card. They load once the member has such a card activated. */
export function useTransactionHistory(scheme: CardScheme, data?: CardHomeInfo) {
  // One activated card of the scheme is enough. A card without a type is looked up under 0.
  const enabled = cardsOf(data).some(card => isActivated(card) && CardSchemeMap[card.cardType ?? 0] === scheme)
  return useLoad(
    () => DebitCardService.queryTransactionHistory(queryOf(scheme)).then(reply => reply.data?.list ?? []),
    { enabled, keepsFresh: true },
  )
}

/**
 * For five past nine this gives "09:05 AM" today, "Yesterday 09:05 AM" the day after, and "3 Mar,
 * 2025 09:05 AM" later on.
 */
export function transactionTime(time: Time, today: Today) {
  if (isToday(time, today)) return formatLocalTime(time, 'hh:mm A')
  return formatLocalTime(time, isYesterday(time, today) ? '[Yesterday] hh:mm A' : 'D MMM, YYYY hh:mm A')
}

/** The host's links to the details of an order; undefined for a type without a page. */
export function getNativeSceneTransferPath(transType: string, orderNo: string) {
  switch (transType) {
    case 'u4':
    case 'u3':
    case '50':
    case 'cj':
      return {
        android: `arouter://coreImpl/rn_host?rn_module_name=CommonDetail&orderNo=${orderNo}&transType=${transType}`,
        ios: `kovalo://inside/rn?hostName=CommonDetail&orderNo=${orderNo}&transType=${transType}`,
      }
    // The parameter names differ by platform: here Android reads orderId and iOS orderNo, for the
    // same number.
    case '03':
      return {
        android: `arouter://smorder/detail?orderId=${orderNo}`,
        ios: `kovalo://send-money/detail?orderNo=${orderNo}`,
      }
    case '04':
      return {
        android: `arouter://airtime/billdetail?orderNo=${orderNo}`,
        ios: `kovalo://airtime/bill-detail?orderNo=${orderNo}`,
      }
    case '34':
      return {
        android: `arouter://quick_teller/bill_detail?orderNo=${orderNo}&extra_type=34`,
        ios: `kovalo://quick_teller/bill_detail?orderNo=${orderNo}&transType=34`,
      }
  }
}

/**
 * With neither a host link nor a web page for the type, a press does nothing.
 */
export function openTransaction({ transType = '', orderNo = '' }: CardTransaction, cardType: CardType) {
  const links = getNativeSceneTransferPath(transType, orderNo)
  // Only the web page depends on the kind of card; the host links are the same for virtual and
  // physical ones.
  const page = (cardType === CardType.VirtualCard ? VirtualCardRouterMap : PhysicalCardRouterMap)[transType]
  if (links) RNBridge.navigateToPage(isIOS() ? links.ios : links.android)
  else if (page) pageToWebView(`/kovalo-card${page.url}?transType=${transType}&orderId=${orderNo}`)
}
