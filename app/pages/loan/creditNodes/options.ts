/** The options of the personal-information steps. The back-end gets their texts, never their codes. */

const numbered = (names: string[], first = 0) => names.map((name, at) => ({ code: first + at, name }))

/**
 * Codes start at 0, so '₦5,000 - ₦20,000' has code 1.
 */
export const INCOME_OPTIONS = numbered([
  'Less than ₦5,000',
  '₦5,000 - ₦20,000',
  '₦20,000 - ₦50,000',
  '₦50,000 - ₦100,000',
  'Over ₦100,000',
])
export const NEED_OPTIONS = numbered([
  'Less than ₦500',
  '₦500 - ₦2,000',
  '₦2,000 - ₦5,000',
  '₦5,000 - ₦10,000',
  'Over ₦10,000',
])
export const BORROW_OPTIONS = numbered(['Less than 7 days', '7 days - 15 days', '15 days - 30 days', 'Over 30 days'])
/**
 * Starts at 1, unlike the lists above: Pay Bills is 1 and Others is 4.
 */
export const INTENTION_DATA = numbered(['Pay Bills', 'Daily Consumption', 'Business Operation', 'Others'], 1)

/**
 * Ids follow the position, from 1 to 16, so an inserted name shifts those after it. One more name
 * would reach 17, the id that the occupation groups give to Others.
 */
export const OCCUPATION_DATA = [
  'Architect',
  'Artist',
  'Business&Finance',
  'Customer Service',
  'Doctor',
  'Driver',
  'Engineer',
  'Farmer',
  'Information Tecnology',
  'Lawyer',
  'Project Manager',
  'Sales',
  'Scientist',
  'Teacher',
  'Trader',
  'Writer',
].map((content, at) => ({ id: at + 1, content }))

export const shortCutList = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ#']
