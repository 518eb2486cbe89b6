/*
 * Draws one row of biller tiles that ends in a More tile, and highlights the selected biller. It
 * keeps no state: the list and the selection come from the parent, and presses go back through the
 * two callbacks. Billers and More share the same Tile, which receives its picture as a child.
 */
import { MoreIcon } from 'app/assets/bills/giftCard'
import { AdaptStyleSheet } from 'app/utils'
import { px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { BillerLogo } from '../../components/BillerLogo'
import { light } from '../../look'
import type { GiftCardOperatorData } from '../model'

interface GiftCardBillerSelectProps {
  style?: StyleProp<ViewStyle>
  /**
   * All entries are drawn in a single row that does not wrap, so the caller has to limit their
   * number.
   */
  data: GiftCardOperatorData[]
  /**
   * Compared by id and not by object, since the same biller may come from another reply. A biller
   * without an id is not highlighted; otherwise two missing ids would count as equal.
   */
  selectBiller?: GiftCardOperatorData
  onPressBiller: (biller: GiftCardOperatorData) => void
  onPressMore: () => void
}

export function GiftCardBillerSelect(props: GiftCardBillerSelectProps) {
  const { style, data, selectBiller, onPressBiller, onPressMore } = props
  return (
    <View style={style}>
      <Text variant="fontT3_M" color="colorTextMain">
        Select Gift Card
      </Text>
      <View style={styles.row}>
        {data.map((biller, place) => (
          <Tile
            key={biller.billerId ?? place}
            name={biller.billerName}
            isSelected={!!biller.billerId && biller.billerId === selectBiller?.billerId}
            onPress={() => onPressBiller(biller)}
          >
            <BillerLogo uri={biller.billerLogo} size={32} />
          </Tile>
        ))}
        <Tile name="More" onPress={onPressMore}>
          <MoreIcon size={px(32)} color={light.colorPrimary} />
        </Tile>
      </View>
    </View>
  )
}

interface TileProps {
  name?: string
  /**
   * Left out for More, which therefore stays in the plain style.
   */
  isSelected?: boolean
  onPress: () => void
  children: ReactNode
}

function Tile({ name, isSelected, onPress, children }: TileProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-selected={isSelected}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.tile, isSelected && styles.selected]}
    >
      {children}
      <Text
        variant={isSelected ? 'fontT1_M' : 'fontT1'}
        color={isSelected ? 'colorPrimary' : 'colorTextMain'}
        numberOfLines={1}
        style={styles.name}
      >
        {name}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * Equal flex gives three billers and More the same width. The transparent border reserves its
 * space in advance, so a tile does not change its layout when selection colours it.
 */
const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', gap: px(12), marginTop: 12 },
  tile: {
    flex: 1,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: px(8),
    backgroundColor: light.colorBackgroundGray,
  },
  selected: { borderColor: light.colorPrimary, backgroundColor: light.colorPrimarySecondary },
  name: { alignSelf: 'stretch', marginTop: 6, marginHorizontal: 2, textAlign: 'center' },
})
