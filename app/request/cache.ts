/** Where cached replies are kept. */
export interface CacheStore {
  get(key: string): unknown
  set(key: string, value: unknown, maxAge?: number): void
  delete(key: string): void
  clear(): void
}
