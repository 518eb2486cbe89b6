import { isFastClick } from 'app/utils'

/** For a press that opens something: the second half of a double tap does nothing. */
export const unlessDoubleTap =
  <Args extends unknown[]>(action: (...args: Args) => unknown) =>
  (...args: Args) => {
    if (!isFastClick()) action(...args)
  }
