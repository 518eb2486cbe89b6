import { useRef, useState } from 'react'
import { type Rule, runRules } from './rules'

/**
 * The errors of a field: what the screen said about its text, else what its own rules found. The screen's word stands
 * until the text changes; the rules never take it away.
 */
export function useFieldErrors() {
  const [fromScreen, setFromScreen] = useState<string[]>([])
  const [fromRules, setFromRules] = useState<string[]>([])
  const newestRun = useRef(0)

  return {
    errors: fromScreen.length > 0 ? fromScreen : fromRules,
    /** Only the newest run counts: an older one judged a text that is gone. */
    check(text: string, rules: Rule[], found: string[] = []) {
      const run = ++newestRun.current
      const onDone = (errors: string[]) => {
        if (run === newestRun.current) setFromRules(errors)
      }
      // A rule that fails ends the run; the text itself is not wrong for that.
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
