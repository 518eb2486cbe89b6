/*
 * Asks applicants to agree that their bank is asked about their account, as one step of a credit
 * application. The shared `CreditStepPage` gets the navigation, the step's name and the texts, and
 * this component adds the tick box. The tick is the one piece of state here, and it reaches the
 * frame as `isDone`.
 */
import type { Navigation } from 'app/bridge'
import { Box, IconFont, px, Text } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { useVeltoCashPrimaryColor } from '../brand'
import { CreditStepPage } from '../components/CreditStepPage'

/** The step in which applicants let their bank confirm their account. */
export default function BankAuth({
  navigation,
}: {
  navigation: Navigation
  route: { params?: { isUseAlone?: boolean; scene?: string } }
}) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  // Starts unticked on each mount, so consent is given anew when the step is opened again. A
  // second press takes it back, and `isDone` follows.
  const [isAccepted, setIsAccepted] = useState(false)
  return (
    <CreditStepPage
      navigation={navigation}
      name="BankAuth"
      title="Bank Authorization"
      text="With your consent, your bank confirms that your account is in your name. Your password stays with you."
      isDone={isAccepted}
    >
      <Box alignItems="center" paddingVertical="spacingX12">
        <IconFont name="Security" size={px(72)} color={primaryColor} />
      </Box>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isAccepted }}
        activeOpacity={0.6}
        hitSlop={14}
        style={{ flexDirection: 'row' }}
        onPress={() => setIsAccepted(!isAccepted)}
      >
        <IconFont name={isAccepted ? 'checkboxFilled' : 'unselected'} size={px(18)} color={primaryColor} />
        <Text variant="fontT2" color="colorTextNormal" flex={1} marginLeft="spacingX4">
          I agree that Kovalo asks my bank to confirm my account.
        </Text>
      </TouchableOpacity>
    </CreditStepPage>
  )
}
