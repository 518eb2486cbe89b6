// Finds the controls that a screen reader cannot reach, or that have no name or role.
import { childrenOf, FIELD } from './layout.mjs'
import { front } from './reach.mjs'

const TEXT = /^RCT\w*Text$/
/** A sign such as "+" says nothing. */
const SAYS_SOMETHING = /[\p{L}\p{N}]/u

const isHidden = ({ props }) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants'

/** A link within a sentence is no view of its own. A field that only shows a choice belongs to the button around it. */
const isControl = ({ view, props }) =>
  FIELD.test(view) ? props.editable !== false : props.onClick && (props.accessible || view === 'RCTVirtualText')

function nameOf(node) {
  if (isHidden(node)) return ''
  const { accessibilityLabel, accessibilityValue, accessibilityState, text = '' } = node.props
  if (accessibilityLabel) return accessibilityLabel
  // Android reads out these two in place of the texts within.
  if (accessibilityValue?.text || accessibilityState?.busy) return ''
  return node.view === 'RCTRawText' ? text : childrenOf(node).map(nameOf).join(' ').trim()
}

/** `around` is the view that readers treat as one element. */
function faultsIn(node, around) {
  if (isHidden(node)) return []
  const { accessible, accessibilityRole, role } = node.props
  const element = around ?? (accessible && !TEXT.test(node.view) ? node : undefined)
  const faults = childrenOf(node).flatMap(child => faultsIn(child, element))
  if (!isControl(node)) return faults
  const name = nameOf(node)
  if (!SAYS_SOMETHING.test(name)) faults.push(`Readers hear no name of a control but "${name}"`)
  else if (around) faults.push(`Readers cannot reach "${name}" within "${nameOf(around)}"`)
  if (!FIELD.test(node.view) && !accessibilityRole && !role) faults.push(`Readers do not hear what "${name}" is`)
  return faults
}

/** Returns the errors in the controls of the screen on top, and of the dialogs over it. */
export const unreadable = root => front(root).flatMap(view => faultsIn(view))
