/*
 * Maps the address status to a heading, an optional explanation and one or two buttons. A press
 * only reports the action's number through `onAction`; the parent decides what follows.
 */
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { MAIL_STATUS } from 'app/pages/security/identity/constants'
import { Box, Button, px, Text } from 'design-kit'

/** The possible actions for the address. */
const BIND = { label: 'Bind Email Address', type: 0 }
/**
 * The number is what `onAction` receives, and it is also the button's key, so it must differ
 * between the actions of a status.
 */
const CHANGE = { label: 'Change Email Address', type: 1 }
const VERIFY = { label: 'Verify', type: 2 }

/**
 * The order of the actions matters: the first becomes the primary button, later ones secondary
 * with a smaller gap. An unverified address thus shows Verify as primary and Change Email Address
 * below it.
 */
const STATUSES: Record<string, { title: string; description?: string; actions: (typeof BIND)[] }> = {
  [MAIL_STATUS.Unbound]: {
    title: 'Email Address',
    description:
      'You have not bound to email yet! Adding a current email to your Kovalo account can help you log in and receive notifications as well as reset your PIN easily',
    actions: [BIND],
  },
  [MAIL_STATUS.Verified]: { title: 'Your Email Address', actions: [CHANGE] },
  [MAIL_STATUS.Unverified]: { title: 'Your email has not been verified, do it now', actions: [VERIFY, CHANGE] },
}

/** The status of the member's e-mail address, and a button to change it. */
export function EmailStatus({ status = '', onAction }: { status?: string; onAction: (type: number) => void }) {
  const { primaryButtonStyle, secondaryButtonStyle, secondaryTextStyle } = useVeltoCashPrimaryColor()
  const shown = STATUSES[status]
  // A status that is missing or has no entry in the table shows nothing, not even a button.
  if (!shown) return null
  return (
    <Box paddingTop="spacingX12">
      <Text variant="fontT6" fontWeight="600" color="colorTextMain" textAlign="center">
        {shown.title}
      </Text>
      {shown.description && (
        <Text
          variant="fontT2"
          color="colorTextNormal"
          textAlign="center"
          marginTop="spacingX4"
          style={{ lineHeight: px(18) }}
        >
          {shown.description}
        </Text>
      )}
      {shown.actions.map(({ label, type }, index) => (
        <Button
          block
          key={type}
          title={label}
          type={index ? 'secondary' : 'primary'}
          marginTop={index ? 'spacingX6' : 'spacingX16'}
          style={index ? secondaryButtonStyle : primaryButtonStyle}
          textStyle={index > 0 && secondaryTextStyle}
          onPress={() => onAction(type)}
        />
      ))}
    </Box>
  )
}
