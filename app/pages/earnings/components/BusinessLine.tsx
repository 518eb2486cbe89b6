/*
 * Draws a thin bar of product shares with a list of the products below it. Both parts take their
 * colour from the product type through the same function, so each dot matches its segment in the
 * bar. The list includes products that the bar leaves out, and pressing a row opens its link.
 */
import { pageToPlatformLink } from 'app/bridge/links'
import { ThirdSizeImage } from 'app/components'
import { amountFormat } from 'app/utils'
import { Box, Flex, Text, useTheme } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import { getColorByType, listOf } from '../model'
import type { ProductMonth } from '../reportService'
import { LinkRow } from './parts'

/** The share of each product that is above 0. */
function LineChart({ productMonthList }: { productMonthList: ProductMonth[] }) {
  // Zero, negative and unreadable amounts get no segment. This also protects the division below,
  // since the total is above 0 whenever a segment is drawn.
  const gains = productMonthList.filter(({ amount }) => Number(amount) > 0)
  // Number() makes this an addition even if amounts are strings. Amounts of 300, 100 and -50 give
  // a total of 400 and widths of 75% and 25%.
  const total = gains.reduce((sum, { amount }) => sum + Number(amount), 0)
  return (
    <View style={styles.bar}>
      {gains.map(({ amount, productType }, index) => (
        <View
          key={index}
          style={{ width: `${(Number(amount) / total) * 100}%`, backgroundColor: getColorByType(productType) }}
        />
      ))}
    </View>
  )
}

/** How a month's earnings or balance are distributed over the products. */
export function BusinessLine({ data }: { data?: ProductMonth[] }) {
  // Decides which of the two badge pictures a row uses.
  const isDark = useTheme().theme === 'dark'
  const lines = listOf(data)
  return (
    <Box padding="spacingX8">
      <LineChart productMonthList={lines} />
      {lines.map((line, index) => (
        <LinkRow key={index} style={{ marginTop: index ? 20 : 8 }} onPress={() => pageToPlatformLink(line)}>
          <View style={[styles.dot, { backgroundColor: getColorByType(line.productType) }]} />
          <Flex flex={1}>
            <Text variant="fontT2" color="colorTextMain" flexShrink={1}>
              {line.productName}
            </Text>
            <ThirdSizeImage uri={isDark ? line.topEarnerPicDarkmode : line.topEarnerPic} style={styles.badge} />
          </Flex>
          <Text variant="fontT2_M" color="colorTextMain">
            {amountFormat(line.amount)}
          </Text>
        </LinkRow>
      ))}
    </Box>
  )
}

/**
 * The hidden overflow clips the square segments to the rounded ends of the bar.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 4, borderRadius: 4, overflow: 'hidden' },
  dot: { width: 4, height: 4, borderRadius: 2, marginRight: 8 },
  badge: { marginLeft: 4 },
})
