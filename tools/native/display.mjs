// The native side of drawing: keeps the tree of views that React hands over, and gives every view the size of the screen.

export const SIZE = { width: 360, height: 740 }
const FRAME = { x: 0, y: 0, ...SIZE }
const TEXTS = /^RCT(Virtual|Selectable)?Text$|TextInput/
const PICTURES = /ImageView|SvgView|WebView/

/** `later` runs something in a turn of its own; `onChange` hears of each new picture. */
export function newDisplay({ later, onChange }) {
  let tell
  let views = []
  /** The words that ever stood outside a text, which a phone does not draw. */
  const strayTexts = new Set()

  const clone = (node, children, props) => ({ ...node, children: [...children], props: { ...node.props, ...props } })
  const adopt = (parent, child) => {
    if (child.view === 'RCTRawText' && !TEXTS.test(parent.view)) strayTexts.add(child.props.text)
    parent.children.push(child)
  }
  const all = nodes => nodes.flatMap(node => [node, ...all(node.children)])
  const box = [0, 0, SIZE.width, SIZE.height]
  const measures = {
    measure: (_node, done) => done(...box, 0, 0),
    measureInWindow: (_node, done) => done(...box),
    measureLayout: (_node, _parent, _failed, done) => done(...box),
    getBoundingClientRect: () => box,
  }

  const manager = {
    ...measures,
    registerEventHandler(handler) {
      tell = handler
    },
    createNode(_tag, view, _root, props, instance) {
      const insets = { top: 0, right: 0, bottom: 0, left: 0 }
      // Screens wait to hear how much of the display is theirs, lists and charts how large they are.
      if (view === 'RNCSafeAreaProvider') later(() => tell(instance, 'topInsetsChange', { frame: FRAME, insets }))
      if (props?.onLayout) later(() => tell(instance, 'topLayout', { layout: FRAME }))
      return { view, props, children: [] }
    },
    cloneNode: node => clone(node, node.children),
    cloneNodeWithNewProps: (node, props) => clone(node, node.children, props),
    cloneNodeWithNewChildren: node => clone(node, []),
    cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, [], props),
    appendChild: adopt,
    createChildSet: () => ({ view: 'root', children: [] }),
    appendChildToSet: adopt,
    completeRoot(_root, { children }) {
      views = children
      onChange()
    },
  }

  return {
    manager,
    measures,
    strayTexts,
    /** Whether a word, a picture or a web page shows. */
    isDrawn: () => all(views).some(({ view, props }) => PICTURES.test(view) || (view === 'RCTRawText' && props.text)),
  }
}
