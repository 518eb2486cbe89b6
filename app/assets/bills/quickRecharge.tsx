/*
 * Draws two pictures, each a `Phone` that gets its own shapes as children. `Phone` sets the
 * drawing space of 120 by 96 and works out the height from `width`, so a width of 60 gives a
 * height of 48. The children are painted after the phone and outside its turned group, so they lie
 * over the screen, stay upright and use the coordinates of the whole picture.
 */
import type { ReactNode } from 'react'
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'

/**
 * Shared by the phone's body and the arrow that points up in `DataPicture`, so a change here
 * recolours both.
 */
const BRAND = '#6A35FF'
const BRIGHT = '#9673FF'
const PALE = '#D6C9FF'
const GOLD = '#FFB020'

type PictureProps = { width: number }

/** A phone that leans towards the text beside it, and what it is filled with. */
const Phone = ({ width, children }: PictureProps & { children: ReactNode }) => (
  <Svg width={width} height={(width * 96) / 120} viewBox="0 0 120 96" fill="none">
    <Circle cx={64} cy={50} r={44} fill={BRIGHT} opacity={0.16} />
    <Circle cx={12} cy={30} r={3} fill={BRIGHT} />
    <Path d="M108 16v8M104 20h8" stroke={GOLD} strokeWidth={2.5} strokeLinecap="round" />
    <G transform="rotate(10 64 50)">
      <Rect x={43} y={10} width={42} height={78} rx={9} fill={BRAND} />
      <Rect x={47} y={15} width={34} height={68} rx={5} fill="#FFFFFF" />
      <Rect x={58} y={18} width={12} height={3} rx={1.5} fill={PALE} />
    </G>
    {children}
  </Svg>
)

/** Data flows up and down. */
export const DataPicture = ({ width }: PictureProps) => (
  <Phone width={width}>
    <G strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M58 62V42M51.5 48.5L58 42l6.5 6.5" stroke={BRAND} />
      <Path d="M70 40v20M63.5 53.5L70 60l6.5-6.5" stroke={BRIGHT} transform="translate(3 2)" />
      <Path d="M92 40a14 14 0 0 1 0 20M99 33a24 24 0 0 1 0 34" stroke={GOLD} />
    </G>
  </Phone>
)

/** A coin goes in. */
export const AirtimePicture = ({ width }: PictureProps) => (
  <Phone width={width}>
    <G stroke={PALE} strokeWidth={4} strokeLinecap="round">
      <Path d="M54 34h22M52 43h14" />
    </G>
    <Circle cx={88} cy={64} r={18} fill={GOLD} />
    <Circle cx={88} cy={64} r={13.5} stroke="#FFFFFF" strokeWidth={1.5} opacity={0.7} />
    <Path
      d="M83.5 71V57l9 14V57M80.5 62h15M80.5 66h15"
      stroke="#FFFFFF"
      strokeWidth={2.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Phone>
)
