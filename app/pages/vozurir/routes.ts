/*
 * Maps each page name to a dynamic import, so a page's code loads on demand.
 */
import type { Routes } from 'app/pages/route'

export const vozuRirRoutes = {
  VozuRirHome: { screen: () => import('./VozuRirHome') },
  VozuRirSettings: { screen: () => import('./VozuRirSettings'), followsDarkMode: true },
  VozuRirActivate: { screen: () => import('./VozuRirActivate') },
} satisfies Routes
