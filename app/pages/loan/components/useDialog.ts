import { type Ref, useImperativeHandle, useState } from 'react'

/** How a screen drives a dialog or sheet that it has placed once. */
export interface DialogControls<Content = void> {
  show(content: Content): void
  hide(): void
}

export type DialogRef<Content = void> = Ref<DialogControls<Content>>

/** The state behind a `DialogControls`. The content stays while the dialog slides out, until the next `show`. */
export function useDialog<Content>(ref: DialogRef<Content> | undefined, onShow?: () => void) {
  const [state, setState] = useState<{ visible: boolean; content?: Content }>({ visible: false })
  const hide = () => setState(shown => ({ ...shown, visible: false }))
  useImperativeHandle(ref, () => ({
    show(content) {
      onShow?.()
      setState({ visible: true, content })
    },
    hide,
  }))
  return { ...state, hide }
}
