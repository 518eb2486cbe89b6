/*
 * Gives the page a pay function and a busy flag for buying a bundle. A press passes the fast-click
 * guard and enters `pay`, whose task runs the number check, creates the order and returns the
 * order number with a way to open the cashier. The check may ask the user to confirm the number
 * first. Failures along this path end in `tellFailure`.
 */
import { pageToCashier } from 'app/bridge/cashier'
import { useCheckout } from 'app/bridge/useCheckout'
import { getSignedInUser } from 'app/bridge/user'
import { CATEGORY_ID_TYPE, ORDER_TYPE, TRANS_TYPE } from 'app/constants'
import { getPhoneNumberWithoutCountryCode, unlessFastClick } from 'app/utils'
import { tellFailure } from '../failures'
import { acceptPhone } from '../phones'
import { useNumberCheck } from '../useNumberCheck'
import { createDataBundleFlashSaleOrder, createDataBundleOrder, type DiscountPackageItem } from './service'

interface Choice {
  /** An offer, or a standard bundle with the zone's network. */
  item: DiscountPackageItem
  isFlash: boolean
  phone: string
}

/** Orders a bundle and opens its checkout. */
export function useBundleOrder(outSourceId: string | undefined) {
  // The sale is a shop: whoever comes back may buy more of it.
  const { pay, isRunning } = useCheckout({ onReturn() {} })
  const order = useNumberCheck({
    // Each way out of the dialog gives an answer, and closing it counts as declining. A path
    // without one would leave the question open.
    question: (content, answer) => ({
      title: 'Confirm Mobile Number',
      content,
      okText: 'Confirm',
      cancelText: 'Change',
      onOk: () => answer(true),
      onCancel: () => answer(false),
      onClose: () => answer(false),
    }),
  })

  const buy = ({ item, isFlash, phone }: Choice) =>
    pay(async () => {
      // The kind of bundle decides the endpoint and whether a package id is sent; the other fields
      // are shared.
      const create = isFlash ? createDataBundleFlashSaleOrder : createDataBundleOrder
      // The request is wrapped in a callback because `verifyNetwork` is known only once the check
      // calls it.
      const reply = await order({ phone: acceptPhone(phone) ?? phone, operator: item.billerId }, verifyNetwork =>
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
      )
      // No reply means that no order was made, so the task ends without a result and no cashier is
      // described.
      if (!reply) return
      // A reply without data leaves `orderNo` undefined and gives the other two their defaults.
      const { orderNo, businessAmount = 0, calculationExtInfo = '' } = reply.data ?? {}
      const lines = [
        { key: 'Biller Name', value: item.billerName ?? '' },
        { key: 'Recipient Mobile Number', value: phone },
      ]
      return {
        orderNo,
        // This `orderNo` is the argument handed in by the checkout and hides the outer one, which
        // may be undefined.
        open: orderNo =>
          pageToCashier(
            businessAmount,
            orderNo,
            TRANS_TYPE.DATA_BUNDLE,
            ORDER_TYPE.UTILITIES_SERVICE,
            calculationExtInfo,
            lines,
          ),
      }
    }).catch(tellFailure)

  // The guard wraps the whole purchase, so a quick second press starts neither a check nor an
  // order.
  return { handleToPay: unlessFastClick(buy), isPaying: isRunning }
}
