import { Box, type GlyphName, IconFont, px, Text } from 'design-kit'
import { SecurityPicture } from '../../components/SecurityPicture'
import type { SecurityPageItem } from '../../model'

type SwitchHeadProps = {
  item?: SecurityPageItem
  /** The disc that replaces a missing picture of the item. */
  fallback: { glyph: GlyphName; color: string; ground: string }
}

/** The picture and the title of a card with a switch. */
export function SwitchHead({ item, fallback: { glyph, color, ground } }: SwitchHeadProps) {
  const disc = (
    <Box
      width={px(48)}
      height={px(48)}
      borderRadius="borderRadiusX12"
      alignItems="center"
      justifyContent="center"
      style={{ backgroundColor: ground }}
    >
      <IconFont name={glyph} size={px(26)} color={color} />
    </Box>
  )
  return (
    <Box alignItems="center" gap="spacingX6" marginTop="spacingX2" marginBottom="spacingX8">
      <SecurityPicture round uri={item?.icon} size={48} fallback={disc} />
      <Text variant="fontT4_M" color="colorTextMain" textAlign="center">
        {item?.title}
      </Text>
    </Box>
  )
}
