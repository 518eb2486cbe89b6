import Svg, { Circle, G, Path } from 'react-native-svg'

/** For a coupon that has no icon of its own. */
export const CouponIcon = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={12} fill="#7150F4" />
    <Path d="M5.5 8h13v2.6a1.4 1.4 0 0 0 0 2.8V16h-13v-2.6a1.4 1.4 0 0 0 0-2.8Z" fill="#FFFFFF" />
    <Path d="M14.5 9.2v5.8" stroke="#7150F4" strokeDasharray="1.2 1" />
  </Svg>
)

/** A rocket in flight, or one that did not get off the ground. */
export const RocketPicture = ({ width, flies }: { width: number; flies: boolean }) => (
  <Svg width={width} height={(width * 112) / 148} viewBox="0 0 148 112">
    <Circle cx={74} cy={58} r={50} fill={flies ? '#E7DEFF' : '#ECECF2'} />
    <G transform={`rotate(${flies ? 35 : 70} 74 58)`}>
      {flies && <Path d="M66 80h16q0 14-8 22q-8-8-8-22Z" fill="#FFB23F" />}
      <Path d="M62 58L50 74v10l14-7ZM86 58l12 16v10l-14-7Z" fill={flies ? '#6A35FF' : '#9CA2AA'} />
      <Path d="M74 20q20 20 11 60H63q-9-40 11-60Z" fill="#FFFFFF" />
      <Circle cx={74} cy={48} r={7} fill={flies ? '#38D79F' : '#C0C3C8'} />
    </G>
    {!flies && <Circle cx={110} cy={28} r={13} fill="#FE5455" />}
    {!flies && <Path d="M110 21v8m0 5.5v.5" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />}
  </Svg>
)
