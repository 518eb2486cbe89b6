import type { Routes } from 'app/pages/route'

export const ussdRoutes: Routes = {
  UssdService: { screen: () => import('./UssdService') },
}
