import { numbersIn } from 'app/request'

/** By how their names end. "transType" and its like are texts, as are numbers of orders and of plans. */
const NUMBER = new RegExp(
  `(${[
    ...['amount', 'interest', 'income', 'earning', 'principal', 'payback', 'fee', 'price', 'balance', 'limit', 'cost'],
    ...['level', 'moneyIn', 'moneyOut', 'rate', 'ratio', 'percent', 'proportion', 'progress', 'units?', 'count'],
    ...['times', 'days?', 'hour', 'time', 'date', 'status', 'switch', '(?<!trans)type', 'sign', 'direction', 'ranking'],
    ...['processingOrder', 'allowSubscription', 'total', 'totalPage'],
  ].join('|')})$`,
  'i',
)

/** For the replies of all savings products and funds. */
export const withNumbers = numbersIn(field => NUMBER.test(field))
