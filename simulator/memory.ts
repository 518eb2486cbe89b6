const memories: (() => void)[] = []

/** Registers a function that runs when the phone starts afresh: before every test, and at every load in the browser. */
export const onFreshStart = (forget: () => void) => void memories.push(forget)

/**
 * The state of a stand-in, until the next fresh start: `const memory = remember(() => ({ joined: false, orders: [] as
 * Order[] }))`.
 */
export function remember<State extends object>(begin: () => State): State {
  const state = begin()
  onFreshStart(() => {
    for (const key of Object.keys(state)) delete state[key as keyof State]
    Object.assign(state, begin())
  })
  return state
}

export const startAfresh = () => {
  // The data that the layer itself stores on the phone.
  localStorage.clear()
  for (const forget of memories) forget()
}
