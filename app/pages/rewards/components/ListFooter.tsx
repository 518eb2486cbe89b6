/*
 * Draws a loader while a page loads, the end mark once the list has ended, and otherwise an empty
 * box of the same height, so that the list does not jump.
 */
import { Box, Loading, px, Text } from 'design-kit'

/** Under a list that comes in pages. */
export function ListFooter({ isLoading, hasEnded }: { isLoading: boolean; hasEnded?: boolean }) {
  return (
    <Box alignItems="center" justifyContent="center" height={px(56)}>
      {isLoading ? (
        <Loading />
      ) : (
        hasEnded && (
          <Text variant="fontT2" color="colorTextAssist">
            -End-
          </Text>
        )
      )}
    </Box>
  )
}
