/*
 * Tells the member that the page is not available yet and that logging in again should bring it.
 * The only way on is the back arrow of the bar, which gets the navigation for this; there is no
 * retry button.
 */
import { NotFoundPicture } from 'app/assets/empty/pictures'
import type { Navigation } from 'app/bridge'
import { Box, px, Text, theme } from 'design-kit'
import { NavigatorBar } from '../frame/NavigatorBar'

/**
 * Read once when the module loads, not through `useTheme`, so a change of theme does not reach
 * this screen.
 */
const { colors } = theme.lightTheme

/**
 * `pageName` goes into the `testID` and is not shown to the member. `params` may be missing; the
 * id then ends in "undefined".
 */
type Props = { navigation: Navigation; route: { params?: { pageName?: string } } }

/** The screen for a name that this version of the layer does not know. Always light, like its back arrow. */
export default function NotFoundPage({ navigation, route }: Props) {
  return (
    <Box
      flex={1}
      testID={`not found: ${route.params?.pageName}`}
      style={{ backgroundColor: colors.colorBackgroundWhite }}
    >
      <NavigatorBar title="" navigation={navigation} />
      <Box alignItems="center" paddingHorizontal="spacingX8" style={{ marginTop: px(95) }}>
        <NotFoundPicture size={px(140)} />
        <Text textAlign="center" style={{ marginTop: px(8), fontSize: px(16), color: colors.colorTextMain }}>
          Refresh Required for New Feature Access
        </Text>
        <Text
          textAlign="center"
          style={{ marginTop: px(8), fontSize: px(14), lineHeight: px(22), color: colors.colorTextNormal }}
        >
          To access the new feature, an initial download is needed. Please exit the app and log in again to ensure the
          page loads correctly. After re-login, the page should be available for you to access.
        </Text>
      </Box>
    </Box>
  )
}
