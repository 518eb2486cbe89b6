/** Calls during a run share its result instead of starting another one. */
export function shareRun<Result>(start: () => Promise<Result>): () => Promise<Result> {
  let running: Promise<Result> | undefined
  return () => {
    running ??= start().finally(() => {
      running = undefined
    })
    return running
  }
}
