import { tryCopyToClipboard } from '../utils/clipboard'
import RNBridge from './index'

/** Puts a text on the clipboard and tells the user whether that worked. */
export const copyToClipboard = (text: string): void =>
  void tryCopyToClipboard(text).then(
    () => RNBridge.showLongToast('successfully copied to clipboard'),
    () => RNBridge.showLongToast('failed copied to clipboard, please try again'),
  )
