/** The codes that screens compare. Others, such as "jumpType" and "transType", are texts by their nature. */
const CODES = [
  ...['accountType', 'canBorrowAccountType', 'productSubId', 'productSubIdList', 'loanType', 'feeType', 'sceneType'],
  ...['accountStatus', 'applyStatus', 'billStatus', 'checkStatus', 'jobStatus', 'overDueStatus', 'raiseJobStatus'],
  ...['repaymentStatus', 'triggerStatus', 'withdrawStatus', 'signStatus', 'signType', 'repayCalendarRemindState'],
  // The first is how the back-end spells a card bill's status.
  ...['stauts', 'orderStatus'],
  ...['productSubID', 'enable', 'enable2', 'extensionTag', 'tempUnlock', 'existPaymentLink', 'raiseCategory'],
  ...['reductionWay', 'discountType', 'earlyDeductType', 'outstandingBillCount'],
]

/** Amounts, rates and spans of time, by how their names end. */
const FIGURE =
  /(amount|amt|sum|fee|duty|penalty|interest|principal|quota|balance|limit|ratio|rate|days?|term|termSpan|nominaValue)$/i

const isNumeric = (text: string) => text.trim() !== '' && Number.isFinite(Number(text))

/**
 * A copy of a loan's reply in which codes and figures are numbers, also where they came as texts. Every reply goes
 * through here once, so that no screen has to.
 */
export function withNumbers<T>(value: T, name = ''): T {
  if (typeof value === 'string')
    return (isNumeric(value) && (CODES.includes(name) || FIGURE.test(name)) ? Number(value) : value) as T
  if (Array.isArray(value)) return value.map(entry => withNumbers(entry, name)) as T
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([field, held]) => [field, withNumbers(held, field)])) as T
}
