import { VeltoMark } from 'app/assets/loan/logos'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { RouteInfo } from '../../api/applicationService'
import { RouteNodeIcon } from './steps'

/** Asks the user to link their account to a loan account that is already open, and lists the steps. */
export function VerifyAccount({ steps }: { steps: RouteInfo[] }) {
  const { colors } = useTheme()
  return (
    <Box>
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" textAlign="center">
        Verify Loan Account
      </Text>
      <Flex
        justifyContent="center"
        gap="spacingX8"
        marginVertical="spacingX8"
        borderRadius="borderRadiusX6"
        backgroundColor="colorBackgroundGray"
        style={{ height: px(55) }}
      >
        <IconFont name="Logo" size={px(32)} color={colors.colorPrimary} />
        <IconFont name="Exchange" size={px(16)} color={colors.colorTextAssist} />
        <VeltoMark size={px(32)} />
      </Flex>
      <Text variant="fontT2" color="colorTextNormal">
        Your credit account has been opened. Please verify your identity and quickly link to experience the loan
        service.
      </Text>
      <Text variant="fontT3_M" color="colorTextMain" marginTop="spacingX8">
        Verify your Kovalo Account by:
      </Text>
      {steps.map(({ routeId, routeName, iconUrlV2 }) => (
        <Flex key={routeId} gap="spacingX4" style={{ marginTop: px(15) }}>
          <RouteNodeIcon iconUrl={iconUrlV2} />
          <Flex.Item>
            <Text variant="fontT3" color="colorTextMain">
              {routeName}
            </Text>
          </Flex.Item>
        </Flex>
      ))}
    </Box>
  )
}
