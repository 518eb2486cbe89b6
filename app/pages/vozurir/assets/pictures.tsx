import { palette } from 'design-kit'
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'

const INK = palette.navy
const BRAND = palette.purple
const DEEP = '#4A20C8'

/** A tricycle with a driver and a passenger, driving to the right. The drawing is 120 wide and 80 high. */
const Tricycle = () => (
  <G>
    <Path d="M12 24h83l8 22H12Z" fill="#FFFFFF" fillOpacity={0.7} />
    {[
      { x: 37, coat: palette.green },
      { x: 72, coat: palette.orange },
    ].map(({ x, coat }) => (
      <G key={x}>
        <Circle cx={x} cy={32} r={5} fill={INK} />
        <Path d={`M${x - 10} 50v-4c0-5 4-8 10-8s10 3 10 8v4Z`} fill={coat} />
      </G>
    ))}
    <Path d="M80 46l9-5M55 22v26M94 22l10 25" stroke={DEEP} strokeWidth={3.5} strokeLinecap="round" />
    <Path d="M10 46V22C10 12 16 6 26 6h48c9 0 14 4 18 11l4 8H24v21Z" fill={DEEP} />
    <Path d="M8 45h50l7 9h13l3-9h20c8 1 13 7 13 14v4c0 2-1 3-3 3H14c-4 0-6-2-6-6Z" fill={BRAND} />
    <Path d="M8 54h52" stroke="#FFFFFF" strokeWidth={2.5} strokeOpacity={0.7} />
    <Circle cx={109} cy={54} r={3.4} fill="#FFF3C4" />
    {[30, 99].map(x => (
      <G key={x}>
        <Circle cx={x} cy={68} r={13} fill={DEEP} />
        <Circle cx={x} cy={69} r={10.5} fill={INK} />
        <Circle cx={x} cy={69} r={4} fill="#D8DADF" />
      </G>
    ))}
  </G>
)

/** A ride that is paid with the phone: 148 by 132. */
export const RidePicture = ({ width }: { width: number }) => (
  <Svg width={width} height={(width * 132) / 148} viewBox="0 0 148 132" fill="none">
    <Path d="M4 116h140" stroke="#D8DADF" strokeWidth={3} strokeLinecap="round" />
    <G transform="translate(4 34)">
      <Tricycle />
    </G>
    <G transform="translate(92 4)">
      <Rect width={46} height={62} rx={8} fill={INK} />
      <Rect x={4} y={5} width={38} height={52} rx={4} fill="#FFFFFF" />
      <Path
        d="M10 13h10v10H10ZM26 13h10v10H26ZM10 29h10v10H10ZM26 29h4v4h-4ZM32 35h4v4h-4ZM32 29h4v3h-4ZM26 36h3v3h-3Z"
        fill={INK}
      />
      <Path d="M13 16h4v4h-4ZM29 16h4v4h-4ZM13 32h4v4h-4Z" fill="#FFFFFF" />
      <Rect x={10} y={45} width={26} height={7} rx={3.5} fill={palette.green} />
    </G>
  </Svg>
)

/** A sunny street. Fills its box, aligned to the lower edge. */
export const HeroPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 360 300" preserveAspectRatio="xMidYMax slice" fill="none">
    <Rect y={-300} width={360} height={600} fill="#FFD21F" />
    <Circle cx={290} cy={74} r={92} fill="#FFDC4A" />
    <Circle cx={290} cy={74} r={58} fill="#FFE87D" />
    <Path
      d="M0 232V188h28v-26h34v40h22v-62h40v52h30v-30h36v46h26v-70h38v56h30v-36h34v50h42v24Z"
      fill="#F5BE00"
      fillOpacity={0.55}
    />
    <Path d="M0 226h360v74H0Z" fill="#3B3A66" />
    <Path d="M0 226h360v5H0Z" fill="#5A598A" />
    <Path d="M14 262h40M94 262h40M174 262h40M254 262h40M334 262h40" stroke="#FFD21F" strokeWidth={4} />
    <G transform="translate(104 127) scale(1.3)">
      <Tricycle />
    </G>
    <Path
      d="M60 178h36M44 194h46M70 210h24"
      stroke="#FFFFFF"
      strokeWidth={4}
      strokeLinecap="round"
      strokeOpacity={0.8}
    />
  </Svg>
)

/** A party popper, for a free ride. */
export const FreePartyPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 80 80" fill="none">
    <Path d="M10 72l17-42l24 24Z" fill={BRAND} />
    <Path d="M10 72l17-42l8 8Z" fill="#8F66FF" />
    <Path d="M22 42l16 16M17 55l9 9" stroke="#FFD21F" strokeWidth={4} />
    <Path d="M27 30c8-3 30 17 24 24c-5 5-30-17-24-24Z" fill="#5426DB" />
    <Path d="M40 34c2-8-2-12 1-20M48 42c8-4 11 1 21-5" stroke={palette.green} strokeWidth={4} strokeLinecap="round" />
    <Path d="M45 36c6-6 9-6 12-16" stroke={palette.orange} strokeWidth={4} strokeLinecap="round" />
    <Circle cx={28} cy={14} r={4} fill={palette.orange} />
    <Circle cx={70} cy={54} r={4} fill={BRAND} />
    <Circle cx={70} cy={16} r={3.4} fill={palette.red} />
    <Path d="M52 66l6-3l-1 7ZM16 24l6 1l-4 5Z" fill={palette.green} />
  </Svg>
)
