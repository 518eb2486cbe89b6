/*
 * Draws an amount such as "₦5??,???" in one line, with a gradient on the hidden part, and shrinks
 * it if it is too wide. The text is split into three pieces, which are first laid out unseen to
 * learn their widths. From these the position of each piece in an SVG is computed; until they are
 * known, plain text shows instead. The unseen copy and the SVG must use the same font, size and
 * letter spacing, or the pieces would overlap or drift apart.
 */
import { getPlatformFontStyle, isIOS } from 'app/utils'
import { px, Text } from 'design-kit'
import { useId, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg'

export const LAYOUT_WIDTH = 290

const PIECES = ['prefix', 'number', 'placeholder'] as const
type Piece = (typeof PIECES)[number]

const SPACING = { prefix: 6, number: 0, placeholder: 4 }
const PURPLE = '#711FFF'
const MAGENTA = '#B328D6'
const SIZE = 48
const LINE = 56
/** The margin at each side of the drawing, for the card's frames. */
const MARGIN = 16

/** Splits "₦5??,???" into "₦", "5" and "??,???". */
export function splitAmount(text = ''): Record<Piece, string> {
  // Takes all before the first digit or "?", then all before the first "?", then the rest.
  // "₦500,000" therefore has an empty placeholder. The `s` flag lets the rest contain line breaks.
  const [, prefix = '', number = '', placeholder = ''] = String(text).match(/^([^\d?]*)([^?]*)(.*)$/s) ?? []
  return { prefix, number, placeholder }
}

export const getPreApplyAmountFontStyle = () =>
  isIOS() ? getPlatformFontStyle('600') : ({ fontFamily: 'sans-serif', fontWeight: '700' } as const)

/** The amount of an offer. Hidden digits have a gradient. It is as large as the card allows. */
export function OfferAmount({ amountText }: { amountText?: string }) {
  // The id keeps the gradients of several amounts apart. React's ids can contain colons, which are
  // replaced for use in `url(#…)`.
  const id = useId().replace(/:/g, '_')
  const [widths, setWidths] = useState({ prefix: 0, number: 0, placeholder: 0 })
  const texts = splitAmount(amountText)
  const present = PIECES.filter(piece => texts[piece])
  const font = { ...getPreApplyAmountFontStyle(), fontSize: SIZE }
  // An unchanged width returns the same state object, so React has nothing to update.
  const measure =
    (piece: Piece) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setWidths(known => (known[piece] === layout.width ? known : { ...known, [piece]: layout.width }))

  // Extra space above the line: 0.22 * 48 rounds up to 11 on iOS, for a height of 67; elsewhere
  // 0.1 * 48 rounds up to 5, for 61.
  const extra = Math.ceil((isIOS() ? 0.22 : 0.1) * SIZE)
  const height = LINE + extra
  const y = extra + (isIOS() ? 0.88 : 0.86) * LINE
  const gap = !isIOS() && texts.number && texts.placeholder ? 8 : 0
  // The state keeps the last width of a piece that a new text no longer has, so such a piece must
  // count as 0.
  const widthOf = (piece: Piece) => (texts[piece] ? widths[piece] : 0)
  const total = widthOf('prefix') + widthOf('number') + gap + widthOf('placeholder')
  // For widths of 40, 30 and 150 and a gap of 8, `total` is 228, `room` 290 and `left` 31, so the
  // pieces start at 31, 71 and 109. A total of 300 makes the room 332, and the `viewBox` scales
  // the drawing down to fit.
  const room = Math.max(LAYOUT_WIDTH, total + 2 * MARGIN)
  const left = (room - total) / 2
  const x = { prefix: left, number: left + widthOf('prefix'), placeholder: left + total - widthOf('placeholder') }

  return (
    <View accessible accessibilityLabel={amountText} style={[styles.row, { height: px(height) }]}>
      <View aria-hidden style={styles.unseen}>
        {present.map(piece => (
          <Text
            key={piece}
            allowFontScaling={false}
            onLayout={measure(piece)}
            style={[font, { letterSpacing: SPACING[piece] }]}
          >
            {texts[piece]}
          </Text>
        ))}
      </View>
      {present.every(piece => widths[piece] > 0) ? (
        <Svg width="100%" height="100%" viewBox={`0 0 ${room} ${height}`}>
          <Defs>
            <LinearGradient id={id} x1="0" y1="0.5" x2="1" y2="0.5">
              <Stop offset="0%" stopColor={PURPLE} />
              <Stop offset="100%" stopColor={MAGENTA} />
            </LinearGradient>
          </Defs>
          {present.map(piece => (
            <SvgText
              {...font}
              key={piece}
              x={x[piece]}
              y={y}
              letterSpacing={SPACING[piece]}
              fill={piece === 'placeholder' ? `url(#${id})` : PURPLE}
            >
              {texts[piece]}
            </SvgText>
          ))}
        </Svg>
      ) : (
        <Text numberOfLines={1} textAlign="center">
          {present.map(piece => (
            <Text
              key={piece}
              style={[
                font,
                styles.plain,
                { letterSpacing: SPACING[piece], color: piece === 'placeholder' ? MAGENTA : PURPLE },
              ]}
            >
              {texts[piece]}
            </Text>
          ))}
        </Text>
      )}
    </View>
  )
}

/**
 * The plain text is sized with `px`, but the measured one with the bare `SIZE`, since its widths
 * are in the units of the `viewBox`.
 */
const styles = StyleSheet.create({
  row: { marginTop: px(10), justifyContent: 'flex-end', overflow: 'hidden' },
  // Wide enough that no piece wraps.
  unseen: { position: 'absolute', width: 1000, flexDirection: 'row', opacity: 0, pointerEvents: 'none' },
  plain: { fontSize: px(SIZE), lineHeight: px(LINE) },
})
