import { isPromise } from '../helpers'

type Report = (message?: string) => void

export type Rule = {
  /** The value must match it; an empty value is not tested. */
  pattern?: RegExp
  /** Reported when the value does not match. */
  message?: string
  /** Calls `report` with each error of the value. May be async. */
  validator?: (value: string, report: Report) => unknown
}

export const REQUIRED_MESSAGE = 'This value is required.'
const PATTERN_MESSAGE = 'The input value is invalid.'

const fails = (pattern: RegExp, value: string) => value !== '' && value.search(pattern) < 0

/** Runs the rules in order and adds what they report to `errors`: synchronously, unless a validator is async. */
export async function runRules(value: string, rules: Rule[], errors: string[], onDone: (errors: string[]) => void) {
  const report: Report = message => {
    if (message) errors.push(message)
  }
  for (const { pattern, message, validator } of rules) {
    if (pattern && fails(pattern, value)) errors.push(message ?? PATTERN_MESSAGE)
    const pending = validator?.(value, report)
    if (isPromise(pending)) await pending
  }
  onDone([...errors])
}

/**
 * For a field that formats its text: the rules get the text without the formatting. If the screen passes a `format` of
 * its own, its rules get the text as it is.
 */
export function processRules(hasOwnFormat: boolean, rules: Rule[], unFormat: (text: string) => string): Rule[] {
  if (hasOwnFormat) return rules
  return rules.map(({ pattern, message, validator }) => ({
    validator: (text, report) => {
      const value = unFormat(text)
      if (pattern && fails(pattern, value)) report(message ?? PATTERN_MESSAGE)
      return validator?.(value, report)
    },
  }))
}
