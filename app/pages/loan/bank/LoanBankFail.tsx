/*
 * Shows the page where a failed pass through the bank's gate ends. The route params choose between
 * two wordings, a connection problem or a declined authorization. The navigator bar, the
 * registered back handler and the button all run the same `leave`, so every one of them leads to
 * the app's home. On iOS the pop gesture is off while the page has focus.
 */
import { useIsFocused } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { setPopGesture } from 'app/bridge/commands'
import { isFastClick, usePageContainer } from 'app/utils'
import { Box, Button, IconFont, isIOS, PageContainer, px, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { useVeltoCashPrimaryColor } from '../brand'
import { type GateParams, navigateBackToAppHome } from './gateNavigation'

const WORDINGS = {
  network: { title: 'Network Error', message: 'Please check your connection and try again.' },
  authorization: {
    title: 'Authorization Failed',
    message: 'You have declined the authorization or did not complete it.',
  },
}

/**
 * The flag may arrive as `true`, 1 or "1", since `Number("1") === 1`. Unless `failReason` is
 * "agreedQuery", other values, such as the text "true", which becomes NaN, give the authorization
 * wording, and so do absent params.
 */
const wordingOf = ({ failReason, network }: GateParams = {}) =>
  failReason === 'agreedQuery' || network === true || Number(network) === 1 ? WORDINGS.network : WORDINGS.authorization

const switchPopGesture = (isEnabled: boolean) => {
  RNBridge.nativeBridge(setPopGesture(isEnabled)).catch(() => {})
}

/** The end of a visit that the partner bank's gate did not let in: the only way on is the app's home. */
export default function LoanBankFail({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: GateParams }
}) {
  const { colors, theme } = useTheme()
  const { getNavigatorBarStyle } = usePageContainer()
  const { primaryColor, secondaryButtonStyle } = useVeltoCashPrimaryColor()
  const isFocused = useIsFocused()
  const { title, message } = wordingOf(route.params)

  const leave = () => {
    if (!isFastClick()) navigateBackToAppHome(navigation)
  }

  // Registered once per mount, so the handler keeps the `leave` of the first render. `leave` must
  // therefore not come to depend on state.
  useEffect(() => registerBackHandler(navigation, leave), [])

  // The cleanup runs on a loss of focus as well as on unmount, so the next screen has its gesture
  // back.
  useEffect(() => {
    if (!isIOS() || !isFocused) return
    switchPopGesture(false)
    return () => switchPopGesture(true)
  }, [isFocused])

  return (
    <PageContainer
      statusBar={{
        barStyle: theme === 'dark' ? 'light-content' : 'dark-content',
        backgroundColor: colors.colorBackgroundWhite,
      }}
      navigatorBar={{ title: '', onBack: leave, style: getNavigatorBarStyle() }}
    >
      <Box flex={1} alignItems="center" paddingHorizontal="spacingX8" paddingTop="spacingX24">
        <IconFont name="warningFilled" size={px(48)} color={colors.colorFigmaError} />
        <Text variant="fontT5" fontWeight="500" color="colorTextMain" marginTop="spacingX8">
          {title}
        </Text>
        <Text variant="fontT3" color="colorTextMain" textAlign="center" marginTop="spacingX4" marginBottom="spacingX16">
          {message}
        </Text>
        <Button
          block
          type="secondary"
          title="Back to Home"
          style={secondaryButtonStyle}
          textStyle={{ color: primaryColor }}
          onPress={leave}
        />
      </Box>
    </PageContainer>
  )
}
