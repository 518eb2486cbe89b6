import { isFastClick } from 'app/utils'
import { Box, ErrorText, Flex, IconFont, px, Text, type TextProps, useTheme } from 'design-kit'
import { Pressable } from 'react-native'

/** For the end of a row that opens something, or of a field that opens a sheet. */
export function Arrow({ name = 'right', color }: { name?: 'right' | 'down' | 'up'; color?: string }) {
  const { colors } = useTheme()
  return <IconFont name={name} size={px(16)} color={color ?? colors.colorTextAssist} />
}

interface EntryProps {
  title: string
  remark?: string
  minHeight?: number
  /** The arrow's colour. */
  color?: string
  /** False if a second tap right after the first one counts too. */
  isGuarded?: boolean
  onPress: () => void
}

/** A row of a card that opens something. */
export const Entry = ({ title, remark, minHeight, color, isGuarded = true, onPress }: EntryProps) => (
  <Pressable accessibilityRole="button" hitSlop={6} onPress={() => (isGuarded && isFastClick()) || onPress()}>
    <Flex gap="spacingX2" minHeight={minHeight}>
      <Box flex={1} gap="spacingX1">
        <Text variant="fontT3" color="colorTextMain">
          {title}
        </Text>
        {!!remark && (
          <Text variant="fontT2" color="colorTextAssist">
            {remark}
          </Text>
        )}
      </Box>
      <Arrow color={color} />
    </Flex>
  </Pressable>
)

/** The error of the field above it, if any. */
export const ErrorLine = ({ text, ...look }: TextProps & { text?: string | false }) =>
  !!text && (
    <ErrorText marginTop="spacingX2" {...look}>
      {text}
    </ErrorText>
  )
