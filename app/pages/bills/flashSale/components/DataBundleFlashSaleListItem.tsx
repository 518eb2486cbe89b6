/*
 * Draws one offer of the sale: its network, name and price on the left, and its state with the
 * stock left on the right. The summary is a component of its own because the buy dialog shows it
 * too. The row looks up its stock through `queryStock` at each render and combines it with
 * `hasBegun` to choose the label, the colour and whether a press is taken.
 */
import { AdaptStyleSheet, getAmountWithCurrency, numberFont } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { BillerLogo } from '../../components/BillerLogo'
import { light } from '../../look'
import type { DiscountPackageItem } from '../service'

/** Network, name and price of an offer. */
export function OfferSummary({ item }: { item: DiscountPackageItem }) {
  // Without an original price the 0 never exceeds the price, so nothing is struck through. A price
  // of 50000 with an original of 80000 shows both; equal prices show one.
  const { price, originalPrice = 0 } = item
  // Empty parts are filtered out before joining, so a missing network or name leaves no stray
  // space. A price of 0 is still shown; only an undefined one hides the line.
  return (
    <Flex flex={1}>
      <BillerLogo uri={item.billerIcon} size={36} />
      <Box flex={1} marginHorizontal="spacingX4">
        <Text variant="fontT3_M" color="colorTextMain" numberOfLines={2}>
          {[item.billerName, item.itemName].filter(Boolean).join(' ')}
        </Text>
        {price !== undefined && (
          <Flex style={{ gap: px(6) }}>
            <Text color="colorPrimary" style={styles.price}>
              {getAmountWithCurrency(price)}
            </Text>
            {originalPrice > price && (
              <Text variant="fontT1" color="colorTextAssist" textDecorationLine="line-through">
                {getAmountWithCurrency(originalPrice)}
              </Text>
            )}
          </Flex>
        )}
      </Box>
    </Flex>
  )
}

interface DataBundleFlashSaleListItemProps {
  index: number
  item: DiscountPackageItem
  hasBegun: boolean
  /** Returns the offer with its remaining stock. */
  queryStock: (item: DiscountPackageItem) => DiscountPackageItem
  onPress: (item: DiscountPackageItem) => void
}

/** An offer. Cannot be pressed before its batch has started, or when it is sold out. */
export function DataBundleFlashSaleListItem(props: DataBundleFlashSaleListItemProps) {
  const { index, item, hasBegun, queryStock, onPress } = props
  const { remainingStock } = queryStock(item)
  // Unknown stock does not count as sold out, so the offer stays open to buying.
  const isSoldOut = remainingStock !== undefined && remainingStock <= 0
  const canBuy = hasBegun && !isSoldOut
  // Sold Out outranks Upcoming, so an offer with no stock says so even before the start. The `!!`
  // matters for a stock of 0: a bare 0 would be rendered outside a Text, which React Native
  // rejects. `onPress` gets the item as passed in, without the stock looked up here.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={!canBuy}
      onPress={() => onPress(item)}
      style={[styles.row, index > 0 && styles.divided]}
    >
      <OfferSummary item={item} />
      <Box alignItems="center">
        <View style={[styles.button, canBuy && { backgroundColor: light.colorPrimary }]}>
          <Text variant="fontT2_M" color={canBuy ? 'white' : 'colorTextAssist'}>
            {canBuy ? 'Buy' : isSoldOut ? 'Sold Out' : 'Upcoming'}
          </Text>
        </View>
        {!!remainingStock && !isSoldOut && (
          <Text variant="fontT1" color="colorAssist" marginTop="spacingX1">
            {remainingStock} left
          </Text>
        )}
      </Box>
    </TouchableOpacity>
  )
}

/**
 * The divider belongs to the top of each row after the first, so none is drawn above the list.
 */
const styles = AdaptStyleSheet.create({
  row: { minHeight: px(72), flexDirection: 'row', alignItems: 'center', marginHorizontal: 12, paddingVertical: 8 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: light.colorSeparateLine },
  price: numberFont(16),
  button: {
    width: 76,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px(14),
    backgroundColor: light.colorBackgroundGray,
  },
})
