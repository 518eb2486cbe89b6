// Finds the controls that a screen reader cannot reach, or does not read out completely.
import { childrenOf, FIELD } from './layout.mjs'
import { front } from './reach.mjs'

const TEXT = /^RCT\w*Text$/
/** A sign such as "+" says nothing. */
const SAYS_SOMETHING = /[\p{L}\p{N}]/u
/** The figures of amounts. */
const AMOUNTS = /(?<=₦ ?)\d[\d,.]*/g
/** What each of these has to say of its state. */
const STATES = { checkbox: 'checked', radio: 'checked', switch: 'checked', tab: 'selected' }

const isHidden = ({ props }) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants'

/** A link within a sentence is no view of its own. A field that only shows a choice belongs to the button around it. */
const isControl = ({ view, props }) =>
  FIELD.test(view) ? props.editable !== false : props.onClick && (props.accessible || view === 'RCTVirtualText')

const textsIn = node => (node.view === 'RCTRawText' ? [node.props.text] : childrenOf(node).flatMap(textsIn))

function nameOf(node) {
  if (isHidden(node)) return ''
  const { accessibilityLabel, accessibilityValue, accessibilityState, text = '' } = node.props
  if (accessibilityLabel) return accessibilityLabel
  // Android reads out these two in place of the texts within.
  if (accessibilityValue?.text || accessibilityState?.busy) return ''
  return node.view === 'RCTRawText' ? text : childrenOf(node).map(nameOf).join(' ').trim()
}

/** `around` is the view that readers treat as one element. */
function faultsOf(node, around) {
  const { accessibilityRole, role = accessibilityRole, accessibilityState, accessibilityValue } = node.props
  const name = nameOf(node)
  const state = STATES[role]
  const spoken = `${name} ${accessibilityValue?.text}`
  const unheard = (textsIn(node).join(' ').match(AMOUNTS) ?? []).filter(amount => !spoken.includes(amount))
  return [
    !SAYS_SOMETHING.test(name) && `Readers hear no name of a control but "${name}"`,
    around && `Readers cannot reach "${name}" within "${nameOf(around)}"`,
    !FIELD.test(node.view) && !role && `Readers do not hear what "${name}" is`,
    state && accessibilityState?.[state] === undefined && `Readers do not hear whether "${name}" is ${state}`,
    unheard.length > 0 && `Readers hear "${name}" in place of ₦${unheard}`,
  ].filter(Boolean)
}

function faultsIn(node, around) {
  if (isHidden(node)) return []
  const element = around ?? (node.props.accessible && !TEXT.test(node.view) ? node : undefined)
  const faults = childrenOf(node).flatMap(child => faultsIn(child, element))
  return isControl(node) ? [...faults, ...faultsOf(node, around)] : faults
}

/** Returns the errors in the controls of the screen on top, and of the dialogs over it. */
export const unreadable = root => front(root).flatMap(view => faultsIn(view))
