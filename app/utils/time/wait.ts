export const wait = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms))

/** Ends once a screen that is sliding in has come to rest: what starts earlier makes it stutter. */
export const untilCalm = () =>
  new Promise<void>(resolve => {
    const inNextFrame = () => requestAnimationFrame(() => resolve())
    if (typeof requestIdleCallback === 'function') requestIdleCallback(inNextFrame, { timeout: 500 })
    else inNextFrame()
  })
