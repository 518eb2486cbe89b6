// Finds texts that cannot be read completely: they break, are cut, leave the screen or cover another text.
import { childrenOf, SIZE } from './layout.mjs'
import { front, hasPicture, textOf } from './reach.mjs'

/** Heights and widths of texts are estimates. */
const TOLERANCE = 3
const ANYWHERE = { left: -Infinity, top: -Infinity, right: Infinity, bottom: Infinity }

/** Longer ones are the numbers of orders. */
const AMOUNT = /^\W*\d[\d,.]{0,14}[k%]?$/
const WORD = /^[A-Za-z]+$/

const edgesOf = ({ family: { place } }) => ({
  left: place.x,
  top: place.y,
  right: place.x + place.width,
  bottom: place.y + place.height,
})
const overlap = (one, other) => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
})
const isSeen = ({ left, top, right, bottom }) => right - left > TOLERANCE && bottom - top > TOLERANCE

/** A sheet, for one: it lies on the page, and covers it. */
const isLayer = ({ props, family: { place } }) => props.position === 'absolute' && place.height > SIZE.height / 2

/** The visible texts, each with what applies to the views around it. */
function textsIn(node, around = { seen: ANYWHERE }) {
  const { view, props } = node
  const moves = [props.transform ?? []].flat()
  // A ribbon across a corner is rotated.
  if (props.opacity === 0 || props.display === 'none' || moves.some(move => 'rotate' in move)) return []
  const state = { ...around }
  if (props.accessible && props.onClick) state.button = node
  if (isLayer(node)) state.ground = node
  const isSideways = /Horizontal/.test(view) || props.horizontal
  if (/ScrollView/.test(view)) Object.assign(state, { ground: node, seen: isSideways ? state.seen : ANYWHERE })
  if (isSideways) state.seen = overlap(state.seen, { ...edgesOf(node), left: -Infinity, right: Infinity })
  else if (props.overflow === 'hidden' && view !== 'RCTText') state.seen = overlap(around.seen, edgesOf(node))
  // A text in a list that scrolls sideways shows later, and a fold can be opened.
  if (isSideways || moves.some(move => 'translateX' in move)) state.isMoving = true
  if (props.maxHeight !== undefined) state.isFolded = true
  if (view !== 'RCTText') return childrenOf(node).flatMap(child => textsIn(child, state))
  const words = textOf(node).trim()
  return words ? [{ ...state, node, words, box: edgesOf(node) }] : []
}

/** A view with a picture beside its text is a row or a tile. */
const isLabel = (words, button) => button && !hasPicture(button) && textOf(button).trim() === words
/** Pages that wait beside the screen are out altogether. */
const isHalfOut = ({ left, right }) =>
  (left < -TOLERANCE && right > 0) || (right > SIZE.width + TOLERANCE && left < SIZE.width)

/** Where the letters of a text are: its box may be wider and higher. */
function inkOf({ node, box }) {
  const { measure, room } = node.family
  const { width, blank } = measure(room)
  const spare = Math.max(0, room - width)
  const before = { center: spare / 2, right: spare }[node.props.textAlign] ?? 0
  return {
    left: box.left + before,
    top: box.top + blank,
    right: box.right - spare + before,
    bottom: box.bottom - blank,
  }
}

function faultOf(text) {
  const { node, words, box, button, seen, isMoving, isFolded } = text
  const { measure, room, place } = node.family
  const { height, isCut, cutsAmount, tooLong } = measure(room)
  const broken = tooLong.map(word => word.trim()).find(word => AMOUNT.test(word) || WORD.test(word))
  // Long names and notes may end in "…", as long as no amount loses a digit.
  const isWhole = cutsAmount || words.length < 10 || AMOUNT.test(words) || isLabel(words, button)
  const ink = inkOf(text)
  const shown = overlap(ink, seen)
  // This one grows smaller until it fits its box.
  if (node.props.adjustsFontSizeToFit) return !isMoving && isHalfOut(box) ? `"${words}" leaves the screen` : undefined
  if (broken && node.props.numberOfLines !== 1) return `"${broken}" breaks in the middle`
  if (isCut && isWhole) return `"${words}" is cut short`
  if (height > place.height + TOLERANCE) return `"${words}" is cut at its foot`
  if (!isMoving && isHalfOut(ink)) return `"${words}" leaves the screen`
  const isCropped = ink.bottom - shown.bottom > TOLERANCE || shown.top - ink.top > TOLERANCE
  if (isCropped && isSeen(shown) && !isFolded) return `"${words}" is cut by what stands around it`
}

function overlapsIn(texts) {
  const inks = texts.map(text => ({ ...text, ink: overlap(inkOf(text), text.seen) }))
  return inks.flatMap((one, index) =>
    inks
      .slice(index + 1)
      .filter(other => one.ground === other.ground && isSeen(overlap(one.ink, other.ink)))
      .map(other => `"${one.words}" and "${other.words}" lie on each other`),
  )
}

/** Returns the errors in the texts of the screen on top, and of the dialogs over it. */
export const illegible = root =>
  front(root).flatMap(view => {
    const texts = textsIn(view)
    return [...texts.map(faultOf).filter(Boolean), ...overlapsIn(texts)]
  })
