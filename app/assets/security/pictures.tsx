/*
 * Draws shields, a padlock, card grounds, a face, a medal and speech bubbles as SVG. The sizes are
 * used as they come, without `px`, so scaling is up to the caller. The two shields share one
 * outline and its shaded half, and the stroked marks share the props in `line`. A picture with a
 * fixed proportion takes its width and works out the height.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg'

/**
 * Drawn in a box of 150 around x = 75. `ShieldPicture` scales it by .85 and shifts it by 11.25,
 * which is 75 × .15, so the middle of the halo stays the middle of the shield.
 */
const SHIELD = 'M75 25l41 15v31c0 27-17 46-41 56-24-10-41-29-41-56V40z'
/**
 * The right edge of `SHIELD`, closed straight up the middle from (75, 127) to (75, 25). Change the
 * two together, or the shade will stick out of the shield.
 */
const SHADED_HALF = 'M75 25l41 15v31c0 27-17 46-41 56z'
/**
 * Spread it before a `stroke` of one's own: the later prop wins, and the white here is just the
 * default. `as const` keeps the literal types that the SVG props ask for.
 */
const line = { fill: 'none', stroke: '#FFFFFF', strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/**
 * In the coordinates of `SHIELD`, and scaled along with it. The dot of `alert` is a line half a
 * unit long, which the round caps turn into a dot about as wide as the stroke.
 */
const MARKS = {
  tick: 'M58 75l12 12 23-25',
  alert: 'M75 54v26M75 95v.5',
  lock: 'M66 68v-7a9 9 0 0 1 18 0v7M62 72h26v18H62z',
}

type ShieldProps = { size: number; color: string; mark: keyof typeof MARKS }

/** A shield in its halo: how the account stands. */
export const ShieldPicture = ({ size, color, mark }: ShieldProps) => (
  <Svg width={size} height={size} viewBox="0 0 150 150">
    <Circle cx={75} cy={75} r={73} fill={color} opacity={0.07} />
    <Circle cx={75} cy={75} r={58} fill={color} opacity={0.1} />
    <G transform="translate(11.25 11.25) scale(.85)">
      <Path d={SHIELD} fill={color} stroke={color} strokeOpacity={0.35} strokeWidth={9} strokeLinejoin="round" />
      <Path d={SHADED_HALF} fill="#000000" opacity={0.08} />
      <Path d={MARKS[mark]} {...line} strokeWidth={mark === 'lock' ? 5 : 8} />
    </G>
  </Svg>
)

/** A shield that guards a coin, 137 by 144. */
export const ProtectionShield = ({ width }: { width: number }) => (
  <Svg width={width} height={(width * 144) / 137} viewBox="18 14 114 120">
    <Path d={SHIELD} fill="#7C4DFF" stroke="#CDBAFF" strokeWidth={5} strokeLinejoin="round" />
    <Path d={SHADED_HALF} fill="#000000" opacity={0.1} />
    <Circle cx={75} cy={73} r={22} fill="#FFC94D" stroke="#FFE6A8" strokeWidth={3} />
    <Path d="M67 84V62l16 22V62M62 70h26M62 76h26" {...line} stroke="#A86400" strokeWidth={2.6} />
    <Path
      d="M123 22l2 5 5 2-5 2-2 5-2-5-5-2 5-2zM26 92l1.5 3.5 3.5 1.5-3.5 1.5-1.5 3.5-1.5-3.5-3.5-1.5 3.5-1.5z"
      fill="#FFC94D"
    />
  </Svg>
)

/**
 * The shackle is painted first and ends at 36, so the body, which starts at 33, hides its round
 * ends. The darker half has to repeat the body's corner radius of 10.
 */
export const Padlock = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 80 80">
    <Path d="M26 36V25a14 14 0 0 1 28 0v11" {...line} stroke="#B9A2FF" strokeWidth={7} />
    <Rect x={14} y={33} width={52} height={40} rx={10} fill="#FFC94D" />
    <Path d="M40 33h16a10 10 0 0 1 10 10v20a10 10 0 0 1-10 10H40z" fill="#FFB81F" />
    <Path d="M40 48v11" {...line} stroke="#A86400" strokeWidth={6} />
  </Svg>
)

/** The ground of a card: it fills its parent, with the lost thing at the right. */
const stolenThing = (ground: string, thing: string) => () => (
  <Svg width="100%" height="100%" viewBox="0 0 304 88" preserveAspectRatio="xMaxYMid slice">
    <Rect width={304} height={88} fill={ground} />
    <Circle cx={268} cy={92} r={62} fill="#FFFFFF" opacity={0.08} />
    <Path d={thing} {...line} strokeWidth={3} opacity={0.35} />
  </Svg>
)
/**
 * The phone's sides run down to 96, past the ground's height of 88, so it seems to stick up from
 * the lower edge. With `slice` a narrow parent loses the left of the ground first, and the phone
 * stays in sight.
 */
export const StolenPhone = stolenThing('#6A35FF', 'M248 96V50a6 6 0 0 1 6-6h26a6 6 0 0 1 6 6v46M261 52h12')
/**
 * This one ends at 82 and shows whole. The stripe at 57 is 58 long, exactly from edge to edge.
 */
export const StolenCard = stolenThing(
  '#2B2F6B',
  'M238 46h50a4 4 0 0 1 4 4v28a4 4 0 0 1-4 4h-50a4 4 0 0 1-4-4V50a4 4 0 0 1 4-4zM234 57h58M242 73h14',
)

/**
 * The mouth arches upwards because the sweep flag is 1: it rises from 34 to 30 in the middle. With
 * 0 the same arc would be a smile.
 */
export const SadFace = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 48 48">
    <Circle cx={24} cy={24} r={23} fill="#FFC94D" />
    <Path d="M17 18v3M31 18v3M16 34a10 10 0 0 1 16 0" {...line} stroke="#7A4A00" strokeWidth={3} />
  </Svg>
)

/** A medal in confetti, 256 by 109. */
export const Congratulation = ({ width, color }: { width: number; color: string }) => (
  <Svg width={width} height={(width * 109) / 256} viewBox="0 0 256 109">
    <Ellipse cx={128} cy={104} rx={44} ry={4} fill={color} opacity={0.12} />
    <Circle cx={128} cy={50} r={46} fill={color} opacity={0.14} />
    <Circle cx={128} cy={50} r={34} fill={color} />
    <Path d="M113 51l11 11 20-22" {...line} strokeWidth={6} />
    <Path d="M48 28l9 7M204 70l10 4M66 82l-8 6" {...line} stroke="#FFB81F" strokeWidth={5} />
    <Path d="M196 22l7-8M26 62l10-2M226 44l8-3" {...line} stroke="#8F66FF" strokeWidth={5} />
    <Path d="M70 12v.1M186 92v.1M62 56v.1M190 48v.1" {...line} stroke="#FE7A7B" strokeWidth={6} />
  </Svg>
)

/** Speech bubbles for a coloured ground, 125 by 110. */
export const Bubbles = ({ width }: { width: number }) => (
  <Svg width={width} height={(width * 110) / 125} viewBox="0 0 125 110" fill="#FFFFFF">
    <Path
      d="M62 14h56a16 16 0 0 1 16 16v20a16 16 0 0 1-16 16h-8v14L94 66H62a16 16 0 0 1-16-16V30a16 16 0 0 1 16-16z"
      opacity={0.14}
    />
    <Path
      d="M24 52h40a12 12 0 0 1 12 12v16a12 12 0 0 1-12 12H42l-14 12V92h-4a12 12 0 0 1-12-12V64a12 12 0 0 1 12-12z"
      opacity={0.1}
    />
  </Svg>
)
