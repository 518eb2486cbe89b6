/*
 * Decides whether an agent may restock or sell, and opens either the page or a dialog with the
 * reason. Both inspections judge by the home record they are handed and ask no server, so they are
 * as current as that record.
 */
import type { Navigation } from 'app/bridge'
import { Modal } from 'design-kit'
import { logView } from './actions'
import { ApplyType, DIALOG_CLOSES } from './constants'
import type { AgentHomeInfo, RestockOrder } from './model'

/**
 * Without homeInfo the agent counts as having no grade and no stock.
 */
interface Inspection {
  navigation: Navigation
  homeInfo?: AgentHomeInfo
}

export const stockOf = (homeInfo?: AgentHomeInfo) => homeInfo?.agentCardStat?.stockNum ?? 0

export const openRestockOrder = (navigation: Navigation, orderInfo: RestockOrder) =>
  navigation.navigate('QBStockCardOrderDetailPage', { applyOrderId: orderInfo.applyOrderId, orderInfo })

/**
 * Restocks that start here use Express.
 */
const openRestock = ({ navigation, homeInfo }: Inspection) =>
  navigation.navigate('RestockCardsPage', { homeInfo, applyType: ApplyType.Express })

const refuse = () =>
  Modal.alert({
    title: 'Unable to Restock',
    content: 'Card cannot be ordered at this stage, you can contact BD to confirm if you need it.',
    okText: 'Confirm',
  })

const tellOfOrder = (navigation: Navigation, order: RestockOrder) =>
  Modal.confirm({
    title: 'Restock Failed ',
    content: 'There is a current order in progress. ',
    okText: 'View Order',
    onOk: () => openRestockOrder(navigation, order),
  })

/** Opens the restock page, or a dialog that says why it is not possible. */
export function preCardInspection({ navigation, homeInfo }: Inspection) {
  // The order of the checks decides which reason is told: grade, then stock, then a current order.
  // A missing maximum counts as 0, so even an empty stock (0 >= 0) is called sufficient.
  if (!homeInfo?.grade) refuse()
  else if (stockOf(homeInfo) >= (homeInfo.agentMaxStockNum ?? 0)) {
    Modal.alert({
      title: 'Sufficient Card Stock',
      content:
        "You have enough debit cards waiting to be issued out. So, don't apply for more until you have activated them.",
      okText: 'Got it',
    })
  } else if (homeInfo.agentApplyDTO) tellOfOrder(navigation, homeInfo.agentApplyDTO)
  else {
    logView('QBCardRestockPop-up')
    openRestock({ navigation, homeInfo })
  }
}

/** Opens a sale. Without stock it opens the restock page, even if the maximum stock is reached. */
export function preIssuanceInspection({ navigation, homeInfo }: Inspection) {
  if (stockOf(homeInfo) > 0) return navigation.navigate('CustomerVerifyPage')
  logView('QBCardRestockPop-up')
  // A current order is checked before the grade here, the reverse of preCardInspection. The
  // refusal waits for a dialog that may still be closing, and is dropped if the agent has left the
  // screen meanwhile.
  if (homeInfo?.agentApplyDTO) tellOfOrder(navigation, homeInfo.agentApplyDTO)
  else if (!homeInfo?.grade) setTimeout(() => navigation.isFocused() && refuse(), DIALOG_CLOSES)
  else openRestock({ navigation, homeInfo })
}
