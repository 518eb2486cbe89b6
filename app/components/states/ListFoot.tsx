import { Box, type BoxProps, Loading, px, Text } from 'design-kit'

interface ListFootProps extends BoxProps {
  /** The next page is under way. */
  isLoading?: boolean
  hasEnded?: boolean
  endText?: string
}

/** Under a list that comes in pages: a spinner, or the word that it has ended. It keeps its room, so no row jumps. */
export const ListFoot = ({ isLoading, hasEnded, endText = '-End-', ...box }: ListFootProps) => (
  <Box alignItems="center" justifyContent="center" minHeight={px(56)} {...box}>
    {isLoading && <Loading />}
    {!isLoading && hasEnded && (
      <Text variant="fontT2" color="colorTextAssist">
        {endText}
      </Text>
    )}
  </Box>
)
