import { is_num } from 'app/utils'
import { Text } from 'design-kit'
import { type ReactNode, useRef } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type Insets,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { fontOf } from './font'

interface VXButtonProps<T> {
  /** Overrides `title` unless it is empty. */
  text?: string
  title?: string
  image?: ImageSourcePropType
  /** An icon element, drawn as it is in place of the picture. */
  iconFont?: ReactNode
  /** The picture's size and the title's font, in device units. */
  iSizeTFont?: TextStyle
  color?: string
  align?: 'vertical' | 'horizontal'
  arrange?: 'title->image' | 'image->title'
  /** Between picture and title. */
  spacing?: number
  style?: StyleProp<ViewStyle>
  /** Taps this many ms after one that counted are ignored; 4 or less counts every tap. */
  waitInterval?: number
  pressedAlpha?: number
  /** How far the touch area reaches beyond the button. */
  hitExpand?: number | Insets
  disabled?: boolean
  /** Passed to `onAction`. */
  assocObj?: T
  onAction?: (assocObj: T) => void
  children?: ReactNode
  accessibilityLabel?: string
  testID?: string
}

/** One guard for each button. It is measured, not timed, so that a closed screen leaves nothing running. */
function useTapGuard(waitInterval: number) {
  const openAt = useRef(0)
  return {
    isClear: () => !(waitInterval > 4) || performance.now() >= openAt.current,
    set: () => {
      openAt.current = performance.now() + waitInterval
    },
    clear: () => {
      openAt.current = 0
    },
  }
}

export function VXButton<T = unknown>(props: VXButtonProps<T>) {
  const { image, iconFont, iSizeTFont, spacing = 0, waitInterval = 300, pressedAlpha = 1, hitExpand = 10 } = props
  const title = props.text || props.title || ''
  const isVertical = props.align === 'vertical'
  const isTitleFirst = props.arrange === 'title->image'
  const guard = useTapGuard(waitInterval)

  const press = () => {
    if (!props.onAction) return guard.clear()
    if (!guard.isClear()) return
    guard.set()
    props.onAction(props.assocObj as T)
  }

  const isSpread = StyleSheet.flatten(props.style)?.justifyContent === 'space-between'
  const font = fontOf(iSizeTFont)
  const picture =
    iconFont ??
    (image !== undefined && (
      <Image source={image} resizeMode="stretch" style={{ width: iSizeTFont?.width, height: iSizeTFont?.height }} />
    ))
  const gap = image !== undefined && title !== '' && spacing > 0 && (
    <View style={isVertical ? { height: spacing } : { width: spacing }} />
  )
  const label = title !== '' && (
    <Text style={[styles.label, font, props.color ? { color: props.color } : undefined, isSpread && styles.spread]}>
      {title}
    </Text>
  )

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel}
      testID={props.testID}
      disabled={props.disabled}
      hitSlop={is_num(hitExpand) ? hitExpand || undefined : hitExpand}
      onPress={press}
      style={({ pressed }) => [
        styles.box,
        props.style,
        (title !== '' || image !== undefined) && (isVertical ? styles.column : styles.row),
        pressed && { opacity: pressedAlpha },
      ]}
    >
      {isTitleFirst ? label : picture}
      {gap}
      {isTitleFirst ? picture : label}
      {props.children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: { backgroundColor: 'transparent', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'nowrap' },
  column: { flexDirection: 'column', alignItems: 'center', flexWrap: 'nowrap' },
  label: { textAlign: 'center' },
  spread: { flex: 1 },
})
