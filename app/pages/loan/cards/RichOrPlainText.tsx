import { RichTextFontRenderer } from 'app/components'
import { nn_str } from 'app/utils'
import { Text } from 'design-kit'
import type { StyleProp, TextStyle } from 'react-native'

/** The words of a text with markup. */
export const stripHtmlTags = (html: string) =>
  html
    .replace(/<br\s*\/?>/gi, ' ')
    .replace(/<[^>]+>/g, '')
    .replace(/\s+/g, ' ')
    .trim()

interface RichOrPlainTextProps {
  text?: string
  /** For a text with markup; each of its runs repeats it, so it holds no margins. */
  style: StyleProp<TextStyle>
  /** Laid over `style` for a text without. */
  plainStyle?: StyleProp<TextStyle>
  /** For a text without markup. */
  numberOfLines?: number
  /** Shows only the words of a text with markup. */
  stripsMarkup?: boolean
}

/** A text of the server, which may hold markup and may have its quotes escaped. */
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
