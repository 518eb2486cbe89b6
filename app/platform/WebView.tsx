import { Box, Loading } from 'design-kit'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { WebView as Browser, WebViewProps } from 'react-native-webview'
import { onDemand } from './onDemand'

/** What the `ref` offers. */
export type WebPage = Pick<Browser, 'goBack' | 'reload'>

// The library runs when the first page shows.
const LoadedWebView = onDemand<WebViewProps & { ref?: Ref<WebPage> }>(() => import('react-native-webview'))

const ANY_ORIGIN = ['*']

const loader = () => (
  <Box alignItems="center" justifyContent="center" backgroundColor="white" style={StyleSheet.absoluteFill}>
    <Loading />
  </Box>
)

/**
 * A web page within a screen, by address or as mark-up. It fills its parent unless `containerStyle` sets a size. A page from
 * the network needs a `renderError`: the library's own error view has no retry.
 *
 * Where `onShouldStartLoadWithRequest` is given, it alone decides: the library would hand an address outside
 * `originWhitelist` to the phone's browser without asking it.
 */
export function WebView({
  containerStyle = { flex: 1 },
  originWhitelist,
  ...props
}: WebViewProps & { ref?: Ref<WebPage> }) {
  return (
    <View style={containerStyle}>
      <LoadedWebView
        startInLoadingState={!!props.source && 'uri' in props.source}
        renderLoading={loader}
        {...props}
        originWhitelist={props.onShouldStartLoadWithRequest ? ANY_ORIGIN : originWhitelist}
      />
    </View>
  )
}
