/*
 * Draws a list of dated records, with the caller supplying the heading, the right side and the
 * press action. WhenRead passes the items on once they are read, and an empty array leads to the
 * picture and emptyText instead of a list. The single card is an effect of the rows: each paints
 * its own white background, and only the outer ones round their corners.
 */
import { EmptyPicture, type Readable, WhenRead } from 'app/components'
import { AdaptStyleSheet, formatLocalTime } from 'app/utils'
import { Box, FlashList, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable } from 'react-native'
import { GreyBorrowPage } from '../components/GreyBorrowPage'

/**
 * Item ties the records to the callbacks, so these receive the caller's own type; the page itself
 * reads only createTime.
 */
interface RecordsPageProps<Item> {
  title: string
  records: Readable<Item[]>
  emptyText: string
  /**
   * Undefined leaves the heading line without text.
   */
  headingOf: (item: Item) => string | undefined
  /** The right side of a row. */
  stateOf: (item: Item) => ReactNode
  /**
   * Without it the rows are disabled and lose the button role.
   */
  onPress?: (item: Item) => void
}

/** Dated records on one card. */
export function RecordsPage<Item extends { createTime?: number }>(props: RecordsPageProps<Item>) {
  const { title, records, emptyText, headingOf, stateOf, onPress } = props
  const { colors } = useTheme()
  // A row's index picks its shape: the first rounds the top, the last the bottom, a sole record
  // both. Rows after the first also get a separator line on top.
  return (
    <GreyBorrowPage title={title}>
      <WhenRead load={records}>
        {items =>
          items.length ? (
            <FlashList
              data={items}
              contentContainerStyle={styles.list}
              renderItem={({ item, index }) => (
                <Pressable
                  accessible={!!onPress}
                  accessibilityRole={onPress && 'button'}
                  disabled={!onPress}
                  onPress={() => onPress?.(item)}
                  style={[
                    styles.slot,
                    { backgroundColor: colors.white },
                    index === 0 && styles.first,
                    index === items.length - 1 && styles.last,
                  ]}
                >
                  <Box borderTopColor="colorSeparateLine" style={[styles.row, index > 0 && styles.ruled]}>
                    <Box flex={1} gap="spacingX2">
                      <Text variant="fontT3" fontWeight="600" color="colorTextMain">
                        {headingOf(item)}
                      </Text>
                      <Text variant="fontT2" color="colorTextNormal">
                        {formatLocalTime(item.createTime, 'hh:mm A, MMM DD, YYYY')}
                      </Text>
                    </Box>
                    {stateOf(item)}
                  </Box>
                </Pressable>
              )}
            />
          ) : (
            <Box alignItems="center" style={styles.empty}>
              <EmptyPicture size={120} />
              <Text variant="fontT5" color="colorTextMain" marginTop="spacingX8">
                {emptyText}
              </Text>
            </Box>
          )
        }
      </WhenRead>
    </GreyBorrowPage>
  )
}

/**
 * The separator belongs to the inner row, within the slot's side padding of 16, so it stops short
 * of the card's edges.
 */
const styles = AdaptStyleSheet.create({
  empty: { paddingTop: 108 },
  list: { padding: 16 },
  slot: { paddingHorizontal: 16 },
  first: { borderTopLeftRadius: px(12), borderTopRightRadius: px(12) },
  last: { borderBottomLeftRadius: px(12), borderBottomRightRadius: px(12) },
  row: { minHeight: px(70), flexDirection: 'row', alignItems: 'center', gap: px(4), paddingVertical: 12 },
  ruled: { borderTopWidth: 1 },
})
