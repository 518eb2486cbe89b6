/*
 * Shows a confirm sheet where OK just closes it, while cancel closes it and then calls onTurnOff,
 * so turning off takes the secondary button.
 */
import { QBActionBar } from 'design-kit'
import { AutoRenewalIntro } from '../components/AutoRenewal'

interface Props {
  title: string
  visible: boolean
  onClose: () => void
  onTurnOff: () => void
}

/** Asks for confirmation before automatic payment is turned off. */
export const KeepItOnSheet = ({ onTurnOff, ...sheet }: Props) => (
  <QBActionBar
    {...sheet}
    actionType="confirm"
    content={<AutoRenewalIntro />}
    okText="Keep it on"
    cancelText="Turn off"
    onOK={sheet.onClose}
    onCancel={() => {
      // Closes before onTurnOff, so the caller's next step starts with the sheet already told to
      // go.
      sheet.onClose()
      onTurnOff()
    }}
  />
)
