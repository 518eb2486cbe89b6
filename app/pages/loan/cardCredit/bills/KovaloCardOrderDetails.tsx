import { dataOf, useLoad } from 'app/request'
import { Receipt } from '../components/Receipt'
import { ORDER_REFUNDED } from '../constants'
import { queryOrderDetail } from '../service'

/** A purchase that was paid from the limit, or its refund. */
export default function KovaloCardOrderDetails({ route }: { route: { params?: { orderId?: string } } }) {
  const { orderId = '' } = route.params ?? {}
  const load = useLoad(() => queryOrderDetail({ orderId }).then(dataOf), {
    key: orderId,
    enabled: !!orderId,
  })
  const { data } = load
  const isRefunded = data?.orderStatus === ORDER_REFUNDED
  return (
    <Receipt
      load={load}
      icon={isRefunded ? 'Refresh' : 'Assets'}
      title={isRefunded ? 'Refunded' : 'Payment'}
      isSuccessful={!!data && !isRefunded}
      amount={data?.totalAmount}
      parts={{ Principal: data?.amount, Interest: data?.interest, 'Service Fee': data?.serviceFee }}
      type={{ label: 'Payment Type', value: 'VeltoPay' }}
      time={data?.gmtCreated}
    />
  )
}
