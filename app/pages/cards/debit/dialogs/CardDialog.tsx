/*
 * Gives the centred dialogs their shared width, padding and title, and draws the ticket that shows
 * an amount. A dialog keeps no state of its own here: `visible` and `onClose` pass straight
 * through to CentredDialog. DialogProps is also the base for the props of the bottom sheets.
 */
import { CentredDialog, DialogTitle, Figure } from 'app/components'
import { amountFormat } from 'app/utils'
import { Box, type ModalProps, px } from 'design-kit'
import { Image, StyleSheet } from 'react-native'
import { cardPicture } from '../constants'

export interface DialogProps {
  /**
   * The parent owns this; a dialog can only ask to be hidden, through `onClose`.
   */
  visible: boolean
  onClose: () => void
}

type CardDialogProps = DialogProps & Pick<ModalProps, 'maskClosable' | 'headerContent' | 'children'> & { title: string }

/** The centred dialog of the card home. */
export function CardDialog({ title, children, ...modal }: CardDialogProps) {
  // `modal` is spread first, so the animation, width and padding set after it win.
  return (
    <CentredDialog
      {...modal}
      animationType="fade"
      bodyContainerStyle={{ width: px(320), borderRadius: px(16) }}
      column={{ alignItems: 'center', paddingHorizontal: 'spacingX10', paddingBottom: 'spacingX10' }}
    >
      <DialogTitle>{title}</DialogTitle>
      {children}
    </CentredDialog>
  )
}

/** A ticket with an amount in whole naira on it. */
export const AmountTicket = ({ amount }: { amount?: number }) => (
  <Box width={px(224)} height={px(96)} alignItems="center" justifyContent="center">
    <Image source={{ uri: cardPicture('coupon') }} style={StyleSheet.absoluteFill} />
    <Figure size={34} color="colorTextWhite">
      <Figure size={22} color="colorTextWhite">
        ₦
      </Figure>
      {amountFormat(amount, 0)}
    </Figure>
  </Box>
)
