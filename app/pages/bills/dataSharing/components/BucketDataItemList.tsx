/*
 * Shows the offers of the home as small cards in a strip that scrolls sideways, under a heading
 * with an optional picture of the networks. BucketDataItemList cuts the flat list into columns,
 * and BucketDataListItemView draws each card with its commission badge. With no offers a note
 * takes the place of the strip, in a box of the same height.
 */
import { bucketDataListBg } from 'app/assets/bills/bucketDataListBg'
import { EmptyNote, SvgImageView, WrapImageView } from 'app/components'
import { AdaptStyleSheet, boldFont, numberFont, wholeNaira } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { light } from '../../look'
import { LAVENDER } from '../constants'
import type { BucketDataOffer } from '../service'

/** The offers, in columns of two that scroll sideways. */
export function BucketDataItemList({ list, icon }: { list: BucketDataOffer[]; icon?: string }) {
  // Offers fill a column from top to bottom before the next one starts. Five offers give ceil(5 /
  // 2) = 3 columns: slices 0 to 2, 2 to 4 and 4 to 6, the last with a single offer, since slice
  // stops at the end of the list. Column and row numbers serve as the keys.
  const columns = Array.from({ length: Math.ceil(list.length / 2) }, (_, column) => ({
    column,
    offers: list.slice(2 * column, 2 * column + 2).map((offer, row) => ({ offer, row })),
  }))
  return (
    <View style={styles.box}>
      <SvgImageView xml={bucketDataListBg} style={StyleSheet.absoluteFill} />
      <Flex justifyContent="space-between" paddingHorizontal="spacingX8" height={px(36)}>
        <Text variant="fontT4_M" color="colorTextMain">
          Best Offer
        </Text>
        {!!icon && <WrapImageView src={icon} height={22} />}
      </Flex>
      {list.length === 0 ? (
        <EmptyNote text="No Data" flex={1} />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.columns}>
          {columns.map(({ column, offers }) => (
            <View key={column}>
              {offers.map(({ offer, row }) => (
                <BucketDataListItemView key={row} item={offer} />
              ))}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  )
}

export function BucketDataListItemView(props: { item: BucketDataOffer; onPress?: (offer: BucketDataOffer) => void }) {
  // onPress is optional, and a card without it ignores the tap. The first text joins only the
  // parts that exist: "1GB" and "7 Days" give "1GB/7 Days", while "1GB" alone stays without a
  // slash.
  const { item, onPress } = props
  return (
    <Pressable accessibilityRole="button" onPress={() => onPress?.(item)} style={styles.cell}>
      <View style={styles.card}>
        <Text variant="fontT2" color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit>
          {[item.salesFormattingDataBundle, item.salesValidity].filter(Boolean).join('/')}
        </Text>
        <Text numberOfLines={1} adjustsFontSizeToFit color="colorPrimary" style={styles.price}>
          {wholeNaira(item.sellPrice)}
        </Text>
        <Text variant="fontT1" color="colorTextAssist" numberOfLines={1}>
          {item.billerName}
        </Text>
      </View>
      {!!item.commissionRemark && (
        <>
          <Svg width={px(7)} height={px(12)} viewBox="0 0 6 13" preserveAspectRatio="none" style={styles.fold}>
            <Path d="M6 12.98L0 .99H6z" fill="#FCBD1F" />
          </Svg>
          <View style={styles.badge}>
            <Text color="colorTextMain" numberOfLines={1} style={styles.remark}>
              {item.commissionRemark}
            </Text>
          </View>
        </>
      )}
    </Pressable>
  )
}

/**
 * The sizes depend on each other. The heading of 36, the top padding of 6 and two cells of 105
 * take 252 of the box's 270. The card's left margin of 7 leaves room for the fold, which is 7 wide
 * and starts at 18, just above the lower edge of the 20 high badge. The badge has no radius at its
 * bottom left, so that it runs straight into the fold.
 */
const styles = AdaptStyleSheet.create({
  box: { height: 270, backgroundColor: LAVENDER },
  columns: { paddingLeft: 10, paddingTop: 6 },
  cell: { width: 105, height: 105 },
  card: {
    width: 88,
    height: 90,
    marginLeft: 7,
    marginTop: 6,
    paddingTop: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px(8),
    backgroundColor: light.white,
    boxShadow: '0 2px 6px rgba(107, 54, 255, 0.12)',
  },
  price: { ...numberFont(18), marginVertical: 2 },
  fold: { position: 'absolute', top: 18, left: 0 },
  badge: {
    position: 'absolute',
    minWidth: px(78),
    maxWidth: px(100),
    height: 20,
    paddingHorizontal: 6,
    justifyContent: 'center',
    borderRadius: px(6),
    borderBottomLeftRadius: 0,
    backgroundColor: '#FFE14D',
  },
  remark: boldFont(10),
})
