/*
 * Lets the member enter the amount to pay or the amount to receive, and shows the quote between
 * them. Both fields report to `typeAmount` of the shared quote, and the calculated amounts come
 * back in `rateInfo`. The way to the recipient opens only when both amounts are above zero and the
 * amount to pay is within its limits. The header button opens the history separately from all
 * this.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { asReceived, toastFailure } from 'app/request'
import { amountFormat, unlessFastClick, useOneAtATime } from 'app/utils'
import { IconTransactionHistory, isIOS, useTheme } from 'design-kit'
import { formatDisplayAmount, getAmountLimitError, toEditableAmount } from '../amounts'
import { CROSS_BORDER_INPUT_TYPE, REMIT_CASHIER_TRANS_TYPE } from '../constants'
import { queryTransHistoryFilterCodes } from '../service'
import type { LiveQuote } from '../useQuote'
import { AmountField } from './AmountField'
import { QuoteRows } from './QuoteRows'
import { RemitPage } from './RemitPage'

const { NONE, SOURCE, TARGET } = CROSS_BORDER_INPUT_TYPE

const limitMessages = {
  min: (limit: number) => `The minimum is ₦${amountFormat(limit)}`,
  max: (limit: number) => `The maximum is ₦${amountFormat(limit)}`,
}

interface AmountViewProps {
  navigation: Navigation
  quote: LiveQuote
  onBack: () => void
  onAddRecipient: () => void
}

/** The first step. The member types either amount, and the other one is calculated. */
export function AmountView({ navigation, quote, onBack, onAddRecipient }: AmountViewProps) {
  const { rateInfo, typed, loading, typeAmount, fetchRate } = quote
  const { sourceAmount = 0, targetAmount = 0, minSourceAmount, maxSourceAmount } = rateInfo ?? {}
  // The limits are for the amount to pay, so they are checked on it even if the other amount was
  // typed, and the error shows at "You pay".
  const error = getAmountLimitError(sourceAmount, minSourceAmount, maxSourceAmount, limitMessages)

  const fieldOf = (side: typeof SOURCE | typeof TARGET, amount: number) => {
    // The side being typed keeps the member's own text; the other side shows its calculated
    // amount, formatted.
    const value = typed.inputType === side ? typed.text : formatDisplayAmount(amount)
    // If SOURCE was typed and shows "1,200.00", focusing it again sends "1200", while focusing
    // TARGET sends an empty text for TARGET. With NONE neither side has been typed, so the focus
    // keeps the amount that is there.
    return {
      value,
      onChangeText: (text: string) => typeAmount(side, text),
      // Moving to the other amount clears both.
      onFocus: () => typeAmount(side, [NONE, side].includes(typed.inputType) ? toEditableAmount(value) : ''),
    }
  }

  return (
    <RemitPage
      title="Remit"
      onBack={onBack}
      navRight={<HistoryButton navigation={navigation} />}
      button={{
        title: 'Add Recipient',
        disabled: sourceAmount <= 0 || targetAmount <= 0 || !!error,
        onPress: onAddRecipient,
      }}
    >
      <AmountField label="You pay" country="NG" currency="NGN" error={error} {...fieldOf(SOURCE, sourceAmount)} />
      <QuoteRows rateInfo={rateInfo} loading={loading} onRetry={fetchRate} />
      <AmountField label="Recipient gets" country="GH" currency="GHS" {...fieldOf(TARGET, targetAmount)} />
    </RemitPage>
  )
}

/** Opens the host's history, with only the cross-border transfers. */
function HistoryButton({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const { run } = useOneAtATime()

  // A failure is caught here and shown as a toast, so it does not reach the press handler as a
  // rejection.
  async function handleHistory() {
    const reply = await run(() => queryTransHistoryFilterCodes({ transType: [REMIT_CASHIER_TRANS_TYPE] })).catch(
      toastFailure,
    )
    // Nothing opens without data, or if the member has left the page while the query ran.
    if (!reply?.data || !navigation.isFocused()) return
    // The address and the name of its parameter differ by platform, but both end where the JSON
    // text is appended.
    const page = isIOS() ? 'kovalo://home/trans_history?filterCodes=' : 'arouter://main/trans_history?extra_data='
    // The host uses the text unchanged.
    RNBridge.navigateToPage(page + JSON.stringify(asReceived(reply.data)))
  }
  return (
    <IconTransactionHistory
      size={24}
      color={colors.colorTextMain}
      accessibilityLabel="Transaction history"
      onPress={unlessFastClick(handleHistory)}
    />
  )
}
