import { formatLocalTime } from 'app/utils'
import { ItemView } from '../../components/ItemView'
import type { Order } from '../service'

/** How a transfer or its refund stands. Leaves out a missing status or time. */
export function OrderRows({ order }: { order: Order | null | undefined }) {
  const { orderStatusDesc, orderStatusFontColor, createTime } = order ?? {}
  return (
    <>
      {!!orderStatusDesc && <ItemView label="Status" value={orderStatusDesc} valueTextColor={orderStatusFontColor} />}
      {!!createTime && <ItemView label="Time" value={formatLocalTime(createTime, 'MMM D, YYYY h:mm A')} />}
    </>
  )
}
