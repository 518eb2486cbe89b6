import RNBridge, { type Navigation } from 'app/bridge'
import { amountFormat } from 'app/utils'
import { IconTransactionHistory, isIOS, useTheme } from 'design-kit'
import { useRef } from 'react'
import { formatDisplayAmount, getAmountLimitError, sanitizeDecimalAmount, toEditableAmount } from '../amounts'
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

/** The first step: either amount is typed, and the other one follows. */
export function AmountView({ navigation, quote, onBack, onAddRecipient }: AmountViewProps) {
  const { rateInfo, typed, loading, typeAmount } = quote
  const { sourceAmount = 0, targetAmount = 0, minSourceAmount, maxSourceAmount } = rateInfo ?? {}
  const error = getAmountLimitError(sourceAmount, minSourceAmount, maxSourceAmount, limitMessages)

  const fieldOf = (side: typeof SOURCE | typeof TARGET, amount: number) => {
    const value = typed.inputType === side ? typed.text : formatDisplayAmount(amount)
    return {
      value,
      onChangeText: (text: string) => typeAmount(side, sanitizeDecimalAmount(text)),
      // Whoever goes over to the other amount starts anew.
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
      <QuoteRows rateInfo={rateInfo} loading={loading} />
      <AmountField label="Recipient gets" country="GH" currency="GHS" {...fieldOf(TARGET, targetAmount)} />
    </RemitPage>
  )
}

/** Opens the host's history, of cross-border transfers alone. */
function HistoryButton({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const isAsking = useRef(false)

  async function handleHistory() {
    if (isAsking.current) return
    isAsking.current = true
    try {
      const { data } = await queryTransHistoryFilterCodes({ transType: [REMIT_CASHIER_TRANS_TYPE] })
      const page = isIOS() ? 'kovalo://home/trans_history?filterCodes=' : 'arouter://main/trans_history?extra_data='
      // The host reads the text as it stands.
      if (data && navigation.isFocused()) RNBridge.navigateToPage(page + JSON.stringify(data))
    } catch {
      // The request layer has told it.
    }
    isAsking.current = false
  }
  return (
    <IconTransactionHistory
      size={24}
      color={colors.colorTextMain}
      accessibilityLabel="Transaction history"
      onPress={handleHistory}
    />
  )
}
