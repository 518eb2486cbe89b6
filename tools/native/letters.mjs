// How large a text is on a phone, and where its lines break.

/** The widths of Roboto's letters at weight 500, in hundredths of the font's size. Other weights and iPhones differ little. */
const WIDTHS = new Map(
  Object.entries({
    "'": 17,
    ',’ ijl|;!:[]': 25,
    '.I"`{}t-()fr•': 31,
    '/\\^*_': 42,
    '?yvxz<s>ck': 51,
    'Lae+=EJbdhnpuF': 55,
    '$0123456789goq#Z': 57,
    'STYBKRX&P–': 62,
    'CDUVA~GOQ': 67,
    'HN…%w': 72,
    '₦': 80,
    'MmW@': 88,
  }).flatMap(([letters, width]) => [...letters].map(letter => [letter, width / 100])),
)
/** Chinese letters, emoji and what else fills a square. A line may break after each. */
const WIDEST = 1
/** In parts of the font's size. */
export const LINE_HEIGHT = 1.25
const ENDS_WORD = /[\s/-]/
/** What rounding may add to a line. */
const TOLERANCE = 0.5

/** Each letter of a text with its width; the texts within may have a font of their own. */
function lettersOf({ view, props, children }, scale, around = {}) {
  const { fontSize = around.fontSize ?? 14, letterSpacing = around.letterSpacing ?? 0 } = props
  if (view !== 'RCTRawText') return children.flatMap(child => lettersOf(child, scale, { fontSize, letterSpacing }))
  const widthOf = letter => (WIDTHS.get(letter) ?? WIDEST) * fontSize * scale + letterSpacing
  return [...props.text].map(letter => ({ letter, width: widthOf(letter) }))
}

/** Fills lines of this width: tells their number, the longest, and the words that are too long for one. */
function fill(letters, room = Infinity) {
  const filled = { lines: 1, width: 0, tooLong: [] }
  let line = 0
  let word = { width: 0, text: '' }
  const endWord = () => {
    line += word.width
    filled.width = Math.max(filled.width, line)
    if (word.isTooLong) filled.tooLong.push(word.text)
    word = { width: 0, text: '' }
  }
  const endLine = () => {
    filled.lines++
    line = 0
  }
  for (const { letter, width } of letters) {
    if (letter === '\n') {
      endWord()
      endLine()
      continue
    }
    if (letter !== ' ' && line + word.width + width > room + TOLERANCE) {
      if (line === 0) {
        filled.width = Math.max(filled.width, word.width)
        word = { ...word, width: 0, isTooLong: true }
      }
      endLine()
    }
    word.width += width
    word.text += letter
    if (ENDS_WORD.test(letter) || !WIDTHS.has(letter)) endWord()
  }
  endWord()
  return filled
}

/**
 * Measures a text in lines of a given width; `blank` is what its first and last line leave free. Large letters, which
 * members set on their phone, have a `scale` above 1.
 */
export function newMeasure({ view, props, children }, scale) {
  const { allowFontScaling = true, maxFontSizeMultiplier, fontSize = 14, numberOfLines } = props
  const own = allowFontScaling ? Math.min(scale, maxFontSizeMultiplier || scale) : 1
  const lineHeight = (props.lineHeight ?? fontSize * LINE_HEIGHT) * own
  const letters = lettersOf({ view, props, children }, own)
  return room => {
    const { lines, width, tooLong } = fill(letters, room)
    const shown = Math.min(lines, numberOfLines || lines)
    const blank = Math.max(0, lineHeight - fontSize * own) / 2
    return { width, height: shown * lineHeight, blank, isCut: shown < lines, tooLong }
  }
}
