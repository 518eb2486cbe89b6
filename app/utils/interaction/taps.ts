import { ageOf } from '../time/age'

let lastTap = 0

/**
 * Returns true when a tap comes less than `interval` ms after the last counted one, anywhere in the layer: the caller
 * then does nothing. With `update` such a tap counts too, so that a burst of taps stays blocked until it ends.
 */
export function isFastClick(interval = 800, update = true): boolean {
  const isFast = ageOf(lastTap) < interval
  if (!isFast || update) lastTap = Date.now()
  return isFast
}

export function resetLastTime() {
  lastTap = 0
}

/** Wraps a handler so that it ignores a second tap, which would open its page twice. */
export const unlessFastClick =
  <Args extends unknown[]>(action: (...args: Args) => unknown) =>
  (...args: Args) => {
    if (!isFastClick()) action(...args)
  }
