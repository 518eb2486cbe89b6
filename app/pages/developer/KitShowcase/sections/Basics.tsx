/*
 * Shows the basic tokens and layout pieces of the design kit: text variants, equal flex shares,
 * colours and spacings. The variants come from two fixed lists, whereas colours and spacings are
 * read from the current theme, so a token added there appears here without a change to this code.
 */
import { Box, Flex, Text, type TextProps, useTheme } from 'design-kit'
import { Specimen } from '../Specimen'

/**
 * The const assertion keeps the literal names; without it the list would be string[] and its
 * entries would not fit the variant prop of Line.
 */
const variants = ['fontT1', 'fontT2', 'fontT3', 'fontT4', 'fontT5', 'fontT6'] as const
const mediumVariants = ['fontT1_M', 'fontT2_M', 'fontT3_M', 'fontT4_M'] as const

/**
 * NonNullable removes undefined from the optional variant prop, so a Line can't be drawn without
 * naming its variant. String() turns the variant into text whatever type its key has.
 */
const Line = ({ variant }: { variant: NonNullable<TextProps['variant']> }) => (
  <Text variant={variant} color="colorTextMain">
    {String(variant)}: ₦12,500.00 saved
  </Text>
)

export function Basics() {
  // Object.entries walks both maps in their own order. Each colour fills a swatch, and its label
  // loses a leading "color" only, so colorPrimary reads Primary and gray100 stays whole. Each
  // spacing value becomes the width of a bar, which lets the steps be compared by eye; the fixed
  // 72 for the name makes the bars start at the same place.
  const { colors, spacing } = useTheme()
  return (
    <>
      <Specimen title="Text variants">
        {variants.map(variant => (
          <Line key={variant} variant={variant} />
        ))}
        {mediumVariants.map(variant => (
          <Line key={variant} variant={variant} />
        ))}
      </Specimen>
      <Specimen title="Flex.Item: equal shares, whatever they hold">
        <Flex>
          <Flex.Item paddingRight="spacingX4">
            <Box backgroundColor="colorPrimarySecondary" padding="spacingX6">
              <Text color="colorPrimary">One</Text>
            </Box>
          </Flex.Item>
          <Flex.Item paddingLeft="spacingX4">
            <Box backgroundColor="colorPrimarySecondary" padding="spacingX6">
              <Text color="colorPrimary" numberOfLines={1}>
                Another with many more words
              </Text>
            </Box>
          </Flex.Item>
        </Flex>
      </Specimen>
      <Specimen title="Colour tokens" inRow>
        {Object.entries(colors).map(([name, color]) => (
          <Box key={name} style={{ width: '30%' }}>
            <Box
              borderColor="colorSeparateLine"
              borderRadius="borderRadiusX4"
              style={{ height: 32, borderWidth: 1, backgroundColor: color }}
            />
            <Text variant="fontT1" color="colorTextNormal" numberOfLines={1}>
              {name.replace(/^color/, '')}
            </Text>
          </Box>
        ))}
      </Specimen>
      <Specimen title="Spacing tokens">
        {Object.entries(spacing).map(([name, width]) => (
          <Flex key={name} gap="spacingX4">
            <Text variant="fontT1" color="colorTextNormal" width={72}>
              {name}
            </Text>
            <Box backgroundColor="colorPrimary" style={{ width, height: 8 }} />
          </Flex>
        ))}
      </Specimen>
    </>
  )
}
