import type { TextStyle, ViewStyle } from 'react-native'

/** A part of the text with one style. */
export interface RichTextSegment {
  text: string
  isLink: boolean
  style?: TextStyle
  /** Set only when the run has a box around it. */
  containerStyle?: ViewStyle
  phoneNumber?: string
  webUrl?: string
}

const LINE_BREAK = /<br\s*\/?>/gi
/** Styled spans, telephone links and web links, each within one line of the source. */
const ELEMENT =
  /<span\s+style="([^"]+)"[^>]*>(.*?)<\/span>|<a\s+href="tel:([^"]+)"[^>]*>(.*?)<\/a>|<a\s+href="(https?:\/\/[^"]*)"[^>]*>(.*?)<\/a>/gi
const ELEMENT_OR_FONT = new RegExp(`${ELEMENT.source}|<font\\s+([^>]+)>(.*?)</font>`, 'gi')

/**
 * Cuts a server text into runs. Markup outside the small subset stays in the text as it was typed, and so do font
 * elements unless `readsFont` is set.
 */
export function parseHtmlContent(html: string, { readsFont = false } = {}): RichTextSegment[] {
  const text = html.replace(LINE_BREAK, '\n')
  const segments: RichTextSegment[] = []
  let end = 0
  const addPlain = (plain: string) => plain && segments.push({ text: plain, isLink: false })

  for (const match of text.matchAll(readsFont ? ELEMENT_OR_FONT : ELEMENT)) {
    addPlain(text.slice(end, match.index))
    end = match.index + match[0].length
    const [, css, spanText, phoneNumber, phoneText, webUrl, webText, font, fontText] = match
    if (css) {
      const { textStyle, containerStyle } = parseInlineStyle(css)
      const hasBox = Object.keys(containerStyle).length > 0
      segments.push({ text: spanText, isLink: false, style: textStyle, ...(hasBox && { containerStyle }) })
    } else if (font) segments.push({ text: fontText, isLink: false, style: parseFontTag(font).textStyle })
    else if (phoneNumber) segments.push({ text: phoneText, isLink: true, phoneNumber })
    else segments.push({ text: webText, isLink: true, webUrl })
  }
  addPlain(text.slice(end))
  return segments.length ? segments : [{ text, isLink: false }]
}

/** Reads the attributes of a font element. Its size is a font size, not one of HTML's seven steps. */
export function parseFontTag(attributes: string): { textStyle: TextStyle; containerStyle: ViewStyle } {
  const color = attributes.match(/color\s*=\s*["']([^"']+)["']/i)?.[1]
  const size = attributes.match(/size\s*=\s*["']?(\d+)/i)?.[1]
  return { textStyle: { ...(color && { color }), ...(size && { fontSize: Number(size) }) }, containerStyle: {} }
}

const TEXT_KEYS = new Map<string, 'color' | 'fontWeight' | 'fontFamily'>([
  ['color', 'color'],
  ['font-weight', 'fontWeight'],
  ['font-family', 'fontFamily'],
])

const BOX_KEYS = new Map<string, keyof ViewStyle>([
  ['border-radius', 'borderRadius'],
  ['padding', 'padding'],
  ['padding-left', 'paddingLeft'],
  ['padding-right', 'paddingRight'],
  ['padding-top', 'paddingTop'],
  ['padding-bottom', 'paddingBottom'],
  ['margin', 'margin'],
  ['margin-left', 'marginLeft'],
  ['margin-right', 'marginRight'],
  ['margin-top', 'marginTop'],
  ['margin-bottom', 'marginBottom'],
])

const sizeOf = (value: string) => Number.parseInt(value.replace('px', ''), 10)

/** Uses the first colour of a gradient. */
const backgroundOf = (value: string) =>
  value.includes('gradient') ? value.match(/#(?:[\da-f]{6}|[\da-f]{3})/i)?.[0] : value

/** Reads inline CSS into the style of the words and the style of the box around them. Unreadable sizes are left out. */
export function parseInlineStyle(css?: string): { textStyle: TextStyle; containerStyle: ViewStyle } {
  const textStyle: Record<string, unknown> = {}
  const containerStyle: Record<string, unknown> = {}
  let lineHeightRatio: number | undefined
  let lineHeightPercentage: number | undefined

  for (const declaration of (css ?? '').split(';')) {
    const [name, value] = declaration.split(':').map(part => part.trim())
    if (!name || !value) continue
    const size = sizeOf(value)
    const textKey = TEXT_KEYS.get(name)
    const boxKey = BOX_KEYS.get(name)
    if (textKey) textStyle[textKey] = value
    else if (boxKey) {
      if (!Number.isNaN(size)) containerStyle[boxKey] = size
    } else if (name === 'font-size') {
      if (!Number.isNaN(size)) textStyle.fontSize = size
    } else if (name === 'line-height') {
      const height = Number.parseFloat(value)
      if (Number.isNaN(height)) continue
      if (value.includes('%')) lineHeightPercentage = height
      else if (value.includes('px') || height >= 10) textStyle.lineHeight = height
      else lineHeightRatio = height
    } else if (name === 'background' || name === 'background-color') {
      const color = backgroundOf(value)
      if (color) containerStyle.backgroundColor = color
    }
  }

  const { fontSize } = textStyle
  if (typeof fontSize === 'number') {
    if (lineHeightPercentage !== undefined) textStyle.lineHeight = (fontSize * lineHeightPercentage) / 100
    else if (lineHeightRatio !== undefined) textStyle.lineHeight = fontSize * lineHeightRatio
    else textStyle.lineHeight ??= fontSize
  }
  return { textStyle, containerStyle }
}
