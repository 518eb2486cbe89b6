export const wait = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms))

/** Resolves when the transition to a new screen has ended: work that starts earlier makes it stutter. */
export const untilCalm = () =>
  new Promise<void>(resolve => {
    const inNextFrame = () => requestAnimationFrame(() => resolve())
    if (typeof requestIdleCallback === 'function') requestIdleCallback(inNextFrame, { timeout: 500 })
    else inNextFrame()
  })
