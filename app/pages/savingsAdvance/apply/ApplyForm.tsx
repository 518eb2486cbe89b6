import RNBridge, { type Navigation } from 'app/bridge'
import { EmptyPage, useConsent } from 'app/components'
import {
  AmountEntry,
  FormCard,
  PageFoot,
  type PageLoad,
  rangeError,
  SavingsPage,
  TermsBox,
  TermsLink,
} from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { useLoad } from 'app/request'
import { decimalToCents, isFastClick, useOneAtATime } from 'app/utils'
import { Box, Button, Text } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { tellAdvanceFailure } from '../actions'
import { DetailRow, Divider, Tip } from '../components/parts'
import { ADVANCE_INFO_TEXTS, type InfoText, TERMS_PAGE } from '../constants'
import { describeFee, formatAmount } from '../model'
import type { FeeQuote } from '../types'

/** Amounts are minor units. */
export interface ApplyFormProps {
  navigation: Navigation
  load?: PageLoad
  /** Undefined until it has loaded. `min` and `max` are both allowed. */
  offer: { min: number; max: number; dailyFeeRate?: number } | undefined
  rateInfo: InfoText
  getFee: (amount: number) => Promise<{ data?: FeeQuote }>
  /** Called at every press of the button, before any check. */
  onPress?: () => void
  /** Never runs twice at the same time. */
  submit: (amount: number) => Promise<unknown>
  /** Shows the reason of a failed `submit`. */
  onFailure?: (error: unknown) => void
  /** The fields for the collateral. */
  children: ReactNode
}

const TYPING_PAUSE = 200

/** The application for an advance on one plan or several: amount, fee and terms. */
export function ApplyForm(props: ApplyFormProps) {
  const { navigation, load, offer, rateInfo, getFee, onPress, submit, onFailure = tellAdvanceFailure, children } = props
  const { run, isRunning } = useOneAtATime()
  const [typed, setTyped] = useState('')
  const [wasRefused, setWasRefused] = useState(false)
  const [isAccepted, setIsAccepted] = useConsent([TERMS_PAGE])
  const { max = 0 } = offer ?? {}
  const min = Math.max(1, offer?.min ?? 0)
  const isOffered = max > 0 && max >= min
  const amount = decimalToCents(typed)
  const error = rangeError(typed || '0', min, max)
  const quote = useLoad(() => getFee(amount).then(({ data = {} }) => data), {
    key: amount,
    enabled: amount > 0,
    delay: TYPING_PAUSE,
    keepsFresh: true,
    // If the amount is outside the range, the field already shows an error.
    onFailure: failure => error || tellAdvanceFailure(failure),
  })
  const fee = describeFee(amount, { dailyFeeRate: offer?.dailyFeeRate, ...quote.data })

  const onAmountChange = (text: string) => {
    setTyped(text)
    setWasRefused(false)
  }

  const handleConfirm = () => {
    onPress?.()
    if (error) setWasRefused(true)
    else if (!isAccepted) RNBridge.showShortToast(ACCEPT_TC)
    // The fee has to be visible before an order.
    else if (!quote.data) void quote.reload()
    else if (!isFastClick()) run(() => submit(amount)).catch(onFailure)
  }

  const foot = (
    <PageFoot>
      <TermsBox checked={isAccepted} onChange={setIsAccepted}>
        {'I have read and agreed to the '}
        <TermsLink
          linkDescribe="Savings Advance Terms & Conditions"
          link={TERMS_PAGE}
          params={{ extra_title: 'Terms and Conditions' }}
        />
      </TermsBox>
      <Button block title="Confirm" disabled={isRunning} loading={quote.isLoading && !error} onPress={handleConfirm} />
    </PageFoot>
  )

  return (
    <SavingsPage navigation={navigation} title="Savings Advance" load={load} bottomView={isOffered && foot}>
      {isOffered ? (
        <>
          <FormCard marginTop="spacingX2">
            <Text variant="fontT3_M" color="colorTextMain" marginBottom="spacingX4">
              Advance Amount
            </Text>
            <AmountEntry
              accessibilityLabel="Advance Amount"
              placeholder={`${formatAmount(min)} - ${formatAmount(max)}`.replaceAll('₦', '')}
              value={typed}
              // The ordered amount must not change until the PIN page or the checkout opens.
              editable={!isRunning}
              error={wasRefused || amount > max ? error : undefined}
              onChangeText={onAmountChange}
            />
            <Box marginTop="spacingX6">{children}</Box>
          </FormCard>
          <FormCard marginBottom="spacingX6">
            <DetailRow label="Service Fee Daily Rate" value={fee.rate} info={rateInfo} />
            <DetailRow
              label="Service Fee per Day"
              value={quote.data ? fee.perDay : '--'}
              info={ADVANCE_INFO_TEXTS.serviceFee}
            />
            <DetailRow label="Paid into" value="Tillora" />
            <Divider />
            <Tip>Repay the full amount before your savings end.</Tip>
          </FormCard>
        </>
      ) : (
        offer && <EmptyPage title="No advance available" remark="These savings cannot back an advance at the moment." />
      )}
    </SavingsPage>
  )
}
