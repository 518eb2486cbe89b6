import { NoDataPicture } from 'app/assets/empty/pictures'
import { Box, type BoxProps, px, Text, useTheme } from 'design-kit'

/** The picture for nothing to show, dimmed in the dark. `size` is in design units. */
export function EmptyPicture({ size = 100 }: { size?: number }) {
  const isDark = useTheme().theme === 'dark'
  return (
    <Box opacity={isDark ? 0.4 : 1}>
      <NoDataPicture size={px(size)} />
    </Box>
  )
}

/** The picture with one line under it, for a card or a list that is empty. */
export const EmptyNote = ({ text, pictureSize, ...box }: BoxProps & { text: string; pictureSize?: number }) => (
  <Box alignItems="center" justifyContent="center" gap="spacingX4" {...box}>
    <EmptyPicture size={pictureSize} />
    <Text variant="fontT3" color="colorTextNormal" textAlign="center">
      {text}
    </Text>
  </Box>
)
