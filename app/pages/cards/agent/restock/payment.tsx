/*
 * Handles the payment step of a card order: it opens the chosen checkout, remembers whether the
 * card terms were accepted, and draws the pay button with the terms above it. The caller creates
 * the terms with useTerms and passes them to PayBar, which reads the tick but does not call
 * accept() itself.
 */
import { openNewCashier, pageToCashier } from 'app/bridge/cashier'
import { Agreement, CheckBox } from 'app/components'
import { TRANS_TYPE } from 'app/constants'
import { readText, writeText } from 'app/platform/storage'
import { useLoad } from 'app/request'
import { getAmountWithCurrency } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { useState } from 'react'
import { BadgedButton } from '../components/BadgedButton'
import { Hint } from '../components/parts'
import { STORAGE_KEYS, WEB_PAGES } from '../constants'
import type { PaymentOrder } from '../model'

/** The older checkout's order type for cards. */
const CARD_ORDER = '90'

/**
 * The defaults cover only undefined fields. The older checkout takes CARD_ORDER as an extra
 * argument before the calculation info.
 */
export function openCheckout(order: PaymentOrder, kind: 'older' | 'current') {
  const { orderAmount = 0, orderNo = '', transType = TRANS_TYPE.BUY_CARD, calculationExtInfo = '' } = order
  if (kind === 'older') pageToCashier(orderAmount, orderNo, transType, CARD_ORDER, calculationExtInfo)
  else openNewCashier(orderAmount, orderNo, transType, calculationExtInfo)
}

/** The card terms have to be accepted until the agent has paid once on this phone. */
export function useTerms() {
  // Only the stored text 'true' counts as accepted. Until the read is done there is no data, so
  // the checkbox stays hidden.
  const isDue = useLoad(async () => (await readText(STORAGE_KEYS.termsAccepted)) !== 'true')
  // Starts ticked, so the button is blocked only after the agent unticks the box.
  const [isTicked, setIsTicked] = useState(true)
  return {
    isShown: !!isDue.data,
    isTicked,
    setIsTicked,
    accept() {
      // Hides the checkbox at once; the write that follows is not awaited.
      isDue.setData(false)
      void writeText(STORAGE_KEYS.termsAccepted, 'true')
    },
  }
}

interface PayBarProps {
  terms: ReturnType<typeof useTerms>
  /** Without an amount the button only says "Pay". */
  amount?: number
  isFirstApply?: boolean
  onPay: () => void
}

export function PayBar({ terms, amount, isFirstApply, onPay }: PayBarProps) {
  // A hidden checkbox cannot block payment, whatever its tick says.
  const disabled = terms.isShown && !terms.isTicked
  return (
    <Box gap="spacingX6">
      {terms.isShown && (
        <CheckBox checked={terms.isTicked} onChange={terms.setIsTicked}>
          <Hint>
            Agree to Kovalo Debit Card
            <Agreement link={WEB_PAGES.terms} linkDescribe=" Terms & Conditions" style={{ fontSize: px(12) }} />
          </Hint>
        </CheckBox>
      )}
      <BadgedButton
        disabled={disabled}
        badge={isFirstApply ? 'New User Limited Offer' : undefined}
        onPress={onPay}
        title={
          <Text variant="fontT4_M" color={disabled ? 'whiteDisable' : 'whiteFont'}>
            Pay
            {amount !== undefined && <Text fontWeight="700">{` ${getAmountWithCurrency(amount)}`}</Text>}
          </Text>
        }
      />
    </Box>
  )
}
