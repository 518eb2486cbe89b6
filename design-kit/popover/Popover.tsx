import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import {
  Animated,
  type HostInstance,
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useAnimatedValue,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import { Label } from '../Label'
import { Overlay } from '../Overlay'
import { useTheme } from '../theme'
import { type Frame, GAP, MARGIN, type Placement, placeBubble, type Size } from './place'

export type PopoverHandle = { close: () => void }

export type PopoverProps = {
  ref?: Ref<PopoverHandle>
  /** The trigger: a press on it opens the bubble. */
  children?: ReactNode
  content?: ReactNode
  /** Device units; as wide as the content when missing. */
  width?: number
  placement?: Placement
  /** Widens the gap to the trigger, or narrows it when negative. */
  offset?: number
  withCaret?: boolean
  backgroundColor?: string
  /** Of the light theme; in the dark one a bubble has no shadow. */
  shadowStyle?: StyleProp<ViewStyle>
  /** Names a trigger that shows no text. */
  accessibilityLabel?: string
}

/** A bubble beside what opens it. It closes by a tap outside, the back button or its handle. */
export function Popover({ ref, children, accessibilityLabel, ...bubble }: PopoverProps) {
  const [trigger, setTrigger] = useState<Frame>()
  const anchor = useRef<HostInstance>(null)

  const open = () => anchor.current?.measureInWindow((x, y, width, height) => setTrigger({ x, y, width, height }))
  const close = () => setTrigger(undefined)
  useImperativeHandle(ref, () => ({ close }))
  return (
    <>
      <View ref={anchor} collapsable={false}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          accessibilityState={{ expanded: !!trigger }}
          activeOpacity={0.6}
          hitSlop={10}
          onPress={open}
        >
          {children}
        </TouchableOpacity>
      </View>
      {trigger && (
        <Overlay onBack={close}>
          <Pressable accessible={false} tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} testID="mask" />
          <Bubble trigger={trigger} {...bubble} />
        </Overlay>
      )}
    </>
  )
}

type BubbleProps = Omit<PopoverProps, 'ref' | 'children' | 'accessibilityLabel'> & { trigger: Frame }

function Bubble({
  trigger,
  content,
  width,
  placement = 'bottom',
  offset = 0,
  withCaret = true,
  backgroundColor,
  shadowStyle,
}: BubbleProps) {
  const { colors, key } = useTheme()
  const screen = useWindowDimensions()
  const [size, setSize] = useState<Size>()
  const progress = useAnimatedValue(0)
  useEffect(() => {
    if (!size) return
    const opening = Animated.timing(progress, { toValue: 1, duration: 120, useNativeDriver: true })
    opening.start()
    return () => opening.stop()
  }, [!size])

  const { left, top, isAbove, caret } = placeBubble({
    trigger,
    bubble: size ?? { width: width ?? 0, height: 0 },
    screen,
    placement,
    offset,
  })
  const ground = { backgroundColor: backgroundColor ?? colors.whiteBg }
  const shadow = key === 'light' && StyleSheet.flatten([{ ...SHADOW, shadowColor: colors.colorTextMain }, shadowStyle])
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.95, 1] })
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[
        styles.bubble,
        ground,
        shadow,
        { left, top, width, maxWidth: screen.width - 2 * MARGIN, opacity: progress, transform: [{ scale }] },
      ]}
    >
      {withCaret && (
        <View
          style={[styles.caret, ground, shadow, { left: caret - CARET / 2 }, isAbove ? styles.under : styles.over]}
        />
      )}
      <View style={[styles.content, ground]}>
        <Label variant="fontT3" color="colorTextMain" margin="spacingX6">
          {content}
        </Label>
      </View>
    </Animated.View>
  )
}

/** Side of a square that stands on its corner, half of it behind the bubble. */
const CARET = GAP * Math.SQRT2 * 0.75

const SHADOW: ViewStyle = { shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.1, shadowRadius: 6, elevation: 9 }

const styles = StyleSheet.create({
  bubble: { position: 'absolute', borderRadius: 12 },
  caret: { position: 'absolute', width: CARET, height: CARET, borderRadius: 1, transform: [{ rotate: '45deg' }] },
  over: { top: -CARET / 2 },
  under: { bottom: -CARET / 2 },
  content: { borderRadius: 12, overflow: 'hidden' },
})
