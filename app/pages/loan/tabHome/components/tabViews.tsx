/*
 * Provides the frames for what a tab can show: a list that can be pulled to refresh, and the views
 * for empty, loading and failed. The empty view is built on the list, so a pull can still load
 * data there. The loading and failed views do not scroll; the failed one offers a button to try
 * again. Texts come from shared constants and colours follow `isDark`.
 */
import { NoDataPicture, NoNetworkPicture } from 'app/assets/empty/pictures'
import { mediumFont, useOneAtATime } from 'app/utils'
import { Text } from 'design-kit'
import type { ReactNode } from 'react'
import {
  ActivityIndicator,
  Pressable,
  RefreshControl,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {
  EMPTY_REPAYMENT_COPY,
  FAIL_COPY,
  LIST_BOTTOM_EXTRA,
  LOADING_COPY,
  TAB_BAR_HEIGHT,
} from '../../shared/constants'
import { ACCENT, dueMainText, dueMutedText } from '../theme'

/** The content of a tab. */

interface TabListProps {
  /**
   * The promise should last as long as the loading does, because it is what `run` waits for while
   * the spinner shows.
   */
  onRefresh: () => Promise<unknown>
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Supports pull-to-refresh, and leaves room for the tab bar. */
export function TabList({ onRefresh, style, children }: TabListProps) {
  const { run, isRunning } = useOneAtATime()
  // A failed refresh is swallowed here, otherwise it would surface as an unhandled rejection.
  // Whoever passes `onRefresh` has to show the failure itself.
  const pull = () => void run(onRefresh).catch(() => {})
  return (
    <ScrollView
      style={styles.fill}
      contentContainerStyle={[styles.list, style]}
      refreshControl={<RefreshControl refreshing={isRunning} onRefresh={pull} colors={[ACCENT]} tintColor={ACCENT} />}
    >
      {children}
    </ScrollView>
  )
}

/**
 * `centred` grows to fill the scroll area, which puts the picture in the middle while the whole
 * area still reacts to a pull.
 */
export const TabEmptyView = ({ onRefresh, isDark }: Pick<TabListProps, 'onRefresh'> & { isDark: boolean }) => (
  <TabList onRefresh={onRefresh} style={styles.centred}>
    <View style={isDark && styles.dimmed}>
      <NoDataPicture size={80} />
    </View>
    <Text style={{ fontSize: 14, color: dueMainText(isDark) }}>{EMPTY_REPAYMENT_COPY}</Text>
  </TabList>
)

/**
 * The order of the styles matters: `centred` comes after `list`, so its gap of 8 replaces the 12,
 * while the padding that clears the tab bar remains.
 */
export const TabLoadingView = ({ isDark }: { isDark: boolean }) => (
  <View style={[styles.list, styles.centred]}>
    <ActivityIndicator size="large" color={ACCENT} />
    <Text style={{ fontSize: 12, textAlign: 'center', color: dueMutedText(isDark) }}>{LOADING_COPY}</Text>
  </View>
)

interface TabFailViewProps {
  /**
   * Taken from the keys of FAIL_COPY, so an entry added there becomes a valid variant without a
   * change here.
   */
  variant: keyof typeof FAIL_COPY
  onRetry: () => void
  isDark: boolean
}

export function TabFailView({ variant, onRetry, isDark }: TabFailViewProps) {
  const { title, subtitle, action } = FAIL_COPY[variant]
  return (
    <View style={[styles.centred, styles.failure, { backgroundColor: isDark ? '#2C2C2E' : '#FFFFFF' }]}>
      <View style={isDark && styles.dimmed}>
        <NoNetworkPicture size={80} />
      </View>
      <Text style={mediumFont(16, dueMainText(isDark))}>{title}</Text>
      <Text style={{ fontSize: 12, color: dueMutedText(isDark) }}>{subtitle}</Text>
      <Pressable accessibilityRole="button" style={styles.retry} onPress={onRetry}>
        <Text style={mediumFont(14, '#FFFFFF')}>{action}</Text>
      </Pressable>
    </View>
  )
}

/**
 * `centred` uses `flexGrow` and not `flex: 1`, so content taller than the screen can still extend
 * and scroll.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: TAB_BAR_HEIGHT + LIST_BOTTOM_EXTRA, gap: 12 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  dimmed: { opacity: 0.4 },
  failure: { marginHorizontal: 16, marginTop: 12, marginBottom: 128, borderRadius: 12 },
  retry: {
    width: 140,
    height: 36,
    marginTop: 12,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ACCENT,
  },
})
