import { is_obj } from 'app/utils'
import type { RefObject } from 'react'
import { type BizType, type BusinessValidation, bizTypeOf, queryRemainUserInfoForBusinessLoan } from '../api'

/** What the back-end has to say to a merchant who is about to leave. */
export interface RemainUserInfo {
  need?: boolean
  businessValidation?: BusinessValidation
  scenario?: string
}

/** Nothing when no reminder is due, or when that cannot be told. */
export async function queryDueRemainUserInfo(bizType: BizType): Promise<RemainUserInfo | undefined> {
  const reply = await queryRemainUserInfoForBusinessLoan({ bizType }).catch(() => undefined)
  const info = reply?.data ?? (reply as RemainUserInfo | undefined)
  return info?.need && is_obj(info.businessValidation, true) ? info : undefined
}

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
