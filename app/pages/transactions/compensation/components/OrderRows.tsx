import { formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { ItemView } from '../../components/ItemView'
import type { Order } from '../service'

/** A transfer or its refund. Leaves out a missing status or time. */
export function OrderRows({ amountLabel, order }: { amountLabel: string; order: Order | null | undefined }) {
  const { payAmount, orderStatusDesc, orderStatusFontColor, createTime } = order ?? {}
  return (
    <>
      <ItemView label={amountLabel} value={getAmountWithCurrency(payAmount)} />
      {!!orderStatusDesc && <ItemView label="Status" value={orderStatusDesc} valueTextColor={orderStatusFontColor} />}
      {!!createTime && <ItemView label="Time" value={formatLocalTime(createTime, 'MMM D, YYYY h:mm A')} />}
    </>
  )
}
