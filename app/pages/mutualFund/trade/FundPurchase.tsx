/*
 * Takes an amount, shows the estimated fee and total, and leads the member through the purchase. A
 * press goes through the local checks, then `pay` runs the back-end's level check, creates the
 * order and opens a checkout for it. The checkout is either the host's cashier or a web page, and
 * the two differ in whether an outcome comes back. The typed amount is the state they share: it is
 * emptied when the order may have been paid, so that the same purchase is not offered again.
 */
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import {
  AmountEntry,
  FigureRow,
  FormCard,
  passesLevelCheck,
  quickAmount,
  SavingsPage,
  SectionTitle,
  tellRefusal,
} from 'app/components/savings'
import { dataOf, failureOf, TRY_AGAIN, useLoad } from 'app/request'
import { amountFmt, amountFormat, decimalToCents, isFastClick, rateFmt, useIsOpen } from 'app/utils'
import { Box, Button, Modal } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { DEFAULT_CASH_LEVEL, FUND_CLOSED_CODE, FUND_CLOSED_REMINDER, type FundParams, FundType } from '../constants'
import { fundOf } from '../navigation'
import {
  createPurchaseOrder,
  getFundLastPrice,
  getProductBeforeOrder,
  purchaseCheckPreAuto,
  riskRemind,
} from '../service'
import { ConfirmFoot, useFundConsent } from './components/ConfirmFoot'
import { purchaseFee } from './model'
import { checkAndShowPopup, needsWebCheckout, onCashierPay, openWebCheckout } from './purchaseSteps'

/**
 * A closed fund gets a dialog of its own, with the back-end's message if there is one. Other
 * failures go to the shared handler.
 */
function tellPurchaseFailure(error: unknown) {
  const { respCode, respMsg } = failureOf(error)
  if (respCode === FUND_CLOSED_CODE) Modal.alert({ title: 'Reminder', content: respMsg || FUND_CLOSED_REMINDER })
  else tellRefusal(error, TRY_AGAIN)
}

/**
 * An unknown price leaves the row's value empty instead of showing 0.
 */
const priceText = (price?: number) => (price === undefined ? '' : `₦${amountFormat(price, 4)}`)

interface Props {
  navigation: Navigation
  route: { params?: FundParams }
}

/** Buys a fund. Nothing can be ordered before fee and minimum have loaded. */
export default function FundPurchase({ navigation, route }: Props) {
  const { fundId, fundName } = fundOf(route.params)
  const isOpen = useIsOpen()
  const [typed, setTyped] = useState('')
  const [wasTried, setWasTried] = useState(false)
  const consent = useFundConsent()

  const prices = useLoad(() => getFundLastPrice(fundId).then(dataOf), { keepsFresh: true })
  // The whole page waits for this load, while prices that fail only add a retry button above the
  // form.
  const config = useLoad(() => getProductBeforeOrder(2).then(dataOf), { keepsFresh: true })
  useLoad(() => riskRemind(fundId).then(dataOf), {
    enabled: !!config.data,
    onData: ({ showContent, riskRemindContent }) => showContent && checkAndShowPopup(fundId, riskRemindContent),
  })
  const { pay, isRunning } = useCheckout({
    // Without an outcome, the order may have been paid.
    onReturn: outcome => outcome !== 'failed' && empty(),
    onResult: ({ orderNo }) => navigation.navigate('MutualFundTransResult', { transType: 'x6', orderId: orderNo }),
  })

  // Both defaults are needed because this also runs on renders before the configuration has
  // arrived.
  const { cashLevel, fundConfig: { purchaseMinAmount: least, purchaseFeeRate } = {} } = config.data ?? {}
  const amount = decimalToCents(typed)
  // Without a minimum, or with one of 0, at least 1 minor unit is required, so an amount of 0 does
  // not pass.
  const isEnough = amount >= (least || 1)
  // With a rate of 0.015 and a minimum of at most 100,000, an amount of 100,000 gives a fee of
  // 1,500 and a total of 101,500. Below the minimum it is undefined and the total stays blank.
  const fee = purchaseFee(amount, config.data)
  const amountError = least ? `The minimum amount is ${amountFmt(least)}` : 'Please enter an amount'

  function empty() {
    setTyped('')
    setWasTried(false)
  }

  // The page may have been closed while the check was running. `isOpen` is therefore read after
  // the wait, and a closed page neither shows the outcome of the check nor goes on to an order.
  async function validateLevelOp() {
    const check = dataOf(await withPageLoading(() => purchaseCheckPreAuto({ fundId, amount })))
    return isOpen.current && passesLevelCheck(check, navigation)
  }

  async function createTargetOp() {
    // Settled before the order is created, so a failure to read the host's version leaves no
    // unpaid order behind.
    const isOnWeb = await needsWebCheckout()
    const { orderId, totalAmount } = dataOf(await withPageLoading(() => createPurchaseOrder({ fundId, amount })))
    // A missing or zero total cannot be paid; the error ends up in `tellPurchaseFailure`.
    if (!totalAmount) throw new Error('There is no order to pay')
    return {
      orderNo: orderId,
      open(orderNo: string) {
        if (!isOnWeb) return onCashierPay(orderNo, totalAmount, fundName)
        // That page reports no outcome: when the member returns, the order may be paid.
        empty()
        openWebCheckout(orderNo, totalAmount)
      },
    }
  }

  function purchase() {
    setWasTried(true)
    // The terms are checked only once the amount is enough, so a press brings up either the amount
    // error or the toast about the terms.
    if (!isEnough || !consent.check() || isFastClick()) return
    Keyboard.dismiss()
    // When the level check does not pass, the callback gives undefined in place of an order and
    // nothing is opened.
    pay(async () => ((await validateLevelOp()) ? createTargetOp() : undefined)).catch(tellPurchaseFailure)
  }

  return (
    <SavingsPage
      navigation={navigation}
      title="Invest"
      load={config}
      bottomView={<ConfirmFoot title="Purchase" consent={consent} loading={isRunning} onPress={purchase} />}
    >
      {!!fundName && <SectionTitle>{fundName}</SectionTitle>}
      {prices.hasFailed && <Button type="text" title="Prices failed to load. Retry" onPress={prices.reload} />}
      {prices.data?.fundType === FundType.UnitPriced && (
        <FormCard paddingVertical="spacingX4">
          <FigureRow label="Last Buy Price" value={priceText(prices.data.lastBuyPrice)} />
          <FigureRow label="Last Sell Price" value={priceText(prices.data.lastSellPrice)} />
        </FormCard>
      )}
      <FormCard>
        <AmountEntry
          marksChosen
          label="Amount to invest"
          placeholder={least ? `Min ${amountFormat(least)}` : 'Enter Amount'}
          value={typed}
          onChangeText={setTyped}
          error={wasTried && !isEnough ? amountError : undefined}
          quickAmounts={(cashLevel?.length ? cashLevel : DEFAULT_CASH_LEVEL).map(level => quickAmount(level))}
        />
        <Box marginTop="spacingX4">
          <FigureRow
            label={purchaseFeeRate ? `Processing Fee (${rateFmt(purchaseFeeRate)})` : 'Processing Fee'}
            value={amountFmt(fee)}
          />
          <FigureRow label="Total Amount" value={fee === undefined ? '' : amountFmt(amount + fee)} />
        </Box>
      </FormCard>
    </SavingsPage>
  )
}
