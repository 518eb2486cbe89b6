/*
 * Draws a face between scan corners with a crossed badge, and a tab with a tick for the corner of
 * a box. In `FaceMismatch` the stroke is set on the `Svg` and inherited, so the badge has to
 * switch it off.
 */
import Svg, { Circle, Path } from 'react-native-svg'

/** A face that was not recognised. */
export const FaceMismatch = ({ size, color }: { size: number; color: string }) => (
  <Svg width={size} height={size} viewBox="0 0 44 44" fill="none" stroke={color} strokeWidth={3} strokeLinecap="round">
    <Path d="M3 13V9a6 6 0 0 1 6-6h4M31 3h4a6 6 0 0 1 6 6v4M13 41H9a6 6 0 0 1-6-6v-4" />
    <Path d="M15 17v2M29 17v2M15.5 30q6.500-5 12 0" />
    <Circle cx={35} cy={35} r={9} fill={color} stroke="none" />
    <Path d="M32 32l6 6M38 32l-6 6" stroke="#FFFFFF" strokeWidth={2.2} />
  </Svg>
)

/** Marks the chosen one of several boxes, in its top or bottom right corner. */
export const ChosenCorner = ({
  width,
  height,
  color,
  atBottom,
}: {
  width: number
  height: number
  color: string
  /**
   * Flips the tab for the lower corner; the tick is a path of its own and stays upright. Left out,
   * the tab is for the top.
   */
  atBottom?: boolean
}) => (
  <Svg width={width} height={height} viewBox="0 0 22 18" fill="none">
    <Path
      d={atBottom ? 'M0 18H15a7 7 0 0 0 7-7V0H12A12 12 0 0 0 0 12Z' : 'M0 0H15a7 7 0 0 1 7 7V18H12A12 12 0 0 1 0 6Z'}
      fill={color}
    />
    <Path
      d="M8 8.200l3 3l5.500-5.500"
      stroke="#FFFFFF"
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
