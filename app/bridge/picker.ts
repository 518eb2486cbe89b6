import { isIOS } from 'design-kit/platform'
import { openCascadePicker } from './commands'
import RNBridge from './index'

/** The host's picker with one wheel. The reply's `entry[0]` is the chosen index. Rejects when the user leaves it. */
export function openSelect(title: string, items: { name?: string }[] = []) {
  const data = items.map(({ name = '', ...rest }) => (isIOS() ? { ...rest, name, children: [] } : { name }))
  return RNBridge.nativeBridge<number[] | null>(openCascadePicker({ title, data }))
}
