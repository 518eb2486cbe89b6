/*
 * Shows the payout of an advance as a transaction. The transaction code in the route selects the
 * endpoint, the order is read from there, and the reply is described as a header and rows for the
 * shared order page.
 */
import { TilloraIcon } from 'app/assets/savings/pictures'
import { copyToClipboard } from 'app/bridge/clipboard'
import { pageToCustomerService } from 'app/bridge/links'
import { OrderDetailPage, ResultStatus } from 'app/components/savings'
import { openTilloraHome } from 'app/pages/tillora'
import { pageRequest } from 'app/request'
import { ADVANCE_APPLY_CONFIG } from '../kinds'
import { formatDate, formatKnownAmount } from '../model'
import type { OrderRecord } from '../types'
import type { OrderProps } from './TransResult'

/**
 * A running or missing status has no entry and falls back to 'Processing' where the header is
 * built.
 */
const STATUS_TEXT: Record<number, string> = { [ResultStatus.Successful]: 'Successful', [ResultStatus.Failed]: 'Failed' }

/** The disbursal of an advance, as the Tillora account has received it. */
export default function SavingsTransactionDetail({ navigation, route }: OrderProps) {
  const { transType, orderId } = route.params ?? {}
  // Searches the payout codes of both kinds: 'cm' gives the fixed endpoint and 'cp' the target
  // one. Any other code gives '', and then orderNo is empty as well, so no order number is passed
  // on without an endpoint.
  const url =
    Object.values(ADVANCE_APPLY_CONFIG).find(({ checkout }) => checkout.transType === transType)?.resultApi ?? ''
  // The Transaction ID comes from the route, so it does not depend on the reply.
  return (
    <OrderDetailPage
      navigation={navigation}
      orderNo={url && orderId}
      read={() => pageRequest<OrderRecord>({ url, params: { orderId } })}
      describe={data => ({
        header: {
          fallback: <TilloraIcon size={40} />,
          title: 'Savings Advance',
          amount: formatKnownAmount(data.amount),
          orderStatusDesc: STATUS_TEXT[data.payStatus ?? 0] ?? 'Processing',
        },
        rows: [
          { title: 'Paid into', value: 'Tillora' },
          { title: 'Completion Time', value: formatDate(data.completionTime, 'HH:mm, MMM DD, YYYY') },
          { title: 'Transaction ID', value: orderId, isCopyable: true },
        ],
      })}
      account={{ title: 'View Tillora Account', onPress: openTilloraHome }}
      onService={() => pageToCustomerService('default')}
      onCopy={copyToClipboard}
    />
  )
}
