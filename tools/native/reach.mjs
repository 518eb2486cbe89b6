// Finds the buttons that a finger cannot reach because the system covers them.
import { childrenOf, FIELD, isWindow, SIZE, shiftOf } from './layout.mjs'

const INK = /^RCTText$|ImageView|SvgView/
/** Heights of texts are estimates. */
const TOLERANCE = 3

const all = node => [node, ...node.children.flatMap(all)]
const within = node => [node, ...childrenOf(node).flatMap(within)]
const topOf = ({ family }) => family.place?.y ?? 0
const endOf = ({ family }) => topOf({ family }) + (family.place?.height ?? 0)

/** The screen on top, and the dialogs over it. */
export function front(root) {
  const views = all(root)
  return [views.findLast(({ view }) => view === 'RNSScreen') ?? root, ...views.filter(isWindow)]
}

/** How far a list scrolls up; nothing for other views. */
function scrollOf(node) {
  if (!/ScrollView/.test(node.view) || /Horizontal/.test(node.view) || node.props.horizontal) return 0
  return Math.max(0, ...childrenOf(node).map(child => endOf(child) - endOf(node)))
}

/** Buttons, each with how far it scrolls up. */
function buttonsIn(node, scroll = 0) {
  if (node.props.accessible && node.props.onClick && !FIELD.test(node.view)) return [{ button: node, scroll }]
  return childrenOf(node).flatMap(child => buttonsIn(child, scroll + scrollOf(node)))
}

export const hasPicture = view => within(view).some(({ view }) => /ImageView|SvgView/.test(view))

export const textOf = view =>
  within(view)
    .map(({ view, props }) => (view === 'RCTRawText' ? props.text : ''))
    .join('')

const nameOf = button =>
  within(button).find(({ props }) => props.accessibilityLabel)?.props.accessibilityLabel ?? textOf(button)

const coveredIn = (view, top, bottom) =>
  buttonsIn(view)
    .filter(({ button, scroll }) => {
      // The background of a button may reach under a bar, but not its content.
      const ink = within(button).filter(({ view, family }) => INK.test(view) && family.place?.width)
      const highest = Math.max(topOf(button), Math.min(...ink.map(topOf)))
      const lowest = Math.min(endOf(button), Math.max(...ink.map(endOf)))
      const isOnScreen = ink.length > 0 && highest - scroll < SIZE.height && lowest > 0
      return isOnScreen && (highest < top - TOLERANCE || lowest - scroll > SIZE.height - bottom + TOLERANCE)
    })
    .map(({ button }) => nameOf(button))

const hasField = view => within(view).some(({ view, props }) => FIELD.test(view) && props.editable !== false)
export const canType = root => front(root).some(hasField)

/** The names of the buttons that stay under the system's bars, however far they are scrolled. */
export const coveredByBars = (root, { top, bottom }) => front(root).flatMap(view => coveredIn(view, top, bottom))

/** Some forms move up by themselves, and leave their lower end under the keyboard. */
const rises = view => within(view).some(part => shiftOf(part, 'Y') < 0 && hasField(part))

/** The same for a keyboard of this height, if the screen has a text field. */
export const coveredByKeyboard = (root, height) =>
  front(root)
    .filter(view => hasField(view) && !rises(view))
    .flatMap(view => coveredIn(view, 0, height))
