/*
 * Draws pictures for loan offers and reminders, each in an `Svg` with a drawing space of its own;
 * some take a `size` and others have fixed measures. `CoinShape` is the shared part: `Coin` shows
 * it alone and `Celebration` places it three times by transforms, so an edit to it changes both.
 */
import { StyleSheet } from 'react-native'
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'

type Sized = { size: number }

const TEAL = '#00A49A'
const MINT = '#B1E5E2'
const GOLD = '#FFC53D'
const AMBER = '#FF9900'
const LILAC = '#B9A3FF'

/**
 * Made for the coin's square of 40: it spans 12.5 to 27.5 across and 14 to 26 down, which centres
 * it on (20, 20).
 */
const NAIRA = 'M15.5 26V14l9 12V14M12.5 18.5h15M12.5 21.8h15'

/**
 * Returns bare shapes without an `Svg`, so that it can be nested in a larger drawing. It takes up
 * a square of 40, and a turn about (20, 20) leaves it where it is.
 */
const CoinShape = () => (
  <>
    <Circle cx={20} cy={20} r={19} fill={AMBER} />
    <Circle cx={20} cy={20} r={15.5} fill={GOLD} />
    <Path d={NAIRA} stroke="#B86A00" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" fill="none" />
  </>
)

export const Coin = ({ size }: Sized) => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <CoinShape />
  </Svg>
)

/** Coins among confetti, over good news. It is 100 high. */
export const Celebration = () => (
  <Svg width="100%" height={100} viewBox="0 0 280 100">
    <Rect x={34} y={52} width={12} height={6} rx={2} fill={LILAC} transform="rotate(-30 40 55)" />
    <Rect x={72} y={20} width={12} height={6} rx={2} fill={MINT} transform="rotate(40 78 23)" />
    <Rect x={198} y={16} width={12} height={6} rx={2} fill={GOLD} transform="rotate(-35 204 19)" />
    <Rect x={236} y={54} width={12} height={6} rx={2} fill={MINT} transform="rotate(25 242 57)" />
    <Circle cx={56} cy={36} r={3} fill={GOLD} />
    <Circle cx={108} cy={10} r={2.5} fill={LILAC} />
    <Circle cx={226} cy={36} r={3} fill={LILAC} />
    <G transform="translate(80 42) scale(1.1) rotate(-15 20 20)">
      <CoinShape />
    </G>
    <G transform="translate(156 42) scale(1.1) rotate(15 20 20)">
      <CoinShape />
    </G>
    <G transform="translate(106 14) scale(1.7)">
      <CoinShape />
    </G>
  </Svg>
)

/** Over a warning of a due date. */
export const AlarmClock = () => (
  <Svg width={68} height={60} viewBox="0 0 68 60" fill="none">
    <Path d="M9 15L20 5M59 15L48 5M19 51l-4 6M49 51l4 6" stroke={GOLD} strokeWidth={6} strokeLinecap="round" />
    <Circle cx={34} cy={32} r={25} fill={TEAL} />
    <Circle cx={34} cy={32} r={19} fill="#FFFFFF" />
    <Path d="M34 20v12l8 5" stroke="#202046" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
)

/**
 * Both stars are parts of one path, and the fill and the half opacity are set once for the whole
 * drawing.
 */
export const Sparkles = () => (
  <Svg width={72} height={64} viewBox="0 0 72 64" fill={LILAC} opacity={0.5}>
    <Path d="M18 4l3 8 8 3-8 3-3 8-3-8-8-3 8-3zM36 24l2 5 5 2-5 2-2 5-2-5-5-2 5-2z" />
  </Svg>
)

/** A ticket of 208 by 72, behind what is printed on it. Its stub begins at 144. */
export const VoucherGround = () => (
  <Svg width={208} height={72} viewBox="0 0 208 72" style={StyleSheet.absoluteFill}>
    <Path
      d="M10 0h128a6 6 0 0 0 12 0h48a10 10 0 0 1 10 10v52a10 10 0 0 1-10 10h-48a6 6 0 0 0-12 0H10A10 10 0 0 1 0 62V10A10 10 0 0 1 10 0z"
      fill={TEAL}
    />
    <Path d="M144 11v50" stroke={MINT} strokeDasharray="3 3" />
  </Svg>
)

export const Lightning = ({ size }: Sized) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M14 1L4 14h6.5L9 23l11-14h-7z" fill={GOLD} />
  </Svg>
)

/**
 * In the path the finger points straight up; the turn by -20 degrees about the middle of the
 * square leans it to the left.
 */
export const PointingHand = ({ size }: Sized) => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <Path
      d="M12 5a3 3 0 0 1 6 0v10l11 2a5 5 0 0 1 4 5.5L31.5 33a5 5 0 0 1-5 4H17a5 5 0 0 1-4-2L5 24a3 3 0 0 1 4.5-3.5L12 23z"
      fill="#FFD9B0"
      stroke="#E8A566"
      strokeWidth={1.5}
      strokeLinejoin="round"
      transform="rotate(-20 20 20)"
    />
  </Svg>
)

/** The tip of a speech bubble, pointing up. */
export const BubbleTip = ({ color }: { color: string }) => (
  <Svg width={12} height={6} viewBox="0 0 12 6">
    <Path d="M0 6L6 0l6 6z" fill={color} />
  </Svg>
)
