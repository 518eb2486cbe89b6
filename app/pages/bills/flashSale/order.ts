/*
 * Turns a chosen bundle and a phone number into a `PhoneOrder`: the phone and network to check, a
 * function that creates the order and one that opens the cashier for it. Nothing is sent while it
 * is built; the requests start when the holder of the result calls these functions.
 */
import { pageToCashier } from 'app/bridge/cashier'
import { getSignedInUser } from 'app/bridge/user'
import { CATEGORY_ID_TYPE, ORDER_TYPE, TRANS_TYPE } from 'app/constants'
import { getPhoneNumberWithoutCountryCode } from 'app/utils'
import { acceptPhone } from '../phones'
import type { PhoneOrder } from '../usePhoneOrder'
import {
  createDataBundleFlashSaleOrder,
  createDataBundleOrder,
  type DataBundleOrderResult,
  type DiscountPackageItem,
} from './service'

interface Choice {
  /** An offer, or a standard bundle with the zone's network. */
  item: DiscountPackageItem
  isFlash: boolean
  phone: string
  outSourceId?: string
}

export function bundleOrder({ item, isFlash, phone, outSourceId }: Choice): PhoneOrder<DataBundleOrderResult> {
  // Both services take the same request, so the kind of bundle decides just the endpoint and the
  // package id.
  const create = isFlash ? createDataBundleFlashSaleOrder : createDataBundleOrder
  const lines = [
    { key: 'Biller Name', value: item.billerName ?? '' },
    { key: 'Recipient Mobile Number', value: phone },
  ]
  // Falls back to the raw number if `acceptPhone` gives no result.
  return {
    phone: acceptPhone(phone) ?? phone,
    operator: item.billerId,
    // `verifyNetwork` comes from the caller at the time of the request, so it cannot be fixed in
    // advance.
    create: verifyNetwork =>
      create({
        billerId: item.billerId,
        billerName: item.billerName,
        icon: item.billerIcon,
        businessAmount: item.price,
        discountPackageId: isFlash ? item.discountPackageId : undefined,
        sourceCategoryId: '11',
        // UNCONFIRMED(back-end): that it takes the number with and without its local 0; a typed one keeps it.
        customerId: `0234${getPhoneNumberWithoutCountryCode(phone)}`,
        dataBundleItemName: item.itemName,
        paymentItemId: item.itemId,
        paymentItemName: item.itemName,
        businessType: 5,
        categoryId: CATEGORY_ID_TYPE.DATA_BUNDLE,
        currency: 'NGN',
        fullName: getSignedInUser().fullName,
        familyAccountCheck: false,
        verifyNetwork,
        isBlackBox: true,
        isClearMemberId: true,
        outSourceId,
      }),
    // Amount and extra info come from the created order, not from the item, and default to 0 and
    // an empty string.
    open: (orderNo, { businessAmount = 0, calculationExtInfo = '' }) =>
      pageToCashier(
        businessAmount,
        orderNo,
        TRANS_TYPE.DATA_BUNDLE,
        ORDER_TYPE.UTILITIES_SERVICE,
        calculationExtInfo,
        lines,
      ),
  }
}
