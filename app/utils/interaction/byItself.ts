let isRunning = false

/**
 * Runs what a screen does by itself, and not the member, such as reading again on a return. The request layer goes by it:
 * the member hears of no refusal, and is not led back to a page of the host that was just left.
 */
export function byItself<Result>(act: () => Result): Result {
  const before = isRunning
  isRunning = true
  try {
    return act()
  } finally {
    isRunning = before
  }
}

/** Whether that is so right now. Behind an `await` nothing tells it any more. */
export const isByItself = () => isRunning

/** For what comes behind an `await`: it counts as done by whoever acts now. */
export function keepAsker<Args extends unknown[], Result>(act: (...args: Args) => Result) {
  const isUnasked = isRunning
  return (...args: Args) => (isUnasked ? byItself(() => act(...args)) : act(...args))
}
