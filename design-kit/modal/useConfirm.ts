import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { isPromise } from '../helpers'

/**
 * The handler of a dialog's button. The dialog closes when it returns, whatever the value. If it returns a promise, the
 * button shows a spinner until that settles; the dialog then closes if the value, or the reason of a rejection, is
 * truthy.
 */
export type DialogAction = () => unknown

type Settings = { onOk?: DialogAction; onCancel?: DialogAction; onClose?: () => void }

/** The state of a dialog. Once it has begun to close, its controls do nothing. */
export function useConfirm({ onOk, onCancel, onClose }: Settings) {
  const [visible, setVisible] = useState(true)
  const isOpen = useRef(true)
  const close = () => {
    isOpen.current = false
    setVisible(false)
  }

  const ok = useDialogButton(onOk, isOpen, close)
  const cancel = useDialogButton(onCancel, isOpen, close)
  return {
    visible,
    okBtnLoading: ok.loading,
    cancelBtnLoading: cancel.loading,
    handleOk: ok.press,
    handleCancel: cancel.press,
    /** The owner closes the dialog. */
    close,
    /** The user leaves it. */
    hide() {
      if (!isOpen.current) return
      close()
      onClose?.()
    },
  }
}

function useDialogButton(action: DialogAction | undefined, isOpen: { readonly current: boolean }, close: () => void) {
  const [loading, setLoading] = useState(false)
  // A second tap may come before the spinner has rendered.
  const isRunning = useRef(false)

  const settle = (closes: unknown) => {
    isRunning.current = false
    setLoading(false)
    if (closes) close()
  }
  const press = () => {
    if (!isOpen.current || isRunning.current) return
    if (!action) return close()

    isRunning.current = true
    setLoading(true)
    try {
      const result = action()
      if (isPromise(result)) result.then(settle, settle)
      else settle(true)
    } catch (error) {
      console.error(error)
      settle(false)
    }
  }
  return { loading, press }
}

/** The state of a dialog with an input. "OK" closes it only when `onOk` returns or resolves with a truthy value. */
export function usePrompt({ onOk, onCancel }: { onOk?: (value: string) => unknown; onCancel?: DialogAction }) {
  const [value, setValue] = useState('')
  const confirm = useConfirm({ onOk: async () => onOk?.(value), onCancel })
  return {
    ...confirm,
    value,
    /** Inputs report a change as a text, some also as an event. */
    onChange(next: unknown) {
      if (typeof next === 'string') setValue(next)
    },
    handleOk() {
      Keyboard.dismiss()
      confirm.handleOk()
    },
  }
}
