/*
 * Parses, checks, formats and converts the amounts of the loan form. Text from a field is stripped
 * of commas, parsed to whole naira and checked against range and step before it becomes kobo.
 * Stored kobo takes the opposite way and passes the same check before it is displayed. Failing
 * input gives null rather than an exception.
 */
import { accMul, thousandNumberFilter } from 'app/utils'

// Merchants enter whole naira. The back-end uses kobo.
export const NAIRA_AMOUNT_MIN = 1000
export const NAIRA_AMOUNT_MAX = 100_000_000
export const NAIRA_AMOUNT_STEP = 1000
/**
 * The limits are written out here, so a change to the minimum or maximum needs a change to this
 * text as well.
 */
export const NAIRA_AMOUNT_RANGE_HINT = 'Enter an amount between ₦1,000 and ₦100,000,000.'
export const NAIRA_AMOUNT_STEP_ERROR = 'Please enter an amount in increments of ₦1,000.'
export const EXPECTED_CREDIT_LIMIT_PLACEHOLDER = 'Enter your expected amount'
export const EXPECTED_CREDIT_LIMIT_RANGE_HINT = NAIRA_AMOUNT_RANGE_HINT

export const stripNairaAmountInput = (value: unknown) =>
  String(value ?? '')
    .replace(/,/g, '')
    .trim()

/**
 * Returns null for zero, signs, decimals and numbers beyond the safe integer range: "1,500" gives
 * 1500, "12.5" gives null.
 */
export function parseNairaAmount(value: unknown) {
  const text = stripNairaAmountInput(value)
  const naira = /^\d+$/.test(text) ? Number(text) : 0
  return Number.isSafeInteger(naira) && naira > 0 ? naira : null
}

const isInRange = (naira: number) => naira >= NAIRA_AMOUNT_MIN && naira <= NAIRA_AMOUNT_MAX

/**
 * Both limits are allowed. A fraction fails the step check, as 1500.5 leaves a remainder.
 */
export const isValidNairaAmountValue = (naira: number) => isInRange(naira) && naira % NAIRA_AMOUNT_STEP === 0

export const isValidNairaAmount = (value: unknown) => isValidNairaAmountValue(parseNairaAmount(value) ?? 0)

export const formatNairaAmount = (naira: number) => thousandNumberFilter(naira)

/** Null for an amount that the field does not allow. */
export function formatKoboToNairaDisplay(kobo: unknown) {
  // 200000 kobo is 2000 naira and passes; 250000 is 2500, which is off the step and gives null.
  // Text that is not a number becomes NaN and fails the range check.
  const naira = Number(stripNairaAmountInput(kobo)) / 100
  return isValidNairaAmountValue(naira) ? formatNairaAmount(naira) : null
}

/**
 * "5,000" gives 500000. An amount that the field would reject gives null.
 */
export function nairaAmountToKobo(value: unknown) {
  const naira = parseNairaAmount(value) ?? 0
  return isValidNairaAmountValue(naira) ? accMul(naira, 100) : null
}

/** An empty field has no message. */
export function getNairaAmountErrorMessage(value: unknown) {
  if (stripNairaAmountInput(value) === '' || isValidNairaAmount(value)) return null
  // 1,500 is in range but off the step, so it gets the step message. 500 gets the range hint, and
  // so does "12.5", which counts as 0 here.
  return isInRange(parseNairaAmount(value) ?? 0) ? NAIRA_AMOUNT_STEP_ERROR : NAIRA_AMOUNT_RANGE_HINT
}

/** Puts a stored turnover into the form's record. If it is not valid, a valid entry stays. */
export function applyAnnualTurnoverFillback(record: { annualTurnover?: unknown }, kobo: unknown) {
  const text = formatKoboToNairaDisplay(kobo)
  // A valid stored amount replaces even a valid entry. If neither is valid, the field is emptied.
  if (text || !isValidNairaAmount(record.annualTurnover)) record.annualTurnover = text ?? ''
}

/**
 * Other names for the same functions, so a change above affects both names.
 */
export {
  formatKoboToNairaDisplay as formatExistConfigAmountNumber,
  isValidNairaAmount as isValidExpectedCreditLimit,
  nairaAmountToKobo as expectedCreditLimitToKobo,
  parseNairaAmount as parseExpectedCreditLimitNaira,
}
