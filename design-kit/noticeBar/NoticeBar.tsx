/*
 * Draws a one-line notice on a band whose text and ground colours follow the status, in one of
 * three shapes picked by the mode. A closable bar goes to a component that holds the closing state
 * and animates its height to zero, a link bar is pressable as a whole, and any other mode gives a
 * plain view. All three hold the same AnimatedNotice. Closing runs one way: the press sets a flag,
 * an effect on that flag starts the animation, and its completion calls `onClose`. The bar then
 * stays mounted at height zero until its owner removes it.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native'
import { px } from '../helpers'
import { IconFont, type IconFontProps } from '../icon/IconFont'
import { type ColorToken, useTheme } from '../theme'
import { AnimatedNotice, type AnimatedNoticeProps, NOTICE_BAR_HEIGHT } from './AnimatedNotice'

type Status = 'warning' | 'success' | 'error'

export type NoticeBarProps = Omit<AnimatedNoticeProps, 'textStyle'> & {
  /** "close" folds away by its close button, "link" leads somewhere; any other bar cannot be pressed. */
  mode?: 'close' | 'link' | (string & {})
  status?: Status
  type?: 'default' | 'card'
  /** Null draws none. */
  icon?: ReactNode
  /** Over the default icon's. */
  iconProps?: Partial<IconFontProps>
  onPress?: () => void
  /** Runs once the bar has folded away. */
  onClose?: () => void
  style?: StyleProp<ViewStyle>
}

const STATUS: Record<Status, { ink: ColorToken; ground: ColorToken }> = {
  warning: { ink: 'colorAssist', ground: 'colorAssistBackground' },
  success: { ink: 'colorSuccess', ground: 'colorSuccessBackground' },
  error: { ink: 'colorError', ground: 'colorErrorBackground' },
}

/** A notice of one line on a coloured band. */
export function NoticeBar({ mode, status, type, icon, iconProps, onPress, onClose, style, ...notice }: NoticeBarProps) {
  const { colors, spacing, borderRadii } = useTheme()
  // Read without taking it out of `notice`, so a height from the caller still reaches
  // AnimatedNotice through the spread.
  const { height = NOTICE_BAR_HEIGHT } = notice
  const look = status && STATUS[status]
  const ink = look && colors[look.ink]

  const band = [
    styles.band,
    { paddingHorizontal: spacing.spacingX6, backgroundColor: colors[look?.ground ?? 'colorBackgroundGray'] },
    type === 'card' && { borderRadius: borderRadii.borderRadiusX4 },
    style,
  ]
  const defaultIcon = look ? (
    <IconFont name="waringCircle" size={px(14)} color={ink} {...iconProps} />
  ) : (
    <IconFont name="notification" size={px(24)} color={colors.colorTextMain} {...iconProps} />
  )
  // Compared with undefined because `??` would bring the default icon back for a caller who passes
  // null.
  const line = (
    <AnimatedNotice
      {...notice}
      icon={icon === undefined ? defaultIcon : icon}
      textStyle={ink ? { color: ink } : undefined}
    />
  )
  if (mode === 'close') {
    return (
      <FoldingBar height={height} style={band} onPress={onPress} onClose={onClose}>
        {line}
      </FoldingBar>
    )
  }
  if (mode === 'link') {
    // The height comes after `band`, so it wins over a height in the caller's `style`.
    return (
      <TouchableOpacity accessibilityRole="link" activeOpacity={0.5} onPress={onPress} style={[band, { height }]}>
        {line}
        <View style={[styles.control, { height }]}>
          <IconFont name="right" size={px(16)} />
        </View>
      </TouchableOpacity>
    )
  }
  return <View style={band}>{line}</View>
}

type FoldingBarProps = Pick<NoticeBarProps, 'onPress' | 'onClose' | 'style'> & { height: number; children: ReactNode }

function FoldingBar({ height, style, onPress, onClose, children }: FoldingBarProps) {
  const [isClosing, setIsClosing] = useState(false)
  // Takes only the first render's height. A later change of the prop resizes the close button but
  // not the band.
  const shownHeight = useAnimatedValue(height)
  // Sees the latest `onClose` without being a dependency: a parent that passes a new function
  // during the fold does not restart it.
  const handleClosed = useEffectEvent(() => onClose?.())
  useEffect(() => {
    if (!isClosing) return
    // The native driver cannot animate `height`, so this runs in JavaScript.
    const folding = Animated.timing(shownHeight, {
      toValue: 0,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    })
    // Stopping the animation also calls back, with `finished` false: a bar unmounted halfway
    // through the fold does not report a close.
    folding.start(({ finished }) => {
      if (finished) handleClosed()
    })
    return () => folding.stop()
  }, [isClosing])

  return (
    // A screen reader steps inside, to the notice and to the close button.
    <TouchableOpacity
      accessible={false}
      focusable={false}
      activeOpacity={0.5}
      onPress={onPress}
      aria-hidden={isClosing}
    >
      <Animated.View style={[style, { height: shownHeight }]}>
        {children}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Close"
          activeOpacity={1}
          hitSlop={{ left: 12, right: 12 }}
          onPress={() => setIsClosing(true)}
          style={[styles.control, { height }]}
        >
          <IconFont name="close" size={px(16)} />
        </TouchableOpacity>
      </Animated.View>
    </TouchableOpacity>
  )
}

/**
 * The close button keeps its full height while the band shrinks, so the band has to clip it.
 */
const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  control: { marginLeft: px(12), justifyContent: 'center' },
})
