/*
 * Confirms that the plan is on and names how much is saved after each payment; the button and the
 * dialog's own closing both end in the same `close`.
 */
import { CentredDialog, DialogText, DialogTitle, ResultPicture } from 'app/components'
import { Button, px } from 'design-kit'
import { useEffect } from 'react'
import { logPopupView } from '../analytics'

interface OpenSuccessDialogProps {
  visible: boolean
  /**
   * Called with false only; opening the dialog is up to the owner.
   */
  setVisible: (visible: boolean) => void
  /** "20%" or "₦200". */
  amountDesc: string
}

/** Reports its page view on mount, so only render it when the plan is on. */
export function OpenSuccessDialog({ visible, setVisible, amountDesc }: OpenSuccessDialogProps) {
  // The effect does not look at `visible`: mounting the dialog hidden already counts as a view,
  // and showing it again without a new mount logs nothing more.
  useEffect(() => {
    logPopupView('SpendSave_ActiveSucess_Popup_View')
  }, [])
  const close = () => setVisible(false)
  return (
    <CentredDialog
      visible={visible}
      animationType="fade"
      maskClosable
      onClose={close}
      column={{ alignItems: 'center' }}
    >
      <ResultPicture name="success" size={44} />
      <DialogTitle>Spend & Save Activated!</DialogTitle>
      <DialogText lineHeight={px(20)}>
        {`Congratulations, your Spend & Save plan is now active! We will save ${amountDesc} of the amount spend after every transfer or payment you make. Welcome to effortless savings!`}
      </DialogText>
      <Button block title="Start" marginTop="spacingX2" style={{ height: px(44) }} onPress={close} />
    </CentredDialog>
  )
}
