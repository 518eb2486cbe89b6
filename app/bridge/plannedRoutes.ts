/** Screens that something opens and nobody has built yet: one a line, sorted. Whoever builds one takes it off. */
export interface PlannedRoutes {
  KovaloPremium: true
}
