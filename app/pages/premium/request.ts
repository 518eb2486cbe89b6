import { numbersIn, pageRequest } from 'app/request'

/** Finds fields by the end of their names. A link's type and a phone number stay texts. */
const NUMBER =
  /(status|progress|show|quota|value|point|earned|amount|day|ratio|principal|earning|asset|score|time|date|productId|page)$/i
const withNumbers = numbersIn(field => NUMBER.test(field))

/** `pageRequest` for premium. Converts codes and figures to numbers. */
export const premiumRequest = <Data>(config: Parameters<typeof pageRequest>[0]) =>
  pageRequest<Data>(config).then(withNumbers)
