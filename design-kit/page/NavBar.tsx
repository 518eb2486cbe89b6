/*
 * Draws the top row of a screen from left to right: back button, optional close button, avatar,
 * titles and whatever the caller puts on the right. Both buttons share one component, which takes
 * its colour from the theme unless the caller brings an icon element. The bar keeps no state;
 * presses go straight to the caller's callbacks.
 */
import type { ReactNode } from 'react'
import {
  I18nManager,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { IconFont } from '../icon/IconFont'
import { Label } from '../Label'
import { Box, type TextProps } from '../primitives'
import { useTheme } from '../theme'

/** "light" is for bars on a picture or on a dark colour. */
export type NavBarIcon = 'dark' | 'light' | ReactNode

export type NavBarProps = {
  title?: ReactNode
  /**
   * An empty string or 0 counts as no subtitle, and its row is left out.
   */
  subTitle?: ReactNode
  /**
   * Spread after the bar's defaults, so it can replace the one-line limit, the variant or the
   * colour. Its own `style` comes before `titleStyle`, which wins where both set the same
   * property.
   */
  titleProps?: TextProps
  subTitleProps?: TextProps
  titleStyle?: StyleProp<TextStyle>
  subTitleStyle?: StyleProp<TextStyle>
  /**
   * The back button is drawn even without this callback. To drop it, pass `navLeft={false}`: only
   * null and undefined fall back to the button.
   */
  onBack?: () => void
  /**
   * Undefined becomes 'dark', but null counts as an element and leaves a button with no picture.
   */
  backIcon?: NavBarIcon
  /** Adds a close button after the back button. */
  closeable?: boolean
  onClose?: () => void
  closeIcon?: NavBarIcon
  avatar?: ReactNode
  /** Each of these three replaces the bar's own content there. */
  navLeft?: ReactNode
  /**
   * The bar's own centre takes the free width and so pushes `navRight` to the far edge. A
   * replacement has to stretch by itself to do the same.
   */
  navCenter?: ReactNode
  navRight?: ReactNode
  /**
   * Goes on the outer box. The transparent background of `isLinearGradient` comes after it and
   * wins over a colour set here.
   */
  style?: StyleProp<ViewStyle>
  /**
   * Goes on the inner row after its own style, so it can change the height of 56 and the side
   * margins of 16.
   */
  headerWrapStyle?: StyleProp<ViewStyle>
  /** Lets a gradient behind the bar show. */
  isLinearGradient?: boolean
  /** Ignored. Some screens pass it, but the back button only calls `onBack`. */
  navigation?: unknown
}

const ICON_SIZE = 24

/**
 * Only a string as `icon` draws the glyph; an element is drawn as it is, so neither `mirrored` nor
 * the theme's colour touches it. The label names the button for screen readers, as a glyph has no
 * readable text.
 */
function BarButton(props: {
  icon: NavBarIcon
  glyph: string
  label: string
  /**
   * Turns the back arrow round where text runs from right to left.
   */
  mirrored?: boolean
  onPress?: () => void
}) {
  const { colors } = useTheme()
  const { icon, glyph, label, mirrored, onPress } = props
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={styles.touchArea}
      onPress={onPress}
      style={styles.button}
    >
      {typeof icon === 'string' ? (
        <IconFont
          name={glyph}
          size={ICON_SIZE}
          color={icon === 'light' ? colors.iconWhite : colors.colorTextMain}
          style={mirrored && styles.mirrored}
        />
      ) : (
        icon
      )}
    </TouchableOpacity>
  )
}

/** The bar at the top of a screen. */
export function NavBar({
  title,
  subTitle,
  titleProps,
  subTitleProps,
  titleStyle,
  subTitleStyle,
  onBack,
  backIcon = 'dark',
  closeable,
  onClose,
  closeIcon = 'dark',
  avatar,
  navLeft,
  navCenter,
  navRight,
  style,
  headerWrapStyle,
  isLinearGradient,
}: NavBarProps) {
  return (
    <Box backgroundColor="colorBackgroundWhite" style={[style, isLinearGradient && styles.clear]}>
      <View style={[styles.row, headerWrapStyle]}>
        {navLeft ?? (
          <BarButton icon={backIcon} glyph="arrowLeft" label="Back" mirrored={I18nManager.isRTL} onPress={onBack} />
        )}
        {closeable && <BarButton icon={closeIcon} glyph="close" label="Close" onPress={onClose} />}
        {avatar && (
          <Box borderColor="colorSeparateLine" style={styles.avatar}>
            {avatar}
          </Box>
        )}
        {navCenter ?? (
          <View style={styles.center}>
            <Label
              numberOfLines={1}
              variant="fontT5"
              color="colorTextMain"
              accessibilityRole="header"
              {...titleProps}
              style={[titleProps?.style, titleStyle]}
            >
              {title}
            </Label>
            {!!subTitle && (
              <View style={styles.subTitle}>
                <Label
                  numberOfLines={1}
                  variant="fontT2"
                  color="colorTextAssist"
                  {...subTitleProps}
                  style={[subTitleProps?.style, subTitleStyle]}
                >
                  {subTitle}
                </Label>
              </View>
            )}
          </View>
        )}
        {navRight}
      </View>
    </Box>
  )
}

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  row: { height: 56, marginHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  button: { marginRight: 8 },
  /** With the icon, 44 units each way, and no further than the gap to a neighbour on the right. */
  touchArea: { top: 12, bottom: 12, left: 14, right: 8 },
  mirrored: { transform: [{ scaleX: -1 }] },
  avatar: { width: 32, height: 32, borderRadius: 32, marginRight: 8, borderWidth: 1, overflow: 'hidden' },
  center: { flex: 1, justifyContent: 'center' },
  subTitle: { height: 16, justifyContent: 'center' },
})
