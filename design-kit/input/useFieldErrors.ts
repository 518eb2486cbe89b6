import { useRef, useState } from 'react'
import { type Rule, runRules } from './rules'

/**
 * The errors of a field: those that the screen has set, or else those that the field's rules have found. The screen's
 * errors stay until the text changes, whatever the rules find.
 */
export function useFieldErrors() {
  const [fromScreen, setFromScreen] = useState<string[]>([])
  const [fromRules, setFromRules] = useState<string[]>([])
  const newestRun = useRef(0)

  return {
    errors: fromScreen.length > 0 ? fromScreen : fromRules,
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
    forgetScreen: () => setFromScreen([]),
    setErrors(list?: string[] | null) {
      setFromScreen(list ?? [])
      setFromRules([])
    },
  }
}
