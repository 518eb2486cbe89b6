/*
 * Draws the bar at the top of the loan home, with a back arrow, the partner bank's logo and the
 * actions on the right. The logo is a component of its own that picks the picture for the theme
 * and draws nothing if there is none.
 */
import type { Navigation } from 'app/bridge'
import { CachedImageView } from 'app/components'
import { pickByTheme } from 'app/utils'
import { IconArrowLeft, useStatusBarHeight } from 'design-kit'
import { Pressable, StyleSheet, View } from 'react-native'
import { LoanHomeNavRight } from '../../home'
import { NAV_BAR_HEIGHT } from '../../shared/constants'
import type { LoanHomeAppearance } from '../../shared/homeModel'
import { dueMainText } from '../theme'

interface LoanTabVMBProps {
  light?: string
  dark?: string
  appearance?: LoanHomeAppearance
  width?: number
  height?: number
  /** If false, one logo is enough for both themes. */
  requireBoth?: boolean
}

/** The partner bank's logo. */
export function LoanTabVMB({ light, dark, appearance, width = 118, height = 20, requireBoth }: LoanTabVMBProps) {
  const uri = pickByTheme(appearance === 'dark', light, dark)
  // With requireBoth, a single missing picture hides the logo in both themes: a light one alone
  // shows nothing, even in the light theme.
  if (!uri || (requireBoth && !(light && dark))) return null
  // The picture is scaled into the box without being cropped, and the maximum width lets the box
  // shrink in a narrow parent.
  return <CachedImageView source={{ uri }} resizeMode="contain" style={{ width, height, maxWidth: '100%' }} />
}

interface LoanTabHomeHeaderProps {
  navigation: Navigation
  appearance: LoanHomeAppearance
  topVMB?: string
  topVMBDark?: string
  showMore: boolean
  onBack: () => void
}

export function LoanTabHomeHeader({
  navigation,
  appearance,
  topVMB,
  topVMBDark,
  showMore,
  onBack,
}: LoanTabHomeHeaderProps) {
  // A margin and not a padding, because the bar has a fixed height that a padding would eat into.
  const marginTop = useStatusBarHeight()
  return (
    <View style={[styles.bar, { marginTop }]}>
      <Pressable accessibilityRole="button" aria-label="Back" hitSlop={8} onPress={onBack}>
        <IconArrowLeft size={24} color={dueMainText(appearance === 'dark')} />
      </Pressable>
      <View style={styles.logo}>
        <LoanTabVMB light={topVMB} dark={topVMBDark} appearance={appearance} />
      </View>
      <LoanHomeNavRight navigation={navigation} hasMenu={showMore} />
    </View>
  )
}

/**
 * The logo's box takes all free width, so the actions stay at the right edge even without a logo.
 */
const styles = StyleSheet.create({
  bar: { height: NAV_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  logo: { flex: 1, marginLeft: 8 },
})
