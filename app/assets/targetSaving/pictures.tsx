/*
 * Draws the pictures for savings targets out of one small palette. `Board` has no `Svg` of its own
 * and expects a parent whose units place it around (24, 24). `SharePicture` meets that by starting
 * its viewBox at -24: the usual square of 48 stays in the middle, with 24 units on either side for
 * the friends.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg'

/**
 * Passed to `Svg` as it is, without `px`.
 */
type PictureProps = { size: number }

const TINT = '#F0ECFC'
const SHADE = '#D6C9FF'
const BRAND = '#6A35FF'
const GOLD = '#FFC542'
const DARK_GOLD = '#F2A413'

/** A dartboard around the middle of a square of 48. */
const Board = () => (
  <>
    <Circle cx={24} cy={24} r={13} fill="#FFFFFF" stroke={SHADE} strokeWidth={3} />
    <Circle cx={24} cy={24} r={6.5} fill="none" stroke={SHADE} strokeWidth={3} />
    <Path
      d="M24 24l10-10m0-4v4h4"
      stroke={BRAND}
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </>
)

/** For a target that has no picture of its own. */
export const DefaultTargetPicture = ({ size }: PictureProps) => (
  <Svg width={size} height={size} viewBox="0 0 48 48">
    <Rect width={48} height={48} fill={TINT} />
    <Board />
  </Svg>
)

/**
 * Unlike the default picture it has a round ground, so the corners stay transparent.
 */
export const NoTargetsPicture = ({ size }: PictureProps) => (
  <Svg width={size} height={size} viewBox="0 0 48 48">
    <Circle cx={24} cy={24} r={20} fill={TINT} />
    <Circle cx={5} cy={13} r={1.6} fill={SHADE} />
    <Circle cx={44} cy={37} r={1.2} fill={SHADE} />
    <Board />
  </Svg>
)

/**
 * The lower edge of the shoulders is an arc of radius 12, like the disc, so the two edges run
 * together at the bottom.
 */
export const DefaultAvatar = ({ size }: PictureProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={12} fill={TINT} />
    <Circle cx={12} cy={9.5} r={4} fill={SHADE} />
    <Path d="M4 21a8.5 8.5 0 0 1 16 0a12 12 0 0 1-16 0z" fill={SHADE} />
  </Svg>
)

/**
 * The dark ellipse lies 4 units right of the gold one and 1 below, and shows as the coin's
 * thickness. The inner ring and the letter have no fill of their own: they inherit `none` from the
 * `Svg`, and without it they would be filled black.
 */
export const SavingsCoinPicture = ({ size }: PictureProps) => (
  <Svg width={size} height={size} viewBox="0 0 48 48" fill="none">
    <Ellipse cx={26} cy={25} rx={18} ry={19} fill={DARK_GOLD} />
    <Ellipse cx={22} cy={24} rx={18} ry={19} fill={GOLD} />
    <Ellipse cx={22} cy={24} rx={13.5} ry={14.5} stroke="#FFE49C" strokeWidth={1.5} />
    <Path
      d="M17 31V17l10 14V17M14 22h16M14 26h16"
      stroke="#FFFFFF"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

/** Two friends and the goal between them; `size` is its height, and it is twice as wide. */
export const SharePicture = ({ size }: PictureProps) => (
  <Svg width={2 * size} height={size} viewBox="-24 0 96 48">
    <Path d="M-2 24h52" stroke={SHADE} strokeWidth={1.5} strokeDasharray="2 3" strokeLinecap="round" />
    <Circle cx={24} cy={24} r={18} fill={TINT} />
    <Board />
    <Circle cx={-11} cy={19} r={5} fill={BRAND} />
    <Path d="M-20 34a9 8 0 0 1 18 0z" fill={BRAND} />
    <Circle cx={59} cy={19} r={5} fill={GOLD} />
    <Path d="M50 34a9 8 0 0 1 18 0z" fill={GOLD} />
  </Svg>
)
