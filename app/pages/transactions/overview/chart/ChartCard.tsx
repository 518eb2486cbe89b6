/*
 * Draws the two lines, the grid and the selected month's dots and amounts, and reports where the
 * user taps. It keeps no state: paths, positions and label places arrive ready, all measured from
 * the canvas's top left corner. Lines and dots are SVG, while the amounts are ordinary views laid
 * over it. A tap passes on only its `x`, and the parent decides which month that means.
 */
import { Text } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Line, type LineProps, Path } from 'react-native-svg'
import { EXPENSE, INCOME, INK, ON_COLOR } from './colors'
import { BOTTOM, BUBBLE_HEIGHT, CANVAS_HEIGHT, INSET, type Point, TOP } from './geometry'

/** The amount at a point of the selected month. */
export interface Bubble {
  /**
   * The centre of the dot, and the horizontal centre of the label.
   */
  point: Point
  text: string
  /**
   * Measured from the canvas's top. The parent keeps it between 0 and 80, so a label 16 high stays
   * within the 96 of the canvas.
   */
  top: number
  /**
   * Estimated from the number of characters, at least 40: "₦20k" gives 4 * 6 + 8 = 32 and so gets
   * 40.
   */
  width: number
}

interface ChartCardProps {
  width: number
  /** The `x` of each month. */
  positions: number[]
  /**
   * Undefined while there are no positions, and then no marker line is drawn.
   */
  selectedX?: number
  /**
   * One path for each unbroken run of months. A run of one month is only a move command and draws
   * no line, so that month shows just its dot, when selected.
   */
  incomePaths: string[]
  expensePaths: string[]
  income?: Bubble
  expense?: Bubble
  /** One month alone has no lines; the grid frames it. */
  isSingle: boolean
  onPressX: (x: number) => void
}

/**
 * The props come last so that a caller can override the defaults, as the marker does with its full
 * opacity.
 */
const GridLine = (props: LineProps) => (
  <Line stroke={INK} strokeWidth={1} strokeDasharray="3 3" strokeOpacity={0.1} {...props} />
)

const Series = ({ paths, color }: { paths: string[]; color: string }) =>
  paths.map(path => (
    <Path key={path} d={path} stroke={color} strokeWidth={2} strokeLinejoin="round" strokeLinecap="round" />
  ))

const Dot = ({ bubble, color }: { bubble?: Bubble; color: string }) =>
  bubble && <Circle cx={bubble.point.x} cy={bubble.point.y} r={3} fill={color} />

/**
 * The left edge may be negative: a label 92 wide on a point at 20 starts at -26. The margin around
 * the chart makes room for this.
 */
const Label = ({ bubble, color }: { bubble?: Bubble; color: string }) =>
  bubble && (
    <View
      style={[
        styles.bubble,
        { left: bubble.point.x - bubble.width / 2, top: bubble.top, width: bubble.width, backgroundColor: color },
      ]}
    >
      <Text numberOfLines={1} allowFontScaling={false} style={styles.text}>
        {bubble.text}
      </Text>
    </View>
  )

/** Income and expenses as lines, with a marker on the selected month. */
export function ChartCard(props: ChartCardProps) {
  const { width, positions, selectedX, incomePaths, expensePaths, income, expense, isSingle, onPressX } = props
  // At a width of 200, a single month at 100 also gets grid lines at 20 and 180.
  const columns = isSingle ? [...positions, INSET, width - INSET] : positions
  return (
    <View
      style={styles.canvas}
      testID="chart"
      onStartShouldSetResponder={() => true}
      onResponderRelease={({ nativeEvent }) => onPressX(nativeEvent.locationX)}
    >
      {/* Taps count from the left edge of what they hit: only the canvas itself may be hit. */}
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Svg width={width} height={CANVAS_HEIGHT} fill="none">
          <GridLine x1={0} x2={width} y1={TOP} y2={TOP} />
          <GridLine x1={0} x2={width} y1={BOTTOM} y2={BOTTOM} />
          {columns.map(x => (
            <GridLine key={x} x1={x} x2={x} y1={0} y2={CANVAS_HEIGHT} />
          ))}
          <Series paths={incomePaths} color={INCOME} />
          <Series paths={expensePaths} color={EXPENSE} />
          {selectedX !== undefined && <GridLine x1={selectedX} x2={selectedX} y1={2} y2={94} strokeOpacity={1} />}
          <Dot bubble={income} color={INCOME} />
          <Dot bubble={expense} color={EXPENSE} />
        </Svg>
        <Label bubble={income} color={INCOME} />
        <Label bubble={expense} color={EXPENSE} />
      </View>
    </View>
  )
}

/**
 * The text's line height of 13 and twice 1.5 of padding fill the bubble's 16 exactly. A change to
 * one needs a change to the others.
 */
const styles = StyleSheet.create({
  canvas: { height: CANVAS_HEIGHT },
  bubble: {
    position: 'absolute',
    height: BUBBLE_HEIGHT,
    paddingVertical: 1.5,
    borderRadius: BUBBLE_HEIGHT / 2,
    alignItems: 'center',
  },
  text: { fontSize: 10, lineHeight: 13, color: ON_COLOR },
})
