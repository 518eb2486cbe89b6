import type { RefObject } from 'react'
import { type BizType, bizTypeOf, queryDueRemainUserInfo, type RemainUserInfo } from '../../api'

interface Options {
  /** Wins over the scenario. */
  bizType?: BizType
  scenario?: string
  /** Of a `RemainUserInfoDialog`. */
  dialogRef?: RefObject<{ show(info: RemainUserInfo): void } | null>
}

/** Each call asks anew; neither rejects. */
export function useQueryRemainUserInfoForBusinessLoan({ bizType, scenario, dialogRef }: Options) {
  const query = () => queryDueRemainUserInfo(bizType ?? bizTypeOf(scenario))
  return {
    shouldShowDialog: async () => !!(await query()),
    /** Tells whether the dialog shows. */
    async queryAndShowDialog() {
      const info = await query()
      if (!info || !dialogRef?.current) return false
      dialogRef.current.show(info)
      return true
    },
  }
}
