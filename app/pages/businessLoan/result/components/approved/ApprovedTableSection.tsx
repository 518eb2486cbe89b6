/*
 * Compares the terms of a credit in a table with the columns Before and Now and, if needed, a
 * leading one for the item. The table decides about that column once and passes the decision to
 * the head and to each row, so they have the same number of cells. Loading replaces the table with
 * a spinner, and an empty list shows nothing.
 */
import { Card, DashedLine } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, Text, useTheme } from 'design-kit'
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'
import { type ComparisonRow, trimDisplayValue } from '../../model'

/**
 * `hasItem` speaks for the whole table, not for this row: a row with no item keeps an empty first
 * cell while another row has one. Screen readers get the row as a single sentence, such as "Term:
 * Before 6, Now 12".
 */
function TableRow({ row, hasItem, isLast }: { row: ComparisonRow; hasItem: boolean; isLast: boolean }) {
  const { colors } = useTheme()
  const { item, before, now } = row
  return (
    <>
      <Flex accessible aria-label={`${hasItem ? `${item}: ` : ''}Before ${before}, Now ${now}`} style={styles.row}>
        {hasItem && (
          <Text numberOfLines={2} color="colorTextNormal" style={styles.cell}>
            {item}
          </Text>
        )}
        <Text numberOfLines={2} maxFontSizeMultiplier={1} color="colorTextMain" style={styles.cell}>
          {before}
        </Text>
        <Text numberOfLines={2} maxFontSizeMultiplier={1} color="colorPrimary" style={[styles.cell, styles.strong]}>
          {now}
        </Text>
      </Flex>
      {!isLast && <DashedLine borderColor={colors.colorTextDisable} />}
    </>
  )
}

interface Props {
  isLoading?: boolean
  sheetNodeList?: ComparisonRow[]
  containerStyle?: StyleProp<ViewStyle>
}

function Table({ isLoading, sheetNodeList: rows = [], containerStyle }: Props) {
  const { colors } = useTheme()
  // Comes before the check for rows, so the spinner also replaces rows that are already there.
  if (isLoading) {
    return (
      <Card
        accessible
        role="progressbar"
        aria-label="Loading table data"
        alignItems="center"
        gap="spacingX6"
        paddingVertical="spacingX24"
        style={containerStyle}
      >
        <ActivityIndicator size="large" color={colors.colorPrimary} />
        <Text color="colorTextNormal">Loading...</Text>
      </Card>
    )
  }
  if (!rows.length) return null

  // One row with an item is enough to give the column to all of them.
  const hasItem = rows.some(({ item }) => trimDisplayValue(item))
  return (
    <Box
      aria-label="Credit limit comparison table"
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX6"
      style={[styles.table, containerStyle]}
    >
      <Flex backgroundColor="colorPrimarySecondary" style={styles.head}>
        {[...(hasItem ? [''] : []), 'Before', 'Now'].map(title => (
          <Text key={title} color="colorTextMain" style={[styles.cell, styles.strong]}>
            {title}
          </Text>
        ))}
      </Flex>
      {rows
        .map((row, place) => ({ row, key: `${place} ${row.before} ${row.now}`, isLast: place === rows.length - 1 }))
        .map(({ key, ...line }) => (
          <TableRow key={key} {...line} hasItem={hasItem} />
        ))}
    </Box>
  )
}

/** The terms of the credit, before and after the approval. */
export const ApprovedTableSection = Object.assign(Table, { TableRow })

/**
 * Cells share the width equally through `flex: 1`, halves with two columns and thirds with three,
 * which lines up the head and the rows without measuring.
 */
const styles = AdaptStyleSheet.create({
  table: { marginTop: 16, marginBottom: 24, overflow: 'hidden' },
  head: { height: 50 },
  row: { minHeight: 60 },
  cell: { flex: 1, paddingHorizontal: 4, fontSize: 14, lineHeight: 18, textAlign: 'center' },
  strong: { fontWeight: '600' },
})
