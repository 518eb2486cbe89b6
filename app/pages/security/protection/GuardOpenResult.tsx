/*
 * Shows a success message after a protection was turned on and hands control back to the page that
 * opened it. Title, content and callback come from the route, but are used only together and only
 * if the callback is a function.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { staticFile } from 'app/constants'
import { mediumFont } from 'app/utils'
import { Box, Button, px, Text } from 'design-kit'
import { SecurityPage } from '../components/SecurityPage'
import { SecurityPicture } from '../components/SecurityPicture'
import { NIGHT_TURNED_ON } from './constants'

type Props = { navigation: Navigation; route: { params: { title?: string; content?: string; callback: () => void } } }

export default function GuardOpenResult({ navigation, route }: Props) {
  // Only our own pages pass a function. Nobody else can put words here, with a link for example.
  const isOwn = typeof route.params?.callback === 'function'
  // An empty object makes both defaults apply and leaves callback undefined. A caller that passes
  // just a callback gets the night protection wording.
  const { title = 'Turned on Successful', content = NIGHT_TURNED_ON, callback } = isOwn ? route.params : {}
  const complete = () => {
    // A second tap during the closing animation finds the page out of focus, so neither the pop
    // nor the callback happens twice.
    if (!navigation.isFocused()) return
    RNBridge.pop(navigation)
    callback?.()
  }
  return (
    <SecurityPage ground="colorBackgroundWhite">
      <Box alignItems="center" gap="spacingX6" marginVertical="spacingX20">
        <SecurityPicture uri={staticFile('security/status/success.png')} size={60} />
        <Text color="colorTextMain" style={mediumFont(px(18), undefined, 'center')}>
          {title}
        </Text>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center" lineHeight={px(20)}>
          {content}
        </Text>
      </Box>
      <Button block title="Complete" onPress={complete} />
    </SecurityPage>
  )
}
