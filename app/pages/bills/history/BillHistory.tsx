/*
 * Loads the purchases of the category named by the route, page by page, and shows them as rows. A
 * tap on a row opens the host's page for that order. "Buy Again" first asks the back-end whether
 * the product is on sale, and only a yes leads on to the purchase page. The category that is
 * written into each row steers all of these choices.
 */
import type { Navigation } from 'app/bridge'
import { EmptyPage, PagedList } from 'app/components'
import { CATEGORY_ID_TYPE, TRANS_TYPE } from 'app/constants'
import { dataOr, toastFailure, usePagedRows } from 'app/request'
import { unlessFastClick } from 'app/utils'
import { Toast } from 'design-kit'
import { BillPage } from '../components/BillPage'
import { GiftCardOperatorData } from '../giftCard/model'
import { checkGiftCardBillerStatus, queryGiftCardHistoryList } from '../giftCard/service'
import { gotoBillerDetail, gotoDataBundleDetail, gotoDataBundles } from '../links'
import { useAsked } from '../useAsked'
import { BillHistoryItem } from './components/BillHistoryItem'
import { isDataBundle, isGiftCard, isTrip } from './model'
import { type BillHistoryRecord, getBillerList, queryBillHistory } from './service'

const TITLES: Record<string, string> = {
  [CATEGORY_ID_TYPE.DATA_BUNDLE]: 'Data Bundle History',
  [CATEGORY_ID_TYPE.GIFT_CARD]: 'Gift Card History',
  [CATEGORY_ID_TYPE.TRIP]: 'Trip History',
}

/**
 * A record of any other category opens nothing.
 */
function gotoDetail(record: BillHistoryRecord) {
  if (isDataBundle(record)) gotoDataBundleDetail(record)
  else if (isGiftCard(record)) gotoBillerDetail(record, TRANS_TYPE.GIFT_CARD)
  else if (isTrip(record)) gotoBillerDetail(record, TRANS_TYPE.TRIP)
}

/** Whether the product can still be bought. */
async function isOnSale(record: BillHistoryRecord) {
  const { billerId, categoryId, businessAmount, paymentItemId } = record
  // A reply without data counts as not on sale.
  if (isGiftCard(record)) return (await checkGiftCardBillerStatus({ billerId })).data?.result === true
  const { data = [] } = await getBillerList({ billerId, categoryId, businessAmount, paymentItemId })
  // The check for undefined keeps a record without a `billerId` from matching a list entry that
  // has none either. If no entry matches, the answer is false.
  return data.find(biller => biller.billerId !== undefined && biller.billerId === billerId)?.status === 1
}

/** The past purchases of one category of bills, by month. */
export default function BillHistory({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { categoryId?: string } }
}) {
  // Converted to a text because the categories are compared with `===`, where a number would never
  // match.
  const categoryId = String(route.params?.categoryId ?? CATEGORY_ID_TYPE.DATA_BUNDLE)
  const query = categoryId === CATEGORY_ID_TYPE.GIFT_CARD ? queryGiftCardHistoryList : queryBillHistory
  // Every row gets the category of the page, since `isDataBundle`, `isGiftCard` and `isTrip` read
  // it from the record to choose the title, the logo, the button and the detail page.
  const history = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { list, total } = await query({ pageNum, pageSize, categoryId }).then(dataOr({}))
      // The codes in the rows may be others than those of the pages.
      return { rows: list?.map(row => ({ ...row, categoryId })), total }
    },
    { key: categoryId, pageSize: 10, end: 'total', keepsFresh: true, dropsWhileBusy: true },
  )

  // Anything but a data bundle is taken for a gift card here. That holds because `BillHistoryItem`
  // offers the button for these two categories only.
  function openPurchase(record: BillHistoryRecord) {
    if (isDataBundle(record)) return gotoDataBundles(record.customerId)
    const { billerId = '', billerName = '', billerLogo = '' } = record
    const biller = GiftCardOperatorData({ billerId, billerName, billerLogo })
    // Back to the home that opened the history, where there is one.
    navigation.navigate('GiftCardHome', { biller }, { pop: true })
  }

  // The record comes back with the answer, so the purchase opens for the row that was tapped.
  const { ask: buyAgain, isAsking } = useAsked(isOnSale, {
    onAnswer(canBuy, record) {
      if (canBuy) openPurchase(record)
      else Toast.middle({ content: 'Sorry, package is currently unavailable, please reselect.' })
    },
    onFailure: toastFailure,
  })

  return (
    <BillPage navigation={navigation} title={TITLES[categoryId]} loading={isAsking}>
      <PagedList
        list={history}
        empty={<EmptyPage title="No Transaction History" />}
        keyExtractor={({ orderNo = '' }) => orderNo}
        renderItem={({ item, index }) => (
          <BillHistoryItem
            item={item}
            index={index}
            list={history.rows}
            callback={unlessFastClick(gotoDetail)}
            buyAgain={buyAgain}
          />
        )}
        onEndReachedThreshold={0.1}
      />
    </BillPage>
  )
}
