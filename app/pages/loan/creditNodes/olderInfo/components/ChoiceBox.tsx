/*
 * Draws a titled card whose bordered row shows either a prompt with an icon or the chosen answer
 * with an optional detail line. It holds no answer itself: the parent passes the value and reacts
 * to `onPress`. An error turns the border red and adds its text below the row.
 */
import { Card } from 'app/components'
import { Box, ErrorText, Flex, type GlyphName, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { Arrow } from '../../../components/parts'

interface ChoiceBoxProps {
  title: string
  icon: GlyphName
  prompt: string
  /** The prompt shows until this is set. */
  value?: string
  /**
   * Left out while there is no value, even if it is set.
   */
  detail?: string
  error?: string
  onPress: () => void
}

/** A white card with one answer, which is chosen in a sheet. */
export function ChoiceBox({ title, icon, prompt, value, detail, error, onPress }: ChoiceBoxProps) {
  const { colors } = useTheme()
  // An empty string counts as an answer: it hides prompt and icon and shows blank text, so a
  // caller without an answer has to pass undefined.
  const isEmpty = value === undefined
  return (
    <Card marginTop="spacingX6" gap="spacingX4">
      <Text variant="fontT3_M" color="colorTextMain">
        {title}
      </Text>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onPress}>
        <Flex
          gap="spacingX4"
          padding="spacingX6"
          borderWidth={1}
          borderRadius="borderRadiusX4"
          style={{ minHeight: px(52), borderColor: error ? palette.red : colors.colorSeparateLine }}
        >
          {isEmpty && <IconFont name={icon} size={px(18)} color={colors.colorTextAssist} />}
          <Box flex={1}>
            <Text variant={isEmpty ? 'fontT2' : 'fontT3'} color={isEmpty ? 'colorTextAssist' : 'colorTextMain'}>
              {value ?? prompt}
            </Text>
            {!isEmpty && !!detail && (
              <Text variant="fontT2" color="colorTextNormal">
                {detail}
              </Text>
            )}
          </Box>
          <Arrow name="down" />
        </Flex>
      </TouchableOpacity>
      {!!error && <ErrorText>{error}</ErrorText>}
    </Card>
  )
}
