/*
 * Draws a coin, a hand, a star and a gift as SVG. They share one helper for a square canvas, which
 * applies `px`, so callers give plain design units.
 */
import { px } from 'design-kit'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

/** Sizes are design units. */
type Sized = { size: number }

/**
 * `size` is how large the picture is shown, `box` the side of the grid it is drawn on. A path has
 * to fit its own `box`, 48, 32 or 24 here.
 */
const square = (size: number, box: number) => ({ width: px(size), height: px(size), viewBox: `0 0 ${box} ${box}` })

/** Its face is left free for an amount. */
export const TrialCoinPicture = ({ size }: Sized) => (
  <Svg {...square(size, 48)}>
    <Circle cx={24} cy={25.5} r={22.5} fill="#F59E0B" />
    <Circle cx={24} cy={23} r={22.5} fill="#FFD666" />
    <Circle cx={24} cy={23} r={19.5} fill="#FFF1C2" />
  </Svg>
)

/** Points up and to the left. */
export const HandPicture = ({ size }: Sized) => (
  <Svg {...square(size, 32)}>
    <Path
      d="M5 7a2.6 2.6 0 0 1 4.3-2.9l4.5 6.4c1-2 3-2 4.2-.8 1.3-1.7 3.2-1.4 4.2-.2 1.5-1 3.2-.6 4.2 1l2 3.6c2.3 4.3 1.2 8.6-2.8 11.4s-8.2 2.8-11.6 1l-6-3.3c-2.8-1.7-.9-5 1.8-4l3.2 1z"
      fill="#FFE0C7"
      stroke="#E59A63"
      strokeWidth={1.2}
      strokeLinejoin="round"
    />
  </Svg>
)

/**
 * Its four points touch the middle of each side of the box, so there is no margin around it.
 */
export const StarPicture = ({ size }: Sized) => (
  <Svg {...square(size, 24)}>
    <Path d="M12 0c1 7 5 11 12 12-7 1-11 5-12 12-1-7-5-11-12-12 7-1 11-5 12-12z" fill="#FFFFFF" opacity={0.7} />
  </Svg>
)

/**
 * The ribbon comes last, over lid and box, and the lid hides the foot of the bow. At 20.5 and 7
 * wide, the ribbon is centred on 24.
 */
export const TrialGiftPicture = ({ size }: Sized) => (
  <Svg {...square(size, 48)}>
    <Path
      d="M24 15c-3-9-13-10-13-4 0 4 7 4 13 4 3-9 13-10 13-4 0 4-7 4-13 4z"
      fill="none"
      stroke="#FFC940"
      strokeWidth={3.5}
    />
    <Rect x={8} y={22} width={32} height={22} rx={4} fill="#FF6B6C" />
    <Rect x={5} y={15} width={38} height={10} rx={3} fill="#FF8A8B" />
    <Rect x={20.5} y={15} width={7} height={29} fill="#FFC940" />
  </Svg>
)
