/*
 * Draws one line of text as SVG, filled with a gradient and centred in its container. It works in
 * two passes: an ordinary invisible text with the same lettering is laid out first, and its size
 * and the width of the container then give the drawing its width, height and baseline. The size is
 * stored with a signature of the lettering, so any change to the lettering makes it stale and
 * brings the invisible text back until it is measured again. The exported helpers hold most of the
 * arithmetic and keep no state.
 */
import { type GradientPoint, Text } from 'design-kit'
import { useId, useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg'

interface Lettering {
  text: string
  fontSize: number
  lineHeight: number
  letterSpacing: number
  fontFamily?: string
  fontWeight?: TextStyle['fontWeight']
}

/** A measured size is valid as long as this stays the same. */
export const getMeasuredGradientTextMeasurementSignature = ({
  text,
  fontSize,
  lineHeight,
  letterSpacing,
  fontFamily = '',
  fontWeight,
}: Lettering) => JSON.stringify({ text, fontSize, lineHeight, letterSpacing, fontFamily, fontWeight: fontWeight ?? '' })

/** Extra space for glyphs that are wider than their advance. */
export function getMeasuredGradientTextHorizontalPad({
  text,
  fontSize,
  letterSpacing,
}: Pick<Lettering, 'text' | 'fontSize' | 'letterSpacing'>) {
  // The minimum of 4 takes effect up to a font size of 21. At size 46 without letter spacing, the
  // leading pad is 7 (6.44 rounded up) and the trailing pad is 7 + 11 = 18.
  const leadingPad = Math.max(4, Math.ceil(fontSize * 0.14))
  // A text of n characters has n - 1 gaps. Negative letter spacing adds nothing, so it cannot
  // shrink the pad.
  const spacing = Math.ceil(Math.max(0, text.length - 1) * Math.max(0, letterSpacing))
  return { leadingPad, trailingPad: leadingPad + Math.ceil(fontSize * 0.22) + spacing }
}

/** How much wider the rendered text may be than the measured one. */
export const getMeasuredGradientTextSvgLayoutWidthBleed = (fontSize: number, characters: number) =>
  Math.ceil(fontSize * 0.2) + Math.ceil(Math.max(0, characters) * 0.85)

/** For a text that does not fit, the drawing is wider, and extends equally on both sides. */
export function getMeasuredGradientTextLayout({
  layoutWidth,
  textWidth,
  bleed,
  leadingPad,
  trailingPad,
}: Record<'layoutWidth' | 'textWidth' | 'bleed' | 'leadingPad' | 'trailingPad', number>) {
  // With 6 characters at size 46 the bleed is 10 + 6 = 16 and the pads are 7 and 18. A text 150
  // wide then needs 191, which fits into 300, so the drawing is 300 wide and `textX` is 75.
  const contentWidth = textWidth + bleed + leadingPad + trailingPad
  if (contentWidth <= layoutWidth) return { svgWidth: layoutWidth, contentWidth, textX: (layoutWidth - textWidth) / 2 }
  // The larger side is used on both sides, which keeps the text in the middle. In the same example
  // a text 280 wide needs 321 and does not fit into 300: `textX` becomes 34 and the drawing 348
  // wide.
  const textX = Math.max(leadingPad, trailingPad + bleed)
  const svgWidth = textWidth + 2 * textX
  return { svgWidth, contentWidth: svgWidth, textX }
}

interface MeasuredGradientTextProps extends Lettering {
  /** Evenly spread. */
  colors: readonly string[]
  start?: GradientPoint
  end?: GradientPoint
  containerStyle?: StyleProp<ViewStyle>
  /** The style of the text that is measured. */
  textStyle?: StyleProp<TextStyle>
}

const TOP = { x: 0, y: 0 }
const BOTTOM = { x: 0, y: 1 }

/** One line of text with a gradient. The drawing needs its size in advance, so the text is first measured invisibly. */
export function MeasuredGradientText({
  colors,
  start = TOP,
  end = BOTTOM,
  containerStyle,
  textStyle,
  ...lettering
}: MeasuredGradientTextProps) {
  // The fill refers to the gradient by this id, so each instance on a page needs its own.
  const id = useId()
  const [layoutWidth, setLayoutWidth] = useState(0)
  const [measured, setMeasured] = useState<{ signature: string; width: number; height: number }>()
  const { text, lineHeight, ...font } = lettering
  const signature = getMeasuredGradientTextMeasurementSignature(lettering)

  const measureContainer = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Differences of up to half a unit are ignored, so rounding in the layout causes no further
    // renders.
    if (layout.width > 0 && Math.abs(layout.width - layoutWidth) > 0.5) setLayoutWidth(layout.width)
  }
  const measureText = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // The signature is that of the render to which this handler belongs. If the lettering has
    // changed in the meantime, the two no longer match and the size is not used.
    if (layout.width > 0 && layout.height > 0) setMeasured({ signature, width: layout.width, height: layout.height })
  }

  const draw = (box: { width: number; height: number }) => {
    // `textX` is not needed here, since the text is anchored by its middle at half the width.
    const { svgWidth } = getMeasuredGradientTextLayout({
      layoutWidth,
      textWidth: box.width,
      bleed: getMeasuredGradientTextSvgLayoutWidthBleed(font.fontSize, text.length),
      ...getMeasuredGradientTextHorizontalPad(lettering),
    })
    // At size 46, with a line height and a measured height of 55, the pad is 5, the drawing 60
    // high and the baseline at 5 + 47.3 = 52.3. `Math.min` keeps the baseline on the first line if
    // the measured box is taller than one line.
    const topPad = Math.ceil(0.1 * font.fontSize)
    const height = box.height + topPad
    const baseline = topPad + 0.86 * Math.min(lineHeight, box.height)
    return (
      <Svg width={svgWidth} height={height} viewBox={`0 0 ${svgWidth} ${height}`} style={styles.drawing}>
        <Defs>
          <LinearGradient id={id} x1={`${start.x}`} y1={`${start.y}`} x2={`${end.x}`} y2={`${end.y}`}>
            {colors
              .map((color, index) => ({ color, offset: `${(index / Math.max(1, colors.length - 1)) * 100}%` }))
              .map(({ color, offset }) => (
                <Stop key={offset} offset={offset} stopColor={color} />
              ))}
          </LinearGradient>
        </Defs>
        <SvgText {...font} x={svgWidth / 2} y={baseline} textAnchor="middle" fill={`url(#${id})`}>
          {text}
        </SvgText>
      </Svg>
    )
  }

  // The label is on the container, so the text is announced in the same way in both passes.
  return (
    <View style={[styles.container, containerStyle]} onLayout={measureContainer} accessible accessibilityLabel={text}>
      {measured?.signature === signature && layoutWidth > 0 ? (
        draw(measured)
      ) : (
        // The key makes a changed text with the same size be measured again.
        <Text key={signature} onLayout={measureText} style={[styles.unseen, font, { lineHeight }, textStyle]}>
          {text}
        </Text>
      )}
    </View>
  )
}

/**
 * A drawing may be wider than the container. `overflow` and `flexShrink` let it stick out instead
 * of being cut or squeezed, and `alignItems` spreads the excess over both sides.
 */
const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center', overflow: 'visible' },
  drawing: { overflow: 'visible', backgroundColor: 'transparent', flexShrink: 0 },
  unseen: { opacity: 0 },
})
