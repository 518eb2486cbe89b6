/*
 * Shows the banks as one flat list in which letter titles and banks are both rows. The rows are
 * derived again on each render from the loaded banks and the search text, so neither needs to be
 * kept in step with them. The highlighted letter is shared state: a tap on the index sets it, and
 * so does scrolling, through the first visible row. The selection is not kept here; a tap hands
 * the bank to the parent, which passes its code or name back for the highlight.
 */
import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { EmptyPage, LetterIndex, LoadFailed } from 'app/components'
import { adjustRatio } from 'app/utils'
import { Box, FlashList, type FlashListRef, Flex, Loading, px, SearchBar, Text, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { bankKey, buildSections, LETTERS, searchBanks } from '../banks'
import type { Bank } from '../service'
import { BankLogo } from './BankLogo'
import { RemitPage } from './RemitPage'

interface SelectBankProps {
  navigation: Navigation
  /** Undefined until it has loaded. */
  bankList?: Bank[]
  /** Only passed if the banks could not load. */
  onRetry?: () => void
  /** The code or the name of the selected bank. */
  selectedBankCode?: string
  /**
   * Given to both the page frame and the back handler, so either way out runs the same callback.
   */
  onBack: () => void
  onSelect: (bank: Bank) => void
}

/**
 * The styles at the end give rows these fixed heights. A bank name is cut to one line so that it
 * fits.
 */
const LETTER_HEIGHT = px(32)
const BANK_HEIGHT = px(59)

/** A row of the list: the title of a section, or a bank. */
interface Line {
  /**
   * Unique in the whole list, since titles and banks are siblings in it.
   */
  key: string
  /**
   * On a bank's row, the letter of its section. Scrolling reads it to move the highlight.
   */
  letter: string
  /**
   * Its absence is what marks a title; the item type, the rendering and the jump to a letter all
   * test it.
   */
  bank?: Bank
  isLast?: boolean
}

/**
 * The index given to `bankKey` restarts in each section, so the letter in front keeps the keys of
 * two sections apart. It also keeps a bank's key, "K:…", different from the key of its title, "K".
 */
const linesOf = (banks: Bank[]): Line[] =>
  buildSections(banks).flatMap(({ title: letter, data }) => [
    { key: letter, letter },
    ...data.map((bank, index) => ({
      key: `${letter}:${bankKey(bank, index)}`,
      letter,
      bank,
      isLast: index === data.length - 1,
    })),
  ])

/**
 * A row counts as visible once a fifth of it shows, about 12 of a bank's 59 units. Declared
 * outside the component so that the list receives the same object on each render.
 */
const viewability = { itemVisiblePercentThreshold: 20 }

/** All banks by letter, with a search field and a letter index. */
export function SelectBank({ navigation, bankList, onRetry, selectedBankCode, onBack, onSelect }: SelectBankProps) {
  const [searchText, setSearchText] = useState('')
  // A starting value, until the list reports its first visible row.
  const [activeLetter, setActiveLetter] = useState('A')
  const list = useRef<FlashListRef<Line>>(null)
  const lines = linesOf(searchBanks(bankList ?? [], searchText))
  // All hooks stand before the early return below, because React needs them in the same order on
  // each render.
  useBackHandler(navigation, onBack)

  function search(text: string) {
    setSearchText(text)
    // New results are read from the top. There is no list to scroll while "No results" shows,
    // hence the `?.`.
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }

  function handlePressLetter(letter: string) {
    setActiveLetter(letter)
    // Finds the letter's first bank, not its title. With the rows #, one bank, A, two banks, the
    // letter A gives index 3, while its title is at 2.
    const index = lines.findIndex(line => line.letter === letter && line.bank)
    void list.current?.scrollToIndex({ index, animated: true })
  }

  // Must come before the test for no rows: while the banks load, `lines` is empty too and would
  // show "No results". A loaded but empty list does show that.
  if (!bankList) {
    return (
      <RemitPage title="Select Bank" onBack={onBack} useScroll={false}>
        {onRetry ? (
          <LoadFailed onRetry={onRetry} />
        ) : (
          <Box alignItems="center" marginTop="spacingX24">
            <Loading />
          </Box>
        )}
      </RemitPage>
    )
  }
  // The letter index hides during a search, but spaces alone do not count as one. A bank is
  // selected if either its code or its name equals `selectedBankCode`; an empty value selects
  // none.
  return (
    <RemitPage title="Select Bank" onBack={onBack} useScroll={false}>
      <Box paddingHorizontal="spacingX8" paddingVertical="spacingX4">
        <SearchBar placeholder="Search Bank" value={searchText} onChange={search} onClean={() => search('')} />
      </Box>
      {lines.length === 0 ? (
        <EmptyPage
          title="No results"
          remark="Try searching with a different keyword"
          containerStype={{ paddingTop: px(64) }}
        />
      ) : (
        <Flex flex={1} alignItems="stretch">
          <Box flex={1}>
            <FlashList
              ref={list}
              data={lines}
              keyExtractor={line => line.key}
              getItemType={({ bank }) => (bank ? 'bank' : 'letter')}
              renderItem={({ item: { letter, bank, isLast } }) =>
                bank ? (
                  <BankRow
                    bank={bank}
                    isSelected={!!selectedBankCode && [bank.bankCode, bank.bankName].includes(selectedBankCode)}
                    isLast={isLast}
                    onPress={() => onSelect(bank)}
                  />
                ) : (
                  <Box paddingHorizontal="spacingX8" paddingBottom="spacingX1" style={styles.letter}>
                    <Text variant="fontT2" color="colorTextAssist">
                      {letter}
                    </Text>
                  </Box>
                )
              }
              keyboardShouldPersistTaps="handled"
              viewabilityConfig={viewability}
              onViewableItemsChanged={({ viewableItems: [first] }) => first?.item && setActiveLetter(first.item.letter)}
              ListFooterComponent={<Box height={px(48)} />}
            />
          </Box>
          {!searchText.trim() && (
            <LetterIndex
              subject="Banks"
              letters={LETTERS}
              renderLetter={renderLetter}
              style={styles.index}
              available={lines.map(line => line.letter)}
              activeLetter={activeLetter}
              onPress={handlePressLetter}
            />
          )}
        </Flex>
      )}
    </RemitPage>
  )
}

interface BankRowProps {
  bank: Bank
  isSelected: boolean
  isLast?: boolean
  onPress: () => void
}

/**
 * The separator belongs to the box beside the logo, so it starts after the logo. The last bank of
 * a section has none. An empty name shows as "--", like a missing one.
 */
function BankRow({ bank, isSelected, isLast, onPress }: BankRowProps) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.row}
    >
      <BankLogo bank={bank} size={36} />
      <Box
        flex={1}
        alignSelf="stretch"
        justifyContent="center"
        style={!isLast && { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.colorSeparateLine }}
      >
        <Text variant={isSelected ? 'fontT3_M' : 'fontT3'} color="colorTextMain" numberOfLines={1}>
          {bank.bankName || '--'}
        </Text>
      </Box>
    </TouchableOpacity>
  )
}

const renderLetter = (letter: string, isActive: boolean) => (
  <Text
    color={isActive ? 'colorTextMain' : 'colorTextNormal'}
    fontWeight={isActive ? '500' : '400'}
    style={{ fontSize: adjustRatio(isActive ? 18 : 12) }}
  >
    {letter}
  </Text>
)

const styles = StyleSheet.create({
  letter: { height: LETTER_HEIGHT, justifyContent: 'flex-end' },
  row: { height: BANK_HEIGHT, paddingLeft: px(16), flexDirection: 'row', alignItems: 'center', gap: px(12) },
  index: { width: px(28), paddingBottom: px(16) },
})
