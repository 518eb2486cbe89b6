/*
 * Loads and shows the targets of one list type in pages of 20. The rows live in usePagedRows, and
 * PagedList draws them as cards or shows the empty text for the type. A card calls back after an
 * operation, which makes the list load again.
 */
import RNBridge from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { PagedList } from 'app/components'
import { usePagedRows } from 'app/request'
import { Box, px } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ListType } from '../constants'
import { getTargetList } from '../service'
import { TargetCard } from './TargetCard'
import { EMPTY_TEXTS, TargetEmptyView } from './TargetEmptyView'

/** All targets of one kind, page by page. */
export function TargetListView({ type }: { type: ListType }) {
  const targets = usePagedRows(
    async ({ pageNum, pageSize }) => {
      // A reply without data counts as an empty page, and a missing totalPage as 1, so the list
      // ends there instead of failing.
      const { list = [], totalPage = 1 } = (await getTargetList({ pageNum, pageSize, type })).data ?? {}
      // Both tests must hold: 20 rows on page 1 of 3 mean more, while 20 rows on page 3 of 3 or 12
      // rows on any page end the list.
      return { rows: list, hasMore: list.length >= pageSize && pageNum < totalPage }
    },
    { key: type, pageSize: 20, end: 'hasMore', dropsWhileBusy: true, keepsFresh: true },
  )
  const { bottom } = useSafeAreaInsets()

  useScreenView('TargetSavings_MyTargets_View', 'evetType')

  const pull = () => {
    RNBridge.logEvent('mycoupons_manual_refresh')
    void targets.pull()
  }
  /** After a change of a target. A load that is still running may have stale data, so it is ignored. */
  const readAgain = () => {
    // Hands back the same rows, so nothing on screen changes. It is called for its effect on a
    // running load and must therefore precede the refresh.
    targets.setRows(shown => shown)
    void targets.refresh()
  }

  return (
    <PagedList
      list={targets}
      empty={
        <Box style={{ paddingTop: px(120) }}>
          <TargetEmptyView {...EMPTY_TEXTS[type]} />
        </Box>
      }
      keyExtractor={({ tsId = '' }) => tsId}
      getItemType={({ targetType }) => targetType}
      renderItem={({ item }) => (
        <Box paddingHorizontal="spacingX8" paddingTop="spacingX6">
          <TargetCard item={item} type={type} operateCallback={readAgain} />
        </Box>
      )}
      onRefresh={pull}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  )
}
