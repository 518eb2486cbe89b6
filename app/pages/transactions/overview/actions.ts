import RNBridge from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { openOderDetail } from 'app/bridge/commands'
import { asReceived } from 'app/request'
import { isIOS } from 'app/utils'
import type { TransactionDetailDTO } from './service'

/** Opens the host's page of a transaction, which needs more fields of the record than the overview. */
export function jumpLogic(record: TransactionDetailDTO) {
  RNBridge.nativeBridge(openOderDetail(asReceived(record))).catch(() => {})
}

/** Opens the back-end's link for this platform, if there is one. */
export function openPlatformLink(iosLink: string | undefined, androidLink: string | undefined) {
  const link = isIOS() ? iosLink : androidLink
  if (link) RNBridge.navigateToPage(link)
}

/** Reports that a part of the overview shows. The typo in the event's type must stay, because the reports use it. */
export const logView = (screen_name = 'SavingsPage_HotContent_View') => logScreenView(screen_name, 'evetType')

export const logClick = (name: string, record: object = {}) =>
  RNBridge.logEvent(name, { ...record, evetType: 'Click_Event' })
