/*
 * Shows the agent's stock and issue counts above a list of restock orders that can be narrowed by
 * status. The counts are loaded separately from the list and take no filter. The chosen filter is
 * kept in page state and feeds both the visible label and the list's query, so the two agree. Each
 * row gets the navigation object, because it opens its own order.
 */
import type { Navigation } from 'app/bridge'
import { Card, Figure } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Flex, Glyph, px } from 'design-kit'
import { useState } from 'react'
import { tellFailure } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { pickOne } from '../components/AreaPicker'
import { Hint, Tap } from '../components/parts'
import { StoreList } from '../components/StoreList'
import { ApplyStatus, ISSUE_CARD_REFRESH_CODE } from '../constants'
import { issueCard } from '../service'
import { getStockCardOrderStatusName } from '../statuses'
import { RestockHistoryItem } from './RestockHistoryItem'

/**
 * An entry without a status stands for no restriction: the query then gets applyStatus as
 * undefined.
 */
type Filter = { name: string; status?: ApplyStatus }

const ALL: Filter = { name: 'All' }
const FILTERS = [
  ALL,
  ...[
    ApplyStatus.AGENT_TO_BE_PAID,
    ApplyStatus.AGENT_PAID,
    ApplyStatus.BD_DELIVERED,
    ApplyStatus.AGENT_CONFIRMED,
    ApplyStatus.AGENT_CANCELS_ORDER,
  ].map(status => ({ name: getStockCardOrderStatusName(status), status })),
]

/**
 * Only a missing count turns into '--', for example while the counts are loading. A count of 0 is
 * shown as 0.
 */
const HeadItemView = ({ title, value, showArrow }: { title: string; value?: number; showArrow?: boolean }) => (
  <Card flex={1} gap="spacingX2" padding="spacingX6">
    <Flex gap="spacingX1">
      <Hint>{title}</Hint>
      {showArrow && <Glyph name="right" size={12} />}
    </Flex>
    <Figure size={22}>{value ?? '--'}</Figure>
  </Card>
)

export default function RestockHistoryPage({ navigation }: { navigation: Navigation }) {
  const [filter, setFilter] = useState(ALL)
  const home = useLoad(() => issueCard.agentIndexInfo({}).then(dataOf), { keepsFresh: true, onFailure: tellFailure })
  const { run } = useOneAtATime()
  const counts = home.data?.agentCardStat

  // An empty pick leaves the filter as it was. The test is on the picked entry and not on its
  // status, so choosing ALL, whose status is undefined, still takes effect.
  const selectOrderStatus = () =>
    run(() => pickOne('Time Range', FILTERS, ALL)).then(picked => picked && setFilter(picked))

  return (
    <AgentPage isFixed title="Restock History">
      <Flex marginHorizontal="spacingX8" gap="spacingX6">
        <Flex flex={1}>
          <HeadItemView title="Cards in Stock" value={counts?.stockNum} />
        </Flex>
        <Tap style={{ flex: 1 }} onPress={() => navigation.navigate('IssuedCardHistoryPage')}>
          <HeadItemView showArrow title="Cards Issued" value={counts?.issuedNum} />
        </Tap>
      </Flex>
      <Tap
        hitSlop={12}
        onPress={selectOrderStatus}
        style={{ alignSelf: 'flex-start', marginLeft: px(16), marginTop: px(12), marginBottom: px(4) }}
      >
        <Hint variant="fontT3_M" color="colorTextMain">
          {filter.name}
        </Hint>
        <Glyph name="down" />
      </Tap>
      <StoreList
        ask={page => issueCard.queryAgentApplyRecord({ applyStatus: filter.status, ...page })}
        filter={filter.status}
        pageSize={10}
        idOf={order => order.applyOrderId}
        renderRow={order => <RestockHistoryItem navigation={navigation} order={order} />}
        emptyTitle="No Restock History"
        refreshesOn={ISSUE_CARD_REFRESH_CODE.RESTOCK_CARD}
      />
    </AgentPage>
  )
}
