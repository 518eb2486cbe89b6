const memories: (() => void)[] = []

/** Registers what has to happen when the phone starts afresh: with every test, and with every load in the browser. */
export const onFreshStart = (forget: () => void) => void memories.push(forget)

/**
 * What a stand-in remembers of the user's doings, until the next fresh start:
 * `const memory = remember(() => ({ joined: false, orders: [] as Order[] }))`.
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
  // What the layer itself keeps on the phone.
  localStorage.clear()
  for (const forget of memories) forget()
}
