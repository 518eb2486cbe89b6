/*
 * Renders one of two full-page messages, chosen by a single flag: a general failure with a Retry
 * button, or a missing connection with a way into the device settings and a Refresh link. The view
 * keeps no state and loads nothing. Both retry controls only call the parent's `onRetry`, so the
 * parent decides when this view gives way to content again.
 */
import { NoNetworkPicture } from 'app/assets/empty/pictures'
import { Box, Button, IconFont, Text, useTheme } from 'design-kit'
import { Linking, StyleSheet, TouchableOpacity } from 'react-native'

interface LoanHomeErrorViewProps {
  /**
   * When left out it counts as false, so a failure of unknown cause gets the general page.
   */
  isNetworkError?: boolean
  onRetry: () => void
}

/**
 * The empty catch keeps a rejected promise from surfacing as an unhandled rejection; the press
 * then has no effect.
 */
const openSettings = () => void Linking.openSettings().catch(() => {})

/** Replaces a loan home that could not load. */
export function LoanHomeErrorView({ isNetworkError, onRetry }: LoanHomeErrorViewProps) {
  const { colors, theme } = useTheme()
  if (!isNetworkError) {
    return (
      <Box backgroundColor="colorBackgroundGray" justifyContent="center" style={styles.page}>
        <Text color="colorTextMain" fontSize={16} fontWeight="500">
          Loading Failed
        </Text>
        <Text color="colorTextNormal" fontSize={14} textAlign="center" marginTop="spacingX4">
          Please try again later
        </Text>
        <Button type="secondary" title="Retry" style={[styles.button, styles.retry]} onPress={onRetry} />
      </Box>
    )
  }
  return (
    <Box backgroundColor="colorBackgroundGray" style={styles.page}>
      <Text color="colorTextAssist" fontSize={12} textAlign="center">
        Velto Credit Services provides high loan amount and low interest funding services.
      </Text>
      <Box opacity={theme === 'dark' ? 0.4 : 1} style={styles.picture}>
        <NoNetworkPicture size={112} />
      </Box>
      <Text color="colorTextMain" fontSize={18}>
        No Network Connection
      </Text>
      <Text color="colorTextNormal" fontSize={14} marginTop="spacingX4">
        Please check your network settings
      </Text>
      <Button
        type="secondary"
        title="Network Settings"
        style={[styles.button, styles.settings]}
        onPress={openSettings}
      />
      <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={() => onRetry()} style={styles.refresh}>
        <IconFont name="Refresh" size={12} color={colors.colorPrimary} />
        <Text color="colorPrimary" fontSize={12}>
          Refresh
        </Text>
      </TouchableOpacity>
    </Box>
  )
}

/**
 * The uneven padding lifts the vertically centred general page by (96 - 12) / 2 = 42. The network
 * page is laid out from the top instead, where the picture's margin sets the distance.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingHorizontal: 32, paddingTop: 12, paddingBottom: 96 },
  picture: { marginTop: 96, marginBottom: 12 },
  button: { alignSelf: 'center', marginTop: 24, height: 44 },
  retry: { minWidth: 120 },
  settings: { minWidth: 160 },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 20 },
})
