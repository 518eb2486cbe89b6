/*
 * Draws one pressable tile: the caller's children first, then a title line with an optional arrow,
 * then a subtitle of up to two lines. The caller brings the icon and the press handler.
 */
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { COLORS } from '../../constants'

/**
 * Plain object outside the stylesheet, so it calls px itself.
 */
export const TILE_ICON = { width: px(36), height: px(36) }

interface BenefitTileProps {
  title?: string
  subtitle?: string
  hasArrow?: boolean
  activeOpacity: number
  onPress: () => void
  /** The icon, and anything on top of the tile. */
  children: ReactNode
}

export const BenefitTile = ({ title, subtitle, hasArrow, children, ...press }: BenefitTileProps) => (
  <TouchableOpacity accessibilityRole="button" {...press} style={styles.tile}>
    {children}
    <View style={styles.titleRow}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {hasArrow && (
        <View style={styles.arrow}>
          <IconFont name="right" size={px(16)} color={COLORS.muted} />
        </View>
      )}
    </View>
    <Text numberOfLines={2} style={styles.subtitle}>
      {subtitle}
    </Text>
  </TouchableOpacity>
)

/**
 * The arrow is absolute, so showing it leaves the title centred. The fixed tile height keeps a row
 * even, whether a subtitle takes no line or two.
 */
const styles = AdaptStyleSheet.create({
  tile: { width: '100%', height: 88, marginBottom: 16, paddingHorizontal: 11, alignItems: 'center' },
  titleRow: { alignSelf: 'stretch', justifyContent: 'center', marginTop: 8 },
  title: { ...mediumFont(12, COLORS.white, 'center'), lineHeight: 15 },
  arrow: { position: 'absolute', right: -4 },
  subtitle: { ...regularFont(10, COLORS.muted, 'center'), marginTop: 5, lineHeight: 12 },
})
