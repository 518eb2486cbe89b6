import { readText, writeText } from 'app/platform/storage'
import { ageOf, DAY } from 'app/utils'

/** Prompts that show again after some days. Each has its own key. */

const PERIOD = 3 * DAY

export const saveTimestamp = (key: string) => writeText(key, String(Date.now()))

/** Whether the prompt is due: it has never shown, or not for three days. */
export const isTimestampExpired = async (key: string) => ageOf(Number(await readText(key))) > PERIOD
