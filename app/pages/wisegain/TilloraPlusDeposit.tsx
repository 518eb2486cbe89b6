/*
 * Collects the amount to save and starts the purchase. The text in the field is the single source:
 * its value in cents drives the trial of the fee, the income estimate and the check against the
 * minimum. The loaded configuration supplies that minimum, the first amount and the quick amounts.
 * A press on Next passes the form's own checks first, and then hands over to the purchase hook,
 * whose callbacks either empty this form or replace it with the result.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { ADMapping, AdMarqueeWrap } from 'app/components'
import {
  AmountEntry,
  FigureRow,
  FormCard,
  PageFoot,
  quickAmount,
  SavingsAd,
  SavingsPage,
  tellException,
} from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { dataOf, dataOr, useLoad } from 'app/request'
import { amountFmt, decimalToCents, isFastClick, useFormScroll } from 'app/utils'
import { Box, Button, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { logClick } from './analytics'
import { Incomes } from './components/Incomes'
import { Terms } from './components/Terms'
import { TilloraPlusExclusiveCard } from './components/TilloraPlusExclusiveCard'
import { TilloraPlusInstantWithdrawInfo } from './components/TilloraPlusInstantWithdrawInfo'
import { DEFAULT_CASH_LEVEL } from './constants'
import { readPurchase } from './model'
import { tellTrialFailure, trialDelay, useAccount, useWithdrawalLimits } from './reads'
import { getBeforePurchaseOrder, purchaseTrialCal } from './service'
import { useFeeExplanation, usePurchase } from './steps'

export default function TilloraPlusDeposit({ navigation }: { navigation: Navigation }) {
  const { theme } = useTheme()
  const { validateLevelOp, isRunning } = usePurchase({
    navigation,
    // The result replaces this form. If the host reports none, the order may have been paid: do not offer it again.
    onReturn() {
      // An empty text, not undefined: undefined would bring the default amount back into the
      // field.
      setTyped('')
      // Without this, the emptied field would show the minimum error at once.
      setWasTried(false)
    },
    onResult(order) {
      // A late outcome may find the account upgrade on top.
      navigation.popTo('TilloraPlusDeposit')
      // `replace` swaps the screen on top, so the form has to be there first. Otherwise the form
      // would stay below the result and could be submitted again.
      navigation.replace('TilloraPlusTransResult', order)
    },
  })
  const explainFee = useFeeExplanation()
  const config = useLoad(() => getBeforePurchaseOrder(2).then(dataOr({})), { keepsFresh: true })
  const limits = useWithdrawalLimits()
  const account = useAccount()
  // Undefined until the member edits the field, and a text from then on, even if it is empty. The
  // default amount and the delay of the trial depend on this difference.
  const [typed, setTyped] = useState<string>()
  const [isAccepted, setIsAccepted] = useState(true)
  const [wasTried, setWasTried] = useState(false)
  const form = useFormScroll<'amount'>()

  const { defaultDepositAmount, cashLevel, balanceAmount, tilloraAmount, premiumSign } = config.data ?? {}
  const { least, placeholder, firstText } = readPurchase(config.data)
  // `??` keeps a field empty after the member clears it, where `||` would fill in the default
  // again. Without a default amount from the server, the field starts empty.
  const text = typed ?? (defaultDepositAmount ? firstText : '')
  const isTyped = typed !== undefined
  const amount = decimalToCents(text)
  // The amount is the key, so each new amount gets its own trial. An amount of 0 asks for none.
  const { data: price } = useLoad(() => purchaseTrialCal({ amount }).then(dataOf), {
    key: amount,
    enabled: amount > 0,
    delay: trialDelay(isTyped),
    onFailure: tellTrialFailure,
  })
  // The row shows this former fee only if it is not 0 and differs from the current one. With a fee
  // of 1000, a former fee of 1500 appears beside it, but a former fee of 1000 does not.
  const formerFee = price?.underlinedFeeAmount

  function onPress() {
    logClick('Save_Next')
    // Set before the checks, because the field shows its error only after a first attempt.
    setWasTried(true)
    // `true` marks the field as wrong. With a minimum of 10000, an amount of 9999 stops here and
    // 10000 goes on.
    if (!form.passes({ amount: amount < least })) return
    if (!isAccepted) return RNBridge.showShortToast(ACCEPT_TC)
    // Only a press that passed the other checks gets this far. The purchase takes the text as
    // typed, not the cents.
    if (!isFastClick()) validateLevelOp(text, config.data?.processFeeDesc)
  }

  // An empty list of quick amounts falls back to the default list, just as a missing one does. The
  // holding amount is hidden only once the account is known to be a new customer's, so the row
  // also shows while the account is loading.
  return (
    <SavingsPage
      navigation={navigation}
      title="Save to Wisegain"
      load={config}
      scrollRef={form.scrollRef}
      mountsEarly
      bottomView={
        <PageFoot>
          <Terms checked={isAccepted} onChange={setIsAccepted} />
          <Button block title="Next" loading={isRunning} onPress={() => tellException(onPress)} />
        </PageFoot>
      }
    >
      <AdMarqueeWrap slotId={ADMapping.tillPlusDepositTopAd.slotId} isDarkMode={theme === 'dark'} />
      <TilloraPlusExclusiveCard />
      <FormCard ref={form.at('amount')}>
        <AmountEntry
          marksChosen
          label="Save Amount"
          placeholder={placeholder}
          value={text}
          onChangeText={setTyped}
          error={wasTried && amount < least ? `The minimum amount is ${amountFmt(least)}` : undefined}
          quickAmounts={(cashLevel?.length ? cashLevel : DEFAULT_CASH_LEVEL).map(level => quickAmount(level))}
        />
        <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX6">
          {`Balance: ${amountFmt(balanceAmount ?? 0)} Tillora: ${amountFmt(tilloraAmount ?? 0)}`}
        </Text>
        {/* The trial of the fee is refused for the same reason, and shows it. */}
        <Incomes title="Estimated income" amount={amount} isTyped={isTyped} onFailure={() => {}} />
      </FormCard>
      <FormCard paddingVertical="spacingX4">
        <FigureRow
          label={premiumSign === 1 ? 'Premium Fee' : 'Processing Fee'}
          value={amountFmt(price?.feeAmount)}
          formerValue={formerFee && formerFee !== price?.feeAmount ? amountFmt(formerFee) : ''}
          onInfo={() => explainFee(amount)}
        />
        <FigureRow label="Total Amount" value={amountFmt(price?.totalAmount)} />
        {!account.data?.isNewCustomer && (
          <FigureRow label="Holding Amount" value={amountFmt(account.data?.holdingAmount)} />
        )}
      </FormCard>
      <TilloraPlusInstantWithdrawInfo title="Withdrawals" beforeWithdrawOrderData={limits.data} />
      <Box marginBottom="spacingX6">
        <SavingsAd slot={ADMapping.tillPlusDepositBottomAd} />
      </Box>
    </SavingsPage>
  )
}
