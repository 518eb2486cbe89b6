// The native side of rendering: keeps the tree of views that React creates, and computes its layout.
import { layOut } from './layout.mjs'

const TEXTS = /^RCT(Virtual|Selectable)?Text$|TextInput/
const PICTURES = /ImageView|SvgView|WebView/
const NOWHERE = { x: 0, y: 0, width: 0, height: 0 }

/** `later` runs a function in a task of its own; `onChange` is called for each new picture. */
export function newDisplay({ later, onChange, metrics, fontScale }) {
  let tell
  let root = { view: 'root', props: {}, children: [], family: {} }
  let isLaidOut = true
  /** All texts outside a `Text`, which a phone does not render. */
  const strayTexts = new Set()

  /** All versions of a view share its `family`. */
  const clone = (node, children, props) => ({ ...node, children: [...children], props: { ...node.props, ...props } })
  const adopt = (parent, child) => {
    if (child.view === 'RCTRawText' && !TEXTS.test(parent.view)) strayTexts.add(child.props.text)
    parent.children.push(child)
  }
  const all = node => [node, ...node.children.flatMap(all)]

  function laidOut() {
    if (!isLaidOut) layOut(root, fontScale)
    isLaidOut = true
    return root
  }
  function placeOf({ family }) {
    laidOut()
    return family.place ?? NOWHERE
  }
  const boxOf = node => Object.values(placeOf(node))
  const measures = {
    measure(node, done) {
      const [x, y, ...size] = boxOf(node)
      done(0, 0, ...size, x, y)
    },
    measureInWindow: (node, done) => done(...boxOf(node)),
    measureLayout(node, around, _failed, done) {
      const [inner, outer] = [placeOf(node), placeOf(around)]
      done(inner.x - outer.x, inner.y - outer.y, inner.width, inner.height)
    },
    getBoundingClientRect: boxOf,
  }

  /** Lists and charts wait for their size. */
  function tellLayouts() {
    for (const { props, family } of all(laidOut())) {
      const layout = family.layout ?? NOWHERE
      const text = Object.values(layout).join()
      if (!props.onLayout || family.told === text) continue
      family.told = text
      tell(family.instance, 'topLayout', { layout })
    }
  }

  const manager = {
    ...measures,
    registerEventHandler(handler) {
      tell = handler
    },
    createNode(_tag, view, _root, props, instance) {
      // Screens wait for the size of their area.
      if (view === 'RNCSafeAreaProvider') later(() => tell(instance, 'topInsetsChange', metrics))
      return { view, props: props ?? {}, children: [], family: { instance } }
    },
    cloneNode: node => clone(node, node.children),
    cloneNodeWithNewProps: (node, props) => clone(node, node.children, props),
    cloneNodeWithNewChildren: node => clone(node, []),
    cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, [], props),
    appendChild: adopt,
    createChildSet: () => ({ ...root, children: [] }),
    appendChildToSet: adopt,
    completeRoot(_root, views) {
      if (isLaidOut) later(tellLayouts)
      root = views
      isLaidOut = false
      onChange()
    },
  }

  return {
    manager,
    measures,
    strayTexts,
    laidOut,
    /** Whether a word, a picture or a web page shows. */
    isDrawn: () => all(root).some(({ view, props }) => PICTURES.test(view) || (view === 'RCTRawText' && props.text)),
  }
}
