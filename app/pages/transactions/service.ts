/*
 * Sends the requests of the transaction screens and turns chosen fields of the replies into
 * numbers.
 */
import { numbersIn, pageRequest } from 'app/request'

/** Finds amounts, and codes that the screens compare. */
const withNumbers = numbersIn(field => /^(status|splitStatus|orderStatus|totalPage)$|Amount$/.test(field))

/**
 * The pattern is case-sensitive: `orderAmount` and `status` match, a plain `amount` does not.
 */
export const get = <Data>(url: string, params: object) => pageRequest<Data>({ url, params }).then(withNumbers)

export const post = <Data>(url: string, data: object) =>
  pageRequest<Data>({ url, method: 'post', data }).then(withNumbers)
