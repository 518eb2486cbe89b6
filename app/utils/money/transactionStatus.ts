/** Savings and fund transactions, by the back-end's status code. */
const STATUSES: Record<string, { text: string; color: string }> = {
  1: { text: 'Processing', color: '#FF9900' },
  2: { text: 'Successful', color: '#1BC286' },
  3: { text: 'Failed', color: '#FE5455' },
  4: { text: 'Refunded', color: '#6F7B85' },
}

type Status = number | string | null | undefined

export const getTransactionStatusText = (status: Status) => STATUSES[String(status)]?.text ?? ''
export const getTransactionStatusTextColor = (status: Status) => STATUSES[String(status)]?.color ?? '#9CA2AA'
