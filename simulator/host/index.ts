import type { NativeAds, NativeHost, NativeNotices } from 'app/bridge'
import { NativeModules } from 'react-native-web'
import { isIOS } from './facts'
import { record } from './log'
import { sendNotice } from './notices'
import { operations, showAd } from './operations'
import { stage, topPage } from './stage'

/** Records each call before it is handled. Commands are recorded by their own names. */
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

/** iOS notifies the layer when it is visible again, after the page that covered it has closed. */
stage.subscribe(({ surfaces }, before) => {
  const top = topPage(surfaces)
  const isUncovered = top?.kind === 'layer' && before.surfaces.includes(top) && topPage(before.surfaces) !== top
  if (isUncovered && isIOS()) sendNotice('refreshRNView')
})

/** Installs the host's native modules for the layer. */
export function installHost() {
  Object.assign(NativeModules, {
    ZOZIRuzara: noted<NativeHost>(operations),
    QBAdManager: noted<NativeAds>({ showInterstitialAdView: showAd }),
    QBNoticeToRNManager: { addListener: nothing, removeListeners: nothing } satisfies NativeNotices,
  })
}
