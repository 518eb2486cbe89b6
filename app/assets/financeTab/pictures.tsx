/*
 * Supplies icons and small pictures for finance. Those drawn here pass their size through `px`
 * themselves, so callers hand over the raw number. Two more come from `accountIcon`, given a name
 * and a colour. `BarsIcon` takes its colour from the caller, while `TrendArrow` picks one by
 * direction.
 */
import { px } from 'design-kit'
import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { accountIcon } from '../savings/pictures'

/** Sizes are design units. */
type Sized = { size: number }

export const TargetIcon = accountIcon('PositionFill', '#FFA435')
export const FixedIcon = accountIcon('LockFill', '#354DFF')

export const BarsIcon = ({ size, color }: Sized & { color: string }) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 24 24">
    <Path d="M5 20v-7M12 20V4M19 20V9" stroke={color} strokeWidth={3} strokeLinecap="round" />
  </Svg>
)

/**
 * `isDown` sets shape and colour together: red pointing down, green pointing up. There is no third
 * look for a change of zero, so the caller decides which of the two it counts as.
 */
export const TrendArrow = ({ size, isDown }: Sized & { isDown: boolean }) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 12 12">
    <Path d={isDown ? 'M6 11L2 6h2.7V1h2.6v5H10z' : 'M6 1l4 5H7.3v5H4.7V6H2z'} fill={isDown ? '#FE5455' : '#1BC286'} />
  </Svg>
)

/** Bars that rise to a coin. */
export const BoostPicture = ({ size }: Sized) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 48 48">
    <Rect x={4} y={30} width={10} height={18} rx={2} fill="#6A35FF" opacity={0.2} />
    <Rect x={18} y={23} width={10} height={25} rx={2} fill="#6A35FF" opacity={0.35} />
    <Rect x={32} y={18} width={10} height={30} rx={2} fill="#6A35FF" opacity={0.55} />
    <Circle cx={37} cy={8} r={7} fill="#FFC940" />
    <Circle cx={37} cy={8} r={4} fill="none" stroke="#F59E0B" strokeWidth={1.5} />
  </Svg>
)

/**
 * The order of painting matters: the handles and the stem come before the cup, which covers their
 * inner ends, and the star comes last to lie on the cup.
 */
export const RankingAwardPicture = ({ size }: Sized) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 100 100">
    <Circle cx={50} cy={50} r={46} fill="#FFFFFF" opacity={0.1} />
    <Path d="M31 28H19c0 16 6 22 17 23M69 28h12c0 16-6 22-17 23" fill="none" stroke="#F59E0B" strokeWidth={4} />
    <Path d="M45 58h10v16H45z" fill="#F59E0B" />
    <Path d="M30 20h40v20c0 14-9 22-20 22s-20-8-20-22z" fill="#FFC940" />
    <Rect x={34} y={72} width={32} height={9} rx={3} fill="#FFC940" />
    <Path d="M50 28l3.2 7 7.6.8-5.7 5.2 1.6 7.5-6.7-3.9-6.7 3.9 1.6-7.5-5.7-5.2 7.6-.8z" fill="#FFFFFF" />
  </Svg>
)
