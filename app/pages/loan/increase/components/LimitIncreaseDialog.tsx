/*
 * Shows a congratulation card for a raised credit limit. The caller opens it through `ref` and
 * hands over the amount or a ready sentence together with the callbacks. Either way of leaving
 * hides the card, and each runs its own callback, so a caller that must react to both has to pass
 * both.
 */
import { wholeNaira } from 'app/utils'
import { Box, px } from 'design-kit'
import { CardText, CardTitle, CentredCard } from '../../components/CentredCard'
import { LoanButton } from '../../components/LoanButton'
import { type DialogRef, useDialog } from '../../components/useDialog'
import { CreditPicture } from '../../creditNodes'

export interface LimitIncrease {
  /** In minor units. */
  limitAmount?: number
  /** Replaces the sentence with the amount. */
  text?: string
  onConfirm?: () => void
  /** Only called by the close mark and the back button. */
  onClose?: () => void
}

export function LimitIncreaseDialog({ ref }: { ref?: DialogRef<LimitIncrease> }) {
  const { visible, content, hide } = useDialog(ref)
  // There may be no content before the dialog is first shown, so the fields are then all
  // undefined.
  const { limitAmount, text, onConfirm, onClose } = content ?? {}

  function close() {
    hide()
    onClose?.()
  }

  // Runs the callback before hiding, the reverse of `close`, and leaves `onClose` alone.
  function confirm() {
    onConfirm?.()
    hide()
  }

  return (
    <CentredCard visible={visible} onClose={close}>
      <Box alignSelf="center" style={{ marginTop: px(-68) }}>
        <CreditPicture name="limit-increased" width={110} />
      </Box>
      <CardTitle>Congratulations!</CardTitle>
      <CardText>{text ?? `Your credit limit has been increased by ${wholeNaira(limitAmount)}`}</CardText>
      <LoanButton title="Confirm" style={{ marginTop: px(20) }} onPress={confirm} />
    </CentredCard>
  )
}
