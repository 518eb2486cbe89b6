import type { Routes } from '../../route'

export const ussdRoutes: Routes = {
  UssdService: { screen: () => import('./UssdService') },
}
