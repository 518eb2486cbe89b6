import { TouchableOpacity } from 'react-native'
import { px, touchSlop } from '../helpers'
import { Text, type TextProps } from '../primitives'

/** The height of a line in small letters. */
const LINE = px(16)

/**
 * Words on their own that can be pressed, such as "Send OTP". Their touch area is larger than the letters. Put
 * margins on a box around the link: its own would be part of that area.
 */
export const TextLink = ({ accessibilityRole = 'link', onPress, ...text }: TextProps) => (
  <TouchableOpacity accessibilityRole={accessibilityRole} hitSlop={touchSlop(LINE)} onPress={onPress}>
    <Text {...text} />
  </TouchableOpacity>
)
