/*
 * Draws small SVG decorations whose sizes go through `px`. The fixed ones have a viewBox of the
 * same numbers as their size, so one unit of the drawing is one design unit. The trend line
 * differs: it takes the width of its parent.
 */
import { px } from 'design-kit'
import Svg, { Circle, Path, Rect, Text as SvgText } from 'react-native-svg'

/** Notes and coins, for the corner of a black panel. */
export const SalaryPicture = () => (
  <Svg width={px(116)} height={px(56)} viewBox="0 0 116 56">
    <Rect x={38} y={20} width={70} height={44} rx={6} fill="#4221A1" transform="rotate(-14 73 42)" />
    <Rect x={48} y={28} width={72} height={44} rx={6} fill="#6A35FF" transform="rotate(-5 84 50)" />
    <Circle cx={84} cy={49} r={11} fill="#FFFFFF" opacity={0.25} />
    <Circle cx={36} cy={48} r={12} fill="#FFC940" />
    <Circle cx={36} cy={48} r={7.5} fill="none" stroke="#F59E0B" strokeWidth={2} />
  </Svg>
)

/**
 * The baselines are 8 and 18, one line of 10 units each. The label gives the two words as one
 * phrase.
 */
export const UpToPicture = ({ color }: { color: string }) => (
  <Svg width={px(14)} height={px(20)} viewBox="0 0 14 20" accessibilityLabel="up to">
    {['up', 'to'].map((word, line) => (
      <SvgText
        key={word}
        x={7}
        y={8 + line * 10}
        fontSize={10}
        fontFamily="Roboto-Bold"
        textAnchor="middle"
        fill={color}
      >
        {word}
      </SvgText>
    ))}
  </Svg>
)

/**
 * Relative steps from (1, 26) that end at (130, 2).
 */
const TREND = 'M1 26l18-5 14 3 20-10 15 4 22-10 14 3 26-9'

/**
 * The area continues the line: `v28` drops from 2 to the bottom at 30, and `H1z` closes it. If the
 * end of the line moves, the 28 has to change with it.
 */
export const TrendPicture = () => (
  <Svg width="100%" height={px(30)} viewBox="0 0 131 30">
    <Path d={`${TREND}v28H1z`} fill="#1BC286" opacity={0.12} />
    <Path d={TREND} fill="none" stroke="#1BC286" strokeWidth={1.5} strokeLinejoin="round" />
  </Svg>
)

/** Points from a hint to the text below it. */
export const AssistArrow = ({ color }: { color: string }) => (
  <Svg width={px(8)} height={px(4)} viewBox="0 0 8 4">
    <Path d="M0 0h8L4.8 3.5q-.8.8-1.6 0z" fill={color} />
  </Svg>
)
