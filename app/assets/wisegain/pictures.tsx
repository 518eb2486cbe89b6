import { px } from 'design-kit'
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg'

/** Bars that rise to a coin; `size` in design units. */
export const GrowthPicture = ({ size }: { size: number }) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 100 100">
    <Ellipse cx={52} cy={91} rx={44} ry={5} fill="#6A35FF" opacity={0.14} />
    <Rect x={14} y={66} width={21} height={24} rx={5} fill="#B79FFF" />
    <Rect x={41} y={52} width={21} height={38} rx={5} fill="#9A76FF" />
    <Rect x={68} y={36} width={21} height={54} rx={5} fill="#6A35FF" />
    <Path
      d="M12 54l16-14 9 5 19-19m-11 0h11v11"
      fill="none"
      stroke="#1BC286"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={78} cy={18} r={13} fill="#FFC940" />
    <Circle cx={78} cy={18} r={8} fill="none" stroke="#F59E0B" strokeWidth={2} />
  </Svg>
)
