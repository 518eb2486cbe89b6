import RNBridge from 'app/bridge'
import { isLeftToHost } from 'app/request'
import { Modal } from 'design-kit'
import { reasonOf } from '../failures'

export const logCenterClick = (module_name: string | undefined) =>
  RNBridge.logEvent('Kovalo_Security_Center_Click', { event_type: 'Click_Event', module_name })

export const openInHost = (link: string | undefined) => link && RNBridge.navigateToPage(link)

/** Tells of a failure and offers to try again. */
export function showOops(error: unknown, retry: () => unknown, labels = { okText: 'Confirm', cancelText: 'Cancel' }) {
  if (!isLeftToHost(error))
    Modal.confirm({ title: 'OOPS', content: reasonOf(error), ...labels, onOk: () => void retry() })
}
