import { Dimensions } from 'react-native'

export const DYNAMIC_MAX_HEIGHT = Math.min(0.4 * Dimensions.get('window').height, 252)
/** A list of reasons that is higher than this overflows. */
export const OVERFLOW_HEIGHT = DYNAMIC_MAX_HEIGHT - 20
export const ESTIMATED_LINE_HEIGHT = 18
export const MAX_LINES_BEFORE_TRUNCATION = Math.floor(OVERFLOW_HEIGHT / ESTIMATED_LINE_HEIGHT)
export const MIN_VISIBLE_LINES = 2
const MAX_VISIBLE_LINES = 6
export const MIN_REMARKS_LENGTH = 1

/** How many lines the reason at index `place` of `count` gets, in a list that overflows. */
export function linesFor(place: number, count: number, maxHeight: number) {
  const share = (maxHeight - ESTIMATED_LINE_HEIGHT * place) / (ESTIMATED_LINE_HEIGHT * (count - place))
  return Math.min(MAX_VISIBLE_LINES, Math.max(MIN_VISIBLE_LINES, Math.floor(share)))
}
