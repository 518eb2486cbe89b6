import { numbersIn, pageRequest } from 'app/request'

/**
 * Finds fields by the end of their names; "C" and "D" are a month's totals. Types of coupons and transactions stay
 * texts.
 */
const NUMBER =
  /(status|lotteryType|amount|(?<!ac)count|countDown|time|price|value|point|enable|switch|invite|totalPage|rate)$|^[CD]$/i
const withNumbers = numbersIn(field => NUMBER.test(field))

/** `pageRequest` for rewards. Converts codes and figures to numbers. */
export const rewardsRequest = <Data>(config: Parameters<typeof pageRequest>[0]) =>
  pageRequest<Data>(config).then(withNumbers)
