/*
 * Reports what the user does on the gift card screens to the host through `RNBridge`. Visits go
 * through `view` and taps through `click`, which can carry a record of ids.
 */
import RNBridge from 'app/bridge'

const view = (name: string) => RNBridge.logViewEvent(name)
const click = (name: string, record?: object) => RNBridge.logClickEvent(name, record)

export const GiftCardTracking = {
  visit: () => view('QB_GiftCard_Visit'),
  historyClick: () => click('QB_GiftCard_History_Click'),
  selectGiftCardClick: (billerId?: string) => click('QB_GiftCard_SelectGiftCard_Click', { billerId }),
  moreClick: () => click('QB_GiftCard_SelectGiftCard_More_Click'),
  selectCountryClick: (billerId?: string) => click('QB_GiftCard_SelectCountry_Click', { billerId }),
  // Sends two JSON texts whose positions belong together. An absent code becomes '' to keep its
  // place: `[{ actNo: 'A' }, { couponCode: 'C' }]` gives `["A",""]` and `["","C"]`. No coupons
  // give `[]` twice.
  couponClick: (coupons: { actNo?: string; couponCode?: string }[]) =>
    click('QB_GiftCard_Coupon_Click', {
      activityCode: JSON.stringify(coupons.map(({ actNo = '' }) => actNo)),
      couponCode: JSON.stringify(coupons.map(({ couponCode = '' }) => couponCode)),
    }),
  itemClick: (itemId?: string) => click('QB_GiftCard_item_Click', { itemId }),
  payClick: () => click('QB_GiftCard_Pay_Click'),
  billerListVisit: () => view('QB_GiftCard_BillerList_Visit'),
  tabClick: (tabId?: string | number) => click('QB_GiftCard_BillerList_Tab_Click', { tabId }),
  hotClick: (billerId?: string) => click('QB_GiftCard_BillerList_Hot_Click', { billerId }),
  billerClick: (billerId?: string) => click('QB_GiftCard_BillerList_Biller_Click', { billerId }),
}
