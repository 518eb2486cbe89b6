/*
 * Wraps raw fund records for display: fields are read from `this.data` while the object is being
 * built, and figures are then paired with a text and a colour. Field initialisers run from top to
 * bottom, so a field that uses another has to stand below it, as `total_kv` stands below `total`.
 * Amount pairs of accounts and holdings take the raw figure, because `amountPair` tells a missing
 * one from 0. Objects that open a page look up the navigation at the moment of the call, and do
 * nothing without one.
 */
import type { Navigation } from 'app/bridge'
import { colorForNum } from 'app/components/funds'
import { amountFmt, nn_num, ok_any, ok_int, ok_num, ok_str, pxToDp, rateFmt, VXModel } from 'app/utils'
import { FUND_CLOSED, FundType } from '../constants'
import { accountReturnSize, holdingReturnSize, unitFigures } from '../model'

// Records as objects that have texts and colours, and open their pages. A pair whose name ends in `_dark` has a white
// zero.

const stackOf = (model: VXModel) => model.navigation as Navigation | undefined

/** A missing figure is not shown as 0. */
const amountPair = (figure: unknown, isDark = false) => ({
  text: figure === undefined ? '--' : amountFmt(nn_num(figure), true),
  color: colorForNum(figure, false, isDark),
})

/**
 * Has no text for a missing rate, unlike `amountPair`, so it takes a number that has already been
 * read.
 */
const ratePair = (rate: number) => ({ text: rateFmt(rate, true), color: colorForNum(rate) })

/**
 * A numeric enum also maps its values back to its names, which is why an `in` check with a number
 * finds 1 to 5 but not 6.
 */
export enum MFFundRiskLevelEnum {
  L1 = 1,
  L2,
  L3,
  L4,
  L5,
}

/** By level, which does not run from low to high. */
const RISK_WORDS = ['Moderate', 'Moderately Conservative', 'Moderately Aggressive', 'Aggressive', 'Conservative']

/** One fund of a list. */
export class MFFundRoughDetailModel extends VXModel {
  fundId = ok_str(this.data, 'fundId')
  fundName = ok_str(this.data, 'fundName')
  fundType = ok_num(this.data, 'fundType')
  returnType = ok_str(this.data, 'returnType')
  fundManager = `By ${ok_str(this.data, 'fundManager')}`
  riskLevel = ok_int(this.data, 'riskLevel')
  ytdRate = ok_num(this.data, 'returnRate')
  ytd_kv = ratePair(this.ytdRate)

  /**
   * Replaces an unknown level so that `risk_desc` has a word to show, and marks the record as not
   * valid. A level of 6 becomes 1, which reads "Moderate".
   */
  override overrideInitStorageProps() {
    if (this.riskLevel in MFFundRiskLevelEnum) return
    this.riskLevel = MFFundRiskLevelEnum.L1
    this.isValidData = false
  }

  get risk_desc() {
    // Levels start at 1 and the list at 0, so level 5 reads entry 4, "Conservative". A new level
    // needs a word at the matching place.
    return RISK_WORDS[this.riskLevel - 1]
  }

  /**
   * An arrow function held in a field keeps `this` when it is handed over as a press handler.
   */
  on_jump_invest = () => stackOf(this)?.navigate('FundPurchase', { fundId: this.fundId, fundName: this.fundName })

  on_jump_detail = () => {
    const { fundId, fundName, fundType } = this
    stackOf(this)?.navigate('FundDetail', { fundId, fundName, fundType })
  }
}

/** The member's fund account. */
export class MFFundAccountModel extends VXModel {
  accountId = ok_str(this.data, 'accountId')
  isNewCustomer = ok_any(this.data, 'isNewCustomer')
  /**
   * Only the number 1 counts as completed; a missing value gives false.
   */
  isRiskAssessment = this.data.isCompleteRiskAssessment === 1
  processingOrderNum = ok_num(this.data, 'processingOrder')
  processingRemark = ok_str(this.data, 'processingContent')
  holdAmount = ok_num(this.data, 'holdingAmount')
  waitWithdrawAmount = ok_num(this.data, 'toBeWithdrawAmount')
  ydayReturn = ok_num(this.data, 'yesterdayReturn')
  totalReturn = ok_num(this.data, 'totalReturn')
  totalReturnRate = ok_num(this.data, 'totalReturnRate')
  incomeUpdateContent = ok_str(this.data, 'incomeUpdateContent')

  yday_kv = amountPair(this.data.yesterdayReturn)
  yday_kv_dark = amountPair(this.data.yesterdayReturn, true)
  private total = amountPair(this.data.totalReturn)
  total_kv = { ...this.total, fs: accountReturnSize(this.total.text) }
  /** With the colour and the size of the amount beside it. */
  total_rate_kv = {
    text: rateFmt(this.totalReturnRate, true),
    color: this.total.color,
    fs: pxToDp(this.total.text.length > 6 ? 10 : 12),
  }
}

/** One holding of the portfolio. */
export class MFHoldRoughDetailModel extends VXModel {
  fundId = ok_str(this.data, 'fundId')
  fundName = ok_str(this.data, 'fundName')
  fundType = ok_num(this.data, 'fundType')
  amount = ok_num(this.data, 'amount')
  totalReturn = ok_num(this.data, 'totalReturn')
  returnRate = ok_num(this.data, 'returnRate')
  dividendContent = ok_str(this.data, 'dividendContent')
  yesterdayReturnAmount = ok_num(this.data, 'yesterdayReturnAmount')
  quarterlyDividendAmount = ok_num(this.data, 'quarterlyDividendAmount')

  /**
   * The middle column shows yesterday's return for a unit-priced fund and the quarterly dividend
   * for any other type.
   */
  private middle =
    this.data[this.fundType === FundType.UnitPriced ? 'yesterdayReturnAmount' : 'quarterlyDividendAmount']
  middle_kv = amountPair(this.middle)
  middle_kv_dark = amountPair(this.middle, true)
  return_kv = amountPair(this.data.totalReturn)
  return_kv_dark = amountPair(this.data.totalReturn, true)
  rate_kv = ratePair(this.returnRate)

  on_jump = () => stackOf(this)?.navigate('MutualFundHoldDetail', { fundId: this.fundId, fundName: this.fundName })
}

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
  /**
   * Only an explicit 0 disables the action, so a record without this field leaves it enabled.
   */
  opDisabled = this.data.allowSubscription === 0
  opDisabledReason = FUND_CLOSED
  units = ok_num(this.data, 'holdingUnits')
  /** What can be redeemed now. */
  availableUnits = ok_num(this.data, 'availableUnits')
  unitCost = ok_num(this.data, 'costPerUnit')
  unitPrice = ok_num(this.data, 'price')
  /** The time of that price, in ms. */
  lastDate = ok_num(this.data, 'lastDate')
  dividendContent = ok_str(this.data, 'dividendContent')
  yesterdayReturnDesc = ok_str(this.data, 'quarterlyReturnDesc')
  activeReturnDesc = ok_str(this.data, 'totalReturnDesc')

  /**
   * The choice is made on the raw record, so an income fund without a quarterly dividend shows
   * "--" even if yesterday's return was sent.
   */
  yday_kv = amountPair(
    this.data[this.fundType === FundType.Income ? 'quarterlyDividendAmount' : 'yesterdayReturnAmount'],
  )
  private total = amountPair(this.data.totalReturnAmount)
  total_kv = { ...this.total, fs: holdingReturnSize(this.total.text) }
  /**
   * An empty or missing addition becomes a single space, so `secValue` is never an empty string.
   */
  unit_kvs = unitFigures(this.data).map(({ title, content, contentAddition, remark }) => ({
    title,
    value: content,
    secValue: contentAddition || ' ',
    remark,
  }))
}

/** One day of daily income, with a bar from 0 to 1. */
export class MFHoldDayIncomeModel extends VXModel {
  date = ok_str(this.data, 'date')
  amount = ok_num(this.data, 'dailyIncome')
  value_kv = { text: amountFmt(this.amount, true), color: colorForNum(this.amount, true) }
  /**
   * Stays 0 until `calRate` is called with the scale that the days share.
   */
  value_rate = 0

  /**
   * Expects a scale above 0 that is at least the largest absolute income shown, or the bar leaves
   * its range. An amount of -50 on a scale of 200 gives 0.25; the sign shows only in `value_kv`.
   */
  calRate(scale: number) {
    this.value_rate = Math.abs(this.amount) / scale
  }
}
