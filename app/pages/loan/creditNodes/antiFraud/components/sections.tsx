/*
 * Builds the two lower sections of the anti-fraud page: the grid of safety rules and the list of
 * official ways to get help. The grid only displays data, while the rows of the list act when
 * pressed. Both rows go through `Channel`, which drops quick repeated taps before it runs the
 * row's own action.
 */
import RNBridge, { getSignedInUser } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { isFastClick } from 'app/utils'
import { Box, Flex, IconFont, px, Text } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { COLORS, GOLDEN_RULES, VELTO_HOTLINE } from '../constants'

/**
 * The header role lets screen reader users jump from section to section.
 */
const Heading = ({ children }: { children: string }) => (
  <Text
    accessibilityRole="header"
    variant="fontT4_M"
    color="colorTextMain"
    marginTop="spacingX10"
    marginBottom="spacingX6"
  >
    {children}
  </Text>
)

/**
 * Two cards of 48.5% fill a row and leave 3% between them, so a third wraps to the next row. The
 * heading states the number of rules in words of its own and has to change together with
 * `GOLDEN_RULES`.
 */
export function GoldenRulesGrid() {
  const accent = useLoanAccent()
  return (
    <>
      <Heading>4 Golden Safety Rules</Heading>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" rowGap="spacingX5">
        {GOLDEN_RULES.map(({ title, subtitle, icon }) => (
          <Box
            key={title}
            width="48.5%"
            backgroundColor="white"
            borderRadius="borderRadiusX8"
            padding="spacingX6"
            gap="spacingX2"
          >
            <IconFont name={icon} size={px(20)} color={accent} />
            <Text variant="fontT3_M" color="colorTextMain">
              {title}
            </Text>
            <Text variant="fontT2" style={{ color: COLORS.textSub }}>
              {subtitle}
            </Text>
          </Box>
        ))}
      </Box>
    </>
  )
}

/**
 * `onPress` runs only when `isFastClick` returns false, so a double tap does not start two calls
 * or open two pages.
 */
function Channel({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) {
  const accent = useLoanAccent()
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => isFastClick() || onPress()}>
      <Flex gap="spacingX4" paddingVertical="spacingX8">
        <IconFont name={icon} size={px(20)} color={accent} />
        <Text variant="fontT2" color="colorTextMain" flex={1}>
          {label}
        </Text>
        <IconFont name="right" size={px(16)} color={COLORS.textSub} />
      </Flex>
    </TouchableOpacity>
  )
}

/**
 * The user is read at the moment of the tap, not while rendering, so a sign-in made while the page
 * is open counts. Without a `memberId` the tap leads to the login page, and nothing here goes on
 * to customer service afterwards.
 */
const openCustomerService = () =>
  getSignedInUser().memberId ? pageToWebView('/customer-service/homePage') : RNBridge.navigateToPage('setting/login')

/**
 * The phone row and its divider appear or vanish together. The `!!` turns a missing hotline into
 * false, which renders nothing, whereas a bare string outside a `Text` is an error in React
 * Native.
 */
export const OfficialHotlineList = () => (
  <>
    <Heading>Official Hotline</Heading>
    <Box backgroundColor="white" borderRadius="borderRadiusX8" paddingHorizontal="spacingX8">
      {!!VELTO_HOTLINE && (
        <>
          <Channel
            icon="PhoneOutline"
            label={`${VELTO_HOTLINE} (VeltoBank)`}
            onPress={() => RNBridge.callPhone(VELTO_HOTLINE)}
          />
          <Box height={1} style={{ backgroundColor: COLORS.divider }} />
        </>
      )}
      <Channel icon="CustomerService" label="Customers Service" onPress={openCustomerService} />
    </Box>
  </>
)
