/*
 * Wraps the kit's modal as a centred card and gives its title and text their style. Props come
 * after the defaults, so a caller can override them, but a bodyContainerStyle replaces the whole
 * object, width and corners included.
 */
import { Box, Modal, type ModalProps, px, Text, type TextProps } from 'design-kit'

/** A card in the middle of the screen, under the kit's header. */
export const Dialog = ({ children, ...props }: ModalProps) => (
  <Modal
    position="center"
    bodyContainerStyle={{ width: px(328), alignSelf: 'center', borderRadius: px(24), overflow: 'hidden' }}
    {...props}
  >
    <Box paddingHorizontal="spacingX12" paddingBottom="spacingX12" gap="spacingX6">
      {children}
    </Box>
  </Modal>
)

export const DialogTitle = (props: TextProps) => (
  <Text variant="fontT5" color="colorTextMain" textAlign="center" {...props} />
)

export const DialogText = (props: TextProps) => (
  <Text variant="fontT3" color="colorTextNormal" textAlign="center" {...props} />
)
