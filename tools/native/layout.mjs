// Lays a tree of views out as phones do. Texts get an estimated size.
import Yoga from 'yoga-layout'

export const SIZE = { width: 360, height: 740 }

const config = Yoga.Config.create()
config.setErrata(Yoga.ERRATA_ALL)

const TEXT = /^RCT(Selectable)?Text$/
export const FIELD = /TextInput/
/** In parts of the font's size. */
const LETTER_WIDTH = 0.52
const LINE_HEIGHT = 1.25

/** A window of its own covers the screen, wherever it stands in the tree. */
export const isWindow = ({ view }) => /ModalHostView|FullWindowOverlay/.test(view)
export const childrenOf = node => node.children.filter(child => !isWindow(child))

/** Some views have properties of their own under a style's name. */
const isStyle = value => typeof value === 'number' || typeof value === 'string'

const EDGES = ['', 'Horizontal', 'Vertical', 'Left', 'Right', 'Top', 'Bottom', 'Start', 'End']
const SIDES = Object.fromEntries(EDGES.map(edge => [edge, Yoga[`EDGE_${edge.toUpperCase() || 'ALL'}`]]))
const SIZES = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight']
const NUMBERS = [...SIZES, 'flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio']
const CHOICES = {
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  justifyContent: 'JUSTIFY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  overflow: 'OVERFLOW',
  display: 'DISPLAY',
  position: 'POSITION_TYPE',
}
const GAPS = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' }

const setterOf = name => `set${name[0].toUpperCase()}${name.slice(1)}`

/** What to do with each style that moves a view; all others are left out. */
const setters = new Map([
  ...NUMBERS.map(name => [name, (node, value) => node[setterOf(name)](value)]),
  ...Object.entries(CHOICES).map(([name, group]) => [
    name,
    (node, value) => {
      const choice = Yoga[`${group}_${value.toUpperCase().replace('-', '_')}`]
      if (choice !== undefined) node[name === 'position' ? 'setPositionType' : setterOf(name)](choice)
    },
  ]),
  ...Object.entries(GAPS).map(([name, gap]) => [name, (node, value) => node.setGap(Yoga[`GUTTER_${gap}`], value)]),
  ...Object.entries(SIDES).flatMap(([edge, side]) => [
    [`margin${edge}`, (node, value) => node.setMargin(side, value)],
    [`padding${edge}`, (node, value) => node.setPadding(side, value)],
    [`border${edge}Width`, (node, value) => node.setBorder(side, value)],
    [edge.toLowerCase() || 'inset', (node, value) => node.setPosition(side, value)],
  ]),
])

/** The letters of a text, each line as wide as it would be without a limit. */
function linesOf({ view, props, children }, size = props.fontSize ?? 14) {
  if (view === 'RCTRawText') return props.text.split('\n').map(line => line.length * size * LETTER_WIDTH)
  const lines = [0]
  for (const child of children) {
    const [first, ...rest] = linesOf(child, child.props.fontSize ?? size)
    lines.push(lines.pop() + first, ...rest)
  }
  return lines
}

function measureText(node, limit, mode) {
  const { fontSize = 14, lineHeight = fontSize * LINE_HEIGHT, numberOfLines } = node.props
  const lines = linesOf(node)
  const longest = Math.max(...lines)
  const width = mode === Yoga.MEASURE_MODE_EXACTLY ? limit : Math.min(longest, limit || longest)
  const count = lines.reduce((sum, line) => sum + Math.max(1, Math.ceil(line / (width || 1) - 0.01)), 0)
  return { width, height: Math.min(count, numberOfLines || count) * lineHeight }
}

function build(node, windows) {
  const box = Yoga.Node.create(config)
  for (const [name, value] of Object.entries(node.props)) if (isStyle(value)) setters.get(name)?.(box, value)
  if (TEXT.test(node.view)) box.setMeasureFunc((width, mode) => measureText(node, width, mode))
  else if (FIELD.test(node.view)) {
    const height = (node.props.fontSize ?? 14) * LINE_HEIGHT
    box.setMeasureFunc(width => ({ width: width || 0, height }))
  } else {
    windows.push(...node.children.filter(isWindow))
    for (const [index, child] of childrenOf(node).entries()) box.insertChild(build(child, windows), index)
  }
  return box
}

/** Notes where each view stands: `layout` within the one around it, `place` on the screen. */
function read(node, box, x = 0, y = 0) {
  const { left, top, width, height } = box.getComputedLayout()
  node.family.layout = { x: left, y: top, width, height }
  node.family.place = { x: x + left, y: y + top, width, height }
  if (!box.getChildCount()) return
  for (const [index, child] of childrenOf(node).entries()) read(child, box.getChild(index), x + left, y + top)
}

export function layOut(root) {
  const windows = [root]
  for (const window of windows) {
    const box = build({ ...window, props: SIZE }, windows)
    box.calculateLayout(SIZE.width, SIZE.height, Yoga.DIRECTION_LTR)
    read(window, box)
    box.freeRecursive()
  }
}
