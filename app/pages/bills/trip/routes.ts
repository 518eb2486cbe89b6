/*
 * Registers the trip booking screen, which is imported when `screen` is called.
 */
import type { Routes } from 'app/pages/route'

export const tripRoutes = {
  TripBookingWebView: { screen: () => import('./TripBookingWebView') },
} satisfies Routes
