import type { Routes } from 'app/pages/route'

export const splitBillRoutes: Routes = {
  SplitBillCreatePage: { screen: () => import('./SplitBillCreatePage') },
  SplitBillStatementPage: { screen: () => import('./SplitBillStatementPage') },
}
