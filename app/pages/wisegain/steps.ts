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

/** Resets the stack to the home. */
export const jumpHome = (navigation: Navigation) => resetTo(navigation, 'TilloraPlusHome', { operateType: '' })

function addMoney() {
  RNBridge.logEvent('Wisegain_AutoSave_VipPoP_Click')
  if (isIOS()) RNBridge.navigateToPage('main/fundsupport?scene=wisegain')
  else RNBridge.navigateToPage('/cashin_out/add_money', { scene: 'wisegain' })
}

/** For level codes that Wisegain does not share with the funds. All of them prevent a deposit. */
export function tellOfLevel({ code, title, content }: LevelCheck) {
  const needsMoney = code === 'WISEGAIN_NOT_MATCH_HIGH_LEVEL'
  if (needsMoney) RNBridge.logEvent('Wisegain_AutoSave_VipPoP_View')
  if (!content) return
  Modal.alert({ title: title || 'Reminder', content, ...(needsMoney && { okText: 'Add Money', onPress: addMoney }) })
}

/** Returns a function that shows the server's explanation of the fee for an amount in minor units. */
export function useFeeExplanation() {
  const { run } = useOneAtATime()
  const pause = usePause()
  return function getProcessFeeDescOp(amount: number) {
    run(async () => {
      const { data } = await withBlockingLoader(() => getProcessFeeDescByAmount({ amount }))
      if (!data?.describeText) return
      // Wait until the loader has closed.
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

/** A deposit: checks the level, opens the checkout, and then the result. */
export function usePurchase({ navigation, onReturn, onResult }: PurchaseOptions) {
  const isOpen = useIsOpen()
  const { pay, isRunning } = useCheckout({
    onReturn,
    onResult: ({ orderNo }) => onResult({ transType: PURCHASE, orderId: orderNo }),
  })

  // UNCONFIRMED(back-end): the bodies of the check and of the order, and their replies.
  async function order(amount: number, isNewCustomer: boolean) {
    const body = { amount, isNewCustomer, isBlackBox: true }
    const check = await checkPreOrder(body).then(dataOr({}))
    // A code without a reason can also mean "passed". If it does not, the order itself is refused.
    const tellReason = check.content ? tellOfLevel : undefined
    if (!isOpen.current || !passesLevelCheck(check, navigation, tellReason)) return
    // Load the price again, because the page may still be loading it.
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
