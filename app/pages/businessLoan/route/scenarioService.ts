import { ok_str } from 'app/utils'
import { useBusinessLoanStore } from './data/store'

/** What the merchant's application is about; empty outside one. */
export function storedScenario() {
  const state = useBusinessLoanStore.getState()
  return ok_str(state, 'routeParams.scenario') || ok_str(state, 'metadata.scenario')
}
