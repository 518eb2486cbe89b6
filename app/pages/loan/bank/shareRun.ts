/** Callers that come while a run is under way get that run's result. */
export function shareRun<Result>(start: () => Promise<Result>): () => Promise<Result> {
  let running: Promise<Result> | undefined
  return () => {
    running ??= start().finally(() => {
      running = undefined
    })
    return running
  }
}
