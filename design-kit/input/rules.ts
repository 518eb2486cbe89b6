import { isPromise } from '../helpers'

type Report = (message?: string) => void

export type Rule = {
  /** What a value must match; an empty one is not tested. */
  pattern?: RegExp
  /** Reported when the value does not match. */
  message?: string
  /** Reports what is wrong with the value; it may take its time and return a promise. */
  validator?: (value: string, report: Report) => unknown
}

export const REQUIRED_MESSAGE = 'This value is required.'
const PATTERN_MESSAGE = 'The input value is invalid.'

const fails = (pattern: RegExp, value: string) => value !== '' && value.search(pattern) < 0

/** Runs the rules in order and adds what they report to `errors`; at once, unless a validator takes its time. */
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
 * Rules for a field that groups or marks its text: they judge the text without its formatting. When the screen formats
 * the text itself, only its own rules know what to make of it.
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
