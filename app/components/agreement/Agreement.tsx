import { pageToWebView } from 'app/bridge/links'
import { isFastClick, pxToDp } from 'app/utils'
import { palette, Text } from 'design-kit'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

type AgreementProps = {
  /** The text of the link. */
  linkDescribe?: string
  /** A web address, or a path under the product's web pages. */
  link?: string
  /** For the web view, for example `extra_title`. */
  params?: object
  /** Called instead when there is no `link`. */
  onLinkClick?: () => void
  style?: StyleProp<TextStyle>
}

/** A link inside a sentence that opens an agreement. */
export function Agreement({ linkDescribe = '', link = '', params = {}, onLinkClick, style }: AgreementProps) {
  function open() {
    if (!link) onLinkClick?.()
    else if (!isFastClick()) pageToWebView(link, params)
  }
  return (
    <Text accessibilityRole="link" onPress={open} style={[styles.link, style]}>
      {linkDescribe}
    </Text>
  )
}

const styles = StyleSheet.create({
  link: {
    color: palette.purple,
    fontSize: pxToDp(10),
    textDecorationLine: 'underline',
    textDecorationStyle: 'solid',
    textDecorationColor: palette.purple,
  },
})
