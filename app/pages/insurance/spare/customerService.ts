/**
 * Looks up the customer service texts of a country: a missing code counts as NG, and an unlisted
 * one gives undefined. The listed countries share one object, so a change to it would show in
 * each.
 */
interface ServiceTexts {
  mobileNumerEnum: string[]
  emailEnum: string[]
  serviceTimeEnum: string
  onlineServiceDescriptionEnum: string
}

const UNKNOWN: ServiceTexts = {
  mobileNumerEnum: [],
  emailEnum: [],
  serviceTimeEnum: '',
  onlineServiceDescriptionEnum: '',
}

// UNCONFIRMED(operations): the texts of each country.
const CUSTOMER_SERVICE: Partial<Record<string, ServiceTexts>> = { NG: UNKNOWN, GH: UNKNOWN, UG: UNKNOWN }

export const getEnumByCountryCode = (countryCode = 'NG') => CUSTOMER_SERVICE[countryCode]
