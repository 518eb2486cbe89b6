/*
 * Shows a web page from given HTML or from the simulator's own pages, and reports to the layer as
 * a native web view does. The URL comes from the start address and the links followed since. Each
 * load reruns an effect that applies the network mode and announces the arrival. Clicks inside the
 * page are caught here and become messages or further loads.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import type { WebViewProps } from 'react-native-webview'
import { network } from '../backend/modes'
import { pageAt } from '../webPages'

const BLANK = 'about:blank'

/** How long a page takes in the slow mode, in ms. */
const SLOW = 2000

/** Tests cannot access the content of a frame, so they render the page's body in the document itself. */
const isTest = import.meta.env.MODE === 'test'

const bodyOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body.innerHTML

const eventAt = (url: string, canGoBack = false) =>
  ({ url, canGoBack, loading: false, title: '', canGoForward: false, lockIdentifier: 0 }) as const

type Props = WebViewProps & { ref?: Ref<{ goBack: () => void; reload: () => void }> }

/** The browser's web view: a frame that runs no scripts and loads no other URL by itself. */
export default function WebView({ source, testID = 'web-view', ref, ...props }: Props) {
  const given = source && 'html' in source ? source.html : undefined
  const start = source && 'uri' in source ? source.uri : BLANK
  /** The links that were followed from `start`, and the number of loads. */
  const [trail, setTrail] = useState({ start, links: [] as string[], loads: 0 })
  const [view, setView] = useState<'page' | 'loader' | 'failure'>(props.startInLoadingState ? 'loader' : 'page')
  // Links followed from an earlier source are ignored once `source` changes, without an effect to
  // reset them. With links b and c the URL is c, and going back leaves b; with none it is `start`.
  const links = trail.start === start ? trail.links : []
  const url = links.at(-1) ?? start
  const html = view === 'failure' ? '' : url === BLANK ? (given ?? '') : pageAt(url)
  const box = useRef<HTMLDivElement & HTMLIFrameElement>(null)

  // The count changes even if the URL does not, so that a reload also runs the arrival effect.
  const load = (next: string[]) => setTrail({ start, links: next, loads: trail.loads + 1 })
  useImperativeHandle(ref, () => ({
    goBack: () => load(links.slice(0, -1)),
    reload() {
      setView('loader')
      load(links)
    },
  }))

  const arrive = useEffectEvent(() => {
    // Given HTML has the blank URL and needs no network, so it also shows when offline.
    setView(url !== BLANK && network.mode === 'offline' ? 'failure' : 'page')
    props.onNavigationStateChange?.({ ...eventAt(url, links.length > 0), navigationType: 'other' })
  })
  useEffect(() => {
    if (network.mode !== 'slow') return arrive()
    const timer = setTimeout(() => arrive(), SLOW)
    // A newer load or an unmount cancels a slow arrival that is still pending.
    return () => clearTimeout(timer)
  }, [url, trail.loads])

  const press = useEffectEvent((event: Event) => {
    const target = (event.target as Element).closest?.('a[href], [data-message]')
    if (!target) return
    // Keeps the frame from navigating by itself. A link to a `#` anchor thus does nothing, and
    // others load only if the layer does not refuse.
    event.preventDefault()
    const data = target.getAttribute('data-message')
    if (data !== null) return props.onMessage?.({ nativeEvent: { ...eventAt(url), data } } as never)
    const to = target.getAttribute('href') ?? ''
    const request = { ...eventAt(to), navigationType: 'click', isTopFrame: true } as const
    if (to[0] !== '#' && (props.onShouldStartLoadWithRequest?.(request) ?? true)) load([...links, to])
  })

  useEffect(() => {
    const frame = box.current
    // A frame gets a new document with each load, so the listener is added again on every `load`
    // event. The sandbox's `allow-same-origin` is what makes `contentDocument` accessible; a
    // test's div needs only one listener.
    const listen = () => (isTest ? frame : frame?.contentDocument)?.addEventListener('click', press)
    if (isTest) listen()
    frame?.addEventListener('load', listen)
    return () => frame?.removeEventListener('load', listen)
  }, [])

  const common = { ref: box, 'data-testid': testID, 'data-url': url, 'data-scripts': props.javaScriptEnabled ?? true }
  return (
    <>
      {isTest ? (
        <div {...common} data-html={html} dangerouslySetInnerHTML={{ __html: bodyOf(html) }} />
      ) : (
        <iframe
          {...common}
          title="Web page"
          sandbox="allow-same-origin"
          srcDoc={html}
          style={{ flex: 1, width: '100%', border: 0 }}
        />
      )}
      {view === 'loader' && props.renderLoading?.()}
      {view === 'failure' &&
        (props.renderError?.(undefined, -2, 'net::ERR_INTERNET_DISCONNECTED') ?? 'Error loading page')}
    </>
  )
}
