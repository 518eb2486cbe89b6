import { getMemberId } from 'app/bridge'
import { readJson, writeJson } from 'app/platform/storage'
import { useLoad, withoutNulls } from 'app/request'
import { useState } from 'react'

/** Answers that are stored for the member's next visit. Changes override the stored draft, even if it loads late. */
export function useDraft<Answers extends object>(keyPrefix: string, loanProduct: string | undefined, none: Answers) {
  const memberId = getMemberId()
  const key = memberId && `${keyPrefix}${memberId}_${loanProduct ?? ''}`
  const [changes, setChanges] = useState<Partial<Answers>>({})
  const getCacheInfo = async () => withoutNulls(await readJson<Partial<Answers>>(key))
  const stored = useLoad(getCacheInfo, { enabled: !!key })
  const answers: Answers = { ...none, ...stored.data, ...changes }
  return {
    answers,
    change: (more: Partial<Answers>) => setChanges(before => ({ ...before, ...more })),
    /** Never rejects. */
    saveCacheInfo: async () => {
      if (key && !stored.isLoading) await writeJson(key, answers)
    },
  }
}
