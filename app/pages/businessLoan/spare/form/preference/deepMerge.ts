import { is_obj } from 'app/utils'

type Fields = Record<string, unknown>

/** Records are merged. Lists and null replace the value, undefined does not. */
export function deepMerge<Target extends Fields>(target: Target, source: Fields) {
  const changes = Object.entries(source).flatMap(([key, value]): [string, unknown][] => {
    const before = target[key]
    if (value === undefined) return []
    return [[key, is_obj(before) && is_obj(value) ? deepMerge(before, value) : value]]
  })
  return { ...target, ...Object.fromEntries(changes) } as Target
}
