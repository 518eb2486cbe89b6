/*
 * Draws a wrapped gift with a bow; a `color` from the caller replaces the reds of both box and
 * lid, while the ribbon and the bow keep their own.
 */
import Svg, { Path, Rect } from 'react-native-svg'

export const Gift = ({ size, color }: { size: number; color?: string }) => (
  <Svg width={size} height={size} viewBox="0 0 22 22">
    <Path
      d="M11 7C6 7 4.6 2 7.6 2 10 2 11 5 11 7c0-2 1-5 3.4-5 3 0 1.6 5-3.4 5z"
      fill="none"
      stroke="#FFB020"
      strokeWidth={1.6}
    />
    <Rect x={3.5} y={10} width={15} height={10.5} rx={1.5} fill={color ?? '#F4524D'} />
    <Rect x={2} y={6.5} width={18} height={4.5} rx={1.2} fill={color ?? '#FF7A6B'} />
    <Rect x={9.4} y={6.5} width={3.2} height={14} fill="#FFD25E" />
  </Svg>
)
