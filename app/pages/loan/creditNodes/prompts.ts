import { readText, writeText } from 'app/platform/storage'
import { ageOf, DAY } from 'app/utils'

/** Prompts that come back once in a while, each under a key of its own. */

const PERIOD = 3 * DAY

export const saveTimestamp = (key: string) => writeText(key, String(Date.now()))

/** Whether the prompt is due: it has not shown yet, or not for three days. */
export const isTimestampExpired = async (key: string) => ageOf(Number(await readText(key))) > PERIOD
