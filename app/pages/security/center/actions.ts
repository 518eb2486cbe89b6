import RNBridge from 'app/bridge'
import { confirmInTurn } from 'app/components'
import { isLeftToHost } from 'app/request'
import { reasonOf } from '../failures'

export const logCenterClick = (module_name: string | undefined) =>
  RNBridge.logEvent('Kovalo_Security_Center_Click', { event_type: 'Click_Event', module_name })

export const openInHost = (link: string | undefined) => link && RNBridge.navigateToPage(link)

/** Reports a failure and offers to try again. The next attempt may fail before this dialog has closed. */
export function showOops(error: unknown, retry: () => unknown, labels = { okText: 'Confirm', cancelText: 'Cancel' }) {
  if (!isLeftToHost(error))
    confirmInTurn({ title: 'OOPS', content: reasonOf(error), ...labels, onOk: () => void retry() })
}
