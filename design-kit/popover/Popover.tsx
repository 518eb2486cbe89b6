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
import { Overlay } from '../overlay/Overlay'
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
  /** Computes the bubble's position, if the default does not fit. */
  place?: typeof placeBubble
  /** Device units; the caret is half as high. */
  caretWidth?: number
  /** Otherwise it is gone at once. */
  fadesOut?: boolean
  onOpen?: () => void
}

/** A bubble beside what opens it. It closes by a tap outside, the back button or its handle. */
export function Popover({ ref, children, accessibilityLabel, fadesOut, onOpen, ...bubble }: PopoverProps) {
  const [trigger, setTrigger] = useState<Frame>()
  const [isLeaving, setIsLeaving] = useState(false)
  const anchor = useRef<HostInstance>(null)

  const open = () => {
    onOpen?.()
    setIsLeaving(false)
    anchor.current?.measureInWindow((x, y, width, height) => setTrigger({ x, y, width, height }))
  }
  const remove = () => setTrigger(undefined)
  const close = () => (fadesOut ? setIsLeaving(true) : remove())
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
          <Bubble trigger={trigger} isLeaving={isLeaving} onGone={remove} {...bubble} />
        </Overlay>
      )}
    </>
  )
}

type BubbleProps = Omit<PopoverProps, 'ref' | 'children' | 'accessibilityLabel'> & {
  trigger: Frame
  isLeaving: boolean
  onGone: () => void
}

function Bubble({
  trigger,
  content,
  width,
  placement = 'bottom',
  offset = 0,
  withCaret = true,
  backgroundColor,
  shadowStyle,
  place = placeBubble,
  caretWidth = CARET_WIDTH,
  isLeaving,
  onGone,
}: BubbleProps) {
  const { colors, key } = useTheme()
  const screen = useWindowDimensions()
  const [size, setSize] = useState<Size>()
  const progress = useAnimatedValue(0)
  useEffect(() => {
    if (!size && !isLeaving) return
    const fading = Animated.timing(progress, { toValue: isLeaving ? 0 : 1, duration: 120, useNativeDriver: true })
    fading.start(({ finished }) => finished && isLeaving && onGone())
    return () => fading.stop()
  }, [!size, isLeaving])

  const { left, top, isAbove, caret } = place({
    trigger,
    bubble: size ?? { width: width ?? 0, height: 0 },
    screen,
    placement,
    offset,
  })
  const ground = { backgroundColor: backgroundColor ?? colors.whiteBg }
  const shadow = key === 'light' && StyleSheet.flatten([{ ...SHADOW, shadowColor: colors.colorTextMain }, shadowStyle])
  // The caret is a square that stands on its corner, half of it behind the bubble.
  const side = caretWidth / Math.SQRT2
  const edge = isAbove ? { bottom: -side / 2 } : { top: -side / 2 }
  const square = { width: side, height: side, left: caret - side / 2, ...edge }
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
      {withCaret && <View style={[styles.caret, ground, shadow, square]} />}
      <View style={[styles.content, ground]}>
        <Label variant="fontT3" color="colorTextMain" margin="spacingX6">
          {content}
        </Label>
      </View>
    </Animated.View>
  )
}

const CARET_WIDTH = GAP * 1.5

const SHADOW: ViewStyle = { shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.1, shadowRadius: 6, elevation: 9 }

const styles = StyleSheet.create({
  bubble: { position: 'absolute', borderRadius: 12 },
  caret: { position: 'absolute', borderRadius: 1, transform: [{ rotate: '45deg' }] },
  content: { borderRadius: 12, overflow: 'hidden' },
})
