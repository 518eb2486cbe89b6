import { isIOS } from 'design-kit'
import { Linking } from 'react-native'
import RNBridge from './index'

// UNCONFIRMED(host): the app's ids in the two stores.
const APP_STORE_LINK = 'itms-apps://itunes.apple.com/app/id0000000000'
const PLAY_STORE_LINK = 'market://details?id=example.kovalo.app'

/** Opens the app's page in the store, or says that it cannot. Never rejects. */
export async function openAppStore() {
  try {
    await (isIOS() ? Linking.openURL(APP_STORE_LINK) : RNBridge.navigateToPage(PLAY_STORE_LINK))
  } catch {
    RNBridge.showLongToast('Unable to open app store, please update manually')
  }
}

/** The same, where a store that cannot be opened needs no word. Never rejects. */
export async function openKovaloAppStoreForUpdate() {
  try {
    if (!isIOS()) RNBridge.navigateToPage(PLAY_STORE_LINK)
    else if (await Linking.canOpenURL(APP_STORE_LINK)) await Linking.openURL(APP_STORE_LINK)
  } catch {
    // The merchant can still find the store by hand.
  }
}

/** Has the host open the app's listing, in English and for Nigeria. */
export const pageToAppListing = () =>
  RNBridge.navigateToPage(isIOS() ? APP_STORE_LINK : `${PLAY_STORE_LINK}&hl=en&gl=NG`)
