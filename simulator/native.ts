// The stand-ins for host and back-end, for the bundles that phones get: see tools/native/pages.mjs.
import { getResponse } from 'msw'
import { DeviceEventEmitter, NativeModules } from 'react-native-web'
import { backend, unanswered } from './backend'
import { prepareExample } from './examples'
import { installHost } from './host'
import { facts } from './host/facts'
import { log } from './host/log'
import { ask, stage } from './host/stage'
import { startAfresh } from './memory'

export { catalogue } from './catalogue'

const answer = async (request: Request) => (await getResponse([backend, unanswered], request)) ?? Response.error()

installHost()
// Requests that the host sends for the layer, such as those of the partner bank, reach the same back-end.
globalThis.fetch = (address, options) => answer(new Request(address, options))

/** Starts afresh. Returns everything that a phone needs to show one example of a page. */
export async function prepareHost(platform: 'android' | 'ios', pageName: string, example?: string) {
  startAfresh()
  facts.platform = platform
  const params = await prepareExample(pageName, example)
  void ask('layer', { pageName, params })
  const [layer] = stage.getState().surfaces
  return {
    initialProps: { isDarkMode: false, ...params, pageName },
    modules: NativeModules,
    storage: localStorage,
    answer,
    onNotice(tell: (name: string, payload: unknown) => void) {
      Object.assign(DeviceEventEmitter, { emit: tell })
    },
    /** False if the host has closed the page, or shows something over it. */
    isInFront: () => stage.getState().surfaces.at(-1) !== layer,
    faults: () => log.getState().entries.flatMap(({ kind, name }) => (kind === 'fault' ? name : [])),
  }
}
