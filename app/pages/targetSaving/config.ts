import RNBridge from 'app/bridge'
import { TARGET_SAVING_CONFIG_KEY } from 'app/constants'
import { readText, writeJson } from 'app/platform/storage'
import type { MemberTargetLimits } from './types'

/** Returns only the limits of a record. */
export function limitsOf(record: MemberTargetLimits = {}): MemberTargetLimits {
  const { minLimitAmount, maxLimitAmount, minSaveAmount, maxSaveAmount, saveHour } = record
  return { minLimitAmount, maxLimitAmount, minSaveAmount, maxSaveAmount, saveHour }
}

/** Throws if nobody is signed in. */
const storageKey = () => `${TARGET_SAVING_CONFIG_KEY}${JSON.parse(RNBridge.getUserInfo()).memberId ?? ''}`

/** Stores the limits of the signed-in member. Rejects if there is none. */
export async function setTargetConfig(record: MemberTargetLimits) {
  await writeJson(storageKey(), limitsOf(record))
}

/** Undefined if nothing is stored. Rejects if nobody is signed in, or the storage fails. */
export async function loadTargetConfig(): Promise<MemberTargetLimits | undefined> {
  const text = await readText(storageKey())
  return text ? JSON.parse(text) : undefined
}
