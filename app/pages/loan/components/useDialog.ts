import { type Ref, useImperativeHandle, useState } from 'react'

/** Opens and closes a dialog or sheet that the screen always renders. */
export interface DialogControls<Content = void> {
  show(content: Content): void
  hide(): void
}

export type DialogRef<Content = void> = Ref<DialogControls<Content>>

/**
 * The state of a dialog with `DialogControls`. The content is kept during the closing animation, until the next `show`.
 */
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
