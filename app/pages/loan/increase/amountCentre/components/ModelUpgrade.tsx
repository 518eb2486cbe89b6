/*
 * Shows a card with a heading that folds a fixed list of explanations in and out. It takes no
 * props and loads nothing; the open state lives in the component.
 */
import { Card } from 'app/components'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'

// UNCONFIRMED(operations): these texts.
const WAYS = [
  {
    title: 'Repay on time',
    ground: '#FBE3B3',
    text: 'Loans that you repay by their due date count towards a higher amount.',
  },
  {
    title: 'Complete tasks',
    ground: '#E2D8FF',
    text: 'Each task tells us more about you. We then review your amount again.',
  },
]

/** Explains how to raise the amount. Opens on a tap. */
export function ModelUpgrade() {
  const { colors } = useTheme()
  // Starts closed, and is closed again whenever the component is mounted anew.
  const [isOpen, setIsOpen] = useState(false)
  // The explanations are rendered only while open. Their titles serve as keys and so must differ.
  // Each heading sets both its ground and its text colour to fixed values, so the pair stays
  // together whatever the theme, while the body text follows the theme.
  return (
    <Card gap="spacingX6">
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={16}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Flex justifyContent="space-between">
          <Text variant="fontT3_M" color="colorTextMain">
            How your amount grows
          </Text>
          <IconFont name={isOpen ? 'up' : 'down'} size={px(16)} color={colors.colorTextAssist} />
        </Flex>
      </TouchableOpacity>
      {isOpen &&
        WAYS.map(({ title, ground, text }) => (
          <Box key={title} backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" overflow="hidden">
            <Text
              variant="fontT2_M"
              paddingHorizontal="spacingX6"
              paddingVertical="spacingX3"
              style={{ backgroundColor: ground, color: palette.navy }}
            >
              {title}
            </Text>
            <Text variant="fontT2" color="colorTextNormal" padding="spacingX6">
              {text}
            </Text>
          </Box>
        ))}
    </Card>
  )
}
