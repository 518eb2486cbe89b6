import { setupWorker } from 'msw/browser'
import { render } from 'react-native-web'
import type { Address } from './address'
import { backend, examples, unanswered } from './backend'
import { files } from './files'
import { installHost } from './host'
import { facts } from './host/facts'
import { log } from './host/log'
import { sendNotice } from './host/notices'
import { ask, stage } from './host/stage'
import './host/view/fonts.css'
import { Phone } from './host/view/Phone'
import { startAfresh } from './memory'
import { pressBack } from './toolkit/services'

/** Fills the window with the phone's screen, and starts the layer in it. */
export async function startPhone({ page, platform, isDarkMode, params }: Address, root: HTMLElement) {
  startAfresh()
  Object.assign(facts, { platform, isDarkMode })
  document.documentElement.className = platform
  installHost()
  log.subscribe(({ entries }) => {
    const entry = entries.at(-1)
    if (entry?.kind === 'fault') console.error(entry.name)
    // Functions and errors cannot leave the frame as they are.
    if (entry && parent !== window) parent.postMessage({ entry: JSON.parse(JSON.stringify(entry)) }, location.origin)
  })
  const worker = setupWorker(backend, ...files, unanswered)
  // The layer reads the platform and the host's addresses while it loads.
  const layer = import('../index').then(() => import('app/main/routes'))
  await worker.start({ quiet: true, onUnhandledFrame: 'bypass' })
  const { routerMap } = await layer
  const open = (pageName: string, own = {}) =>
    void ask('layer', { pageName, params: { ...examples[routerMap.get(pageName) ?? pageName], ...own } })
  open(page, params)
  addEventListener('message', ({ data }) => {
    if (data?.press === 'back') pressBack()
    if (data?.press === 'home') stage.setState(({ away }) => ({ away: !away }))
    if (data?.notice) sendNotice(data.notice, data.payload)
    if (data?.open) {
      stage.setState({ surfaces: [] })
      open(data.open)
    }
  })
  render(<Phone />, root)
}
