/*
 * Draws a row of links, each an icon above a label. The grid builds its own items, history and
 * settings, so that a press is tracked before the page opens, and then appends those of the
 * caller.
 */
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { IconFont, type IconProps, IconTransactionHistory, Text } from 'design-kit'
import type { ComponentType } from 'react'
import { Pressable, View } from 'react-native'
import { trackZubiClick } from '../analytics'
import { FALLBACK_COPY, VOZURIR_THEME } from '../constants'
import { goTransactionHistory } from '../host'

interface Shortcut {
  /**
   * Must be unique in the row, so extra items cannot use 'history' or 'settings'.
   */
  key: string
  label: string
  Icon: ComponentType<Pick<IconProps, 'size' | 'color'>>
  /**
   * Called as it is for an extra item: the grid adds tracking only to its own.
   */
  onPress: () => void
}

/**
 * Defined outside the grid, so that it stays the same component between renders and is not mounted
 * anew.
 */
const IconSettings = (props: IconProps) => <IconFont name="Settings" {...props} />

interface ShortcutGridProps {
  /** Without it there is no link to the settings. */
  onSettings?: () => void
  /**
   * By default the host's transaction history is opened.
   */
  onHistory?: () => void
  /** Added after the grid's own items. */
  extraItems?: Shortcut[]
}

export function ShortcutGrid({ onSettings, onHistory = goTransactionHistory, extraItems = [] }: ShortcutGridProps) {
  const shortcut = (key: string, label: string, Icon: Shortcut['Icon'], event: string, open: () => void): Shortcut => ({
    key,
    label,
    Icon,
    onPress() {
      trackZubiClick(event)
      open()
    },
  })
  const { TRANSACTION_HISTORY, SETTINGS_ENTRY } = FALLBACK_COPY
  // The history always comes first. Without a handler the settings are left out entirely, rather
  // than shown disabled.
  const items = [
    shortcut('history', TRANSACTION_HISTORY, IconTransactionHistory, 'zubi_history_click', onHistory),
    ...(onSettings ? [shortcut('settings', SETTINGS_ENTRY, IconSettings, 'zubi_setting_click', onSettings)] : []),
    ...extraItems,
  ]
  return (
    <View style={styles.grid}>
      {items.map(({ key, label, Icon, onPress }) => (
        <Pressable
          key={key}
          accessibilityRole="button"
          onPress={onPress}
          style={({ pressed }) => [styles.item, pressed && styles.pressed]}
        >
          <Icon size={pxToDp(24)} color={VOZURIR_THEME.primaryText} />
          <Text style={styles.label}>{label}</Text>
        </Pressable>
      ))}
    </View>
  )
}

/**
 * The items share the width equally, so three of them get a third each and a single one fills the
 * row.
 */
const styles = AdaptStyleSheet.create({
  grid: { flexDirection: 'row', borderRadius: 12, backgroundColor: VOZURIR_THEME.cardBackground },
  item: { flex: 1, alignItems: 'center', paddingVertical: 16, paddingHorizontal: 8 },
  pressed: { opacity: 0.6 },
  label: { marginTop: 8, fontSize: 12, textAlign: 'center', color: VOZURIR_THEME.primaryText },
})
