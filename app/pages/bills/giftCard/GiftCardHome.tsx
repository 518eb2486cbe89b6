/*
 * Sells a gift card, from the choice of a biller to the opening of the cashier. A biller comes
 * from the home query, the route, the pending slot of GiftCardStore or a pressed tile, and
 * useSelection turns it into countries, fixed amounts and a custom item. Typed and fixed amounts
 * both end in handleToPay, which creates the order first and then lets useCheckout open the
 * cashier for it. The pending biller is taken on mount and again on each return to the page, and
 * is cleared once taken.
 */
import { type Navigation, useOnComeBack } from 'app/bridge'
import { CashierShowExtra, pageToCashier } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { ADBanner, ADMapping, Card, LoadFailed, onShowImagePopAd, SingleAdBanner } from 'app/components'
import { CATEGORY_ID_TYPE, ORDER_TYPE, TRANS_TYPE } from 'app/constants'
import { dataOf, toastSorry, useLoad } from 'app/request'
import { AdaptStyleSheet, isFastClick, isIOS } from 'app/utils'
import { IconFont, px } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard, KeyboardAvoidingView, ScrollView } from 'react-native'
import { BillPage } from '../components/BillPage'
import { ModelAvailableCouponItem } from '../coupons/ModelAvailableCouponItem'
import { light } from '../look'
import { GiftCardAmountInput } from './components/GiftCardAmountInput'
import { GiftCardAmountList } from './components/GiftCardAmountList'
import { GiftCardBillerSelect } from './components/GiftCardBillerSelect'
import { GiftCardCountrySelect } from './components/GiftCardCountrySelect'
import { type GiftCardItemPriceData, type GiftCardOperatorData, tilesOf } from './model'
import { createGiftCardOrder, queryGiftCardHomeV2 } from './service'
import { GiftCardStore } from './store'
import { GiftCardTracking } from './tracking'
import { useSelection } from './useSelection'

/**
 * A reply without billers becomes an empty list. That still counts as data, so the page body is
 * drawn, with just the More tile in the biller row.
 */
const queryHomeData = async () => (await queryGiftCardHomeV2()).data?.defaultBillers ?? []

/** Buys a gift card: a biller, one of its countries, and a fixed or a typed amount. */
export default function GiftCardHome({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { biller?: GiftCardOperatorData } }
}) {
  const givenBiller = route.params?.biller
  // Kept apart from the selection so that the tile stays when the user presses another one. With
  // defaults A, B, C and D handed over, the tiles are D, A, B, and they remain so after a press on
  // A.
  const [handedOver, setHandedOver] = useState<GiftCardOperatorData>()
  // The body also appears without this data once a biller is selected, and a failure of this query
  // is shown only while none is.
  const home = useLoad(queryHomeData)
  const selection = useSelection(home.data?.[0])
  const { selectBiller, selectCountry } = selection
  /** Another purchase empties the typed amount. */
  const [purchases, setPurchases] = useState(0)
  // The counter is the key of the amount input, so raising it mounts a fresh, empty one. After a
  // 'failed' outcome it stays the same, and the typed amount is still there for another try.
  const { pay } = useCheckout({ onReturn: outcome => outcome !== 'failed' && setPurchases(purchases + 1) })

  // A missing biller, or one without an id, leaves the current selection alone. This makes the
  // call harmless when the route or the store has nothing to give.
  function takeOver(biller: GiftCardOperatorData | undefined) {
    if (!biller?.billerId) return
    setHandedOver(biller)
    selection.applyBiller(biller)
  }
  // Clearing after the read matters: a biller left in the store would be applied again on the next
  // return and replace what the user had chosen since.
  function takePending() {
    takeOver(GiftCardStore.getPendingBiller())
    GiftCardStore.clearPendingBiller()
  }
  // An effect event sees the latest selection without being a dependency, so the effect below runs
  // again for a new givenBiller and not after each render.
  const takeGiven = useEffectEvent(() => takeOver(givenBiller))
  // Effects run in the order they are declared, so on mount the biller of the route is applied
  // before this one takes the pending biller. If both exist, the pending one is applied last.
  const open = useEffectEvent(() => {
    GiftCardTracking.visit()
    takePending()
    onShowImagePopAd(ADMapping.giftCardHomePopAd.slotId)
  })
  // "Buy Again" may hand another biller to a home that is open already.
  useEffect(() => takeGiven(), [givenBiller])
  useEffect(() => open(), [])
  // The search screen stores a biller and goes back to this page, which may still be mounted. The
  // mount effect does not run again then, so the store has to be read here too.
  useOnComeBack(takePending)

  function handleToPay({ itemId, paymentItemName, currencySymbol, price, volume }: GiftCardItemPriceData) {
    // Stands before all other steps, so a press that is reported as too fast creates no second
    // order.
    if (isFastClick()) return
    Keyboard.dismiss()
    // The request and the cashier lines are built at the moment of the press. A change of biller
    // or country while the order is being created cannot mix into them.
    const request = { billerId: selectBiller?.billerId, itemId, itemName: paymentItemName, orderAmount: price, volume }
    const lines = [
      CashierShowExtra('Giftcard Name', selectBiller?.billerName ?? ''),
      CashierShowExtra('Giftcard Vaule', `${currencySymbol ?? ''}${paymentItemName ?? ''}`),
      CashierShowExtra('Applicable Country', selectCountry?.countryName ?? ''),
    ]
    // The page loader covers just the creation of the order. The cashier gets the amount of the
    // created order, not the price of the pressed item, and a rejection of pay ends as a toast.
    pay(async () => {
      const order = await withPageLoading(() => createGiftCardOrder(request).then(dataOf))
      const { orderNo, orderAmount = 0, calculationExtInfo = '' } = order
      return {
        orderNo,
        // This parameter hides the outer orderNo: the cashier opens for the number that
        // useCheckout passes in.
        open: orderNo =>
          pageToCashier(
            orderAmount,
            orderNo,
            TRANS_TYPE.GIFT_CARD,
            ORDER_TYPE.UTILITIES_SERVICE,
            calculationExtInfo,
            lines,
          ),
      }
    }).catch(toastSorry)
  }

  const Ad = isIOS() ? ADBanner : SingleAdBanner
  return (
    <BillPage
      navigation={navigation}
      title="Gift Card"
      loading={home.isLoading || selection.isLoading}
      headerRight={
        <IconFont
          name="TransactionHistory"
          accessibilityLabel="History"
          size={px(22)}
          color={light.colorTextMain}
          onPress={() => {
            GiftCardTracking.historyClick()
            navigation.navigate('BillHistory', { categoryId: CATEGORY_ID_TYPE.GIFT_CARD })
          }}
        />
      }
    >
      {(home.data || home.hasFailed || selectBiller) && (
        <KeyboardAvoidingView behavior="padding" style={styles.fill}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {home.hasFailed && !selectBiller && <LoadFailed onRetry={home.reload} style={styles.failure} />}
            <Card paddingHorizontal="spacingX6">
              <GiftCardBillerSelect
                data={tilesOf(home.data ?? [], handedOver)}
                selectBiller={selectBiller}
                onPressBiller={biller => {
                  GiftCardTracking.selectGiftCardClick(biller.billerId)
                  selection.applyBiller(biller)
                }}
                onPressMore={() => {
                  GiftCardTracking.moreClick()
                  navigation.navigate('GiftCardBillerList')
                }}
              />
              <GiftCardCountrySelect
                style={styles.block}
                data={selection.countries}
                selectCountry={selectCountry}
                onPressSelect={() => GiftCardTracking.selectCountryClick(selectBiller?.billerId)}
                onPressCountry={selection.handleSelectCountry}
              />
              {selectCountry?.customItem && (
                <GiftCardAmountInput
                  key={purchases}
                  selectCountry={selectCountry}
                  onPay={priceData => {
                    // The pay click is tracked for typed amounts; a fixed amount is tracked by its
                    // item id instead, although both go on to handleToPay.
                    GiftCardTracking.payClick()
                    handleToPay(priceData)
                  }}
                />
              )}
            </Card>
            <ModelAvailableCouponItem
              style={styles.block}
              transType={TRANS_TYPE.GIFT_CARD}
              onCouponClick={GiftCardTracking.couponClick}
            />
            {selection.hasFailed && <LoadFailed onRetry={selection.retry} style={styles.block} />}
            {!!selectCountry?.items?.length && (
              <GiftCardAmountList
                style={styles.block}
                data={selectCountry.items}
                onPressAmount={item => {
                  GiftCardTracking.itemClick(item.itemId)
                  handleToPay(item)
                }}
              />
            )}
            <Ad
              slotId={ADMapping.giftCardHomeImageAd.slotId}
              layout={{ width: px(328), height: px(82), marginTop: px(12) }}
            />
          </ScrollView>
        </KeyboardAvoidingView>
      )}
    </BillPage>
  )
}

const styles = AdaptStyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  block: { marginTop: 12 },
  failure: { marginTop: 12, marginBottom: 24 },
})
