import { is_func, is_num, is_str, nn_arr, nn_str, ok_num, pxToDp } from 'app/utils'
import { Text } from 'design-kit'
import {
  type DimensionValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { fontOf } from './font'
import { type Piece, piecesOf } from './richWords'
import type { VXKeys } from './VXStyleSheet'

type LabelStyle = TextStyle & VXKeys

/** A part of a label with a style of its own; missing values come from the label. */
interface RichSegment extends Pick<TextStyle, 'color' | 'fontSize' | 'fontWeight' | 'fontFamily' | 'textAlign'> {
  str?: string
  /** Taken when there is no `str`. */
  text?: string
  width?: DimensionValue
  /** Makes the words touchable. */
  onAction?: () => void
}

interface VXLabelProps {
  text?: string
  /** A text, which wins over `text`, or parts that are drawn one after another. */
  children?: string | RichSegment[]
  /** The box's style, which carries the text's as well. */
  style?: StyleProp<LabelStyle>
  testID?: string
}

/** A text with extra room between its lines gets a line height of its own. */
const withSpacing = (font: TextStyle, lineSpacing: number): TextStyle =>
  lineSpacing ? { ...font, lineHeight: (font.fontSize ?? 0) + pxToDp(2) + lineSpacing } : font

export function VXLabel({ text, children, style, testID }: VXLabelProps) {
  const title = is_str(children, true) ? children : nn_str(text)
  const segments = is_str(children) ? [] : nn_arr(children)
  if (!title && !segments.length) return null

  const look = StyleSheet.flatten(style) ?? {}
  const font = fontOf(look)
  const lineSpacing = ok_num(look, 'lineSpacing')
  const lines = ok_num(look, 'lines') || undefined
  const { height } = look
  const fillsHeight = (is_num(height) && height > 5) || (is_str(height) && height.length > 1)
  const isCentred = fillsHeight || segments.length + (title ? 1 : 0) > 1

  return (
    <View
      testID={testID}
      style={[styles.box, { alignContent: isCentred ? 'center' : 'flex-start' }, look as ViewStyle, boxOf(look)]}
    >
      {title !== '' && (
        <Text numberOfLines={lines} style={[styles.text, withSpacing(font, lineSpacing)]}>
          {title}
        </Text>
      )}
      {segments.map((segment, index) => (
        <Segment key={index} segment={segment} font={withSpacing(fontOf(segment, font), lineSpacing)} lines={lines} />
      ))}
    </View>
  )
}

const SIDES = { left: 'flex-start', right: 'flex-end' } as const

/** Turns the label's own keys into the style of its box. */
const boxOf = ({ textAlign, extraHei, extraWid }: LabelStyle): ViewStyle => ({
  ...((textAlign === 'left' || textAlign === 'right') && { justifyContent: SIDES[textAlign] }),
  ...(extraHei && { paddingVertical: extraHei / 2 }),
  ...(extraWid && { paddingHorizontal: extraWid / 2 }),
})

interface SegmentProps {
  segment: RichSegment
  font: TextStyle
  lines?: number
}

function Segment({ segment, font, lines }: SegmentProps) {
  const { onAction, width } = segment
  const pieces = piecesOf(segment.str ?? nn_str(segment.text))
  /** A break ends the line; only one that follows another leaves a line empty. */
  const breakHeight = (index: number) =>
    pieces[index - 1]?.isBreak ? (font.lineHeight ?? (font.fontSize ?? 0) * 1.4) : 0

  const draw = ({ text, isBreak }: Piece, index: number) => {
    if (isBreak) return <View key={index} style={[styles.lineBreak, { height: breakHeight(index) }]} />
    const word = (
      <Text key={index} numberOfLines={lines} style={[styles.text, font, { width }]}>
        {text}
      </Text>
    )
    if (!is_func(onAction)) return word
    return (
      <Pressable
        key={index}
        accessibilityRole="link"
        hitSlop={10}
        onPress={() => onAction()}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {word}
      </Pressable>
    )
  }
  return pieces.map(draw)
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'transparent',
  },
  text: { flexShrink: 1 },
  lineBreak: { width: '100%' },
  pressed: { opacity: 0.7 },
})
