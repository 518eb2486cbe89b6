import { dataOf, toastFailure, useLoad } from 'app/request'
import { Receipt } from '../components/Receipt'
import { ORDER_REFUNDED } from '../constants'
import { queryOrderDetail } from '../service'

/** A purchase that was paid from the limit, or its refund. */
export default function KovaloCardOrderDetails({ route }: { route: { params?: { orderId?: string } } }) {
  const { orderId = '' } = route.params ?? {}
  const { data, isLoading } = useLoad(() => queryOrderDetail({ orderId }).then(dataOf), {
    key: orderId,
    enabled: !!orderId,
    onFailure: toastFailure,
  })
  const isRefunded = data?.orderStatus === ORDER_REFUNDED
  return (
    <Receipt
      isLoading={isLoading}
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
