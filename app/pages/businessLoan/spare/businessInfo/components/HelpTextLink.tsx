import { type ColorToken, px, Text } from 'design-kit'
import { Pressable, type PressableProps } from 'react-native'

interface HelpTextLinkProps extends Pick<PressableProps, 'hitSlop' | 'testID'> {
  text?: string
  /** In design units. */
  fontSize?: number
  showUnderline?: boolean
  color?: ColorToken
  onPress?: () => void
}

export function HelpTextLink({
  text = 'How to get it?',
  fontSize = 12,
  showUnderline = true,
  color = 'colorPrimary',
  hitSlop = 10,
  ...pressable
}: HelpTextLinkProps) {
  return (
    <Pressable accessibilityRole="link" hitSlop={hitSlop} {...pressable}>
      <Text color={color} fontSize={px(fontSize)} textDecorationLine={showUnderline ? 'underline' : 'none'}>
        {text}
      </Text>
    </Pressable>
  )
}
