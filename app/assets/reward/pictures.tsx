/*
 * Draws a wrapped gift and a flat triangle as SVG, at the size the caller gives.
 */
import Svg, { Path, Rect } from 'react-native-svg'

/**
 * The order of painting matters: the lid, from 15 to 25, covers the foot of the bow and the top of
 * the box at 22, and the ribbon comes last, over both.
 */
export const GiftPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 48 48">
    <Path
      d="M24 15C20 4 10 5 12 11c1 3 6 4 12 4Zm0 0c4-11 14-10 12-4c-1 3-6 4-12 4Z"
      fill="none"
      stroke="#FFD66B"
      strokeWidth={3}
    />
    <Rect x={8} y={22} width={32} height={22} rx={3} fill="#6A35FF" />
    <Rect x={5} y={15} width={38} height={10} rx={3} fill="#9673FF" />
    <Rect x={21} y={15} width={6} height={29} fill="#FFD66B" />
  </Svg>
)

/** Points up, at the day that the prize line is about. */
export const DayArrow = ({ width, color }: { width: number; color: string }) => (
  <Svg width={width} height={width / 2} viewBox="0 0 12 6">
    <Path d="M0 6L6 0l6 6Z" fill={color} />
  </Svg>
)
