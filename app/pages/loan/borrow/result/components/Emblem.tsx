import { Box, type GlyphName, IconFont, px } from 'design-kit'

/** The picture at the top of a dialog: an icon on a tinted disc. */
export const Emblem = ({ name, color }: { name: GlyphName; color: string }) => (
  <Box
    alignSelf="center"
    alignItems="center"
    justifyContent="center"
    marginTop="spacingX4"
    style={{ width: px(72), height: px(72), borderRadius: px(36), backgroundColor: `${color}1F` }}
  >
    <IconFont name={name} size={px(36)} color={color} />
  </Box>
)
