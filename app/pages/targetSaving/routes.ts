import type { Routes } from 'app/pages/route'

export const targetSavingRoutes = {
  TargetSaving: { screen: () => import('./home/TargetSaving'), followsDarkMode: true },
  TargetSavingRecord: { screen: () => import('./lists/TargetSavingRecord') },
  TargetHiddenList: { screen: () => import('./lists/TargetHiddenList') },
  CreateStartProcess: { screen: async () => ({ default: (await import('./create/CreationForm')).CreateStartProcess }) },
  CreateMulStartProcess: {
    screen: async () => ({ default: (await import('./create/CreationForm')).CreateMulStartProcess }),
  },
  CreateFirstProcess: { screen: () => import('./create/CreateFirstProcess') },
  CreateSecProcess: { screen: () => import('./create/CreateSecProcess') },
  CreateThirdProcess: { screen: async () => ({ default: (await import('./create/ConfirmPage')).CreateThirdProcess }) },
  CreateMulEndProcess: {
    screen: async () => ({ default: (await import('./create/ConfirmPage')).CreateMulEndProcess }),
  },
  JoinTargetProcess: { screen: () => import('./create/JoinTargetProcess') },
  TargetSavingTargetDetail: { screen: () => import('./detail/TargetSavingTargetDetail') },
  PublicSavingTargetDetail: { screen: () => import('./detail/PublicSavingTargetDetail') },
  TargetSavingTargetActivities: {
    screen: async () => ({ default: (await import('./detail/Activities')).TargetSavingTargetActivities }),
  },
  PublicTargetActivities: {
    screen: async () => ({ default: (await import('./detail/Activities')).PublicTargetActivities }),
  },
  TargetSavingLeaderboard: { screen: () => import('./detail/TargetSavingLeaderboard') },
  TargetSavingTargetBreak: { screen: () => import('./targetBreak/TargetSavingTargetBreak') },
  TargetSavingTransResult: { screen: () => import('./result/TargetSavingTransResult') },
  PromotedPublicTargets: { screen: () => import('./discovery/PromotedPublicTargets') },
  SearchPublicTargets: { screen: () => import('./discovery/SearchPublicTargets') },
} satisfies Routes
