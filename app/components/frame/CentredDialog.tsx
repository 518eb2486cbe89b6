import { Box, Modal, type ModalProps, px, Text, type TextProps } from 'design-kit'
import type { ComponentProps } from 'react'

interface CentredDialogProps extends ModalProps {
  /** Laid over the column that holds the children. */
  column?: ComponentProps<typeof Box>
}

/** A card in the middle of the screen, under the kit's header. Its children stand one above the other. */
export const CentredDialog = ({ children, column, bodyContainerStyle, ...modal }: CentredDialogProps) => (
  <Modal
    {...modal}
    position="center"
    bodyContainerStyle={[{ width: px(328), alignSelf: 'center', borderRadius: px(24) }, bodyContainerStyle]}
  >
    <Box paddingHorizontal="spacingX12" paddingBottom="spacingX12" gap="spacingX6" {...column}>
      {children}
    </Box>
  </Modal>
)

export const DialogTitle = (props: TextProps) => (
  <Text accessibilityRole="header" variant="fontT5" color="colorTextMain" textAlign="center" {...props} />
)

export const DialogText = (props: TextProps) => (
  <Text variant="fontT3" color="colorTextNormal" textAlign="center" {...props} />
)
