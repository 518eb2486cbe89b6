import { View } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { onDemand } from './onDemand'

// The library runs when the first page shows.
const Browser = onDemand(() => import('react-native-webview'))

const ANY_ORIGIN = ['*']

/**
 * A web page within a screen, by address or as mark-up. It fills its parent unless `containerStyle` gives it a size.
 *
 * Where `onShouldStartLoadWithRequest` is given, it alone decides: the library would hand an address outside
 * `originWhitelist` to the phone's browser without asking it.
 */
export function WebView({ containerStyle = { flex: 1 }, originWhitelist, ...props }: WebViewProps) {
  return (
    <View style={containerStyle}>
      <Browser {...props} originWhitelist={props.onShouldStartLoadWithRequest ? ANY_ORIGIN : originWhitelist} />
    </View>
  )
}
