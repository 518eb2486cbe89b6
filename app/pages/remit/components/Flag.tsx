/*
 * Draws a flag as vector shapes and clips it to a disc.
 */
import { px } from 'design-kit'
import { View } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'

/**
 * QuoteRows counts on this size to put its line under the middle of the flag.
 */
const SIZE = 28

/**
 * Later shapes cover earlier ones, so the full ground comes first. Each stripe is 8 of the 24
 * units.
 */
const flags = {
  NG: (
    <>
      <Rect width={24} height={24} fill="#008751" />
      <Rect x={8} width={8} height={24} fill="#FFFFFF" />
    </>
  ),
  GH: (
    <>
      <Rect width={24} height={24} fill="#FCD116" />
      <Rect width={24} height={8} fill="#CE1126" />
      <Rect y={16} width={24} height={8} fill="#006B3F" />
      <Path d="M12 8l.95 2.9h3.05l-2.47 1.8.95 2.9-2.48-1.8-2.48 1.8.95-2.9L8 10.9h3.05z" fill="#000000" />
    </>
  ),
}

/** A country's flag in a disc. */
export function Flag({ country }: { country: keyof typeof flags }) {
  return (
    <View style={{ width: px(SIZE), height: px(SIZE), borderRadius: px(SIZE / 2), overflow: 'hidden' }}>
      <Svg width={px(SIZE)} height={px(SIZE)} viewBox="0 0 24 24">
        {flags[country]}
      </Svg>
    </View>
  )
}
