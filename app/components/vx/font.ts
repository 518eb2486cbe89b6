import { nn_str, ok_num, ok_str, pxToDp } from 'app/utils'
import { palette } from 'design-kit'
import type { TextStyle } from 'react-native'

/** The font that a label or a button title is drawn in, with the set's defaults for what `source` lacks. */
export function fontOf(source: unknown, fallback: TextStyle = {}): TextStyle {
  const fontFamily = ok_str(source, 'fontFamily') || nn_str(fallback.fontFamily)
  const textAlign = ok_str(source, 'textAlign') || nn_str(fallback.textAlign)
  return {
    color: ok_str(source, 'color') || fallback.color || palette.navy,
    fontSize: ok_num(source, 'fontSize') || fallback.fontSize || pxToDp(14),
    fontWeight: (ok_str(source, 'fontWeight') || fallback.fontWeight || '400') as TextStyle['fontWeight'],
    ...(fontFamily && { fontFamily }),
    ...(textAlign && { textAlign: textAlign as TextStyle['textAlign'] }),
  }
}
