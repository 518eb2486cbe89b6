/*
 * Draws one line of text filled with a colour gradient, falling back to ordinary text when the
 * colours are all the same. The gradient path renders twice: first an invisible text to learn its
 * size, then an SVG of that size with the words painted in it. The measured size is the only
 * state, and it decides which of the two is rendered.
 */
import { type GradientPoint, Text } from 'design-kit'
import { useId, useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg'

interface GradientTextProps {
  text: string
  style?: StyleProp<TextStyle>
  /** Evenly spread, from left to right unless `start` and `end` say otherwise. */
  colors: readonly string[]
  start?: GradientPoint
  end?: GradientPoint
  /** A wider text is drawn smaller. */
  maxWidth?: number
}

/**
 * '#FFF' and '# fff' compare equal, but '#fff' and '#ffffff' do not and take the SVG path.
 */
const plain = (color: string) => color.replace(/\s/g, '').toLowerCase()

/** One line filled with a gradient. It is measured only once: if the text can change, pass it as `key`. */
export function GradientText(props: GradientTextProps) {
  const [first = '#000', ...others] = props.colors
  if (others.some(color => plain(color) !== plain(first))) return <SvgGradientText {...props} />
  return <Text style={[props.style, { color: first }]}>{props.text}</Text>
}

const LEFT = { x: 0, y: 0.5 }
const RIGHT = { x: 1, y: 0.5 }

function SvgGradientText({ text, style, colors, start = LEFT, end = RIGHT, maxWidth }: GradientTextProps) {
  // The id is used inside `url(#...)`, so the colons that React may put in it are replaced.
  const id = useId().replace(/:/g, '_')
  const [measured, setMeasured] = useState<{ width: number; height: number }>()
  const { fontSize = 16, lineHeight, fontWeight, letterSpacing, fontFamily } = StyleSheet.flatten(style) ?? {}

  if (!measured) {
    const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // An empty layout is ignored, so the hidden text stays until a real size arrives.
      if (layout.width > 0 && layout.height > 0) setMeasured(layout)
    }
    return (
      <Text onLayout={measure} style={[style, { opacity: 0 }]}>
        {text}
      </Text>
    )
  }

  // Room for glyphs that reach beyond the measured box.
  const side = Math.max(2, Math.ceil(fontSize * 0.12))
  const top = Math.ceil(fontSize * 0.1)
  const width = measured.width + 2 * side
  const height = measured.height + top
  // With a measured width of 100 and a font size of 16, the width is 104; a `maxWidth` of 52 gives
  // 0.5. The viewBox keeps the unscaled size, so the glyphs shrink with the box.
  const scale = maxWidth && width > maxWidth ? maxWidth / width : 1
  const shown = { width: width * scale, height: height * scale }
  const baseline = top + 0.86 * Math.min(lineHeight ?? fontSize * 1.2, measured.height)
  // Three colours land at 0%, 50% and 100%. The division is sound because `GradientText` comes
  // here only with at least two colours.
  const stops = colors.map((color, index) => ({ color, offset: `${(index / (colors.length - 1)) * 100}%` }))

  return (
    <View accessible accessibilityLabel={text} style={[style as StyleProp<ViewStyle>, shown]}>
      <Svg {...shown} viewBox={`0 0 ${width} ${height}`}>
        <Defs>
          <LinearGradient id={id} x1={`${start.x}`} y1={`${start.y}`} x2={`${end.x}`} y2={`${end.y}`}>
            {stops.map(({ color, offset }) => (
              <Stop key={offset} offset={offset} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <SvgText x={side} y={baseline} fill={`url(#${id})`} {...{ fontSize, fontWeight, letterSpacing, fontFamily }}>
          {text}
        </SvgText>
      </Svg>
    </View>
  )
}
