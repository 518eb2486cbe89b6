import type { PagedRows } from 'app/request'
import { Box, type BoxProps, Button, Loading, px, Text } from 'design-kit'

interface ListFootProps extends BoxProps {
  /** Rows of `usePagedRows`: shows that a page is under way, and asks for it again when it has failed. */
  list?: Pick<PagedRows<unknown>, 'isLoadingMore' | 'error' | 'hasMore' | 'loadMore'>
  /** Anything else that the list waits for. */
  isLoading?: boolean
  hasEnded?: boolean
  endText?: string
}

/**
 * Under a list that comes in pages: a spinner, the way to a page that has failed, or the word that the list has ended. It
 * keeps its room, so no row jumps.
 */
export function ListFoot({ list, isLoading, hasEnded, endText = '-End-', ...box }: ListFootProps) {
  const isBusy = isLoading || list?.isLoadingMore
  const canRetry = !isBusy && !!list?.error && list.hasMore
  return (
    <Box alignItems="center" justifyContent="center" minHeight={px(56)} {...box}>
      {isBusy && <Loading />}
      {canRetry && (
        <Button type="text" size="large" title="Retry" style={{ alignSelf: 'center' }} onPress={list.loadMore} />
      )}
      {!isBusy && !canRetry && hasEnded && (
        <Text variant="fontT2" color="colorTextAssist">
          {endText}
        </Text>
      )}
    </Box>
  )
}
