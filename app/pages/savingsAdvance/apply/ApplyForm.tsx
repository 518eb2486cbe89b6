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
import { dataOf, type ResponseEnvelope, useLoad } from 'app/request'
import { decimalToCents, isFastClick, useOneAtATime } from 'app/utils'
import { Box, Button, Text } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { tellAdvanceFailure } from '../actions'
import { DetailRow, Divider, Tip } from '../components/parts'
import { ADVANCE_INFO_TEXTS, type InfoText, TERMS_PAGE } from '../constants'
import { formatAmount, formatKnownAmount, formatRate } from '../model'
import type { FeeQuote } from '../types'

/** Amounts are minor units. */
export interface ApplyFormProps {
  navigation: Navigation
  load?: PageLoad
  /** Nothing until it was read. Both bounds are allowed. */
  offer: { min: number; max: number; dailyFeeRate?: number } | undefined
  rateInfo: InfoText
  getFee: (amount: number) => Promise<ResponseEnvelope<FeeQuote>>
  /** What the fee depends on beside the amount. */
  pledged?: unknown
  /** Every press of the button, before any check. */
  onPress?: () => void
  /** Runs once at a time. */
  submit: (amount: number) => Promise<unknown>
  /** Tells why it failed. */
  onFailure?: (error: unknown) => void
  /** The collateral. */
  children: ReactNode
}

const TYPING_PAUSE = 200

/** The application for an advance, against one plan or several: amount, fee and terms. */
export function ApplyForm(props: ApplyFormProps) {
  const {
    navigation,
    load,
    offer,
    rateInfo,
    getFee,
    pledged,
    onPress,
    submit,
    onFailure = tellAdvanceFailure,
    children,
  } = props
  const { run, isRunning } = useOneAtATime()
  const [typed, setTyped] = useState('')
  const [wasRefused, setWasRefused] = useState(false)
  const [isAccepted, setIsAccepted] = useConsent([TERMS_PAGE])
  const { max = 0 } = offer ?? {}
  const min = Math.max(1, offer?.min ?? 0)
  const isOffered = max > 0 && max >= min
  const amount = decimalToCents(typed)
  const error = rangeError(typed || '0', min, max)
  const quote = useLoad(() => getFee(amount).then(dataOf), {
    key: [amount, pledged],
    enabled: amount > 0,
    delay: TYPING_PAUSE,
    keepsFresh: true,
    // Outside the bounds the field says what is wrong.
    onFailure: failure => error || tellAdvanceFailure(failure),
  })

  const onAmountChange = (text: string) => {
    setTyped(text)
    setWasRefused(false)
  }

  const handleConfirm = () => {
    onPress?.()
    if (error) setWasRefused(true)
    else if (!isAccepted) RNBridge.showShortToast(ACCEPT_TC)
    // Nobody takes an advance before its fee shows.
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
              // What is ordered stays on the form while the PIN page or the checkout comes.
              editable={!isRunning}
              error={wasRefused || amount > max ? error : undefined}
              onChangeText={onAmountChange}
            />
            <Box marginTop="spacingX6">{children}</Box>
          </FormCard>
          <FormCard marginBottom="spacingX6">
            <DetailRow
              label="Service Fee Daily Rate"
              value={formatRate(quote.data?.dailyFeeRate ?? offer?.dailyFeeRate)}
              info={rateInfo}
            />
            <DetailRow
              label="Service Fee per Day"
              value={formatKnownAmount(quote.data?.serviceFee)}
              info={ADVANCE_INFO_TEXTS.serviceFee}
            />
            <DetailRow label="Paid into" value="Tillora" />
            <Divider />
            <Tip>Your savings keep earning interest. Repay in one go at any time before maturity.</Tip>
          </FormCard>
        </>
      ) : (
        offer && <EmptyPage title="No advance available" remark="These savings cannot back an advance at the moment." />
      )}
    </SavingsPage>
  )
}
