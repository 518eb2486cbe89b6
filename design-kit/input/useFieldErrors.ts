import { useRef, useState } from 'react'
import { type Rule, runRules } from './rules'

const given = (error: string) => ({ error, errors: error ? [error] : [] })

/**
 * The errors of a field: the screen's, or else those that the field's rules have found. What the screen sets through the
 * ref replaces its `error` until the text or `error` changes. Either discards what the rules have found so far.
 */
export function useFieldErrors(error = '') {
  const [fromScreen, setFromScreen] = useState(given(error))
  const [fromRules, setFromRules] = useState<string[]>([])
  if (fromScreen.error !== error) {
    setFromScreen(given(error))
    setFromRules([])
  }
  const newestRun = useRef(0)

  return {
    errors: fromScreen.errors.length > 0 ? fromScreen.errors : fromRules,
    /** Only the newest run counts: older ones checked an older text. */
    check(text: string, rules: Rule[], found: string[] = []) {
      const run = ++newestRun.current
      const onDone = (errors: string[]) => {
        if (run === newestRun.current) setFromRules(errors)
      }
      // A rule that throws ends the run, and does not count as an error of the text.
      runRules(text, rules, found, onDone).catch(() => {})
    },
    clearFound: () => setFromRules([]),
    forgetScreen: () => setFromScreen(before => given(before.error)),
    setErrors(list?: string[] | null) {
      setFromScreen(before => ({ ...before, errors: list ?? [] }))
      setFromRules([])
    },
  }
}
