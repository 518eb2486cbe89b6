/*
 * Shows the betting sites in sections with a search box above them. The search text lives here; on
 * each render it goes with the current lists through `sectionsOf`, which decides on the sections
 * and their layouts. The rows come from the components in `BillerSections`, and a press is passed
 * on to the parent. Neither choosing nor closing hides the sheet by itself: the parent has to do
 * that.
 */
import { EmptyPage } from 'app/components'
import { AdaptStyleSheet, mediumFont, pxToDp, regularFont } from 'app/utils'
import { Box, CloseButton, SearchBar, Text } from 'design-kit'
import { useState } from 'react'
import { SectionList, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type BillerSection, sectionsOf } from '../billers'
import type { BettingBiller, BettingBillerLists } from '../service'
import { BillerHistorySection, BillerListSection, BillerRecommendSection } from './BillerSections'

interface BillerListModalContentProps {
  /**
   * Called on every render, so it should be cheap and free of side effects.
   */
  data: () => BettingBillerLists
  /**
   * Without an id no row is marked, not even a site that has no id itself.
   */
  selectedBillerId?: string
  title?: string
  searchPlaceholder?: string
  onSelect: (biller: BettingBiller) => void
  onClose: () => void
}

/** All betting sites, in a sheet that the parent closes. */
export function BillerListModalContent({
  data,
  selectedBillerId,
  title = 'Betting Sites',
  searchPlaceholder = 'Search betting sites',
  onSelect,
  onClose,
}: BillerListModalContentProps) {
  // The sheet takes 85% of the window and follows its size: 680 for a height of 800. The fixed
  // height keeps it from shrinking as a search leaves fewer rows.
  const { height } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const [search, setSearch] = useState('')
  const lists = data()
  const { sections, isSearch } = sectionsOf(lists, search)

  // A grid row holds all sites of its section, so the whole array goes to one component. In the
  // full list a row holds a single site, and the `map` yields one element.
  const renderRow = (billers: BettingBiller[], layout: BillerSection['layout']) => {
    if (layout === 'recommended') return <BillerRecommendSection billers={billers} onSelect={onSelect} />
    if (layout === 'history') return <BillerHistorySection billers={billers} onSelect={onSelect} />
    return billers.map(biller => (
      <BillerListSection
        key={biller.billerId}
        biller={biller}
        isSelected={!!selectedBillerId && biller.billerId === selectedBillerId}
        onSelect={onSelect}
      />
    ))
  }

  // The text about no results needs an active search; without one, empty lists give an empty
  // sheet. `extraData` makes the list render again when the selection changes, as its sections may
  // not show that. A row's key is the id of its first site, or its index if there is none. The
  // grey band separates sections, so it is left out above the first one, whichever that is.
  return (
    <View style={{ height: height * 0.85 }}>
      <View style={styles.header}>
        <Text accessibilityRole="header" color="colorTextMain" style={styles.title}>
          {title}
        </Text>
        <CloseButton onPress={onClose} style={styles.close} />
      </View>
      <View style={styles.search}>
        <SearchBar value={search} placeholder={searchPlaceholder} onChange={setSearch} onClean={() => setSearch('')} />
      </View>
      {isSearch && sections.length === 0 ? (
        <EmptyPage
          title="No results"
          remark="Try searching with a different keyword"
          containerStype={{ paddingTop: pxToDp(64) }}
        />
      ) : (
        <SectionList
          sections={sections}
          extraData={selectedBillerId}
          keyExtractor={([biller], index) => biller?.billerId || String(index)}
          stickySectionHeadersEnabled={false}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={{ paddingBottom: pxToDp(16) + bottom }}
          renderSectionHeader={({ section }) => (
            <>
              {section !== sections[0] && <Box backgroundColor="colorBackgroundGray" style={styles.band} />}
              <Text color="colorTextNormal" style={styles.heading}>
                {section.title}
              </Text>
            </>
          )}
          renderItem={({ item, section }) => <>{renderRow(item, section.layout)}</>}
        />
      )}
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  header: { height: 56, alignItems: 'center', justifyContent: 'center' },
  title: mediumFont(18),
  close: { position: 'absolute', right: 16, top: 18 },
  search: { paddingHorizontal: 16, paddingBottom: 8 },
  band: { height: 8 },
  heading: { ...regularFont(13), paddingHorizontal: 16, paddingTop: 14, paddingBottom: 10 },
})
