import type { PagedRows } from 'app/request'
import { Box, Button, Loading, px, Text } from 'design-kit'

interface ListFootProps {
  /** The result of `usePagedRows`. Without it, the list has ended. */
  list?: Pick<PagedRows<unknown>, 'isLoadingMore' | 'error' | 'hasMore' | 'loadMore'>
  endText?: string
}

/**
 * The foot of a list that loads page by page: a spinner, "Retry" for a page that has failed, or `endText`. Its height
 * never changes, so that no row jumps.
 */
export const ListFoot = ({ list, endText = '-End-' }: ListFootProps) => (
  <Box alignItems="center" justifyContent="center" minHeight={px(56)}>
    {list?.isLoadingMore ? (
      <Loading />
    ) : !list?.hasMore ? (
      <Text variant="fontT2" color="colorTextAssist">
        {endText}
      </Text>
    ) : (
      !!list.error && (
        <Button type="text" size="large" title="Retry" style={{ alignSelf: 'center' }} onPress={list.loadMore} />
      )
    )}
  </Box>
)
