/*
 * Lists the gift cards for choosing one, narrowed by tab and grouped under letters. One load
 * fetches tabs, hot billers and all billers, and also hands the billers to `GiftCardStore`.
 * `viewOf` derives what is shown from that catalog and the chosen tab, as one flat array of
 * letters and billers that both the list and the letter index rely on. Choosing a card leaves it
 * in the store as pending and returns to the gift card home.
 */
import type { Navigation } from 'app/bridge'
import { EmptyView, LetterIndex, LoadState } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet, isIOS } from 'app/utils'
import { Box, FlashList, type FlashListRef, px, Text } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { Pressable, ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BillPage } from '../components/BillPage'
import { light } from '../look'
import { buildGiftCardSections, filterGiftCardsByTab } from './catalog'
import {
  NoResultsView,
  RecommendedView,
  SearchBox,
  SectionHeader,
  SelectItem,
  searchRow,
  TagItem,
} from './components/catalogParts'
import type { GiftCardOperatorData, GiftCardTagData } from './model'
import { queryGiftCardAllBillerList, queryGiftCardTagList } from './service'
import { GiftCardStore } from './store'
import { GiftCardTracking } from './tracking'

/** The letter that heads a section, or a biller. */
type Line = string | GiftCardOperatorData

async function getPageData() {
  // The two requests run side by side, and a failure of either fails the whole load.
  const [tags, all] = await Promise.all([queryGiftCardTagList(), queryGiftCardAllBillerList()])
  return { tabs: tags.data?.tabs ?? [], hot: tags.data?.billerInfoVos ?? [], billers: all.data?.billers ?? [] }
}

/** The selected tab if it still exists, otherwise the first one. Only the first one starts with the hot billers. */
function viewOf(catalog: Awaited<ReturnType<typeof getPageData>> | undefined, chosenId: GiftCardTagData['tabId']) {
  const { tabs = [], hot = [], billers = [] } = catalog ?? {}
  // Ids are compared as strings, so 3 and "3" are the same tab. An id that is gone after a reload
  // falls back to the first tab.
  const tab = tabs.find(({ tabId }) => String(tabId) === String(chosenId)) ?? tabs[0]
  const sections = tab ? buildGiftCardSections(filterGiftCardsByTab(billers, tab.tabId)) : []
  // Sections A with x and y and B with z become the lines A, x, y, B, z, and the letters A, B.
  // Without tabs, all of it is empty.
  return {
    tabs,
    selectedTabId: tab?.tabId,
    hot: tab && tab === tabs[0] ? hot : [],
    letters: sections.map(({ title }) => title),
    lines: sections.flatMap(({ title, data }): Line[] => [title, ...data]),
  }
}

/** All gift cards, by tab and by letter. */
export default function GiftCardBillerList({ navigation }: { navigation: Navigation }) {
  // Holds the user's choice, not the tab on show: it is undefined until a tab is pressed and may
  // name one that no longer exists. Use `selectedTabId` for the tab on show.
  const [chosenId, setChosenId] = useState<GiftCardTagData['tabId']>()
  const [activeLetter, setActiveLetter] = useState('')
  const list = useRef<FlashListRef<Line>>(null)
  const catalog = useLoad(getPageData, {
    dropsWhileBusy: true,
    keepsFresh: true,
    onData: ({ billers }) => GiftCardStore.setBillerCatalog(billers),
  })
  const { tabs, selectedTabId, hot, letters, lines } = viewOf(catalog.data, chosenId)
  const { bottom } = useSafeAreaInsets()

  // `void` makes the effect return undefined, since React would take any other value for a cleanup
  // function.
  useEffect(() => void GiftCardTracking.billerListVisit(), [])

  function handleSelectTag(tabId: GiftCardTagData['tabId']) {
    GiftCardTracking.tabClick(tabId)
    // A press on the current tab is still tracked, but keeps the scroll position and the active
    // letter.
    if (tabId === selectedTabId) return
    setChosenId(tabId)
    setActiveLetter('')
    // The list stays mounted across tabs, so without this the new tab would open at the old
    // offset. It jumps, as the content changes at the same moment.
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }

  function handlePressLetter(letter: string) {
    setActiveLetter(letter)
    // Billers are objects, so the search can only hit a heading. In the lines A, x, y, B, z the
    // letter B gives index 3.
    void list.current?.scrollToIndex({ index: lines.indexOf(letter), animated: true })
  }

  // Takes the tracking call first and returns the press handler, so hot and listed billers share
  // one path but are logged apart.
  const pick = (log: (billerId?: string) => void) => (biller: GiftCardOperatorData) => {
    // Ignores a further tap while the screen is already leaving, which would log and choose a
    // second time.
    if (!navigation.isFocused()) return
    log(biller.billerId)
    // Stored before navigating, so that the biller is in place when the home screen comes up.
    GiftCardStore.setPendingBiller(biller)
    navigation.popTo('GiftCardHome')
  }

  const pickListed = pick(GiftCardTracking.billerClick)

  const status = catalog.hasFailed ? LoadState.LoadFailed : LoadState.NoData
  // With tabs present, an empty list means that this tab has no cards. Without tabs the catalog
  // itself is missing, so the view tells a failure from no data and offers a reload.
  const empty = tabs.length > 0 ? <NoResultsView /> : <EmptyView status={status} onPress={catalog.reload} />
  // Biller keys carry a prefix so that an id cannot clash with a letter, and the item type keeps
  // headings and billers from being recycled into each other. Dragging clears the active letter,
  // while the scroll started by a letter press is no drag and keeps it. The empty view is held
  // back during loading so that it does not flash up first.
  return (
    <BillPage navigation={navigation} title="Gift Cards" color={light.white} loading={catalog.isLoading}>
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('GiftCardSearch', { billerList: catalog.data?.billers })}
        style={searchRow}
      >
        <SearchBox>
          <Text variant="fontT3" color="colorTextAssist">
            Search
          </Text>
        </SearchBox>
      </Pressable>
      {tabs.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.tabs}
          contentContainerStyle={styles.tags}
        >
          {tabs.map((tab, place) => (
            <TagItem key={tab.tabId ?? place} item={tab} selectedTabId={selectedTabId} onSelect={handleSelectTag} />
          ))}
        </ScrollView>
      )}
      <Box flex={1} backgroundColor="colorBackgroundGray">
        <FlashList
          ref={list}
          data={lines}
          keyExtractor={line => (typeof line === 'string' ? line : `biller ${line.billerId}`)}
          getItemType={line => typeof line}
          renderItem={({ item }) =>
            typeof item === 'string' ? <SectionHeader title={item} /> : <SelectItem item={item} onSelect={pickListed} />
          }
          refreshing={catalog.isPulling}
          onRefresh={catalog.pull}
          onScrollBeginDrag={() => setActiveLetter('')}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={
            hot.length > 0 ? <RecommendedView list={hot} onSelect={pick(GiftCardTracking.hotClick)} /> : null
          }
          ListEmptyComponent={catalog.isLoading ? null : empty}
        />
        <LetterIndex
          subject="Gift cards"
          letters={letters}
          activeLetter={activeLetter}
          onPress={handlePressLetter}
          // On Android the whole page ends above the system's bar.
          style={[styles.index, isIOS() && { bottom }]}
          renderLetter={(letter, isActive) => (
            <Text allowFontScaling={false} style={[styles.letter, isActive && styles.activeLetter]}>
              {letter}
            </Text>
          )}
        />
      </Box>
    </BillPage>
  )
}

/**
 * The index floats over the right edge of the list and takes no width from it. `overflow:
 * 'hidden'` is needed for the rounded background of the active letter, because iOS does not clip a
 * Text to its radius otherwise.
 */
const styles = AdaptStyleSheet.create({
  tabs: { flexGrow: 0, height: 44 },
  tags: { alignItems: 'center', paddingLeft: 16, paddingRight: 8 },
  index: { position: 'absolute', top: 0, bottom: 0, right: 2, width: 16, justifyContent: 'center' },
  letter: { width: 16, fontSize: 10, lineHeight: 18, textAlign: 'center', color: light.colorTextAssist },
  activeLetter: { borderRadius: px(8), overflow: 'hidden', color: light.white, backgroundColor: light.colorPrimary },
})
