import { DialogText } from 'app/components'
import { DAY } from 'app/utils'
import { Button } from 'design-kit'
import { useState } from 'react'
import { CountDown } from '../components/CountDown'
import { Note } from '../components/parts'
import { AmountTicket, CardDialog, type DialogProps } from './CardDialog'

interface RetainDialogProps extends DialogProps {
  onLeave: () => void
  /** Shows the credit on offer; otherwise the coupon. */
  hasCredit: boolean
  couponAmount?: number
  couponExpireTime?: number
  creditLimitAmount?: number
}

/** Counts down the last days of a coupon: the clock has room for 99 hours. */
function CouponClock({ endsAt = 0 }: { endsAt?: number }) {
  const [left] = useState(() => endsAt - Date.now())
  if (left <= 0 || left > 4 * DAY) return null
  return (
    <>
      <Note>It expires in</Note>
      <CountDown totalSeconds={left / 1000} />
    </>
  )
}

/** Reminds members who leave without applying of what a card offers. */
export function RetainDialog(props: RetainDialogProps) {
  const { visible, onClose, onLeave, hasCredit, couponAmount, couponExpireTime, creditLimitAmount } = props
  const amount = hasCredit ? creditLimitAmount : couponAmount
  const credit = `Get a card and apply for VeltoPay credit${amount ? ' of up to' : '.'}`
  return (
    <CardDialog visible={visible} title="Before you go" onClose={onClose}>
      <DialogText>{hasCredit ? credit : 'You have a coupon for your Kovalo card.'}</DialogText>
      {!!amount && <AmountTicket amount={amount} />}
      {!hasCredit && <CouponClock endsAt={couponExpireTime} />}
      <Button block title="Continue Applying" marginTop="spacingX4" onPress={onClose} />
      <Button block type="text" title="Leave" onPress={onLeave} />
    </CardDialog>
  )
}
