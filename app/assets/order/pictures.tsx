import Svg, { Circle, Path } from 'react-native-svg'

/** The mark of an order that has no picture of its own. */
export const BillPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 40 40" fill="none">
    <Circle cx={20} cy={20} r={19.5} fill="#6A35FF" />
    <Path d="M12.5 9.5h15v20.5l-2.5-2l-2.5 2l-2.5-2l-2.5 2l-2.5-2l-2.5 2Z" fill="#FFFFFF" />
    <Path d="M16 15h8M16 19h8M16 23h5" stroke="#6A35FF" strokeWidth={1.8} strokeLinecap="round" />
  </Svg>
)
