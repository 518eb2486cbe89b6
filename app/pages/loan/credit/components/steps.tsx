import { CachedImageView, GridView } from 'app/components'
import { Box, px, Text, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'
import type { RouteInfo } from '../../api/applicationService'
import { CircularCountdown } from '../../components/CircularCountdown'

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

/** Shows the user how few steps there are. The first step opens by itself when the countdown ends. */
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
      <GridView
        data={shown}
        numColumns={shown.length > 3 ? Math.ceil(shown.length / 2) : shown.length}
        itemSpacing={{ horizontal: px(12), vertical: px(12) }}
        containerStyle={styles.grid}
        itemContainerStyle={[styles.step, { backgroundColor: colors.colorBackgroundGray }]}
        renderItem={({ routeName, iconUrlV2 }) => (
          <>
            <RouteNodeIcon iconUrl={iconUrlV2} />
            <Text variant="fontT2" color="colorTextMain" textAlign="center" marginTop="spacingX4">
              {routeName}
            </Text>
          </>
        )}
      />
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
  grid: { alignSelf: 'stretch', marginVertical: px(20) },
  step: { minHeight: px(80), padding: px(6), borderRadius: px(12) },
})
