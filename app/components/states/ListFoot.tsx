import type { PagedRows } from 'app/request'
import { Box, type BoxProps, Button, Loading, px, Text } from 'design-kit'

interface ListFootProps extends BoxProps {
  /** The result of `usePagedRows`: a spinner shows while it loads the next page, and "Retry" when that has failed. */
  list?: Pick<PagedRows<unknown>, 'isLoadingMore' | 'error' | 'hasMore' | 'loadMore'>
  /** Anything else that the list waits for. */
  isLoading?: boolean
  hasEnded?: boolean
  endText?: string
}

/**
 * The foot of a list that loads page by page: a spinner, "Retry" for a page that has failed, or `endText`. Its height
 * never changes, so that no row jumps.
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
