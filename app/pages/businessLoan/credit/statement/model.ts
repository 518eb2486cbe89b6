/*
 * Turns the back-end's untyped home record into the flat view that the landing page draws, with
 * the shared boost readers doing the parsing.
 */
import { is_obj } from 'app/utils'
import { readBanner, readMainButton, readRequirements, readSubStatus } from '../../creditUse/boost/model'
import { filledText } from '../../creditUse/readers'

export const DEFAULT_NAV_TITLE = 'Financial Proof Boost'

/** Unlike on the guarantor page, any text that starts with the number 1 counts as true. */
export const parseClickable = (value: unknown) => value === true || readSubStatus(value) === 1

export function mapBankStatementCreditHomeToPageView(home: unknown) {
  // Anything but an object gives undefined. `useBoostHome` turns that into null, and the page
  // shows that there is no data.
  if (!is_obj(home)) return
  const button = readMainButton(home.mainButton, 'Add my bank statement', parseClickable)
  const requirements = readRequirements(home.requirements, '')
  // Blank amount and description become empty texts, so the page need not check for undefined.
  return {
    amountRangeText: filledText(home.amountRange) ?? '',
    limitDescText: filledText(home.limitDesc) ?? '',
    subStatus: readSubStatus(home.subStatus),
    primaryButtonText: button.text,
    primaryButtonEnabled: button.clickable,
    primaryButtonIconUrl: button.iconUrl,
    primaryButtonJumpUrl: button.jumpUrl,
    latestOrderEntry: readBanner(home.latestOrderEntry, entry => ({ applyId: filledText(entry.applyId) })),
    requirementsTitle: requirements.title,
    requirementItems: requirements.items,
  }
}
