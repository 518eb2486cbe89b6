import RNBridge from 'app/bridge'
import { readJson, writeJson } from 'app/platform/storage'
import { ok_str, useIsOpen, useOneAtATime } from 'app/utils'
import { querySameBankWithinMonthTip } from '../../api'
import { showCustomConfirm } from '../../shared/dialogs'
import { getUserKey } from '../../shared/host'

/** In minutes east of UTC. */
const OFFSETS: Record<string, number | undefined> = { NG: 60, GH: 0, AO: 60, UG: 180, TZ: 180, KE: 180 }

/** Today's date in that country, or in the host's, wherever the phone is: "2026-03-05". */
export function getCountryLocalDateKey(countryCode = RNBridge.getCountryLocale() ?? 'NG') {
  const offset = OFFSETS[countryCode.trim().toUpperCase()] ?? 60
  return new Date(Date.now() + offset * 60_000).toISOString().slice(0, 10)
}

const storageKey = () => `BUSINESS_LOAN_STATEMENT_SAME_BANK_TIP_V1:${getUserKey()}`

export const isSameBankTipSkippedForToday = async () =>
  ok_str(await readJson(storageKey()), 'dateKey') === getCountryLocalDateKey()

export async function markSameBankTipSkippedForToday() {
  await writeJson(storageKey(), { dateKey: getCountryLocalDateKey() })
}

/** Says that a statement of this bank was already submitted this month. Shows at most once a day. */
export function useSameBankWithinMonthTip() {
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()

  /** Never rejects. */
  async function checkSameBankTipAfterSelect(bank: { bankCode?: string; bankName?: string }) {
    const bankCode = bank.bankCode?.trim()
    const bankName = bank.bankName?.trim()
    if (!bankCode || !bankName) return
    await run(async () => {
      if (await isSameBankTipSkippedForToday()) return
      const reply = await querySameBankWithinMonthTip({ bankCode, bankName })
      const content = ok_str(reply, 'data.sameBankWithinMonthTip').trim()
      if (!content || !isOpen.current) return
      // Both buttons only close it.
      await showCustomConfirm({
        title: 'Same Bank Detected',
        content,
        cancelText: 'Keep Current',
        okText: 'Upload Another',
        maskClosable: true,
      }).finally(markSameBankTipSkippedForToday)
    }).catch(() => {})
  }

  return { checkSameBankTipAfterSelect }
}
