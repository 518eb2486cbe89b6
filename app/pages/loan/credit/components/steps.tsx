import { CachedImageView } from 'app/components'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'
import { CircularCountdown } from '../../components/CircularCountdown'
import type { RouteInfo } from '../../service'

/** The icon of one step; a grey disc when it has none. */
export function RouteNodeIcon({ iconUrl }: { iconUrl?: string }) {
  const { colors } = useTheme()
  return iconUrl ? (
    <CachedImageView
      source={{ uri: iconUrl }}
      resizeMode="contain"
      style={[styles.icon, { tintColor: colors.colorTextMain }]}
    />
  ) : (
    <Box style={styles.icon} borderRadius="borderRadiusX12" backgroundColor="colorBackgroundGray" />
  )
}

const COUNTDOWN_SECONDS = 3

/** How few steps there are. The first one opens by itself when the countdown ends. */
export function StepPreview({ steps, onFinish }: { steps: RouteInfo[]; onFinish: () => void }) {
  const { colors, theme } = useTheme()
  const shown = steps.filter(({ iconUrlV2, routeName }) => iconUrlV2 && routeName)
  return (
    <Box alignItems="center">
      <Text color="colorTextMain" style={styles.headline}>
        Only{' '}
        <Text style={[styles.headline, { color: colors.colorVeltoCashPrimary }]}>
          {shown.length} {shown.length > 1 ? 'steps' : 'step'}
        </Text>
      </Text>
      <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX2">
        to obtain a credit limit
      </Text>
      <Flex alignItems="stretch" alignSelf="stretch" gap="spacingX6" marginVertical="spacingX10">
        {shown.map(({ routeId, routeName, iconUrlV2 }) => (
          <Flex.Item
            key={routeId}
            alignItems="center"
            justifyContent="center"
            gap="spacingX4"
            padding="spacingX3"
            borderRadius="borderRadiusX6"
            backgroundColor="colorBackgroundGray"
            style={styles.step}
          >
            <RouteNodeIcon iconUrl={iconUrlV2} />
            <Text variant="fontT2" color="colorTextMain" textAlign="center">
              {routeName}
            </Text>
          </Flex.Item>
        ))}
      </Flex>
      <CircularCountdown
        duration={COUNTDOWN_SECONDS}
        size={40}
        strokeWidth={1.5}
        fontSize={12}
        showUnit={false}
        color={colors.colorVeltoCashPrimary}
        backgroundColor={theme === 'dark' ? '#292929' : '#F2F2F2'}
        onFinish={onFinish}
      />
    </Box>
  )
}

const styles = StyleSheet.create({
  icon: { width: px(24), height: px(24) },
  headline: { fontSize: px(24), fontWeight: '500' },
  step: { minHeight: px(80) },
})
