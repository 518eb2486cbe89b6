import type { Routes } from 'app/pages/route'

export const vozuRirRoutes: Routes = {
  VozuRirHome: { screen: () => import('./VozuRirHome') },
  VozuRirSettings: { screen: () => import('./VozuRirSettings'), followsDarkMode: true },
  VozuRirActivate: { screen: () => import('./VozuRirActivate') },
}
