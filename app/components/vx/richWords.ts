/** What a wrapping row can move to its next line: a word with its blank, or a break, which fills a line. */
export interface Piece {
  text: string
  isBreak: boolean
}

const BREAK: Piece = { text: '', isBreak: true }
const breaksIn = (ends: RegExpMatchArray | null) => Array.from(ends?.[0] ?? '', () => BREAK)

/** Line breaks count at the ends of a word; one inside a word is dropped. */
export const piecesOf = (text: string): Piece[] =>
  text
    .split(' ')
    .flatMap((word, index, words) => [
      ...breaksIn(word.match(/^\n+/)),
      { text: word.replaceAll('\n', '') + (index < words.length - 1 ? ' ' : ''), isBreak: false },
      ...breaksIn(word.match(/\n+$/)),
    ])
