/*
 * Shows a help button that leads either to customer service or to a pop-up for phoning the agent's
 * BD. ServiceIcon holds the pop-up's visibility and passes it down with its setter, so the pop-up
 * keeps no state of its own. Both buttons of the pop-up hide it before they run their action.
 */
import { callSomeoneAction } from 'app/bridge/phone'
import { CentredDialog, DialogText, DialogTitle } from 'app/components'
import { getPhoneNumberWithoutCountryCode, unlessFastClick } from 'app/utils'
import { Button, Glyph, px } from 'design-kit'
import { useState } from 'react'
import { openCustomerService } from '../actions'
import { StorePicture, Tap } from './parts'

interface ContactProps {
  title?: string
  subTitle?: string
  confirmTitle?: string
  visible: boolean
  setVisible: (visible: boolean) => void
  /**
   * Runs after the pop-up is hidden by its close button. Leaving it out just closes.
   */
  closeAction?: () => void
  confirmAction?: () => void
}

/** The header of a pop-up that closes only with its own buttons, not with the mask or the back button. */
export const CloseHeader = ({ onPress }: { onPress: () => void }) => (
  <Tap accessibilityLabel="Close" onPress={onPress} style={{ alignSelf: 'flex-end', padding: px(12) }}>
    <Glyph name="close" size={20} />
  </Tap>
)

export function CustomContactBDPopView(props: ContactProps) {
  const { title, subTitle, confirmTitle, visible, setVisible, closeAction, confirmAction } = props
  // Builds a press handler from an optional action. Hiding comes first, so the pop-up is already
  // told to close when the action opens something else, such as the phone call.
  const closing = (action?: () => void) => () => {
    setVisible(false)
    action?.()
  }
  return (
    <CentredDialog visible={visible} maskClosable={false} header={<CloseHeader onPress={closing(closeAction)} />}>
      <DialogTitle>{title}</DialogTitle>
      <DialogText>{subTitle}</DialogText>
      <Button
        block
        title={confirmTitle}
        icon={<Glyph name="PhoneOutline" size={20} color="iconWhite" />}
        onPress={closing(confirmAction)}
      />
    </CentredDialog>
  )
}

interface ServiceIconProps {
  /** Contacts the agent's business developer instead of customer service. */
  isBD: boolean
  bdPhone?: string
  format: (local: string) => string
}

/** The help button at the right end of a bar. */
export function ServiceIcon({ isBD, bdPhone, format }: ServiceIconProps) {
  // Only the BD button sets this to true. For customer service the pop-up is mounted but stays
  // hidden.
  const [isAsking, setIsAsking] = useState(false)
  // The same stripped number is formatted for the button's text and passed unformatted to the
  // call, so what is shown and what is dialled cannot differ in their digits' source.
  const number = getPhoneNumberWithoutCountryCode(bdPhone)
  return (
    <>
      <Tap
        accessibilityLabel={isBD ? 'Contact BD' : 'Customer Service'}
        hitSlop={8}
        onPress={isBD ? () => setIsAsking(true) : unlessFastClick(openCustomerService)}
      >
        {isBD ? (
          <StorePicture name="bd-service" width={24} height={24} />
        ) : (
          <Glyph name="CustomerService" size={24} color="colorTextMain" />
        )}
      </Tap>
      <CustomContactBDPopView
        title="Contact your BD"
        subTitle="A step closer to earn up to ₦100,000 monthly"
        confirmTitle={format(number)}
        visible={isAsking}
        setVisible={setIsAsking}
        confirmAction={() => callSomeoneAction(number)}
      />
    </>
  )
}
