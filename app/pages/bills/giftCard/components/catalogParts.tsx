/*
 * Supplies the building blocks of the catalog screens, from biller rows and the hot grid to tabs,
 * the empty view and the search frame. SelectItem and RecommendedView both draw through Biller, so
 * the handling of presses and suspended billers sits in one place, while logo size and layout come
 * from the caller. No piece keeps state: choices go up through onSelect, and the selected tab
 * comes down as a property.
 */
import { NotFoundPicture } from 'app/assets/empty/pictures'
import { GridView } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { BillerLogo } from '../../components/BillerLogo'
import { light } from '../../look'
import type { GiftCardOperatorData, GiftCardTagData } from '../model'

interface BillerProps {
  item: GiftCardOperatorData
  /**
   * Not called for a suspended biller, because its Pressable is disabled, so receivers need no
   * check of their own for a press from here.
   */
  onSelect: (biller: GiftCardOperatorData) => void
}

/** A suspended biller is pale, and cannot be pressed. */
function Biller({ item, onSelect, logoSize, style }: BillerProps & { logoSize: number; style: StyleProp<ViewStyle> }) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!!item.suspend}
      onPress={() => onSelect(item)}
      style={({ pressed }) => [style, (pressed || item.suspend) && styles.pale]}
    >
      <BillerLogo uri={item.billerLogo} size={logoSize} />
      <Text variant={logoSize > 24 ? 'fontT2' : 'fontT3'} color="colorTextMain" numberOfLines={1} style={styles.name}>
        {item.billerName}
      </Text>
    </Pressable>
  )
}

/**
 * The row has side margins that also shorten its divider. The white wrapper fills those margins,
 * so the background still reaches both edges.
 */
export const SelectItem = (props: BillerProps) => (
  <View style={styles.white}>
    <Biller {...props} logoSize={24} style={styles.row} />
  </View>
)

export const SectionHeader = ({ title }: { title: string }) => (
  <Text variant="fontT2" color="colorTextAssist" style={styles.header}>
    {title}
  </Text>
)

/**
 * Takes the first six billers in the order given, which makes two full rows of three. An empty
 * list still draws the heading, so the caller decides whether to show this part at all.
 */
export function RecommendedView({ list, onSelect }: { list: GiftCardOperatorData[] } & Pick<BillerProps, 'onSelect'>) {
  return (
    <View>
      <SectionHeader title="Hot" />
      <GridView
        numColumns={3}
        data={list.slice(0, 6)}
        itemSpacing={{ vertical: px(16) }}
        containerStyle={[styles.white, styles.hot]}
        itemContainerStyle={{ alignItems: 'stretch' }}
        renderItem={item => <Biller item={item} onSelect={onSelect} logoSize={32} style={styles.cell} />}
      />
    </View>
  )
}

interface TagItemProps {
  selectedTabId: GiftCardTagData['tabId']
  item: GiftCardTagData
  onSelect: (tabId: GiftCardTagData['tabId']) => void
}

export function TagItem({ selectedTabId, item, onSelect }: TagItemProps) {
  // The comparison is strict, so the parent should keep the id just as onSelect reported it: 1 and
  // '1' are different tabs here, although filterGiftCardsByTab treats them as the same.
  const isSelected = selectedTabId === item.tabId
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={() => onSelect(item.tabId)}
      style={[styles.tag, isSelected && { backgroundColor: light.colorPrimarySecondary }]}
    >
      <Text variant={isSelected ? 'fontT2_M' : 'fontT2'} color={isSelected ? 'colorPrimary' : 'colorTextMain'}>
        {item.tabName}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * The style of the caller comes last, so its margin replaces the default one, as on the search
 * screen.
 */
export const NoResultsView = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.noResults, style]}>
    <NotFoundPicture size={px(80)} />
    <Text variant="fontT3" color="colorTextAssist">
      No Results
    </Text>
  </View>
)

/** The grey box around the search field, or around the text that looks like one. */
export const SearchBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.search}>
    <IconFont name="search" size={px(16)} color={light.colorTextAssist} />
    {children}
  </View>
)

/**
 * Lays out the search box and what stands beside it, such as a cancel button. The box has flex 1
 * and takes the width that is left.
 */
export const searchRow: ViewStyle = {
  height: px(52),
  flexDirection: 'row',
  alignItems: 'center',
  gap: px(12),
  paddingHorizontal: px(16),
  backgroundColor: light.white,
}

/**
 * The pale style serves both a pressed and a suspended biller. In a tag, the radius is meant as
 * half the height, which gives round ends, and the hit slop of 6 above and below enlarges the area
 * that can be pressed.
 */
const styles = AdaptStyleSheet.create({
  white: { backgroundColor: light.white },
  pale: { opacity: 0.4 },
  name: { flexShrink: 1, maxWidth: '90%' },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(12),
    marginHorizontal: 12,
    paddingLeft: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: light.colorSeparateLine,
  },
  header: { lineHeight: 28, paddingLeft: 16, backgroundColor: light.colorBackgroundGray },
  hot: { padding: 16 },
  cell: { height: 54, alignItems: 'center', justifyContent: 'space-between' },
  tag: {
    minWidth: px(48),
    height: 30,
    marginRight: 8,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px(15),
    backgroundColor: light.colorBackgroundGray,
  },
  noResults: { height: 100, marginTop: 100, alignItems: 'center' },
  search: {
    flex: 1,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(8),
    paddingHorizontal: 12,
    borderRadius: px(8),
    backgroundColor: light.colorBackgroundGray,
  },
})
