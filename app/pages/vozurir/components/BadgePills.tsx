/*
 * Draws the texts that badgesOf takes from the configuration as a centred row of pills, which
 * wraps when the texts need more width. The caller picks the icon that all pills share.
 */
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { IconFont, Text } from 'design-kit'
import { View } from 'react-native'
import { VOZURIR_THEME } from '../constants'
import { badgesOf } from '../model'
import type { QrCodeConfig } from '../service'

/** Short texts about the service, each with a tick. */
export function BadgePills({ config, icon }: { config?: QrCodeConfig; icon: 'confirm' | 'SelectedFill' }) {
  // Without badges there is no row at all, so its top margin leaves no gap. The text doubles as
  // the key, so the badges must differ from one another.
  const badges = badgesOf(config)
  if (badges.length === 0) return null
  return (
    <View style={styles.row}>
      {badges.map(badge => (
        <View key={badge} style={styles.pill}>
          <IconFont name={icon} size={pxToDp(12)} color={VOZURIR_THEME.pillText} />
          <Text numberOfLines={1} style={styles.text}>
            {badge}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * A long badge is limited to the row's width, and its text shrinks and is cut.
 */
const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 12 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: VOZURIR_THEME.pillBackground,
  },
  text: { flexShrink: 1, marginLeft: 4, fontSize: 10, lineHeight: 14, color: VOZURIR_THEME.pillText },
})
