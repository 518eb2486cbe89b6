/*
 * Shows one order, with the reading and layout left to OrderDetailPage. The transaction type from
 * the route decides both how the order is read and which rows describe it. Its status takes a
 * separate path, through useOrderStatus.
 */
import { SpendSaveIcon } from 'app/assets/savings/pictures'
import type { Navigation } from 'app/bridge'
import { pageToCustomerService } from 'app/bridge/links'
import { OrderDetailPage } from 'app/components/savings'
import { amountFmt } from 'app/utils'
import { detailRowsOf, getOrderInfo, statusTextOf, useOrderStatus } from './orders'

/** One deposit, interest credit or withdrawal. */
export default function SpendSaveDetail({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { orderNo?: string; transType?: string; transactionStatus?: number } }
}) {
  const transType = params?.transType
  // Starts from the status that the opening page may pass along. While it is undefined the header
  // hides the status instead of showing a guess.
  const status = useOrderStatus(params?.orderNo, params?.transactionStatus)
  return (
    <OrderDetailPage
      navigation={navigation}
      orderNo={params?.orderNo}
      read={orderNo => getOrderInfo(transType, orderNo)}
      describe={order => ({
        header: {
          fallback: <SpendSaveIcon size={40} />,
          title: order.transactionName,
          amount: amountFmt(order.amount),
          orderStatusDesc: statusTextOf(status),
          hidesStatus: status === undefined,
        },
        rows: detailRowsOf(transType, order),
      })}
      account={{
        title: 'View Spend & Save Account',
        // With pop, this goes back to a home page already in the stack instead of putting a second
        // one on top.
        onPress: () => navigation.navigate('SpendSaveHome', undefined, { pop: true }),
      }}
      onService={() => pageToCustomerService('spendSave')}
    />
  )
}
