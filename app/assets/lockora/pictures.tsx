import { px } from 'design-kit'
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg'

/** A safe with coins beside it; `size` in design units. */
export const SafePicture = ({ size }: { size: number }) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 100 100">
    <Ellipse cx={52} cy={91} rx={42} ry={5} fill="#6A35FF" opacity={0.14} />
    <Path d="M30 82h10v7H30zM72 82h10v7H72z" fill="#4221A1" />
    <Rect x={20} y={16} width={72} height={68} rx={13} fill="#6A35FF" />
    <Rect x={27} y={23} width={58} height={54} rx={8} fill="#9A76FF" />
    <Path d="M87 34v8M87 58v8" stroke="#DFD7FF" strokeWidth={4} strokeLinecap="round" />
    <Circle cx={56} cy={50} r={16} fill="#F0ECFC" />
    <Path d="M56 39v22M46.5 44.5l19 11M46.5 55.5l19-11" stroke="#6A35FF" strokeWidth={3} strokeLinecap="round" />
    <Circle cx={56} cy={50} r={5} fill="#FFC940" />
    {[86, 80, 74].map(y => (
      <Ellipse key={y} cx={18} cy={y} rx={13} ry={5} fill="#FFC940" stroke="#F59E0B" strokeWidth={1.5} />
    ))}
    <Path d="M10 22l2 5 5 2-5 2-2 5-2-5-5-2 5-2z" fill="#FFC940" />
  </Svg>
)
