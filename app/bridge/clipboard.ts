import Clipboard from '@react-native-clipboard/clipboard'
import { Toast } from 'design-kit'
import RNBridge from './index'

/** Puts a text on the clipboard. Says nothing to the user; rejects with the clipboard's error. */
export async function tryCopyToClipboard(text: string): Promise<true> {
  Clipboard.setString(text)
  return true
}

/** Puts a text on the clipboard and tells the user whether that worked. */
export const copyToClipboard = (text: string, onCopied?: () => void): void =>
  void tryCopyToClipboard(text).then(
    () => {
      RNBridge.showLongToast('successfully copied to clipboard')
      onCopied?.()
    },
    () => RNBridge.showLongToast('failed copied to clipboard, please try again'),
  )

export const tellCopied = () => void Toast.bottom({ content: 'Copy successful', duration: 3000 })

/** For the copy mark behind a value of a detail page: a word of the kit's when it has worked, else nothing. */
export const copyValue = (text: string) => void tryCopyToClipboard(text).then(tellCopied, () => {})
