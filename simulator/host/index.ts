import type { NativeAds, NativeHost, NativeNotices } from 'app/bridge'
import { NativeModules } from 'react-native-web'
import { record } from './log'
import { operations, showAd } from './operations'

/** Notes each call before it is answered. Commands are noted by their own names. */
const noted = <T extends object>(module: T): T =>
  Object.fromEntries(
    Object.entries(module).map(([name, operation]) => [
      name,
      (...args: unknown[]) => {
        if (name !== 'bridgeToNative') record('call', name, args)
        return operation(...args)
      },
    ]),
  ) as T

const nothing = () => {}

/** The host's modules, as the layer finds them. */
export function installHost() {
  Object.assign(NativeModules, {
    ZOZIRuzara: noted<NativeHost>(operations),
    QBAdManager: noted<NativeAds>({ showInterstitialAdView: showAd }),
    QBNoticeToRNManager: { addListener: nothing, removeListeners: nothing } satisfies NativeNotices,
  })
}
