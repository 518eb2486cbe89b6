import { numbersIn } from 'app/request'

/** The codes that screens compare. Others, such as "jumpType" and "transType", are texts by their nature. */
const CODES = [
  ...['accountType', 'canBorrowAccountType', 'productSubId', 'productSubIdList', 'loanType', 'feeType', 'sceneType'],
  ...['accountStatus', 'applyStatus', 'billStatus', 'checkStatus', 'jobStatus', 'overDueStatus', 'raiseJobStatus'],
  ...['repaymentStatus', 'triggerStatus', 'withdrawStatus', 'signStatus', 'signType', 'repayCalendarRemindState'],
  // The first is how the back-end spells a card bill's status.
  ...['stauts', 'orderStatus'],
  ...['productSubID', 'enable', 'enable2', 'extensionTag', 'tempUnlock', 'existPaymentLink', 'raiseCategory'],
  ...['reductionWay', 'discountType', 'earlyDeductType', 'outstandingBillCount', 'routeId'],
]

/** Amounts, rates and spans of time, by the last word of their names: a "birthday" is none. */
const FIGURE =
  /(Amount|Amt|Sum|Fee|Duty|Penalty|Interest|Principal|Quota|Balance|Limit|Ratio|Rate|Days?|Perday|Term|TermSpan|NominaValue)$/

const isFigure = (field: string) => FIGURE.test(field.charAt(0).toUpperCase() + field.slice(1))

/**
 * A copy of a loan's reply in which codes and figures are numbers, also where they came as texts. Every reply goes
 * through here once, so that no screen has to.
 */
export const withLoanNumbers = numbersIn(field => CODES.includes(field) || isFigure(field))
