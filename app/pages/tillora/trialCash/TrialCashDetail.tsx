/*
 * Describes one interest payment as an order page: the order number from the route selects what
 * `queryInterestOrder` reads, and `describe` turns the order into a header and rows.
 */
import { TilloraIcon } from 'app/assets/savings/pictures'
import type { Navigation } from 'app/bridge'
import { pageToCustomerService } from 'app/bridge/links'
import { OrderDetailPage } from 'app/components/savings'
import { amountFmt, formatLocalTime } from 'app/utils'
import { openTilloraHome } from '../links'
import { queryInterestOrder } from './service'

/** The interest of one day. */
export default function TrialCashDetail({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { orderNo?: string } }
}) {
  // Optional, because the route may come without params. The Transaction ID row shows this number,
  // not one from the loaded order, so it is always the number that was asked for.
  const orderNo = params?.orderNo
  return (
    <OrderDetailPage
      navigation={navigation}
      orderNo={orderNo}
      read={queryInterestOrder}
      describe={order => ({
        header: {
          fallback: <TilloraIcon size={40} />,
          title: 'Trial Cash Interest',
          amount: amountFmt(order.income),
          orderStatusDesc: 'Successful',
        },
        rows: [
          { title: 'Trial Cash', value: amountFmt(order.principal) },
          { title: 'Receive Account', value: 'Tillora' },
          { title: 'Transaction ID', value: orderNo, isCopyable: true },
          { title: 'Completion Time', value: formatLocalTime(order.completeTime, 'HH:mm, MMM DD, YYYY') },
        ],
      })}
      account={{ title: 'View Tillora Account', onPress: openTilloraHome }}
      onService={() => pageToCustomerService('spendSave')}
    />
  )
}
