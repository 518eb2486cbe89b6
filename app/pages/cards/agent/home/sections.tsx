/*
 * Draws the blocks of an agent's card home: the My Card row, the stock figures with their buttons,
 * the current restock, the recent sales and a banner. The blocks hold no state, so what they show
 * follows the home record and the other props they are given. Taps lead to other pages, but
 * Restock and Issue Card first pass through the inspections, which may open a dialog instead.
 * Between the figures and those buttons at most one tip appears, chosen from the same record.
 */
import type { Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { AdBannerWrap, Card, Figure } from 'app/components'
import { writeText } from 'app/platform/storage'
import { Box, Button, Flex, Glyph, px, Separator } from 'design-kit'
import { IssuedCardHistoryItem } from '../components/HistoryCard'
import { PartnerLevelBadge } from '../components/PartnerLevelBadge'
import { Hint, Tap, Title } from '../components/parts'
import { RestockCardOrderStatus, STORAGE_KEYS } from '../constants'
import { openRestockOrder, preCardInspection, preIssuanceInspection, stockOf } from '../inspections'
import type { AgentHomeInfo, IssuedCard, RestockOrder } from '../model'
import { RestockHistoryItem } from '../restock/RestockHistoryItem'
import { QBCardActionTipsView, QBCardDeliveredTipsView, QBCardRestockTipsView, QBCardRetrievalTipsView } from './tips'

/**
 * The tap area covers the title and the arrow but not the badge, which sits beside it and gets the
 * level unchanged, even if it is undefined.
 */
export function MyCardEntryRow({ onClick, level }: { onClick?: () => void; level?: number }) {
  function open() {
    // The write is not awaited, so a slow storage does not hold up the opening.
    void writeText(STORAGE_KEYS.storeOpened, 'true')
    onClick?.()
    logClickEvent('My_Store', 'QBCardHome')
  }
  return (
    <Card gap="spacingX6" flexDirection="row" alignItems="center" paddingVertical="spacingNull" marginTop="spacingX4">
      <Tap onPress={open} style={{ flex: 1, height: px(48) }}>
        <Title variant="fontT4_M">My Card</Title>
        <Glyph name="right" size={14} />
      </Tap>
      <PartnerLevelBadge level={level} pageName="QBCardHome" />
    </Card>
  )
}

const More = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Tap hitSlop={12} onPress={onPress}>
    <Hint>{text}</Hint>
    <Glyph name="right" size={12} />
  </Tap>
)

/**
 * A figure that is missing from the record reads 0, because the default replaces undefined.
 */
const Count = ({ title, value = 0, onPress }: { title: string; value?: number; onPress: () => void }) => (
  <Tap onPress={onPress} style={{ flexDirection: 'column', gap: px(2) }}>
    <Figure size={22}>{value}</Figure>
    <Hint>{title}</Hint>
  </Tap>
)

type OfHome = { navigation: Navigation; homeInfo: AgentHomeInfo }

/** The most urgent tip about the stock. */
function Tip({ navigation, homeInfo }: OfHome) {
  // The checks below run from most to least urgent and the first match wins: a retrieval hides a
  // delivered order, and that hides the quantity still to be delivered.
  const { retrieveDTO, agentApplyDTO: order, agentCardStat, preSetNum = 0 } = homeInfo
  if (retrieveDTO) return <QBCardRetrievalTipsView navigation={navigation} homeInfo={homeInfo} />
  if (order?.applyStatus === RestockCardOrderStatus.BD_DELIVERED) {
    return (
      <QBCardActionTipsView
        text="Your cards have arrived. Please check them and confirm."
        onClick={() => openRestockOrder(navigation, order)}
      />
    )
  }
  // Both 0 and a missing number fall through to the restock check.
  if (agentCardStat?.toBeDeliveredNum) return <QBCardDeliveredTipsView homeInfo={homeInfo} />
  // A current order in any status silences the suggestion, as a second one would be turned down
  // anyway. The limit itself is not low: with preSetNum 10, a stock of 10 shows nothing and a
  // stock of 9 shows the tip. Without preSetNum the limit is 0, which no stock falls below.
  if (order || stockOf(homeInfo) >= preSetNum) return null
  return <QBCardRestockTipsView homeInfo={homeInfo} gotoRestock={() => preCardInspection({ navigation, homeInfo })} />
}

/** The stock with its figures, and the buttons to sell and to order. */
export function QBIssueCardManagementView({ navigation, homeInfo }: OfHome) {
  const counts = homeInfo.agentCardStat
  // The index picks what the history page opens with: 1 from the figure to be activated, 2 from
  // the activated one, and 0 from the More link of the recent sales.
  const openSales = (pageIndex: number) => navigation.navigate('IssuedCardHistoryPage', { pageIndex })
  const openRestocks = () => navigation.navigate('RestockHistoryPage')
  return (
    <Card gap="spacingX6">
      <Flex justifyContent="space-between">
        <Count title="Cards in Stock" value={counts?.stockNum} onPress={openRestocks} />
        <Count title="To be activated" value={counts?.toBeActivatedNum} onPress={() => openSales(1)} />
        <Count title="Activated" value={counts?.activatedNum} onPress={() => openSales(2)} />
      </Flex>
      <Tip navigation={navigation} homeInfo={homeInfo} />
      <Flex gap="spacingX6">
        <Flex.Item>
          <Button block type="secondary" title="Restock" onPress={() => preCardInspection({ navigation, homeInfo })} />
        </Flex.Item>
        <Flex.Item>
          <Button block title="Issue Card" onPress={() => preIssuanceInspection({ navigation, homeInfo })} />
        </Flex.Item>
      </Flex>
      <Separator />
      <Flex justifyContent="space-around">
        <More text="Restock History" onPress={openRestocks} />
        <More text="Retrieval History" onPress={() => navigation.navigate('RetrievalHistoryPage')} />
      </Flex>
    </Card>
  )
}

/** The current restock, with the amount that is to be paid. */
export const QBCardStockWaitPayView = (props: { navigation: Navigation; order: RestockOrder }) => (
  <RestockHistoryItem {...props} amount={props.order.orderAmount || props.order.totalAmount} />
)

/**
 * The heading and its link stay when the list is empty. A record without an orderId takes its
 * place in the list as key, so such rows are matched by position when the list changes.
 */
export const QBCardRecentlyIssuedView = ({
  navigation,
  list = [],
}: {
  navigation: Navigation
  list?: IssuedCard[]
}) => (
  <Box gap="spacingX6">
    <Flex justifyContent="space-between">
      <Title>Recently Issued</Title>
      <More text="More" onPress={() => navigation.navigate('IssuedCardHistoryPage', { pageIndex: 0 })} />
    </Flex>
    {list.map((record, place) => (
      <IssuedCardHistoryItem key={record.orderId ?? place} navigation={navigation} record={record} />
    ))}
  </Box>
)

/** The banner has its own margins, above and at the sides. */
export const QBCardIssuedCardBenefitView = ({ slotId }: { slotId: string }) => (
  <Box style={{ marginHorizontal: -px(16), marginTop: -px(12) }}>
    <AdBannerWrap slotId={slotId} bannerType={1} revealWidth={328} />
  </Box>
)
