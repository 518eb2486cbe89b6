import { numbersIn, pageRequest, type RequestConfig } from 'app/request'

/** Finds fields by the end of their names. Codes of operators and numbers of phones, accounts and orders stay texts. */
const NUMBER =
  /(amount|amountOption|price|value|fee|commission|tax|status|stock|seconds|startTime|(?<!ac)count|total|current)$/i

const withNumbers = numbersIn(field => NUMBER.test(field))

/** `pageRequest`, which converts amounts and states to numbers. */
export const billRequest = async <Data = unknown>(config: RequestConfig) => withNumbers(await pageRequest<Data>(config))
