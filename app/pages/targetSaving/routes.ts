/*
 * Maps the route names of target savings to their screens. Each screen is a function that imports
 * its module when called, so listing a route here does not load it. A module whose default export
 * is the screen is passed on as it is; one that holds several screens has the wanted export
 * wrapped as `default`. The keys are used as strings elsewhere, such as "TargetHiddenList" in the
 * header of the target lists and "TargetSaving" on the result page, so a renamed key needs the
 * same change there.
 */
import type { Routes } from 'app/pages/route'

/**
 * `satisfies` checks the table against Routes but keeps the exact keys in its type.
 */
export const targetSavingRoutes = {
  TargetSaving: { screen: () => import('./home/TargetSaving'), followsDarkMode: true },
  TargetSavingRecord: { screen: () => import('./lists/TargetSavingRecord'), followsDarkMode: true },
  TargetHiddenList: { screen: () => import('./lists/TargetHiddenList'), followsDarkMode: true },
  CreateStartProcess: {
    // CreationForm has two screens as named exports, so the one for this route is put where a
    // default export would be.
    screen: async () => ({ default: (await import('./create/CreationForm')).CreateStartProcess }),
    followsDarkMode: true,
  },
  CreateMulStartProcess: {
    screen: async () => ({ default: (await import('./create/CreationForm')).CreateMulStartProcess }),
    followsDarkMode: true,
  },
  CreateFirstProcess: { screen: () => import('./create/CreateFirstProcess'), followsDarkMode: true },
  CreateSecProcess: { screen: () => import('./create/CreateSecProcess'), followsDarkMode: true },
  CreateThirdProcess: {
    // ConfirmPage likewise serves this route and CreateMulEndProcess.
    screen: async () => ({ default: (await import('./create/ConfirmPage')).CreateThirdProcess }),
    followsDarkMode: true,
  },
  CreateMulEndProcess: {
    screen: async () => ({ default: (await import('./create/ConfirmPage')).CreateMulEndProcess }),
    followsDarkMode: true,
  },
  JoinTargetProcess: { screen: () => import('./create/JoinTargetProcess'), followsDarkMode: true },
  TargetSavingTargetDetail: { screen: () => import('./detail/TargetSavingTargetDetail'), followsDarkMode: true },
  PublicSavingTargetDetail: { screen: () => import('./detail/PublicSavingTargetDetail'), followsDarkMode: true },
  TargetSavingTargetActivities: {
    // Shares its module with PublicTargetActivities; whichever is opened first loads the code for
    // both.
    screen: async () => ({ default: (await import('./detail/Activities')).TargetSavingTargetActivities }),
    followsDarkMode: true,
  },
  PublicTargetActivities: {
    screen: async () => ({ default: (await import('./detail/Activities')).PublicTargetActivities }),
    followsDarkMode: true,
  },
  TargetSavingLeaderboard: { screen: () => import('./detail/TargetSavingLeaderboard'), followsDarkMode: true },
  TargetSavingTargetBreak: { screen: () => import('./targetBreak/TargetSavingTargetBreak'), followsDarkMode: true },
  TargetSavingTransResult: { screen: () => import('./result/TargetSavingTransResult'), followsDarkMode: true },
  PromotedPublicTargets: { screen: () => import('./discovery/PromotedPublicTargets'), followsDarkMode: true },
  SearchPublicTargets: { screen: () => import('./discovery/SearchPublicTargets'), followsDarkMode: true },
} satisfies Routes
