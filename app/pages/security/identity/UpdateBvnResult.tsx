/*
 * Confirms that the member's BVN details were updated and lists the new values from the route's
 * parameters. It loads nothing itself. All ways out, the header's back button, the system's back
 * action and the Complete button, leave through `RNBridge.exit` instead of returning to the update
 * form.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { Card } from 'app/components'
import { isFastClick, mediumFont } from 'app/utils'
import { Box, Button, IconFont, px, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { Details } from '../components/Details'
import { SecurityPage } from '../components/SecurityPage'

/** Tells the host's pages that the member's details have changed. */
const MEMBER_CHANGED = 4

type Props = {
  navigation: Navigation
  route: { params?: { fullName?: string; gendar?: string; birth?: string; bvn?: string } }
}

export default function UpdateBvnResult({ navigation, route }: Props) {
  const { colors } = useTheme()
  // The key `gendar` is spelled the same way by the screen that navigates here, so it can only be
  // renamed in both places at once. Missing parameters leave the values undefined.
  const { fullName, gendar, birth, bvn } = route.params ?? {}

  useEffect(() => RNBridge.setIOSStatusBarStyle(false), [])
  // Sends the system's back action to the same exit as the header's button.
  useBackHandler(navigation, RNBridge.exit)

  const complete = () => {
    if (isFastClick()) return
    // Posted before `exit`, so that the event goes out while this screen is still open. Leaving
    // with the back button does not post it.
    RNBridge.postEventBus({ eventType: MEMBER_CHANGED })
    RNBridge.exit()
  }

  return (
    <SecurityPage onBack={RNBridge.exit} foot={<Button block title="Complete" onPress={complete} />}>
      <Box alignItems="center" gap="spacingX6" marginVertical="spacingX12">
        <IconFont name="SelectedFill" size={px(40)} color={colors.colorSuccess} />
        <Text color="colorTextMain" style={mediumFont(px(18))}>
          Successful
        </Text>
      </Box>
      <Card gap="spacingX8">
        <Text variant="fontT4_M" color="colorTextMain">
          Updated Account Information
        </Text>
        <Details values={{ BVN: bvn, 'Full Name': fullName, Gender: gendar, 'Day of Birth': birth }} />
      </Card>
    </SecurityPage>
  )
}
