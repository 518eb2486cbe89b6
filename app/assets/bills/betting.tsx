import { LinearGradient } from 'design-kit'
import { StyleSheet } from 'react-native'
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg'

const NIGHT = ['#1B0A4A', '#4B22B8', '#7A4BF0']

/** Rows of people, larger the nearer they sit. */
const CROWD = [172, 182, 193].flatMap((y, row) =>
  Array.from({ length: 31 }, (_, seat) => ({ x: seat * 12 + (row % 2) * 6, y, r: 2.6 + row * 0.5 })),
)

/** A stadium at night; fills its parent, which is 1.4 times as wide as high. */
export const StadiumPicture = () => (
  <LinearGradient colors={NIGHT} style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%" viewBox="0 0 360 257" preserveAspectRatio="xMidYMax slice">
      <G fill="#FFFFFF">
        <Path d="M0 0L-40 205H170ZM360 0L190 205H400Z" opacity={0.07} />
        {CROWD.map(({ x, y, r }) => (
          <Circle key={`${x} ${y}`} cx={x} cy={y} r={r} opacity={0.14} />
        ))}
      </G>
      <Path d="M0 205H360V257H0Z" fill="#5B2ED6" />
      <G stroke="#FFFFFF" strokeWidth={1.5} opacity={0.35}>
        <Path d="M0 210H360M180 210V257" />
        <Ellipse cx={180} cy={240} rx={52} ry={17} fill="none" />
      </G>
    </Svg>
  </LinearGradient>
)

/** Joins the two parts of a coupon, 14 by 64: bitten off at both ends, with a line to tear along. */
export const couponNotch = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 14 64">
  <path d="M0 0h1.4a5.6 5.6 0 0 0 11.2 0H14V64h-1.4a5.6 5.6 0 0 0-11.2 0H0Z" fill="#FFF3C4"/>
  <path d="M7 11V54" stroke="#E9B94A" stroke-width="1.2" stroke-dasharray="3 3"/>
</svg>`
