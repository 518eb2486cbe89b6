import { numbersIn, pageRequest } from 'app/request'

/** By how their names end; "C" and "D" are the sums of a month. Types of coupons and transactions are texts. */
const NUMBER =
  /(status|lotteryType|amount|(?<!ac)count|countDown|time|price|value|point|enable|switch|invite|totalPage|rate)$|^[CD]$/i
const withNumbers = numbersIn(field => NUMBER.test(field))

/** `pageRequest` for rewards: codes and figures are numbers, also where they came as texts. */
export const rewardsRequest = <Data>(config: Parameters<typeof pageRequest>[0]) =>
  pageRequest<Data>(config).then(withNumbers)
