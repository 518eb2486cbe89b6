import { DialogText } from 'app/components'
import { Button } from 'design-kit'
import { AmountTicket, CardDialog, type DialogProps } from './CardDialog'

/** Shows a coupon for the price of a card. */
export const CouponDialog = ({ couponAmount, ...dialog }: DialogProps & { couponAmount?: number }) => (
  <CardDialog {...dialog} title="Congratulations!">
    <DialogText>You Got VIP Only</DialogText>
    <AmountTicket amount={couponAmount} />
    <Button block title="Use Now" marginTop="spacingX4" onPress={dialog.onClose} />
  </CardDialog>
)
