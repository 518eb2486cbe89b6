/*
 * Draws a robot in two layers: the head stands still, and the face lies over it inside `Swaying`.
 * Both layers share one size and viewBox, so the face keeps its place on the head at any size.
 */
import { Box, px, Swaying } from 'design-kit'
import { StyleSheet } from 'react-native'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

/** The assistant: a robot whose face looks about. `size` in design units. */
export function Mascot({ size }: { size: number }) {
  const square = { width: px(size), height: px(size), viewBox: '0 0 48 48' }
  // The sway is a twelfth of the size, which is 4 of the 48 units. The face is drawn around x =
  // 22, two units left of the middle of the head.
  return (
    <Box>
      <Svg {...square}>
        <Path d="M24 6v7" stroke="#6A35FF" strokeWidth={2} />
        <Circle cx={24} cy={5} r={3} fill="#FFC940" />
        <Rect x={1} y={22} width={46} height={11} rx={4} fill="#B79FFF" />
        <Rect x={5} y={11} width={38} height={32} rx={14} fill="#6A35FF" />
        <Rect x={9} y={17} width={30} height={20} rx={10} fill="#FFFFFF" />
      </Svg>
      <Swaying x={px(size / 12)} duration={1400} isEased style={StyleSheet.absoluteFill}>
        <Svg {...square}>
          <Path
            d="M16 23v3M28 23v3M19 31q3 2.5 6 0"
            fill="none"
            stroke="#202046"
            strokeWidth={2.4}
            strokeLinecap="round"
          />
        </Svg>
      </Swaying>
    </Box>
  )
}
