import { pageToCashier } from 'app/bridge/cashier'
import { getSignedInUser } from 'app/bridge/user'
import { CATEGORY_ID_TYPE, ORDER_TYPE, TRANS_TYPE } from 'app/constants'
import { dataOf, failureOf } from 'app/request'
import { getPhoneNumberWithoutCountryCode, unlessFastClick } from 'app/utils'
import { Modal } from 'design-kit'
import { useState } from 'react'
import { acceptPhone, WRONG_NETWORK } from '../phones'
import { tellFailure, useCheckout } from '../useCheckout'
import { createDataBundleFlashSaleOrder, createDataBundleOrder, type DiscountPackageItem } from './service'

interface Choice {
  /** An offer, or a standard bundle with the zone's network. */
  item: DiscountPackageItem
  isFlash: boolean
  phone: string
}

/** What the user confirms counts for this number and this network alone. */
const targetOf = ({ item, phone }: Choice) => `${item.billerId} ${acceptPhone(phone)}`

/** Orders a bundle and opens its checkout. A number of another network has to be confirmed first. */
export function useBundleOrder(outSourceId: string | undefined) {
  const { pay, isPaying } = useCheckout()
  const [confirmed, setConfirmed] = useState<string>()

  function order(choice: Choice, verifyNetwork: boolean) {
    const { item, isFlash, phone } = choice
    pay({
      createOrder: () =>
        (isFlash ? createDataBundleFlashSaleOrder : createDataBundleOrder)({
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
        }).then(dataOf),
      openCheckout(created, orderNo) {
        const { businessAmount = 0, calculationExtInfo = '' } = created
        pageToCashier(
          businessAmount,
          orderNo,
          TRANS_TYPE.DATA_BUNDLE,
          ORDER_TYPE.UTILITIES_SERVICE,
          calculationExtInfo,
          [
            { key: 'Biller Name', value: item.billerName ?? '' },
            { key: 'Recipient Mobile Number', value: phone },
          ],
        )
      },
      onFailure(error) {
        const { respCode, respMsg } = failureOf(error)
        if (respCode !== WRONG_NETWORK) return tellFailure(error)
        confirmNumber(choice, respMsg)
      },
    })
  }

  function confirmNumber(choice: Choice, message?: string) {
    Modal.confirm({
      title: 'Confirm Mobile Number',
      content: message,
      okText: 'Confirm',
      cancelText: 'Change',
      closeable: true,
      onOk() {
        setConfirmed(targetOf(choice))
        order(choice, false)
      },
    })
  }

  return {
    handleToPay: unlessFastClick((choice: Choice) => order(choice, confirmed !== targetOf(choice))),
    isPaying,
  }
}
