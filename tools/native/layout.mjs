// Computes the layout of a tree of views as phones do. The size of texts is an estimate.
import Yoga from 'yoga-layout'
import { LINE_HEIGHT, newMeasure } from './letters.mjs'

export const SIZE = { width: 360, height: 740 }

const config = Yoga.Config.create()
config.setErrata(Yoga.ERRATA_ALL)

const TEXT = /^RCT(Selectable)?Text$/
export const FIELD = /TextInput/

/** A window of its own covers the screen, wherever it is in the tree. */
export const isWindow = ({ view }) => /ModalHostView|FullWindowOverlay/.test(view)
/**
 * `build` and `read` both number the children through this filter, so that box `index` belongs to
 * child `index`; a different filter in one of them would give views the places of their siblings.
 */
export const childrenOf = node => node.children.filter(child => !isWindow(child))

/** Some views have properties of their own under a style's name. */
const isStyle = value => typeof value === 'number' || typeof value === 'string'

const EDGES = ['', 'Horizontal', 'Vertical', 'Left', 'Right', 'Top', 'Bottom', 'Start', 'End']
/**
 * The empty edge becomes `EDGE_ALL`, and 'Left' becomes `EDGE_LEFT`.
 */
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

/** How to apply each layout style; all others are ignored. */
const setters = new Map([
  ...NUMBERS.map(name => [name, (node, value) => node[setterOf(name)](value)]),
  ...Object.entries(CHOICES).map(([name, group]) => [
    name,
    (node, value) => {
      // 'space-between' for `justifyContent` gives `JUSTIFY_SPACE_BETWEEN`. A word that Yoga has
      // no constant for gives undefined, and the box keeps its default.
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

/** Texts and fields end where their room does. */
const within = (size, limit, mode) => (mode === Yoga.MEASURE_MODE_UNDEFINED ? size : Math.min(size, limit))

/**
 * Returns a box that the caller must free. Windows found on the way get no box here, but join
 * `windows`.
 */
function build(node, windows, scale) {
  const box = Yoga.Node.create(config)
  for (const [name, value] of Object.entries(node.props)) if (isStyle(value)) setters.get(name)?.(box, value)
  if (TEXT.test(node.view)) {
    const measure = newMeasure(node, scale)
    // All versions of a view share `family`, so `read` and later checks find the measure there.
    node.family.measure = measure
    // Without a limit, the text breaks only at its own newlines. With one, a text 100 wide in a
    // room of 80 reports 80, and an exact width is taken as it is.
    box.setMeasureFunc((limit, mode, heightLimit, heightMode) => {
      const { width, height } = measure(mode === Yoga.MEASURE_MODE_UNDEFINED ? undefined : limit)
      return {
        width: mode === Yoga.MEASURE_MODE_EXACTLY ? limit : within(width, limit, mode),
        height: within(height, heightLimit, heightMode),
      }
    })
  } else if (FIELD.test(node.view)) {
    // A field is one line high: 14 * 1.25 = 17.5 at scale 1.
    const height = (node.props.fontSize ?? 14) * LINE_HEIGHT * scale
    // Yoga passes NaN for a width without limit, which `|| 0` turns into 0.
    box.setMeasureFunc(width => ({ width: width || 0, height }))
  } else {
    windows.push(...node.children.filter(isWindow))
    for (const [index, child] of childrenOf(node).entries()) box.insertChild(build(child, windows, scale), index)
  }
  return box
}

/** How far transforms move a view from its layout position. */
export const shiftOf = ({ props }, axis) =>
  [props.transform ?? []].flat().reduce((sum, step) => sum + (Number(step[`translate${axis}`]) || 0), 0)

/** Stores the position of each view: `layout` within its parent, `place` on the screen. */
function read(node, box, aroundX = 0, aroundY = 0) {
  const { left, top, width, height } = box.getComputedLayout()
  const x = aroundX + left + shiftOf(node, 'X')
  const y = aroundY + top + shiftOf(node, 'Y')
  node.family.layout = { x: left, y: top, width, height }
  // The shift goes into `place` and on to the children, while `layout` stays as Yoga computed it.
  node.family.place = { x, y, width, height }
  if (node.family.measure)
    node.family.room = width - box.getComputedPadding(Yoga.EDGE_LEFT) - box.getComputedPadding(Yoga.EDGE_RIGHT)
  // Texts and fields are measured as a whole: their children have no boxes to read.
  if (!box.getChildCount()) return
  for (const [index, child] of childrenOf(node).entries()) read(child, box.getChild(index), x, y)
}

export function layOut(root, scale) {
  const windows = [root]
  // `build` appends to this array during the loop, which therefore reaches windows within windows
  // too.
  for (const window of windows) {
    // The copy swaps the window's own styles for the screen's size, but shares `family`, so
    // results reach the original view.
    const box = build({ ...window, props: SIZE }, windows, scale)
    box.calculateLayout(SIZE.width, SIZE.height, Yoga.DIRECTION_LTR)
    read(window, box)
    // Yoga's boxes lie outside the garbage collector's reach, so they are freed by hand, and only
    // after `read` has used them.
    box.freeRecursive()
  }
}
