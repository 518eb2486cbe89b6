/*
 * Draws one restock order as a row of a history list, with its status, creation time, quantity and
 * amount, and opens that order when the row is pressed.
 */
import type { Navigation } from 'app/bridge'
import { Batch, HistoryCard } from '../components/HistoryCard'
import { RestockCardOrderStatus } from '../constants'
import { openRestockOrder } from '../inspections'
import type { RestockOrder } from '../model'
import { restockStatus } from '../statuses'

/**
 * Statuses in which the agent has a step to take. Any other status finds nothing here, so the row
 * gets no marker.
 */
const MARKERS: Record<number, string> = {
  [RestockCardOrderStatus.AGENT_TO_BE_PAID]: 'Pay',
  [RestockCardOrderStatus.BD_DELIVERED]: 'Confirm Receipt',
}

interface Props {
  navigation: Navigation
  order: RestockOrder
  /** By default, the price of the cards. */
  amount?: number
}

export const RestockHistoryItem = ({ navigation, order, amount }: Props) => (
  <HistoryCard
    title="Kovalo Cards"
    status={restockStatus(order.applyStatus)}
    time={order.createTime}
    marker={MARKERS[order.applyStatus ?? 0]}
    onPress={() => openRestockOrder(navigation, order)}
  >
    <Batch quantity={order.quantity} amount={amount ?? order.totalAmount} />
  </HistoryCard>
)
