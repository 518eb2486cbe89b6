/*
 * Stands in for a web view in the browser. HTML given as text runs in an iframe, whose link clicks
 * are handed to the caller; for a web address only the address is drawn, with a button if the
 * caller listens for messages. Both ways report loading through the same `loaded` function.
 */
import { Pressable, Text, View } from 'react-native'
import type { WebViewMessageEvent, WebViewProps } from 'react-native-webview'

type Load = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0]
type Loaded = Parameters<NonNullable<WebViewProps['onLoadEnd']>>[0]

const place = { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16 } as const

/** Shows documents of the layer's own; of a page on the web, its address and a button that posts a message as it would. */
export function WebView({ source, style, onMessage, onShouldStartLoadWithRequest, onLoadEnd, onLoad }: WebViewProps) {
  const html = source && 'html' in source ? source.html : undefined
  const url = source && 'uri' in source ? source.uri : 'about:blank'
  // The iframe passes itself, so that its links can be watched. The drawn address has no frame and
  // reports loading on layout instead.
  const loaded = (frame?: HTMLIFrameElement) => {
    const event = { nativeEvent: { url, loading: false } } as Loaded
    onLoad?.(event as Parameters<NonNullable<WebViewProps['onLoad']>>[0])
    onLoadEnd?.(event)
    frame?.contentDocument?.addEventListener('click', click => {
      // The click may land on an element inside the link, such as bold text.
      const link = (click.target as Element).closest('a')
      if (!link) return
      // Keeps the frame on its document; the caller hears the link's address instead.
      click.preventDefault()
      onShouldStartLoadWithRequest?.({ url: link.href, navigationType: 'click' } as Load)
    })
  }
  // Compared with `undefined`, so an empty document still gets its iframe.
  if (html !== undefined) {
    return (
      <View style={[{ flex: 1 }, style]}>
        <iframe
          title="Document"
          srcDoc={html}
          style={{ flex: 1, border: 0 }}
          onLoad={event => loaded(event.currentTarget)}
        />
      </View>
    )
  }
  const post = () => onMessage?.({ nativeEvent: { url, data: '{"from":"web page"}' } } as WebViewMessageEvent)
  return (
    <View style={[{ flex: 1 }, style]} onLayout={() => loaded()}>
      <View style={place}>
        <Text style={{ color: '#77738A', textAlign: 'center' }}>{url}</Text>
        {onMessage && (
          <Pressable onPress={post} style={{ padding: 12 }}>
            <Text style={{ color: '#6A35FF', fontWeight: '600' }}>Post the page’s message</Text>
          </Pressable>
        )}
      </View>
    </View>
  )
}

export default WebView
