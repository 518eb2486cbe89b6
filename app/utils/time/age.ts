/**
 * How many ms ago that was, by the phone's clock. Infinity for a time in the future, which means that the clock was set
 * back: a notice that shows once a day would otherwise stay away until the clock has caught up.
 */
export function ageOf(time: number): number {
  const age = Date.now() - time
  return age >= 0 ? age : Infinity
}
