import { useState } from 'react'

/** `windowMs`: how long an equal call counts as a repetition. */
export const HOOK_DEDUPLICATION_CONFIGS = {
  useCommonNodeConfirm: { windowMs: 500 },
  useRouteNodeRequest: { windowMs: 500 },
}

function createGuard(windowMs: number) {
  const passedAt = new Map<string, number>()
  const recordCallResult = (key: unknown, _result?: unknown) => void passedAt.set(JSON.stringify(key), Date.now())
  return {
    recordCallResult,
    shouldSkipCall(key: unknown) {
      const isRepeat = Date.now() - (passedAt.get(JSON.stringify(key)) ?? -Infinity) < windowMs
      if (!isRepeat) recordCallResult(key)
      return isRepeat
    },
  }
}

/** For a screen that has to know whether it has just made the same call. */
export function useHookCallDeduplication({ windowMs }: { windowMs: number }) {
  const [guard] = useState(() => createGuard(windowMs))
  return guard
}
