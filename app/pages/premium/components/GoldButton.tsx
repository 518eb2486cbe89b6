import { Button, type ButtonProps } from 'design-kit'
import { COLORS } from '../constants'

/** By default 48 high, and as wide as its parent. */
export const GoldButton = ({ style, textStyle, ...button }: ButtonProps) => (
  <Button
    block
    {...button}
    style={[{ backgroundColor: COLORS.gold, borderWidth: 0, opacity: button.disabled ? 0.5 : 1 }, style]}
    textStyle={[{ color: COLORS.black }, textStyle]}
  />
)
