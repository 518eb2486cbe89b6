/*
 * Checks the delivery address of a restock order and flattens it, with the calculated amount and
 * the agent's choices, into the request for a new order.
 */
import type { Calculation, Delivery } from '../model'
import type { NewRestockOrder } from '../service'

/** Only check the second number: only the form sets it. */
export const hasAddress = (delivery?: Delivery) => !!delivery?.agentAddressDTO?.consigneeReserveMobile

/** The error of a street address, if any. */
export function addressRule(text: string) {
  if (text.length < 15) return 'Please enter at least 15 characters.'
  // Rejects mail and web addresses, one character repeated throughout, and texts of only digits,
  // commas and dots. "32, Kolawole Street" has 19 characters and passes both tests; fifteen times
  // "a" is long enough but fails here.
  return /@|\.com|\.net|\.cn|https?:|^(.)\1*$|^[\d,.]+$/.test(text) ? 'Invalid address' : undefined
}

export function newOrderOf(
  { consigneeFirstName, consigneeLastName, consigneeMobile, agentAddressDTO: address = {} }: Delivery,
  { orderAmount }: Calculation,
  choices: Pick<NewRestockOrder, 'quantity' | 'remark' | 'applyType'>,
): NewRestockOrder {
  // The amount is the calculation's orderAmount as it stands; nothing is computed from the
  // quantity here.
  return {
    ...choices,
    cardType: 0,
    firstName: consigneeFirstName,
    lastName: consigneeLastName,
    consigneeMobile,
    consigneeAddress: address.consigneeAddress,
    consigneeStateId: address.consigneeStateId,
    consigneeState: address.consigneeState,
    consigneeLga: address.consigneeLga,
    consigneeLgaId: address.consigneeLgaId,
    consigneeCity: address.consigneeCity,
    consigneeCityId: address.consigneeCityId,
    consigneeReserveMobile: address.consigneeReserveMobile,
    email: address.email,
    amount: orderAmount,
    isBlackBox: true,
  }
}
