import { numberFont } from 'app/utils'
import { px, Text, type TextProps } from 'design-kit'

/** An amount or a count, in the font for numbers. A long one shrinks to fit. `size` is in design units. */
export const Figure = ({ size = 16, style, ...props }: TextProps & { size?: number }) => (
  <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit {...props} style={[numberFont(px(size)), style]} />
)
