import { create } from 'zustand'

interface UIState {
  progressPageInfoLoading: boolean
  globalError: unknown
  setProgressPageInfoLoading(isLoading: boolean): void
  setGlobalError(error: unknown): void
  reset(): void
}

const EMPTY = { progressPageInfoLoading: false, globalError: null }

export const useBusinessLoanUIStore = create<UIState>()(set => ({
  ...EMPTY,
  setProgressPageInfoLoading: progressPageInfoLoading => set({ progressPageInfoLoading }),
  setGlobalError: globalError => set({ globalError }),
  reset: () => set(EMPTY),
}))
