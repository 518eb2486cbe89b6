import { useReducer } from 'react'
import { useLoad } from './useLoad'

/**
 * What the opener of a screen has handed over, until something may have changed it: from the first `readAgain` on, only
 * the back-end tells how it stands.
 */
export function useGivenLoad<Data>(given: Data, read: () => Promise<Data>, onFailure?: (error: unknown) => void) {
  const [changes, readAgain] = useReducer((count: number) => count + 1, 0)
  const load = useLoad(read, { key: changes, enabled: changes > 0, onFailure })
  return { data: changes === 0 ? given : load.data, load, readAgain }
}
