import { setupWorker } from 'msw/browser'
import { render } from 'react-native-web'
import type { Address } from './address'
import { backend, unanswered } from './backend'
import { network } from './backend/modes'
import { openLedger } from './backend/savings/ledger'
import { files } from './files'
import { installHost } from './host'
import { facts } from './host/facts'
import { log } from './host/log'
import { sendNotice } from './host/notices'
import { ask, stage } from './host/stage'
import './host/view/fonts'
import { Phone } from './host/view/Phone'
import { startAfresh } from './memory'
import { pressBack } from './toolkit/services'
import { installWire } from './wire'

/** Fills the window with the phone's screen, and starts the layer in it. */
export async function startPhone(address: Address, root: HTMLElement) {
  const { page, example, platform, isDarkMode, params } = address
  const begin = () => {
    startAfresh()
    Object.assign(facts, { platform, isDarkMode })
    Object.assign(network, { mode: address.backend, only: address.only })
  }
  begin()
  document.documentElement.className = platform
  installHost()
  installWire()
  log.subscribe(({ entries }) => {
    const entry = entries.at(-1)
    if (entry?.kind === 'fault') console.error(entry.name)
    // Functions and errors cannot be sent to another window, so the entry is converted to JSON.
    if (entry && parent !== window) parent.postMessage({ entry: JSON.parse(JSON.stringify(entry)) }, location.origin)
  })
  const worker = setupWorker(backend, ...files, unanswered)
  // The layer reads the platform and the host's addresses while it loads.
  const layer = import('../index').then(() => import('./examples'))
  await worker.start({ quiet: true, onUnhandledFrame: 'bypass' })
  // A worker ends with its last page. If it was still ending when this load began, the page gets no pictures.
  if (!navigator.serviceWorker.controller) return location.reload()
  const { prepareExample } = await layer
  const open = async (pageName: string, name?: string, own = {}) =>
    void ask('layer', { pageName, params: { ...(await prepareExample(pageName, name)), ...own } })
  await open(page, example, params)

  /**
   * For the bench: closes everything and resets the stand-ins. Returns a function that opens the page in the running
   * layer.
   */
  async function preparePage(pageName: string, example?: string) {
    begin()
    facts.drawsPictures = false
    const params = await prepareExample(pageName, example)
    openLedger()
    // The layer requests these once and caches them. The fresh start has deleted them.
    void import('app/pages/loan/bank/flags').then(flags => flags.isLoanRnGrayEnabledAsync())
    return () => void ask('layer', { pageName, params })
  }
  Object.assign(window, { preparePage })
  addEventListener('message', ({ data }) => {
    if (data?.press === 'back') pressBack()
    if (data?.press === 'home') stage.setState(({ away }) => ({ away: !away }))
    if (data?.facts) Object.assign(facts, data.facts)
    if (data?.backend) network.mode = data.backend
    if (data?.notice) sendNotice(data.notice, data.payload)
    if (data?.open) {
      stage.setState({ surfaces: [] })
      void open(data.open, data.example)
    }
  })
  render(<Phone />, root)
}
