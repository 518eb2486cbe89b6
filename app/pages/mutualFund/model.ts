import { colorForNum, type DisplayPair } from 'app/components/funds'
import { amountFmt, nn_num, numberFmt, ok_num, ok_str, pxToDp, VXModel } from 'app/utils'
import dayjs from 'dayjs'
import { px } from 'design-kit'
import { FUND_CLOSED, FundType } from './constants'

// Amounts and unit prices are minor units. A pair whose name ends in `_dark` has a white zero.

/** For figures as they came: one that was not sent is no 0. */
const textOf = (figure: unknown, write: (figure: number) => string) =>
  figure === undefined ? '--' : write(nn_num(figure))

const amountText = (figure: unknown) => textOf(figure, amount => amountFmt(amount))

const amountPair = (figure: unknown, isDark = false): DisplayPair => ({
  text: textOf(figure, amount => amountFmt(amount, true)),
  color: colorForNum(figure, false, isDark),
})

/** The size of the first step whose length the text exceeds, else the usual one. */
const sizeFor = (text: string, steps: [length: number, size: number][], usual = 14) =>
  pxToDp(steps.find(([length]) => text.length > length)?.[1] ?? usual)

/** The font size of the account's total return, which has half a card. */
export const totalReturnSize = ({ length }: string) => px(length > 14 ? 10 : length > 10 ? 11 : length > 6 ? 12 : 14)

/** One holding in full. */
export class MFHoldDetailModel extends VXModel {
  fundId = ok_str(this.data, 'fundId')
  fundName = ok_str(this.data, 'fundName')
  fundType = ok_num(this.data, 'fundType')
  /** Orders that are being processed. */
  inHandleNum = ok_num(this.data, 'processingOrder')
  holdAmount = ok_num(this.data, 'holdingAmount')
  ydayReturn = ok_num(this.data, 'yesterdayReturnAmount')
  totalReturn = ok_num(this.data, 'totalReturnAmount')
  totalReturnRate = ok_num(this.data, 'totalReturnRate')
  quarterlyDividendAmount = ok_num(this.data, 'quarterlyDividendAmount')
  opDisabled = this.data.allowSubscription === 0
  opDisabledReason = FUND_CLOSED
  units = ok_num(this.data, 'holdingUnits')
  /** What can be redeemed now. */
  availableUnits = ok_num(this.data, 'availableUnits')
  unitCost = ok_num(this.data, 'costPerUnit')
  unitPrice = ok_num(this.data, 'price')
  /** Of that price, in ms. */
  lastDate = ok_num(this.data, 'lastDate')
  dividendContent = ok_str(this.data, 'dividendContent')
  yesterdayReturnDesc = ok_str(this.data, 'quarterlyReturnDesc')
  activeReturnDesc = ok_str(this.data, 'totalReturnDesc')

  hold_text = amountText(this.data.holdingAmount)
  firstReturn = this.fundType === FundType.Income ? this.quarterlyDividendAmount : this.ydayReturn
  yday_kv = amountPair(
    this.data[this.fundType === FundType.Income ? 'quarterlyDividendAmount' : 'yesterdayReturnAmount'],
  )
  total_kv = {
    ...amountPair(this.data.totalReturnAmount),
    fs: sizeFor(amountFmt(this.totalReturn, true), [
      [23, 10],
      [20, 11],
      [17, 12.5],
    ]),
  }
  unit_kvs = [
    {
      title: 'Purchased Units',
      value: textOf(this.data.holdingUnits, units => numberFmt(units, 4)),
      secValue: ' ',
      remark: 'Transactions in processing are excluded.',
    },
    {
      title: 'Cost Per Unit',
      value: textOf(this.data.costPerUnit, cost => numberFmt(cost / 100, 4)),
      secValue: ' ',
      remark: 'Cost Per Unit = Total price paid / Total units owned',
    },
    {
      title: 'Sell Price',
      value: textOf(this.data.price, price => numberFmt(price / 100, 4)),
      secValue: this.lastDate ? dayjs(this.lastDate).format('MMM. DD, YYYY') : ' ',
      remark: 'Unit Price is generally updated at 10am',
    },
  ]
}
