/*
 * Builds the alerts a detail page may raise by itself, and remembers in phone storage which were
 * due. The two checks record their answer as they give it, so a caller should ask only when ready
 * to show the alert.
 */
import RNBridge, { getMemberId } from 'app/bridge'
import { pageToAddMoney } from 'app/bridge/links'
import { alertInTurn } from 'app/components'
import { readText, writeText } from 'app/platform/storage'
import { nigerianDay } from 'app/utils'
import { FIXED_SAVINGS_PAYOUT } from '../constants'
import type { KeepSavingOffer, PayoutCode } from '../types'

/** Resolves with true only the first time for this member on this phone. */
export async function isFirstTime(key: string) {
  // The member's id is part of the key, so members sharing a phone don't use up each other's first
  // time.
  if (await readText(key + getMemberId())) return false
  await writeText(key + getMemberId(), '1')
  return true
}

export const offerToKeepSaving = (offer: KeepSavingOffer, onAccept: (payout: PayoutCode) => void) =>
  alertInTurn({
    title: offer.title || 'Keep Saving After Target Ends',
    content: offer.desc ?? '',
    okText: 'Keep Saving',
    // A payout code of 0 is kept; only a missing one falls back.
    onPress: () => onAccept(offer.payoutOptionType ?? FIXED_SAVINGS_PAYOUT),
  })

/** Resolves with true once a day, for all targets together. */
export async function isReminderDue() {
  const key = `disk_ts_add_money_pop_key${getMemberId()}`
  const shownAt = await readText(key)
  // Compares calendar days, not 24 hours: shown at 23:50, it is due again after midnight.
  if (shownAt && nigerianDay(shownAt) === nigerianDay()) return false
  await writeText(key, String(Date.now()))
  return true
}

export function onShowAddMoneyPop() {
  RNBridge.logViewEvent('TragetSaving_Add_Money_Pop')
  alertInTurn({
    title: 'Deposit Reminder',
    content:
      "Your Target Savings deposit is coming up in 3 days, but we've noticed that your current balance is insufficient. Take action now by adding funds to ensure your deposit goes smoothly.",
    okText: 'Add Money',
    onPress: () => {
      RNBridge.logClickEvent('TargetSavingsElementClick', { element_name: 'TragetSaving_Add_Money_Click' })
      pageToAddMoney()
    },
  })
}
