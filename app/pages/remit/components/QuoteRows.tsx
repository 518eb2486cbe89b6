/*
 * Shows the rows of the quote along a vertical line, or one row that says why there are none yet.
 * All rows share `Row`, which puts a mark on the line and the text beside it.
 */
import { Box, Flex, IconFont, Loading, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatRateItem } from '../amounts'
import { normalizeCrossBorderItemList } from '../model'
import { hasValidQuoteRates } from '../quote'
import type { Quote } from '../service'

/** The steps from one amount to the other, along a line. */
export function QuoteRows({ rateInfo, loading, onRetry }: { rateInfo?: Quote; loading: boolean; onRetry: () => void }) {
  const { colors } = useTheme()

  let rows: ReactNode
  // Valid rates are tested before `loading`, so the rows stay in place while a newer rate is
  // fetched.
  if (hasValidQuoteRates(rateInfo)) {
    rows = normalizeCrossBorderItemList(rateInfo.items).map((item, index) => (
      <Row
        key={`${item.contentKey}-${index}`}
        mark={<View style={[styles.dot, { backgroundColor: colors.colorPrimary }]} />}
      >
        {formatRateItem(item)}
      </Row>
    ))
  } else if (loading) {
    rows = <Row mark={<Loading size={px(14)} borderSize={1.5} />}>Getting the latest rate…</Row>
  } else {
    // Reached when there are no valid rates and nothing is loading. The arrow function keeps the
    // press event from reaching `onRetry` as an argument.
    rows = (
      <Row mark={<IconFont name="warningFilled" size={px(16)} color={colors.colorAssist} />}>
        The exchange rate is not available right now.{' '}
        <Text variant="fontT3" color="colorPrimary" accessibilityRole="button" onPress={() => onRetry()}>
          Retry
        </Text>
      </Row>
    )
  }
  // The line comes first so that the marks are painted over it, and their grey ground interrupts
  // it.
  return (
    <Box paddingVertical="spacingX4">
      <View style={[styles.line, { backgroundColor: colors.colorSeparateLineDark }]} />
      {rows}
    </Box>
  )
}

function Row({ mark, children }: { mark: ReactNode; children: ReactNode }) {
  return (
    <Flex paddingVertical="spacingX3">
      <Box backgroundColor="colorBackgroundGray" style={styles.mark}>
        {mark}
      </Box>
      <Text variant="fontT3" color="colorTextNormal" flex={1}>
        {children}
      </Text>
    </Flex>
  )
}

/** The line is in the middle of the flags above and below it. */
const MIDDLE = 16 + 28 / 2
/**
 * Equals the border width of the AmountField card, which is not scaled with `px` either.
 */
const BORDER = 1
const MARK = 20

/**
 * MIDDLE is 16 + 14 = 30, so a mark of 20 starts at 20 and has its centre at 30, plus the border.
 * The line is two pixels wide and starts one pixel before that centre.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, bottom: 0, left: BORDER + px(MIDDLE) - ONE_PIXEL, width: 2 * ONE_PIXEL },
  mark: {
    width: px(MARK),
    height: px(MARK),
    marginLeft: BORDER + px(MIDDLE - MARK / 2),
    marginRight: px(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: px(6), height: px(6), borderRadius: px(3) },
})
