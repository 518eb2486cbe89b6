import RNBridge, { type Navigation } from 'app/bridge'
import { CHECKOUT_COMES, useOwnPayResult } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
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
import { ACCEPT_TC } from 'app/constants'
import { dataOf, failureOf, TRY_AGAIN, useLoad } from 'app/request'
import {
  amountFmt,
  amountFormat,
  decimalToCents,
  isFastClick,
  rateFmt,
  useIsOpen,
  useOneAtATime,
  usePause,
} from 'app/utils'
import { Box, Modal } from 'design-kit'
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
import { ConfirmFoot } from './components/ConfirmFoot'
import { purchaseFee } from './model'
import { checkAndShowPopup, needsWebCheckout, onCashierPay, openWebCheckout } from './purchaseSteps'

function tellFailure(error: unknown) {
  const { respCode, respMsg } = failureOf(error)
  if (respCode === FUND_CLOSED_CODE) Modal.alert({ title: 'Reminder', content: respMsg || FUND_CLOSED_REMINDER })
  else tellRefusal(error, TRY_AGAIN)
}

const priceText = (price?: number) => (price === undefined ? '' : `₦${amountFormat(price, 4)}`)

export default function FundPurchase({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: FundParams }
}) {
  const { fundId, fundName } = fundOf(route.params)
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const pause = usePause()
  const [typed, setTyped] = useState('')
  const [isAccepted, setIsAccepted] = useState(true)
  const [wasTried, setWasTried] = useState(false)

  const { data: prices } = useLoad(() => getFundLastPrice(fundId).then(dataOf))
  const config = useLoad(() => getProductBeforeOrder(2).then(dataOf))
  useLoad(() => riskRemind(fundId).then(dataOf), {
    enabled: !!config.data,
    onData: ({ showContent, riskRemindContent }) => showContent && checkAndShowPopup(fundId, riskRemindContent),
  })
  const awaitOrder = useOwnPayResult(({ orderNo }) =>
    navigation.navigate('MutualFundTransResult', { transType: 'x6', orderId: orderNo }),
  )

  const { cashLevel, fundConfig: { purchaseMinAmount: least, purchaseFeeRate } = {} } = config.data ?? {}
  const amount = decimalToCents(typed)
  const isEnough = amount >= (least || 1)
  const fee = purchaseFee(amount, config.data)
  const amountError = least ? `The minimum amount is ${amountFmt(least)}` : 'Please enter an amount'

  async function validateLevelOp() {
    const check = dataOf(await withPageLoading(() => purchaseCheckPreAuto({ fundId, amount })))
    return isOpen.current && passesLevelCheck(check, navigation)
  }

  async function createTargetOp() {
    const isOnWeb = await needsWebCheckout()
    const { orderId, totalAmount } = dataOf(await withPageLoading(() => createPurchaseOrder({ fundId, amount })))
    if (!orderId || !totalAmount) throw new Error('There is no order to pay')
    if (!isOpen.current) return
    if (isOnWeb) openWebCheckout(orderId, totalAmount)
    else {
      awaitOrder(orderId)
      onCashierPay(orderId, totalAmount, fundName)
    }
    await pause(CHECKOUT_COMES)
  }

  function purchase() {
    setWasTried(true)
    if (!isEnough) return
    if (!isAccepted) return RNBridge.showShortToast(ACCEPT_TC)
    if (isFastClick()) return
    Keyboard.dismiss()
    run(async () => (await validateLevelOp()) && createTargetOp()).catch(tellFailure)
  }

  return (
    <SavingsPage
      navigation={navigation}
      title="Invest"
      load={{ ...config, hasFailed: false }}
      bottomView={
        <ConfirmFoot
          title="Purchase"
          isAccepted={isAccepted}
          onAccept={setIsAccepted}
          loading={isRunning}
          onPress={purchase}
        />
      }
    >
      {!!fundName && <SectionTitle>{fundName}</SectionTitle>}
      {prices?.fundType === FundType.UnitPriced && (
        <FormCard paddingVertical="spacingX4">
          <FigureRow label="Last Buy Price" value={priceText(prices.lastBuyPrice)} />
          <FigureRow label="Last Sell Price" value={priceText(prices.lastSellPrice)} />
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
