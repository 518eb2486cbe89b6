/**
 * How many ms ago that was, by the phone's clock. Infinity when the time lies ahead, as it does once the clock was set
 * back: what is shown once a day would otherwise stay away until the clock has caught up.
 */
export function ageOf(time: number): number {
  const age = Date.now() - time
  return age >= 0 ? age : Infinity
}
