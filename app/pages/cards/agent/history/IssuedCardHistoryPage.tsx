import type { Navigation } from 'app/bridge'
import { onDeviceEvent } from 'app/bridge/notices'
import { Button, px, Tabs, type TabsProps } from 'design-kit'
import { useEffect } from 'react'
import { AgentPage } from '../components/AgentPage'
import { IssuedCardHistoryItem } from '../components/HistoryCard'
import { StoreList } from '../components/StoreList'
import { ISSUE_CARD_REFRESH_CODE, SaleStatus } from '../constants'
import { preIssuanceInspection } from '../inspections'
import { issueCard } from '../service'
import { useInspection } from '../useInspection'

const TABS = {
  All: { counter: 'issuedNum', status: null },
  'To be activated': { counter: 'toBeActivatedNum', status: SaleStatus.ToBeActivated },
  Activated: { counter: 'activatedNum', status: SaleStatus.Activated },
} as const

type TabName = keyof typeof TABS

const CustomTabBar: Partial<TabsProps> = {
  tabBarStyle: { marginHorizontal: px(16), borderRadius: px(12), borderBottomWidth: 0 },
  tabItemStyle: { paddingHorizontal: 0 },
  textStyle: { fontSize: px(12) },
  indicatorStyle: { width: `${80 / 3}%` },
}

const IssuedCardHistoryListPage = ({ navigation, pageName }: { navigation: Navigation; pageName: TabName }) => (
  <StoreList
    ask={page => issueCard.querySellCardRecord({ cardChannelStatus: TABS[pageName].status, ...page })}
    pageSize={5}
    idOf={record => record.orderId}
    renderRow={record => <IssuedCardHistoryItem navigation={navigation} record={record} />}
    emptyTitle="No History"
  />
)

interface Props {
  navigation: Navigation
  /** Both name the tab to begin with; the host's comes first. */
  route: { params?: { pageIndex?: number; rn_data_json?: number | string } }
}

export default function IssuedCardHistoryPage({ navigation, route: { params } }: Props) {
  const { home, inspect } = useInspection(navigation)
  const start = Number(params?.rn_data_json || params?.pageIndex || 0)

  // A sale that began here may have taken the last card.
  useEffect(() => onDeviceEvent(ISSUE_CARD_REFRESH_CODE.ISSUE_CARD, () => void home.refresh()), [])

  const scenes = (Object.keys(TABS) as TabName[]).map(name => {
    const count = home.data?.agentCardStat?.[TABS[name].counter]
    return {
      key: name,
      title: count ? `${name}(${count})` : name,
      scene: () => <IssuedCardHistoryListPage navigation={navigation} pageName={name} />,
    }
  })

  return (
    <AgentPage
      isFixed
      title="Issued Card History"
      foot={<Button block title="Issue Card" onPress={() => inspect(preIssuanceInspection)} />}
    >
      <Tabs lazy {...CustomTabBar} scenes={scenes} initialIndex={start === 0 || start === 1 ? start : 2} />
    </AgentPage>
  )
}
