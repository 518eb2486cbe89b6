/**
 * Merges one record into another as a new object, leaving both unchanged. Where both sides hold a
 * record it goes one level down: `{a: {b: 1}}` and `{a: {c: 2}}` give `{a: {b: 1, c: 2}}`.
 */
type Fields = Record<string, unknown>

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Records merge. Lists and null replace; a missing value never does. */
export function deepMerge<Target extends Fields>(target: Target, source: Fields) {
  const changes = Object.entries(source).flatMap(([key, value]): [string, unknown][] => {
    const before = target[key]
    if (value === undefined) return []
    return [[key, isRecord(before) && isRecord(value) ? deepMerge(before, value) : value]]
  })
  return { ...target, ...Object.fromEntries(changes) } as Target
}
