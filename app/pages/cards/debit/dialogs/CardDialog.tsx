import { amountFormat } from 'app/utils'
import { Box, Modal, type ModalProps, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { ImageBackground } from 'react-native'
import { Figure } from '../components/parts'
import { cardPicture } from '../constants'

export interface DialogProps {
  visible: boolean
  onClose: () => void
}

type CardDialogProps = DialogProps & Pick<ModalProps, 'maskClosable' | 'headerContent' | 'children'> & { title: string }

/** The centred dialog of the card home. */
export function CardDialog({ title, children, ...modal }: CardDialogProps) {
  return (
    <Modal
      {...modal}
      position="center"
      animationType="fade"
      bodyContainerStyle={{ width: px(320), alignSelf: 'center', borderRadius: px(16) }}
    >
      <Box alignItems="center" gap="spacingX6" paddingHorizontal="spacingX10" paddingBottom="spacingX10">
        <Text accessibilityRole="header" variant="fontT5" color="colorTextMain" textAlign="center">
          {title}
        </Text>
        {children}
      </Box>
    </Modal>
  )
}

export const DialogText = ({ children }: { children: ReactNode }) => (
  <Text variant="fontT3" color="colorTextNormal" textAlign="center">
    {children}
  </Text>
)

/** A ticket with an amount in whole naira on it. */
export const AmountTicket = ({ amount }: { amount?: number }) => (
  <ImageBackground
    source={{ uri: cardPicture('coupon') }}
    style={{ width: px(224), height: px(96), alignItems: 'center', justifyContent: 'center' }}
  >
    <Figure size={34} color="colorTextWhite">
      <Figure size={22} color="colorTextWhite">
        ₦
      </Figure>
      {amountFormat(amount, 0)}
    </Figure>
  </ImageBackground>
)
