/*
 * Renders the sheet in which the merchant picks a category, by stepping through the two levels or
 * by typing. `useCategorySelection` holds the tentative choice, and `useSearch` the text and its
 * results; this component decides which list to show and passes taps on to the selection. Confirm
 * hands the choice to the parent and closes the sheet, while closing the popup drops it, because
 * the next opening starts from the stored values again.
 */
import { AdaptStyleSheet, useKeyboardHeight } from 'app/utils'
import { Box, Button, deviceHeight, Popup, px, Text, useTheme } from 'design-kit'
import { useEffect, useRef } from 'react'
import { ActivityIndicator, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { getRecommendedScrollViewProps } from './keyboardHelpers'
import type { Category } from './model'
import { Breadcrumb, CategoryItem, SearchBar } from './rows'
import { type CategorySelectionProps, useCategorySelection } from './useCategorySelection'
import { type SearchProps, useSearch } from './useSearch'

interface CategorySearchPickerProps extends CategorySelectionProps, SearchProps {
  title: string
  primaryOptions: Category[]
  loading?: boolean
  searchPlaceholder?: string
  /** Accepted only: the breadcrumb has its own words. */
  subCategoryPlaceholder?: string
  testID?: string
}

/** In ms. */
const MISS_SHOWS = 2000
/**
 * One row is 50 high plus a hairline of 0.5, as set in the styles of `rows.tsx`. The scroll
 * position for the text field is computed from this, so a change there must be made here too. For
 * index 2 it is 3 × 50.5 = 151.5, before `px` is applied.
 */
const ROW_HEIGHT = px(50.5)

/** A sheet that walks or searches the two levels of categories. Nothing is reported before "Confirm". */
export function CategorySearchPicker(props: CategorySearchPickerProps) {
  const { visible, primaryOptions, searchPlaceholder = 'Search', testID } = props
  const { colors, theme } = useTheme()
  const keyboardHeight = useKeyboardHeight()
  const list = useRef<ScrollViewInstance>(null)
  const choice = useCategorySelection(props)
  const search = useSearch(props)
  const { showToast, setShowToast, searchResults } = search
  const { tempSelectedPrimary: primary, tempSelectedSubCategory: sub, showSubCategories } = choice

  useEffect(() => {
    // The component can stay mounted while hidden, so without this the text and results of the
    // last visit would still be there.
    if (visible) search.handleClearSearch()
  }, [visible])

  useEffect(() => {
    if (!showToast) return
    const timer = setTimeout(() => setShowToast(false), MISS_SHOWS)
    // The cleanup stops the timer on unmount or when the message is already gone.
    return () => clearTimeout(timer)
  }, [showToast, setShowToast])

  const hasAnswers = searchResults.length > 0
  const level = showSubCategories ? choice.localSubCategories : primaryOptions
  // Search results replace the list only when there are some. With too short a text, or after a
  // miss, the level the merchant was on stays visible; a miss only adds the message on top.
  const rows = hasAnswers ? searchResults : level

  function row(category: Category, index: number) {
    const { code, parent } = category
    // Results mix both levels, so there `parent` tells a sub-category; in the plain list every row
    // is on the level now shown.
    const isSub = hasAnswers ? !!parent : showSubCategories
    // A result also has to match the chosen parent: if code 7 exists under both A and B and the
    // one under B is chosen, only that row is ticked. Rows without a `parent` are compared by code
    // alone.
    const isSelected = isSub ? code === sub?.code && (!parent || parent.code === primary?.code) : code === primary?.code
    return (
      <CategoryItem
        key={`${parent?.code} ${code}`}
        category={category}
        isSubCategory={isSub}
        isSelected={isSelected}
        showCustomInput={choice.showCustomInput}
        customInputText={choice.customInputText}
        onCustomInputChange={choice.setCustomInputText}
        // The row rises to just under the breadcrumb's place, clear of the keyboard.
        onCustomInputFocus={() => list.current?.scrollTo({ y: (index + 1) * ROW_HEIGHT })}
        onPress={() =>
          isSub ? choice.handleSelectSubCategory(category, primaryOptions) : choice.handleSelectPrimary(category)
        }
        testID={testID}
      />
    )
  }

  function renderContent() {
    // Loading comes first, since the options may still be empty then and would read as "No
    // categories available".
    if (props.loading) return <ActivityIndicator size="large" color={colors.colorPrimary} style={styles.centre} />
    if (rows.length === 0)
      return (
        <View style={styles.centre}>
          <Text variant="fontT3" color="colorTextAssist">
            No categories available
          </Text>
        </View>
      )
    // The bottom padding lets the last rows scroll clear of the keyboard: at a keyboard height of
    // 300 it is 500.
    return (
      <Box flex={1} backgroundColor="colorBackgroundGray" paddingTop="spacingX6">
        <ScrollView
          ref={list}
          nestedScrollEnabled
          {...getRecommendedScrollViewProps()}
          contentContainerStyle={{ paddingBottom: keyboardHeight + 200 }}
        >
          <Breadcrumb
            tempSelectedPrimary={primary}
            tempSelectedSubCategory={sub}
            showSubCategories={showSubCategories}
            onBackToPrimary={choice.handleBackToPrimary}
          />
          {rows.map(row)}
        </ScrollView>
        {search.isSearching && (
          <View style={[StyleSheet.absoluteFill, styles.centre, theme !== 'dark' && styles.veil]}>
            <ActivityIndicator color={colors.colorPrimary} />
            <Text variant="fontT3" color="colorTextAssist" marginTop="spacingX3">
              Searching...
            </Text>
          </View>
        )}
      </Box>
    )
  }

  return (
    <Popup
      visible={visible}
      title={props.title}
      titleStyle={styles.title}
      height={0.85 * deviceHeight}
      onClose={choice.handleCancel}
    >
      <SearchBar
        searchText={search.searchText}
        searchPlaceholder={searchPlaceholder}
        onSearchTextChange={search.handleSearchTextChange}
        onClearSearch={search.handleClearSearch}
        testID={testID}
      />
      {renderContent()}
      <Box paddingHorizontal="spacingX8" paddingTop="spacingX6" paddingBottom="spacingX12">
        <Button block title="Confirm" disabled={!choice.canConfirm} onPress={choice.handleConfirm} />
      </Box>
      {showToast && (
        <View style={styles.toast}>
          <Text color="iconWhite" style={styles.toastText}>
            No matching category found
          </Text>
        </View>
      )}
    </Popup>
  )
}

const styles = AdaptStyleSheet.create({
  title: { justifyContent: 'center' },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  toast: {
    position: 'absolute',
    top: '45%',
    left: 16,
    right: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: px(8),
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    pointerEvents: 'none',
  },
  toastText: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
})
