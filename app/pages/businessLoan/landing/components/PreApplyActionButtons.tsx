/*
 * Stacks a notice, a primary button and an optional second button, with all texts and handlers
 * coming from the caller. It keeps no state of its own, so the caller must set isPrimaryLoading
 * while its action runs and clear it afterwards. Loading blocks only the primary button; the
 * second one stays active throughout.
 */
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, palette, Text, useTheme } from 'design-kit'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { GradientWarningBanner } from '../../shared/components'
import { BusinessLoanPreUI } from '../../shared/landingConstants'

const { COLORS, LOCATIONS } = BusinessLoanPreUI.PRE_APPLY_NOTICE_GRADIENT

interface Props {
  /**
   * There is no fallback text: without it the button is still drawn, but with an empty label.
   */
  primaryText?: string
  secondaryText?: string
  /**
   * Called without the press event, and its result is ignored. A promise returned here does not
   * switch on the loading look by itself.
   */
  onPressPrimary?: () => unknown
  /** Can also be pressed while the primary action runs. */
  onPressSecondary?: () => unknown
  /**
   * Blocks presses and dims the button to 0.6 but keeps the orange. That style comes after the
   * pressed one, so 0.6 wins over 0.9 if both apply.
   */
  isPrimaryLoading?: boolean
  /**
   * Blocks presses too, but shows as a paler fill instead of a lower opacity.
   */
  primaryDisabled?: boolean
  /**
   * Shown unless this is false; leaving it out keeps the second button.
   */
  showSecondary?: boolean
  noticeText?: string
  containerStyle?: StyleProp<ViewStyle>
}

export function PreApplyActionButtons(props: Props) {
  const { isPrimaryLoading, primaryDisabled, showSecondary = true } = props
  const { colors, theme } = useTheme()
  return (
    <Box marginTop="spacingX6" paddingHorizontal="spacingX6" gap="spacingX4" style={props.containerStyle}>
      <GradientWarningBanner
        message={props.noticeText}
        isDarkMode={theme === 'dark'}
        gradientColors={COLORS}
        gradientLocations={LOCATIONS}
        containerStyle={[styles.notice, { backgroundColor: colors.colorBackgroundWhite }]}
      />
      <Pressable
        accessibilityRole="button"
        disabled={!!isPrimaryLoading || !!primaryDisabled}
        onPress={() => props.onPressPrimary?.()}
        style={({ pressed }) => [
          styles.pill,
          { backgroundColor: primaryDisabled ? '#FFD9B3' : palette.orange },
          pressed && styles.pressed,
          !!isPrimaryLoading && styles.busy,
        ]}
      >
        <Text color="colorTextWhite" numberOfLines={1} style={styles.label}>
          {props.primaryText}
        </Text>
      </Pressable>
      {showSecondary && (
        <Pressable
          accessibilityRole="button"
          onPress={() => props.onPressSecondary?.()}
          style={({ pressed }) => [
            styles.pill,
            styles.second,
            { backgroundColor: colors.colorPrimarySecondary },
            pressed && styles.pressed,
          ]}
        >
          <Text color="colorTextMain" numberOfLines={1} style={styles.label}>
            {props.secondaryText}
          </Text>
        </Pressable>
      )}
    </Box>
  )
}

/**
 * The second button's top margin adds to the gap of the surrounding box, so changing either one
 * moves it.
 */
const styles = AdaptStyleSheet.create({
  notice: { borderRadius: 8, width: '100%' },
  pill: { height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 32 },
  second: { marginTop: 16 },
  pressed: { opacity: 0.9 },
  busy: { opacity: 0.6 },
  label: { ...mediumFont(16), lineHeight: 24 },
})
