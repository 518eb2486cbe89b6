import type { RefObject } from 'react'
import { type BizType, bizTypeOf, queryDueRemainUserInfo, type RemainUserInfo } from '../../api'

interface Options {
  /** Takes precedence over the scenario. */
  bizType?: BizType
  scenario?: string
  /** The ref of a `RemainUserInfoDialog`. */
  dialogRef?: RefObject<{ show(info: RemainUserInfo): void } | null>
}

/** Each call sends a new request; neither rejects. */
export function useQueryRemainUserInfoForBusinessLoan({ bizType, scenario, dialogRef }: Options) {
  const query = () => queryDueRemainUserInfo(bizType ?? bizTypeOf(scenario))
  return {
    shouldShowDialog: async () => !!(await query()),
    /** Resolves with whether the dialog was shown. */
    async queryAndShowDialog() {
      const info = await query()
      if (!info || !dialogRef?.current) return false
      dialogRef.current.show(info)
      return true
    },
  }
}
