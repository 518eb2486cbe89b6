/*
 * The typed amount and the current day together determine the fee, which is calculated while the
 * member types. Pressing Withdraw runs a row of checks, then creates the order and opens the
 * cashier for it. The outcome replaces the form with the result screen. Free withdrawal days
 * change the smallest amount, the wording and the colours.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { openNewWithdrawalCashier } from 'app/bridge/cashier'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import {
  AmountEntry,
  AvailableLine,
  FigureRow,
  FormCard,
  hasWithdrawalCheckout,
  openTilloraFirst,
  PageFoot,
  rangeError,
  SavingsPage,
  tellException,
  tellRefusal,
  usePricedDay,
} from 'app/components/savings'
import { ACCEPT_TC, PayeeAccountType } from 'app/constants'
import { dataOf, TRY_AGAIN, useLoad } from 'app/request'
import { amountFmt, decimalToCents, formatLocalTime, isFastClick, useFormScroll, useIsOpen } from 'app/utils'
import { Button, Modal, Text } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { EstimatedInterest } from './components/EstimatedInterest'
import { Terms } from './components/Terms'
import { WITHDRAWAL } from './constants'
import { feeRule, interestCells, percentOf } from './model'
import { createWithdrawOrder, getBeforeWithdraw, withdrawTrialCal } from './service'

const ACCOUNTS = {
  payerAccountType: String(PayeeAccountType.LOCKORA),
  payeeAccountType: String(PayeeAccountType.TILLORA),
}

const explainLoss = () => Modal.alert({ content: 'What this amount would earn if it stayed in Lockora.' })

/** Takes money out of Lockora into Tillora. No order is made before the fee for the typed amount shows. */
export default function LockoraWithdraw({ navigation }: { navigation: Navigation }) {
  const isOpen = useIsOpen()
  const [typed, setTyped] = useState('')
  const [isAccepted, setIsAccepted] = useState(true)
  const [wasTried, setWasTried] = useState(false)
  const form = useFormScroll<'amount'>()
  const amount = decimalToCents(typed)
  // The config and the fee are both keyed by this day, because the fee depends on whether it is a
  // free one. `hasPassed` lets a press stop when the day on screen is over.
  const { day, hasPassed } = usePricedDay()
  const config = useLoad(() => getBeforeWithdraw().then(dataOf), { key: day, keepsFresh: true })
  // Nothing is requested for an empty or zero amount, and the delay spares a request for each
  // keystroke.
  const trial = useLoad(() => withdrawTrialCal({ withdrawAmount: amount }).then(dataOf), {
    key: [amount, day],
    enabled: amount > 0,
    delay: 200,
    onFailure: error => tellRefusal(error, TRY_AGAIN),
  })
  const { pay, isRunning } = useCheckout({
    // The result replaces this form. If the host reports none, the order may have been paid: do not offer it again.
    onReturn() {
      setTyped('')
      // Without this reset the field that was just emptied would at once show "Please enter an
      // amount".
      setWasTried(false)
    },
    onResult: ({ orderNo }) => navigation.replace('LockoraTransResult', { transType: WITHDRAWAL, orderId: orderNo }),
  })

  const { lockoraBalance: balance, nextWithdrawDate, withdrawRate, isTilloraNewCustomer } = config.data ?? {}
  // Two texts are compared, so this format has to stay the same as that of `day`.
  const isWithdrwalDay = formatLocalTime(nextWithdrawDate, 'YYYY-MM-DD') === day
  // The fee is at least one kobo, and something has to arrive.
  const least = isWithdrwalDay ? 1 : 2
  // While the balance is unknown, the amount itself serves as the upper bound, so it cannot be
  // called too high. `Math.max` keeps the range from turning upside down: with an amount of 1 and
  // a least of 2, the bound is 2 and the amount fails only for being too low.
  const error = typed ? rangeError(typed, least, balance ?? Math.max(amount, least)) : 'Please enter an amount'
  const figures = amount ? trial.data : {}
  // There are three cases: no amount gives a fee of 0, a loaded calculation without a fee also
  // gives 0, and a calculation still to come gives undefined, which leaves "You Will Receive"
  // blank.
  const fee = figures && (figures.withdrawFee ?? 0)

  async function createWithdrawOrderOp() {
    if (isTilloraNewCustomer) {
      // The page may have been left while Tillora was being opened, and no order must be created
      // then.
      if (!(await openTilloraFirst()) || !isOpen.current) return
      // Noted locally, so that a further attempt from this form does not lead through the opening
      // step again.
      config.setData(shown => ({ ...shown, isTilloraNewCustomer: false }))
    }
    const { orderId, totalAmount } = dataOf(await createWithdrawOrder({ principal: amount, isBlackBox: true }))
    // The cashier needs both values. The error thrown here reaches the `catch` behind `pay` and is
    // told to the member there.
    if (!orderId || totalAmount === undefined) throw new Error('There is no order to pay out')
    // An order is returned only if the checkout is available. Otherwise the result is undefined,
    // which the caller takes as nothing to pay.
    if (await hasWithdrawalCheckout()) return { orderId, totalAmount }
    RNBridge.showShortToast('Please upgrade to the latest version.')
  }

  function onPress() {
    RNBridge.logEvent('WithdrawalPage_Withdraw_Click', {})
    if (hasPassed()) return
    // Only a balance known to be zero stops here; one that has not loaded passes on to the other
    // checks.
    if (balance === 0) return RNBridge.showShortToast('No available amount')
    // Set before the check, so that a press that fails it also makes the message under the field
    // visible.
    setWasTried(true)
    if (!form.passes({ amount: error })) return
    if (!isAccepted) return RNBridge.showShortToast(ACCEPT_TC)
    // The member must have seen the fee before an order is made, so a press without one only asks
    // for the calculation again.
    if (!trial.data) return void trial.reload()
    if (isFastClick()) return
    Keyboard.dismiss()
    pay(async () => {
      const order = await withBlockingLoader(createWithdrawOrderOp)
      if (!order) return
      // With an order in place the loaded balance may no longer hold. The cashier below is given
      // the order's own total, not the typed amount.
      config.doubt()
      const open = (orderNo: string) => openNewWithdrawalCashier(order.totalAmount, orderNo, WITHDRAWAL, ACCOUNTS, '')
      return { orderNo: order.orderId, open }
    }).catch(failure => tellRefusal(failure, TRY_AGAIN))
  }

  return (
    <SavingsPage
      navigation={navigation}
      title="Withdraw"
      load={config}
      scrollRef={form.scrollRef}
      bottomView={
        <PageFoot>
          <Terms checked={isAccepted} onChange={setIsAccepted} withTillora={isTilloraNewCustomer} />
          <Button
            block
            title="Withdraw"
            loading={isRunning || trial.isLoading}
            onPress={() => tellException(onPress)}
          />
        </PageFoot>
      }
    >
      <FormCard
        marginTop="spacingX2"
        backgroundColor={isWithdrwalDay ? 'colorSuccessBackground' : 'colorAssistBackground'}
      >
        <Text variant="fontT2" color={isWithdrwalDay ? 'colorSuccess' : 'colorTextMain'}>
          {isWithdrwalDay
            ? 'Today is your Free Withdrawal Day.'
            : `Withdrawing today costs a fee. Your next Free Withdrawal Day is ${formatLocalTime(nextWithdrawDate, 'MMM, D YYYY') || 'still to come'}.`}
        </Text>
      </FormCard>
      <FormCard ref={form.at('amount')}>
        <AmountEntry
          label="Withdrawal Amount"
          placeholder="Enter Amount"
          value={typed}
          onChangeText={setTyped}
          error={wasTried ? error : undefined}
        />
        <AvailableLine label="Lockora Balance" amount={balance} onAll={setTyped} />
        <EstimatedInterest interests={interestCells(figures)} onPressInfo={explainLoss} />
      </FormCard>
      <FormCard paddingVertical="spacingX4" marginBottom="spacingX6">
        <FigureRow
          label={isWithdrwalDay || !withdrawRate ? 'Withdrawal Fee' : `Withdrawal Fee (${percentOf(withdrawRate)}%)`}
          value={amountFmt(fee)}
          onInfo={() => Modal.alert({ content: feeRule(withdrawRate) })}
        />
        <FigureRow label="You Will Receive" value={fee === undefined ? '' : amountFmt(amount - fee)} />
        <FigureRow label="Withdraw To" value="Tillora" />
      </FormCard>
    </SavingsPage>
  )
}
