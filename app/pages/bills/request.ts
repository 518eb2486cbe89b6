import { numbersIn, pageRequest, type RequestConfig } from 'app/request'

/** By how their names end. Codes of operators, numbers of phones, accounts and orders are texts. */
const NUMBER =
  /(amount|amountOption|price|value|fee|commission|tax|status|stock|volume|seconds|startTime|(?<!ac)count|total|current)$/i

const withNumbers = numbersIn(field => NUMBER.test(field))

/** `pageRequest`, with amounts and states as numbers, also where they come as texts. */
export const billRequest = async <Data = unknown>(config: RequestConfig) => withNumbers(await pageRequest<Data>(config))
