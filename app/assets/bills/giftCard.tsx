/*
 * Draws a square icon of three rounded tiles and one disc, the disc at the top right, all in the
 * caller's colour.
 */
import Svg, { Circle, G, Rect } from 'react-native-svg'

export const MoreIcon = ({ size, color }: { size: number; color: string }) => (
  <Svg width={size} height={size} viewBox="0 0 32 32">
    <G fill={color}>
      <Rect x={5} y={5} width={10} height={10} rx={3} />
      <Circle cx={22} cy={10} r={5} />
      <Rect x={5} y={17} width={10} height={10} rx={3} />
      <Rect x={17} y={17} width={10} height={10} rx={3} />
    </G>
  </Svg>
)
