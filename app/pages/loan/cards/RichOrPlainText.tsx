import { RichTextFontRenderer } from 'app/components'
import { nn_str } from 'app/utils'
import { Text } from 'design-kit'
import type { StyleProp, TextStyle } from 'react-native'

/** Returns the text without its markup. */
export const stripHtmlTags = (html: string) =>
  html
    .replace(/<br\s*\/?>/gi, ' ')
    .replace(/<[^>]+>/g, '')
    .replace(/\s+/g, ' ')
    .trim()

interface RichOrPlainTextProps {
  text?: string
  /** For a text with markup, this applies to each part of it, so it must not contain margins. */
  style: StyleProp<TextStyle>
  /** Merged over `style` for a text without markup. */
  plainStyle?: StyleProp<TextStyle>
  /** Only for a text without markup. */
  numberOfLines?: number
  /** Removes the markup. */
  stripsMarkup?: boolean
}

/** A text of the server. It may contain markup and escaped quotes. */
export function RichOrPlainText({ text, style, plainStyle, numberOfLines, stripsMarkup }: RichOrPlainTextProps) {
  const prepared = nn_str(text).replaceAll('\\"', '"')
  if (!prepared) return null
  const hasMarkup = prepared.includes('<')
  if (hasMarkup && !stripsMarkup) return <RichTextFontRenderer htmlContent={prepared} textStyle={style} />
  return (
    <Text numberOfLines={numberOfLines} style={[style, plainStyle]}>
      {hasMarkup ? stripHtmlTags(prepared) : prepared}
    </Text>
  )
}
