import { callSomeoneAction } from 'app/bridge/phone'
import { isFastClick } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import { Linking, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { parseHtmlContent, type RichTextSegment } from './parseRichText'

interface RichTextRendererProps {
  /** A text with line breaks, styled spans, telephone links and web links; all other markup shows as typed. */
  htmlContent?: string | null
  textStyle?: StyleProp<TextStyle>
  linkStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<TextStyle>
}

const LAYOUT_KEYS = [
  'justifyContent',
  'alignItems',
  'alignContent',
  'alignSelf',
  'flexDirection',
  'flexWrap',
  'flex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
] as const

const NO_MARGIN = { margin: 0 }
const LINK_LOOK: TextStyle = { color: 'blue', textDecorationLine: 'underline' }

function openLink({ phoneNumber, webUrl }: RichTextSegment) {
  if (isFastClick()) return
  if (phoneNumber) callSomeoneAction(phoneNumber)
  else if (webUrl) Linking.openURL(webUrl).catch(() => {})
}

/** An amount in a block of its own shrinks to fit, instead of breaking. */
const AMOUNT = /^\s*₦?\d[\d,.]*\s*$/

const Run = ({ segment, style }: { segment: RichTextSegment; style: StyleProp<TextStyle> }) => (
  <Text
    style={style}
    {...(AMOUNT.test(segment.text) && { numberOfLines: 1, adjustsFontSizeToFit: true })}
    {...(segment.isLink && { accessibilityRole: 'link', onPress: () => openLink(segment) })}
  >
    {segment.text}
  </Text>
)

/** Renders the server's texts, which use a few HTML elements. Texts with boxes become a row of blocks, others flow. */
export function RichTextRenderer({
  htmlContent,
  textStyle = { lineHeight: 18 },
  linkStyle,
  containerStyle,
}: RichTextRendererProps) {
  const segments = parseHtmlContent(htmlContent ?? '')
  const outer = StyleSheet.flatten(containerStyle) ?? {}
  const isRow = LAYOUT_KEYS.some(key => outer[key] !== undefined) || segments.some(segment => segment.containerStyle)

  const runs = segments.map((segment, index) => {
    const base = isRow && [textStyle, segment.isLink ? [LINK_LOOK, NO_MARGIN] : [segment.style, NO_MARGIN]]
    const style = segment.isLink ? [base || LINK_LOOK, linkStyle] : base || segment.style
    const run = <Run key={index} segment={segment} style={style} />
    if (!segment.containerStyle) return run
    return (
      <Box key={run.key} style={segment.containerStyle}>
        {run}
      </Box>
    )
  })

  if (!isRow) return <Text style={[textStyle, containerStyle]}>{runs}</Text>
  return (
    <Flex alignItems="baseline" flexWrap="wrap" style={containerStyle}>
      {runs}
    </Flex>
  )
}

/** The same markup with font elements, as loan texts have it. All of it flows in one block, boxed runs too. */
export function RichTextFontRenderer({
  htmlContent,
  textStyle = { lineHeight: 18 },
  linkStyle,
  containerStyle,
}: RichTextRendererProps) {
  const runs = parseHtmlContent(htmlContent ?? '', { readsFont: true }).map((segment, index) => {
    if (!segment.isLink && !segment.style) return segment.text
    const look = segment.isLink ? [LINK_LOOK, linkStyle] : [segment.style, segment.containerStyle, NO_MARGIN]
    return <Run key={index} segment={segment} style={[textStyle, look]} />
  })
  return <Text style={[textStyle, containerStyle]}>{runs}</Text>
}
