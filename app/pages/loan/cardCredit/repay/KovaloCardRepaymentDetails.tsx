/*
 * Shows one repayment as a receipt, loaded by the `payId` of the route.
 */
import { dataOf, useLoad } from 'app/request'
import { Receipt } from '../components/Receipt'
import { queryRepaymentDetail } from '../service'

export default function KovaloCardRepaymentDetails({ route }: { route: { params?: { payId?: string } } }) {
  // A missing id becomes an empty string, which switches the request off below.
  const { payId = '' } = route.params ?? {}
  const load = useLoad(() => queryRepaymentDetail({ payId }).then(dataOf), {
    key: payId,
    enabled: !!payId,
  })
  const { data } = load
  // The receipt counts as successful once data is there; no status field is consulted.
  return (
    <Receipt
      load={load}
      icon="Exchange"
      title="Repayment"
      isSuccessful={!!data}
      amount={data?.repaymentAmount}
      parts={{
        Principal: data?.principal,
        Interest: data?.interest,
        'Service Fee': data?.serviceFee,
        'Overdue Interest': data?.penalty,
      }}
      type={{ label: 'Repayment Type', value: data?.bizDec ?? '' }}
      time={data?.repayTime}
    />
  )
}
