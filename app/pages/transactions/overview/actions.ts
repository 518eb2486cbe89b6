import RNBridge from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { openOderDetail } from 'app/bridge/commands'
import { isIOS } from 'app/utils'
import type { TransactionDetailDTO } from './service'

/** Opens the host's page of a transaction, which reads more of the record than the overview does. */
export function jumpLogic(record: TransactionDetailDTO) {
  RNBridge.nativeBridge(openOderDetail(record)).catch(() => {})
}

/** Opens the link that the back-end gives for this platform, if it gives one. */
export function openPlatformLink(iosLink: string | undefined, androidLink: string | undefined) {
  const link = isIOS() ? iosLink : androidLink
  if (link) RNBridge.navigateToPage(link)
}

/** A part of the overview shows. Reports read the type of the overview's events under this spelling. */
export const logView = (screen_name = 'SavingsPage_HotContent_View') => logScreenView(screen_name, 'evetType')

export const logClick = (name: string, record: object = {}) =>
  RNBridge.logEvent(name, { ...record, evetType: 'Click_Event' })
