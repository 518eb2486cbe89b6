import type { TextStyle } from 'react-native'
import { px } from '../helpers'

export type ViewSize = 'small' | 'default' | 'large'

/** The size of phone numbers and amounts; a small one has no size of its own. */
export const viewSizes: Record<ViewSize, TextStyle | undefined> = {
  small: undefined,
  default: { fontSize: px(22), fontWeight: '500' },
  large: { fontSize: px(28), fontWeight: '500' },
}

/** Placeholders are longer than amounts and phone numbers: in that size they would be cut off. They also have letters. */
export const placeholderSize: TextStyle = { fontFamily: '', fontSize: px(16), fontWeight: '400' }
