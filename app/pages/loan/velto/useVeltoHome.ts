/*
 * Loads the Velto home and works out whether to offer the card's credit line. Three requests run
 * in parallel, and their answers narrow the offer in steps: banner, then popup, then popup that
 * opens by itself. The last step also reads a stored week key, which the screen updates by calling
 * the returned mark function once it has shown the popup.
 */
import { ACCOUNT_STATUS, APPLY_STATUS } from 'app/constants'
import { readText, writeText } from 'app/platform/storage'
import { dataOr, useLoad } from 'app/request'
import { twoDigits } from 'app/utils'
import dayjs from 'dayjs'
import isoWeek from 'dayjs/plugin/isoWeek'
import { getQBCardHomeInfo, queryKovaloCardMainPage, saveOpenVeltoSource } from '../cardCredit/service'
import { queryFinancePage } from './service'

// The isoWeek and isoWeekYear methods used below exist only once the plugin is registered.
dayjs.extend(isoWeek)

/** Storage key: the last week in which the offer opened by itself. */
const WEEK_KEY = 'VELTO_QBCARD_CREDIT_POPUP_ISO_WEEK'

/** The back-end's code for the Velto home. */
const VELTO_HOME_SOURCE = 5

/** "2025-W07" */
export const getVeltoQBCardPopupWeekKey = (today = dayjs()) => `${today.isoWeekYear()}-W${twoDigits(today.isoWeek())}`

/**
 * Uses the ISO week's own year, so 30 December 2024 is stored as 2025-W01 and the turn of the year
 * does not split a week.
 */
const markVeltoQBCardPopupShownThisWeek = async () => void (await writeText(WEEK_KEY, getVeltoQBCardPopupWeekKey()))

/**
 * A failed save is swallowed, so callers need not handle a rejection.
 */
const postOpenVeltoSource = async () => void (await saveOpenVeltoSource({ source: VELTO_HOME_SOURCE }).catch(() => {}))

async function loadVeltoHome() {
  const [financePage, { data: offer }, { data: card }] = await Promise.all([
    queryFinancePage({ flagAccount: true }).then(dataOr({})),
    getQBCardHomeInfo(),
    queryKovaloCardMainPage(),
  ])
  const { yaCardAccount: velto, userOutstandingInfoResp: debt } = financePage
  const isCardCreditTaken = card?.applyStatus === APPLY_STATUS.ACTIVE || (card?.remainingDate ?? 0) > 0
  const shouldShowBanner =
    velto?.applyStatus === APPLY_STATUS.ACTIVE && velto.accountStatus !== ACCOUNT_STATUS.OVERDUE && !isCardCreditTaken
  // A missing bill counts as 0. With 500 still to pay, the banner stays but the popup does not.
  const shouldShowQBCardPopup = shouldShowBanner && (debt?.billOutstandingAmount ?? 0) <= 0
  // Storage is read only if the popup may be shown at all, as && stops before it otherwise.
  const creditPopUp = {
    amount: offer?.creditLimitAmount ?? 0,
    rate: offer?.cardCreditDTO?.interestRate ?? 0,
    shouldShowBanner,
    shouldShowQBCardPopup,
    shouldAutoShowQBCardPopup: shouldShowQBCardPopup && (await readText(WEEK_KEY)) !== getVeltoQBCardPopupWeekKey(),
  }
  return { financePage, creditPopUp }
}

/** The Velto account, and whether the member is offered the card's credit line. If one fails, both do. */
export function useVeltoHome() {
  const load = useLoad(loadVeltoHome, { keepsFresh: true })
  return { ...load.data, load, markVeltoQBCardPopupShownThisWeek, postOpenVeltoSource }
}
