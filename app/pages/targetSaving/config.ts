import RNBridge from 'app/bridge'
import { TARGET_SAVING_CONFIG_KEY } from 'app/constants'
import { readText, writeJson } from 'app/platform/storage'
import type { MemberTargetLimits } from './types'

/** The limits alone, whatever else the record holds. */
export function limitsOf(record: MemberTargetLimits = {}): MemberTargetLimits {
  const { minLimitAmount, maxLimitAmount, minSaveAmount, maxSaveAmount, saveHour } = record
  return { minLimitAmount, maxLimitAmount, minSaveAmount, maxSaveAmount, saveHour }
}

/** Throws when nobody is signed in. */
const storageKey = () => `${TARGET_SAVING_CONFIG_KEY}${JSON.parse(RNBridge.getUserInfo()).memberId ?? ''}`

/** Keeps the limits of the signed-in member. Rejects when there is none. */
export async function setTargetConfig(record: MemberTargetLimits) {
  await writeJson(storageKey(), limitsOf(record))
}

/** Nothing when none are kept. Rejects when nobody is signed in, or they cannot be read. */
export async function loadTargetConfig(): Promise<MemberTargetLimits | undefined> {
  const text = await readText(storageKey())
  return text ? JSON.parse(text) : undefined
}
