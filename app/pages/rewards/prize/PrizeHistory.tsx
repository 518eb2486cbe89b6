/*
 * Lists the member's entries in tabs that share one list component and differ in the type they
 * pass to it. The rewards card above gets no onRefresh here, so a claim makes the card read its
 * own data again but doesn't tell the lists.
 */
import type { Navigation } from 'app/bridge'
import { px, Tabs } from 'design-kit'
import { useEffect } from 'react'
import { RewardsPage } from '../components/RewardsPage'
import { logPrizeView } from './analytics'
import { ConsolationRewardsCard } from './components/ConsolationRewardsCard'
import { List } from './components/HistoryList'
import { HistoryType } from './service'

const TABS = [
  { title: 'All', key: '1', type: HistoryType.All },
  { title: 'Awaiting Draw', key: '2', type: HistoryType.AwaitingDraw },
  { title: 'Won', key: '3', type: HistoryType.Won },
]

/** The member's entries in draws. */
export default function PrizeHistory({ navigation }: { navigation: Navigation }) {
  useEffect(() => logPrizeView('KovaPrize_HistoryPage'), [])
  return (
    <RewardsPage title="My Wishes" iosBottomSafeArea={false}>
      <ConsolationRewardsCard />
      <Tabs
        lazy
        scenes={TABS.map(({ title, key, type }) => ({
          title,
          key,
          // Each scene mounts its own List, so the tabs don't share rows or pages.
          scene: () => <List type={type} navigation={navigation} />,
        }))}
        indicatorStyle={{ width: px(16) }}
      />
    </RewardsPage>
  )
}
