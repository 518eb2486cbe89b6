/*
 * Stores the time at which an alert was last shown and compares it with today. A caller asks
 * `canShow…` first and calls `mark…Shown` once the alert has been seen.
 */
import { getMemberId } from 'app/bridge'
import { readText, removeText, writeText } from 'app/platform/storage'
import { isToday } from 'app/utils'
import { LOAN_SWITCHES } from '../../shared/switches'

/** Two alerts can be limited to one a day, for each member and by the phone's calendar. */

const DUE = 'LastShowDueAlterTimeKey'
const COUPON = 'LastShowCouponTimeKey'

const keyOf = (alert: string) => `keep_${getMemberId()}_${alert}`

const isLimited = () => LOAN_SWITCHES.ENABLE_LOAN_HOME_ALERT_DAILY_LIMIT && getMemberId() !== ''

/**
 * When the limit is off, storage is not even read. A stored value that converts to 0 is a day in
 * 1970, so the alert may show.
 */
const canShow = async (alert: string) => !isLimited() || !isToday(Number(await readText(keyOf(alert))), Date.now())

async function markShown(alert: string) {
  if (isLimited()) await writeText(keyOf(alert), String(Date.now()))
}

export const canShowDueAlert = () => canShow(DUE)
export const canShowCouponAlert = () => canShow(COUPON)
export const markDueAlertShown = () => markShown(DUE)
export const markCouponAlertShown = () => markShown(COUPON)

export async function clearDueAlertShown() {
  await removeText(keyOf(DUE))
}
