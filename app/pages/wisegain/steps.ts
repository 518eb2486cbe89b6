import RNBridge, { type Navigation, resetTo } from 'app/bridge'
import { CashierShowExtra, openNewCashier } from 'app/bridge/cashier'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { type CheckoutOptions, useCheckout } from 'app/bridge/useCheckout'
import { type LevelCheck, passesLevelCheck, tellRefusal } from 'app/components/savings'
import { dataOf, dataOr, TRY_AGAIN, toastFailure } from 'app/request'
import { amountFmt, decimalToCents, isIOS, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { Modal } from 'design-kit'
import { Keyboard } from 'react-native'
import { PURCHASE } from './constants'
import { checkPreOrder, createPurchaseOrder, getProcessFeeDescByAmount, purchaseTrialCal } from './service'

/** Leaves the home as the only screen. */
export const jumpHome = (navigation: Navigation) => resetTo(navigation, 'TilloraPlusHome', { operateType: '' })

function addMoney() {
  RNBridge.logEvent('Wisegain_AutoSave_VipPoP_Click')
  if (isIOS()) RNBridge.navigateToPage('main/fundsupport?scene=wisegain')
  else RNBridge.navigateToPage('/cashin_out/add_money', { scene: 'wisegain' })
}

/** For the level codes that Wisegain does not share with the funds. None of them lets a save go on. */
export function tellOfLevel({ code, title, content }: LevelCheck) {
  const needsMoney = code === 'WISEGAIN_NOT_MATCH_HIGH_LEVEL'
  if (needsMoney) RNBridge.logEvent('Wisegain_AutoSave_VipPoP_View')
  if (!content) return
  Modal.alert({ title: title || 'Reminder', content, ...(needsMoney && { okText: 'Add Money', onPress: addMoney }) })
}

/** Gives what shows the server's words about the fee for so many minor units. */
export function useFeeExplanation() {
  const { run } = useOneAtATime()
  const pause = usePause()
  return function getProcessFeeDescOp(amount: number) {
    run(async () => {
      const { data } = await withBlockingLoader(() => getProcessFeeDescByAmount({ amount }))
      if (!data?.describeText) return
      // Until the loader has left.
      await pause(300)
      Modal.alert({ content: data.describeText, okText: 'Ok' })
    }).catch(toastFailure)
  }
}

interface PurchaseOptions extends Pick<CheckoutOptions, 'onReturn'> {
  navigation: Navigation
  /** Gets the parameters of the result page. */
  onResult: (order: { transType: string; orderId: string }) => void
}

/** A save, from the level check through the checkout to its result. */
export function usePurchase({ navigation, onReturn, onResult }: PurchaseOptions) {
  const isOpen = useIsOpen()
  const { pay, isRunning } = useCheckout({
    onReturn,
    onResult: ({ orderNo }) => onResult({ transType: PURCHASE, orderId: orderNo }),
  })

  // UNCONFIRMED(back-end): the bodies of the check and of the order.
  async function order(amount: number, isNewCustomer: boolean) {
    const body = { amount, isNewCustomer, isBlackBox: true }
    const check = await checkPreOrder(body).then(dataOr({}))
    if (!isOpen.current || !passesLevelCheck(check, navigation, tellOfLevel)) return
    // Priced anew: what the page shows may still be on its way.
    const { totalAmount, feeAmount = 0 } = dataOf(await purchaseTrialCal({ amount }))
    if (!totalAmount) throw new Error('The save has no price')
    if (!isOpen.current) return
    const { orderId } = dataOf(await createPurchaseOrder({ ...body, feeAmount, totalAmount }))
    if (!orderId) throw new Error('There is no order to pay')
    return { orderId, totalAmount, feeAmount }
  }

  function validateLevelOp(typed: string, processFeeDesc?: string, isNewUser = false) {
    const amount = decimalToCents(typed)
    Keyboard.dismiss()
    pay(async () => {
      const placed = await withBlockingLoader(() => order(amount, isNewUser))
      if (!placed) return
      const lines = [
        CashierShowExtra('Amount', amountFmt(amount)),
        CashierShowExtra('Processing Fee', amountFmt(placed.feeAmount), 2, processFeeDesc),
      ]
      const open = (orderNo: string) => openNewCashier(placed.totalAmount, orderNo, PURCHASE, '', lines)
      return { orderNo: placed.orderId, open }
    }).catch(error => tellRefusal(error, TRY_AGAIN))
  }

  return { validateLevelOp, isRunning }
}
