/*
 * Finds a biller in the catalog while the user types, and hands the chosen one to the home page.
 * The list comes from the route if it holds one, else from a query or from the copy in
 * GiftCardStore, and a loaded catalog is stored for the next visit. The choice does not travel as
 * a route parameter: it is left in the store as the pending biller, which the home page takes when
 * it comes back.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { Box, FlashList, IconFont, px, Text, TextField } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { BillPage } from '../components/BillPage'
import { light } from '../look'
import { filterGiftCards } from './catalog'
import { NoResultsView, SearchBox, SelectItem, searchRow } from './components/catalogParts'
import type { GiftCardOperatorData } from './model'
import { queryGiftCardAllBillerList } from './service'
import { GiftCardStore } from './store'
import { GiftCardTracking } from './tracking'

/**
 * A reply without billers counts as an empty catalog, so the user sees the view for no results and
 * not the one for a failed load.
 */
const loadCatalog = async () => (await queryGiftCardAllBillerList()).data?.billers ?? []

/** Finds a gift card by name. Until something is typed, the screen below stays visible. */
export default function GiftCardSearch({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { billerList?: GiftCardOperatorData[] } }
}) {
  // Any array is taken as it is, even an empty one, and keeps the query from running.
  const given = route.params?.billerList
  // Read once, on mount. Storing the loaded catalog later therefore does not change the condition
  // that enabled the query.
  const [stored] = useState(GiftCardStore.getBillerCatalog)
  const [query, setQuery] = useState('')
  const loaded = useLoad(loadCatalog, {
    enabled: !Array.isArray(given) && stored.length === 0,
    onData: GiftCardStore.setBillerCatalog,
  })
  const results = filterGiftCards(Array.isArray(given) ? given : (loaded.data ?? stored), query)
  // Trimmed in the same way as in filterGiftCards, so typing blanks alone neither opens the result
  // list nor shows that nothing was found.
  const hasQuery = query.trim() !== ''
  const leave = () => RNBridge.pop(navigation)

  function handleSelectBiller(biller: GiftCardOperatorData) {
    // A second tap during the transition would otherwise run the navigation again and could pop
    // further screens.
    if (!navigation.isFocused()) return
    GiftCardTracking.billerClick(biller.billerId)
    // Has to happen before the navigation, because the home page reads the store on its return.
    // The index below counts from 0: home, list, search gives 2 and pops two screens, while home,
    // search gives 1 and navigates back to the home.
    GiftCardStore.setPendingBiller(biller)
    // The stack may be home, list, search: go back to the home.
    if ((navigation.getState()?.index ?? 0) >= 2) navigation.pop(2)
    else navigation.navigate('GiftCardHome', undefined, { pop: true })
  }

  // The list shows this only once loading has ended, so an unfinished query does not pass for an
  // empty result.
  const empty = loaded.hasFailed ? <LoadFailed onRetry={loaded.reload} /> : <NoResultsView style={styles.noResults} />
  return (
    <BillPage
      title="Select Giftcard"
      color={hasQuery ? light.white : 'rgba(0, 0, 0, 0.46)'}
      style={{ backgroundColor: light.white }}
      headerLeft={
        <IconFont name="close" accessibilityLabel="Close" size={px(24)} color={light.colorTextMain} onPress={leave} />
      }
    >
      <View style={searchRow}>
        <SearchBox>
          <TextField
            autoFocus
            autoCorrect={false}
            placeholder="Search"
            placeholderTextColor={light.colorTextAssist}
            returnKeyType="search"
            enablesReturnKeyAutomatically
            selectionColor="#3C4ABC"
            value={query}
            onChangeText={setQuery}
            style={[styles.field, hasQuery && styles.typed]}
          />
        </SearchBox>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={leave}>
          <Text variant="fontT3" color="colorPrimary">
            Cancel
          </Text>
        </TouchableOpacity>
      </View>
      {hasQuery && (
        <Box flex={1}>
          <FlashList
            data={results}
            keyExtractor={({ billerId = '' }) => billerId}
            renderItem={({ item }) => <SelectItem item={item} onSelect={handleSelectBiller} />}
            keyboardShouldPersistTaps="handled"
            ListEmptyComponent={loaded.isLoading ? null : empty}
          />
        </Box>
      )}
    </BillPage>
  )
}

/**
 * Later styles win: typed replaces the font of field while there is a query, and the margin of
 * noResults replaces the one built into NoResultsView.
 */
const styles = AdaptStyleSheet.create({
  field: { ...regularFont(14, light.colorTextMain), flex: 1, minWidth: 0, height: 36, padding: 0 },
  typed: mediumFont(14, light.colorTextMain),
  noResults: { marginTop: 126 },
})
