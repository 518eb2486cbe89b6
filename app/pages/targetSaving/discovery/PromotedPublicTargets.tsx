/*
 * Lists public targets under a search entry and a category filter, both of which scroll with the
 * list as its header. Tapping a chip changes `targetCategory`, which is both the key of the paged
 * rows and part of their request. Categories and targets load separately, so either can fail while
 * the other is shown. The search box here cannot be edited: a tap on it opens the search page.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { ListFoot, PagedList } from 'app/components'
import { SavingsPage } from 'app/components/savings'
import { useLoad, usePagedRows } from 'app/request'
import { Box, Button, PageLoading, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getCategorySearchList, queryPublicTargetSavingNew } from '../service'
import { PromotedFilter } from './PromotedFilter'
import { PublicTargetCard } from './PublicTargetCard'
import { QueryWithText } from './QueryWithText'

/** Public targets by category. Until a chip is tapped, those of all categories. */
export default function PromotedPublicTargets({ navigation }: { navigation: Navigation }) {
  const { bottom } = useSafeAreaInsets()
  // Stays empty until a chip is tapped; a chip without a `targetCategory` sets it back to empty.
  const [targetCategory, setTargetCategory] = useState('')
  // A reply without data counts as an empty list, for which the filter draws nothing.
  const categories = useLoad(async () => (await getCategorySearchList()).data ?? [], { keepsFresh: true })
  const targets = usePagedRows(
    async ({ pageNum }) => ({ rows: (await queryPublicTargetSavingNew({ targetCategory, startIndex: pageNum })).data }),
    // The back-end chooses the size of a page.
    { key: targetCategory, pageSize: 0, end: 'emptyPage', keepsPrevious: true, keepsFresh: true },
  )

  // Handed to the list in place of `targets.reload`. It also asks for the categories again if they
  // failed, so one retry covers both; categories that have loaded are left alone.
  function reload() {
    void targets.reload()
    if (categories.hasFailed) void categories.refresh()
  }

  useScreenView('TrendingTargets_View', 'evetType')

  // In the list's props, `isLoading` and `reload` must follow the spread of `targets`, or its own
  // values would win. The button for failed categories shows only if the targets have not failed,
  // since otherwise the list's `reload` already covers both.
  return (
    <SavingsPage isWhite isNotUseScroll navigation={navigation} title="Trending Targets">
      <PagedList
        // The page's own loader covers the list.
        list={{ ...targets, isLoading: false, reload }}
        empty={<ListFoot />}
        keyExtractor={({ publicTsId = '' }) => publicTsId}
        renderItem={({ item }) => <PublicTargetCard item={item} navigation={navigation} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
        ListHeaderComponent={
          <Box gap="spacingX6">
            <Text variant="fontT3" color="colorTextNormal">
              Find a goal to join and start saving today!
            </Text>
            <Pressable accessibilityRole="search" onPress={() => navigation.navigate('SearchPublicTargets')}>
              <QueryWithText editable={false} placeholder="Search" />
            </Pressable>
            {categories.hasFailed && !targets.hasFailed && (
              <Button type="text" title="Categories failed to load. Retry" onPress={categories.reload} />
            )}
            <PromotedFilter
              data={categories.data ?? []}
              callBack={chip => setTargetCategory(chip.targetCategory ?? '')}
            />
          </Box>
        }
      />
      <PageLoading loading={categories.isLoading || targets.isLoading} />
    </SavingsPage>
  )
}
