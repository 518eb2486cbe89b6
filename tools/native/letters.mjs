// How large a text is on a phone, and where its lines break.

/**
 * The widths of Roboto's letters at weight 500, in hundredths of the font's size. Other weights and iPhones differ
 * little.
 */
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
/** Chinese characters, emoji and others that fill a square. A line may break after each. */
const WIDEST = 1
/** In parts of the font's size. */
export const LINE_HEIGHT = 1.25
/** The width of "…". */
const DOTS = 0.72
const ENDS_WORD = /[\s/-]/
/** "₦1,500", "24,620.30", "81.31"; no rates and no dates. */
const AMOUNT = /₦ ?\d([\d,.]*\d)?|\b\d{1,3}(,\d{3})+(\.\d\d)?\b|\b\d+\.\d\d\b(?! ?%|\.)/g
/** What rounding may add to a line. */
const TOLERANCE = 0.5

/** Each letter of a text with its width; the texts within may have a font of their own. */
function lettersOf({ view, props, children }, scale, around = {}) {
  const { fontSize = around.fontSize ?? 14, letterSpacing = around.letterSpacing ?? 0 } = props
  if (view !== 'RCTRawText') return children.flatMap(child => lettersOf(child, scale, { fontSize, letterSpacing }))
  const widthOf = letter => (WIDTHS.get(letter) ?? WIDEST) * fontSize * scale + letterSpacing
  return [...props.text].map(letter => ({ letter, width: widthOf(letter) }))
}

/** Where the amounts in a text begin and end. */
function amountsIn(letters) {
  const text = letters.map(({ letter }) => letter[0]).join('')
  return [...text.matchAll(AMOUNT)].map(({ index, 0: amount }) => ({
    start: index + amount.search(/\d/),
    end: index + amount.length,
  }))
}

/** Gives each amount one more digit. */
const withMoreMoney = letters =>
  amountsIn(letters).reduceRight((all, { start }) => all.toSpliced(start, 0, all[start]), letters)

/**
 * Breaks a text into lines of this width. Returns where they start, how long the longest is, and which words are too
 * long.
 */
function fill(letters, room = Infinity) {
  const filled = { starts: [0], width: 0, tooLong: [] }
  let line = 0
  let word = { width: 0, text: '' }
  const endWord = () => {
    line += word.width
    filled.width = Math.max(filled.width, line)
    if (word.isTooLong) filled.tooLong.push(word.text)
    word = { width: 0, text: '' }
  }
  const startLine = at => {
    filled.starts.push(at)
    line = 0
  }
  for (const [index, { letter, width }] of letters.entries()) {
    if (letter === '\n') {
      endWord()
      startLine(index + 1)
      continue
    }
    if (letter !== ' ' && line + word.width + width > room + TOLERANCE) {
      if (line === 0) {
        filled.width = Math.max(filled.width, word.width)
        word = { ...word, width: 0, isTooLong: true }
      }
      // A word that is too long goes on where it breaks.
      startLine(line === 0 ? index : index - [...word.text].length)
    }
    word.width += width
    word.text += letter
    if (ENDS_WORD.test(letter) || !WIDTHS.has(letter)) endWord()
  }
  endWord()
  return filled
}

/** Where a text ends if it is cut in the line that starts there. */
function endOf(letters, start, room) {
  let end = start
  for (let width = 0; end < letters.length && width + letters[end].width <= room; end++) width += letters[end].width
  return end
}

/**
 * Measures a text in lines of a given width; `blank` is what its first and last line leave free. Large letters, which
 * members set on their phone, have a `scale` above 1: these members have ten times the money, too.
 */
export function newMeasure({ view, props, children }, scale) {
  const { allowFontScaling = true, maxFontSizeMultiplier, fontSize = 14, numberOfLines } = props
  const own = allowFontScaling ? Math.min(scale, maxFontSizeMultiplier || scale) : 1
  const lineHeight = (props.lineHeight ?? fontSize * LINE_HEIGHT) * own
  const plain = lettersOf({ view, props, children }, own)
  const letters = scale > 1 ? withMoreMoney(plain) : plain
  return room => {
    const { starts, width, tooLong } = fill(letters, room)
    const shown = Math.min(starts.length, numberOfLines || starts.length)
    const blank = Math.max(0, lineHeight - fontSize * own) / 2
    const isCut = shown < starts.length
    const end = isCut && endOf(letters, starts[shown - 1], room - DOTS * fontSize * own)
    const cutsAmount = isCut && amountsIn(letters).some(amount => amount.end > end)
    return { width, height: shown * lineHeight, blank, isCut, cutsAmount, tooLong }
  }
}
