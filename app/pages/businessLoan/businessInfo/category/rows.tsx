/*
 * Draws the visible parts of the category sheet: the rows, the text field for the merchant's own
 * words, the breadcrumb and the search bar. None of these parts keeps a choice or a text; they get
 * both as props and report taps and typing through callbacks, so `CategorySearchPicker` and its
 * hooks remain the owners. Greys and accent for the current theme come from `useGreys`, and the
 * shared `row` style gives category rows and breadcrumb lines the same height.
 */
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { Box, IconFont, palette, px, Text, TextField, useTheme } from 'design-kit'
import { type Ref, type RefObject, useRef } from 'react'
import { Pressable, type TextInputInstance, TouchableOpacity, View, type ViewInstance } from 'react-native'
import { BackArrowIcon, CheckIcon, SearchIcon } from '../../shared/components'
import { getRecommendedInputProps } from './keyboardHelpers'
import { type Category, CUSTOM_INPUT_LENGTH, takesCustomText } from './model'

const ACCENT = palette.purple

/**
 * This is a hook, so it must run unconditionally on each render. `Hairline` meets that rule
 * although it makes the call inside its style.
 */
function useGreys() {
  const { theme, colors } = useTheme()
  const own =
    theme === 'dark'
      ? { ground: '#2C2C2E', hint: '#8E8E93', counter: '#8E8E93', icon: '#8E8E93', line: colors.colorSeparateLine }
      : { ground: '#F5F5F7', hint: '#CCCCCC', counter: '#999999', icon: palette.grey, line: '#F2F2F2' }
  return { ...own, ink: colors.colorTextMain, accent: theme === 'dark' ? colors.colorPrimary : ACCENT }
}

const Hairline = () => <View style={[styles.hairline, { backgroundColor: useGreys().line }]} />

interface CustomInputProps {
  ref?: Ref<ViewInstance>
  inputRef?: RefObject<TextInputInstance | null>
  value: string
  onChangeText?: (text: string) => void
  onFocus?: () => void
  testID?: string
}

export function CustomInput({ ref, inputRef, testID, ...field }: CustomInputProps) {
  const greys = useGreys()
  const own = useRef<TextInputInstance>(null)
  // A caller that wants to move the focus can pass its own ref; otherwise the local one serves, so
  // a tap on the frame finds the field either way.
  const input = inputRef ?? own
  // The whole frame focuses the field on a tap, its padding included. The counter lies over the
  // field: its 32 from the bottom less the frame's padding of 16 puts it 16 above the field's
  // lower edge, in the strip of 40 that `customField` keeps free of text. For "Pets" it reads
  // 4/128.
  return (
    <Pressable ref={ref} accessible={false} onPress={() => input.current?.focus()} style={styles.custom}>
      <TextField
        {...field}
        {...getRecommendedInputProps()}
        ref={input}
        multiline
        maxLength={CUSTOM_INPUT_LENGTH}
        placeholder="Others"
        placeholderTextColor={greys.hint}
        style={[styles.customField, { backgroundColor: greys.ground, color: greys.ink }]}
        testID={testID && `${testID}-custom-input`}
      />
      <Text style={[styles.counter, { color: greys.counter }]}>{`${field.value.length}/${CUSTOM_INPUT_LENGTH}`}</Text>
    </Pressable>
  )
}

interface CategoryItemProps {
  category: Category
  isSelected: boolean
  isSubCategory: boolean
  showCustomInput?: boolean
  customInputText?: string
  customInputRef?: CustomInputProps['inputRef']
  inputContainerRef?: CustomInputProps['ref']
  onPress: () => void
  onCustomInputChange?: (text: string) => void
  onCustomInputFocus?: () => void
  testID?: string
}

export function CategoryItem({
  category,
  isSelected,
  inputContainerRef,
  customInputRef,
  testID,
  ...props
}: CategoryItemProps) {
  const { code, name, parent, disabled } = category
  // A search result is labelled with its parent, such as "Retail/Toys", because it appears outside
  // its level. The text field sits below the `Pressable`, not in it, so typing does not press the
  // row. It needs four conditions: a sub-category row, selected, a selection that asks for text
  // and an item that takes it.
  return (
    <Box backgroundColor="white">
      <Pressable
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={disabled}
        onPress={props.onPress}
        style={[styles.row, disabled && styles.dimmed]}
        testID={testID && `${testID}-item-${code}`}
      >
        <Text numberOfLines={1} color={disabled ? 'colorTextDisable' : 'colorTextMain'} style={styles.label}>
          {parent ? `${parent.name}/${name}` : name}
        </Text>
        {isSelected && <CheckIcon size={px(24)} color={palette.green} />}
      </Pressable>
      {props.isSubCategory && isSelected && props.showCustomInput && takesCustomText(category) && (
        <CustomInput
          ref={inputContainerRef}
          inputRef={customInputRef}
          value={props.customInputText ?? ''}
          onChangeText={props.onCustomInputChange}
          onFocus={props.onCustomInputFocus}
          testID={testID}
        />
      )}
      <Hairline />
    </Box>
  )
}

interface BreadcrumbProps {
  tempSelectedPrimary?: Category
  tempSelectedSubCategory?: Category
  showSubCategories: boolean
  onBackToPrimary: () => void
}

export function Breadcrumb({ tempSelectedPrimary: primary, tempSelectedSubCategory: sub, ...props }: BreadcrumbProps) {
  const { accent, line } = useGreys()
  // The second level counts as open only with a primary category, so `primary.name` below is never
  // read from undefined.
  const isDeep = !!primary && props.showSubCategories
  // With "Retail" open and nothing chosen, the line asks for a sub-category; once "Toys" is
  // tapped, it shows "Toys". On the first level it shows the chosen primary category, if there is
  // one, which is also the case after going back.
  const current = isDeep ? (sub?.name ?? 'Select Business Sub-Category') : (primary?.name ?? 'Select Business Category')
  // The `joint` line links the two dots. A row is 50 high and a dot 4, so the first dot ends at 27
  // and the second starts at 73, which gives top 27 and height 46. Across, a dot's centre is 16 +
  // 2 = 18, the same as that of a line at 17.5 with width 1. A new row height or padding changes
  // these numbers.
  return (
    <Box backgroundColor="white" borderBottomWidth={1} style={{ borderBottomColor: line }}>
      {isDeep && (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={props.onBackToPrimary}
          style={styles.row}
        >
          <View style={[styles.dot, { backgroundColor: palette.silver }]} />
          <Text numberOfLines={1} style={[styles.label, styles.passed]}>
            {primary.name}
          </Text>
          <BackArrowIcon size={px(20)} color={palette.grey} />
        </TouchableOpacity>
      )}
      <View style={styles.row}>
        <View style={[styles.dot, { backgroundColor: isDeep && !sub ? palette.silver : accent }]} />
        <Text numberOfLines={1} style={[styles.label, styles.current, { color: accent }]}>
          {current}
        </Text>
      </View>
      {isDeep && <View style={styles.joint} />}
    </Box>
  )
}

interface SearchBarProps {
  searchText: string
  searchPlaceholder?: string
  searchInputRef?: RefObject<TextInputInstance | null>
  onSearchTextChange: (text: string) => void
  onClearSearch: () => void
  onFocus?: () => void
  onBlur?: () => void
  testID?: string
}

export function SearchBar({ searchText, searchInputRef, testID, ...props }: SearchBarProps) {
  const greys = useGreys()
  const own = useRef<TextInputInstance>(null)
  const input = searchInputRef ?? own
  // A tap anywhere on the grey bar focuses the field. The clear button is a `Pressable` of its
  // own, so its tap clears the text without going through the bar's handler, and it is present
  // only while there is text.
  return (
    <Box backgroundColor="white" paddingHorizontal="spacingX8" paddingVertical="spacingX4">
      <Pressable
        accessible={false}
        onPress={() => input.current?.focus()}
        style={[styles.search, { backgroundColor: greys.ground }]}
      >
        <SearchIcon size={px(20)} color={greys.icon} />
        <TextField
          ref={input}
          value={searchText}
          placeholder={props.searchPlaceholder}
          placeholderTextColor={greys.icon}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          onChangeText={props.onSearchTextChange}
          onFocus={props.onFocus}
          onBlur={props.onBlur}
          style={[styles.searchField, { color: greys.ink }]}
          testID={testID && `${testID}-search-input`}
        />
        {searchText !== '' && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Clear search"
            hitSlop={10}
            onPress={props.onClearSearch}
            testID={testID && `${testID}-clear-button`}
          >
            <IconFont name="CloseFill" size={px(18)} color={greys.icon} />
          </Pressable>
        )}
      </Pressable>
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(12), height: 50, paddingHorizontal: 16 },
  dimmed: { opacity: 0.5 },
  label: { flex: 1, ...regularFont(14), lineHeight: 18.2 },
  hairline: { height: 0.5, marginLeft: 16 },
  custom: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  customField: {
    height: 108,
    padding: 16,
    paddingBottom: 40,
    borderRadius: px(12),
    ...regularFont(15),
    textAlignVertical: 'top',
  },
  counter: { position: 'absolute', right: 32, bottom: 32, fontSize: 14 },
  dot: { width: 4, height: 4, borderRadius: px(2) },
  joint: { position: 'absolute', left: 17.5, top: 27, width: 1, height: 46, backgroundColor: palette.silver },
  passed: { color: palette.slate },
  current: mediumFont(14),
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(8),
    height: 44,
    paddingHorizontal: 12,
    borderRadius: px(12),
  },
  searchField: { flex: 1, minWidth: 0, padding: 0, ...regularFont(15) },
})
