/*
 * Checks a withdrawal and hands it to the shared payout flow. The screen combines its own input
 * with two values that child components report: the yearly rate from the product card and the
 * receiving account from the withdrawal info. A press on Withdraw runs the checks in order, and
 * then passes the limit check, the optional question and the order's creation as functions. Once
 * the order exists, the result screen replaces the form.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { ADMapping, AdMarqueeWrap } from 'app/components'
import {
  AmountEntry,
  AvailableLine,
  FormCard,
  PageFoot,
  RadioRow,
  rangeError,
  SavingsPage,
  tellException,
  usePayout,
} from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { decimalToCents, isFastClick, rateFmt, useFormScroll } from 'app/utils'
import { Box, Button, useTheme } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { logClick } from './analytics'
import { Incomes } from './components/Incomes'
import { Terms } from './components/Terms'
import { TilloraPlusExclusiveCard } from './components/TilloraPlusExclusiveCard'
import { TilloraPlusInstantWithdrawInfo } from './components/TilloraPlusInstantWithdrawInfo'
import { REDEMPTION } from './constants'
import {
  checkRedeemAmountLimit,
  createTillPlusRedeemOrder,
  getBeforeWithdrawOrder,
  tilloraPlusAccountInfo,
} from './service'

/**
 * The two requests run together, and if one fails, the whole load fails. The limits may be missing
 * from a reply, so the form reads them with fallbacks.
 */
async function getBasicConfig() {
  const [account, limits] = await Promise.all([tilloraPlusAccountInfo(), getBeforeWithdrawOrder()])
  return { available: dataOf(account).availableAmount, limits: limits.data }
}

/**
 * The question that tries to keep the money invested. It quotes the rate, so the caller passes it
 * only if the rate is above 0.
 */
const stayInvested = (yearRate: number) => ({
  content: `Wisegain has achieved ${rateFmt(yearRate)} 30-day rolling annual yield. Long-term investment can maximize your returns. Are you sure to withdraw now? `,
  leaveText: 'Withdraw',
  onKeep: () => logClick('Stay_Confirm'),
})

/** Takes money out of Wisegain. The order itself moves it: there is no checkout. */
export default function TilloraPlusWithdraw({ navigation }: { navigation: Navigation }) {
  const { theme } = useTheme()
  const config = useLoad(getBasicConfig, { keepsFresh: true })
  const { startPayout, isRunning } = usePayout(navigation, config)
  const [typed, setTyped] = useState('')
  const [isFastMode, setIsFastMode] = useState(false)
  // Undefined until the withdrawal info reports an account. The payout cannot start before that.
  const [receiveAccountType, setReceiveAccountType] = useState<number>()
  // Stays 0 until the product card delivers its data, and also if the product has no rate. The
  // question is then left out.
  const [yearRate, setYearRate] = useState(0)
  const [isAccepted, setIsAccepted] = useState(true)
  const [wasTried, setWasTried] = useState(false)
  const form = useFormScroll<'amount' | 'payee'>()

  const { available, limits } = config.data ?? {}
  const redeemAmount = decimalToCents(typed)
  // While the balance is unknown, the amount serves as its own upper limit, so that no amount
  // counts as too high: 5000 is checked against 1 to 5000. `Math.max` keeps that limit from
  // falling below the minimum of 1 when the amount is 0.
  const error = typed ? rangeError(typed, 1, available ?? Math.max(redeemAmount, 1)) : 'Please enter an amount'

  function onPress() {
    logClick('Withdraw_Next')
    // With a balance of 0 no amount could fit the range, so a message replaces the field's error.
    // An unknown balance is undefined and goes on.
    if (available === 0) return RNBridge.showShortToast('No available amount')
    setWasTried(true)
    if (!form.passes({ amount: error })) return
    // Without a maximum the amount is compared with itself, and passes. With a maximum of 500000,
    // an amount of 500000 passes and 500001 has to use the standard way.
    if (isFastMode && redeemAmount > (limits?.fastModeMaxAmount ?? redeemAmount)) {
      return RNBridge.showShortToast('Please Select Standard Withdrawal')
    }
    if (!isAccepted) return RNBridge.showShortToast(ACCEPT_TC)
    if (isFastClick()) return
    // Compares with undefined, so that a type of 0 would still count as an account.
    if (!form.passes({ payee: receiveAccountType === undefined })) {
      return RNBridge.showShortToast('The receiving account has not loaded. Please try again.')
    }
    Keyboard.dismiss()
    // The functions keep the values of this press. Changes to the form while the payout runs do
    // not alter the order.
    startPayout({
      checkLimit: () =>
        checkRedeemAmountLimit({ redeemAmount, receiveAccountTyp: receiveAccountType, isBlackBox: true }),
      stay: yearRate > 0 ? stayInvested(yearRate) : undefined,
      createOrder: () => createTillPlusRedeemOrder({ redeemAmount, receiveAccountType, isFastMode, isBlackBox: true }),
      // `replace` removes the completed form, so going back does not return to it. The type makes
      // the result screen use its withdrawal model.
      onCreated: orderId => navigation.replace('TilloraPlusTransResult', { orderId, transType: REDEMPTION }),
      orderLimit: { onUpgrade: () => logClick('DailyLimit_Upgrade'), onCancel: () => logClick('DailyLimit_Cancel') },
    })
  }

  // The field's error stays hidden until the first attempt, since an empty field is already an
  // error. "Available" writes into the same state as typing, so its amount passes the same checks.
  return (
    <SavingsPage
      navigation={navigation}
      title="Withdraw"
      load={config}
      scrollRef={form.scrollRef}
      mountsEarly
      bottomView={
        <PageFoot>
          <Terms checked={isAccepted} onChange={setIsAccepted} />
          <Button block title="Withdraw" loading={isRunning} onPress={() => tellException(onPress)} />
        </PageFoot>
      }
    >
      <AdMarqueeWrap slotId={ADMapping.tillPlusWithdrawTopAd.slotId} isDarkMode={theme === 'dark'} />
      <TilloraPlusExclusiveCard dataCallback={product => setYearRate(product.yearReturnRate ?? 0)} />
      <FormCard ref={form.at('amount')}>
        <AmountEntry
          label="Withdrawal Amount"
          placeholder="Enter Amount"
          value={typed}
          onChangeText={setTyped}
          error={wasTried ? error : undefined}
        />
        <AvailableLine label="Available" amount={available} onAll={setTyped} />
        <Incomes title="Estimated income loss" amount={redeemAmount} />
      </FormCard>
      <FormCard paddingVertical="spacingX2" accessibilityRole="radiogroup">
        <RadioRow label="Standard Withdrawal" selected={!isFastMode} onPress={() => setIsFastMode(false)} />
        <RadioRow label="Instant Withdrawal" selected={isFastMode} onPress={() => setIsFastMode(true)} />
      </FormCard>
      <Box ref={form.at('payee')} marginBottom="spacingX6">
        <TilloraPlusInstantWithdrawInfo payMethodCode={setReceiveAccountType} beforeWithdrawOrderData={limits} />
      </Box>
    </SavingsPage>
  )
}
