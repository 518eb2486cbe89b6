import { dataOf } from 'app/request'
import { requestLoanCreditHome } from '../../../api'
import type { CreditHome } from '../../../landing/limit/model'
import { ErrorHandlers } from '../../../shared/errors'
import { createApplicationStore } from '../../../shared/stores/application'
import { createPageStore } from '../../../shared/stores/pages'

export { selectApplicationData } from '../../../shared/stores/application'

interface InitPageHandlers {
  handleInitPageLoadError(error: unknown): boolean | undefined
  interceptBackIfModalActive(): boolean | undefined
}

/** The handlers of the open landing. */
let handlers: InitPageHandlers | undefined

export function registerInitPageApplicationFailedHandlers(given?: InitPageHandlers | null) {
  handlers = given ?? undefined
}

export const handleInitPageApplicationFailedError = (error: unknown) =>
  handlers?.handleInitPageLoadError(error) ?? false

export const interceptInitPageApplicationFailedBack = () => handlers?.interceptBackIfModalActive() ?? false

/** The application for a higher limit. The shared store of this name has the one for credit. */
export const useBusinessLoanApplicationStore = createApplicationStore()

async function queryHome() {
  const reply = await requestLoanCreditHome<CreditHome>()
  return { ...reply, data: dataOf(reply) }
}

const sectionsOf = ({ topSection, midSection, bottomSection, processingSections, supportContent }: CreditHome) => ({
  topSection,
  midSection,
  bottomSection,
  processingSections,
  supportContent,
})

export const useBusinessLoanPageStore = createPageStore(queryHome, sectionsOf, {
  applicationStore: useBusinessLoanApplicationStore,
  // After the landing has closed, failures are not reported.
  tellFailure: failure =>
    handlers && (handleInitPageApplicationFailedError(failure) || ErrorHandlers.queryProgress(failure)),
})

/** Returns a new object each time: subscribe with `useShallow`. */
export const selectPageData = (state: CreditHome & { isLoading: boolean; error: string | null }) => ({
  ...sectionsOf(state),
  isLoading: state.isLoading,
  error: state.error,
})
