/*
 * Lets a member end a target early. A preview of the payout is loaded and shown, and the button
 * stays disabled until it names a payable amount and a reason is chosen. A press hands
 * `breakTarget` to the checkout hook: it opens a Tillora account first for a newcomer, creates the
 * withdrawal order and returns its number together with the function that opens the checkout. The
 * result then replaces this page.
 */
import type { Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { Card } from 'app/components'
import {
  FormField,
  openTilloraFirst,
  openWithdrawalCheckout,
  usePricedDay,
  useTilloraNewcomer,
} from 'app/components/savings'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { getAmountWithCurrency, isFastClick, nn_int, numberFont } from 'app/utils'
import { Box, Button, IconFont, Modal, px, QBActionSheet, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { FormPage } from '../components/FormPage'
import { Line, TextBox } from '../components/parts'
import { BREAK_PAYOUT } from '../constants'
import { logElementClick } from '../events'
import { createWithdrawOrder, getBreakPreview } from '../service'
import type { BreakPreview } from '../types'

// UNCONFIRMED(operations): the reasons.
const REASONS = [
  'I have an emergency',
  'I have reached my goal early',
  'I want to start another target',
  'I found a better interest rate',
  'Other reasons',
]

interface Props {
  navigation: Navigation
  route: { params?: { tsId?: string } }
}

/** Ends a target early: what that pays and costs, the reason, then the checkout. */
export default function TargetSavingTargetBreak({ navigation, route }: Props) {
  // Without an id the preview isn't requested, so `payable` stays undefined and the button
  // disabled.
  const tsId = route.params?.tsId ?? ''
  const [reason, setReason] = useState('')
  const [details, setDetails] = useState('')
  const [isChoosing, setIsChoosing] = useState(false)
  // Serves both outcomes of a load, so the view is logged even if the preview fails, but not again
  // while data is already there. It may name `preview` before its declaration because it runs only
  // as a callback.
  const logView = () => void (preview.data || logScreenView('TargetSavings_BreakPage_View', 'event_type'))
  // The day is part of the load's key, so another day asks for a new preview. `hasPassed` covers
  // the press itself, when the amounts on screen may still be those of the day before.
  const { day, hasPassed } = usePricedDay()
  const preview = useLoad(() => getBreakPreview({ tsId }).then(dataOf), {
    // An unpaid advance costs more each day.
    key: [tsId, day],
    enabled: !!tsId,
    keepsFresh: true,
    onData: logView,
    onFailure: logView,
  })
  const newcomer = useTilloraNewcomer()
  const { pay } = useCheckout({
    // The result replaces this form. After leaving the checkout, the member finds the form unchanged.
    onReturn: () => {},
    onResult: ({ orderNo }) =>
      navigation.replace('TargetSavingTransResult', { transType: BREAK_PAYOUT.transType, orderId: orderNo }),
  })
  const payable = preview.data?.paymentAmount

  // Gives undefined if the newcomer doesn't finish opening the account, which ends the break
  // quietly and without an order.
  const placeOrder = async (isNewcomer: boolean) => {
    if (isNewcomer) {
      if (!(await openTilloraFirst())) return undefined
      // Noted before the order is requested, so that the member no longer counts as a newcomer
      // even if that request fails.
      newcomer.setData(false)
    }
    // Details of nothing but spaces are left out: "  " is trimmed to an empty text and sent as
    // undefined.
    return createWithdrawOrder({ tsId, breakReason: reason, breakAdditionalDetails: details.trim() || undefined })
  }

  // The newcomer question comes before the blocking loader, which covers opening the account and
  // creating the order. A rejection in either step skips the rest, so the preview is not doubted
  // and no checkout is described.
  const breakTarget = async () => {
    const isNewcomer = await newcomer.ask()
    const reply = await withBlockingLoader(() => placeOrder(isNewcomer))
    if (!reply) return
    preview.doubt()
    return {
      orderNo: reply.data?.orderId,
      // `payable` belongs to the render in which the button was pressed. The checkout therefore
      // gets the amount that the member saw, even if the preview reloads in the meantime. It may
      // be a number or a text, hence the conversion.
      open: (orderNo: string) => openWithdrawalCheckout({ amount: nn_int(payable), orderNo, ...BREAK_PAYOUT }),
    }
  }

  // The click is logged before the checks, so ignored presses count too. The day is checked first:
  // once it has passed, nothing is ordered at an outdated amount. A quick second press must not
  // create a second order.
  const onPress = () => {
    logElementClick({ screen_name: 'BreakPage_Break_Click' })
    if (!hasPassed() && !isFastClick()) pay(breakTarget).catch(toastFailure)
  }

  return (
    <FormPage
      title="Break Target"
      loading={preview.isLoading}
      button={{ title: 'Break Target', disabled: payable === undefined || !reason, onPress }}
    >
      <Summary preview={preview.data} />
      {preview.hasFailed && (
        <Button type="text" title="Loading failed. Retry" style={{ alignSelf: 'center' }} onPress={preview.reload} />
      )}
      <FormField
        label={
          <Text variant="fontT3" color="colorTextMain">
            Reasons for Breaking
            <Text color="colorError">*</Text>
          </Text>
        }
        accessibilityLabel="Reasons for Breaking"
        placeholder="Please select"
        value={reason}
        addonInputAfter={<IconFont name="down" size={px(18)} />}
        onPress={() => setIsChoosing(true)}
      />
      {!!reason && <TextBox placeholder="Tell us more (optional)" value={details} onChange={setDetails} />}
      <QBActionSheet
        visible={isChoosing}
        title="Why are you breaking this target?"
        items={REASONS.map(text => ({ text }))}
        onPress={({ text }) => setReason(text)}
        onCancel={() => setIsChoosing(false)}
      />
    </FormPage>
  )
}

/**
 * Explains the repayment line of `Summary`, whose card splits the same amount into principal and
 * fee.
 */
const explainRepayment = () =>
  Modal.alert({
    title: 'Savings Advance Repayment',
    content:
      'Savings Advance Repayment includes the Advance Amount and Total Service Fee.\n\nTotal Service Fee = Advance Amount × Number of Days Used × Daily Rate',
    okText: 'Confirm',
  })

/**
 * The repayment rows appear only if the break repays an advance; a missing amount counts as 0 and
 * hides them. With a principal of 500000 and a fee of 15000 in minor units, the row shows the sum,
 * 515000, and the card below it the two parts.
 */
function Summary({ preview }: { preview?: BreakPreview }) {
  const { colors } = useTheme()
  // Dashes stand for a preview that hasn't arrived, so that the rows keep their place and no
  // amount is mistaken for zero.
  const amountOf = (field: keyof BreakPreview) => (preview ? getAmountWithCurrency(preview[field]) : '--')
  return (
    <Box>
      <Text
        color="colorPrimary"
        numberOfLines={1}
        adjustsFontSizeToFit
        marginVertical="spacingX8"
        style={numberFont(px(32), undefined, 'center')}
      >
        {amountOf('originalAmount')}
      </Text>
      <Line label="Paid Into" value="Tillora" />
      <Line label="Breaking Fee" value={amountOf('penaltyInterest')} />
      {(preview?.advanceRepayAmount ?? 0) > 0 && (
        <>
          <TouchableOpacity accessibilityRole="button" onPress={explainRepayment}>
            <Line label="Savings Advance Repayment" value={amountOf('advanceRepayAmount')}>
              <IconFont name="questionCircle" size={px(14)} color={colors.colorTextAssist} />
            </Line>
          </TouchableOpacity>
          <Card
            backgroundColor="colorBackgroundGray"
            paddingHorizontal="spacingX6"
            paddingVertical="spacingX2"
            marginBottom="spacingX2"
          >
            <Line label="Advance Amount" value={amountOf('advanceRepayPrincipal')} />
            <Line label="Total Service Fee" value={amountOf('advanceRepayInterest')} />
          </Card>
        </>
      )}
      <Line label="Total Payable" value={amountOf('paymentAmount')} />
    </Box>
  )
}
