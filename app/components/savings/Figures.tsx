import { amountFmt, numberFont } from 'app/utils'
import { Box, type ColorToken, Flex, ONE_PIXEL, px, Text } from 'design-kit'

interface FiguresProps {
  /** Values in minor units; one that is not known reads "--". */
  figures: { title: string; value?: number; color?: ColorToken }[]
}

/** Amounts side by side, each under its title; green unless they have a colour. */
export const Figures = ({ figures }: FiguresProps) => (
  <Flex>
    {figures.map(({ title, value, color = 'colorSuccess' }, index) => (
      <Box
        key={title}
        flex={1}
        alignItems="center"
        gap="spacingX2"
        paddingHorizontal="spacingX1"
        borderLeftWidth={index ? ONE_PIXEL : 0}
        borderColor="colorSeparateLineDark"
      >
        <Text variant="fontT2" color="colorTextNormal">
          {title}
        </Text>
        <Text color={color} numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(14))}>
          {amountFmt(value) || '--'}
        </Text>
      </Box>
    ))}
  </Flex>
)
