/*
 * Shows the fixed amounts as a grid of three columns, with a small ad next to the title. Each tile
 * is a button that hands its whole item to the parent, which can start the payment from it without
 * a further lookup. The tile alone decides whether one price is shown or a discounted one under
 * the struck-out original.
 */
import { ADBanner, ADMapping, Card, GridView, SingleAdBanner } from 'app/components'
import { AdaptStyleSheet, isIOS } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { FIGURES, light } from '../../look'
import type { GiftCardItemPriceData } from '../model'
import { formatGiftCardNaira } from '../prices'

interface GiftCardAmountListProps {
  style?: StyleProp<ViewStyle>
  data: GiftCardItemPriceData[]
  /**
   * Receives the item unchanged: the discount worked out for display is not written back to its
   * price.
   */
  onPressAmount: (item: GiftCardItemPriceData) => void
}

/** The fixed amounts of a country. */
export function GiftCardAmountList({ style, data, onPressAmount }: GiftCardAmountListProps) {
  const Ad = isIOS() ? ADBanner : SingleAdBanner
  return (
    <Card paddingHorizontal="spacingX6" style={style}>
      <Flex justifyContent="space-between" marginBottom="spacingX6" height={px(22)}>
        <Text variant="fontT3_M" color="colorTextMain">
          Select Amount
        </Text>
        <Ad slotId={ADMapping.giftCardAmountSingleAd.slotId} layout={{ width: px(170), height: px(22) }} />
      </Flex>
      <GridView
        numColumns={3}
        data={data}
        itemSpacing={{ horizontal: px(12), vertical: px(12) }}
        renderItem={item => <GiftCardCountryListItem item={item} onPress={() => onPressAmount(item)} />}
      />
    </Card>
  )
}

export function GiftCardCountryListItem({ item, onPress }: { item: GiftCardItemPriceData; onPress: () => void }) {
  const { price = 0, discountAmount } = item
  // With a price of 500000, a discountAmount of 450000 shows both prices, while 500000 or a
  // missing value shows the price alone. A discountAmount of 0 is a real one and is shown as the
  // amount due. If the price is missing it counts as 0, and nothing can be below that.
  const isDiscounted = typeof discountAmount === 'number' && discountAmount >= 0 && discountAmount < price
  // A remark made of blanks becomes empty, and then no ribbon is drawn.
  const remark = item.remark?.trim()
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={styles.tile}>
      {!!remark && (
        <Text variant="fontT1_M" color="colorAssist" numberOfLines={1} style={styles.ribbon}>
          {remark}
        </Text>
      )}
      <Text variant="fontT2" color="colorTextMain" numberOfLines={1} style={styles.line}>
        {item.currencySymbol}
        <Text color="colorTextMain" style={styles.face}>
          {item.paymentItemName}
        </Text>
      </Text>
      {isDiscounted && (
        <Text variant="fontT1" color="colorTextDisable" textDecorationLine="line-through">
          {formatGiftCardNaira(price)}
        </Text>
      )}
      <Text variant="fontT2" color="colorPrimary">
        {formatGiftCardNaira(isDiscounted ? discountAmount : price)}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * The ribbon is positioned absolutely, so it does not push the centred amounts down, and the
 * hidden overflow of the tile cuts its ends to the rounded corners.
 */
const styles = AdaptStyleSheet.create({
  tile: {
    width: '100%',
    minHeight: px(100),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px(8),
    overflow: 'hidden',
    backgroundColor: light.colorBackgroundGray,
  },
  ribbon: {
    position: 'absolute',
    top: 0,
    width: '100%',
    lineHeight: 14,
    textAlign: 'center',
    backgroundColor: light.colorAssistBackground,
  },
  line: { lineHeight: 28 },
  face: { ...FIGURES, fontSize: 20, lineHeight: 28 },
})
