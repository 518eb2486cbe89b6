import type { ApplyStatusRecord, CashLoanPlan } from 'app/pages/loan/api/cashLoanService'
import { usePause } from 'app/utils'
import { useLatest } from 'design-kit'
import { useState } from 'react'
import { fetchPlan2 as fetchFirstLoanPlan, queryAllLoanData } from '../../../loan/creditNodes/result'

export type LoanKind = 'installment' | 'installmentRaise' | 'cash' | 'business'

/** The back-end needs this time to move an account, in ms. */
const MIGRATION_TAKES = 40_000

interface Scene {
  plan?: CashLoanPlan
  discountLimit?: number
  loanData?: Awaited<ReturnType<typeof queryAllLoanData>>
  /** Whether the product was opened; undefined until that is known. */
  opened?: Partial<Record<LoanKind, boolean>>
  isResultKnown?: boolean
}

/** For a screen that shows the product's terms itself: what to do after a credit decision. Nothing starts by itself. */
export function useCreditResultScene(kind: LoanKind, secondsLeft: number) {
  const pause = usePause()
  const count = useLatest(secondsLeft)
  const [scene, setScene] = useState<Scene>({})
  const learn = (news: Scene) => setScene(known => ({ ...known, ...news }))

  const fetchPlan2 = (creditData: ApplyStatusRecord = {}) => fetchFirstLoanPlan(creditData).then(learn, () => {})

  async function renderCreditResult(success: boolean, creditData?: ApplyStatusRecord) {
    if (success && (kind === 'installmentRaise' || kind === 'cash')) await fetchPlan2(creditData)
    learn({ opened: { [kind]: success } })
    await pause(Math.max(count.current, 1) * 1000)
    learn({ isResultKnown: true })
  }

  async function handleCreditResultScene(
    success: boolean,
    restart: (...flags: [boolean, boolean, boolean]) => void,
    creditData: ApplyStatusRecord = {},
  ) {
    if (!success) return renderCreditResult(false)
    await queryAllLoanData().then(
      loanData => learn({ loanData }),
      () => {},
    )
    if (!creditData.migrateFlag || !creditData.migrateUrl) return renderCreditResult(true, creditData)
    await pause(MIGRATION_TAKES)
    restart(false, true, false)
  }

  const firstInstalment = scene.plan?.repaymentPlanList?.[0]
  return { ...scene, firstInstalment, handleCreditResultScene, renderCreditResult, fetchPlan2 }
}
