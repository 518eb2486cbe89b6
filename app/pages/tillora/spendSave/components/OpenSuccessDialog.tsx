import { ResultPicture } from 'app/components/savings'
import { Box, Button, Modal, px, Text } from 'design-kit'
import { useEffect } from 'react'
import { logPopupView } from '../analytics'

interface OpenSuccessDialogProps {
  visible: boolean
  setVisible: (visible: boolean) => void
  /** "20%" or "₦200". */
  amountDesc: string
}

/** Its view is logged when it is built: draw it only once the plan is on. */
export function OpenSuccessDialog({ visible, setVisible, amountDesc }: OpenSuccessDialogProps) {
  useEffect(() => {
    logPopupView('SpendSave_ActiveSucess_Popup_View')
  }, [])
  const close = () => setVisible(false)
  return (
    <Modal
      visible={visible}
      position="center"
      animationType="fade"
      maskClosable
      onClose={close}
      bodyContainerStyle={{ borderRadius: px(24), marginHorizontal: px(16) }}
    >
      <Box alignItems="center" gap="spacingX6" paddingHorizontal="spacingX12" paddingBottom="spacingX12">
        <ResultPicture name="success" size={44} />
        <Text accessibilityRole="header" variant="fontT5" color="colorTextMain">
          Spend & Save Activated!
        </Text>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center" lineHeight={px(20)}>
          {`Congratulations, your Spend & Save plan is now active! We will save ${amountDesc} of the amount spend after every transfer or payment you make. Welcome to effortless savings!`}
        </Text>
        <Button block title="Start" marginTop="spacingX2" style={{ height: px(44) }} onPress={close} />
      </Box>
    </Modal>
  )
}
