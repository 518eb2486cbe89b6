import Clipboard from '@react-native-clipboard/clipboard'

/** Says nothing to the user; rejects with the clipboard's error. `app/bridge/clipboard` has the form with a toast. */
export async function tryCopyToClipboard(text: string): Promise<true> {
  Clipboard.setString(text)
  return true
}
