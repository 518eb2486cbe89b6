import Svg, { Circle, Path } from 'react-native-svg'

const WORD = 'M1 1L4.5 12L8 1M18 1H11.5V12H18M11.5 6.5H17M21.5 1V12H27.5M28.5 1H37M32.75 1V12M45 1a5.5 5.5 0 1 0 .01 0'
const SMALL_WORD = 'M54 1l2 4.6L58 1'

/** The partner bank's name. `color` stands out from the page: black, or white in the dark theme. */
export const VeltoWordmark = ({ width, height, color }: { width: number; height: number; color: string }) => (
  <Svg width={width} height={height} viewBox="0 0 59 13" fill="none">
    <Path d={WORD} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    <Path d={SMALL_WORD} stroke="#00A49A" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
)

/** The partner bank's mark. */
export const VeltoMark = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Circle cx={12} cy={12} r={10.5} fill="#00A49A" />
    <Path
      d="M7.5 7.5L12 16.5L16.5 7.5"
      stroke="#FFFFFF"
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
