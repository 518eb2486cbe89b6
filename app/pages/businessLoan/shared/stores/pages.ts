import { onMemberChange } from 'app/bridge/memberChange'
import { getMemberId } from 'app/bridge/user'
import { failureOf, type ResponseEnvelope } from 'app/request'
import { create } from 'zustand'
import { type ApplyInfo, type LandingPageData, type ProcessingSection, queryProgressPageInfo } from '../../api'
import { ErrorHandlers } from '../errors'
import { behindHostLoader } from '../host'
import { useBusinessLoanApplicationStore } from './application'

interface PageStatus {
  isLoading: boolean
  error: string | null
  isDataValid: boolean
}

interface PageActions<Data, Sections> {
  /** Shows the host's loader. When it rejects, the failure has already been reported. */
  fetchPageData(): Promise<Data>
  /** The same without loader and report, for a page that has its own. */
  readPageData(): Promise<Data>
  setPageData(values: Partial<Sections>): void
  setError(error: string | null): void
  clearPageData(): void
  reset(): void
}

/**
 * Creates a store for a landing's data. Its loads also fill the application store. `sectionsOf` has to return every
 * section, even one that the data lacks, so that a load replaces them all.
 */
export function createPageStore<Data extends { applyInfo?: ApplyInfo }, Sections extends object>(
  query: () => Promise<ResponseEnvelope<Data | undefined>>,
  sectionsOf: (data: Partial<Data>) => Sections,
  {
    applicationStore = useBusinessLoanApplicationStore,
    tellFailure = (failure: unknown): unknown => ErrorHandlers.queryProgress(failure),
  } = {},
) {
  type State = Sections & PageStatus & PageActions<Data, Sections>
  const empty = { ...sectionsOf({}), isLoading: false, error: null, isDataValid: false }

  const store = create<State>()(setState => {
    const set = (values: Partial<Sections> | Partial<PageStatus>) => setState(values as Partial<State>)

    let newest: object

    async function load(tell = (_failure: unknown): unknown => undefined) {
      const own = { member: getMemberId() }
      newest = own
      set({ isLoading: true, error: null })
      try {
        const reply = await query()
        const data = reply.data ?? (reply as unknown as Data)
        if (newest !== own) return data
        // Ignore it if another member has signed in meanwhile.
        const isTheirs = getMemberId() === own.member
        set({ isLoading: false, ...(isTheirs && { ...sectionsOf(data), error: null, isDataValid: true }) })
        if (isTheirs && data.applyInfo) applicationStore.getState().setApplyInfo(data.applyInfo)
        return data
      } catch (failure) {
        if (newest !== own) throw failure
        tell(failure)
        set({ isLoading: false, error: failureOf(failure).respMsg || 'Failed to load page data', isDataValid: false })
        throw failure
      }
    }

    return {
      ...empty,
      fetchPageData: () => behindHostLoader(() => load(tellFailure)),
      readPageData: () => load(),
      setPageData: values => set({ ...values, isDataValid: true }),
      setError: error => set({ error }),
      clearPageData: () => set({ ...sectionsOf({}), isDataValid: false }),
      reset: () => set(empty),
    }
  })
  onMemberChange(store.getState().reset)
  return store
}

const DEFAULT_PROCESSING_SECTIONS: ProcessingSection[] = [
  { title: 'Instant Loan Disbursement', subTitle: 'No any collateral, receive money in 5 seconds' },
  { title: 'Flexible Repayment', subTitle: 'Choose your repayment plan that suits your business' },
  { title: '24/7 Customer Support', subTitle: 'Get help anytime you need it' },
].map((section, index) => ({ ...section, nodeOrder: index + 1, status: 1 }))

export const inNodeOrder = (sections: ProcessingSection[]) =>
  [...sections].sort((a, b) => (a.nodeOrder ?? 0) - (b.nodeOrder ?? 0))

export const progressSections = (data: LandingPageData) => ({
  headerSection: data.headerSection,
  midSection: data.midSection,
  bottomSection: data.bottomSection,
  processingSections: data.processingSections ? inNodeOrder(data.processingSections) : DEFAULT_PROCESSING_SECTIONS,
  supportContent: data.supportContent,
})

let askedAhead: ReturnType<typeof queryProgressPageInfo> | undefined

/**
 * Sends the request before it is known which landing shows. The next load uses its answer. Returns the function that
 * drops it.
 */
export function askProgressAhead() {
  askedAhead = queryProgressPageInfo()
  askedAhead.catch(() => {})
  return () => {
    askedAhead = undefined
  }
}

function queryProgress() {
  const answer = askedAhead ?? queryProgressPageInfo()
  askedAhead = undefined
  return answer
}

/** The older landing. */
export const useBusinessLoanPageStore = createPageStore(queryProgress, progressSections)

/** The newer landings. */
export const useBusinessLoanApplyPageStore = createPageStore(queryProgress, (data: LandingPageData) => ({
  ...progressSections(data),
  midSectionV2: data.midSectionV2,
  antiFraud: data.antiFraud,
}))

/** Returns a new object each time: subscribe with `useShallow`. */
export const selectPageData = (state: ReturnType<typeof progressSections> & PageStatus) => ({
  headerSection: state.headerSection,
  midSection: state.midSection,
  bottomSection: state.bottomSection,
  processingSections: state.processingSections,
  supportContent: state.supportContent,
  isLoading: state.isLoading,
  error: state.error,
})
