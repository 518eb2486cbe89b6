/*
 * Maps the screen's route name to a component imported on demand.
 */
import type { Routes } from 'app/pages/route'

export const ussdOrderRoutes = {
  UssdChargeOrderDetail: { screen: () => import('./UssdChargeOrderDetail') },
} satisfies Routes
