/*
 * Makes the invitation page available by name, importing it on demand.
 */
import type { Routes } from 'app/pages/route'

export const reInviteRoutes = {
  ReInvitePage: { screen: () => import('./ReInvitePage') },
} satisfies Routes
