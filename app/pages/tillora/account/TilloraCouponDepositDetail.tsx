/*
 * Describes a coupon deposit to the shared order page, which gets the order number, the function
 * that reads the order and the one that maps it to a header and rows. Links to the Tillora account
 * and to customer service complete it.
 */
import { TilloraIcon } from 'app/assets/savings/pictures'
import type { Navigation } from 'app/bridge'
import { pageToCustomerService } from 'app/bridge/links'
import { OrderDetailPage } from 'app/components/savings'
import { formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { openTilloraMain } from '../links'
import { cashCouponDepositOrderDetails } from '../service'

/** A savings coupon that was paid into the Tillora account. */
export default function TilloraCouponDepositDetail({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { orderNo?: string } }
}) {
  // The operation's name serves as both the title and the transaction type. The completion time
  // uses the 24-hour clock with the time first, as in "14:05 Mar 05, 2026". The order number goes
  // on as it is, even if the route has none.
  return (
    <OrderDetailPage
      navigation={navigation}
      orderNo={params?.orderNo}
      read={cashCouponDepositOrderDetails}
      describe={order => ({
        header: {
          url: order.headPortrait,
          fallback: <TilloraIcon size={40} />,
          title: order.operateName,
          amount: getAmountWithCurrency(order.principal),
        },
        rows: [
          { title: 'Transaction Type', value: order.operateName },
          { title: 'Receive Account', value: 'Tillora' },
          { title: 'Transaction ID', value: order.transactionId, isCopyable: true },
          { title: 'Completion Time', value: formatLocalTime(order.createDate, 'HH:mm MMM DD, YYYY') },
        ],
      })}
      account={{ title: 'View Tillora Account', onPress: openTilloraMain }}
      onService={() => pageToCustomerService('spendSave')}
    />
  )
}
