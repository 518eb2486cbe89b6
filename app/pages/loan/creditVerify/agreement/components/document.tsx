/*
 * Provides the two visible parts of an agreement page: a strip of tabs and a web view for the
 * markup. The strip holds no state, as the caller owns the index and changes it on a press. The
 * web view cleans the markup, wraps it in a full page with the theme's colors, and can give link
 * presses back to the caller.
 */
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { WebView } from 'app/platform/WebView'
import { Flex, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { buildAgreementHtml, LINK_SCHEME, sanitizeHtml } from '../html'

export function CommonTabs(props: { tabs: string[]; index: number; onTabSelected: (index: number) => void }) {
  const { tabs, index, onTabSelected } = props
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  // A single agreement needs no strip, so nothing is drawn for one title or none.
  if (tabs.length < 2) return null
  return (
    <Flex role="tablist">
      {tabs.map((tab, at) => (
        <Pressable
          key={tab}
          accessibilityRole="tab"
          aria-selected={at === index}
          style={{
            flex: 1,
            height: px(44),
            justifyContent: 'center',
            borderBottomWidth: 2,
            borderBottomColor: at === index ? primaryColor : 'transparent',
          }}
          onPress={() => onTabSelected(at)}
        >
          <Text
            variant="fontT3"
            textAlign="center"
            fontWeight={at === index ? '700' : '400'}
            style={{ color: at === index ? primaryColor : colors.colorTextMain }}
          >
            {tab}
          </Text>
        </Pressable>
      ))}
    </Flex>
  )
}

/** With `onLinkPress`, links call that instead of opening. */
export function AgreementWebView({ html, onLinkPress }: { html: string; onLinkPress?: (link: string) => void }) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  // The return value tells the web view whether it may load the address. A link with the app's own
  // scheme is reported and then refused, since no page exists behind it. Only the blank page and
  // data addresses load, so a web link in the text does not replace the agreement.
  function filter({ url }: { url: string }) {
    if (url.startsWith(LINK_SCHEME)) onLinkPress?.(url)
    return url === 'about:blank' || url.startsWith('data:')
  }
  // Cleaning has to come before wrapping: `sanitizeHtml` removes meta tags, and would otherwise
  // strip the page's own content policy and viewport.
  return (
    <WebView
      source={{ html: buildAgreementHtml(sanitizeHtml(html), colors.colorTextMain, primaryColor) }}
      style={{ backgroundColor: 'transparent' }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={onLinkPress && filter}
      javaScriptEnabled={false}
      javaScriptCanOpenWindowsAutomatically={false}
      domStorageEnabled={false}
      allowFileAccess={false}
      allowFileAccessFromFileURLs={false}
      allowUniversalAccessFromFileURLs={false}
      setSupportMultipleWindows={false}
      allowsLinkPreview={false}
      scalesPageToFit={false}
      nestedScrollEnabled
    />
  )
}
