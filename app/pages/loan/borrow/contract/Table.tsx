import { AdaptStyleSheet } from 'app/utils'
import { Box, Text } from 'design-kit'
import type { ReactNode } from 'react'

interface TableProps {
  data: Record<string, ReactNode>[]
  /** The headings, which are also the records' fields. */
  colNames: string[]
  /** The first column only has a number, so the others are wider. */
  isNumbered?: boolean
}

/** A grid with thin lines. Its text hardly scales, because larger amounts would not fit. */
export function Table({ data, colNames, isNumbered }: TableProps) {
  const rows = [Object.fromEntries(colNames.map(name => [name, name])), ...data]
  return (
    <Box borderColor="colorSeparateLineDark" style={styles.table}>
      {rows.map((row, index) => (
        <Box key={index} flexDirection="row" backgroundColor={index ? undefined : 'colorBackgroundGray'}>
          {colNames.map((name, place) => (
            <Box
              key={name}
              borderColor="colorSeparateLineDark"
              style={[styles.cell, isNumbered && !place && styles.count]}
            >
              <Text
                variant={index ? 'fontT2' : 'fontT2_M'}
                color="colorTextMain"
                textAlign="center"
                maxFontSizeMultiplier={1.1}
                {...(String(row[name]).startsWith('₦') && { numberOfLines: 1, adjustsFontSizeToFit: true })}
              >
                {row[name]}
              </Text>
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  table: { marginTop: 12, borderTopWidth: 1, borderLeftWidth: 1 },
  cell: { flex: 1, justifyContent: 'center', padding: 6, borderRightWidth: 1, borderBottomWidth: 1 },
  count: { flex: 0.4 },
})
