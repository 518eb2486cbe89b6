import { numbersIn, pageRequest } from 'app/request'

/** By how their names end. A link's type and a phone are texts. */
const NUMBER =
  /(status|progress|show|quota|value|point|earned|amount|day|ratio|principal|earning|asset|score|time|date|productId|page)$/i
const withNumbers = numbersIn(field => NUMBER.test(field))

/** `pageRequest` for premium: codes and figures are numbers, also where they came as texts. */
export const premiumRequest = <Data>(config: Parameters<typeof pageRequest>[0]) =>
  pageRequest<Data>(config).then(withNumbers)
