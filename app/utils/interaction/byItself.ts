let isRunning = false

/**
 * Marks what `act` does as started by the screen itself, not by a press: for example, loading again when the member
 * returns. If such a request is refused, no toast shows, and no page of the host opens that the member has just left.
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

/** Whether the calling code runs within `byItself`. Only true until its first `await`: see `keepAsker`. */
export const isByItself = () => isRunning

/** For a function that is called after an `await`: it then runs as marked, or as unmarked, as the code that wraps it. */
export function keepAsker<Args extends unknown[], Result>(act: (...args: Args) => Result) {
  const isUnasked = isRunning
  return (...args: Args) => (isUnasked ? byItself(() => act(...args)) : act(...args))
}
