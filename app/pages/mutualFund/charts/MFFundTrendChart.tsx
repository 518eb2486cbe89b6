/*
 * Draws a fund's history as a line over a fading area, and reports the point under a finger.
 * `MFFundTrendModel` places the points for the given size; the path is built from its list, and
 * touches are looked up in the same model, so the reported point lies on the drawn curve. What to
 * show for that point is left to the owner of `panCB`.
 */
import { palette } from 'design-kit'
import { useId } from 'react'
import { type GestureResponderEvent, View } from 'react-native'
import Svg, { Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg'
import { MFFundBuildPath, MFFundTrendModel, type PlacedPoint, type TrendPoint } from './trendModel'

interface MFFundTrendChartProps {
  width: number
  height: number
  data: TrendPoint[]
  fundType: number
  /** Called with the point under the finger, and with nothing when it lifts. */
  panCB: (point?: PlacedPoint) => void
}

/** The curve. It has no state, so that it does not render again while a finger moves over it. */
export function MFFundTrendChart({ width, height, data, fundType, panCB }: MFFundTrendChartProps) {
  // Gives the gradient an id of its own, so charts on one screen do not share a name.
  const id = useId()
  const model = new MFFundTrendModel(width, height, data, fundType)
  const { color, dividerY, last, area } = model
  // Used twice: closed down to the bottom edge for the area, and open for the line. A single point
  // has no length, so its line is drawn 6 units further to be visible.
  const curve = MFFundBuildPath(model.list)
  // `locationX` counts from the element that was touched. The `Svg` takes no touches, so that is
  // the outer view, whose left edge is the model's x of 0.
  const follow = ({ nativeEvent }: GestureResponderEvent) => panCB(model.pointAt(nativeEvent.locationX))

  return (
    <View
      testID="trend-chart"
      style={{ width, height }}
      onStartShouldSetResponder={() => model.isValid}
      onResponderGrant={follow}
      onResponderMove={follow}
      onResponderRelease={() => panCB()}
      onResponderTerminate={() => panCB()}
    >
      {model.isValid && (
        <Svg width={width} height={height} pointerEvents="none">
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={color} stopOpacity={0.2} />
              <Stop offset="1" stopColor={color} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={`${curve} V ${height} H ${area.sx} Z`} fill={`url(#${id})`} />
          <Line
            x1={0}
            x2={width}
            y1={dividerY}
            y2={dividerY}
            stroke={palette.silver}
            strokeWidth={0.5}
            strokeDasharray="3 3"
          />
          <Path d={data.length > 1 ? curve : `${curve} H ${last.x + 6}`} fill="none" stroke={color} strokeWidth={1.5} />
        </Svg>
      )}
    </View>
  )
}
