import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { WebViewProps } from 'react-native-webview'
import { pageAt } from '../webPages'

const BLANK = 'about:blank'

/** Tests cannot look into a frame: there the page's body stands in the document itself. */
const isTest = import.meta.env.MODE === 'test'

const bodyOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body.innerHTML

const eventAt = (url: string) =>
  ({ url, loading: false, title: '', canGoBack: false, canGoForward: false, lockIdentifier: 0 }) as const

/** The web view as a browser has it: a frame in which no script runs, and which reaches no other address by itself. */
export default function WebView({ source, testID = 'web-view', ...props }: WebViewProps) {
  const given = source && 'html' in source ? source.html : undefined
  const start = source && 'uri' in source ? source.uri : BLANK
  const [followed, setFollowed] = useState<{ from: string; to: string }>()
  const url = followed?.from === start ? followed.to : start
  const html = url === BLANK ? (given ?? '') : pageAt(url)
  const box = useRef<HTMLDivElement & HTMLIFrameElement>(null)

  const arrive = useEffectEvent(() => props.onNavigationStateChange?.({ ...eventAt(url), navigationType: 'other' }))
  useEffect(() => arrive(), [url])

  const press = useEffectEvent((event: Event) => {
    const target = (event.target as Element).closest?.('a[href], [data-message]')
    if (!target) return
    event.preventDefault()
    const data = target.getAttribute('data-message')
    if (data !== null) return props.onMessage?.({ nativeEvent: { ...eventAt(url), data } } as never)
    const to = target.getAttribute('href') ?? ''
    const request = { ...eventAt(to), navigationType: 'click', isTopFrame: true } as const
    if (to[0] !== '#' && (props.onShouldStartLoadWithRequest?.(request) ?? true)) setFollowed({ from: start, to })
  })

  useEffect(() => {
    const frame = box.current
    const listen = () => (isTest ? frame : frame?.contentDocument)?.addEventListener('click', press)
    if (isTest) listen()
    frame?.addEventListener('load', listen)
    return () => frame?.removeEventListener('load', listen)
  }, [])

  const common = { ref: box, 'data-testid': testID, 'data-url': url, 'data-scripts': props.javaScriptEnabled ?? true }
  if (isTest) return <div {...common} data-html={html} dangerouslySetInnerHTML={{ __html: bodyOf(html) }} />
  return (
    <iframe
      {...common}
      title="Web page"
      sandbox="allow-same-origin"
      srcDoc={html}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  )
}
