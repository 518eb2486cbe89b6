import type { Routes } from '../../route'

export const splitBillRoutes: Routes = {
  SplitBillCreatePage: { screen: () => import('./SplitBillCreatePage') },
  SplitBillStatementPage: { screen: () => import('./SplitBillStatementPage') },
}
