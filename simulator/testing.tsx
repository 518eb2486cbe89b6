import { act, cleanup, configure, fireEvent, getConfig, render, waitFor } from '@testing-library/react'
import App from 'app/main/App'
import { routerMap, routes } from 'app/main/routes'
import { forgetHostPages } from 'app/request/hostPages'
import { lightTheme } from 'app/themes'
import { ThemeProvider } from 'design-kit'
import { setupServer } from 'msw/node'
import type { ReactElement } from 'react'
import { afterAll, afterEach, beforeAll, onTestFinished, vi } from 'vitest'
import { backend, unanswered } from './backend'
import { type Mode, network } from './backend/modes'
import type { Reply } from './backend/reply'
import { prepareExample } from './examples'
import { commands } from './host/commands'
import { facts, isIOS } from './host/facts'
import { log } from './host/log'
import { sendNotice } from './host/notices'
import { ask, CONTAINER_ENDS, type Surface, stage, topLayer } from './host/stage'
import { PageContext } from './toolkit/Overlay'
import { pressBack } from './toolkit/services'

const { asyncWrapper } = getConfig()
const nextTurn = setImmediate

configure({
  // Replies and renders take longer on a busy machine.
  asyncUtilTimeout: 10_000,
  // A button gets its new handler in an effect, one turn after it renders. An earlier press would call the old one.
  asyncWrapper: wait => asyncWrapper(() => wait().finally(() => new Promise<void>(resolve => nextTurn(resolve)))),
})

/** Answers the layer's requests. `server.use(post('/api/…', () => fail('code', 'message')))` changes one for a test. */
export const server = setupServer(backend, unanswered)

beforeAll(() => server.listen())
afterEach(async () => {
  cleanup()
  // Otherwise a request that was just sent, and its reply, would reach the stand-ins and the host of the next test.
  for (let turn = 0; turn < 3; turn++) await new Promise<void>(resolve => nextTurn(resolve))
  server.resetHandlers()
  forgetHostPages()
  const faults = log.getState().entries.filter(({ kind }) => kind === 'fault')
  if (faults.length) throw new Error(faults.map(({ name }) => name).join('\n'))
})
afterAll(() => server.close())

/** `network.mode = 'offline'` applies to all later requests. */
export { network }

const entries = (kind: string) => log.getState().entries.filter(entry => entry.kind === kind)

/** The data of each request to a path: the body of a POST, the query of a GET. */
export const requests = (path: string) =>
  entries('request').flatMap(({ name, detail }) => (name === path ? [(detail as { sent: object }).sent] : []))

/** A reply that only arrives when `answer` is called: `server.use(post('/api/…', reply))`. */
export function later(content: Reply) {
  let answer = () => {}
  const late = new Promise<Reply>(resolve => {
    answer = () => resolve(content)
  })
  return { answer, reply: vi.fn(() => late) }
}

/** The arguments of each call of a host operation: `host.calls('logEvent')`. */
const calls = <Args extends unknown[] = unknown[]>(...names: string[]) =>
  entries('call').flatMap(({ name, detail }) => (names.includes(name) ? [detail as Args] : []))

const showing = () => stage.getState().surfaces.findLast(surface => surface.kind !== 'layer')

/** Waits until the host shows something. */
const whatShows = () => waitFor<Surface>(() => showing() ?? Promise.reject(new Error('The host shows nothing')))

function indexIn(offered: string[], text: string) {
  const index = offered.indexOf(text)
  if (index < 0) throw new Error(`The host does not offer "${text}" but: ${offered.join(', ')}`)
  return index
}

/** Converts a test's answer, such as the text of a button, to the value that the host returns. */
function read(surface: Surface, answers: unknown[]) {
  const [answer = true] = answers
  if (surface.kind === 'alert') return indexIn(surface.buttons, String(answer))
  if (surface.kind === 'list') return surface.options.findIndex(({ label }) => label === answer)
  if (surface.kind !== 'wheels') return answer
  let options = surface.options
  return answers.map(text => {
    const index = indexIn(
      options.map(({ label }) => label),
      String(text),
    )
    options = options[index]?.options ?? []
    return index
  })
}

/** Does what the user does outside the layer, and waits until the layer has heard of it. */
const outside = (action = () => {}) =>
  act(async () => {
    action()
    await new Promise<void>(resolve => nextTurn(resolve))
  })

/** The host in a test: the layer's calls to it, and the user's actions there. */
export const host = {
  facts,
  commands,
  calls,
  /** The arguments of each command "group/id" that the layer sent. */
  commandsSent: (name: string) => entries('command').flatMap(entry => (entry.name === name ? [entry.detail] : [])),
  get toasts() {
    return calls<[string]>('showShortToast', 'showLongToast').map(([text]) => text)
  },
  /** The host pages that the layer opened. */
  get pages() {
    return calls<[string, object]>('navigateToPage', 'navigateToPageForResult').map(([path, params]) => ({
      path,
      params,
    }))
  },
  get events() {
    return calls<[string, object]>('logEvent', 'logClickEvent', 'logViewEvent').map(([name, record]) => ({
      name,
      record,
    }))
  },
  /** The surface over the layer: a host page, a picker, the checkout. */
  get showing() {
    return showing()
  },
  /** False once the host has closed the layer. */
  get showsLayer() {
    return stage.getState().surfaces.some(({ kind }) => kind === 'layer')
  },
  /**
   * Waits until the host asks the user something, and answers: `'paid'`, `'refused'` or `'running'` at the checkout,
   * the text of a button, a contact, a bank or a wheel (one text for each wheel), a time in ms for a date, nothing for
   * a PIN.
   */
  async answer(...answers: unknown[]) {
    const surface = await whatShows()
    await outside(() => surface.answer(read(surface, answers) as never))
  },
  /** Leaves the surface that the host shows, without an answer. */
  async leave() {
    const surface = await whatShows()
    await outside(surface.leave)
  },
  /** Presses the phone's back button. */
  back: () => outside(pressBack),
  notify: (name: string, payload?: object) => act(async () => sendNotice(name, payload)),
  /** Brings another app to the front, or the layer's app again. */
  show: (which: 'another app' | 'this app') => outside(() => stage.setState({ away: which === 'another app' })),
}

interface Phone {
  platform?: 'android' | 'ios'
  isDarkMode?: boolean
  /** One of the page's examples, or 'default'. The test's own start parameters are merged over its parameters. */
  example?: string
  backend?: Mode
}

/** Renders a container of the layer until the host closes it. */
async function draw(layer?: Surface<'layer'>) {
  if (!layer) throw new Error('The host shows no screen of the layer')
  const { pageName, params } = layer
  await routes[routerMap.get(pageName) ?? 'NotFoundPage']?.screen()
  await outside()
  const page = (
    <PageContext value={layer}>
      <App {...params} pageName={pageName} />
    </PageContext>
  )
  const view = await act(async () => render(page))
  const stop = stage.subscribe(({ surfaces }) => {
    if (surfaces.includes(layer)) return
    stop()
    if (!view.container.isConnected) return
    view.container.remove()
    if (isIOS()) nextTurn(view.unmount)
    else setTimeout(view.unmount, CONTAINER_ENDS)
  })
  return { host, ...view }
}

/** Opens a page of the layer, as the host does. */
export async function openPage(pageName: string, params: object = {}, phone: Phone = {}) {
  const { platform = 'android', isDarkMode = false, example, backend = network.mode } = phone
  facts.platform = platform
  network.mode = backend
  const start = example ? await prepareExample(pageName, example) : {}
  void ask('layer', { pageName, params: { isDarkMode, ...start, ...params } })
  return draw(topLayer())
}

/** Renders the container that the host opened last. `within(container)` finds its content. */
export const enterContainer = () => draw(topLayer())

/** Renders one component in the kit's provider, with the app's light theme. */
export const renderInKit = (element: ReactElement) =>
  render(element, { wrapper: ({ children }) => <ThemeProvider theme={lightTheme}>{children}</ThemeProvider> })

/** Fills a text field as a phone does: the text is cut at the field's `maxLength` before `onChangeText` is called. */
export function paste(field: HTMLElement, text: string) {
  const { maxLength } = field as HTMLInputElement
  fireEvent.change(field, { target: { value: maxLength > 0 ? text.slice(0, maxLength) : text } })
}

/**
 * The test browser has no layout. Until the test ends, every element has this size, so that charts and long lists
 * render their content.
 */
export function layOut(width = 360, height = 740) {
  const box = new DOMRect(0, 0, width, height)
  vi.stubGlobal(
    'ResizeObserver',
    class {
      constructor(private readonly report: (entries: object[]) => void) {}
      observe = (target: Element) => this.report([{ target, contentRect: box }])
      unobserve() {}
      disconnect() {}
    },
  )
  const sizes = [
    vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(width),
    vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(height),
    vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(box),
  ]
  onTestFinished(() => {
    vi.unstubAllGlobals()
    for (const size of sizes) size.mockRestore()
  })
}
