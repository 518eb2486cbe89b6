import { isIOS } from 'design-kit/platform'
import { openCascadePicker } from './commands'
import RNBridge from './index'

/** The host's picker with one wheel. `entry[0]` is the chosen place; it rejects when the user leaves. */
export function openSelect(title: string, items: { name?: string }[] = []) {
  const data = items.map(({ name = '', ...rest }) => (isIOS() ? { ...rest, name, children: [] } : { name }))
  return RNBridge.nativeBridge<number[] | null>(openCascadePicker({ title, data }))
}
