/** Rejects after `timeout` ms. Does not stop `work`. */
export function withTimeout<Result>(work: Promise<Result>, timeout: number, message: string) {
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(message)), timeout)
    work.finally(() => clearTimeout(timer)).then(resolve, reject)
  })
}
