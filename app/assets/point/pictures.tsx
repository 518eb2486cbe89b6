/*
 * Draws a coin and a small pointer as SVG. The coin looks up its two colours in one table and the
 * path of its sign in another, so both tables use the coin's 32-unit box.
 */
import Svg, { Circle, Path } from 'react-native-svg'

/**
 * The first colour fills the whole disc, the second a disc of radius 13.5 on top, which leaves a
 * rim of 2.5 units.
 */
const COINS = { gold: ['#FFC53D', '#F29A12'], grey: ['#DCDDE3', '#C0C3C8'], purple: ['#C9B5FF', '#6A35FF'] }
const SIGNS = {
  naira: 'M12 21.5v-11l8 11v-11M9.5 14.5h13M9.5 17.5h13',
  in: 'M16 10v12M10 16h12',
  out: 'M10 16h12',
}

/**
 * Both props are typed by the keys of the tables, so a new entry there is accepted here at once.
 */
type CoinProps = { size: number; tone?: keyof typeof COINS; sign?: keyof typeof SIGNS }

/** Without a sign it leaves room for a number. */
export const CoinPicture = ({ size, tone = 'gold', sign }: CoinProps) => (
  <Svg width={size} height={size} viewBox="0 0 32 32">
    <Circle cx={16} cy={16} r={16} fill={COINS[tone][0]} />
    <Circle cx={16} cy={16} r={13.5} fill={COINS[tone][1]} />
    {sign && (
      <Path
        d={SIGNS[sign]}
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={sign === 'naira' ? 1.7 : 3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
  </Svg>
)

/**
 * The base fills the lower edge of the box, so the pointer can sit flush on what is below it.
 */
export const PointerPicture = ({ color }: { color: string }) => (
  <Svg width={16} height={8} viewBox="0 0 16 8">
    <Path d="M0 8L6.6 0.8a2 2 0 0 1 2.8 0L16 8Z" fill={color} />
  </Svg>
)
