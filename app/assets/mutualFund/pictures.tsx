/*
 * Draws pictures for funds, levels and rankings. Sizes go through `px` at the root of each
 * drawing, so the shapes inside keep to the plain units of its viewBox. `FundIcon` works
 * differently: it puts a glyph of the icon font in a `Box` and takes its colours from the theme,
 * where the drawings have fixed ones.
 */
import { Box, IconFont, px, useTheme } from 'design-kit'
import Svg, { Circle, Ellipse, G, Path, Rect, Text as SvgText } from 'react-native-svg'

/** Sizes are design units. */
type Sized = { size: number }

/**
 * Drawn around (0, 0) rather than from a corner, so a translate says where its middle goes and a
 * scale lets it grow in place.
 */
const STAR = 'M0-10l2.9 6.1 6.6.8-4.9 4.6 1.3 6.6L0 4.9l-5.9 3.2 1.3-6.6-4.9-4.6 6.6-.8z'

/** A badge of rank, for the account's level. */
export const LevelPicture = () => (
  <Svg width={px(87)} height={px(93)} viewBox="0 0 87 93">
    <Path d="M43.5 3l35 13v27c0 23-15 39-35 47-20-8-35-24-35-47V16z" fill="#CDBBFF" />
    <Path d="M43.5 11l27 10v22c0 18-11 31-27 38-16-7-27-20-27-38V21z" fill="#6A35FF" />
    <Path d={STAR} transform="translate(43.5 35) scale(1.3)" fill="#FFC940" />
    <Path d="M31 61l12.5-8L56 61M35 69l8.5-5.5L52 69" fill="none" stroke="#FFFFFF" strokeWidth={3.5} />
  </Svg>
)

/**
 * The cup is painted over the inner ends of the handles and the top of the stem, and the foot over
 * the stem's lower end, so the order has to stay.
 */
export const AwardPicture = ({ size = 88 }: Partial<Sized>) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 100 100">
    <Path d="M28 22H13c0 17 6 26 20 28M72 22h15c0 17-6 26-20 28" fill="none" stroke="#F59E0B" strokeWidth={5} />
    <Rect x={45} y={60} width={10} height={18} fill="#F59E0B" />
    <Path d="M27 12h46v28a23 23 0 0 1-46 0z" fill="#FFC940" />
    <Path d={STAR} transform="translate(50 35) scale(1.3)" fill="#FFFFFF" />
    <Rect x={30} y={76} width={40} height={14} rx={4} fill="#6A35FF" />
  </Svg>
)

/** Rising bars and a coin. */
export const MarketPicture = ({ size }: Sized) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 100 100">
    <Rect x={8} y={64} width={22} height={28} rx={5} fill="#CDBBFF" />
    <Rect x={36} y={48} width={22} height={44} rx={5} fill="#9B77FF" />
    <Rect x={64} y={30} width={22} height={62} rx={5} fill="#6A35FF" />
    <Path d="M8 48l22-18 12 7L68 13M56 12h13v13" fill="none" stroke="#1BC286" strokeWidth={5} strokeLinecap="round" />
    <Circle cx={82} cy={80} r={15} fill="#FFC940" />
    <Circle cx={82} cy={80} r={9} fill="none" stroke="#F59E0B" strokeWidth={3} />
  </Svg>
)

export const BlankTrendPicture = ({ size }: Sized) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 50 50" fill="none" stroke="#C0C3C8" strokeWidth={2.5}>
    <Path d="M5 5v40h41" strokeLinecap="round" />
    <Path d="M12 35l10-12 8 7 13-16" strokeDasharray="4 4" />
  </Svg>
)

/** The colours of the first three places. */
export const MEDAL_COLORS = ['#FFC11B', '#829FBA', '#CA7425']

/**
 * `place` has to be 1, 2 or 3: it counts from 1 and the colours from 0, so place 3 reads index 2,
 * and a larger one finds no colour.
 */
export const MedalPicture = ({ place, size }: Sized & { place: number }) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 20 20">
    <Circle cx={10} cy={10} r={9} fill={MEDAL_COLORS[place - 1]} />
    <SvgText x={10} y={14.3} fontSize={12} fontFamily="Roboto-Bold" textAnchor="middle" fill="#FFFFFF">
      {place}
    </SvgText>
  </Svg>
)

/**
 * Listed from left to right, not by rank. `x` grows by 56, the width of a block, so the three
 * touch and fill 168. A smaller `y` makes a higher block: 136 - 38 gives first place 98, against
 * 78 and 70 for the others.
 */
const STEPS = [
  { place: 2, x: 0, y: 58, fill: '#9B77FF' },
  { place: 1, x: 56, y: 38, fill: '#6A35FF' },
  { place: 3, x: 112, y: 66, fill: '#B9A0FF' },
]

/**
 * The crown has fixed coordinates around x = 84, the middle of first place's block (56 + 28), so
 * it does not follow a change in `STEPS`.
 */
export const PodiumPicture = () => (
  <Svg width={px(168)} height={px(136)} viewBox="0 0 168 136">
    <Path d="M68 33l-3-22 11 8 8-14 8 14 11-8-3 22z" fill="#FFC940" />
    {STEPS.map(({ place, x, y, fill }) => (
      <G key={place}>
        <Rect x={x} y={y} width={56} height={136 - y} rx={6} fill={fill} />
        <SvgText x={x + 28} y={y + 22} fontSize={19} fontFamily="Roboto-Bold" textAnchor="middle" fill="#FFFFFF">
          {place}
        </SvgText>
      </G>
    ))}
  </Svg>
)

/** The right half of a wreath. */
export const LeavesPicture = () => (
  <Svg width={px(70)} height={px(136)} viewBox="0 0 70 136">
    <Path d="M24 122c30-24 34-60 16-92" fill="none" stroke="#F59E0B" strokeWidth={2} />
    {[
      [40, 25, -20],
      [54, 42, 30],
      [38, 46, -50],
      [58, 64, 45],
      [41, 66, -40],
      [55, 87, 60],
      [38, 86, -25],
      [46, 108, 75],
    ].map(([x, y, turn]) => (
      <Ellipse key={`${x} ${y}`} rx={4.5} ry={10} transform={`translate(${x} ${y}) rotate(${turn})`} fill="#FFC940" />
    ))}
  </Svg>
)

/** A glyph in the primary colour on a pale disc. */
export function FundIcon({ name, size }: Sized & { name: Parameters<typeof IconFont>[0]['name'] }) {
  // The `Box` is given its colour by name, but the glyph gets a value, which has to be read from
  // the theme first.
  const { colors } = useTheme()
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      backgroundColor="colorPrimarySecondary"
      style={{ width: px(size), height: px(size), borderRadius: px(size) }}
    >
      <IconFont name={name} size={px(size * 0.58)} color={colors.colorPrimary} />
    </Box>
  )
}
