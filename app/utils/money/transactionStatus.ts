/*
 * Looks up the label and colour of a transaction status. The code is turned into text first, so 2
 * and "2" both give "Successful"; an unknown or missing code gives an empty label and grey.
 */
import { palette } from 'design-kit/palette'

/** Savings and fund transactions, by the back-end's status code. */
const STATUSES: Record<string, { text: string; color: string }> = {
  1: { text: 'Processing', color: palette.orange },
  2: { text: 'Successful', color: palette.green },
  3: { text: 'Failed', color: palette.red },
  4: { text: 'Refunded', color: palette.slate },
}

type Status = number | string | null | undefined

export const getTransactionStatusText = (status: Status) => STATUSES[String(status)]?.text ?? ''
export const getTransactionStatusTextColor = (status: Status) => STATUSES[String(status)]?.color ?? palette.grey
