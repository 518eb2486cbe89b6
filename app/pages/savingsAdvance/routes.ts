/*
 * Registers the savings-advance screens by name, each with a loader that imports its module when
 * called, not when this table is read. A module with one screen is imported as it stands. A module
 * that holds both the target and the fixed-savings variant has the wanted one wrapped as
 * `default`, so both forms hand over the component in the same place.
 */
import type { Routes } from 'app/pages/route'

/**
 * `satisfies` checks the table against `Routes` but keeps its literal keys, so the exact screen
 * names stay in the type.
 */
export const savingsAdvanceRoutes = {
  SavingsAdvanceHome: { screen: () => import('./home/SavingsAdvanceHome'), followsDarkMode: true },
  SavingsAdvanceMix: { screen: () => import('./apply/AdvanceMix'), followsDarkMode: true },
  SavingsAdvanceBatchResult: { screen: () => import('./result/SavingsAdvanceBatchResult'), followsDarkMode: true },
  SavingsAdvanceHistory: { screen: () => import('./repay/SavingsAdvanceHistory'), followsDarkMode: true },
  SavingsTransactionDetail: { screen: () => import('./result/SavingsTransactionDetail'), followsDarkMode: true },
  TargetSavingChooseBeforBreak: {
    // Picks one of two named exports; `FixedSavingsChooseBeforBreak` below loads the same module
    // and takes the other.
    screen: async () => ({ default: (await import('./apply/ChooseBeforBreak')).TargetSavingChooseBeforBreak }),
    followsDarkMode: true,
  },
  TargetSavingApplyAdvance: {
    screen: async () => ({ default: (await import('./apply/ApplyAdvance')).TargetSavingApplyAdvance }),
    followsDarkMode: true,
  },
  TargetSavingAdvanceTransResult: {
    screen: async () => ({ default: (await import('./result/TransResult')).TargetSavingAdvanceTransResult }),
    followsDarkMode: true,
  },
  TargetSavingAdvanceDetail: {
    screen: async () => ({ default: (await import('./repay/AdvanceDetail')).TargetSavingAdvanceDetail }),
    followsDarkMode: true,
  },
  TargetSavingAdvanceRepayResult: {
    screen: async () => ({ default: (await import('./result/RepayResult')).TargetSavingAdvanceRepayResult }),
    followsDarkMode: true,
  },
  FixedSavingsChooseBeforBreak: {
    // Changes to `./apply/ChooseBeforBreak` reach the target flow as well, since both entries
    // share that module.
    screen: async () => ({ default: (await import('./apply/ChooseBeforBreak')).FixedSavingsChooseBeforBreak }),
    followsDarkMode: true,
  },
  FixedSavingsApplyAdvance: {
    screen: async () => ({ default: (await import('./apply/ApplyAdvance')).FixedSavingsApplyAdvance }),
    followsDarkMode: true,
  },
  FixedSavingsAdvanceTransResult: {
    screen: async () => ({ default: (await import('./result/TransResult')).FixedSavingsAdvanceTransResult }),
    followsDarkMode: true,
  },
  FixedSavingsAdvanceDetail: {
    screen: async () => ({ default: (await import('./repay/AdvanceDetail')).FixedSavingsAdvanceDetail }),
    followsDarkMode: true,
  },
  FixedSavingsAdvanceRepayResult: {
    screen: async () => ({ default: (await import('./result/RepayResult')).FixedSavingsAdvanceRepayResult }),
    followsDarkMode: true,
  },
} satisfies Routes
