import { formatLocalTime, numberFmt } from 'app/utils'
import { px } from 'design-kit'
import type { HoldingDetail } from './service'

/** The font size of the account's total return, which shares a line with its rate. */
export const accountReturnSize = ({ length }: string) => px(length > 14 ? 10 : length > 10 ? 11 : length > 6 ? 12 : 14)

/** The same for one holding. */
export const holdingReturnSize = ({ length }: string) =>
  px(length > 23 ? 10 : length > 20 ? 11 : length > 17 ? 12.5 : 14)

const withFourDecimals = (figure?: number) => (figure === undefined ? '--' : numberFmt(figure, 4))

/** The figures about a holding's units, with what their dialogs say. Prices are naira here. */
export const unitFigures = ({ holdingUnits, costPerUnit, price, lastDate }: HoldingDetail) => [
  {
    title: 'Purchased Units',
    content: withFourDecimals(holdingUnits),
    remark: 'Transactions in processing are excluded.',
  },
  {
    title: 'Cost Per Unit',
    content: withFourDecimals(costPerUnit && costPerUnit / 100),
    remark: 'Cost Per Unit = Total price paid / Total units owned',
  },
  {
    title: 'Sell Price',
    content: withFourDecimals(price && price / 100),
    contentAddition: formatLocalTime(lastDate, 'MMM. DD, YYYY'),
    remark: 'Unit Price is generally updated at 10am',
  },
]
